/*
 * Moves the clock across the borders that matter to a player and checks what he is told
 * afterwards: a midnight while he is online, the midnight that closes a spending race, and a leap
 * day in the middle of a long pass. Each test sets the clock before anybody enters, and from then
 * on time moves only when the test says so. What happens at a border shows in the messages a
 * player has heard or in answers to his requests.
 */
import { AccountGetAllRedPointsOkPro, AccountRoleActorLoginOkPro } from '@script/proto/account';
import {
  ActivitiesGetOnlineRewardInfoOkPro,
  ActivitiesGetOnlineRewardInfoPro,
  ActivitiesGetSevenLoginInfoOkPro,
  ActivitiesGetSevenLoginInfoPro,
} from '@script/proto/activities';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import {
  PlayerBuyBattlePassLevelOkPro,
  PlayerBuyBattlePassLevelPro,
  PlayerGetBattlePassOkPro,
  PlayerGetBattlePassPro,
} from '@script/proto/player';
import { SystemShakeHandsPro } from '@script/proto/system';
import { expect, it } from 'vitest';
import { clock } from './frame';
import { enterGame } from './testing';

const JADE = 10002;

it('begins the day for who is here with his next sign of life, as if he had just come', () => {
  clock.set('2024-05-01T23:59:50+08:00');
  const me = enterGame(),
    days = () => me.ask(ActivitiesGetSevenLoginInfoPro, {}, ActivitiesGetSevenLoginInfoOkPro).stage;
  expect(days()).toBe(1);
  // This leads to 00:00:10 of the next day. Nothing is sent yet, so the handshake below is his
  // first sign of life on it.
  clock.pass(20);
  const from = me.heard.length;
  me.send(SystemShakeHandsPro);
  const news = me.heard.slice(from);
  // The order counts: the news of the login comes first and the answer to the handshake last.
  expect(news[0]).toBeInstanceOf(AccountRoleActorLoginOkPro);
  expect(news.some(message => message instanceof AccountGetAllRedPointsOkPro)).toBe(true);
  expect(news.at(-1)).toBeInstanceOf(SystemShakeHandsPro);
  expect(days()).toBe(2);
  clock.pass(3600);
  expect(days()).toBe(2);
  // Of the 3620 seconds since he entered, those before the handshake do not count for the new day.
  expect(me.ask(ActivitiesGetOnlineRewardInfoPro, {}, ActivitiesGetOnlineRewardInfoOkPro).time).toBe(3600);
});

it('rewards what was spent until the midnight at which the race ends, and nothing after it', () => {
  clock.set('2024-05-20T23:00+08:00');
  const [me, late] = [enterGame(), enterGame()],
    spend = ({ player }: typeof me) => {
      player.grant(JADE, 6000);
      player.pay(JADE, 6000);
    },
    prizes = (one: typeof me) =>
      one
        .ask(MailGetMailListPro, {}, MailGetMailListOkPro)
        .mailTitle.filter(title => title === '消费排行奖励');
  spend(me);
  // The clock jumps over the midnight in one step, so what is due at it has to be caught up before
  // the late spending counts.
  clock.set('2024-05-21T00:00:20+08:00');
  late.send(SystemShakeHandsPro);
  spend(late);
  // Both spent the same amount, so the time of spending alone makes the difference.
  expect([me, late].map(one => prizes(one).length)).toEqual([1, 0]);
});

it('goes on with the pass of the winter through a leap day', () => {
  clock.set('2028-02-28T12:00+08:00');
  const me = enterGame(),
    activityId = 110,
    level = () => me.ask(PlayerGetBattlePassPro, { activityId }, PlayerGetBattlePassOkPro).level;
  me.given(JADE, 100_000);
  me.ask(PlayerBuyBattlePassLevelPro, { activityId, level: 3 }, PlayerBuyBattlePassLevelOkPro);
  // A day that other years lack must not end the pass or lose the levels bought; by December a new
  // one stands at 0.
  clock.set('2028-02-29T12:00+08:00');
  expect(level()).toBe(3);
  clock.set('2028-12-01T00:00+08:00');
  expect(level()).toBe(0);
});
