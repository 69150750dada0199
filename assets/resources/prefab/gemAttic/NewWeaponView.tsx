import { prefab } from '@engine';
import { Column, FULL, Pic, Ribbon, Skip, Text } from '@kit';
import { UIShowTypes } from '@script/screens/UIView';
import { NewWeaponView } from '@script/view/treasure/NewWeaponView';
import TreasureStand from '../treasure/TreasureStand';

export default prefab('prefab/gemAttic/NewWeaponView', () => (
  <node name="NewWeaponView" {...FULL}>
    <NewWeaponView showType={UIShowTypes.UIAddition} isPlay={false} />
    <Pic name="backdrop" frame="shade" opacity={215} {...FULL} />
    <node name="light" x={0} y={110} />
    <TreasureStand name="stand" w={600} h={600} x={0} y={110} />
    <Ribbon text="神兵出世" x={0} y={490} />
    <Column name="words" x={0} y={-320} w={640} gap={22} align="center">
      <Text name="treasureName" kind="number" font="title" size={64} />
      <Text name="legend" kind="light" size={26} wrap align="center" />
      <Text kind="number" font="body" size={22} text="点击任意空白区域关闭界面" />
    </Column>
    <Skip right={24} top={28} />
  </node>
));
export const sample = {
  picture: 'treasure:crimson-sky',
  treasureName: '赤霄剑',
  legend: '赤云为鞘，长霄为锋，斩过真龙，也斩过天命。',
};
