// How often something was done, and further goes at it: bought one by one, so many a day. A feature says what it sells.
import { rowsOf } from '@content/tables';
import {
  TradeBuyCountOkPro,
  TradeBuyCountPro,
  TradeGetCountInfoOkPro,
  TradeGetCountInfoPro,
} from '@script/proto/trade';
import { type Player, on, part, refuse, reply, sum } from './frame';

interface Offer {
  coin: number;
  /** of the next one, after so many today */
  price: (player: Player, bought: number) => number;
  /** in a day; -1 for as many as he likes */
  most: (player: Player) => number;
  /** gives him so many */
  add: (player: Player, count: number) => void;
}
const offers = new Map<number, Offer>();
/** The price that the tables set for the next one: each tier of the day adds to those below it. */
export function tierPrice(kind: number) {
  const row = PRICES.find(({ id }) => id === kind)!,
    [ends, prices] = [row.section, row.item_num].map(list => list.split('|').map(Number)) as [
      number[],
      number[],
    ];
  return (_player: Player, bought: number) =>
    sum(prices.filter((_, tier) => !tier || bought >= ends[tier - 1]!));
}
const PRICES = rowsOf('CountPriceConfig');
export const sells = (kind: number, offer: Offer) => void offers.set(kind, offer);

type Tally = (player: Player) => { nowCount: number; maxCount: number };
const tallies = new Map<number, Tally>();
/** What can be done so often, and no more for any price. */
export const tells = (kind: number, tally: Tally) => void tallies.set(kind, tally);

const bought = part('counts', (): Record<number, number> => ({}), 'daily'),
  offerOf = (kind: number) => offers.get(kind) ?? refuse('此项不能购买');

on(TradeGetCountInfoPro, (player, { countId }) => {
  const tally = tallies.get(countId);
  if (tally) return reply(TradeGetCountInfoOkPro, tally(player));
  const { coin, price, most } = offerOf(countId),
    nowCount = bought(player)[countId] ?? 0;
  return reply(TradeGetCountInfoOkPro, {
    itemId: coin,
    itemNum: price(player, nowCount),
    maxCount: most(player),
    nowCount,
  });
});

/** He buys so many, and pays for each; how many it were today is returned. They may go elsewhere than the offer says. */
export function buy(player: Player, countId: number, counts: number, add = offerOf(countId).add) {
  const { coin, price, most } = offerOf(countId),
    before = bought(player)[countId] ?? 0,
    limit = most(player);
  if (counts < 1 || counts > 100) refuse('数量有误');
  if (limit >= 0 && before + counts > limit) refuse('今日购买次数已用完');
  for (let count = before; count < before + counts; count++) player.pay(coin, price(player, count));
  add(player, counts);
  return (bought(player)[countId] = before + counts);
}
/** the same, with the answer that tells of it */
export const bill = (player: Player, countId: number, counts: number, add?: Offer['add']) =>
  reply(TradeBuyCountOkPro, {
    countNum: [buy(player, countId, counts, add)],
    countId: [countId],
    maxCountNum: [offerOf(countId).most(player)],
  });
on(TradeBuyCountPro, (player, { countId, counts }) => bill(player, countId, counts));
