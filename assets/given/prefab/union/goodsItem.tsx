import { prefab } from '@engine';
import { goodsItem } from '@script/view/shop/goodsItem';
import { GoodCard } from '@script/view/shop/OfferCard';

/** the cell of a shop's list: `cell.get(goodsItem)!.data = entry`, one of `entriesOf(list)` */
export default prefab('prefab/union/goodsItem', () => <GoodCard card={goodsItem} w={224} />);
export const sample = {
  goodsName: '招贤令',
  gridItem: { id: 70001, count: 1 },
  limitText: '每日上限：<color=#2f6f3a>3/5</c>',
  buyBtn: { price: 100, coin: 'currency:token' },
  rebate: '7折',
  ygm: false,
};
