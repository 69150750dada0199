/*
 * Tests the city's market by its requests: the daily supplies, and the exchange of one material
 * for another. Each test begins with a new player who has 100 jade and neither wood nor iron, so
 * the expected amounts can be worked out by hand. The clock is moved to renew the daily purchases,
 * and the market's level or rate is set directly where a test needs a particular exchange.
 */
import { ArchitectureID } from '@script/names/enums/world';
import {
  BuildingBuyExchangeCoinOkPro,
  BuildingBuyExchangeCoinPro,
  BuildingExchangeCoinOkPro,
  BuildingExchangeCoinPro,
  BuildingGetBuildingExchangeInfoOkPro,
  BuildingGetBuildingExchangeInfoPro,
} from '@script/proto/building';
import { beforeEach, expect, it, vi } from 'vitest';
import { EXTRAS, capacity, city } from './building';
import { clock } from './frame';
import { enterGame } from './testing';

const JADE = 10002,
  WOOD = 10017,
  IRON = 10018,
  ORDERS = 70031;
let me: ReturnType<typeof enterGame>, room: number;
const supplies = () => me.ask(BuildingGetBuildingExchangeInfoPro, {}, BuildingGetBuildingExchangeInfoOkPro),
  buy = (itemId: number, buyNum = 1) =>
    me.ask(BuildingBuyExchangeCoinPro, { itemId, buyNum }, BuildingBuyExchangeCoinOkPro),
  exchange = (costId: number, costNum: number, coinId: number) =>
    me.ask(BuildingExchangeCoinPro, { costId, costNum, coinId }, BuildingExchangeCoinOkPro),
  /** makes him own so much of a good */
  own = (id: number, num: number) => {
    // Gives or takes the difference only, and does nothing if the amount is already right.
    const owned = me.player.owns(id);
    if (num > owned) me.given(id, num - owned);
    else if (num < owned) me.player.pay(id, owned - num);
  };
beforeEach(() => {
  me = enterGame();
  room = capacity(me.player);
  own(JADE, 100);
  for (const id of [WOOD, IRON]) own(id, 0);
});

it('gives a free supply each day, and sells others so many times', () => {
  const { itemIds, coinIds } = supplies(),
    leftOf = (id: number) => supplies().buyTimes[itemIds.indexOf(id)];
  // Exactly one supply names no coin: the free one.
  expect(coinIds.filter(id => !id)).toHaveLength(1);
  buy(ORDERS);
  expect(() => buy(ORDERS)).toThrow('售罄');
  for (const left of [2, 1, 0]) {
    buy(WOOD);
    expect(leftOf(WOOD)).toBe(left);
  }
  expect(() => buy(WOOD)).toThrow('售罄');
  // Three loads of wood at 10 jade each; the free orders and the refused purchases have cost
  // nothing.
  expect(me.player.owns(JADE)).toBe(70);
  clock.pass(86_400);
  expect([leftOf(ORDERS), leftOf(WOOD)]).toEqual([1, 3]);
});

it('delivers all that was paid for, also when the warehouse overflows', () => {
  const { itemIds, itemNums } = supplies(),
    load = itemNums[itemIds.indexOf(WOOD)]!;
  // Three places are left, fewer than a load, and still the whole load must arrive for its 10
  // jade.
  own(WOOD, room - 3);
  buy(WOOD);
  expect([me.player.owns(WOOD), me.player.owns(JADE)]).toEqual([room - 3 + load, 90]);
});

it('changes materials at its rate, and nothing that would be a loss', () => {
  own(WOOD, 1000);
  // A new player's market gives 60%: 500 * 600 / 1000 = 300.
  expect(exchange(WOOD, 500, IRON)).toMatchObject({ itemId: [IRON], itemNum: ['300'] });
  // With five places left, the 60 iron for 100 wood in the first row don't fit. The other rows
  // fail for a gain below one, the same good on both sides, jade as either side, more wood than he
  // owns, and a negative amount.
  own(IRON, room - 5);
  for (const [cost, num, coin] of [
    [WOOD, 100, IRON],
    [WOOD, 1, 10019],
    [WOOD, 100, WOOD],
    [WOOD, 100, JADE],
    [WOOD, 501, 10019],
    [WOOD, -5, 10019],
    [JADE, 5, WOOD],
  ] as const)
    expect(() => exchange(cost, num, coin), `${cost} ${num} ${coin}`).toThrow();
  // None of the refused exchanges has taken any wood.
  expect(me.player.owns(WOOD)).toBe(500);
});

it('never gives more than it takes, however great the market is', () => {
  city(me.player)[ArchitectureID.Jishi]!.level = 100;
  own(WOOD, 1000);
  // Even at level 100 the rate ends at one for one.
  expect(exchange(WOOD, 500, IRON).itemNum).toEqual(['500']);
});

it('gives as much as the game has shown, to the last piece', () => {
  // at 68.8%, which no binary fraction meets
  vi.spyOn(EXTRAS, ArchitectureID.Jishi).mockReturnValue('688');
  own(WOOD, 625);
  // 625 * 688 / 1000 is exactly 430; a fraction that falls a hair short would be rounded down to
  // 429.
  expect(exchange(WOOD, 625, IRON).itemNum).toEqual(['430']);
});
