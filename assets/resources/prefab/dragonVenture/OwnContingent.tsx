/*
 * Lays out a window with an earnings line, a scrollable list of mine cells and two buttons. The
 * view script sits directly inside the window, and the texts and the list are found by node name,
 * so renaming a node means renaming its sample key too.
 */
import { prefab } from '@engine';
import { Btn, Fact, ListView, Row, Space, Text, Window } from '@kit';
import { OwnContingent } from '@script/view/dragonVenture/OwnContingent';
import ContingentItem, { digging, free, locked } from './ContingentItem';

export default prefab('prefab/dragonVenture/OwnContingent', () => (
  <Window name="OwnContingent" title="我的矿场" h={910}>
    <OwnContingent quickClose />
    <Row gap={4}>
      <Fact text="总收益：" icon="icon:矿石" name="lbEarnings" />
      <Space />
      <Text name="lab_ofWar" size={22} />
    </Row>
    <ListView name="ownContingent" cell={ContingentItem} gap={6} pad={6} />
    <Row spread="center" gap={40}>
      <Btn name="logBtn" text="战报" look="wood" />
      <Btn name="helpBtn" text="协战武将" look="jade" />
    </Row>
  </Window>
));
/**
 * digging is called to make its row while free and locked are ready-made values, so the list shows
 * three different states.
 */
export const sample = {
  lbEarnings: '180/分钟',
  lab_ofWar: '协战他人：2/5',
  ownContingent: [digging(), free, locked],
};
