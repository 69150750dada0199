/*
 * Plays a visitor against the running server and moves its clock, to check the rewards for
 * arriving, for time online, for days of login and for campaign points. Each test starts with a
 * new visitor in `me`, and `comeBack` puts another in its place for the same account, so requests
 * have to go through `me` and not through a kept copy. `point` is shared by the whole module and
 * isn't set back between tests; only the last one raises it.
 */
import {
  ActivitiesGetActivitiesTaskGivingOkPro,
  ActivitiesGetActivitiesTaskGivingPro,
  ActivitiesGetOnlineRewardInfoOkPro,
  ActivitiesGetOnlineRewardInfoPro,
  ActivitiesGetSevenLoginInfoOkPro,
  ActivitiesGetSevenLoginInfoPro,
  ActivitiesReceiveActivitiesContentOkPro,
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveItemOkPro,
  ActivitiesReceiveItemPro,
  ActivitiesReceiveSevenLoginOkPro,
  ActivitiesReceiveSevenLoginPro,
} from '@script/proto/activities';
import { PlayerSendCreateRoleGiftPro } from '@script/proto/player';
import { beforeEach, expect, it } from 'vitest';
import { clock, figure } from './frame';
import { enterGame } from './testing';

let me: ReturnType<typeof enterGame>,
  point = 0;
// The figure is a function that reads `point` anew, so a test changes a player's points by a plain
// assignment.
figure('point', () => point);
const claim = (receiveType: number) =>
    me.ask(ActivitiesReceiveItemPro, { receiveType }, ActivitiesReceiveItemOkPro),
  comeBack = (seconds: number) => {
    // The clock moves between leaving and entering, so these seconds are time away and not time
    // online.
    me.leave();
    clock.pass(seconds);
    me = enterGame(me.account);
  };
beforeEach(() => {
  me = enterGame();
});

it('greets a new player until he has taken notice', () => {
  const WELCOME = 5,
    jade = me.player.owns(10002);
  // Without this the doubling below would also hold for no jade at all.
  expect(jade).toBeGreaterThan(0);
  comeBack(10);
  expect(me.last(PlayerSendCreateRoleGiftPro)).toBeDefined();
  expect(claim(WELCOME).itemId).toContain(10002);
  // The gift brings as much jade as the player began with, hence twice the amount.
  expect(me.player.owns(10002)).toBe(2 * jade);
  comeBack(10);
  expect(me.last(PlayerSendCreateRoleGiftPro)).toBeUndefined();
});

it('counts the time that is spent here, not the time away, and each day anew', () => {
  const ONLINE = 1,
    time = () => me.ask(ActivitiesGetOnlineRewardInfoPro, {}, ActivitiesGetOnlineRewardInfoOkPro);
  clock.pass(40);
  // 40 seconds online and then an hour away: if the hour counted, the claim below would succeed.
  comeBack(3600);
  expect(() => claim(ONLINE)).toThrow('在线时长不足');
  clock.pass(25);
  claim(ONLINE);
  // 40 + 25 = 65 seconds, enough for the first of seven rewards.
  expect(time()).toMatchObject({ time: 65, receives: [true, ...Array(6).fill(false)] });
  comeBack(86400);
  expect(time()).toMatchObject({ time: 0, receives: Array(7).fill(false) });
});

it('opens a reward with each day on which the player comes', () => {
  const info = () => me.ask(ActivitiesGetSevenLoginInfoPro, {}, ActivitiesGetSevenLoginInfoOkPro),
    take = (day: number) => me.ask(ActivitiesReceiveSevenLoginPro, { day }, ActivitiesReceiveSevenLoginOkPro);
  take(1);
  expect(() => take(1)).toThrow('已领取');
  expect(() => take(3)).toThrow('未达到领取天数');
  comeBack(2 * 86400);
  // Entering a second time on the same day adds nothing. Three entries on two days give stage 2,
  // and the day between them that was missed doesn't count either.
  comeBack(60);
  expect(info()).toMatchObject({ stage: 2, receiveStatus: [true, ...Array(6).fill(false)] });
  comeBack(30 * 86400);
  // This is the third day of login, so the third reward would be reached; it is the end of the
  // activity that refuses it.
  expect(() => take(3)).toThrow('活动已结束');
});

it('gives draws for campaign points once, and one each day', () => {
  const DAILY = 850,
    list = () => me.ask(ActivitiesGetActivitiesTaskGivingPro, {}, ActivitiesGetActivitiesTaskGivingOkPro),
    take = (contentId: number) =>
      me.ask(ActivitiesReceiveActivitiesContentPro, { contentId }, ActivitiesReceiveActivitiesContentOkPro),
    [first] = list().contentId;
  expect(() => take(first!)).toThrow('未达到领取条件');
  point = 1010;
  take(first!);
  take(DAILY);
  for (const id of [first!, DAILY]) expect(() => take(id)).toThrow();
  clock.pass(86400);
  take(DAILY);
  // A new day opens the daily draw again, but the one for points keeps its status.
  expect(list().status[0]).toBe(3);
});
