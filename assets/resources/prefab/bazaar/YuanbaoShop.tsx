/*
 * Lays out a shop tab of single goods, three to a row, with BazaarShop attached without a
 * shopType, so its own default applies. Cells pair GoodCard's layout with ShopCard, and the sample
 * cards carry one item each.
 */
import { prefab } from '@engine';
import { FULL, ListView } from '@kit';
import { BazaarShop } from '@script/view/bazaar/BazaarShop';
import { GoodCard } from '@script/view/shop/OfferCard';
import { ShopCard } from '@script/view/shop/ShopCard';

const Card = prefab('prefab/bazaar/giftBagItem', () => <GoodCard card={ShopCard} />);

export default prefab('prefab/bazaar/YuanbaoShop', () => (
  <node name="jadeShop" {...FULL}>
    <BazaarShop />
    <ListView name="goods" cell={Card} cols={3} gap={12} pad={6} {...FULL} />
  </node>
));
/**
 * Marks comes last in the literal, so a caller can replace a default such as limitText or ygm for
 * one card without touching the others.
 */
const card = (goodsName: string, id: number, price: number, marks = {}) => ({
  goodsName,
  gridItem: { id, count: 10 },
  limitText: '每日上限：<color=#2f6f3a>20/20</c>',
  buyBtn: { price, coin: 'currency:token' },
  ygm: false,
  ...marks,
});
export const sample = {
  goods: [
    card('招贤令', 70001, 20, { limitText: '' }),
    card('营造令', 70004, 30),
    card('御兽丹', 70009, 50, { ygm: true }),
    card('洗髓灵露', 70008, 100),
  ],
};
