/*
 * Lays out one selectable general card, with a figure, a frame for the chosen state and a tick in
 * the corner.
 */
import { prefab } from '@engine';
import { Figure, FULL, Pic } from '@kit';
import { WishListItem } from '@script/view/employeeLottery/WishListItem';

export default prefab('prefab/employeeLottery/item/WishListItem', () => (
  <node name="WishListItem" w={146} h={190}>
    <WishListItem />
    <Figure name="lp_item" w={146} x={0} y={0} />
    <Pic name="sp_xz" frame="chosen" {...FULL} />
    <Pic name="sp_gou" frame="check:on" w={46} h={46} right={2} top={2} />
  </node>
));
/**
 * The quality is given twice, in the picture string and as a field, so change both together.
 */
const WHO = { who: 'half:沈听澜?sex=woman&calling=general&quality=4', name: '沈听澜', quality: 4 };
export const sample = { lp_item: WHO, sp_gou: false };
