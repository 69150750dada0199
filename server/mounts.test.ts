/*
 * Tests the mounts of a sect through the requests a client sends: riding, raising, washing,
 * breeding and letting go. Every test gets a new visitor in the shared variable me, which the
 * helpers below read, so they work only after beforeEach has run. Expectations compare what the
 * client was told with what the server keeps. Refusals are expected as thrown texts, and several
 * tests check that goods or mounts are unchanged after one.
 */
import { rowsOf } from '@content/tables';
import { EmployeeGetEmployeeInfoOkPro } from '@script/proto/employee';
import {
  PetDestroyPetOkPro,
  PetDestroyPetPro,
  PetGetPetInfoOkPro,
  PetRandomPetPartOkPro,
  PetRandomPetPartPro,
  PetSelfPetOkPro,
  PetSelfPetPro,
  PetUpGradePetOkPro,
  PetUpGradePetPro,
  PetUpPetLevelOkPro,
  PetUpPetLevelPro,
  PetUpdatePetEmployeeOkPro,
  PetUpdatePetEmployeePro,
} from '@script/proto/pet';
import { TopGetPlayerInfoByTopOkPro, TopGetPlayerInfoByTopPro } from '@script/proto/top';
import { beforeEach, expect, it } from 'vitest';
import { discipleOf, strengthOf } from './disciple';
import { profile } from './frame';
import { mountOf, mounts } from './mounts';
import { enterGame } from './testing';

/** the founders 杜青峰 and 竹小满; kinds of mounts, the second bred from the first */
const [DU, ZHU] = [20209, 20211],
  YELLOW_HORSE = 50101,
  WHITE_HORSE = 50201,
  DRAGON_HORSE = 50501,
  COINS = 10001,
  SOULS = 10008,
  FEED = 70009,
  DEW = 70008;
let me: ReturnType<typeof enterGame>;
beforeEach(() => {
  me = enterGame();
  // High enough for riding, which is refused below level 6.
  profile(me.player).level = 10;
});

/**
 * Ids are whole numbers, which objects list in ascending order, and new mounts get higher ones. So
 * the last num entries are those just given, even if the sect already had one of that kind.
 */
const idsOf = (kind: number) =>
    Object.entries(mounts(me.player).owned).flatMap(([id, mount]) => (mount.kind === kind ? Number(id) : [])),
  given = (kind: number, num = 1) => {
    me.given(kind, num);
    return idsOf(kind).slice(-num);
  },
  /** the record of a mount as the client was told it last */
  told = (id: number) => {
    // A message may list just the mounts that changed, so the search goes back to the last one
    // that contains this id.
    const list = me.heard.findLast(
        (message): message is PetGetPetInfoOkPro =>
          message instanceof PetGetPetInfoOkPro && message.ids.includes(id),
      )!,
      place = list.ids.indexOf(id);
    return { rider: list.employeeIds[place], hp: list.hps[place]!, level: list.levels[place] };
  },
  ride = (id: number, employeeId: number) =>
    me.ask(PetUpdatePetEmployeePro, { id, employeeId }, PetUpdatePetEmployeeOkPro),
  rise = (id: number, isUpLevel = true) => me.ask(PetUpPetLevelPro, { id, isUpLevel }, PetUpPetLevelOkPro),
  wash = (id: number, partIndex = 0) =>
    me.ask(PetRandomPetPartPro, { id, partIndex }, PetRandomPetPartOkPro).randomId;

it('tells of three mounts when a sect is founded', () => {
  expect(me.last(PetGetPetInfoOkPro)).toMatchObject({
    ids: [1, 2, 3],
    petIds: [50101, 50102, 50103],
    parts: ['0|0|0|0', '0|0|0|0', '0|0|0|0'],
  });
});

it('others read of a rider what his own master does', () => {
  ride(given(WHITE_HORSE)[0]!, DU);
  const playerId = me.player.id,
    { employeeInfoJson } = me.ask(TopGetPlayerInfoByTopPro, { playerId }, TopGetPlayerInfoByTopOkPro),
    own = me.last(EmployeeGetEmployeeInfoOkPro)!,
    read = JSON.parse(employeeInfoJson).find(({ id }: { id: number }) => id === DU),
    place = own.employeeId.indexOf(DU),
    lists = { b: own.combat, c: own.hp, d: own.attack, e: own.magic, i: own.intelligences, j: own.speed };
  // The key stands in both pairs so that a failure names the value that differs; the plus turns
  // numbers sent as text into numbers.
  for (const [key, list] of Object.entries(lists)) expect([key, +read[key]]).toEqual([key, +list[place]!]);
});

it('strengthens whoever rides, each on a mount of his own', () => {
  const [first, second] = given(WHITE_HORSE, 2) as [number, number],
    plain = strengthOf(me.player, DU);
  ride(first, DU);
  expect(strengthOf(me.player, DU).hp).toBe(plain.hp + told(first).hp);
  ride(second, DU);
  // A disciple has room for one mount, so taking the second leaves the first without a rider.
  expect([told(first).rider, told(second).rider]).toEqual([0, DU]);
  ride(second, ZHU);
  // The second mount passes from one rider to the other. petId holds the kind of the mount, while
  // pet holds its own id.
  expect([DU, ZHU].map(id => discipleOf(me.player, id).petId)).toEqual([0, WHITE_HORSE]);
  // Employee 0 means that nobody rides: the old rider is taken off and no new one is set.
  ride(second, 0);
  expect([strengthOf(me.player, DU), discipleOf(me.player, ZHU).pet]).toEqual([plain, 0]);
  profile(me.player).level = 5;
  expect(() => ride(second, ZHU)).toThrow('主公等级6级解锁坐骑上阵');
});

it('raises a mount level by level, and gives back all that it has eaten', () => {
  const [id] = given(YELLOW_HORSE) as [number],
    { hp } = told(id),
    { level_hp } = rowsOf('PetConfig').find(row => row.id === YELLOW_HORSE)!;
  me.given(FEED, 50);
  const { costNum } = rise(id, false);
  expect([costNum > 0, me.player.owns(FEED)]).toEqual([true, 50]);
  rise(id);
  expect([me.player.owns(FEED), told(id)]).toEqual([50 - costNum, { rider: 0, hp: hp + level_hp, level: 2 }]);
  // The reply to a rise tells the price of the level after it, not the one just paid.
  const next = rise(id).costNum;
  ride(id, DU);
  expect(() => me.ask(PetDestroyPetPro, { id }, PetDestroyPetOkPro)).toThrow('上阵坐骑不可重塑');
  ride(id, 0);
  me.ask(PetDestroyPetPro, { id }, PetDestroyPetOkPro);
  // Both levels were paid out of the 50, and all of it returns because the mount keeps count of
  // what it has eaten.
  expect([me.player.owns(FEED), told(id).hp]).toEqual([50, hp]);
  expect(() => me.ask(PetDestroyPetPro, { id }, PetDestroyPetOkPro)).toThrow('未培养的坐骑不可重塑');

  // Set directly, since raising it step by step would take far more feed. At the highest level the
  // price told is 0.
  mountOf(me.player, id).level = 100;
  expect([next > 0, rise(id, false).costNum]).toEqual([true, 0]);
  expect(() => rise(id)).toThrow('坐骑已满级');
});

it('washes the best kinds, which makes them stronger', () => {
  const [id] = given(DRAGON_HORSE) as [number],
    [plain] = given(WHITE_HORSE) as [number];
  expect(() => wash(plain)).toThrow('传说以上的坐骑方可洗炼');
  expect(() => wash(id)).toThrow('坐骑等级达到20级解锁');
  mountOf(me.player, id).level = 20;
  me.given(DEW, 250);
  const before = told(id).hp,
    score = wash(id, 2);
  expect(mountOf(me.player, id).parts).toEqual([0, 0, score, 0]);
  // One washing takes 100 of the 250. The score is at least 1, so a washed part can be told from
  // an untouched one, which is 0.
  expect([score > 0, told(id).hp > before, me.player.owns(DEW)]).toEqual([true, true, 150]);
  // The four parts are counted from 0, so 4 is the first that doesn't exist.
  expect(() => wash(id, 4)).toThrow('没有这个部位');
  mountOf(me.player, id).parts[0] = 30;
  expect(() => wash(id)).toThrow('当前部位已经满级了!');
});

it('breeds three of a kind into a better one, if nobody rides or trains them', () => {
  // One horse comes from the founding and five are given, which makes two groups of three.
  const six = [...idsOf(YELLOW_HORSE), ...given(YELLOW_HORSE, 5)],
    groups = [six.slice(0, 3).join('|'), six.slice(3).join('|')],
    breed = (ids: string[]) =>
      me.ask(PetUpGradePetPro, { ids, petIds: ids.map(() => YELLOW_HORSE) }, PetUpGradePetOkPro);
  // The handler takes the mounts away before it asks for the price, so this refusal comes after a
  // removal. That all six are still there further down shows that a refused request is undone as a
  // whole.
  expect(() => breed(groups)).toThrow('铜币不足');
  me.given([COINS, FEED], [40000, 40]);
  // The first group uses up its horses, so the same group a second time finds them gone.
  expect(() => breed([groups[0]!, groups[0]!])).toThrow('没有这匹坐骑');
  expect(() => breed([`${six[0]}|${six[0]}|${six[0]}`])).toThrow('坐骑重复');
  expect(() => breed([`${six[0]}|${six[1]}`])).toThrow('材料有误');
  // The rider sits on a horse of the second group, so the first has already been bred when the
  // request is refused.
  ride(six[5]!, DU);
  expect(() => breed(groups)).toThrow('只能选择未上阵、未培养的坐骑');
  expect(idsOf(YELLOW_HORSE)).toEqual(six);
  ride(six[5]!, 0);
  expect(breed(groups)).toMatchObject({ itemId: [WHITE_HORSE], itemNum: ['2'] });
  // Two groups use up the 40 feed, 20 for each.
  expect([idsOf(YELLOW_HORSE), idsOf(WHITE_HORSE).length, me.player.owns(FEED)]).toEqual([[], 2, 0]);
});

it('lets mounts go for their souls', () => {
  const ids = given(WHITE_HORSE, 2),
    release = (ids: number[]) => me.ask(PetSelfPetPro, { ids }, PetSelfPetOkPro);
  ride(ids[0]!, DU);
  // One ridden mount is enough to refuse the whole list.
  expect(() => release(ids)).toThrow('只能选择未上阵、未培养的坐骑');
  expect(() => release([])).toThrow('请先选择坐骑');
  ride(ids[0]!, 0);
  expect(release(ids).ids).toEqual(ids);
  expect([idsOf(WHITE_HORSE), me.player.owns(SOULS)]).toEqual([[], 30]);
});
