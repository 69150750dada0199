// What the shops ask in jade, beside what the everyday market asks for the same goods.
import { potency } from '@content/economy';
import { goodId, held } from '@content/goods';
import { rowsOf } from '@content/tables';
import type { ShopConfig } from '@script/config/rows';
import { CCYID, MarketEnum } from '@script/names/enums/goods';
import { numbers, sum } from '../../server/frame';
import { nameOf } from './hand';

const OFFERS = rowsOf('ShopConfig'),
  EVERYDAY = OFFERS.filter(({ type }) => type === MarketEnum.YuanbaoShengpu),
  /** pills of cultivation are better in a greater sect: this is one in its second week */
  LEVEL = 20,
  priceOfOne = ({ price_num, shop_item_num }: ShopConfig) => price_num / +shop_item_num,
  /** jade for one of each good */
  prices = new Map(EVERYDAY.map(offer => [+offer.shop_item_id, priceOfOne(offer)]));

/** Tokens are worth what they buy of such goods. Others cost what they cost where they are cheapest. */
function learnPrices() {
  const everyday = new Map(prices),
    rates = new Map<number, number>([[CCYID.JADE, 1]]);
  for (const offer of OFFERS) {
    const rate = (everyday.get(+offer.shop_item_id) ?? 0) / priceOfOne(offer);
    if (![CCYID.JADE, CCYID.DIAMONDS].includes(offer.coin_item_id))
      rates.set(offer.coin_item_id, Math.max(rate, rates.get(offer.coin_item_id) ?? 0));
  }
  for (const offer of OFFERS) {
    const id = +offer.shop_item_id,
      price = (rates.get(offer.coin_item_id) || Infinity) * priceOfOne(offer);
    if (!everyday.has(id)) prices.set(id, Math.min(price, prices.get(id) ?? Infinity));
  }
  for (const [coin, rate] of rates) prices.set(coin, rate);
  const pill = goodId('培元丹');
  prices.set(CCYID.XIUWEI, prices.get(pill)! / (+held(pill)!.nums * potency(LEVEL)));
}
learnPrices();

/** jade; 0 for what is sold nowhere by itself */
export const priceOf = (id: number) => {
  const price = prices.get(id) ?? 0;
  return price < Infinity ? price : 0;
};
const worthOf = ({ shop_item_id, shop_item_num }: ShopConfig) => {
  const nums = numbers(shop_item_num);
  return sum(numbers(shop_item_id), id => priceOf(id) * nums.shift()!);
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
