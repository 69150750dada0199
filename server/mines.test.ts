/*
 * Plays the mines from the client's side: visitors send requests, and the replies, refusals and
 * letters they get are checked. Two fresh visitors are made before each test, and most helpers act
 * for the first of them at one place unless told otherwise. The clock is moved by hand, so that
 * ore can be reckoned exactly, as 3 a second over 1000 seconds. Some steps, such as moveIn,
 * countOre and join, call the modules directly and so skip the checks a request would meet.
 */
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import {
  PvpAddPvpPlaceEndTimeOkPro,
  PvpAddPvpPlaceEndTimePro,
  PvpFinishPvpPlaceOkPro,
  PvpFinishPvpPlacePro,
  PvpGetPvpAreaInfoOkPro,
  PvpGetPvpAreaInfoPro,
  PvpGetPvpConsortiaTopListOkPro,
  PvpGetPvpConsortiaTopListPro,
  PvpGetPvpPlaceInfoOkPro,
  PvpGetPvpPlaceInfoPro,
  PvpGetPvpPlaceRecordListOkPro,
  PvpGetPvpPlaceRecordListPro,
  PvpGetPvpPlayerTopListOkPro,
  PvpGetPvpPlayerTopListPro,
  PvpGetPvpTeamListOkPro,
  PvpGetPvpTeamListPro,
  PvpHelpPvpPlaceOkPro,
  PvpHelpPvpPlacePro,
  PvpOccupyPvpPlaceOkPro,
  PvpOccupyPvpPlacePro,
} from '@script/proto/pvp';
import { beforeEach, expect, it } from 'vitest';
import { disciples } from './disciple';
import { clock, now, profile } from './frame';
import { holdings, moveIn } from './mine-places';
import { countOre } from './mine-ranks';
import { type Visitor, enterGame } from './testing';
import { allUnions, foundUnion, join, leave, unionOf } from './unions';

/**
 * The hundreds of a place id are its area, so 107 and its neighbour 106 both lie in area 1, the
 * one that areaOf asks for.
 */
const ORE = 10013,
  JADE = 10002,
  HOUR = 3600,
  /** a place of the second grade, with 3 ore a second */
  PLACE = 107;
let me: Visitor, other: Visitor;
beforeEach(() => {
  me = newcomer();
  other = newcomer();
  areaOf(me);
});
/**
 * The disciples are raised far up so that the attacks in these tests are won; weaken undoes this
 * for one visitor.
 */
function newcomer() {
  const visitor = enterGame();
  for (const disciple of Object.values(disciples(visitor.player)))
    Object.assign(disciple, { level: 500, star: 15, quality: 6, heart: 60 });
  return visitor;
}
function weaken({ player }: Visitor) {
  for (const disciple of Object.values(disciples(player))) Object.assign(disciple, { level: 1, star: 0 });
}
/**
 * Object keys are strings, while the requests and the expected lists need numeric ids.
 */
const teamOf = ({ player }: Visitor) => Object.keys(disciples(player)).map(Number),
  areaOf = (who = me) => who.ask(PvpGetPvpAreaInfoPro, { area: 1 }, PvpGetPvpAreaInfoOkPro),
  placeInfo = (who = me, placeId = PLACE) =>
    who.ask(PvpGetPvpPlaceInfoPro, { placeId }, PvpGetPvpPlaceInfoOkPro),
  attack = (who = me, placeId = PLACE, employeeIds = teamOf(who).slice(0, 2)) =>
    who.ask(PvpOccupyPvpPlacePro, { placeId, employeeIds }, PvpOccupyPvpPlaceOkPro),
  teams = (playerId = me.player.id) => me.ask(PvpGetPvpTeamListPro, { playerId }, PvpGetPvpTeamListOkPro),
  raids = (who = me) => who.ask(PvpGetPvpPlaceRecordListPro, {}, PvpGetPvpPlaceRecordListOkPro),
  letterOf = (who: Visitor, title: string) => {
    // The mailbox comes as parallel lists, so one index finds text, goods and amount. Only the
    // first letter with that title is seen.
    const box = who.ask(MailGetMailListPro, {}, MailGetMailListOkPro),
      place = box.mailTitle.indexOf(title);
    return [box.mailContent[place], box.showItemIds[place], Number(box.showItemNums[place])];
  },
  help = (operation: number, who: Visitor, employeeId: number) =>
    who.ask(PvpHelpPvpPlacePro, { operation, placeId: PLACE, employeeId }, PvpHelpPvpPlaceOkPro).helpInfos;

it('lets a team take a place in the open hours, dig for ore, and bring it home', () => {
  clock.set('2024-05-01T11:59+08:00');
  expect(() => attack()).toThrow('尚未开放');
  clock.pass(60);
  expect(() => attack(me, PLACE, [])).toThrow('一至五名');
  expect(() => attack(me, PLACE, [20999])).toThrow('没有这名弟子');
  expect(attack()).toMatchObject({ fightScene: 6, playerWinSign: true, result: true });
  expect(areaOf()).toMatchObject({
    employeeIds: teamOf(me).slice(0, 2),
    mobilityInfo: [40, now() + 600, 50],
  });
  // Place 107 is the seventh of its area, hence index 6. The attack has just started the 300
  // seconds of rest, which also refuse the next attacker.
  expect(areaOf().refreshTimes[6]).toBe(300);
  expect(() => attack(other)).toThrow('激战方歇');
  expect(() => attack(me, 106, teamOf(me).slice(2))).toThrow('矿队均已派出');
  // At level 16 a second team may go out, so the attack now gets past the count of teams and fails
  // on the disciples, who are still at 107.
  profile(me.player).level = 16;
  expect(() => attack(me, 106)).toThrow('已被派遣');

  clock.pass(600);
  // 600 seconds at 3 ore each make 1800.
  expect(placeInfo()).toMatchObject({ playerId: me.player.id, income: 3, receiveNow: 1800 });
  expect(teams()).toMatchObject({
    placeIds: [PLACE, 0, -1],
    receiveNow: [1800, 0, 0],
    addTimeNums: [4, 0, 0],
  });
  const extend = () => me.ask(PvpAddPvpPlaceEndTimePro, { placeId: PLACE }, PvpAddPvpPlaceEndTimeOkPro);
  me.given(JADE, 1000);
  const jade = me.player.owns(JADE);
  // Four hours can be bought, for 100 jade each here. They lengthen the term from 12 to 16 hours,
  // of which 600 seconds have gone.
  for (let i = 0; i < 4; i++) extend();
  expect(extend).toThrow('不可再延长');
  expect([jade - me.player.owns(JADE), teams().endTimes[0]! - now()]).toEqual([400, 16 * HOUR - 600]);

  const finish = () => me.ask(PvpFinishPvpPlacePro, { placeId: PLACE }, PvpFinishPvpPlaceOkPro);
  expect(finish()).toMatchObject({ itemId: [ORE], itemNum: ['1800'] });
  expect(finish).toThrow('已不在你手中');
});

it('lets players rob each other of places and of a part of the ore, and strike back', () => {
  attack(other);
  // He is weakened only after he has taken the place, so that his own attack still succeeds.
  weaken(other);
  clock.pass(1000);
  expect(attack().playerWinSign).toBe(true);
  // 1000 seconds brought 3000 ore. A fifth, 600, stays in the place for the winner, and the
  // loser's letter carries the other 2400.
  expect(placeInfo().receiveNow).toBe(600);
  expect(letterOf(other, '矿场失守')).toEqual([expect.stringContaining(me.player.name), `${ORE}`, 2400]);
  expect(raids(other)).toMatchObject({ placeIds: [PLACE], takeNums: [600], results: [true], status: [0] });
  // Exactly the time of rest; one second less and the counterattack would be refused.
  clock.pass(300);
  attack(other);
  // Striking back is enough to settle the score: the status turns to 1 although this attack fails,
  // as the other side's record shows.
  expect(raids(other).status).toEqual([1]);
  expect(raids()).toMatchObject({ takeNums: [0], results: [false], status: [0] });
});

it('lets those of a union defend each other’s places, and dig up more side by side', () => {
  foundUnion({ name: '同舟会', sign: '舟', icon: 1 }, me.player.id);
  const [first, second] = teamOf(other) as [number, number];
  // Only the first disciple goes, so that the second is free to help. Both visitors own the same
  // disciple ids, and none may stand twice in one place.
  attack(me, PLACE, teamOf(me).slice(0, 1));
  expect(() => help(1, other, second)).toThrow('只能协战盟友');
  join(unionOf(me.player.id)!, other.player.id);
  expect(() => attack(other)).toThrow('不可抢夺盟友');
  expect(() => help(1, other, first)).toThrow('已有这名武将');
  expect(help(1, other, second)[0]).toMatch(`${other.player.id}|${other.player.name}|${second}|6|`);
  expect(areaOf(other).helpEmployeeIds).toEqual([second]);
  // The default team includes the second disciple, who is away helping.
  expect(() => attack(other, 106)).toThrow('正在协战中');
  expect(() => help(0, newcomer(), second)).toThrow('没有这名协战武将');
  // Operation 0 sends a helper home, and the holder may do so as well as the helper's owner.
  expect(help(0, me, second)).toEqual([]);

  expect(areaOf(other).consortiaAdd).toBe(50);
  // Set down directly, without a fight. An ally's place in the area adds 50 tenths of a percent,
  // so 3 a second becomes 3.15, and 1000 seconds yield 3150.
  moveIn(106, other.player.id, [first]);
  clock.pass(1000);
  expect([placeInfo().receiveNow, placeInfo().consortiaAdd]).toEqual([3150, 50]);

  help(1, other, second);
  // Leaving must undo both at once: the helper goes and the added share falls back to 0.
  leave(unionOf(other.player.id)!, other.player.id);
  expect([placeInfo().helperInfos, placeInfo().consortiaAdd, areaOf(other).helpEmployeeIds]).toEqual([
    [],
    0,
    [],
  ]);
});

it('writes to a player whose team has come home before he asks for his mines', () => {
  // Entering the game brings the mines up to date only for players of the level at which they
  // open.
  profile(me.player).level = 20;
  attack();
  me.leave();
  clock.pass(17 * HOUR);
  me = enterGame(me.account);
  // No mine request was sent after the return, so the letter came from entering alone. Ore stops
  // at the end of the 12 hours, not at the 17 that passed.
  expect(letterOf(me, '矿场收益')[2]).toBe(12 * HOUR * 3);
});

it('goes on by itself: lords come and go, teams return when their time is up, weeks end with prizes', () => {
  attack(me, PLACE, teamOf(me));
  clock.set('2024-05-01T20:30+08:00');
  areaOf();
  const lords = holdings().filter(({ lord }) => lord !== me.player.id);
  expect(lords.length).toBeGreaterThan(8);
  expect(lords.some(({ helpers }) => helpers.length)).toBe(true);
  clock.pass(24 * HOUR);
  // The first team is free again, and the other two are not yet open at this level.
  expect(teams().placeIds).toEqual([0, -1, -1]);
  expect(letterOf(me, '矿场收益')).toEqual([expect.stringContaining('矿区1'), `${ORE}`, 12 * HOUR * 3]);

  const union = allUnions()[0]!;
  join(union, me.player.id);
  // Far more than the others bring home, so that both he and the union he has just joined come
  // first.
  countOre(me.player.id, 1e8, now());
  const ranks = me.ask(PvpGetPvpPlayerTopListPro, {}, PvpGetPvpPlayerTopListOkPro),
    unions = me.ask(PvpGetPvpConsortiaTopListPro, {}, PvpGetPvpConsortiaTopListOkPro);
  expect([ranks.myRank, ranks.consortiaNames[0], unions.consortiaIds[0]]).toEqual([1, union.name, union.id]);
  // The copy matters: sort works in place and would otherwise compare the list with itself.
  expect(ranks.values).toEqual([...ranks.values].sort((one, other) => other - one));
  // A Monday morning. The next request closes the old week, sends the prizes and starts an empty
  // book, which leaves him unranked.
  clock.set('2024-05-06T08:00+08:00');
  areaOf();
  expect(letterOf(me, '联盟采矿奖励')[0]).toContain('第1名');
  expect(me.ask(PvpGetPvpPlayerTopListPro, {}, PvpGetPvpPlayerTopListOkPro).myRank).toBe(0);
});
