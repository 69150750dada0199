// The chapter of the main line, and what a new level opens, with the real server behind them.
import { range } from '@content/economy';
import { AFTER_TOP_UP } from '@content/tasks';
import { Button } from '@engine';
import { expect, test, vi } from 'vitest';
import marchPanel from '../../../assets/resources/hall/ChallengeInstance';
import { city } from '../../../server/building';
import { joinGame, openScreen, screenOf, tap, toasts, until } from '../../../tools/local';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigConst } from '../../config/GameConfig';
import { plots } from '../../data/plot/PlotModel';
import { tasks } from '../../data/task/TaskModel';
import { HallUIID, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { hall } from '../../screens/hall';
import { isAnyDue } from '../../screens/presently';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

tasks().addEvent();

test('one tap takes the rewards of all steps that are done, and the chapter goes on', async () => {
  const me = await joinGame(),
    WORKSHOP = 102,
    claimed = () => tasks().SubtaskArr.filter(({ taskStatus }) => taskStatus === TaskStatus.Received).length;
  // Raised on the server before the chapter opens, so two steps are already done when the screen
  // asks for its tasks.
  city(me.player)[WORKSHOP]!.level = 2;
  const chapter = await openScreen(UIID.UIMainlineTask);
  expect(claimed()).toBe(0);
  tap(chapter, 'receiveBtn');
  await until(() => claimed() === 2);
  await screenOf(UIID.UIRewardTip);
  // Rewards may come up one after the other. Each is closed, and the next gets half a second to
  // appear, until none is due.
  do {
    uiManager.close(UIID.UIRewardTip);
    await pass(0.5);
  } while (isAnyDue());
  tap(chapter, 'receiveBtn');
  expect(toasts).toEqual(['没有可领取的奖励']);
  // With a step still open the chapter is not over, so the screen must stay.
  expect(uiManager.isOpenUI(UIID.UIMainlineTask)).toBe(true);
});

test('the story of a new function follows when its medal is tapped away', async () => {
  // The story is only recorded and does not play; the test asks for its number alone.
  const start = vi.spyOn(plots(), 'setPlotData').mockReturnValue(),
    BEAUTIES = 2;
  await joinGame();
  uiManager.closeAll();
  tap(await openScreen(UIID.UIOpenFunctionView, { configId: BEAUTIES }), 'functionIcon');
  expect(start).toHaveBeenCalledWith(21);
});

test('who goes to the new function at once hears its story there, also on a tab of the hall', async () => {
  const CAMPAIGN = 3,
    STORY = 21,
    row = ConfigHelper.getPlayPreviewConfig(2)!;
  // The row keeps its story 21, but its function is swapped for one that sits on a tab of the
  // hall, the case this test is about.
  vi.spyOn(ConfigHelper, 'getPlayPreviewConfig').mockReturnValue({ ...row, function_id: CAMPAIGN });
  await joinGame();
  await openScreen(UIID.UIHall);
  tap(await openScreen(UIID.UIOpenFunctionView, { configId: 2 }), 'look');
  await screenOf(UIID.UIPlotDialogue);
  expect([plots().getPlotData().plotId, hall()!.hallUIID]).toEqual([STORY, HallUIID.GoldUnion]);
  // The story really started here, so it has to be ended by hand.
  plots().end();
});

test('the strip leads from the march to where the task is done, and keeps who is there already', async () => {
  await joinGame();
  tasks().getTaskList();
  await pass(0.1);
  // The panel is put on the canvas directly, and `open` is replaced, so the taps only note which
  // screen they ask for.
  const march = canvas.add(marchPanel()),
    go = vi.spyOn(uiManager, 'open').mockReturnValue(),
    [SALARY, FIRST_CITY] = [1107, 1104];
  for (const id of [SALARY, FIRST_CITY]) {
    // The arrays belong together by index; each round makes one task the present step.
    tasks().mianTask.take({ taskId: [id], taskStatus: [1], nowNum: ['0'], needNum: ['1'] }, 0);
    march.find('btn_task')!.get(Button)!.onTap!({} as never);
  }
  // Two taps but one call: the second task is done on the march itself, so it only brings the
  // toast.
  expect(go.mock.calls.map(([screen]) => screen)).toEqual([UIID.UIlordMansionMainView]);
  expect(toasts.at(-1)).toBe('目标进行中，继续努力吧。');
});

test('the first top-up screen waits for the reward of the chapter, and a story for that; it comes at once where nothing is sold', async () => {
  const start = vi.spyOn(plots(), 'setPlotData').mockReturnValue();
  const claim = async (isSelling: boolean) => {
    await joinGame(undefined, player => {
      const chapter = (AFTER_TOP_UP - 1100) / 100;
      player.parts.tasks = { chapter, claimed: range(8, AFTER_TOP_UP + 1) };
    });
    // Decides which way `tellStoryAfter` goes, so it is set before the reward is taken.
    ConfigConst.pay = isSelling;
    await openScreen(UIID.UIHall);
    tap(await openScreen(UIID.UIMainlineTask), 'receiveBtn');
  };
  await claim(true);
  for (const screen of [UIID.UIRewardTip, UIID.UIfirstTopUp]) {
    await screenOf(screen);
    // A second's rest gives a screen or story that comes too early the time to show itself.
    await pass(1);
    expect(uiManager.openScreens.at(-1)!.UIid).toBe(screen);
    expect(start).not.toHaveBeenCalled();
    uiManager.close(screen);
  }
  await until(() => start.mock.calls.length === 1);
  await claim(false);
  // There is no wait before this check: where nothing is sold, the story starts within the tap,
  // without the server's answer. The count goes from 1 to 2.
  expect(start).toHaveBeenCalledTimes(2);
});
