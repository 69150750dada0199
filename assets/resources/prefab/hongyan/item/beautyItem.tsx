/*
 * Draws a portrait card in layers: paper, a placeholder lotus, the picture, the rim and a name
 * plate. The Pics other than the lotus are pinned by their edges, so they follow when a user of
 * the card resizes it, as with 210 by 273 in PartnerDatilView.
 */
import { Button, prefab } from '@engine';
import { FULL, Pic, Text } from '@kit';
import { beautyItem as Item } from '@script/view/hongyan/beautyItem';

export default prefab('prefab/hongyan/item/beautyItem', () => (
  <node name="beautyItem" w={150} h={195}>
    <Item />
    <Button />
    <Pic frame="letter" {...FULL} />
    <Pic name="nobody" frame="gi:lotus-flower/wood" w={64} h={64} x={0} y={0} opacity={90} />
    <Pic name="half" left={4} right={4} top={4} bottom={4} />
    <Pic name="rim" frame="rim:0" {...FULL} />
    <Pic name="plate" frame="strip" left={8} right={8} bottom={8} h={34}>
      <Text name="title" kind="light" size={20} />
    </Pic>
  </node>
));
export const sample = {
  half: '/resources/images/hongyan/half/1001.png',
  rim: 'rim:3',
  title: '苏玉容',
  nobody: false,
};
