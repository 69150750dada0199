/*
 * Plays the treasure requests against a freshly entered game and checks replies, pushed lists and
 * the player's state. The helpers send a request and hand back its reply, while the list of
 * treasures is read from the last one that the server sent. Some tests write levels, stars or
 * grades straight into the state to skip the cost of reaching them. A later request or gift then
 * lets the server tell of the change.
 */
import { rowsOf } from '@content/tables';
import { treasureChip } from '@content/treasure-list';
import { AccountGetAllRedPointsOkPro, AccountRedPointPushPro } from '@script/proto/account';
import { EmployeeGetEmployeeInfoOkPro } from '@script/proto/employee';
import {
  WeaponActiveWeaponRelationOkPro,
  WeaponActiveWeaponRelationPro,
  WeaponDestroyWeaponOkPro,
  WeaponDestroyWeaponPro,
  WeaponGetWeaponInfoOkPro,
  WeaponGetWeaponRelationInfoOkPro,
  WeaponGetWeaponRelationInfoPro,
  WeaponGetWeaponsStatusOkPro,
  WeaponGetWeaponsStatusPro,
  WeaponRandomWeaponOkPro,
  WeaponRandomWeaponPro,
  WeaponReceiveWeaponOkPro,
  WeaponReceiveWeaponPro,
  WeaponSelfWeaponOkPro,
  WeaponSelfWeaponPro,
  WeaponSynPieceWeaponOkPro,
  WeaponSynPieceWeaponPro,
  WeaponUpStarWeaponOkPro,
  WeaponUpStarWeaponPro,
  WeaponUpWeaponLevelOkPro,
  WeaponUpWeaponLevelPro,
  WeaponUpgradeWeaponOkPro,
  WeaponUpgradeWeaponPro,
  WeaponWearWeaponOkPro,
  WeaponWearWeaponPro,
} from '@script/proto/weapon';
import { beforeEach, expect, it, test } from 'vitest';
import { armyOf } from './armies';
import { discipleOf, strengthOf } from './disciple';
import { COINS, profile } from './frame';
import { enterGame } from './testing';
import { treasureOf, treasures } from './treasure';

/** the founder 杜青峰 and 竹小满; 老兵枪, the founders' second heirloom, and what else is given here */
const [DU, ZHU] = [20209, 20211],
  HEIRLOOM = 2,
  FAN = 60003,
  FROST_STAR = 60015,
  STONE = 70011,
  JADE = 10002;
let me: ReturnType<typeof enterGame>;
// Level 10 is the lowest at which treasures can be worn; the test of wearing drops to 9 to meet
// the refusal.
beforeEach(() => {
  me = enterGame();
  profile(me.player).level = 10;
});

/**
 * The last list holds only what changed, so after a change to one treasure its figures are at
 * place 0.
 */
const told = () => me.last(WeaponGetWeaponInfoOkPro)!,
  idsOf = (kind: number) =>
    Object.entries(treasures(me.player).owned).flatMap(([id, treasure]) =>
      treasure.kind === kind ? Number(id) : [],
    ),
  given = (kind: number, num = 1) => {
    me.given(kind, num);
    // Ids count upwards and integer keys are listed in ascending order, so the last one is the
    // newest treasure.
    return idsOf(kind).at(-1)!;
  },
  wear = (id: number, employeeId: number, index = 0) =>
    me.ask(WeaponWearWeaponPro, { id, employeeId, index }, WeaponWearWeaponOkPro),
  forge = (id: number, upLevel: number) =>
    me.ask(WeaponUpWeaponLevelPro, { id, upLevel }, WeaponUpWeaponLevelOkPro),
  refine = (id: number) => me.ask(WeaponRandomWeaponPro, { id }, WeaponRandomWeaponOkPro),
  breakThrough = (id: number) => me.ask(WeaponUpgradeWeaponPro, { id }, WeaponUpgradeWeaponOkPro),
  takeApart = (ids: number[], showItem = false) =>
    me.ask(WeaponSelfWeaponPro, { ids, showItem }, WeaponSelfWeaponOkPro),
  goodsOf = ({ itemId, itemNum }: { itemId: number[]; itemNum: string[] }) =>
    Object.fromEntries(itemId.map((id, place) => [id, Number(itemNum[place])]));

it('tells of the heirlooms at the login, and later of what changes', () => {
  expect(told()).toMatchObject({
    ids: [1, 2],
    weaponIds: [60001, 60002],
    employeeIds: [0, 0],
    upgrades: [1, 1],
  });
  // The heirlooms have not changed, so the push names the new treasure alone.
  const id = given(FROST_STAR);
  expect(told()).toMatchObject({ ids: [id], levels: [0], skillLevels: ['1|0'] });
});

it('makes treasures of their chips', () => {
  const make = (count: number) =>
    me.ask(WeaponSynPieceWeaponPro, { weaponId: FAN, count }, WeaponSynPieceWeaponOkPro);
  // 25 chips are enough for two fans but not for a third, so even a single one fails afterwards.
  // The count of 1e9 is beyond what one request may make.
  me.given(treasureChip(FAN), 25);
  expect(goodsOf(make(2))).toEqual({ [FAN]: 2 });
  expect(idsOf(FAN)).toHaveLength(2);
  for (const count of [1, 0, -1, 1e9]) expect(() => make(count), `${count}`).toThrow();
});

it('strengthens whoever wears it, and moves from one to the other', () => {
  const power = me.player.figure('power'),
    { attack, speed } = strengthOf(me.player, DU);
  expect(() => {
    profile(me.player).level = 9;
    wear(HEIRLOOM, DU);
  }).toThrow('10级');
  profile(me.player).level = 10;
  wear(HEIRLOOM, DU);
  const { attacks, speeds, combats } = told();
  // Without stars the growth of the bonds is 0, so the wearer gains exactly the treasure's own
  // figures.
  expect(strengthOf(me.player, DU)).toMatchObject({
    attack: attack + attacks[0]!,
    speed: speed + speeds[0]!,
  });
  expect(me.player.figure('power')).toBe(power + Number(combats[0]));
  expect(me.last(EmployeeGetEmployeeInfoOkPro)).toMatchObject({ employeeId: [DU], weapons: [`${HEIRLOOM}`] });
  wear(HEIRLOOM, ZHU);
  // Putting it on ZHU empties the place it had with DU, so no treasure is worn twice.
  expect([DU, ZHU].map(id => discipleOf(me.player, id).weapons)).toEqual([[0], [HEIRLOOM]]);
  expect(told()).toMatchObject({ ids: [HEIRLOOM], employeeIds: [ZHU] });
  // He has a single place, so index 1 is refused. By then the handler has already taken the
  // treasure from its wearer, and the count of 1 below shows that a refused request leaves nothing
  // changed.
  expect(() => wear(HEIRLOOM, DU, 1)).toThrow();
  expect(me.player.figure('worn')).toBe(1);
  // Disciple 0 stands for nobody: the treasure is only taken off.
  wear(HEIRLOOM, 0);
  expect([me.player.figure('power'), me.player.figure('worn')]).toEqual([power, 0]);
});

it('binds itself to its wearer with its stars', () => {
  const id = given(FROST_STAR);
  wear(id, DU);
  const { attack } = strengthOf(me.player, DU),
    plain = told().attacks[0]!,
    { critical } = armyOf(me.player, [DU]).generals[0]!;
  treasureOf(me.player, id).star = 5;
  // The star was written past the requests. This coin makes the server send the list again, so
  // that the figures read below are those with five stars.
  me.given(COINS, 1);
  // Five stars give a growth of 15 - 0.2 - 0.9 = 13.9. The shares 24 and 16 both raise attack, so
  // 13.9 * 40 / 1000 adds 55.6 percent to the attack without the treasure.
  const share = 1 + (13.9 * (24 + 16)) / 1000;
  // Each bond's gain is rounded by itself, so the sum may be off by a little; a precision of -1
  // allows a difference below 5.
  expect(strengthOf(me.player, DU).attack).toBeCloseTo((attack - plain) * share + told().attacks[0]!, -1);
  // Critical is reckoned from a fixed 100, so the gain is the bond's percentage itself, rounded.
  expect(armyOf(me.player, [DU]).generals[0]!.critical).toBe(critical + 17);
});

it('is forged as far as the coins last', () => {
  const steps = rowsOf('WeaponLevelConfig').filter(({ aptitude }) => aptitude === 1),
    price = (count: number) => steps.slice(0, count).reduce((sum, { item_nums }) => sum + +item_nums, 0),
    purse = (coins: number) => {
      // Emptying the purse first makes the coins exact, so the price alone decides how far the
      // forging gets.
      me.player.pay(COINS, me.player.owns(COINS));
      me.given(COINS, coins);
    };
  purse(price(3));
  // Five blows are asked for and three can be paid: it stops there without an error.
  forge(HEIRLOOM, 5);
  expect(treasureOf(me.player, HEIRLOOM).level).toBe(3);
  // The first blow is paid without asking whether the coins suffice, so an empty purse is refused
  // instead of doing nothing.
  expect(() => forge(HEIRLOOM, 1)).toThrow('不足');
  purse(price(200));
  // The coins would pay for all 200 levels from the start, so here the highest level is the limit,
  // not the purse.
  forge(HEIRLOOM, 1000);
  expect(told().levels).toEqual([200]);
  expect(() => forge(HEIRLOOM, 1)).toThrow('最高等级');
});

it('is refined ten times before it breaks through', () => {
  me.given([STONE, COINS], [1000, 1e9]);
  expect(() => refine(HEIRLOOM)).toThrow('请把神器强化至3级');
  // High enough for every refinement of the first grade and for the breakthrough, so that from
  // here on only the steps decide.
  treasureOf(me.player, HEIRLOOM).level = 40;
  expect(() => breakThrough(HEIRLOOM)).toThrow('尚未');
  for (let step = 0; step < 10; step++) refine(HEIRLOOM);
  expect(() => refine(HEIRLOOM)).toThrow('极限');
  breakThrough(HEIRLOOM);
  expect(told()).toMatchObject({ upgrades: [2], upLevels: [0] });
  // Level and steps are both sufficient, which leaves the highest grade as the only reason to
  // refuse.
  Object.assign(treasureOf(me.player, HEIRLOOM), { level: 200, grade: 6, step: 10 });
  expect(() => breakThrough(HEIRLOOM)).toThrow('已精炼至最高等级');
});

it('gains a star for others of its kind that nobody needs', () => {
  const star = (id: number, materials: number[]) =>
      me.ask(WeaponUpStarWeaponPro, { id, materials }, WeaponUpStarWeaponOkPro),
    id = given(FROST_STAR, 4),
    [worn, raised, free] = idsOf(FROST_STAR) as [number, number, number];
  // One treasure is spoilt by a level and one by a wearer. The star goes to the newest, and a
  // single untouched one is left to consume.
  treasureOf(me.player, raised).level = 1;
  wear(worn, DU);
  // Each list has one fault: nothing given, the treasure itself, a worn one, a raised one, another
  // kind, the same one twice, and an id that nobody owns.
  for (const materials of [[], [id], [worn], [raised], [HEIRLOOM], [free, free], [999]])
    expect(() => star(id, materials), `${materials}`).toThrow();
  expect(star(id, [free])).toMatchObject({ materials: [free], weaponId: FROST_STAR });
  expect(told()).toMatchObject({ ids: [id], stars: [1], skillLevels: ['2|0'] });
  expect(idsOf(FROST_STAR)).not.toContain(free);
});

it('leaves most of what was spent on it, and never leaves its wearer', () => {
  const id = given(FROST_STAR);
  me.given([STONE, COINS], [100, 1e9]);
  forge(id, 3);
  refine(id);
  wear(HEIRLOOM, DU);
  // One worn treasure is enough to refuse the whole list, so the other survives for the steps
  // below.
  expect(() => takeApart([id, HEIRLOOM])).toThrow('佩戴中');
  // The id is given twice but must count once, or the remains would double. A preview shows the
  // same goods and takes nothing.
  const stones = me.player.owns(STONE),
    preview = goodsOf(takeApart([id, id], true));
  expect(treasureOf(me.player, id)).toMatchObject({ level: 3 });
  expect(goodsOf(takeApart([id, id]))).toEqual(preview);
  expect(me.player.owns(STONE)).toBe(stones + preview[STONE]!);
  expect(() => takeApart([id])).toThrow('没有这件神器');
  expect(() => takeApart([])).toThrow();
});

it('can begin anew, and gives back all that it took', () => {
  const id = given(FROST_STAR, 2),
    recast = (showItem = false) => me.ask(WeaponDestroyWeaponPro, { id, showItem }, WeaponDestroyWeaponOkPro);
  expect(() => recast()).toThrow('初始状态');
  // The 80 jade are exactly the price of beginning anew. The balances are taken after this gift
  // and before anything is spent, to compare with the end.
  me.given([STONE, COINS, JADE], [100, 1e9, 80]);
  const { player } = me,
    [coins, stones, jade] = [COINS, STONE, JADE].map(good => player.owns(good));
  forge(id, 5);
  refine(id);
  // This consumes the other treasure of the pair; beginning anew must return it, which is why two
  // are counted at the end.
  me.ask(WeaponUpStarWeaponPro, { id, materials: [idsOf(FROST_STAR)[0]!] }, WeaponUpStarWeaponOkPro);
  wear(id, DU);
  recast(true);
  expect(treasureOf(player, id).level).toBe(5);
  recast();
  expect(treasureOf(player, id)).toEqual({ kind: FROST_STAR, level: 0, grade: 1, step: 0, star: 0 });
  // Coins and stones come back in full, unlike the 80 percent left by taking apart; only the jade
  // is gone.
  expect([COINS, STONE, JADE].map(good => player.owns(good))).toEqual([coins, stones, jade! - 80]);
  expect(idsOf(FROST_STAR)).toHaveLength(2);
  expect(discipleOf(player, DU).weapons).toEqual([id]);
});

test('the first of a kind is rewarded once, and complete suits strengthen all treasures', () => {
  const claim = (weaponId: number) => me.ask(WeaponReceiveWeaponPro, { weaponId }, WeaponReceiveWeaponOkPro),
    activate = () => me.ask(WeaponActiveWeaponRelationPro, { id: 1 }, WeaponActiveWeaponRelationOkPro),
    statusOf = (kind: number) => {
      const { weaponId, status } = me.ask(WeaponGetWeaponsStatusPro, {}, WeaponGetWeaponsStatusOkPro);
      return status[weaponId.indexOf(kind)];
    },
    suit = () =>
      me.ask(WeaponGetWeaponRelationInfoPro, { ids: [1] }, WeaponGetWeaponRelationInfoOkPro).status[0];
  expect([60001, FAN].map(statusOf)).toEqual([1, 0]);
  expect(goodsOf(claim(60001))).toEqual({ [JADE]: 10 });
  expect(statusOf(60001)).toBe(2);
  // The first was already rewarded and the fan was never found, so both claims fail, for different
  // reasons.
  for (const kind of [60001, FAN]) expect(() => claim(kind), `${kind}`).toThrow();

  expect([suit(), me.last(AccountGetAllRedPointsOkPro)!.redPointsId.includes(1020)]).toEqual([0, false]);
  expect(activate).toThrow('未获得套装内所有法宝');
  // it counts even when it is gone
  takeApart([given(FAN)]);
  // Finding the fan completed the suit, though it was taken apart at once. The suit is ready, and
  // its red dot is pushed.
  expect([suit(), me.last(AccountRedPointPushPro)!.redPointId]).toEqual([1, 1020]);
  // At level 100 the attack is large enough for a bonus of 2 percent to show through the rounding.
  // The coin then brings the figures before the suit.
  treasureOf(me.player, HEIRLOOM).level = 100;
  me.given(COINS, 1);
  const { attacks, intelligences } = told();
  activate();
  expect(suit()).toBe(2);
  // The bonus is part of what is compared for each treasure, so both are sent again. The heirloom
  // is now at place 1, where it was alone at place 0 before, and its intelligence stays the same
  // because suits add to attack and hp only.
  expect(told()).toMatchObject({ ids: [1, 2], intelligences: [expect.anything(), intelligences[0]] });
  expect(told().attacks[1]! / attacks[0]!).toBeCloseTo(1.02, 2);
  expect(activate).toThrow();
});
