/*
 * Buys in the shops as a visitor, to check prices, limits, locks, refreshes and the exchange of
 * premium jade. Each test begins with exactly 1000 jade, so the amounts expected later can be
 * worked out from the prices. `buy` reads the list before each purchase and sends back what stands
 * there, as the server compares the request with its offer.
 */
import { MarketEnum } from '@script/names/enums/goods';
import { PlayerUpdateItemInfoPro } from '@script/proto/player';
import {
  TradeBuyItemOkPro,
  TradeBuyItemPro,
  TradeBuySingleItemOkPro,
  TradeBuySingleItemPro,
  TradeGetItemListOkPro,
  TradeGetItemListPro,
} from '@script/proto/trade';
import { beforeEach, expect, it } from 'vitest';
import { clock, midnight, profile, today } from './frame';
import { enterGame } from './testing';

const JADE = 10002,
  PREMIUM_JADE = 10014,
  TOKEN = 70001,
  CONTRIBUTION = 10006;
let me: ReturnType<typeof enterGame>;
const list = (shopType: number, isRefresh = false) =>
    me.ask(TradeGetItemListPro, { shopType, isRefresh }, TradeGetItemListOkPro),
  /** buys the row that stands at a place of the list */
  buy = (shopType: number, place: number, buyCount = 1, changed = {}) => {
    // The list is parallel arrays, so one place gives the id, the item and its amount. `changed`
    // is spread last and can replace any of these, to imitate a list that is out of date.
    const { shopId, shopItemId, shopItemNum } = list(shopType),
      goods = { itemId: shopItemId[place]!, itemNum: shopItemNum[place]! };
    return me.ask(
      TradeBuyItemPro,
      { shopType, shopId: shopId[place]!, ...goods, buyCount, ...changed },
      TradeBuyItemOkPro,
    );
  };
beforeEach(() => {
  me = enterGame();
  // Tops up what a new player already owns to exactly 1000 jade.
  me.given([JADE, CONTRIBUTION], [1000 - me.player.owns(JADE), 10000]);
});

it('sells what it offers at its price, as often as it says', () => {
  const { YuanbaoTehui, YuanbaoShengpu } = MarketEnum,
    { priceNum, restNum, refreshSeconds } = list(YuanbaoTehui);
  expect([priceNum[1], restNum[1], refreshSeconds]).toEqual([90, 2, midnight(today() + 1)]);
  expect(buy(YuanbaoTehui, 1, 2)).toMatchObject({ itemNum: ['60', '60'], restNum: 0 });
  // Two at 90 each: 1000 - 180 = 820.
  expect(me.player.owns(JADE)).toBe(820);
  expect(() => buy(YuanbaoTehui, 1)).toThrow('购买次数不足');
  // Takes 41 at 20 each, which uses up the 820 jade. A `restNum` of -1 stands for goods without a
  // limit.
  expect(buy(YuanbaoShengpu, 0, 41)).toMatchObject({ itemId: [TOKEN], itemNum: ['41'], restNum: -1 });
  expect(me.last(PlayerUpdateItemInfoPro)).toMatchObject({ itemIds: [TOKEN] });

  // Zero and negative counts are refused, and a single one too, because no jade is left.
  for (const count of [0, -1, 1]) expect(() => buy(YuanbaoShengpu, 0, count)).toThrow();
  expect(me.player.owns(JADE)).toBe(0);
  clock.pass(86_400);
  expect(list(YuanbaoTehui).restNum[1]).toBe(2);
});

it('sells nothing that is gone, has changed or is locked', () => {
  const { YuanbaoShengpu, VIP } = MarketEnum;
  expect(() => buy(YuanbaoShengpu, 0, 1, { shopId: 1101 })).toThrow('下架');
  expect(() => buy(YuanbaoShengpu, 0, 1, { itemNum: '99' })).toThrow('更换');
  const { shopId, condition } = list(VIP),
    third = shopId.indexOf(302);
  expect(condition[third]).toBe(false);
  expect(() => buy(VIP, third)).toThrow('VIP等级达到2级');
  profile(me.player).vip = 2;
  expect(list(VIP).condition[third]).toBe(true);
  // None of the refused purchases has cost anything.
  expect(me.player.owns(JADE)).toBe(1000);
});

it('brings new goods for free, then for its price, and by itself in time', () => {
  const { HorseBazaar } = MarketEnum,
    before = list(HorseBazaar);
  expect(before).toMatchObject({ refreshTimes: 2, itemRefreshTimes: 3 });
  expect(before.refreshSeconds).toBeGreaterThan(Date.parse('2024-05-01T12:00+08:00') / 1000);
  // Two free refreshes are used up first, then the three paid ones; the pairs below count down in
  // that order.
  const offers = Array.from({ length: 5 }, () => list(HorseBazaar, true));
  // The goods may repeat by chance, so it is enough that one of the six lists differs.
  expect(new Set([before, ...offers].map(({ shopId }) => `${shopId}`)).size).toBeGreaterThan(1);
  expect(offers.map(({ refreshTimes, itemRefreshTimes }) => [refreshTimes, itemRefreshTimes])).toEqual([
    [1, 3],
    [0, 3],
    [0, 2],
    [0, 1],
    [0, 0],
  ]);
  // Only the last three refreshes cost 50 each, which leaves 850.
  expect(me.player.owns(JADE)).toBe(1000 - 3 * 50);
  expect(() => list(HorseBazaar, true)).toThrow('刷新次数不足');
  // At the announced moment the free refreshes are back without a request for one.
  clock.set(before.refreshSeconds);
  expect(list(HorseBazaar)).toMatchObject({ refreshTimes: 2 });
});

it('changes premium jade into jade, one for one', () => {
  const exchange = (itemId: number, itemNum: number) =>
    me.ask(TradeBuySingleItemPro, { itemId, itemNum }, TradeBuySingleItemOkPro);
  me.given(PREMIUM_JADE, 30);
  expect(exchange(JADE, 30)).toMatchObject({ itemId: [JADE], itemNum: ['30'] });
  // No premium jade is left for the first, the second is negative, and the third asks for premium
  // jade itself.
  for (const [itemId, num] of [
    [JADE, 1],
    [JADE, -5],
    [PREMIUM_JADE, 1],
  ] as const)
    expect(() => exchange(itemId, num)).toThrow();
  // 1000 + 30 jade and 30 - 30 premium jade: the refused exchanges changed neither.
  expect([JADE, PREMIUM_JADE].map(id => me.player.owns(id))).toEqual([1030, 0]);
});
