/*
 * Lays out a dark overlay that presents a newly gained treasure on a stand, with a ribbon above
 * and its name and legend below. The light node is empty and shares the stand's centre, so the two
 * have to be moved together.
 */
import { prefab } from '@engine';
import { CloseHint, Column, Overlay, Ribbon, Skip, Text } from '@kit';
import { NewWeaponView } from '@script/view/treasure/NewWeaponView';
import TreasureStand from '../treasure/TreasureStand';

/**
 * The stand is 600 high around y 110 and so reaches from -190 to 410, between the words and the
 * ribbon.
 */
export default prefab('prefab/gemAttic/NewWeaponView', () => (
  <Overlay name="NewWeaponView" dark={215}>
    <NewWeaponView isPlay={false} />
    <node name="light" x={0} y={110} />
    <TreasureStand name="stand" w={600} h={600} x={0} y={110} />
    <Ribbon text="神兵出世" x={0} y={490} />
    <Column name="words" x={0} y={-320} w={640} gap={22} align="center">
      <Text name="treasureName" kind="number" font="title" size={64} />
      <Text name="legend" kind="light" size={26} wrap align="center" />
      <CloseHint kind="number" font="body" size={22} />
    </Column>
    <Skip right={24} top={28} />
  </Overlay>
));
export const sample = {
  picture: 'treasure:crimson-sky',
  treasureName: '赤霄剑',
  legend: '赤云为鞘，长霄为锋，斩过真龙，也斩过天命。',
};
