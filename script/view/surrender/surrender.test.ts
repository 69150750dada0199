// The visits to renowned generals, with the real server behind their screens.
import { clock, List, type Node, Toggle } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { disciples } from '../../../server/disciple';
import { clock as serverClock } from '../../../server/frame';
import { bonds } from '../../../server/generals';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { markersOf } from '../../data/PVECopy/generals';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

/** seconds until a point of strength comes back */
const REST = 1800,
  TIE = 20406,
  JADE = 10002;
/**
 * Set anew by the hook before each test. Through it the tests reach the player as the server holds
 * him, beside what the screens show.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
// Level 17 matters: the second region opens at 18 and the third general at 20, and two tests below
// wait for exactly these refusals.
beforeEach(async () => {
  me = await joinGame();
  me.rise(17);
});
/**
 * Writes the bond straight into the server's state and replaces the whole record, so other values,
 * such as four duels, have to be set after this call.
 */
const befriend = (favour: number) =>
    (bonds(me.player)[TIE] = { favour, duels: 0, hasFought: false, isFollowed: false }),
  tabs = (screen: Node) => screen.find('list_heros')!.get(List)!,
  shown = (screen: Node, ...names: string[]) => names.map(name => screen.find(name)!.shown);
/**
 * The waits keep each tap back until the screen shows its figures. The count 2/5 is expected
 * whether or not `befriend` ran before.
 */
async function borders() {
  const map = await openScreen(UIID.UISurrenderSceneView);
  await until(() => textOf(map, 'btn_diqu1/label_num') === '结识：2/5');
  tap(map, 'btn_diqu1');
  const region = await screenOf(UIID.UISurrenderView);
  await until(() => textOf(region, 'label_name') === '铁头陀');
  return { map, region };
}

test('the map leads into the regions that are open', async () => {
  const { map, region } = await borders();
  expect(textOf(region, 'screenTitle')).toBe('蛮夷地区');
  // The region has to be closed first, or the last check could not tell whether the second button
  // had opened it.
  uiManager.close(UIID.UISurrenderView);
  await pass(0.3);
  tap(map, 'btn_diqu2');
  expect(toasts).toEqual(['宗门达到18级后开启。']);
  expect(uiManager.isOpenUI(UIID.UISurrenderView)).toBe(false);
});

test('it shows how much favour brings a general to the sect, and that there is nothing more to win', async () => {
  // Ten short of 1500, so a single gift reaches the goal, and the text stops at 1500/1500.
  befriend(1490);
  // 1490 lies past all four markers at 100, 300, 600 and 1000, and the four duels match them. With
  // 120 and no duel, as in a later test, the same button offers 切磋 instead of a gift.
  Object.assign(bonds(me.player)[TIE]!, { duels: 4 });
  const { region } = await borders();
  expect([textOf(region, 'goal'), ...shown(region, 'node_count')]).toEqual(['1490/1500', true]);
  tap(region, 'btn_give');
  await until(() => textOf(region, 'goal') === '1500/1500');
  expect(shown(region, 'node_count')).toEqual([false]);
  expect(!!disciples(me.player)[TIE]).toBe(true);
});

test('gifts win a general, and he is asked to take further ones', async () => {
  const { map, region } = await borders();
  await me.own(JADE, 100);
  expect(shown(region, 'btn_gz', 'node_count', 'node_powerTimer')).toEqual([false, true, false]);
  tap(region, 'btn_power');
  // At full strength the tap must open nothing. There is no event to wait for, so the test gives
  // the dialog a moment in which it could come up.
  await pass(0.3);
  expect(uiManager.isOpenUI(UIID.UIBuyPhysicalStrength)).toBe(false);
  tap(region, 'btn_give');
  // One gift costs a point twice: the general goes from 5 to 4, the player from 10 to 9.
  await until(() => textOf(region, 'label_curPower') === '4/5' && textOf(region, 'strength') === '9/10');
  // `slice(3)` drops the three characters before the number. Should that lead change its length,
  // `Number` may give NaN, which fails the comparison.
  expect(Number(textOf(region, 'lb_fav').slice(3))).toBeGreaterThan(15);
  expect(shown(region, 'node_powerTimer')).toEqual([true]);
  if (uiManager.isOpenUI(UIID.UIRewardTip)) uiManager.close(UIID.UIRewardTip);

  tap(region, 'btn_power');
  const dialog = await screenOf(UIID.UIBuyPhysicalStrength);
  await until(() => textOf(dialog, 'price') === '20');
  tap(dialog, 'ok');
  await until(() => textOf(region, 'label_curPower') === '5/5');
  await until(() => !uiManager.isOpenUI(UIID.UIBuyPhysicalStrength));
  // 100 jade less the price of 20, read from the server and not from a label.
  expect(me.player.owns(JADE)).toBe(80);

  // his strength comes back while he stays
  serverClock.set(Math.floor(clock.now() / 1000) + REST);
  // Both clocks move by the same half hour, the server's in seconds, this one by 1000 * 1800
  // milliseconds. The server's is worked out from `clock.now()` first; the other way round it
  // would end up another 1800 seconds ahead.
  clock.set(clock.now() + 1000 * REST);
  // The map lies under the region and must follow as well, though nobody touches it.
  await until(() => textOf(region, 'strength') === '10/10' && textOf(map, 'strength') === '10/10');
  expect(shown(region, 'node_powerTimer')).toEqual([false]);
});

test('only those can be chosen whom the player knows', async () => {
  const { region } = await borders(),
    choose = (place: number) => tap(tabs(region).cellAt(place)!, 'tab'),
    chosen = () => tabs(region).cells.findIndex(([, tab]) => tab.below(Toggle)!.checked);
  choose(1);
  expect([textOf(region, 'label_name'), chosen()]).toEqual(['胡月儿', 1]);
  choose(2);
  choose(3);
  expect(toasts).toEqual(['宗门达到20级后开启。', '请先结识乌兰珠。']);
  // A refused tap must leave both the general and the checked tab as they were, so the label alone
  // would not be enough.
  expect([textOf(region, 'label_name'), chosen()]).toEqual(['胡月儿', 1]);
});

test('after a duel a general is followed, and gifts reach him from the list', async () => {
  // Past the marker at 100 with no duel fought yet: this is what turns the gift button into 切磋.
  befriend(120);
  for (const disciple of Object.values(disciples(me.player)))
    Object.assign(disciple, { level: 400, quality: 6, defend: 1 });
  const { region } = await borders();
  expect([textOf(region, 'rt_btn'), ...shown(region, 'node_count')]).toEqual(['切磋', false]);
  tap(region, 'btn_give');
  await screenOf(UIID.UIFightAnimeView);
  uiManager.close(UIID.UIFightAnimeView);
  await until(() => region.find('btn_gz')!.shown);
  await pass(0.5);
  tap(region, 'btn_gz');
  await until(() => region.find('btn_gzlb')!.shown);
  tap(region, 'btn_gzlb');

  const list = await screenOf(UIID.UISurrenderGzListPanel),
    rows = list.find('sr_list')!.get(List)!;
  await until(() => rows.count);
  const row = rows.cellAt(0)!;
  // At Lv.2 he has six points of strength, where the gift test above saw five.
  expect(
    ['label_name', 'label_lv', 'label_diquName', 'label_curPower'].map(name => textOf(row, name)),
  ).toEqual(['铁头陀', 'Lv.2', '蛮夷地区', '6/6']);
  tap(list, 'btn_giveAll');
  // The cell is fetched again on each try, so the check also holds if the list has put another row
  // in its place.
  await until(
    () => textOf(rows.cellAt(0)!, 'label_curPower') === '5/6' && textOf(list, 'label_num') === '9/10',
  );
  if (uiManager.isOpenUI(UIID.UIRewardTip)) uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  tap(rows.cellAt(0)!, 'btn_quxiao');
  await until(() => !rows.count);
  uiManager.close(UIID.UISurrenderGzListPanel);
  await until(() => !region.find('btn_gzlb')!.shown);
});

test('favour fills one level after the other', () => {
  // The share is favour over the marker's value, counted from zero and not capped: 450/600 = 0.75,
  // 450/300 = 1.5, 450/100 = 4.5. The marker at 1000 stays at 0, not 0.45, because 600 is not
  // reached yet. The one at 0 gives 1 and not a division by zero.
  const markers = markersOf({ employeeId: TIE, favor: 450, favorLevel: 3, favorFight: false, giftToday: 0 });
  expect(markers.map(({ value, unLock, per }) => [value, unLock, per])).toEqual([
    [1000, false, 0],
    [600, false, 0.75],
    [300, true, 1.5],
    [100, true, 4.5],
    [0, true, 1],
  ]);
});
