/*
 * Wraps the shared beauty cell in a slightly larger node for the skin list.
 */
import { prefab } from '@engine';
import { partnerSkinItem as Item } from '@script/given/view/partnerSkinItem';
import BeautyItem from '../../../../resources/prefab/hongyan/item/beautyItem';

/**
 * The view is imported as Item because JSX reads a lowercase tag as a built-in element.
 */
export default prefab('prefab/hongyan/item/partnerSkinItem', () => (
  <node name="partnerSkinItem" w={176} h={222}>
    <Item />
    <BeautyItem name="face" w={154} h={200} x={0} y={0} />
  </node>
));
export const sample = { face: 1001 };
