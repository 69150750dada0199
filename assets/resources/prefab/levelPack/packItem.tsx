/*
 * Draws one level tab for the strip in LevelPack. The chosen state is carried by the ground frame,
 * tab:on or tab:off, which the data replaces.
 */
import { Button, comp, prefab } from '@engine';
import { Dot, Pic, Text } from '@kit';
import { packItem } from '@script/view/pay/packItem';

export default prefab('prefab/levelPack/packItem', () => (
  <node name="packItem" w={152} h={60}>
    {comp(packItem)}
    {comp(Button)}
    <Pic name="ground" frame="tab:off" left={0} right={0} top={0} bottom={0} />
    <Text name="level" kind="light" size={24} bold />
    <Dot right={0} top={-2} />
  </node>
));
export const sample = { level: '5级礼包', ground: 'tab:on' };
