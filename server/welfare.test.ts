/*
 * Plays a player against the server's handlers for the daily sign-in, meals, the weekend gift,
 * envelopes and the fund. Each case sends requests through me.ask and expects either fields of the
 * answer or the text of a refusal. The clock is set by hand and the player is entered anew before
 * each case, so cases do not build on each other. Within a case the order matters, because what
 * one call claims or pays changes what the next one meets.
 */
import {
  ActivitiesBuyActivitiesOkPro,
  ActivitiesBuyActivitiesPro,
  ActivitiesGetSignAwardListOkPro,
  ActivitiesGetSignAwardListPro,
  ActivitiesReceiveDailyTimeRewardOkPro,
  ActivitiesReceiveDailyTimeRewardPro,
  ActivitiesReceiveItemOkPro,
  ActivitiesReceiveItemPro,
  ActivitiesRepairSignOkPro,
  ActivitiesRepairSignPro,
  ActivitiesSignOkPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import {
  ActivityReceiveActivityRedPackOkPro,
  ActivityReceiveActivityRedPackPro,
} from '@script/proto/activity';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '@script/proto/task';
import { TradeGetMobilityInfoOkPro, TradeGetMobilityInfoPro } from '@script/proto/trade';
import { beforeEach, expect, it } from 'vitest';
import { clock, profile } from './frame';
import { enterGame } from './testing';

/**
 * Seconds, the unit in which clock.pass is called here.
 */
const DAY = 86400,
  JADE = 10002;
let me: ReturnType<typeof enterGame>;
beforeEach(() => {
  // a Thursday
  clock.set('2024-05-02T08:00+08:00');
  me = enterGame();
});

it('signs a day each day, and makes up for missed ones as far as the level of VIP allows', () => {
  const sign = (day: number, signType = 1) =>
      me.ask(ActivitiesSignPro, { signType, day }, ActivitiesSignOkPro),
    repair = (day: number) => me.ask(ActivitiesRepairSignPro, { day }, ActivitiesRepairSignOkPro),
    record = () => me.ask(ActivitiesGetSignAwardListPro, {}, ActivitiesGetSignAwardListOkPro);
  expect(() => sign(2)).toThrow('请按顺序签到');
  expect(sign(1).itemId).toEqual([JADE]);
  expect(() => sign(2)).toThrow('今日已签到');
  expect(() => repair(2)).toThrow('请按顺序签到');
  expect(() => sign(1, 2)).toThrow('未购买');

  // Three days after day 1 it is day 4, with days 2 to 4 still unsigned.
  clock.pass(3 * DAY);
  expect(record()).toMatchObject({ nowDay: 4, dailySign: false, round: 1 });
  expect(() => repair(2)).toThrow('请先完成今日签到');
  // Today's sign-in takes the next unsigned day, not the calendar's: on day 4 it signs day 2. The
  // repair then fills day 3 and uses up what level 0 allows, which leaves three flags set.
  sign(2);
  repair(3);
  expect(() => repair(4)).toThrow('补签次数不足');
  expect(record().sign1Flag.filter(Boolean)).toHaveLength(3);

  // The level is written straight into the profile, and the repair that was just refused now goes
  // through.
  profile(me.player).vip = 2;
  // the fourth day is doubled for this level
  expect(repair(4).itemNum).toEqual(['10']);

  // 3 + 27 makes 30 days since the first, so a round is 30 days long and the next begins with no
  // flags.
  clock.pass(27 * DAY);
  expect(record()).toMatchObject({ nowDay: 1, round: 2 });
  expect(record().sign1Flag.some(Boolean)).toBe(false);
});

it('serves meals at their hours, and later for jade', () => {
  const eat = (stage: number) =>
    me.ask(ActivitiesReceiveDailyTimeRewardPro, { stage }, ActivitiesReceiveDailyTimeRewardOkPro);
  expect(() => eat(1)).toThrow('时辰未到');
  clock.set('2024-05-02T13:00+08:00');
  const strength = () =>
      me.ask(TradeGetMobilityInfoPro, { mobilityIds: [8] }, TradeGetMobilityInfoOkPro).mobilityInfos,
    before = me.player.owns(JADE);
  // A meal changes only the first number, by 10, and may carry it past the third.
  expect(strength()).toEqual(['50|0|50']);
  eat(1);
  expect(strength()).toEqual(['60|0|50']);
  expect(me.player.owns(JADE)).toBe(before + 30);
  expect(() => eat(1)).toThrow('已享用');
  clock.set('2024-05-02T20:00+08:00');
  eat(2);
  // At 20:00 the second meal is late: it costs 50 jade and still brings 30, so the balance ends at
  // before + 10.
  expect(me.player.owns(JADE)).toBe(before + 30 - 50 + 30);
  expect(() => eat(4)).toThrow('没有这一餐');
});

it('greets those who come on the long weekend', () => {
  const claim = () => me.ask(ActivitiesReceiveItemPro, { receiveType: 3 }, ActivitiesReceiveItemOkPro);
  expect(claim).toThrow('活动未开启');
  clock.set('2024-05-04T08:00+08:00');
  expect(claim().itemId).toContain(JADE);
  expect(claim).toThrow('已领取');
  // Sunday has a gift of its own, and Saturday's claim no longer stands in its way.
  clock.pass(DAY);
  expect(claim().itemId).not.toEqual([]);
});

it('gives envelopes and the steps of the fund to those who have reached the level', () => {
  const open = (contentId: number) =>
      me.ask(ActivityReceiveActivityRedPackPro, { contentId }, ActivityReceiveActivityRedPackOkPro),
    feed = () => me.ask(ActivitiesBuyActivitiesPro, { activitiesId: 8 }, ActivitiesBuyActivitiesOkPro),
    step = (sort: number) =>
      me.ask(TaskReceiveTaskScorePro, { receiveType: 5, sort }, TaskReceiveTaskScoreOkPro);
  expect(() => open(6001)).toThrow('宗门等级不足');
  expect(() => step(1)).toThrow('未购买');
  expect(feed).toThrow('VIP等级不足');
  // Lifts both barriers at once: the VIP level for buying, and the level for envelopes and fund
  // steps. What is still lacking is jade.
  Object.assign(profile(me.player), { vip: 8, level: 5 });
  expect(feed).toThrow('不足');
  me.given(JADE, 1000);
  feed();
  expect(step(1).itemNum).toEqual(['160']);
  expect(() => step(1)).toThrow('已领取');
  // Buying the fund does not open all its steps: level 5 is enough for the first but not for the
  // second.
  expect(() => step(2)).toThrow('未达到领取条件');
  open(6001);
  expect(() => open(6001)).toThrow('已领取');
});
