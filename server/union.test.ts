/*
 * Plays through the life of a union by sending requests as players do and checking the replies,
 * the messages pushed to others and the refusals. Small helpers wrap single requests, so that a
 * test reads as a series of acts by named players; a refusal surfaces as a thrown error whose text
 * is matched. Time moves by clock.pass from a fixed start, and cooldowns, daily counts, simulated
 * members and the weekly bosses are checked after such jumps. Order within a test matters, since
 * later steps build on the membership, purse and clock that earlier ones left.
 */
import { BuildingGetBuildingInfoOkPro } from '@script/proto/building';
import {
  ConsortiaAllowMemberOkPro,
  ConsortiaAllowMemberPro,
  ConsortiaApplyJoinConsortiaOkPro,
  ConsortiaApplyJoinConsortiaPro,
  ConsortiaBeginBossFightOkPro,
  ConsortiaBeginBossFightPro,
  ConsortiaChangeMemberPositionOkPro,
  ConsortiaChangeMemberPositionPro,
  ConsortiaCreateConsortiaOkPro,
  ConsortiaCreateConsortiaPro,
  ConsortiaDonateConsortiaInfoOkPro,
  ConsortiaDonateConsortiaInfoPro,
  ConsortiaDonateConsortiaMoneyOkPro,
  ConsortiaDonateConsortiaMoneyPro,
  ConsortiaExitConsortiaOkPro,
  ConsortiaExitConsortiaPro,
  ConsortiaGetApprovalMemberListOkPro,
  ConsortiaGetApprovalMemberListPro,
  ConsortiaGetCallBossListOkPro,
  ConsortiaGetCallBossListPro,
  ConsortiaGetConsortiaInfoOkPro,
  ConsortiaGetConsortiaInfoPro,
  ConsortiaGetConsortiaListOkPro,
  ConsortiaGetConsortiaListPro,
  ConsortiaGetConsortiaLogListOkPro,
  ConsortiaGetConsortiaLogListPro,
  ConsortiaGetMemberListOkPro,
  ConsortiaGetMemberListPro,
  ConsortiaRenameConsortiaOkPro,
  ConsortiaRenameConsortiaPro,
  ConsortiaUpConsortiaSkillLevelOkPro,
  ConsortiaUpConsortiaSkillLevelPro,
  ConsortiaUpdateAuditSettingOkPro,
  ConsortiaUpdateAuditSettingPro,
  ConsortiaUpdateConsortiaInfoPro,
} from '@script/proto/consortia';
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { PlayerUpdatePlayerInfoPro } from '@script/proto/player';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '@script/proto/task';
import { beforeEach, expect, it } from 'vitest';
import { capacity } from './building';
import { clock, profile } from './frame';
import { type Visitor, enterGame } from './testing';

/**
 * The first two are ids of goods as given to and counted on a player; DAY is in seconds, the unit
 * that clock.pass takes.
 */
const JADE = 10002,
  MERIT = 10006,
  DAY = 86_400;
/**
 * Shorthands that name the request and the reply expected for it. A bossId of -1 asks for the boss
 * that is being fought now; apply yields true when the player is in at once and false when he has
 * to wait.
 */
const info = (me: Visitor) => me.ask(ConsortiaGetConsortiaInfoPro, {}, ConsortiaGetConsortiaInfoOkPro),
  membersOf = (me: Visitor) => me.ask(ConsortiaGetMemberListPro, {}, ConsortiaGetMemberListOkPro),
  donations = (me: Visitor) => me.ask(ConsortiaDonateConsortiaInfoPro, {}, ConsortiaDonateConsortiaInfoOkPro),
  bosses = (me: Visitor, bossId = -1) =>
    me.ask(ConsortiaGetCallBossListPro, { bossId }, ConsortiaGetCallBossListOkPro),
  apply = (me: Visitor, consortiaId: number) =>
    me.ask(ConsortiaApplyJoinConsortiaPro, { consortiaId }, ConsortiaApplyJoinConsortiaOkPro).autoJoin,
  exit = (me: Visitor, playerId: number) =>
    me.ask(ConsortiaExitConsortiaPro, { playerId }, ConsortiaExitConsortiaOkPro),
  donate = (me: Visitor, donateType: number) =>
    me.ask(ConsortiaDonateConsortiaMoneyPro, { donateType }, ConsortiaDonateConsortiaMoneyOkPro),
  box = (me: Visitor, receiveType: number, sort: number) =>
    me.ask(TaskReceiveTaskScorePro, { receiveType, sort }, TaskReceiveTaskScoreOkPro);
function listOf(me: Visitor) {
  const list = me.ask(ConsortiaGetConsortiaListPro, {}, ConsortiaGetConsortiaListOkPro);
  // The reply holds parallel arrays, so one index picks the id, name, door and level of the same
  // union.
  return list.consortiaId.map((id, i) => ({
    id,
    name: list.consortiaName[i]!,
    isOpen: !!list.autoAllow[i],
    level: list.allowLevel[i]!,
  }));
}
/** a new player who leads a union of his own */
function leader(name: string) {
  // VIP 2 and 500 jade are what founding demands, so the 1000 given here leave at least 500 for
  // later steps. The new union keeps its door closed until its settings are changed.
  const me = enterGame();
  profile(me.player).vip = 2;
  me.given(JADE, 1000);
  me.ask(
    ConsortiaCreateConsortiaPro,
    { consortiaName: name, iconId: 2, sign: '凌' },
    ConsortiaCreateConsortiaOkPro,
  );
  return me;
}
// Noon on a Monday, UTC+8. The boss test counts on the weekday: five days on it is Saturday, and
// two more bring the next Monday.
beforeEach(() => clock.set('2024-05-06T12:00+08:00'));

it('takes newcomers in at once where the door is open, and makes them wait after they have left', () => {
  // Chosen by its conditions and not by a fixed id: the door must be open and the level asked for
  // within reach of a new player.
  const me = enterGame(),
    { id, name } = listOf(me).find(({ isOpen, level }) => isOpen && level <= 1)!;
  expect(apply(me, id)).toBe(true);
  expect(me.last(PlayerUpdatePlayerInfoPro)!.consortiaId).toBe(id);
  expect(info(me)).toMatchObject({ consortiaName: name, position: 4 });
  // Member cards travel as JSON strings and have to be parsed before their ids can be compared.
  expect(membersOf(me).playerInfo.map(card => JSON.parse(card).id)).toContain(me.player.id);
  expect(() => apply(me, id)).toThrow('已加入');
  expect(exit(me, me.player.id).myself).toBe(true);
  expect(() => info(me)).toThrow('尚未加入联盟');
  expect(() => apply(me, id)).toThrow('半小时');
  // 1800 seconds are exactly the half hour of the refusal above, so the wait is over at its very
  // end and not a moment later.
  clock.pass(1800);
  expect(apply(me, id)).toBe(true);
});

it('leaves an application to the leader, whom the simulated ones answer soon', () => {
  const me = enterGame(),
    { id } = listOf(me).find(({ isOpen, level }) => !isOpen && level <= 10)!;
  // The level asked for binds those who apply at a closed door too, not just those who would walk
  // in at an open one.
  expect(() => apply(me, id)).toThrow('不满足');
  profile(me.player).level = 20;
  expect(apply(me, id)).toBe(false);
  // Nobody in the test answers the application; within the hour the simulated leader has let the
  // player in.
  clock.pass(3600);
  expect(info(me).consortiaId).toBe(id);
});

it('is founded for a price, under a name of its own', () => {
  const me = enterGame(),
    found = (consortiaName: string, sign = '凌') =>
      me.ask(ConsortiaCreateConsortiaPro, { consortiaName, iconId: 1, sign }, ConsortiaCreateConsortiaOkPro);
  // The rank is checked before the purse: with neither in order the refusal speaks of VIP2, and
  // once that is met, of the jade.
  expect(() => found('凌霄盟')).toThrow('VIP2');
  profile(me.player).vip = 2;
  expect(() => found('凌霄盟')).toThrow('仙玉');
  me.given(JADE, 500);
  const jade = me.player.owns(JADE);
  // The first four rows have a name that is refused, the last two a sign. Where a row has no sign,
  // the undefined value makes found fall back on its default, so the name alone is at fault.
  for (const [name, sign] of [
    ['凌'],
    ['一二三四五六七八'],
    ['凌霄a'],
    ['青云盟'],
    ['凌霄盟', '凌霄'],
    ['凌霄盟', '9'],
  ])
    expect(() => found(name!, sign)).toThrow();
  found('凌霄盟');
  // Exactly one price of 500 is gone, which also proves that the six refused attempts cost
  // nothing.
  expect(me.player.owns(JADE)).toBe(jade - 500);
  expect(info(me)).toMatchObject({
    consortiaSign: '凌',
    consortiaLevel: 1,
    position: 1,
    consortiaCurCount: 1,
  });
  const rename = (sign: string) =>
    me.ask(
      ConsortiaRenameConsortiaPro,
      { consortiaName: '凌霄盟', iconId: 1, sign },
      ConsortiaRenameConsortiaOkPro,
    );
  // Sending the same name, icon and sign again is refused; changing the sign alone is enough, and
  // costs 50, which makes 550 with the founding.
  expect(() => rename('凌')).toThrow('没有变化');
  rename('霄');
  expect([info(me).consortiaSign, me.player.owns(JADE)]).toEqual(['霄', jade - 550]);
});

it('is run by its leader, who may hand it over', () => {
  const me = leader('听松阁'),
    friend = enterGame(),
    stranger = enterGame(),
    { consortiaId } = info(me),
    answer = (who: Visitor, playerId: number[]) =>
      who.ask(ConsortiaAllowMemberPro, { playerId }, ConsortiaAllowMemberOkPro),
    promote = (who: Visitor, playerId: number, newPosition: number) =>
      who.ask(
        ConsortiaChangeMemberPositionPro,
        { playerId, newPosition },
        ConsortiaChangeMemberPositionOkPro,
      );
  for (const guest of [friend, stranger]) expect(apply(guest, consortiaId)).toBe(false);
  // One answer may cover several applicants.
  answer(me, [friend.player.id, stranger.player.id]);
  expect(friend.last(PlayerUpdatePlayerInfoPro)!.consortiaId).toBe(consortiaId);

  // A leader cannot walk out while others remain; he has to hand over first. Leaving works for him
  // below because by then he is a plain member.
  expect(() => exit(me, me.player.id)).toThrow('转交');
  expect(() => exit(friend, stranger.player.id)).toThrow('权限');
  // The same message reaches both sides with a different flag: false for the leader who dismisses,
  // true for the one who is out.
  expect(exit(me, stranger.player.id).myself).toBe(false);
  expect(stranger.last(ConsortiaExitConsortiaOkPro)!.myself).toBe(true);
  // Giving position 1 to another swaps the roles in one step: the old leader drops to 4, so there
  // are never two leaders.
  promote(me, friend.player.id, 1);
  expect([info(me).position, info(friend).position]).toEqual([4, 1]);
  const { logId, param } = friend.ask(ConsortiaGetConsortiaLogListPro, {}, ConsortiaGetConsortiaLogListOkPro);
  // Two joins, one dismissal and one handover make four entries. The default sort compares as
  // text, which is good enough for ids of three digits.
  expect([...logId].sort()).toEqual([101, 101, 103, 104]);
  expect(param).toContain(`${me.player.name}|${friend.player.name}|4|1`);
  // whoever is the last to leave closes the door for good
  exit(me, me.player.id);
  // The friend leads by now, yet may go without handing over since nobody else is left. With its
  // last member the union is dropped from the register.
  exit(friend, friend.player.id);
  expect(listOf(me).map(({ name }) => name)).not.toContain('听松阁');
});

it('takes nobody in who has founded his own meanwhile', () => {
  const me = leader('观潮阁'),
    guest = enterGame();
  // This application is still open when the guest founds his own union; founding withdraws it, so
  // the leader's later answer comes too late.
  apply(guest, info(me).consortiaId);
  profile(guest.player).vip = 2;
  guest.given(JADE, 1000);
  guest.ask(
    ConsortiaCreateConsortiaPro,
    { consortiaName: '枕流居', iconId: 1, sign: '流' },
    ConsortiaCreateConsortiaOkPro,
  );
  expect(() =>
    me.ask(ConsortiaAllowMemberPro, { playerId: [guest.player.id] }, ConsortiaAllowMemberOkPro),
  ).toThrow('另投他处');
  // The refused answer has changed neither side: one union still counts one member, and the guest
  // is still in his own.
  expect([info(me).consortiaCurCount, info(guest).consortiaName]).toEqual([1, '枕流居']);
});

it('writes to whoever is dismissed while he is away', () => {
  const me = leader('<远>楼'),
    friend = enterGame();
  apply(friend, info(me).consortiaId);
  const playerId = [friend.player.id],
    allow = () => me.ask(ConsortiaAllowMemberPro, { playerId }, ConsortiaAllowMemberOkPro).removePlayerId;
  // two officers may have the same list before them
  expect([allow(), allow()]).toEqual([playerId, playerId]);
  // He has to be gone before the dismissal, as this is about the letter he finds when he enters
  // again with the same account.
  friend.leave();
  exit(me, friend.player.id);
  const box = enterGame(friend.account).ask(MailGetMailListPro, {}, MailGetMailListOkPro);
  expect(box.mailTitle.slice(-2)).toEqual(['入盟喜讯', '离盟书']);
  // The opening bracket of the union's name arrives escaped in the letter, so that a name cannot
  // pass for markup there.
  expect(box.mailContent.at(-1)).toContain('&lt;远>楼已将你');
});

it('draws lords who roam alone, and passes on when its leader stays away', () => {
  const me = leader('归雁堂'),
    waiting = () =>
      me
        .ask(ConsortiaGetApprovalMemberListPro, {}, ConsortiaGetApprovalMemberListOkPro)
        .playerInfoJson.map(card => JSON.parse(card).id as number);
  expect(waiting()).toEqual([]);
  clock.pass(2 * DAY);
  // Applicants turn up only as time goes by: none at the founding, at least one after two days.
  const [first] = waiting();
  me.ask(ConsortiaAllowMemberPro, { playerId: [first!] }, ConsortiaAllowMemberOkPro);
  // With the door open from level 3 on, newcomers need no answer. More than three members a day
  // later means that at least two have come in besides the leader and the one admitted by hand.
  me.ask(
    ConsortiaUpdateAuditSettingPro,
    { declaration: '来', autoAllow: 1, allowLevel: 3, allowCombat: '0' },
    ConsortiaUpdateAuditSettingOkPro,
  );
  clock.pass(DAY);
  expect(info(me).consortiaCurCount).toBeGreaterThan(3);
  me.leave();
  clock.pass(8 * DAY);
  // Another player looks at the list while the leader is still away. He enters only afterwards,
  // and finds himself a plain member.
  listOf(enterGame());
  const back = enterGame(me.account);
  expect(info(back).position).toBe(4);
});

it('grows by donations, which open boxes for everybody', () => {
  const me = leader('逐月盟'),
    coins = 10001;
  me.given([coins, JADE], [1e9, 1000]);
  const before = me.player.owns(MERIT);
  donate(me, 1);
  expect(() => donate(me, 1)).toThrow('冷却中');
  // The arrays go by kind of donation: one gift of the first kind, which now has to cool down for
  // 300 seconds.
  expect(donations(me)).toMatchObject({ num: [1, 0, 0], cd: [300, 0, 0], todayProgress: 2, donateNum: 1 });
  expect(me.last(ConsortiaUpdateConsortiaInfoPro)).toMatchObject({ coinItemNum: ['50'], todayExp: 50 });
  expect(() => box(me, 6, 1)).toThrow('进度');
  donate(me, 3);
  expect(() => donate(me, 3)).toThrow('次数');
  donate(me, 2);
  // In the order of the gifts: 50 for kind 1, 500 for kind 3 and 120 for kind 2. The refused
  // repeats add nothing.
  expect(me.player.owns(MERIT) - before).toBe(50 + 500 + 120);
  clock.pass(300);
  donate(me, 1);
  clock.pass(300);
  donate(me, 2);
  box(me, 6, 1);
  expect(() => box(me, 6, 1)).toThrow('已领取');
  // Two gifts of 50, two of 120 and one of 500 make 840. The level is still 1, so none of it has
  // been spent on rising.
  expect(info(me)).toMatchObject({ consortiaLevel: 1, consortiaExp: '840' });
  // The daily counts start afresh on the next day.
  clock.pass(DAY);
  expect(donations(me)).toMatchObject({ num: [0, 0, 0], todayProgress: 0 });
});

it('studies arts that help all its members', () => {
  const me = leader('望岳楼'),
    study = (consortiaSkillId: number) =>
      me.ask(ConsortiaUpConsortiaSkillLevelPro, { consortiaSkillId }, ConsortiaUpConsortiaSkillLevelOkPro),
    [STRENGTH, STORE] = [1, 5],
    strength = () => [me.player.figure('power'), capacity(me.player)];
  expect(() => study(STRENGTH)).toThrow('盟贡');
  me.given(MERIT, 10_000);
  const [power, room] = strength();
  // Two steps of strength are as far as a union of level 1 gets; the third is refused for the
  // union's level, not for want of merit.
  for (const art of [STRENGTH, STRENGTH, STORE]) study(art);
  expect(() => study(STRENGTH)).toThrow('联盟等级不足');
  const [more, larger] = strength();
  // One step of the store art adds 2 percent, rounded down.
  expect([more! > power!, larger]).toEqual([true, Math.floor(room! * 1.02)]);
  // The new capacity is pushed without being asked for, once for each of four stores.
  expect(me.last(BuildingGetBuildingInfoOkPro)?.extraValues).toEqual([Array(4).fill(larger).join('|')]);
  exit(me, me.player.id);
  // The help of the arts ends with membership: both figures are back at what they were before any
  // study.
  expect(strength()).toEqual([power, room]);
});

it('wears down its bosses together, until they are back on Monday', () => {
  const me = enterGame(),
    { id } = listOf(me).find(({ isOpen, level }) => isOpen && level <= 1)!,
    strike = (bossId: number) => me.ask(ConsortiaBeginBossFightPro, { bossId }, ConsortiaBeginBossFightOkPro);
  apply(me, id);
  const { curBossId, bossHp, fightNum } = bosses(me);
  expect(() => strike(curBossId + 1)).toThrow('击败');
  const { hurtNum, itemId, playerWinSign } = strike(curBossId),
    after = bosses(me);
  expect([itemId.includes(MERIT), playerWinSign]).toEqual([true, false]);
  expect(after).toMatchObject({ fightNum: fightNum - 1, hurtRecord: hurtNum });
  // Hit points and damage come as strings, hence the conversion before subtracting.
  expect(Number(bossHp) - Number(after.bossHp)).toBe(Number(hurtNum));
  expect(after.playerJsonInfo.map(card => JSON.parse(card).id)).toContain(me.player.id);
  expect(() => box(me, 17, 1)).toThrow('伤害');

  clock.pass(5 * DAY);
  const late = bosses(me);
  expect(late.curBossId).toBeGreaterThan(curBossId);
  // A boss that has fallen can still be looked up by its id, and shows no hit points left.
  expect(bosses(me, curBossId)).toMatchObject({ bossHp: '0', bossId: curBossId });
  // Now it is Monday again: own damage is back at 0, three fights are open, and an earlier boss is
  // the current one.
  clock.pass(2 * DAY);
  expect(bosses(me)).toMatchObject({ hurtRecord: '0', fightNum: 3 });
  expect(bosses(me).curBossId).toBeLessThan(late.curBossId);
});
