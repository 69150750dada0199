// The market of the city: supplies that it sells each day, and one material for another.
import { neat } from '@content/economy';
import { CCYID, GoodId } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { ArchitectureID } from '@script/names/enums/world';
import {
  BuildingBuyExchangeCoinOkPro,
  BuildingBuyExchangeCoinPro,
  BuildingExchangeCoinOkPro,
  BuildingExchangeCoinPro,
  BuildingGetBuildingExchangeInfoOkPro,
  BuildingGetBuildingExchangeInfoPro,
} from '@script/proto/building';
import { EXTRAS, capacity } from './building';
import { type Player, on, part, profile, refuse, reply } from './frame';
import { redDot } from './reddots';

/**
 * Only these can be exchanged, on either side; jade is not among them, so it can neither be gained
 * nor spent this way.
 */
const MATERIALS = [GoodId.Wood, GoodId.Iron, GoodId.Stone, GoodId.Grain];

interface Supply {
  /**
   * Also the key under which the day's purchases are counted, so a good may stand in the list only
   * once.
   */
  item: number;
  /** what one purchase gives */
  num: (player: Player) => number;
  /** jade; 0 is free, once a day */
  price: number;
}
/** a tenth of what the warehouse holds */
const load = (player: Player) => neat(capacity(player) / 10);
/**
 * The order is that of the lists sent to the player.
 */
const SUPPLIES: Supply[] = [
  { item: GoodId.FieldOrder, num: () => 2, price: 0 },
  { item: GoodId.Grain, num: load, price: 10 },
  { item: GoodId.Wood, num: load, price: 10 },
  { item: GoodId.Stone, num: load, price: 15 },
  { item: GoodId.Iron, num: load, price: 15 },
];
/** purchases of each good */
const bought = part('supplies', (): Record<number, number> => ({}), 'daily');

/**
 * A priced supply can be bought three times and once more per VIP level, so five times at VIP 2.
 * The free one stays at once a day.
 */
const timesOf = (player: Player, { price }: Supply) => (price ? 3 + profile(player).vip : 1),
  leftOf = (player: Player, supply: Supply) =>
    Math.max(0, timesOf(player, supply) - (bought(player)[supply.item] ?? 0));
redDot(redDotType.MarketFree, player => SUPPLIES.some(supply => !supply.price && leftOf(player, supply) > 0));

// Parallel lists, one place per supply. A coin id of 0 marks the free one.
on(BuildingGetBuildingExchangeInfoPro, player =>
  reply(BuildingGetBuildingExchangeInfoOkPro, {
    itemIds: SUPPLIES.map(({ item }) => item),
    itemNums: SUPPLIES.map(({ num }) => num(player)),
    buyTimes: SUPPLIES.map(supply => leftOf(player, supply)),
    coinIds: SUPPLIES.map(({ price }) => (price ? CCYID.JADE : 0)),
    coinNums: SUPPLIES.map(({ price }) => price),
  }),
);

on(BuildingBuyExchangeCoinPro, (player, { itemId, buyNum }) => {
  const supply = SUPPLIES.find(({ item }) => item === itemId) ?? refuse('集市不卖此物'),
    { price, num } = supply;
  // One request is one purchase: a single price is paid and a single one counted.
  if (buyNum !== 1) refuse('数量有误');
  if (!leftOf(player, supply)) refuse('今日已售罄');
  // Paid before it is counted, so a refused payment doesn't use up one of the day's purchases.
  if (price) player.pay(CCYID.JADE, price);
  bought(player)[itemId] = (bought(player)[itemId] ?? 0) + 1;
  player.did('trade');
  // what has been paid for is never lost, even if the warehouse overflows
  return reply(BuildingBuyExchangeCoinOkPro, player.grant(itemId, num(player)));
});

on(BuildingExchangeCoinPro, (player, { costId, costNum, coinId }) => {
  // The rate is in thousandths. Multiplying before dividing keeps the product whole: 625 at 688
  // gives exactly 430.
  const rate = Number(EXTRAS[ArchitectureID.Jishi]!(player)),
    gain = Math.floor((costNum * rate) / 1000);
  if (![costId, coinId].every(id => MATERIALS.includes(id)) || costId === coinId) refuse('无法兑换');
  // Stops zero and negative amounts too: -5 at a rate of 600 gives -3.
  if (gain < 1) refuse('数量太少，换不到东西');
  // Unlike a purchase, an exchange must fit into the warehouse. The check stands before the
  // payment, so a refusal costs nothing.
  if (gain > capacity(player) - player.owns(coinId)) refuse('仓库已满');
  player.pay(costId, 1, costNum);
  player.did('trade');
  return reply(BuildingExchangeCoinOkPro, player.grant(coinId, gain));
});
