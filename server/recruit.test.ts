/*
 * Recruits, wishes and buys tokens by request, and checks the replies against the content tables
 * and the player's stock. Each test starts with a new player in `me`, which the helpers read when
 * called, so a test may replace him midway. Draws are random: a test either repeats them over
 * several seeds or asserts only what holds for each outcome. Free draws, the daily token limit and
 * the monthly wishes depend on the clock, which the tests move by hand.
 */
import { RECRUITS } from '@content/draws';
import { rowsOf } from '@content/tables';
import { RecruitProps } from '@script/names/enums/goods';
import { redDotType } from '@script/names/enums/redDots';
import { AccountRedPointPushPro } from '@script/proto/account';
import { ActivitiesReceiveItemOkPro, ActivitiesReceiveItemPro } from '@script/proto/activities';
import {
  TradeBuySingleItemOkPro,
  TradeBuySingleItemPro,
  TradeGetEmployeeLotteryInfoOkPro,
  TradeGetEmployeeLotteryInfoPro,
  TradeLotteryEmployeeHighOkPro,
  TradeLotteryEmployeeHighPro,
  TradeLotteryEmployeeNormalOkPro,
  TradeLotteryEmployeeNormalPro,
  TradeLotteryEmployeeWishOkPro,
  TradeLotteryEmployeeWishPro,
  TradePreviewLotteryOkPro,
  TradePreviewLotteryPro,
} from '@script/proto/trade';
import { beforeEach, expect, test } from 'vitest';
import { disciples } from './disciple';
import { clock, deeds, now, profile, seed } from './frame';
import { enterGame } from './testing';

const { normal, high } = RecruitProps,
  COINS = 10001,
  JADE = 10002,
  WISH = 6,
  quality = new Map(rowsOf('EmployeeConfig').map(row => [row.id, row.quality_level]));
let me: ReturnType<typeof enterGame>;
/**
 * The helper own brings his stock to exactly num by giving the difference, whatever a new player
 * starts with.
 */
const recruit = (lotteryNum: number) =>
    me.ask(TradeLotteryEmployeeNormalPro, { lotteryNum }, TradeLotteryEmployeeNormalOkPro),
  recruitHigh = (lotteryNum: number) =>
    me.ask(TradeLotteryEmployeeHighPro, { lotteryNum }, TradeLotteryEmployeeHighOkPro),
  info = () => me.ask(TradeGetEmployeeLotteryInfoPro, {}, TradeGetEmployeeLotteryInfoOkPro),
  wishFor = (wishId: number) =>
    me.ask(TradeLotteryEmployeeWishPro, { wishId }, TradeLotteryEmployeeWishOkPro),
  redeem = () => me.ask(ActivitiesReceiveItemPro, { receiveType: WISH }, ActivitiesReceiveItemOkPro),
  own = (id: number, num: number) => me.given(id, num - me.player.owns(id));

beforeEach(() => {
  me = enterGame();
});

test('the first ten draws bring ten strangers, a famous one among them, and later rounds a good one each', () => {
  for (let chance = 1; chance <= 20; chance++) {
    seed(chance);
    me = enterGame();
    const before = Object.keys(disciples(me.player)).length;
    own(high, 30);
    const { itemId, itemNum } = recruitHigh(10),
      people = itemId.slice(0, 10);
    // In the first round find prefers people he doesn't have yet, so ten draws repeat nobody.
    expect(new Set(people).size).toBe(10);
    expect(Object.keys(disciples(me.player))).toHaveLength(before + 10);
    // The tenth draw closes a round: in the high pool it brings quality 4 at least, and in the
    // first round one better, 4 + 1 = 5.
    expect(quality.get(people[9]!)).toBeGreaterThanOrEqual(5);
    expect([itemId[10], itemNum.slice(0, 10)]).toEqual([COINS, Array(10).fill('1')]);

    for (let round = 0; round < 2; round++)
      expect(quality.get(recruitHigh(10).itemId[9]!)).toBeGreaterThanOrEqual(4);
  }
  expect(me.player.owns(high)).toBe(0);
  expect(info()).toMatchObject({ highNum: 0, highScore: 30 });
  expect(deeds(me.player)).toMatchObject({ recruit: 30, highRecruit: 30 });
});

test('a greater sect is known to more people, and in the end to all', () => {
  const known = (level: number) => {
      profile(me.player).level = level;
      const lists = [normal, high].flatMap(
        lotteryType => me.ask(TradePreviewLotteryPro, { lotteryType }, TradePreviewLotteryOkPro).itemIds,
      );
      return new Set(lists.filter(id => quality.has(id))).size;
    },
    sizes = [1, 15, 30, 45, 60].map(known);
  expect(sizes).toEqual([...sizes].sort((one, other) => one - other));
  expect(new Set(sizes).size).toBe(sizes.length);
  expect(sizes.at(-1)).toBe(quality.size);
});

test('who is here already leaves his pieces', () => {
  const strangers = [...quality.keys()].filter(id => !disciples(me.player)[id]);
  // With everybody owned, even the first round finds no stranger and falls back to known people,
  // so whoever is drawn must turn into pieces.
  me.given(
    strangers,
    strangers.map(() => 1),
  );
  const [id] = recruitHigh(1).itemId,
    { piece_item, piece_count } = rowsOf('EmployeeConfig').find(row => row.id === id)!;
  expect(me.player.owns(piece_item)).toBe(Number(piece_count));
  expect(info().highNum).toBe(1);
});

test('a single normal draw is free every eight hours, and tells so at home', () => {
  own(normal, 11);
  recruit(1);
  expect([me.player.owns(normal), info().nextFreeTime]).toEqual([11, now() + 8 * 3600]);
  recruit(1);
  expect(me.player.owns(normal)).toBe(10);
  clock.pass(8 * 3600);
  info();
  expect(me.last(AccountRedPointPushPro)?.redPointId).toBe(redDotType.FreeRecruitment);
  // A free draw is ready here, yet ten still cost ten tokens: only a single draw can be free.
  recruit(10);
  expect(me.player.owns(normal)).toBe(0);
  expect(() => recruit(10)).toThrow('招贤令不足');
});

test('draws are made one by one or in tens', () => {
  own(normal, 2000);
  for (const count of [0, -10, 3, 25, 1000]) expect(() => recruit(count)).toThrow();
  // The reply names 990 people and then the coins. The refused counts took nothing, so 2000 - 990
  // = 1010 tokens stay.
  expect(recruit(990).itemId).toHaveLength(991);
  expect(me.player.owns(normal)).toBe(1010);
});

test('a wish is fulfilled for its points, twice a month', () => {
  const { id, item_id, cost } = rowsOf('LotteryWish')[0]!,
    { piece_item, piece_count } = rowsOf('EmployeeConfig').find(row => row.id === item_id)!;
  delete disciples(me.player)[item_id];
  expect(redeem).toThrow('尚未设定祈愿弟子');
  expect(() => wishFor(99)).toThrow();
  wishFor(id);
  expect(redeem).toThrow('祈愿值不足');

  own(high, 4 * cost);
  // Three rounds of cost draws earn 3 * cost points. This needs a cost that recruit accepts as a
  // count: one, or whole tens up to 990.
  for (const count of [cost, cost, cost]) recruitHigh(count);
  // The draws may have brought him; if he stayed, the first redeem would give pieces instead of
  // the person.
  delete disciples(me.player)[item_id];
  const pieces = me.player.owns(piece_item);
  expect(redeem().itemId).toEqual([item_id]);
  expect(redeem()).toMatchObject({ itemId: [piece_item], itemNum: [piece_count] });
  expect(me.player.owns(piece_item)).toBe(pieces + Number(piece_count));
  expect(info()).toMatchObject({ wishId: id, highScore: cost, wishNum: 0 });
  // Points for one more wish are left, so it is the monthly count that refuses, which is checked
  // before the points.
  expect(redeem).toThrow('祈愿次数不足');
  clock.set('2024-06-01T00:00+08:00');
  expect(info().wishNum).toBe(2);
  redeem();
  expect(info()).toMatchObject({ highScore: 0, wishNum: 1 });
});

test('tokens are sold for jade, twenty a day', () => {
  const buy = (itemId: number, itemNum: number) =>
    me.ask(TradeBuySingleItemPro, { itemId, itemNum }, TradeBuySingleItemOkPro);
  own(JADE, 20 * 100 + 20 * 20);
  buy(high, 20);
  buy(normal, 15);
  expect(info()).toMatchObject({ normalBuyNum: 15, highBuyNum: 20 });
  // One more high token makes 21, and 15 + 6 = 21 normal ones also pass the limit of 20; the 5
  // bought below just reach it.
  for (const [id, num] of [
    [high, 1],
    [normal, 6],
    [normal, -1],
  ] as const)
    expect(() => buy(id, num)).toThrow();
  buy(normal, 5);
  expect(me.player.owns(JADE)).toBe(0);
  clock.pass(86_400);
  expect(info()).toMatchObject({ normalBuyNum: 0, highBuyNum: 0 });
});

test.each([
  [normal, 1],
  [high, 2],
])('the preview of pool %s tells the true odds', (lotteryType, row) => {
  const { itemIds, weight } = me.ask(TradePreviewLotteryPro, { lotteryType }, TradePreviewLotteryOkPro);
  RECRUITS[row]!.forEach((chance, place) => {
    // A weight of 1,000,000 stands for 100 percent, so dividing by 10,000 gives percent: a chance
    // of 5 makes weights of about 50,000 in sum. Each person's weight is rounded, hence the
    // comparison to two decimals.
    const share = itemIds.reduce((sum, id, i) => sum + (quality.get(id) === place + 1 ? weight[i]! : 0), 0);
    expect(share / 10_000).toBeCloseTo(chance, 2);
  });
  expect(itemIds.at(-1)).toBe(COINS);
});
