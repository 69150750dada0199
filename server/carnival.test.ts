/*
 * Checks the timed events of a new sect through client messages, while the test moves the clock
 * and reports deeds with did. Covered are the daily goals of the first carnival, the second
 * carnival, the carnival shop, the rankings, the contest across servers and the rewards for
 * sharing. Most cases turn on when a deed is done: before an event opens, while it runs or after
 * it has ended. Where prizes come by letter, the player leaves and enters again before the letters
 * are read.
 */
import { activityGoals } from '@content/activities';
import { rowsOf } from '@content/tables';
import { ActId, RankType } from '@script/names/enums/activities';
import { MarketEnum } from '@script/names/enums/goods';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesAddWxRecordPro,
  ActivitiesGetActivitiesTemplateTaskOkPro,
  ActivitiesGetActivitiesTemplateTaskPro,
  ActivitiesGetSevenActivitiesContentOkPro,
  ActivitiesGetSevenActivitiesContentPro,
  ActivitiesGetWxRewardInfoOkPro,
  ActivitiesGetWxRewardInfoPro,
  ActivitiesReceiveActivitiesContentOkPro,
  ActivitiesReceiveActivitiesContentPro,
} from '@script/proto/activities';
import {
  ActivityGetRankTaskScoreOkPro,
  ActivityGetRankTaskScorePro,
  ActivityReceiveRankTaskScoreOkPro,
  ActivityReceiveRankTaskScorePro,
} from '@script/proto/activity';
import { CenterGetCenterTopListOkPro, CenterGetCenterTopListPro } from '@script/proto/center';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '@script/proto/task';
import { TopGetTopListOkPro, TopGetTopListPro } from '@script/proto/top';
import {
  TradeBuyItemOkPro,
  TradeBuyItemPro,
  TradeGetItemListOkPro,
  TradeGetItemListPro,
} from '@script/proto/trade';
import { beforeEach, expect, it } from 'vitest';
import { clock, deeds, profile } from './frame';
import { enterGame } from './testing';

/**
 * The goals of the first day for recruiting and training. Each day has nine goals, so adding 9
 * gives the same goal a day later and adding 18 two days later.
 */
const DAY = 86_400,
  [RECRUIT, TRAIN] = [1005, 1006];
let me: ReturnType<typeof enterGame>;
beforeEach(() => {
  me = enterGame();
});
const goals = () =>
    me.ask(ActivitiesGetSevenActivitiesContentPro, {}, ActivitiesGetSevenActivitiesContentOkPro),
  claim = (contentId: number) =>
    me.ask(ActivitiesReceiveActivitiesContentPro, { contentId }, ActivitiesReceiveActivitiesContentOkPro),
  box = (receiveType: number, sort = 1) =>
    me.ask(TaskReceiveTaskScorePro, { receiveType, sort }, TaskReceiveTaskScoreOkPro),
  /** the titles of his letters */
  letters = () => me.ask(MailGetMailListPro, {}, MailGetMailListOkPro).mailTitle;

it('opens nine goals a day, none of them done before, and rewards each once; their score opens boxes', () => {
  expect([goals().stage, goals().contentId.length]).toEqual([1, 9]);
  expect(() => claim(RECRUIT)).toThrow('尚未完成');
  me.player.did('recruit', 1000);
  me.player.did('train', 1000);
  // Goal ids start at 1001 and the list at 0, so 1005 stands at place 4.
  expect(goals().status[4]).toBe(TaskStatus.Completed);
  claim(RECRUIT);
  expect(() => claim(RECRUIT)).toThrow();
  // This goal belongs to the second day, which has not come.
  expect(() => claim(RECRUIT + 9)).toThrow('暂未解锁');
  expect(() => box(1)).toThrow('积分不足');

  clock.pass(2 * DAY);
  // The thousand recruits of the first day do not count for the third day's goal, so both deeds
  // are done again below.
  expect(() => claim(RECRUIT + 18)).toThrow('尚未完成');
  me.player.did('recruit', 1000);
  me.player.did('train', 1000);
  for (const id of [TRAIN, RECRUIT + 9, TRAIN + 9, RECRUIT + 18, TRAIN + 18]) claim(id);
  // Five claims here and one on the first day make a score of 6, one for each goal.
  expect(goals()).toMatchObject({ stage: 3, boxScore: 6 });
  box(1);
  expect(() => box(1)).toThrow('已领取');
  expect(goals().boxReceive).toEqual([true, false, false, false, false]);
  // With the two days above, seven have passed and the carnival is over.
  clock.pass(5 * DAY);
  expect(() => claim(1001)).toThrow('活动已结束');
});

it('leaves reached what has been reached, though a new version of the game asks for more', () => {
  // These are the server's own goal objects, so a change to need takes effect there at once. The
  // old needs are copied first, as they have to be put back.
  const wanted = [RECRUIT, TRAIN].map(id => activityGoals.get(id)!),
    needs = wanted.map(({ need }) => need),
    state = () => goals().status.slice(4, 6);
  // Just enough recruits for the old need, and no training at all.
  me.player.did('recruit', needs[0]);
  // He leaves before the needs go up and enters after it, as when the game is updated between two
  // visits.
  me.leave();
  for (const goal of wanted) goal.need = 1000;
  me = enterGame(me.account);
  // Recruiting was reached under the old need and stays so, although 1000 are now asked. Training
  // was not, and is measured by the new need.
  expect(state()).toEqual([TaskStatus.Completed, TaskStatus.Ongoing]);
  claim(RECRUIT);
  expect(state()).toEqual([TaskStatus.Received, TaskStatus.Ongoing]);
  // The goals are shared with the other tests, which expect the old needs.
  wanted.forEach((goal, place) => (goal.need = needs[place]!));
});

it('counts for the second carnival only what is done in it', () => {
  me.player.did('recruit', 1000);
  // The second carnival opens when the seven days of the first are over, and begins at stage 1
  // with a count of 0.
  clock.pass(7 * DAY);
  const second = () =>
    me.ask(ActivitiesGetActivitiesTemplateTaskPro, {}, ActivitiesGetActivitiesTemplateTaskOkPro);
  expect([second().stage, second().now[4]]).toEqual([1, '0']);
  me.player.did('recruit', 3);
  expect(second().now[4]).toBe('3');
});

it('sells the goods of a day from that day on, and only while the carnival lasts', () => {
  // The page, or sub type, is the day on which its goods appear. The row is one of the second day,
  // so it can't be bought on the first.
  const shopType = MarketEnum.qrmb,
    pages = () => new Set(me.ask(TradeGetItemListPro, { shopType }, TradeGetItemListOkPro).shopSubType),
    row = rowsOf('ShopConfig').find(({ type, sub_type }) => type === shopType && sub_type === 2)!,
    buy = () =>
      me.ask(
        TradeBuyItemPro,
        { shopType, shopId: row.id, itemId: row.shop_item_id, itemNum: row.shop_item_num, buyCount: 1 },
        TradeBuyItemOkPro,
      );
  // He can pay from the start, so the refusal below comes from the day and not from his purse.
  me.given(row.coin_item_id, 10_000);
  expect([...pages()]).toEqual([1]);
  expect(buy).toThrow('下架');
  clock.pass(DAY);
  expect([...pages()]).toEqual([1, 2]);
  // One purchase uses up all that may be bought of this row.
  expect(buy().restNum).toBe(0);
  // One day and six more make seven, so even the pages that were open are gone.
  clock.pass(6 * DAY);
  expect([...pages()]).toEqual([]);
});

it('rewards what a new sect reaches on the five rankings, and its place in the end', () => {
  const activityId = ActId.gradeRank,
    steps = () => me.ask(ActivityGetRankTaskScorePro, { activityId }, ActivityGetRankTaskScoreOkPro),
    take = (sort: number) =>
      me.ask(ActivityReceiveRankTaskScorePro, { activityId, sort }, ActivityReceiveRankTaskScoreOkPro);
  expect(() => take(1)).toThrow('未达到');
  // The level is set directly, and 60 is enough for at least the first two steps.
  profile(me.player).level = 60;
  take(1);
  expect(() => take(1)).toThrow('已领取');
  expect(steps()).toMatchObject({ myValue: '60', receives: [true, false, false, false, false, false] });
  const { myRank } = me.ask(TopGetTopListPro, { topType: RankType.gradeRank }, TopGetTopListOkPro);
  expect(myRank).toBe(1);
  clock.pass(7 * DAY);
  // He enters twice after the ranking has closed, to show that the prize is sent once and not with
  // each visit.
  for (let visit = 0; visit < 2; visit++) {
    me.leave();
    me = enterGame(me.account);
  }
  expect(letters().filter(title => title === '等级竞技奖励')).toHaveLength(1);
  // who looks at the final places still finds what he has reached
  take(2);
  // Steps could still be claimed on the day after the seven, but not a day later.
  clock.pass(DAY);
  expect(() => take(3)).toThrow('活动已结束');
});

it('counts fights for the contest across servers in its week, and sends the prizes after it', () => {
  const standing = () =>
    me.ask(CenterGetCenterTopListPro, { topType: RankType.RankType_91 }, CenterGetCenterTopListOkPro);
  // These fights come before the week of the contest and must not count in it.
  me.player.did('battle', 7);
  clock.set('2024-05-21T12:00+08:00');
  expect(standing()).toMatchObject({ myRank: -1, myValue: '0' });
  me.player.did('battle', 3000);
  // Each fight is worth ten: 3000 fights make 30000, without the earlier 7.
  expect(standing()).toMatchObject({ myRank: 1, myValue: '30000' });
  // The lasting count of deeds takes in both, 7 + 3000.
  expect(deeds(me.player).battle).toBe(3007);
  me.leave();
  clock.set('2024-06-02T12:00+08:00');
  me = enterGame(me.account);
  // The prize is found on the first visit after the contest, though he was away when it ended.
  expect(letters()).toContain('问鼎九州奖励');
});

it('counts five shares a day, and thanks once for a place in the list', () => {
  const record = () => me.ask(ActivitiesGetWxRewardInfoPro, {}, ActivitiesGetWxRewardInfoOkPro);
  // Type 11 claims the rewards for sharing, with sort as the step, and type 12 the one for a place
  // in the list.
  expect(() => box(11)).toThrow('分享次数不足');
  // Seven shares are sent, but the record below shows 5, the most that a day counts.
  for (let i = 0; i < 7; i++) me.send(ActivitiesAddWxRecordPro);
  // The third step can be claimed without the first two, which stay open in the record.
  box(11, 3);
  box(12);
  expect(() => box(12)).toThrow('已领取');
  expect(record()).toMatchObject({
    shareNum: 5,
    shareRewards: [false, false, true],
    collectReward: true,
    checkReward: false,
  });
  clock.pass(DAY);
  // A new day sets the shares back to 0, while the thanks for the place in the list stay claimed.
  expect(record()).toMatchObject({ shareNum: 0, collectReward: true });
});
