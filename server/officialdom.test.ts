/*
 * Plays the ladder of posts through its requests: climbing, income, fights between players, stale
 * lists and what happens during absence. Before each test a fresh visitor enters as me and is made
 * strong enough to win. The tests then bring him to a starting place with place(), which needs no
 * battle, and move the clock by hand to let income, challenges and seasons run on.
 */
import { RankType } from '@script/names/enums/activities';
import {
  ContendChallengeEnemyOkPro,
  ContendChallengeEnemyPro,
  ContendGetContendInfoOkPro,
  ContendGetContendInfoPro,
  ContendGetContendRecordListOkPro,
  ContendGetContendRecordListPro,
  ContendReceiveContendIncomeOkPro,
  ContendReceiveContendIncomePro,
  ContendRefreshEnemyListOkPro,
  ContendRefreshEnemyListPro,
} from '@script/proto/contend';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { TopGetTopListOkPro, TopGetTopListPro } from '@script/proto/top';
import { beforeEach, expect, it } from 'vitest';
import { disciples } from './disciple';
import { clock, now } from './frame';
import { holdersOf, overtake } from './ladder';
import { enterGame, type Visitor } from './testing';

const HONOUR = 10012,
  HOUR = 3600;
let me: Visitor;
beforeEach(() => {
  me = enterGame();
  train(me);
});
/**
 * Changes the disciples in place. Only the level can be chosen; star, quality and heart go back to
 * strong values on every call, so a test that wants a weak lord must lower them afterwards.
 */
function train({ player }: Visitor, level = 400) {
  for (const disciple of Object.values(disciples(player)))
    Object.assign(disciple, { level, star: 10, quality: 6, heart: 20 });
}
/**
 * Unlike the other helpers, rivals() always asks for me.
 */
const infoOf = (who = me) => who.ask(ContendGetContendInfoPro, {}, ContendGetContendInfoOkPro),
  rivals = (stage: number) => me.ask(ContendRefreshEnemyListPro, { stage }, ContendRefreshEnemyListOkPro),
  challenge = (stage: number, rank: number, who = me) =>
    who.ask(ContendChallengeEnemyPro, { stage, rank }, ContendChallengeEnemyOkPro),
  records = (who = me) => who.ask(ContendGetContendRecordListPro, {}, ContendGetContendRecordListOkPro);
/** puts him in somebody's place without a fight */
const place = (who: Visitor, stage: number, rank: number) =>
  overtake(who.player.id, holdersOf(stage)[rank - 1]!);

it('leads from the foot of the ladder into the next post, one reach at a time', () => {
  // Rank -1 means no place yet. mobilityInfo holds the challenges left, the time of the next one
  // (-1 when full) and the most there can be.
  expect(infoOf()).toMatchObject({ stage: 1, rank: -1, income: 1, mobilityInfo: [10, -1, 10] });
  const { ranks, enemyInfos, topPlayerInfo } = rivals(1),
    last = holdersOf(1).length;
  expect([ranks.length, ranks.at(-1), enemyInfos.length]).toEqual([6, last, 6]);
  expect(JSON.parse(topPlayerInfo).id).toBe(holdersOf(1)[0]);
  // The list reaches from last - 5 to last, so this is one place too far.
  expect(() => challenge(1, last - 6)).toThrow('名次已有变动');
  expect(() => challenge(2, 45)).toThrow('尚不可挑战');

  // a newcomer moves those below down, everybody else changes places
  expect(challenge(1, last - 5)).toMatchObject({ playerWinSign: true, upRank: 6, itemId: [HONOUR] });
  // The holder of rank last - 11, read before he is beaten. If last is 100, he stands at index 88,
  // and after the exchange at index 94, the rank 95 that the winner has left.
  const [beaten] = holdersOf(1).slice(last - 12);
  expect(challenge(1, last - 11).upRank).toBe(6);
  expect(holdersOf(1)[last - 6]).toBe(beaten);
  place(me, 1, 20);
  const promoted = challenge(2, 40);
  // From rank 20 it is 19 steps to the top of the first post, one more to rank 45 at the foot of
  // the second, and 5 to rank 40: 25 in all.
  expect([promoted.upRank, infoOf()]).toMatchObject([25, { stage: 2, rank: 40, income: 2 }]);
  expect(rivals(1).ranks).toHaveLength(10);
  expect(() => challenge(1, 1)).toThrow('尚不可挑战');

  // who stands below is swept without a battle
  expect(challenge(2, 41)).toMatchObject({ fightScene: -1, playerWinSign: true, upRank: 0, itemNum: ['40'] });
  // Four challenges went through, the sweep among them, so 10 became 6; the refused ones cost
  // nothing.
  expect(infoOf()).toMatchObject({ rank: 40, mobilityInfo: [6, now() + HOUR, 10] });
});

it('pays each post by the minute until its purse is full', () => {
  const collect = () => me.ask(ContendReceiveContendIncomePro, {}, ContendReceiveContendIncomeOkPro);
  infoOf();
  clock.pass(59);
  // Income comes by whole minutes, so after 59 seconds there is nothing to collect.
  expect(collect).toThrow('未攒满');
  clock.pass(HOUR - 59);
  expect(infoOf()).toMatchObject({ score: 60, remainTime: HOUR });
  // what the lower post has paid is kept, and fills as much of the new purse as it is worth there
  place(me, 1, 20);
  challenge(2, 45);
  // The 60 already earned are worth only half an hour at 2 a minute.
  expect(infoOf()).toMatchObject({ score: 60, remainTime: HOUR / 2 });
  clock.pass(24 * HOUR);
  // A day would bring 2880, but the purse holds eight hours: 8 * 60 * 2 = 960.
  expect(infoOf()).toMatchObject({ score: 960, remainTime: 8 * HOUR });
  expect(collect()).toMatchObject({ itemId: [HONOUR], itemNum: ['960'] });
  expect(infoOf()).toMatchObject({ score: 0, remainTime: 0 });
});

it('lets players take each other’s posts, and tells both', () => {
  const other = enterGame();
  place(other, 2, 45);
  place(me, 1, 1);
  expect(challenge(2, 45)).toMatchObject({ playerWinSign: true, upRank: 1 });
  // He has not asked; the news was sent to him. The two have changed places across the border of
  // the posts.
  expect(other.last(ContendGetContendInfoOkPro)).toMatchObject({ stage: 1, rank: 1 });
  expect(records(other)).toMatchObject({
    attackerIds: [me.player.id],
    beAttackerIds: [other.player.id],
    results: [false],
    ranks: [-1],
  });
  // he tries to get it back, and is too weak
  expect(challenge(2, 45, other)).toMatchObject({ playerWinSign: false, upRank: 0, itemId: [] });
  // The newest comes first, and results are told from the reader's side: a repelled attack counts
  // as true for the defender.
  expect(records()).toMatchObject({ attackerIds: [other.player.id, me.player.id], results: [true, true] });
});

it('lets nobody fight for a place that another has taken since he looked', () => {
  const other = enterGame();
  place(me, 1, 20);
  rivals(1);
  place(other, 1, 18);
  expect(() => challenge(1, 18)).toThrow('名次已有变动');
  // A refusal for a stale list uses up no challenge.
  expect(infoOf().mobilityInfo[0]).toBe(10);
  rivals(1);
  // The other came in from outside the ladder and pushed me from 20 to 21, hence 3 places up and
  // not 2.
  expect(challenge(1, 18)).toMatchObject({ playerWinSign: true, upRank: 3 });
});

it('goes on while a player is away: rivals come, seasons end', () => {
  place(me, 3, 10);
  train(me, 1);
  // Must follow train(), which would set star and quality high again.
  for (const disciple of Object.values(disciples(me.player)))
    Object.assign(disciple, { star: 0, quality: 1 });
  infoOf();
  clock.pass(2 * 24 * HOUR);
  expect(records()).toMatchObject({ results: [false, false, false] });
  const { rank } = infoOf();
  expect(rank).toBeGreaterThan(10);
  const top = me.ask(TopGetTopListPro, { topType: RankType.Arena }, TopGetTopListOkPro);
  // The list covers several posts, so my rank counts the 60 places above this one.
  expect([top.topValue[0], top.topValue[5], top.myRank]).toEqual(['国公', '郡公', 60 + rank]);

  clock.set('2024-05-06T08:00+08:00');
  enterGame();
  const { mailTitle, mailContent } = me.ask(MailGetMailListPro, {}, MailGetMailListOkPro);
  // Titles and contents are parallel lists, so the index of one finds the other.
  expect(mailContent[mailTitle.indexOf('赛季奖励')]).toContain(`县侯第${rank}名`);
});
