// The bag as a player meets it, with the real server behind it.
import { EditBox, List, Slider } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import BagUI from '../../../assets/resources/hall/BagUI';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { bag } from '../../data/bag/BagModel';
import { BagType } from '../../data/bag/cells';
import { guides } from '../../data/guide/GuideModel';
import { player } from '../../data/player/PlayerInfoModel';
import { treasures } from '../../data/treasure/TreasureModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { GridItem } from '../../ui/GridItem';
import { UIBag } from './UIBag';

const PURSE = 71003,
  JADE = 10002,
  HIGH_TOKEN = 70002,
  LEVEL_BOX = 80001,
  LUCKY_BAG = 80201,
  CHOICE = 80301,
  TIMED_BOX = 80401;
/**
 * Each test joins a new game, but the panel outlives its test, so chosen destroys the last one
 * before it builds another.
 */
let me: Awaited<ReturnType<typeof joinGame>>, panel: UIBag | undefined;
/**
 * Asks the server's player, not the client's bag, so a use counts only once the server has carried
 * it out.
 */
const has = (id: number) => me.player.owns(id);
beforeEach(async () => {
  me = await joinGame();
});

/** the bag's tab, with an item chosen in it */
async function chosen(id: number, tab = BagType.Prop) {
  uiManager.closeAll();
  panel?.node.destroy();
  panel = BagUI().get(UIBag)!;
  const { node } = panel;
  panel.init();
  canvas.add(node);
  panel.open(tab);
  await pass(0.1);
  // Cells beyond the goods have no data, hence the optional access; an item that isn't in the list
  // makes the helper throw here.
  const [, cell] = node.below(List)!.cells.find(([, cell]) => cell.get(GridItem)!.data?.base.id === id)!;
  tap(cell, 'frame');
  return node;
}

test('what is used up stays chosen, and nothing else is used in its place', async () => {
  await me.given([PURSE, LUCKY_BAG], [1, 5]);
  // The second entry is false while the label is hidden, and its text once it is shown.
  const node = await chosen(PURSE),
    jade = has(JADE),
    told = () => ['paopName', 'lab_wearer'].map(name => node.find(name)!.shown && textOf(node, name));
  expect(told()).toEqual(['仙玉匣', false]);
  // the guide leads to the same button
  for (let taps = 0; taps < 3; taps++) {
    tap(guides().getMainBtn(GuideBtnEnums.singleBtn)!);
    await pass(0.4);
    uiManager.closeAll();
  }
  // Only the first tap finds a purse, which gives 100 jade. The other two are refused, and the
  // five lucky bags, which could have moved into the purse's place, are untouched.
  expect([has(PURSE), has(LUCKY_BAG), has(JADE), toasts.at(-1)]).toEqual([0, 5, jade + 100, '道具数量不足']);
  expect(told()).toEqual(['仙玉匣', '(已用完)']);
  // Opening clears the cells, and with them the entry that was kept at a count of 0.
  panel!.close();
  panel!.open();
  expect(textOf(node, 'paopName')).not.toBe('仙玉匣');
});

test('a treasure stays chosen where it moves within the list', async () => {
  await me.given([60001, 60002], [1, 1]);
  const node = await chosen(60001, BagType.Weapon),
    first = () => node.below(List)!.cellAt(0)!.get(GridItem)!.data!.base.name;
  for (const combat of ['1', '9999']) {
    // Combat is changed in the client's model alone, so the event has to be raised by hand. With 1
    // the chosen treasure falls behind the other, with 9999 it leads, and the panel shows it both
    // times.
    for (const one of treasures().getAllMap().values()) if (one.weaponId === 60001) one.combat = combat;
    EventMgr.raiseEvent(GameEvent.UPDATE_BAG);
    expect([first(), textOf(node, 'paopName')]).toEqual([combat === '1' ? '老兵枪' : '桃木剑', '桃木剑']);
  }
});

test('any number between none and all can be used at once', async () => {
  await me.given(PURSE, 25);
  tap(await chosen(PURSE), 'allBtn');
  const dialog = await screenOf(UIID.UIUseGridItem),
    numbers = [];
  // The dialog starts at 1, so the first tap gives 0 and the second is refused.
  tap(dialog, 'minus');
  tap(dialog, 'minus');
  for (let step = 0; step < 26; step++) {
    // Skips the three characters before the number; parseInt then stops at the slash.
    numbers.push(parseInt(textOf(dialog, 'useCount').slice(3)));
    tap(dialog, 'plus');
  }
  // The 26 readings run from 0 to 25, and the last plus is refused at 25.
  expect(numbers).toEqual(Array.from({ length: 26 }, (_, count) => count));
  // 25 less 18 leaves 7 to use. The second tap on the button must not count: 25 - 7 = 18 remain,
  // where another use would leave 11.
  for (let step = 0; step < 18; step++) tap(dialog, 'minus');
  tap(dialog, 'useBtn');
  tap(dialog, 'useBtn');
  await pass(0.3);
  expect(has(PURSE)).toBe(18);
});

test('more than one request may use are used all the same', async () => {
  await me.given(PURSE, 2000);
  tap(await chosen(PURSE), 'allBtn');
  const dialog = await screenOf(UIID.UIUseGridItem),
    slider = dialog.find('Slider')!.get(Slider)!;
  // A part of 1 means all 2000, which lies below the dialog's own limit of 9999.
  slider.onChange!(1, slider);
  tap(dialog, 'useBtn');
  // Waits for the result instead of a fixed time, as the use takes several requests.
  await until(() => !has(PURSE));
});

test('boxes of choice open on what is chosen, and no more of them than there are', async () => {
  await me.given(CHOICE, 4);
  tap(await chosen(CHOICE), 'allBtn');
  const dialog = await screenOf(UIID.UIOptionalView),
    list = dialog.below(List)!,
    press = (place: number, button: string, times = 1) => {
      for (let time = 0; time < times; time++) tap(list.cellAt(place)!, button);
    },
    tokens = has(HIGH_TOKEN),
    jade = has(JADE);
  // Nothing is chosen yet, so this only brings the first of the two toasts expected below.
  tap(dialog, 'use');
  press(1, 'plus', 3);
  // The first tap makes 3 + 1 = 4; the second would make 5 of 4 boxes and is refused.
  press(2, 'plus', 2);
  expect(textOf(dialog, 'selectNum')).toBe('已选: 4/4');
  // Taking the toasts out leaves the list empty for the next check.
  expect(toasts.splice(0)).toEqual(['请选择奖励！', '宝箱数量不足！']);
  // too many, written digit by digit
  const box = list.cellAt(1)!.below(EditBox)!;
  // Typing alone changes nothing, for the cell listens only for the end of input. Entering 12 is
  // then refused, as 1 + 12 exceeds 4, and redrawing puts the 3 back.
  for (const text of ['1', '12']) box.type(text);
  box.enter('12');
  expect([box.text, textOf(dialog, 'selectNum'), toasts]).toEqual(['3', '已选: 4/4', ['宝箱数量不足！']]);
  tap(dialog, 'use');
  await pass(0.5);
  // Three boxes gave 5 tokens each, and one gave 500 jade.
  expect([has(CHOICE), has(HIGH_TOKEN), has(JADE)]).toEqual([0, tokens + 15, jade + 500]);
  expect(uiManager.isOpenUI(UIID.UIOptionalView)).toBe(false);
});

test('what still closes does nothing more', async () => {
  await me.given(CHOICE, 2);
  tap(await chosen(CHOICE), 'singleBtn');
  const dialog = await screenOf(UIID.UIOptionalView),
    rows = dialog.below(List)!;
  // With a single box to open, the second choice replaces the first instead of being refused.
  for (const place of [0, 2]) tap(rows.cellAt(place)!, 'plus');
  expect(textOf(dialog, 'selectNum')).toBe('已选: 1/1');
  uiManager.getUI(UIID.UIOptionalView)!.close();
  // The button is tapped after close was called, and both boxes must still be there.
  tap(dialog, 'use');
  await pass(0.5);
  expect(has(CHOICE)).toBe(2);
});

test('boxes wait for their time, and for those who have the level', async () => {
  await me.given([TIMED_BOX, LEVEL_BOX], [1, 2]);
  // Each refusal has its own toast, and no box may be spent by it.
  for (const [id, reason] of [
    [TIMED_BOX, '还未到开启时间'],
    [LEVEL_BOX, '角色等级不足！'],
  ] as const) {
    tap(await chosen(id), 'singleBtn');
    expect(toasts.at(-1)).toBe(reason);
  }
  expect([has(TIMED_BOX), has(LEVEL_BOX)]).toEqual([1, 2]);
});

test('new boxes are offered one by one, and not for ever', async () => {
  await me.given([LUCKY_BAG, PURSE], [3, 2]);
  const boxes = [...bag().getAllBagList().values()],
    [first, second] = [LUCKY_BAG, PURSE].map(id => boxes.find(box => box.id === id)!.playerItemId),
    offer = await openScreen(UIID.UIFastUserItemView, first!);
  // The offer is already open, so the second box joins its queue and comes up after the first has
  // closed.
  uiManager.open(UIID.UIFastUserItemView, second!);
  tap(offer, 'use');
  await pass(0.3);
  // One tap uses the whole stack of three lucky bags.
  expect([LUCKY_BAG, PURSE].map(has)).toEqual([0, 2]);
  await openScreen(UIID.UIFastUserItemView, second!);
  // Outlasts the 5 seconds of an offer; the timer empties the queue before closing, so nothing is
  // offered again.
  await pass(5.5);
  expect(uiManager.isOpenUI(UIID.UIFastUserItemView)).toBe(false);
});

test('what was used up while the line was down is gone after the next login', async () => {
  await me.given(PURSE, 2);
  // Takes the purses on the server alone: the client's bag still counts 2 until the login brings
  // the server's state.
  me.player.pay(PURSE, 2);
  expect(bag().getPropNum(PURSE)).toBe(2);
  await pass(1);
  player().sendRoleActorLogin();
  await pass(0.1);
  expect([bag().getPropNum(PURSE), bag().getPropNum(HIGH_TOKEN)]).toEqual([0, has(HIGH_TOKEN)]);
});

test('a tip tells what a good is, how many there are, and leads to more', async () => {
  const tip = await openScreen(UIID.UIUseItemTip, bag().createItemVO(HIGH_TOKEN));
  // This good carries no needcount, so the note has no missing part.
  expect(textOf(tip, 'good/line')).toBe(`已拥有：${has(HIGH_TOKEN)}`);
  expect(tip.find('list')!.children.map(row => textOf(row, 'theName'))).toEqual([
    '元宝商铺',
    '征战',
    '功课',
    '每日签到',
  ]);
  uiManager.closeAll();
  const other = await openScreen(UIID.UIUseItemTip, bag().createItemVO(70012));
  // None owned and no open source: both the note and the block of sources stay hidden.
  expect([other.find('sources')!.active, other.find('good/line')!.active]).toEqual([false, false]);
});
