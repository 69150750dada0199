/*
 * Lays out the picker for generals: three filters over a list of four columns, and one confirm
 * button. Its cells are the AppointListItem prefab of the architecture folder, so a change to that
 * cell shows here too.
 */
import { prefab } from '@engine';
import { Btn, Filter, ListView, Row, Window } from '@kit';
import { GeneralsListView } from '@script/view/martialArts/GeneralsListView';
import AppointListItem, { sample as candidate } from '../architecture/AppointListItem';

export default prefab('prefab/martialArts/GeneralsListView', () => (
  <Window name="generalsListView" title="选择弟子" h={900}>
    <GeneralsListView quickClose />
    <Row spread="around">
      <Filter name="quality" text="品质" items={['士卒', '偏将', '勇将', '良将', '名将', '帝将']} />
      <Filter name="corps" text="兵种" items={['骑兵', '盾兵', '弓兵', '枪兵']} />
      <Filter name="camp" text="阵营" items={['魏', '蜀', '吴', '群']} />
    </Row>
    <ListView name="generalsList" cell={AppointListItem} cols={4} empty="没有武将可添加!" />
    <Btn name="confirmBtn" text="确定" look="red" size="big" self="center" />
  </Window>
));
/**
 * Each entry starts from the cell's own sample and overrides the face and the flags. Place 0 has
 * selectBox true (!0), place 1 has yishangzhen true, and the other three have neither.
 */
export const sample = {
  generalsList: [20201, 20209, 20211, 20113, 20202].map((face, place) => ({
    ...candidate,
    face,
    recommend: false,
    selectBox: !place,
    yishangzhen: place === 1,
  })),
};
