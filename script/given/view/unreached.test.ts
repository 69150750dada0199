import { beforeEach, expect, test, vi } from 'vitest';
import { joinGame, openScreen, screenOf, tap, textOf } from '../../../tools/local';
import { buildings } from '../../data/building/BuildingModel';
import { player } from '../../data/player/PlayerInfoModel';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { BasilikaManorView } from '../../view/building/BasilikaManorView';

// screens to which no button leads yet
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
});

test('talents are raised while there are points, and given back', async () => {
  const view = await openScreen(UIID.UITalentView),
    attack = () => me.player.figure('power');
  await pass(0.2);
  const before = attack();
  expect(textOf(view, 'points')).toBe('天赋点：1');
  tap(view, 'raise');
  await pass(0.2);
  expect([textOf(view, 'level'), textOf(view, 'gain'), textOf(view, 'points')]).toEqual([
    '1/10',
    '武力+8',
    '天赋点：0',
  ]);
  expect(attack()).toBeGreaterThan(before);
  tap(view, 'reset');
  await pass(0.3);
  tap(await screenOf(UIID.UICommonWarningTip), 'ok');
  await pass(0.3);
  expect([textOf(view, 'level'), textOf(view, 'points')]).toEqual(['0/10', '天赋点：1']);
});

test('the preview of a building compares this step with the next', async () => {
  const view = await openScreen(UIID.UIBuildingUpdate, 101);
  expect([textOf(view, 'jzName'), textOf(view, 'levelLab'), textOf(view, 'levelUpLab')]).toEqual([
    '君王殿',
    'Lv1',
    'Lv2',
  ]);
  expect(textOf(view, 'effectLabName')).toBe('需求等级');
});

test('a question about a friend and one about keys do what they were asked for, once', async () => {
  const done = vi.fn();
  tap(await openScreen(UIID.UIFriendHint, { hint: '当真？', callback: done }), 'ok');
  await pass(0.3);
  const keys = await openScreen(UIID.UILotteryKeyTip, { id: 1, fun: done });
  await pass(0.3);
  tap(keys, 'noTip');
  tap(keys, 'ok');
  await pass(0.3);
  expect([done.mock.calls.length, uiManager.isOpenUI(UIID.UILotteryKeyTip)]).toEqual([2, false]);
});

test('all fields of a page are harvested at once by members of a higher grade', async () => {
  const view = await openScreen(UIID.UIBasilikaManorView, { type: 1 }),
    manor = view.get(BasilikaManorView)!,
    harvest = vi.spyOn(buildings(), 'onReceiveMineIncome').mockReturnValue(undefined);
  manor.allReward();
  await screenOf(UIID.UITipsBase);
  expect(harvest).not.toHaveBeenCalled();
  uiManager.close(UIID.UITipsBase);
  player().playerInfo.playerVipLevel = 5;
  manor.allReward();
  expect(harvest).toHaveBeenCalledOnce();
  player().playerInfo.playerVipLevel = 0;
});
