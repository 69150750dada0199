import { prefab } from '@engine';
import { ListView, Row, Text, Window } from '@kit';
import { RankType } from '@script/misc/enums';
import { TrialRanking } from '@script/view/pveCopy/TrialRanking';
import rankingListItem, { ranked } from '../rankingList/rankingListItem';

export default prefab('prefab/marriage/ChildrenRankView', () => (
  <Window name="ChildrenRankView" title="排行榜" h={1060}>
    <TrialRanking kind={RankType.Children} after="/秒" quickClose />
    <Row frame="row:dark" h={64} pad={[8, 24, 12, 24]}>
      <Text kind="light" size={23} text="子嗣总赚速：" />
      <Text name="own" kind="number" color="gold" size={24} />
    </Row>
    <ListView name="list" cell={rankingListItem} gap={6} pad={6} empty="启禀主公，当前暂时无人上榜哟。" />
  </Window>
));
const parent = (place: number, name: string, level: number, income: string, isWoman = false) => ({
  ...ranked(place, name, `LV.${level}`, `${income}/秒`, isWoman),
  fightIcon: false,
});
export const sample = {
  own: '1260/秒',
  list: [
    parent(1, '顾长风', 41, '1.8万'),
    parent(2, '沈清歌', 39, '1.5万', true),
    parent(3, '独孤照夜', 38, '1.2万'),
    parent(4, '裴无咎', 36, '9800'),
  ],
};
