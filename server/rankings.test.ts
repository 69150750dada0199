/*
 * Asks for the lists as a client does, through request and reply, with a new player from enterGame
 * in each test. Standings mix him with the neighbours, so a test moves him by changing his profile
 * and asking again. Worship is kept per day, which is why the clock is moved on before it is tried
 * once more.
 */
import { RankType } from '@script/names/enums/activities';
import {
  TopGetConsortiaTopListOkPro,
  TopGetConsortiaTopListPro,
  TopGetTopListOkPro,
  TopGetTopListPro,
  TopRewardTopListOkPro,
  TopRewardTopListPro,
} from '@script/proto/top';
import { expect, it } from 'vitest';
import { clock, profile } from './frame';
import { enterGame, type Visitor } from './testing';

const listOf = (me: Visitor, topType: RankType) => me.ask(TopGetTopListPro, { topType }, TopGetTopListOkPro);

it('puts players among their neighbours, the best first', () => {
  const me = enterGame(),
    before = listOf(me, RankType.Level);
  expect(before.playerRank).toHaveLength(50);
  expect(before.myRank).toBeGreaterThan(50);
  // Place 1 needs a level above all neighbours: at a tie the stable sort keeps them ahead, since
  // standings lists them before the players.
  profile(me.player).level = 60;
  const { myRank, myValue, playerJsonInfo, topValue } = listOf(me, RankType.Level);
  expect([myRank, myValue, JSON.parse(playerJsonInfo[0]!).id]).toEqual([1, '60', me.player.id]);
  expect(topValue.map(Number)).toEqual(topValue.map(Number).sort((one, other) => other - one));
  // who has not fought yet is on no list of fighters
  expect(listOf(me, RankType.Arena).myRank).toBe(-1);
  expect(() => listOf(me, RankType.CrossRealmEquip)).toThrow('榜单');
});

it('ranks unions by the strength of all their members', () => {
  const { consortiaInfoJsons, consortiaCombat, myRank } = enterGame().ask(
      TopGetConsortiaTopListPro,
      {},
      TopGetConsortiaTopListOkPro,
    ),
    combats = consortiaCombat.map(Number);
  expect(consortiaInfoJsons.every(text => JSON.parse(text).a)).toBe(true);
  expect(combats).toEqual([...combats].sort((one, other) => other - one));
  expect(myRank).toBe(-1);
});

it('rewards worship of each list once a day', () => {
  const me = enterGame(),
    worship = () => me.ask(TopRewardTopListPro, { topType: RankType.Fight }, TopRewardTopListOkPro);
  expect(worship().itemId).toEqual([10002]);
  // Passed uncalled, so that expect itself catches the refusal.
  expect(worship).toThrow('已膜拜');
  const { reward, topTypes, rewards } = listOf(me, RankType.Fight);
  // The flags in rewards run parallel to topTypes, so the filter leaves just the lists worshipped
  // today.
  expect([reward, topTypes.filter((_, i) => rewards[i])]).toEqual([true, [RankType.Fight]]);
  clock.pass(86_400);
  expect(worship().itemNum).toEqual(['10']);
});
