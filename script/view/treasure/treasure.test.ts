// Treasures as a player meets them, with the real server behind the screens.
import { Button, List } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { discipleOf } from '../../../server/disciple';
import { treasureOf, treasures as ownedBy } from '../../../server/treasure';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { disciples } from '../../data/disciple/DiscipleModel';
import { treasures } from '../../data/treasure/TreasureModel';
import { UIID } from '../../names/UIID';
import { forget } from '../../screens/presently';
import { pass, withQuickFingers } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

/** founders of the sect */
const [DU, ZHU] = [20209, 20211] as const,
  FROST_STAR = 60015,
  COINS = 10001,
  STONES = 70011,
  JADE = 10002;
/**
 * Replaced before each test, so no test sees the treasures or coins of another.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
/**
 * The owned treasures are keyed by id; an empty array drops those of other kinds. Whole-number
 * keys come in ascending order, so the first id returned is the lowest.
 */
const idsOf = (kind: number) =>
  Object.entries(ownedBy(me.player).owned).flatMap(([id, one]) => (one.kind === kind ? Number(id) : []));

beforeEach(async () => {
  me = await joinGame();
  me.rise(12);
  // Enough coins and stones that a test runs short only where it takes them away itself.
  await me.given([COINS, STONES], [1e9, 1000]);
});
/** somebody owns so many more of a kind, and has looked at the first of them */
async function given(kind: number, num = 1) {
  await me.given(kind, num);
  forget(kind);
  // Whatever the gift has opened is closed, so each test starts without screens in its way.
  uiManager.closeAll();
  // All ids of the kind, including any owned before the gift.
  return idsOf(kind);
}

test('each blow counts, however quickly they fall', async () => {
  const [id] = (await given(FROST_STAR)) as [number],
    room = await openScreen(UIID.UITreasureRoom, { treasureId: id });
  expect(textOf(room, 'treasureName')).toBe('霜星剑');
  await withQuickFingers(async () => {
    await pass(0.3);
    // Four taps with no pause between them; time passes only afterwards. A tap swallowed while
    // another is under way would leave the level below 4.
    for (let blow = 0; blow < 4; blow++) tap(room, 'oneBtn');
    await pass(3);
  });
  expect([treasureOf(me.player, id).level, textOf(room, 'forgeLevel')]).toEqual([4, '+4']);
  // Without coins the five blows must open the tip for the missing good and leave the level at 4.
  await me.own(COINS, 0);
  tap(room, 'fiveBtn');
  await screenOf(UIID.UIUseItemTip);
  expect(treasureOf(me.player, id).level).toBe(4);
});

test('the room leads from one treasure to the next, and stays with the one that grows', async () => {
  await given(FROST_STAR);
  const room = await openScreen(UIID.UITreasureRoom);
  // The first treasure has nothing to its left, hence the hidden arrow.
  expect([textOf(room, 'treasureName'), room.find('leftBtn')!.active]).toEqual(['霜星剑', false]);
  tap(room, 'rightBtn');
  await pass(0.5);
  expect(textOf(room, 'treasureName')).toBe('老兵枪');
  // it surpasses the one before it, and takes its place
  tap(room, 'fiveBtn');
  await pass(1.2);
  tap(room, 'fiveBtn');
  await pass(0.5);
  // Two taps of five blows make +10. The left arrow is hidden again although the treasure was
  // second before, so it has moved to the front and the room has moved with it.
  expect([textOf(room, 'treasureName'), textOf(room, 'forgeLevel'), room.find('leftBtn')!.active]).toEqual([
    '老兵枪',
    '+10',
    false,
  ]);
  expect([room.find('铸灵')!.active, room.find('rightBtn')!.active]).toEqual([false, true]);
});

test('many of a kind stand in one place until one of them is raised', async () => {
  // Asks for the last of the thirty, which has no stand of its own: the room must open on the one
  // its kind shares.
  const ids = await given(FROST_STAR, 30),
    room = await openScreen(UIID.UITreasureRoom, { treasureId: ids.at(-1)! }),
    kinds = new Set(Object.values(ownedBy(me.player).owned).map(({ kind }) => kind)).size,
    places = () => room.find('stands')!.get(List)!.count;
  // One place for each kind owned, however many there are of it.
  expect([textOf(room, 'treasureName'), places()]).toEqual(['霜星剑', kinds]);
  tap(room, 'oneBtn');
  await pass(0.5);
  // The raised one differs from its fellows now and takes a place of its own, one more than there
  // are kinds.
  expect([textOf(room, 'forgeLevel'), places()]).toEqual(['+1', kinds + 1]);
  const list = await openScreen(UIID.UITreasureSelect, { treasureId: 0, discipleId: DU, idx: 0 }),
    names = list.below(List)!.cells.map(([, row]) => textOf(row, 'treasureName'));
  // The raised one comes first, and the remaining 30 - 1 = 29 share a row.
  expect(names.slice(0, 2)).toEqual(['霜星剑', '霜星剑 ×29']);
});

test('somebody else’s treasure is shown as far as it is known', async () => {
  // Disciple 0 makes treasureId a kind. The data lies over the defaults, so grade 3 with upLevel 4
  // must read 卓越+4 and not the first grade.
  const data = { combat: '6621', level: 37, upgrade: 3, upLevel: 4, star: 3 },
    card = await openScreen(UIID.UIWeaponDetails, { treasureId: 60030, discipleId: 0, idx: 0, data });
  await pass(0.6);
  expect(['treasureName', 'combat', 'gradeName', 'starName'].map(name => textOf(card, name))).toEqual([
    '赤霄剑',
    '6621',
    '卓越+4',
    '三星',
  ]);
  expect(card.find('ownSlot')!.active).toBe(false);
});

test('a treasure is refined and gains a star in its own tabs', async () => {
  const [first, second] = (await given(FROST_STAR, 2)) as [number, number];
  // Level 3 is enough for the first refinement but short of the 6 that the second one asks for.
  treasureOf(me.player, first).level = 3;
  await me.given(COINS, 1);
  const room = await openScreen(UIID.UITreasureRoom, { treasureId: first });
  tap(room, '精炼');
  tap(room, 'refineBtn');
  await pass(0.2);
  expect(textOf(room, 'gradeName')).toBe('良品+1');
  tap(room, 'refineBtn');
  expect(toasts.at(-1)).toBe('请把神器强化至6级');
  tap(room, '铸灵');
  // Of the two treasures only the other one counts as material, since the raised one cannot
  // consume itself.
  expect(textOf(room, 'owned')).toBe('1/1');
  tap(room, 'starBtn');
  await pass(0.2);
  // The second treasure is used up, the first remains with its star.
  expect([idsOf(FROST_STAR), treasureOf(me.player, first).star]).toEqual([[first], 1]);
  expect([treasures().getAllMap().has(second), textOf(room, 'owned')]).toEqual([false, '0/1']);
});

test('it is put on, taken over by another disciple, and taken off', async () => {
  const [id] = (await given(FROST_STAR)) as [number],
    power = () => Number(disciples().discipleMap.get(DU)!.data!.combat),
    plain = power(),
    choose = async (discipleId: number) => {
      // Looks the row up by name, since its place in the list depends on what else is owned.
      const list = await openScreen(UIID.UITreasureSelect, { treasureId: 0, discipleId, idx: 0 }),
        [, row] = list.below(List)!.cells.find(([, row]) => textOf(row, 'treasureName') === '霜星剑')!;
      tap(row, 'wearBtn');
    },
    closed = (screen: UIID) => until(() => !uiManager.isOpenUI(screen));
  await choose(DU);
  await closed(UIID.UITreasureSelect);
  expect(discipleOf(me.player, DU).weapons).toEqual([id]);
  expect(power()).toBe(plain + Number(treasures().getAllMap().get(id)!.combat));

  await choose(ZHU);
  const question = await screenOf(UIID.UICommonWarningTip);
  expect(textOf(question, 'text')).toBe('该神器已由武将杜青峰装备，是否继续为竹小满 装备？');
  tap(question, 'ok');
  await closed(UIID.UITreasureSelect);
  // An emptied slot holds 0 and is not removed, so the first disciple ends with [0] and not with
  // an empty list.
  expect([DU, ZHU].map(one => discipleOf(me.player, one).weapons)).toEqual([[0], [id]]);

  tap(await openScreen(UIID.UIWeaponDetails, { treasureId: id, discipleId: ZHU, idx: 0 }), 'putOffBtn');
  await closed(UIID.UIWeaponDetails);
  // The second disciple has an empty slot, and the power of the first is back where it began.
  expect([discipleOf(me.player, ZHU).weapons, power()]).toEqual([[0], plain]);

  // another one takes its place: the card of the old one leaves too
  await choose(DU);
  await closed(UIID.UITreasureSelect);
  tap(await openScreen(UIID.UIWeaponDetails, { treasureId: id, discipleId: DU, idx: 0 }), 'replaceBtn');
  tap((await screenOf(UIID.UITreasureSelect)).below(List)!.cellAt(0)!, 'wearBtn');
  await closed(UIID.UITreasureSelect);
  // The card still points at the old treasure, which its disciple no longer wears, so it has to
  // close by itself.
  await closed(UIID.UIWeaponDetails);
  expect(discipleOf(me.player, DU).weapons).not.toEqual([id]);
});

test('whatever nobody wears is taken apart by its colour, after a look at what comes back', async () => {
  // The third of them stays unnamed: untouched, and worn by nobody.
  const [worn, raised] = (await given(FROST_STAR, 3)) as [number, number];
  discipleOf(me.player, DU).weapons[0] = worn;
  treasureOf(me.player, raised).star = 1;
  await me.given(COINS, 1);
  const batch = await openScreen(UIID.UIBatchDecompose),
    row = () => batch.find('rows')!.children[3]!,
    stones = me.player.owns(STONES);
  // Three are owned and one is worn, which leaves two to take apart.
  expect(textOf(row(), 'count')).toBe('（当前数量：2)');
  tap(row(), 'decomposeBtn');
  const warning = await screenOf(UIID.UIDecomposeTipView);
  expect(textOf(warning, 'text')).toBe('当前为精品的武器，是否确定要分解');
  tap(warning, 'ok');
  const answer = await screenOf(UIID.UIDecomposeAffirm);
  expect([textOf(answer, 'loss'), uiManager.isOpenUI(UIID.UIRewardTip)]).toEqual([
    '其中1件已经培养过',
    false,
  ]);
  // The warning alone must cost nothing: all three treasures and the number of stones are as
  // before. Only the second consent takes them apart.
  expect([idsOf(FROST_STAR).length, me.player.owns(STONES)]).toEqual([3, stones]);
  tap(answer, 'affirm');
  await screenOf(UIID.UIRewardTip);
  // The worn one survives. The stones are compared with the number noted earlier, because the
  // player already owned some.
  expect([idsOf(FROST_STAR), me.player.owns(STONES) - stones]).toEqual([[worn], 96]);
  expect([textOf(row(), 'count'), row().find('decomposeBtn')!.get(Button)!.enabled]).toEqual([
    '（当前数量：0)',
    false,
  ]);
});

test('a treasure that begins anew is still there, and is no news', async () => {
  const [id] = (await given(FROST_STAR)) as [number];
  await me.own(JADE, 100);
  // Held from before the recast, to see that the same object receives the new level.
  const treasureVo = treasures().getAllMap().get(id)!,
    recast = async () => {
      // Type 0 is the bag, the place where the button for recasting is shown.
      const card = await openScreen(UIID.UIWaponDecompose, { treasureVo, status: 0, type: 0 });
      tap(card, 'recastBtn');
    };
  await recast();
  // Level, star and refinement are all 0 so far, so the first attempt is refused.
  expect(toasts.at(-1)).toBe('初始状态的法宝不可重铸');
  uiManager.closeAll();
  treasureOf(me.player, id).level = 5;
  await me.given(COINS, 1);
  await recast();
  tap(await screenOf(UIID.UIDecomposeTipView), 'ok');
  tap(await screenOf(UIID.UIDecomposeAffirm), 'affirm');
  await until(() => !uiManager.isOpenUI(UIID.UIWaponDecompose));
  await pass(0.5);
  // The level falls back to 0, the id is still in the map, and of 100 jade 20 are left: this
  // recast costs 80.
  expect([treasureVo.level, treasures().getAllMap().get(id), me.player.owns(JADE)]).toEqual([
    0,
    treasureVo,
    20,
  ]);
  // A treasure that comes back under its old id must not be announced as new.
  expect(uiManager.isOpenUI(UIID.UINewWeaponView)).toBe(false);
});

test('the book pays for what was found, and a complete suit lights up', async () => {
  // The last find that the first suit lacks; the second suit stays incomplete and is refused
  // below.
  await given(60003);
  const jade = me.player.owns(JADE),
    book = await openScreen(UIID.UITreasureAllAndSuit);
  expect(textOf(book, 'found')).toBe('已收集：3/40');
  tap(book, '组合图鉴');
  await pass(0.2);
  const [first, second] = [0, 1].map(place => book.find('suitList')!.get(List)!.cellAt(place)!);
  tap(second!, 'activateBtn');
  expect(toasts.at(-1)).toBe('未获得套装内所有法宝，无法激活！');
  tap(first!, 'activateBtn');
  await screenOf(UIID.UIRewardTip);
  expect([textOf(book, 'activated'), first!.find('active')!.active]).toEqual(['已激活组合：1/14', true]);
  // Compared with the jade at the start, so only what the activation brings is counted.
  expect(me.player.owns(JADE)).toBe(jade + 20);
});
