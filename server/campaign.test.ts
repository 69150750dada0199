/*
 * Plays the campaign through the same messages a client sends, and checks the answers together
 * with the state left on the server. Every test starts with a visitor of its own, who marches with
 * step and settles what he meets with deal. To reach a distant challenge, standAt writes the
 * campaign state directly instead of playing up to it. The tests cover victories and chapter
 * boxes, lost battles, adventures kept for later, errands and the march to the next siege.
 */
import { rowsOf } from '@content/tables';
import { PointChallengeType } from '@script/names/enums/world';
import {
  PointsBeginPointsOkPro,
  PointsBeginPointsPro,
  PointsCommitPointEventOkPro,
  PointsCommitPointEventPro,
  PointsDirectPointsOkPro,
  PointsDirectPointsPro,
  PointsGetChapterListOkPro,
  PointsGetChapterListPro,
  PointsReceiveChapterRewardOkPro,
  PointsReceiveChapterRewardPro,
  PointsSetAutoChallengeOkPro,
  PointsSetAutoChallengePro,
} from '@script/proto/points';
import { beforeEach, expect, it } from 'vitest';
import { campaign, nextOf } from './campaign';
import { COINS, profile } from './frame';
import { type Visitor, enterGame } from './testing';

const { Combat, Choice, Dispatch } = PointChallengeType,
  ROWS = rowsOf('PointChallengeConfig'),
  PRESTIGE = 12007,
  杜青峰 = 20209,
  王二牛 = 20113;
let me: Visitor;
beforeEach(() => {
  me = enterGame();
});

const list = () => me.ask(PointsGetChapterListPro, {}, PointsGetChapterListOkPro),
  step = () => me.ask(PointsBeginPointsPro, { moveSign: true }, PointsBeginPointsOkPro);
/** deals with what the march has come to */
const deal = (more: Partial<PointsBeginPointsPro> = {}) => {
  // The challenge is taken from the server's own state, so this fails once the campaign has no
  // next one. Fields in more come last and override the defaults.
  const { id, type } = nextOf(me.player)!;
  return me.ask(
    PointsBeginPointsPro,
    { challengeId: id, challengeType: type, ...more },
    PointsBeginPointsOkPro,
  );
};
/** stands before the first challenge that fits */
function standAt(fits: (row: (typeof ROWS)[number]) => boolean) {
  // The row before counts as cleared, or 0 when the first row fits, and the moves are already
  // full, so deal works without a step. This relies on the rows standing in the order in which
  // challenges follow each other.
  const place = ROWS.findIndex(fits),
    row = ROWS[place]!;
  Object.assign(campaign(me.player), { cleared: ROWS[place - 1]?.id ?? 0, moves: row.move_nums });
  return row;
}

it('leads a new player to his first victory, and opens a box for it', () => {
  expect(list()).toMatchObject({ chapterIds: [1], awards: ['0|0|0|0|0'], challengeId: 0, watchPlot: 1 });
  // No step has been made yet, so the challenge is still out of reach.
  expect(() => deal()).toThrow('尚未抵达此处');
  const before = me.player.owns(COINS);
  expect(step()).toMatchObject({ result: 0, moveNum: 1, itemId: [10004] });
  expect(me.player.owns(COINS)).toBeLessThan(before);
  // a second tap finds him there
  expect(step()).toMatchObject({ moveNum: 1, itemId: [] });
  expect(deal()).toMatchObject({ result: 1, nextChallengeId: 1, moveNum: 0, fightScene: 0 });
  // The loop has no body: each call of step is one move, until the count that the challenge asks
  // for is reached.
  while (step().moveNum < nextOf(me.player)!.move_nums);
  expect(deal()).toMatchObject({
    result: 1,
    nextChallengeId: 2,
    fightScene: 1,
    playerWinSign: true,
    stageRewardScore: 10,
  });
  // The next challenge now belongs to the second point, so one point is won and 1001 is the last
  // of them.
  expect([me.player.figure('point'), me.player.figure('points')]).toEqual([1001, 1]);
  // One of five points is won and nothing of the next is cleared: 100 * 1 / 5 = 20.
  expect(list()).toMatchObject({ awards: ['1|0|0|0|0'], percents: [20] });

  // Returns a function, because toThrow has to make the call itself.
  const box = (index: number) => () =>
    me.ask(PointsReceiveChapterRewardPro, { chapterId: 1, index }, PointsReceiveChapterRewardOkPro);
  expect(box(0)().itemId.length).toBeGreaterThan(0);
  expect(box(0)).toThrow('已领取');
  // Box 1 belongs to a point not yet won, while 5 and -1 lie outside the five boxes.
  for (const closed of [1, 5, -1]) expect(box(closed)).toThrow();
  expect(list().awards).toEqual(['2|0|0|0|0']);
});

it('stops the automatic march when a battle is lost', () => {
  standAt(({ type, combat }) => type === Combat && combat > 20000);
  me.player.grant(COINS, 1e6);
  // By hand a defeat gives result 0. In the automatic march the same defeat gives 2 and also
  // clears the mark.
  expect(deal()).toMatchObject({ result: 0, playerWinSign: false, itemId: [] });
  me.ask(PointsSetAutoChallengePro, { operation: 1, state: true }, PointsSetAutoChallengeOkPro);
  expect(deal({ autoChallenge: true })).toMatchObject({ result: 2, playerWinSign: false });
  expect(list().autoChallengeMark).toBe(false);
});

it('keeps adventures for later, at most twenty of them', () => {
  const { id } = standAt(({ type }) => type === Choice),
    settle = (eventId: number, param = '') =>
      me.ask(PointsCommitPointEventPro, { eventId, param }, PointsCommitPointEventOkPro);
  // In automatic mode the adventure is passed and kept as an event without any goods; these come
  // when it is settled.
  expect(deal({ autoChallenge: true })).toMatchObject({ result: 1, eventIds: [id], itemId: [] });
  const { itemId, eventIds } = settle(id, '1');
  expect([itemId.includes(PRESTIGE), eventIds]).toEqual([true, []]);
  expect(() => settle(id)).toThrow('此事已经过去');
  // standAt may go back to challenges already passed, so twenty events gather without marching.
  // The first adventure was settled above and can be kept again.
  for (const { id, type } of ROWS.filter(({ type }) => type !== Combat).slice(0, 20)) {
    standAt(row => row.id === id);
    deal({ autoChallenge: true, challengeType: type });
  }
  // one more than the list can hold
  standAt(({ id, type }) => id > 100 && type === Choice);
  expect(() => deal({ autoChallenge: true })).toThrow('事件已满');

  // An event id of -1 asks to settle everything at once, which is refused until the vip level is
  // raised.
  expect(() => settle(-1)).toThrow('一键处理尚未解锁');
  profile(me.player).vip = 2;
  // errands that nobody suits wait on
  const left = settle(-1);
  expect(left.auto).toBe(true);
  expect(left.eventIds.length).toBeLessThan(20);
  for (const id of left.eventIds) expect(ROWS.find(row => row.id === id)!.type).toBe(Dispatch);
  // Only errands are left and none can be solved, so a second try is refused and not answered with
  // an empty result.
  expect(() => settle(-1)).toThrow('尚无人能胜任');
});

it('lets an errand succeed when it suits the team', () => {
  // 王二牛 comes from 魏, 杜青峰 from 蜀
  const errand = () =>
    standAt(({ type, emp_conditions }) => type === Dispatch && emp_conditions === '1|0|0|0|0');
  errand();
  // An errand that fails brings no goods. The second team keeps the same disciple and adds one who
  // fits, so a single fitting member is enough here.
  expect(deal({ employeeIds: [杜青峰, 0, 0, 0, 0] })).toMatchObject({ employeeResult: false, itemId: [] });
  errand();
  const { employeeResult, itemId } = deal({ employeeIds: [杜青峰, 王二牛, 0, 0, 0] });
  expect([employeeResult, itemId.includes(PRESTIGE)]).toEqual([true, true]);
});

it('marches to the next siege at once, as far as the funds last', () => {
  // With show the march is only counted, and without it the march is made.
  const march = (show: boolean) => me.ask(PointsDirectPointsPro, { show }, PointsDirectPointsOkPro);
  // a step, a chest, two steps, and the walls of the first city
  expect(march(true).moveNum).toBe(4);
  // Counting was allowed at this level, but marching is not.
  expect(() => march(false)).toThrow('一键行军尚未解锁');
  profile(me.player).level = 8;
  expect(march(false).moveNum).toBe(4);
  // The count of 4 is made up of one step, the chest and two steps. The chest has become a kept
  // event, and the two steps stand as moves before the second challenge.
  expect(list()).toMatchObject({ challengeId: 1, moveNum: 2, eventIds: [1] });
  // He already stands before the siege, so there is nothing left to march.
  expect(march(true).moveNum).toBe(0);
  // The way ahead is open again, but all coins are paid away, so not one move can be made.
  Object.assign(campaign(me.player), { cleared: 2, moves: 0 });
  me.player.pay(COINS, me.player.owns(COINS));
  expect(march(true).moveNum).toBe(0);
});
