/*
 * Sends tower and star chart requests through a visitor and compares replies, refusals and costs
 * with what the player then has. Each test enters a new game and first makes the disciples weak or
 * strong, so that the fights end as the test needs. Steps within a test build on one another: the
 * floors climbed first are what the claims, resets and sweeps rest on, and a stage must be won
 * before it can be swept.
 */
import { RankType } from '@script/names/enums/activities';
import { TaskType } from '@script/names/enums/tasks';
import { TiliType } from '@script/names/enums/world';
import {
  PointsBeginClimbTowerOkPro,
  PointsBeginClimbTowerPro,
  PointsBeginTowerPointsOkPro,
  PointsBeginTowerPointsPro,
  PointsGetClimbTowerInfoOkPro,
  PointsGetClimbTowerInfoPro,
  PointsGetTowerPointOkPro,
  PointsGetTowerPointPro,
  PointsRaidsPointsTowerOkPro,
  PointsRaidsPointsTowerPro,
  PointsResetClimbTowerOkPro,
  PointsResetClimbTowerPro,
} from '@script/proto/points';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '@script/proto/task';
import { TopGetTopListOkPro, TopGetTopListPro } from '@script/proto/top';
import {
  TradeBuyCountOkPro,
  TradeBuyCountPro,
  TradeGetMobilityInfoOkPro,
  TradeGetMobilityInfoPro,
} from '@script/proto/trade';
import { beforeEach, expect, it } from 'vitest';
import { disciples } from './disciple';
import { clock, deeds, now } from './frame';
import { enterGame, type Visitor } from './testing';

const JADE = 10002;
let me: Visitor;
beforeEach(() => {
  me = enterGame();
});
/** his disciples become far better than whoever waits at the beginning */
function train() {
  for (const disciple of Object.values(disciples(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
}

/**
 * These read me when they are called, so they act for the visitor of the running test.
 */
const towerInfo = () => me.ask(PointsGetClimbTowerInfoPro, {}, PointsGetClimbTowerInfoOkPro),
  climb = (towerId: number) => me.ask(PointsBeginClimbTowerPro, { towerId }, PointsBeginClimbTowerOkPro);
/**
 * sort counts from 1, while the receives of towerInfo count from 0: step 1 shows up as
 * receives[0].
 */
const claimStep = (sort: number) =>
  me.ask(TaskReceiveTaskScorePro, { receiveType: TaskType.passBeheading, sort }, TaskReceiveTaskScoreOkPro);

it('lets nobody climb by defeats, nor skip a floor', () => {
  Object.values(disciples(me.player)).forEach(disciple => (disciple.level = 1));
  // The climb stands first in the array because elements are evaluated in order: towerInfo must
  // answer after the defeat.
  expect([climb(20001).playerWinSign, towerInfo().towerId]).toEqual([false, 0]);
  expect(() => climb(20002)).toThrow('请先闯过');
  expect(() => me.ask(PointsResetClimbTowerPro, {}, PointsResetClimbTowerOkPro)).toThrow('无需重置');
});

it('leads ten floors down for a price, and sweeps them at once', () => {
  train();
  for (let floor = 1; floor <= 12; floor++) expect(climb(20000 + floor).itemId).toContain(JADE);
  expect(towerInfo()).toMatchObject({ towerId: 20012, sweep: false });

  expect(() => claimStep(2)).toThrow('条件未达成');
  claimStep(1);
  expect(() => claimStep(1)).toThrow('已领取');
  expect(towerInfo().receives.slice(0, 2)).toEqual([true, false]);

  // Read after the claim, so that nothing the step paid blurs the comparison: the reset alone must
  // cost 20.
  const jade = me.player.owns(JADE);
  me.ask(PointsResetClimbTowerPro, {}, PointsResetClimbTowerOkPro);
  expect([me.player.owns(JADE), towerInfo().sweep]).toEqual([jade - 20, true]);
  expect(() => climb(20013)).toThrow('请先闯过');
  // The reset leads from 20012 ten floors back, which makes 20003 the next one. This single call
  // sweeps 20003 to 20012, hence the ten further deeds below.
  const swept = climb(20003);
  expect([swept.fightScene, swept.itemId.length]).toEqual([-1, 2]);
  expect(deeds(me.player).climb).toBe(12 + 10);
  expect(towerInfo()).toMatchObject({ towerId: 20012, sweep: false });

  me.ask(PointsResetClimbTowerPro, {}, PointsResetClimbTowerOkPro);
  climb(20003);
  // Two resets have been granted by now; the third is refused whatever jade is left.
  expect(() => me.ask(PointsResetClimbTowerPro, {}, PointsResetClimbTowerOkPro)).toThrow('购买次数已用完');
});

const chapter = (chapterId = -1) => me.ask(PointsGetTowerPointPro, { chapterId }, PointsGetTowerPointOkPro),
  attack = (pointId: number) => {
    // A line-up has five places and 0 leaves one empty: three disciples give [a, b, c, 0, 0].
    const employeeIds = [...Object.keys(disciples(me.player)).map(Number), 0, 0, 0, 0].slice(0, 5);
    return me.ask(PointsBeginTowerPointsPro, { pointId, employeeIds }, PointsBeginTowerPointsOkPro);
  },
  sweep = (pointId: number, sweepNum: number) =>
    me.ask(PointsRaidsPointsTowerPro, { pointId, sweepNum }, PointsRaidsPointsTowerOkPro);

it('opens the star chart stage by stage, and the next chapter for enough stars', () => {
  expect(() => attack(30002)).toThrow('前路未通');
  expect(() => sweep(30001, 1)).toThrow('请通关了再来扫荡哦');
  train();
  for (let stage = 1; stage <= 6; stage++) expect(attack(30000 + stage).star).toEqual([1, 1, 1]);
  // Six stages with three stars each make 18, and the default of -1 asks for the chapter he has
  // reached.
  expect(chapter()).toMatchObject({ chapterId: 1002, pointId: 30007, starNum: 18 });
  expect(chapter(1001).stars).toEqual(Array(6).fill('1|1|1'));
  expect(() => chapter(1003)).toThrow('尚未开启');
  const { myValue, myRank } = me.ask(TopGetTopListPro, { topType: RankType.Weiguozhi }, TopGetTopListOkPro);
  expect([myValue, myRank > 0]).toEqual(['18', true]);
});

it('takes stamina for sweeps, which comes back or is bought', () => {
  train();
  attack(30001);
  const [one] = sweep(30001, 1).itemNum;
  // Amounts come as text, so the single sweep is turned into a number before it is multiplied by
  // 8.
  expect(sweep(30001, 8).itemNum[0]).toBe(`${8 * Number(one)}`);
  expect(() => sweep(30001, 2)).toThrow('体力不足');
  clock.pass(3600);
  const { mobilityIds, mobilityInfos } = me.ask(TradeGetMobilityInfoPro, {}, TradeGetMobilityInfoOkPro),
    [left, next, most] = mobilityInfos[mobilityIds.indexOf(TiliType.Weiguozhi)]!.split('|').map(Number);
  // An hour has just passed and stamina has just come back, so the next point is a full hour away.
  expect([left, next! - now(), most]).toEqual([2, 3600, 10]);
  me.given(JADE, 500);
  me.ask(TradeBuyCountPro, { countId: TiliType.Weiguozhi, counts: 3 }, TradeBuyCountOkPro);
  // The two left and the three bought are exactly the five this sweep takes.
  expect(sweep(30001, 5).mobilityInfo[0]).toBe(0);
});
