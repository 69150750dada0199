// The master's mansion as a player meets it, with the real server behind it.
import { clock, EditBox, List } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { city } from '../../../server/building';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { ccy } from '../../data/bag/CCYModel';
import { buildings } from '../../data/building/BuildingModel';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { TsLayout } from '../../ui/TsLayout';

const FAME = 10003,
  INK = 71101,
  WORKSHOP = 102;
let me: Awaited<ReturnType<typeof joinGame>>;
/**
 * Gives undefined, not false, for a dot without a message, so a check for false also proves that
 * the message exists.
 */
const isLit = (dot: redDotType) => {
  const state = RedDotControl.interest.getRedMessage(dot);
  return state && state.vary;
};
// Each test gets a player of its own, so fame, items and names do not carry over.
beforeEach(async () => {
  me = await joinGame();
  // masters of some fame are asked to meet their first beauty
  uiManager.closeAll();
});

/** makes him earn enough for the first grades */
async function earn() {
  // The level is raised on the server's side only; the client learns of it by asking, and the
  // short wait leaves room for the answer.
  city(me.player)[WORKSHOP]!.level = 5;
  buildings().onGetMineInfo();
  await pass(0.1);
}

test('a promotion takes fame, income and the salary of the day, and is celebrated with all that it brings', async () => {
  // One short of the 20 he needs, so that the second try below fails for fame alone.
  await me.given(FAME, 19);
  await earn();
  const mansion = await openScreen(UIID.UIlordMansionMainView);
  tap(mansion, 'btn_levlUp');
  // The refused promotion has not touched the salary, which is still to be claimed.
  expect(isLit(redDotType.PayTribute)).toBe(true);

  tap(mansion, 'salaryBtn');
  tap(await screenOf(UIID.UIlordMansionDailyRewardView), 'receiveBtn');
  await pass(0.5);
  // Closed by hand here, as the test later checks that the promotion does not open this window.
  uiManager.close(UIID.UIRewardTip);
  tap(mansion, 'salaryBtn');
  // The salary no longer stands in the way, but fame is 19 of 20, which brings the third message.
  tap(mansion, 'btn_levlUp');
  expect(toasts).toEqual([
    '请先领取今日俸禄，再行晋升。',
    '今日俸禄已经领取。',
    '声望与赚速皆满，且未至极品，方可晋升。',
  ]);
  expect([isLit(redDotType.PayTribute), isLit(redDotType.Promote)]).toEqual([false, false]);

  // 19 and 4 make 23, which passes the 20 needed and lights the dot without the mansion being
  // opened again.
  await me.given(FAME, 4);
  expect([textOf(mansion, 'bar_exp/text'), isLit(redDotType.Promote)]).toEqual(['23/20', true]);
  tap(mansion, 'btn_levlUp');
  const celebration = await screenOf(UIID.UIAdvanced);
  await pass(1.2);
  expect([player().playerInfo.playerLevel, textOf(celebration, 'lbGroupclass')]).toEqual([2, '荣升里正']);
  expect(celebration.find('rewards')!.get(TsLayout)!.data).toHaveLength(4);
  // The rewards of a promotion appear in the celebration itself and not in a second window on top.
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
  // The new grade brings a salary of its own: the dot is lit again, though one was claimed moments
  // ago.
  expect([textOf(mansion, 'lb_level'), isLit(redDotType.PayTribute)]).toEqual(['2级', true]);
});

test('nobody rises above the highest grade', async () => {
  me.rise(60);
  // A million fame, so that a lack of it is not what holds him back.
  await me.given(FAME, 1e6);
  uiManager.closeAll();
  const mansion = await openScreen(UIID.UIlordMansionMainView);
  player().playerInfo.status = 1;
  tap(mansion, 'btn_levlUp');
  expect(toasts).toEqual(['声望与赚速皆满，且未至极品，方可晋升。']);
  expect(textOf(mansion.find('next')!, 'heading')).toBe('官居极品');
});

test('a portrait is paid for, stays chosen, and is put on with the next tap', async () => {
  // Enough for one of the portraits, which lights the dot of the heads before the wardrobe is
  // opened.
  await me.given(INK, 2);
  expect(isLit(redDotType.Head)).toBe(true);
  const wardrobe = await openScreen(UIID.UIlordMansionRoleDetailsView),
    portraits = wardrobe.find('looks')!.get(List)!,
    SWORDSMAN = 1003,
    MASTER = 1009;
  expect(textOf(wardrobe, 'lookName')).toBe('布衣少侠');
  // He lacks what the ninth portrait costs: the tap opens the item's window, and nothing is added
  // to what he owns.
  tap(portraits.cellAt(8)!);
  tap(wardrobe, 'activateButton');
  await pass(0.3);
  expect(uiManager.isOpenUI(UIID.UIUseItemTip)).toBe(true);
  uiManager.close(UIID.UIUseItemTip);
  expect(player().decorateMap.has(MASTER)).toBe(false);

  // The third is the one he can pay for. Its cell is not tapped again after the activation, so
  // name and button show that the choice outlived the redraw.
  tap(portraits.cellAt(2)!);
  tap(wardrobe, 'activateButton');
  await until(() => player().decorateMap.has(SWORDSMAN));
  await pass(0.5);
  expect([textOf(wardrobe, 'lookName'), textOf(wardrobe, 'activateButton')]).toEqual(['云中剑客', '使用']);
  // coins that grow by themselves must not fall back
  ccy().initCCY([10001], [777_777]);
  // The same button now wears what it activated before. Once the portrait is worn, there is
  // nothing left to do and the button goes away.
  tap(wardrobe, 'activateButton');
  await until(() => player().playerInfo.headId === SWORDSMAN);
  expect([wardrobe.find('activateButton')!.active, isLit(redDotType.Head)]).toEqual([false, false]);
  // At least, not exactly: the coins may have grown while the test waited.
  expect(ccy().getCCY(10001)).toBeGreaterThanOrEqual(777_777);
});

test('names are changed for a card each, once they are fit', async () => {
  const mansion = await openScreen(UIID.UIlordMansionMainView),
    window = await openScreen(UIID.UImodifyNicknameView),
    box = window.find('nameInput')!.get(EditBox)!;
  // Each name meets its own refusal, in the order of the toasts: unchanged, seven characters long,
  // empty, and at last a fit name of six for which he has no card.
  for (const name of [box.text, '一二三四五六七', '', '一二三四五六']) {
    box.text = name;
    tap(window, 'confirm');
    await pass(0.1);
  }
  expect(toasts).toEqual(['和之前的名字不能相同', '不能超过六个个字', '名字不能为空', '改名帖不足']);
  // Given only now, since with a card the fourth name above would have been accepted.
  await me.given([70018, 70019], [1, 1]);
  clock.set(clock.now() + 2000);
  // The box still holds the six characters from the loop, so they need not be typed again.
  tap(window, 'confirm');
  await until(() => !uiManager.isOpenUI(UIID.UImodifyNicknameView));
  // The first is what the client holds, the second what the server holds; both must have the new
  // name.
  expect([player().playerInfo.playerName, me.player.name]).toEqual(['一二三四五六', '一二三四五六']);

  const sect = await openScreen(UIID.UIModifyVotaryName),
    endings = sect.find('listFont')!.get(List)!;
  sect.find('nameInput')!.get(EditBox)!.text = '听风';
  // The sect's name is made of two parts: the typed 听风 and the ending from the seventh cell give
  // 听风阁.
  tap(endings.cellAt(6)!, 'labName');
  clock.set(clock.now() + 2000);
  tap(sect, 'confirm');
  await until(() => !uiManager.isOpenUI(UIID.UIModifyVotaryName));
  // The mansion was opened before both changes and must show the new name without being opened
  // again.
  expect([player().playerInfo.groupName, textOf(mansion, 'sectName')]).toEqual(['听风阁', '听风阁']);
});
