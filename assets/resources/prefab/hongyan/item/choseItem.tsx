/*
 * Wraps a portrait in a selectable cell; the 160 by 206 outer size leaves 5 at each side for the
 * selected frame around the 150 wide card.
 */
import { prefab } from '@engine';
import { FULL, Pic } from '@kit';
import { choseItem as Item } from '@script/view/hongyan/choseItem';
import BeautyItem from './beautyItem';

export default prefab('prefab/hongyan/item/choseItem', () => (
  <node name="choseItem" w={160} h={206}>
    <Item />
    <BeautyItem name="face" w={150} h={195} x={0} y={0} />
    <Pic name="selected" frame="chosen" {...FULL} />
  </node>
));
export const sample = { face: 1001 };
