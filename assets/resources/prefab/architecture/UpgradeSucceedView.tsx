/*
 * Lays out the overlay shown after a building upgrade, with the building's picture above a card
 * that holds its name, level change and effect.
 */
import { prefab } from '@engine';
import { Card, ChangeRow, CloseHint, Column, Overlay, Pic, Ribbon, Text } from '@kit';
import { UpgradeSucceedView } from '@script/view/building/UpgradeSucceedView';
import { Effect } from './BuildingHead';

/**
 * The light node comes before jzIcon so that it lies behind the picture. The ribbon sits 40 above
 * the card's top edge, and the larger first padding of 52 keeps the name clear of it.
 */
export default prefab('prefab/architecture/UpgradeSucceedView', () => (
  <Overlay name="succeed" dark={196}>
    <UpgradeSucceedView quickClose isPlay={false} />
    <Column x={0} y={0} w={620} gap={22} align="center">
      <node w={400} h={320}>
        <node name="light" x={0} y={-20} />
        <Pic name="jzIcon" w={400} h={298} top={0} />
      </node>
      <Card self="stretch" gap={14} pad={[52, 40, 28, 40]}>
        <Ribbon text="升级成功" x={0} top={-40} />
        <Text name="jzName" kind="head" align="center" />
        <ChangeRow name="levels" text="等级" />
        <Effect />
      </Card>
      <CloseHint />
    </Column>
  </Overlay>
));
export const sample = {
  jzIcon: 'building:workshop:2',
  jzName: '工坊',
  levels: ['Lv12', 'Lv13'],
  result: '产量提升<color=#3CFF00>+60/秒</color>',
};
