/*
 * Lays out a shop tab as a full-size node that carries the BazaarShop logic for the YuanbaoTehui
 * market beside a list of bundle rows. The row prefab joins PackRow's layout to ShopCard, and the
 * sample goods supply the fields for such rows.
 */
import { prefab } from '@engine';
import { FULL, ListView } from '@kit';
import { MarketEnum } from '@script/names/enums';
import { BazaarShop } from '@script/view/bazaar/BazaarShop';
import { PackRow } from '@script/view/shop/OfferCard';
import { ShopCard } from '@script/view/shop/ShopCard';

const Pack = prefab('prefab/bazaar/goodsShopItem', () => <PackRow card={ShopCard} />);

export default prefab('prefab/bazaar/TehuiShop', () => (
  <node name="bargainShop" {...FULL}>
    <BazaarShop shopType={MarketEnum.YuanbaoTehui} />
    <ListView name="goods" cell={Pack} gap={10} pad={6} {...FULL} />
  </node>
));
/**
 * The discount is rounded up to one decimal on a ten-point scale: 100 against 240 gives 41.67,
 * then 42, so 4.2折. preSale must not be zero. Counts rise by place (10, 30, 50), and marks is
 * spread last so it overrides any default.
 */
const pack = (goodsName: string, ids: number[], price: number, preSale: number, marks = {}) => ({
  goodsName,
  TsL: ids.map((id, place) => ({ id, count: 10 + 20 * place })),
  limitText: '每日上限：<color=#2f6f3a>2/2</c>',
  preSale: `原价：${preSale}`,
  buyBtn: { price, coin: 'currency:token' },
  rebate: `${Math.ceil((100 * price) / preSale) / 10}折`,
  ygm: false,
  ...marks,
});
export const sample = {
  goods: [
    pack('新秀招贤礼包', [70001, 10004], 100, 240),
    pack('匠人出山礼包', [70004, 70031], 90, 180, { ygm: true }),
    pack('御兽有道礼包', [70009, 70008], 150, 240),
    pack('VIP2专享礼包', [70002, 70001, 70006], 540, 2040),
  ],
};
