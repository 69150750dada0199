/*
 * Plays a race and a contest through to their ends, to prove that places and prizes stay as they
 * were at the last moment. Visitors act through requests while the clock is moved by hand. The
 * first request after a midnight makes the server do that midnight's work, so each test sends a
 * handshake before it lets anybody grow after the end.
 */
import { ActId, RankType } from '@script/names/enums/activities';
import { CenterGetCenterTopListOkPro, CenterGetCenterTopListPro } from '@script/proto/center';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { SystemShakeHandsPro } from '@script/proto/system';
import { TopGetTopListOkPro, TopGetTopListPro } from '@script/proto/top';
import { expect, it } from 'vitest';
import { activityTimes } from './activities';
import { clock, profile } from './frame';
import { enterGame, type Visitor } from './testing';

const lettersOf = (me: Visitor, title: string) => {
  const { mailTitle, mailContent, sendTime } = me.ask(MailGetMailListPro, {}, MailGetMailListOkPro);
  return mailTitle.flatMap((one, i) => (one === title ? [`${sendTime[i]} ${mailContent[i]}`] : []));
};

it('pays for the place at the end of a race, whoever has grown until the player comes back', () => {
  clock.set('2024-03-01T12:00+08:00');
  const [me, rival] = [enterGame(), enterGame()],
    list = () => me.ask(TopGetTopListPro, { topType: RankType.gradeRank }, TopGetTopListOkPro);
  profile(me.player).level = 30;
  clock.set('2024-03-07T23:50+08:00');
  me.enter(me.player.id);
  const { myRank, topValue } = list();
  me.leave();
  // somebody else is the first to come after the end, and overtakes him
  clock.set('2024-03-08T00:01+08:00');
  rival.send(SystemShakeHandsPro);
  profile(rival.player).level = 60;
  me.login();
  me.enter(me.player.id);
  expect(list()).toMatchObject({ myRank, topValue });
  // Longer than the 20 days for which a finished list is kept: the single letter shows that
  // dropping the list pays nobody twice.
  clock.pass(25 * 86_400);
  rival.send(SystemShakeHandsPro);
  expect(lettersOf(me, '等级竞技奖励')).toEqual([`2024-03-08 00:00 榜单已经截止，恭喜掌门名列第${myRank}。`]);
});

it('counts in a contest of points what was done until its end', () => {
  clock.set('2024-04-22T12:00+08:00');
  const me = enterGame(),
    topType = RankType.RankType_91,
    standing = () => me.ask(CenterGetCenterTopListPro, { topType }, CenterGetCenterTopListOkPro);
  me.player.did('battle', 300);
  // The last second that counts, since at `end` itself the list is already final.
  clock.set(activityTimes(me.player, ActId.ACTIVITY_103).end - 1);
  const { myRank, myValue, topValue } = standing();
  expect(myValue).toBe('3000');
  // nobody comes for days
  clock.pass(12 * 86_400);
  me.send(SystemShakeHandsPro);
  // 12 days are within those 20, so these battles must leave the 3000 points as they were.
  me.player.did('battle', 1000);
  expect(standing()).toMatchObject({ myRank, myValue, topValue });
  expect(lettersOf(me, '问鼎九州奖励').join()).toContain(`第${myRank}。`);
});
