/*
 * Arranges the room panel, a three-column list of mounts between a release bar and a pair of
 * buttons. The bar gathers select-all, the expected gain and a filter. In the sample releaseBar
 * and cancelBtn are off together, which leaves the plain list with the release button.
 */
import { prefab } from '@engine';
import { Btn, Check, Column, Filter, FULL, ListView, Pic, Row, Space, Text } from '@kit';
import { PetRoomView } from '@script/view/pet/PetRoomView';
import PetInfoItem, { sample as row } from './PetInfoItem';

export default prefab('prefab/pet/PetRoomView', () => (
  <Column name="PetRoomView" gap={12} {...FULL}>
    <PetRoomView />
    <Row name="releaseBar" frame="row:dark" pad={[8, 16]} gap={14}>
      <Check name="checkbox" text="全选" light />
      <Space />
      <Text kind="light" text="可获得:" />
      <Pic frame="good:兽魂:3" w={44} h={44} />
      <Text name="gain" kind="number" size={25} color="gold" />
      <Space />
      <Filter name="filtrateBtn" single w={176} />
    </Row>
    <ListView name="list" cell={PetInfoItem} cols={3} gap={10} pad={6} empty="还没有坐骑" />
    <Row spread="center" gap={40}>
      <Btn name="releaseBtn" text="放生" look="red" w={210} />
      <Btn name="cancelBtn" text="取消" look="wood" w={210} />
    </Row>
  </Column>
));
/**
 * Short tuples are turned into full rows: the PetInfoItem sample is spread first, so pick stays
 * false, and the tuple's fields then win. The double negation makes a boolean of the name, so 沈听澜
 * gives rider true.
 */
export const sample = {
  releaseBar: false,
  cancelBtn: false,
  list: [
    [50601, '36级', '沈听澜', '战力:8640'],
    [50501, '20级', '谢流萤', '战力:4210'],
    [50402, '12级', '', '战力:1986'],
    [50301, '8级', '', '战力:1054'],
    [50202, '1级', '', '战力:402'],
    [50101, '1级', '', '战力:315'],
  ].map(([face, level, riderName, combat]) => ({
    ...row,
    face,
    level,
    rider: !!riderName,
    riderName,
    combat,
  })),
};
