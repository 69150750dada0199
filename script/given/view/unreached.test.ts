/*
 * Opens screens by their UIID in a freshly joined local game, then checks their texts and what
 * taps on them bring about. The helper `pass` lets time go by after a tap, and `screenOf` fetches
 * a screen that something else has opened. Models and the screen manager are the ones the screens
 * themselves use, so some tests prepare or inspect state there directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { neighbours } from '../../../server/neighbours';
import { joinGame, openScreen, screenOf, tap, textOf, until } from '../../../tools/local';
import { ConfigHelper } from '../../config/ConfigHelper';
import { buildings } from '../../data/building/BuildingModel';
import { type ChildrenInfo, ChildrenVO } from '../../data/offspring/ChildrenVO';
import { offspring } from '../../data/offspring/OffspringModel';
import { player } from '../../data/player/PlayerInfoModel';
import { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { BasilikaManorView } from '../../view/building/BasilikaManorView';
import '../screens';

// screens to which no button leads yet, and those that others open in their own way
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
  // The tap on `reset` only leads to a warning. Its ok has to be tapped before the level falls
  // back to 0 and the point returns.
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
  // Both screens were given the same mock, so two calls in all stand for one answer each. The
  // question about keys must also have closed itself.
  expect([done.mock.calls.length, uiManager.isOpenUI(UIID.UILotteryKeyTip)]).toEqual([2, false]);
});

test('others open a player by his bare record, and the matches of the child that is meant', async () => {
  // The record has no more than an id and a name set, which has to be enough for the screen to
  // show the name.
  const { id, name } = neighbours()[7]!,
    record = Object.assign(new PlayerInfoVo(), { id, name });
  uiManager.open(UIID.UIRoleDetails, record as never);
  expect(textOf(await screenOf(UIID.UIRoleDetails), 'lbName')).toBe(name);

  const child = new ChildrenVO(ConfigHelper.getChildrenConfig(301)!, { id: 7 } as ChildrenInfo);
  offspring().curChildrenData = child;
  // This opening passes no data, so the child can only come from `curChildrenData`, set just
  // before. Waiting for a `childrenItem` makes sure that the matches are there before the screen
  // is closed.
  uiManager.open(UIID.UIChildrenMarriage, undefined as never);
  const matches = await screenOf(UIID.UIChildrenMarriage);
  await until(() => matches.find('childrenItem'));
  uiManager.close(UIID.UIChildrenMarriage);
  // Same config and data, but another object: `toBe` below can thus tell the child passed to the
  // screen from the one that was already in `curChildrenData`.
  const other = new ChildrenVO(child.config, child.data);
  await openScreen(UIID.UIChildrenMarriage, { child: other });
  expect(offspring().curChildrenData).toBe(other);
});

test('all fields of a page are harvested at once by members of a higher grade', async () => {
  const view = await openScreen(UIID.UIBasilikaManorView, { type: 1 }),
    manor = view.get(BasilikaManorView)!,
    harvest = vi.spyOn(buildings(), 'onReceiveMineIncome').mockReturnValue(undefined);
  // With the VIP level the player joined with, a tip opens instead of a harvest. Level 5 is enough
  // for the second call to go through.
  manor.allReward();
  await screenOf(UIID.UITipsBase);
  expect(harvest).not.toHaveBeenCalled();
  uiManager.close(UIID.UITipsBase);
  player().playerInfo.playerVipLevel = 5;
  manor.allReward();
  expect(harvest).toHaveBeenCalledOnce();
  player().playerInfo.playerVipLevel = 0;
});
