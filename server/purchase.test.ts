/*
 * Runs purchases and paid activities from the order to the reward, as a player who has just
 * entered. Most tests buy through order and confirm, measure the jade gained, then move the clock
 * to see what renews or runs out. Refusals are told apart by their message, so the order of steps
 * inside a test matters. The dates and the table row that some tests change are set by the tests
 * themselves.
 */
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import {
  ActivitiesBuyFreeBuyOkPro,
  ActivitiesBuyFreeBuyPro,
  ActivitiesGetDailyRechargeGiftInfoOkPro,
  ActivitiesGetDailyRechargeGiftInfoPro,
  ActivitiesGetFirstRechargeInfoOkPro,
  ActivitiesGetFirstRechargeInfoPro,
  ActivitiesGetMonthlyCardsOkPro,
  ActivitiesGetMonthlyCardsPro,
  ActivitiesGetTimePackListOkPro,
  ActivitiesGetUnlimitedOkPro,
  ActivitiesGetUnlimitedPro,
  ActivitiesReceiveActivitiesContentOkPro,
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveFirstRechargeOkPro,
  ActivitiesReceiveFirstRechargePro,
  ActivitiesReceiveFreeRoundPackOkPro,
  ActivitiesReceiveFreeRoundPackPro,
  ActivitiesReceiveMonthlyCardOkPro,
  ActivitiesReceiveMonthlyCardPro,
  ActivitiesReceiveRechargeGiftOkPro,
  ActivitiesReceiveRechargeGiftPro,
} from '@script/proto/activities';
import { CenterGetCenterTopListOkPro, CenterGetCenterTopListPro } from '@script/proto/center';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import {
  PlayerBuyBattlePassLevelOkPro,
  PlayerBuyBattlePassLevelPro,
  PlayerGetBattlePassOkPro,
  PlayerGetBattlePassPro,
  PlayerReceiveBattlePassOkPro,
  PlayerReceiveBattlePassPro,
  PlayerUpdateVipInfoPro,
} from '@script/proto/player';
import {
  PurchaseGetOrderNumOkPro,
  PurchaseGetOrderNumPro,
  PurchaseGetProductListOkPro,
  PurchaseGetProductListPro,
  PurchasePaySuccessOkPro,
  PurchasePaySuccessPro,
  PurchasePushPaySuccessOkPro,
} from '@script/proto/purchase';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '@script/proto/task';
import { beforeEach, expect, test } from 'vitest';
import { city, incomeParts } from './building';
import { clock, profile } from './frame';
import { enterGame, type Visitor } from './testing';

const JADE = 10002,
  PAY_TOKEN = 72301,
  DAY = 86400;
let me: Visitor;
beforeEach(() => {
  me = enterGame();
});

/**
 * An order only reserves a purchase, and confirm delivers it; keeping them apart lets a test look
 * at or delay what lies between. ticketItem reads as item id and count, such as '72301|6'. The
 * order number is sent as a list of character codes.
 */
const order = (chargePointId: number, ticketItem = '') =>
    me.ask(PurchaseGetOrderNumPro, { chargePointId, ticketItem }, PurchaseGetOrderNumOkPro),
  confirm = (orderNum: string) =>
    me.ask(
      PurchasePaySuccessPro,
      { orderNum: Array.from(orderNum, letter => letter.charCodeAt(0)) },
      PurchasePaySuccessOkPro,
    ),
  buy = (id: number) => confirm(order(id).orderNum),
  gained = (act: () => unknown, id = JADE) => {
    // Compares what is owned before and after, so anything act spends of the same item is
    // subtracted from the gain.
    const before = me.player.owns(id);
    act();
    return me.player.owns(id) - before;
  };

test('an order is granted once, when it is confirmed, and raises the VIP level', () => {
  const { orderNum, price } = order(1);
  expect(price).toBe(6);
  // Ordering alone must not deliver anything.
  expect(me.last(PurchasePushPaySuccessOkPro)).toBeUndefined();
  expect(gained(() => confirm(orderNum))).toBe(120);
  expect(me.last(PurchasePushPaySuccessOkPro)).toMatchObject({ id: 1, itemId: [JADE], itemNum: ['120'] });
  expect(me.last(PlayerUpdateVipInfoPro)).toMatchObject({ oldVipLevel: 0, vipLevel: 1 });
  expect(() => confirm(orderNum)).toThrow('订单已失效');
  // The same product paid 120 the first time and pays 66 now, which is why isFirst is false for it
  // below.
  expect(gained(() => buy(1))).toBe(66);
  expect(me.ask(PurchaseGetProductListPro, {}, PurchaseGetProductListOkPro)).toMatchObject({
    // the largest size is not for VIP 1
    productId: [1, 2, 3, 4, 5, 6, 7],
    isFirst: [false, true, true, true, true, true, true],
  });
});

test('pay tokens stand for yuan, and only those that he owns', () => {
  // He owns no tokens yet, so naming 6 is refused when ordering.
  expect(() => order(1, `${PAY_TOKEN}|6`)).toThrow('代币数量有误');
  me.given(PAY_TOKEN, 8);
  expect(() => order(1, `${JADE}|6`)).toThrow('代币数量有误');
  // Each token takes one yuan off: 30 less 8 leaves 22. This order is never confirmed, and the
  // next line shows that the tokens are still his.
  expect(order(2, `${PAY_TOKEN}|8`).price).toBe(22);
  expect(me.player.owns(PAY_TOKEN)).toBe(8);
  // Six tokens cover the whole price of 6, so the order is granted at once without confirm, and 8
  // tokens become 2.
  expect(gained(() => expect(order(1, `${PAY_TOKEN}|6`).price).toBe(0))).toBe(120);
  expect(me.player.owns(PAY_TOKEN)).toBe(2);
});

test('the gifts of the first top-up come day by day', () => {
  const days = () =>
      me.ask(ActivitiesGetFirstRechargeInfoPro, {}, ActivitiesGetFirstRechargeInfoOkPro).fistRewards[0],
    take = (day: number) =>
      me.ask(ActivitiesReceiveFirstRechargePro, { rechargeId: 51, day }, ActivitiesReceiveFirstRechargeOkPro);
  expect(days()).toBe('0|0|0');
  buy(51);
  expect(() => order(51)).toThrow('已购买');
  take(1);
  expect(() => take(2)).toThrow('未达到领取天数');
  clock.pass(DAY);
  // One mark for each day: 2 is taken, 1 is ready to take and 0 is still to come.
  expect(days()).toBe('2|1|0');
});

test('cards bring a gift each day and more income; the month card runs out', () => {
  const cards = () => me.ask(ActivitiesGetMonthlyCardsPro, {}, ActivitiesGetMonthlyCardsOkPro),
    take = (receiveType: number) =>
      me.ask(ActivitiesReceiveMonthlyCardPro, { receiveType }, ActivitiesReceiveMonthlyCardOkPro);
  expect(() => take(1)).toThrow('尚未拥有此卡');
  buy(20);
  // A second card extends the first, 31 days each, which makes the 62 below.
  buy(20);
  expect(cards()).toMatchObject({
    normalCardExpireDays: 62,
    normalCardAward: false,
    advancedCardExpireDays: 0,
  });
  take(1);
  expect(() => take(1)).toThrow('今日已领取');
  // The card lasts exactly its 62 days; once they have passed nothing is left.
  clock.pass(62 * DAY);
  expect(cards()).toMatchObject({ normalCardExpireDays: 0, normalCardAward: false });
});

test('a fund pays for what has been reached', () => {
  const take = () => me.ask(TaskReceiveTaskScorePro, { receiveType: 5, sort: 1 }, TaskReceiveTaskScoreOkPro);
  // The three refusals follow the claim's conditions in turn: not bought, level not reached,
  // already taken.
  expect(take).toThrow('未购买');
  buy(41);
  expect(take).toThrow('未达到领取条件');
  profile(me.player).level = 5;
  expect(gained(take)).toBe(160);
  expect(take).toThrow('已领取');
});

test('the pass of seven days gives all daily packs, for seven days', () => {
  const info = () =>
      me.ask(ActivitiesGetDailyRechargeGiftInfoPro, {}, ActivitiesGetDailyRechargeGiftInfoOkPro),
    takeAll = () =>
      me.ask(
        ActivitiesReceiveRechargeGiftPro,
        { rechargeGiftType: 1, sort: 0, isAuto: true },
        ActivitiesReceiveRechargeGiftOkPro,
      );
  expect(takeAll).toThrow('未购买');
  buy(404);
  // One claim brings the jade of three packs together, 100 in all.
  expect(gained(takeAll)).toBe(10 + 30 + 60);
  expect(info().buyFlag).toEqual([false, true, true, true]);
  expect(takeAll).toThrow('请明天再来');
  // The pass was bought today and counts today as its first day, so seven days later it is over.
  clock.pass(7 * DAY);
  expect(takeAll).toThrow('未购买');

  // who has paid for one of today begins tomorrow
  buy(101);
  expect(() => order(101)).toThrow('今日已购买');
  buy(404);
  expect(info().todayBuy).toBe(true);
  // In the first round the refusal comes because the pass has not begun, in later rounds because
  // that day's packs are taken. The seven claims fall on the seven days after the purchase.
  for (let day = 0; day < 7; day++) {
    expect(takeAll).toThrow('请明天再来');
    clock.pass(DAY);
    takeAll();
  }
  clock.pass(DAY);
  expect(takeAll).toThrow('未购买');
});

test('tasks and jade raise the battle pass, and its premium rewards wait until they are bought', () => {
  // A level of -1 takes everything that is open at once.
  const SPRING = 107,
    pass = () => me.ask(PlayerGetBattlePassPro, { activityId: SPRING }, PlayerGetBattlePassOkPro),
    take = () =>
      me.ask(PlayerReceiveBattlePassPro, { activityId: SPRING, level: -1 }, PlayerReceiveBattlePassOkPro);
  expect(pass()).toMatchObject({ level: 0, score: 0, target: 0 });
  me.ask(ActivitiesReceiveActivitiesContentPro, { contentId: 5101 }, ActivitiesReceiveActivitiesContentOkPro);
  expect(pass()).toMatchObject({ score: 50 });
  // The 50 points do not yet make a level, so there is nothing to take.
  expect(take).toThrow('没有奖励可领取！');
  me.given(JADE, 200);
  me.ask(PlayerBuyBattlePassLevelPro, { activityId: SPRING, level: 2 }, PlayerBuyBattlePassLevelOkPro);
  // The refusal is about the level, not about jade: 49 more on top of 2 is too many.
  expect(() =>
    me.ask(PlayerBuyBattlePassLevelPro, { activityId: SPRING, level: 49 }, PlayerBuyBattlePassLevelOkPro),
  ).toThrow('等级有误');
  // This takes the rewards of levels 1 and 2 before the premium side is bought. The claim after
  // the purchase must still bring the premium rewards of those two levels.
  take();
  buy(61);
  // ten levels come with it
  expect(pass()).toMatchObject({ level: 12, target: 1 });
  take();
  // Level 2 and the ten bought make 12, so twelve premium rewards are taken and the thirteenth is
  // not.
  expect(pass().receive2.slice(0, 13)).toEqual([...Array(12).fill(true), false]);
});

test('one card raises what the city makes, the other what the fiefs do', () => {
  const [WORKSHOP, FIEF] = [102, 1],
    made = () =>
      [WORKSHOP, FIEF].map(id => {
        const { parts } = incomeParts(me.player).find(part => part.id === id)!;
        // The parts of a building add up to its income.
        return parts.reduce((sum, part) => sum + part);
      });
  for (const id of [WORKSHOP, FIEF]) city(me.player)[id]!.level = 30;
  const [workshop, fief] = made() as [number, number];
  buy(20);
  // A precision of -1 allows a difference of less than 5. The fief is compared exactly, because
  // this card must leave it alone.
  expect(made()).toEqual([expect.closeTo(1.1 * workshop, -1), fief]);
  buy(21);
  expect(made()[1]).toBeCloseTo(1.1 * fief, -1);
});

test('some packs are offered at their moment, for a day', () => {
  // The pack is ordered as 1201 but appears in the list of packs as 1001.
  const TIMED = 201 + 1000;
  expect(() => order(TIMED)).toThrow('礼包已失效');
  profile(me.player).level = 3;
  me.given(JADE, 1);
  expect(me.last(ActivitiesGetTimePackListOkPro)).toMatchObject({ newPack: true, ids: [1001] });
  const { orderNum } = order(TIMED);
  clock.pass(DAY);
  // The moment is checked again on confirming, so an order opened in time is no use once the day
  // has passed.
  expect(() => confirm(orderNum)).toThrow('礼包已失效');
});

test('endless resources are cheaper together, but not for who has one of them', () => {
  const offer = () => me.ask(ActivitiesGetUnlimitedPro, {}, ActivitiesGetUnlimitedOkPro);
  expect(offer().discountTime).toBe(9.5 * DAY);
  buy(46);
  expect(offer().buyFlag).toEqual([true, false]);
  // Product 48 is the two together; owning 46 alone is enough to close it.
  expect(() => order(48)).toThrow('合购优惠已结束');
});

test('the price of some packs comes back by letter', () => {
  me.given(JADE, 1000);
  me.ask(ActivitiesBuyFreeBuyPro, { freeBuyId: 1 }, ActivitiesBuyFreeBuyOkPro);
  const letters = () =>
    me.ask(MailGetMailListPro, {}, MailGetMailListOkPro).mailTitle.filter(title => title.includes('返还'));
  expect(letters()).toEqual([]);
  clock.pass(7 * DAY);
  // The same account enters again after the seven days, and the letter is there when it does.
  me = enterGame(me.account);
  expect(letters()).toEqual(['良将来归返还']);
});

test('who has spent enough in the race has a place, and a letter when it is over', () => {
  const SPENT = 207,
    race = () => me.ask(CenterGetCenterTopListPro, { topType: SPENT }, CenterGetCenterTopListOkPro);
  me.given(JADE, 200_000);
  // Spent before the clock is set to the race, these 90000 do not count: myValue below is 40000,
  // not 130000.
  me.player.pay(JADE, 90_000);
  clock.set('2024-05-18T12:00+08:00');
  me = enterGame(me.account);
  // The server is entered again after the clock was set, and only then does he spend for the race.
  me.player.pay(JADE, 40_000);
  // the first place asks for more
  expect(race()).toMatchObject({ myRank: 2, myValue: '40000' });
  // others see what he spends before he goes
  me.player.pay(JADE, 10);
  // He leaves before another player looks, so the list must hold his last 10 without him. Index 1
  // is the second place, with 40000 + 10.
  me.leave();
  const seen = enterGame().ask(CenterGetCenterTopListPro, { topType: SPENT }, CenterGetCenterTopListOkPro);
  expect(seen.topValue[1]).toBe('40010');
  // By now the race is over, and entering again finds the letter.
  clock.set('2024-05-21T12:00+08:00');
  me = enterGame(me.account);
  expect(me.ask(MailGetMailListPro, {}, MailGetMailListOkPro).mailTitle).toContain('消费排行奖励');
});

test('a weekly pack that an operator gives away is taken as often as it is there, and no other', () => {
  const packs = rowsOf('RechargeGiftConfig'),
    paid = packs.find(({ type }) => type === 3)!,
    free = { ...paid, id: 9999, recharge_id: 0, item_id: `${JADE}`, item_num: '50' },
    take = (packId: number) =>
      me.ask(
        ActivitiesReceiveFreeRoundPackPro,
        { activityId: ActId.WeekGift, packId },
        ActivitiesReceiveFreeRoundPackOkPro,
      );
  expect(() => take(paid.id)).toThrow('没有这份礼包');
  // The row goes into the very array that the server reads, which is why it works at once, and why
  // pop has to take it out again for whatever runs later.
  packs.push(free);
  // Two claims of 50 make 100, and the third is refused.
  expect(gained(() => [take(free.id), take(free.id)])).toBe(100);
  expect(() => take(free.id)).toThrow('购买次数不足');
  packs.pop();
});
