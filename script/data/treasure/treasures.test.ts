/*
 * Plays server replies to a treasure model and checks what it then holds, raises and presents; the
 * later tests hand single treasures straight to the growth functions. `tell` packs short records
 * into a list reply, the model takes it in, and `order`, `raised` and `open` show the outcome.
 * Server and model are new for each test, whereas the spy and the array of events are shared and
 * must be emptied between tests.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '../../../tools/tables';
import { ConfigHelper } from '../../config/ConfigHelper';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { AccountRoleActorLoginOkPro } from '../../proto/account';
import {
  WeaponGetWeaponInfoOkPro,
  WeaponGetWeaponRelationInfoOkPro,
  WeaponGetWeaponsStatusOkPro,
} from '../../proto/weapon';
import { emptyScene, pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { bondLines, forged, forgingCost, nextRefinement, starsOf } from './growth';
import { TreasureModel } from './TreasureModel';
import { TreasureVo } from './TreasureVo';

/** of the aptitudes 1, 3, 4 and 6 */
const [PEACH_WOOD, JADE_FEATHER, FROST_STAR, CRIMSON_SKY] = [60001, 60009, 60015, 60030] as const;
let server: FakeServer, model: TreasureModel;
const open = vi.spyOn(uiManager, 'present'),
  raised: string[] = [],
  order = () => [...model.getAllMap().keys()];

interface Told {
  id: number;
  kind: number;
  combat?: string;
  employee?: number;
  level?: number;
  upLevel?: number;
  star?: number;
  grade?: number;
}
/**
 * Turns records into columns, one place per treasure, which the model reads back by place. What a
 * test leaves out makes a pristine treasure: grade 1 matters here, since with 0 none would count
 * as pristine.
 */
const tell = (...told: Told[]) =>
  server.say(WeaponGetWeaponInfoOkPro, {
    ids: told.map(({ id }) => id),
    weaponIds: told.map(({ kind }) => kind),
    employeeIds: told.map(({ employee = 0 }) => employee),
    combats: told.map(({ combat = '0' }) => combat),
    ...Object.fromEntries(
      ['hps', 'attacks', 'intelligences', 'speeds'].map(column => [column, told.map(() => 100)]),
    ),
    levels: told.map(({ level = 0 }) => level),
    upgrades: told.map(({ grade = 1 }) => grade),
    upLevels: told.map(({ upLevel = 0 }) => upLevel),
    stars: told.map(({ star = 0 }) => star),
  });

beforeEach(() => {
  // The return value replaces the real `present`, so no screen is opened.
  open.mockReset().mockReturnValue();
  server = new FakeServer();
  model = new TreasureModel();
  for (const event of [GameEvent.TREASURE_UPDATE, GameEvent.UPDATE_BAG])
    EventMgr.addEventListener(event, name => void raised.push(name), model);
});
afterEach(() => {
  EventMgr.removeEventListenerByTarget(model);
  // Emptied in place, because the listeners push to this very array.
  raised.length = 0;
});

test('the strongest come first, and who is not told of stays as he was', () => {
  // Compared as text, '999' would come before '1000'; the order holds only if combat is compared
  // as a number.
  tell({ id: 1, kind: PEACH_WOOD, combat: '999' }, { id: 2, kind: FROST_STAR, combat: '1000' });
  expect(order()).toEqual([2, 1]);
  const kept = model.getAllMap().get(1);
  tell({ id: 1, kind: PEACH_WOOD, combat: '1200', level: 3 });
  // `kept` was fetched before the second list, so its level of 3 shows that the old object was
  // filled anew and not replaced.
  expect([order(), kept!.level, model.getAllMap().get(1)]).toEqual([[1, 2], 3, kept]);
  const { TREASURE_UPDATE, UPDATE_BAG } = GameEvent;
  expect(raised).toEqual([TREASURE_UPDATE, UPDATE_BAG, TREASURE_UPDATE, UPDATE_BAG]);
});

test('who enters once more keeps the treasures that he still has, and whoever shows one goes on with it', () => {
  tell({ id: 1, kind: PEACH_WOOD }, { id: 2, kind: FROST_STAR });
  const shown = model.getAllMap().get(2)!;
  // The login makes the next list count as a whole one, so treasure 1, which it leaves out, is
  // dropped.
  server.say(AccountRoleActorLoginOkPro);
  tell({ id: 2, kind: FROST_STAR, level: 7 });
  expect([order(), model.getAllMap().get(2) === shown, shown.level]).toEqual([[2], true, 7]);
});

test('the first of a precious kind is presented, once', async () => {
  emptyScene();
  tell({ id: 1, kind: FROST_STAR });
  // The first list presents nothing, as it only tells what is there already. Here one kind is
  // already owned and the other has aptitude 3, below the 4 that is needed.
  tell({ id: 2, kind: FROST_STAR }, { id: 3, kind: JADE_FEATHER });
  tell({ id: 4, kind: CRIMSON_SKY }, { id: 5, kind: CRIMSON_SKY });
  await pass(0.4);
  expect(open.mock.calls).toEqual([[UIID.UINewWeaponView, CRIMSON_SKY, false]]);
});

test('a star consumes only what nobody wears and nobody has raised', () => {
  const kind = FROST_STAR;
  // Treasures 2 to 6 each break one condition of being pristine. All have the same combat, so they
  // stay in the order told.
  tell(
    { id: 1, kind, level: 9 },
    { id: 2, kind, employee: 20209 },
    { id: 3, kind, level: 1 },
    { id: 4, kind, upLevel: 1 },
    { id: 5, kind, star: 1 },
    { id: 6, kind, grade: 2 },
    { id: 7, kind: CRIMSON_SKY },
    { id: 8, kind },
    { id: 9, kind },
  );
  expect([model.getMaterials(1), model.getMaterials(8)]).toEqual([[8, 9], [9]]);
});

test('the book knows what has been found, and which suits are ready', () => {
  const { weapon_ids } = ConfigHelper.getWeaponRelationConfig(1)!,
    members = weapon_ids.split('|').map(Number);
  expect([model.isGetSuitAllTreasure(1), model.getTJState(), model.getTZState()]).toEqual([
    false,
    false,
    false,
  ]);
  // The third member is still unfound, and its 0 keeps the suit incomplete. Telling of such a
  // treasure turns this status into a waiting reward.
  server.say(WeaponGetWeaponsStatusOkPro, { weaponId: members, status: [2, 2, 0] });
  expect([model.isGetSuitAllTreasure(1), model.getTJState()]).toEqual([false, false]);
  tell({ id: 1, kind: members[2]! });
  expect([model.isGetSuitAllTreasure(1), model.getTJState()]).toEqual([true, true]);
  server.say(WeaponGetWeaponRelationInfoOkPro, {
    ids: [1],
    weaponIds: [''],
    weaponIdStatus: [''],
    status: [1],
  });
  expect(model.getTZState()).toBe(true);
  expect([...model.getTreasuresQualityDown().keys()]).toEqual([6, 5, 4, 3, 2, 1]);
});

/**
 * `state` comes last so that it can override the defaults. With an attack of 1000, an expected
 * stat is 1000 plus the difference of two rows.
 */
const treasure = (kind: number, state: Partial<TreasureVo>) =>
  Object.assign(new TreasureVo(kind), { upgrade: 1, attack: 1000, ...state });

test('forging costs what the levels ahead cost, and ends with the last one', () => {
  const price = (level: number) => +ConfigHelper.getWeaponLevelConfig(1, level)!.item_nums,
    { attack, max_level } = ConfigHelper.getWeaponConfig(PEACH_WOOD)!;
  expect(forgingCost(treasure(PEACH_WOOD, {}), 1)).toEqual([10001, price(1)]);
  expect(forgingCost(treasure(PEACH_WOOD, { level: 7 }), 5)![1]).toBe(
    price(8) + price(9) + price(10) + price(11) + price(12),
  );
  // Only two levels are left, so five blows are cut to two and just those are paid.
  expect(forgingCost(treasure(PEACH_WOOD, { level: max_level - 2 }), 5)![1]).toBe(
    price(max_level - 1) + price(max_level),
  );
  expect(forgingCost(treasure(PEACH_WOOD, { level: max_level }), 1)).toBeUndefined();
  expect(forged(treasure(PEACH_WOOD, {}), 0).attack).toBe(attack);
  // The rates of the first ten levels add up to about 2.73 times the plain value, rounded down
  // once at the end.
  expect(forged(treasure(PEACH_WOOD, {}), 10).attack).toBe(Math.floor(attack * 2 ** 1.45));
});

test('ten refinements lead to a breakthrough', () => {
  const row = (step: number, grade: number) => ConfigHelper.getWeaponUpgradeConfig(1, step, grade)!,
    next = (upLevel: number, upgrade: number) => nextRefinement(treasure(PEACH_WOOD, { upLevel, upgrade }));
  expect(next(9, 1)).toMatchObject({
    isBreakthrough: false,
    limit: row(9, 1).limit,
    stats: { attack: 1000 + row(10, 1).attack - row(9, 1).attack },
  });
  // The next row is step 0 of grade 2, and the cost comes from the upgrade columns of the row
  // being left.
  expect(next(10, 1)).toMatchObject({
    isBreakthrough: true,
    stats: { attack: 1000 + row(0, 2).attack - row(10, 1).attack },
  });
  const [stones] = next(10, 1)!.costs;
  expect(stones).toEqual([70011, Number(row(10, 1).upgrade_item_nums.split('|')[0])]);
  expect(next(10, 6)).toBeUndefined();
});

test('stars tie the bonds closer', () => {
  // A single effect gives a single line. Shares count in thousandths: 200 with a growth of about
  // 13.9 gives 13.9 * 200 / 1000 + 1 = 3.78, shown as 378%. At five stars the bracket with the
  // next gain is left out.
  const skill = { ...ConfigHelper.getSkillConfig(4001)!, effect_ids: '101' },
    line = (share: number, star: number) => bondLines({ ...skill, effect_nums: `${share}` }, star);
  expect([line(100, 0), line(100, 1), line(200, 5)]).toEqual([
    ['武力达到100(10)%'],
    ['武力达到110(19)%'],
    ['武力达到378%'],
  ]);
  expect(starsOf(treasure(PEACH_WOOD, {}))).toBeUndefined();
  expect(starsOf(treasure(FROST_STAR, { star: 2 }))!.next).toMatchObject({ need: 2 });
  expect(starsOf(treasure(FROST_STAR, { star: 5 }))).toMatchObject({ next: undefined });
});

test('a kind that this game does not know leaves the others as they are', () => {
  // The second round takes the other path, where new kinds are checked for presenting, and an
  // unknown kind must pass there too.
  for (let times = 0; times < 2; times++) tell({ id: 1, kind: 99_999 }, { id: 2, kind: PEACH_WOOD });
  expect(order()).toEqual([2]);
});
