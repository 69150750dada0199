/*
 * Plays three kinds of draw through the same requests a client sends: the vault, the golden eggs
 * and the lucky draw. Each of these tests enters a sect, hands it goods with given, then follows
 * one sequence of draws in which later expectations build on the counts left by earlier ones, so
 * the order of the calls matters. The clock is moved by hand to reach the next day, another month
 * or the end of a festival. The last test checks that the chances add up to a hundred.
 */
import { LUCKY_SHARES } from '@content/draws';
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import {
  ActivitiesBreakGoldenEggOkPro,
  ActivitiesBreakGoldenEggPro,
  ActivitiesGetGoldenEggContentOkPro,
  ActivitiesGetGoldenEggContentPro,
  ActivitiesGetLuckyTemplateInfoOkPro,
  ActivitiesGetLuckyTemplateInfoPro,
  ActivitiesReceiveActivitiesContentOkPro,
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveLuckyTemplateOkPro,
  ActivitiesReceiveLuckyTemplatePro,
} from '@script/proto/activities';
import {
  TradeBuySingleItemOkPro,
  TradeBuySingleItemPro,
  TradeGetGodLotteryInfoOkPro,
  TradeGetGodLotteryInfoPro,
  TradeGodLotteryItemsOkPro,
  TradeGodLotteryItemsPro,
  TradeReceiveGodLotteryTaskOkPro,
  TradeReceiveGodLotteryTaskPro,
} from '@script/proto/trade';
import { beforeEach, expect, test } from 'vitest';
import { isRunning } from './activities';
import { clock } from './frame';
import { enterGame } from './testing';
import { chancesOf } from './vault';

const JADE = 10002,
  KEY = 70022,
  STONE = 70036,
  HAMMER = 71304;
// The eggs must be running on this day. A test that needs another date sets the clock again
// itself.
beforeEach(() => clock.set('2030-05-12T12:00+08:00'));

test("the vault's first draw of the day is free, keys and jade pay for the others", () => {
  const me = enterGame(),
    info = () => me.ask(TradeGetGodLotteryInfoPro, {}, TradeGetGodLotteryInfoOkPro),
    open = (num: number, diamond = 0) =>
      me.ask(
        TradeGodLotteryItemsPro,
        { lotteryId: info().godLotteryPoolId, num, diamond },
        TradeGodLotteryItemsOkPro,
      );
  me.given(JADE, 5000);
  // Read after the gift, so that later differences hold whatever a new sect already owns.
  const jade = me.player.owns(JADE);
  expect(() => open(10)).toThrow();
  // The flag tells that the free draw has been used, not that one is waiting: it is false before
  // the draw and true after it.
  expect(info().freeLottery).toBe(false);
  expect(open(1).itemId).toHaveLength(1);
  expect(info()).toMatchObject({ freeLottery: true, lotteryNum: 1 });
  expect(() => open(1)).toThrow();
  me.ask(TradeBuySingleItemPro, { itemId: KEY, itemNum: 10 }, TradeBuySingleItemOkPro);
  // Ten keys cost 1000 jade, 100 for one. The difference runs from before the free draw, so that
  // draw took no jade.
  expect([me.player.owns(KEY), jade - me.player.owns(JADE)]).toEqual([10, 1000]);
  open(10);
  // One stone comes with a draw: 1 from the free one and 10 from these make 11.
  expect([me.player.owns(KEY), me.player.owns(STONE)]).toEqual([0, 11]);

  const claim = () => me.ask(TradeReceiveGodLotteryTaskPro, {}, TradeReceiveGodLotteryTaskOkPro);
  expect(claim).toThrow('次数不足');
  // With diamond set, jade pays in place of the keys, of which none are left.
  open(10, 1);
  me.given(JADE, 1000);
  open(10, 1);
  claim();
  // 1 + 10 + 10 + 10 makes 31 draws. The claim uses up 30 of them, and the one left over counts
  // towards the next claim.
  expect(info().lotteryNum).toBe(1);
  expect(claim).toThrow('次数不足');

  const { godLotteryPoolId } = info();
  clock.pass(86400);
  // A new day brings back the free draw and changes the pool, but keeps the count towards the
  // reward. A month later that count is gone too.
  expect(info()).toMatchObject({ freeLottery: false, lotteryNum: 1 });
  expect(info().godLotteryPoolId).not.toBe(godLotteryPoolId);
  clock.set('2030-06-12T12:00+08:00');
  expect(info().lotteryNum).toBe(0);
});

test('a hammer breaks an egg; after the third there are new ones', () => {
  const me = enterGame(),
    table = () => me.ask(ActivitiesGetGoldenEggContentPro, {}, ActivitiesGetGoldenEggContentOkPro),
    smash = (index: number) =>
      me.ask(ActivitiesBreakGoldenEggPro, { index }, ActivitiesBreakGoldenEggOkPro).itemId;
  expect(() => smash(1)).toThrow();
  // The columns share their order, so status[0] belongs to the first task, which entering the game
  // has already fulfilled. A status of 2 means it can be claimed.
  const { contentId, status } = table(),
    [login] = contentId;
  expect(status[0]).toBe(2);
  const claim = () =>
    me.ask(
      ActivitiesReceiveActivitiesContentPro,
      { contentId: login! },
      ActivitiesReceiveActivitiesContentOkPro,
    );
  claim();
  expect(claim).toThrow('未达到领取条件');
  // The claim above has already brought one hammer, so he holds 4 now.
  me.given(HAMMER, 3);
  expect(smash(2)).toHaveLength(1);
  expect(table().boxStatus).toEqual([false, true, false]);
  expect(() => smash(2)).toThrow('已经敲开');
  // There is no fourth egg. It is refused like a broken one, before a hammer is paid.
  expect(() => smash(4)).toThrow();
  smash(1);
  smash(3);
  expect(table().boxStatus).toEqual([false, false, false]);
  // Of 4 hammers 3 are spent on eggs 2, 1 and 3, and the two refusals cost none. The newest record
  // comes first and begins with the winner's name.
  expect([me.player.owns(HAMMER), table().records[0]!.split('|')[0]]).toEqual([1, me.player.name]);
  clock.set('2030-05-20T12:00+08:00');
  expect(() => smash(1)).toThrow('活动已结束');
});

test('a lucky draw returns more than its price, never more than promised, as often as was paid for', () => {
  clock.set('2030-07-02T12:00+08:00');
  const me = enterGame(),
    info = () => me.ask(ActivitiesGetLuckyTemplateInfoPro, {}, ActivitiesGetLuckyTemplateInfoOkPro),
    shake = () => me.ask(ActivitiesReceiveLuckyTemplatePro, {}, ActivitiesReceiveLuckyTemplateOkPro).itemNum;
  me.given(JADE, 5000);
  // The rows are in the order of the draws, so the n-th shake is measured by the n-th row's price
  // and promise.
  for (const { cost, max_diamond } of rowsOf('LuckRewardConfig').slice(0, 5)) {
    const won = Number(shake()[0]);
    expect(won).toBeGreaterThan(cost);
    expect(won).toBeLessThanOrEqual(max_diamond);
  }
  expect(shake).toThrow('次数不足');
  // Reports the recharge as a deed, without a purchase. It opens exactly one more draw, the sixth.
  me.player.did('recharge', 6);
  shake();
  expect(info()).toMatchObject({ rechargeNum: 6, num: 6 });
  expect(shake).toThrow('次数不足');
});

test('what players read of the odds adds up', () => {
  // Rounded because sums of fractions seldom come out at exactly 100.
  const sum = (chances: number[]) => Math.round(chances.reduce((all, chance) => all + chance, 0));
  expect(sum(chancesOf(12))).toBe(100);
  expect(sum(LUCKY_SHARES.map(([chance]) => chance))).toBe(100);
  expect(isRunning(enterGame().player, ActId.LuckDrawCard)).toBe(true);
});
