// What the shops ask in jade, beside what the everyday market asks for the same goods.
import { potency } from '@content/economy';
import { goodId, held } from '@content/goods';
import { rowsOf } from '@content/tables';
import type { ShopConfig } from '@script/config/rows';
import { CCYID, MarketEnum, RecruitProps } from '@script/names/enums/goods';
import { numbers, sum } from '../../server/frame';
import { nameOf } from './hand';

const OFFERS = rowsOf('ShopConfig'),
  EVERYDAY = OFFERS.filter(({ type }) => type === MarketEnum.YuanbaoShengpu),
  priceOfOne = ({ price_num, shop_item_num }: ShopConfig) => price_num / +shop_item_num,
  /** jade for one of each good */
  prices = new Map(EVERYDAY.map(offer => [+offer.shop_item_id, priceOfOne(offer)])),
  RECRUIT = prices.get(RecruitProps.normal)!,
  /** pills of cultivation are better in a greater sect: this is one in its second week */
  LEVEL = 20;

/** What the market doesn't sell is worth as many recruits as where tokens buy both, or what it costs where it is cheapest. */
function learnPrices() {
  const cheapest = new Map<number, number>(),
    learn = (offer: ShopConfig, price: number) => {
      const id = +offer.shop_item_id;
      cheapest.set(id, Math.min(price, cheapest.get(id) ?? Infinity));
    };
  for (const offer of OFFERS) {
    const recruit = OFFERS.find(
      ({ type, coin_item_id, shop_item_id }) =>
        type === offer.type && coin_item_id === offer.coin_item_id && +shop_item_id === RecruitProps.normal,
    );
    if (offer.coin_item_id === CCYID.JADE) learn(offer, priceOfOne(offer));
    else if (recruit) learn(offer, (RECRUIT * priceOfOne(offer)) / priceOfOne(recruit));
  }
  for (const [id, price] of cheapest) if (!prices.has(id)) prices.set(id, price);
  const pill = goodId('培元丹');
  prices.set(CCYID.XIUWEI, prices.get(pill)! / (+held(pill)!.nums * potency(LEVEL)));
}
learnPrices();

/** without what is sold nowhere by itself */
const worthOf = ({ shop_item_id, shop_item_num }: ShopConfig) => {
  const nums = numbers(shop_item_num);
  return sum(numbers(shop_item_id), id => (prices.get(id) ?? 0) * nums.shift()!);
};
const inJade = OFFERS.filter(({ coin_item_id }) => coin_item_id === CCYID.JADE);
/** offers that cost well below what their goods are worth */
export const bargains = inJade.filter(offer => offer.price_num < 0.7 * worthOf(offer));
/** those that cost more, in words */
export const dearerOffers = inJade.flatMap(offer => {
  const { type, price_num, shop_item_id, shop_item_num, condition_des } = offer,
    nums = numbers(shop_item_num),
    worth = Math.round(worthOf(offer));
  if (price_num <= worth) return [];
  const goods = numbers(shop_item_id).map((id, place) => `${nameOf(id)} ${nums[place]}`);
  return [`shop ${type}: ${goods.join(', ')} for ${price_num}, worth ${worth} ${condition_des}`];
});
