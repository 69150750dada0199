// The trials, with the real server behind them.
import { assets, EditBox, List, type Node, Sprite } from '@engine';
import { Stepper } from '@kit';
import { beforeEach, expect, test } from 'vitest';
import { disciples as kept } from '../../../server/disciple';
import { chart as starsOf } from '../../../server/stars';
import { tower as climbed } from '../../../server/tower';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotParentType, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canvas } from '../../screens/canvas';
import { pass } from '../../screens/testing';
import { UIHallBase } from '../../screens/UIHallBase';
import { uiManager } from '../../screens/UIManager';
import { WeiGuoZiView } from '../Weiguozi/WeiGuoZiView';

/**
 * Joined anew before each test, so that what one test writes into the server's records of its
 * player doesn't reach the next.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
  // Level 12 is below the 14 that the hub test reads from a closed way, so that this way stays
  // locked.
  grow(12);
});
function grow(level: number) {
  me.rise(level);
  // These are the server's own records, changed in place, so that the disciples are strong without
  // any upgrading through the screens.
  for (const disciple of Object.values(kept(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
}
const isLit = (dot: number) => (RedDotControl.interest.getRedMessage(dot) as { vary: boolean }).vary,
  rowsOf = (screen: Node) => screen.find('list')!.get(List)!;

test('the hub leads where the player may go, and tells him what the rest will be', async () => {
  const hub = (await assets.load('hall/PVECopyUI')).data();
  canvas.add(hub);
  hub.get(UIHallBase)!.init();
  hub.get(UIHallBase)!.open();
  const list = rowsOf(hub);
  await until(() => list.count);
  const shown = (name: string) => list.cells.map(([, row]) => row.find(name)!.shown);
  // The rows stand for five ways. The second and third are open; the fourth is closed, and tapping
  // it below brings the preview with its condition instead of the way itself.
  expect(shown('closed')).toEqual([true, false, false, true, true]);
  expect(shown('purse')).toEqual([false, false, true, false, false]);
  expect([textOf(list.cellAt(2)!, 'strength'), isLit(redDotParentType.Home)]).toEqual(['剩余体力: 10', true]);

  tap(list.cellAt(3)!, 'banner');
  const preview = await screenOf(UIID.UIFeaturePreview);
  expect(textOf(preview, 'unlock')).toBe('解锁条件：玩家等级达到14级 ');
  uiManager.close(UIID.UIFeaturePreview);
  tap(list.cellAt(1)!, 'banner');
  await screenOf(UIID.UIPassBeheadingMainView);
  hub.destroy();
});

/**
 * The storey to act on is the first row that shows its challenge button. Cells are pairs with the
 * row's node in second place, and the result is looked up anew after each change, because the
 * storey moves.
 */
const storeyOf = (screen: Node) => rowsOf(screen).cells.find(([, row]) => row.find('challenge')!.shown)![1];

// The first reward needs 10 floors: with 3 cleared the hint says 10 - 3 = 7 more, with 25 it can
// be fetched. Without sweeping the next floor is offered, 3 + 1 = 4. The sweeping climber stands
// at 16, which is 25 - 9, just as 12 floors lead down to the third in the test below.
test.each([
  // floors cleared, sweeping, rows, title, main button, reset, hint
  [0, false, 4, '第1层', '挑战', false, '还差10层'],
  [3, false, 5, '第4层', '挑战', true, '还差7层'],
  [25, true, 17, '第16层', '扫荡', false, '可领取'],
])(
  'with %i floors cleared, sweeping: %s',
  async (floors, isSweeping, rows, title, button, hasReset, hint) => {
    // The server's record has to be set before the screen opens and asks for it.
    Object.assign(climbed(me.player), { floors, isSweeping });
    const screen = await openScreen(UIID.UIPassBeheadingMainView);
    await until(() => rowsOf(screen).count);
    const storey = storeyOf(screen);
    expect([rowsOf(screen).count, textOf(storey, 'floorName'), textOf(storey, 'challenge')]).toEqual([
      rows,
      title,
      button,
    ]);
    // There is no reset before the first floor is cleared, nor while a sweep is under way.
    expect([storey.find('reset')!.shown, textOf(screen, 'hint')]).toEqual([hasReset, hint]);
  },
);

test('a climber goes down for a price, sweeps his way up, and is rewarded for his floors', async () => {
  climbed(me.player).floors = 12;
  const screen = await openScreen(UIID.UIPassBeheadingMainView);
  await until(() => rowsOf(screen).count);
  await pass(2);
  const confirm = async () => {
    tap(storeyOf(screen), 'reset');
    const question = await screenOf(UIID.UIPassBeheadingMoppingUp);
    // The question is confirmed once its text has been filled in, not as soon as the screen is
    // there.
    await until(() => textOf(question, 'times'));
    tap(question, 'ok');
    await pass(2);
  };
  // Going down costs 20, as the later step from 100 to 80 shows, so 10 of this currency aren't
  // enough and the player is asked to buy more.
  await me.own(10002, 10);
  await confirm();
  expect(textOf(await screenOf(UIID.UITipsBase), 'text')).toBe('仙玉不足，是否前往充值？');
  uiManager.close(UIID.UITipsBase);
  await me.own(10002, 100);
  await confirm();
  expect([textOf(storeyOf(screen), 'floorName'), me.player.owns(10002)]).toEqual(['第3层', 80]);
  tap(storeyOf(screen), 'challenge');
  await screenOf(UIID.UIRewardTip);
  // A sweep leads straight to the reward; no fight is played for it.
  expect(uiManager.isOpenUI(UIID.UIFightAnimeView)).toBe(false);
  // The sweep ends where the climb had been left: 12 floors are cleared, so the thirteenth is
  // next.
  await until(() => textOf(storeyOf(screen), 'floorName') === '第13层');
  uiManager.close(UIID.UIRewardTip);

  const rewards = await openScreen(UIID.UIPassBeheadingProgressRewardView),
    firstStep = () => rowsOf(rewards).cellAt(0)!;
  // With 12 floors cleared the step of 10 is reached, which lights the red dot. Once it is fetched
  // the step of 20 moves to the top, and since 12 is less than 20 the dot goes out and the next
  // tap is refused.
  expect([textOf(firstStep(), 'floors'), isLit(redDotType.PassTheTestReward)]).toEqual(['10', true]);
  tap(firstStep(), 'btn');
  await until(() => textOf(firstStep(), 'floors') === '20');
  expect(isLit(redDotType.PassTheTestReward)).toBe(false);
  await screenOf(UIID.UIRewardTip);
  uiManager.close(UIID.UIRewardTip);
  await pass(1);
  // Emptied so that the comparison sees just the message of the next tap.
  toasts.length = 0;
  tap(firstStep(), 'btn');
  expect(toasts).toEqual(['条件未达成']);
});

test('disciples are sent against a stage of the star chart', async () => {
  const chart = await openScreen(UIID.UIWeiGuoZiView);
  await until(() => textOf(chart, 'chapterName'));
  expect([chart.find('leftBtn')!.shown, chart.find('rightBtn')!.shown]).toEqual([false, true]);
  tap(chart, 'rightBtn');
  tap(chart, 'sweepBtn');
  // The messages stand in the order of the taps. A new player has no stars, so both the way to the
  // next chapter and the sweep are refused.
  expect(toasts).toEqual(['累计获得12颗星后，方可进入下一章。', '点亮第一章全部关卡后，方可扫荡。']);

  tap(chart, 'attackBtn');
  const stage = await screenOf(UIID.UIExpeditionsView);
  tap(stage, 'attackBtn');
  const lineUp = await screenOf(UIID.UIEmbattleView);
  expect(lineUp.find('enemies')!.children.map(enemy => textOf(enemy, 'camp'))).toContain('群');
  toasts.length = 0;
  tap(lineUp, 'attackBtn');
  // A line-up without anybody in it is refused before any fight starts.
  expect(toasts).toEqual(['请派遣武将!']);
  // The second place is tapped, so the general who is picked must land there and not in the first
  // free place. The bonus flags below prove it: just the second is shown.
  tap(lineUp.find('places')!.children[1]!, 'general');
  const picker = await screenOf(UIID.UIDispatchGeneralView);
  tap(rowsOf(picker).cellAt(0)!, 'btn');
  await until(() => !uiManager.isOpenUI(UIID.UIDispatchGeneralView));
  expect(lineUp.find('places')!.children.map(place => place.find('bonus')!.shown)).toEqual([
    false,
    true,
    false,
    false,
    false,
  ]);
  // The remaining places are filled by the quick button, and the attack then replaces the line-up
  // screen with the fight.
  tap(lineUp, 'quickBtn');
  tap(lineUp, 'attackBtn');
  await screenOf(UIID.UIFightAnimeView);
  expect(uiManager.isOpenUI(UIID.UIEmbattleView)).toBe(false);
});

test('stages that are won can be swept as often as there is stamina', async () => {
  // Two stars on each of six stages make 2 * 6 = 12, exactly what the next chapter asks for. The
  // chart therefore opens at the second chapter, where nothing is won yet and a sweep is refused.
  for (let stage = 30001; stage <= 30006; stage++) starsOf(me.player)[stage] = [1, 0, 1];
  const chart = await openScreen(UIID.UIWeiGuoZiView);
  await until(() => textOf(chart, 'chapterName') === '朱雀之章');
  tap(chart, 'sweepBtn');
  expect(toasts).toEqual(['请通关了再来扫荡哦！']);
  await pass(1);
  tap(chart, 'leftBtn');
  await until(() => textOf(chart, 'chapterName') === '青龙之章');
  // the last one here is locked in the next chapter, where the open one is chosen
  tap(chart.find('cells')!.children[5]!);
  tap(chart, 'rightBtn');
  await until(() => textOf(chart, 'chapterName') === '朱雀之章');
  tap(chart, 'attackBtn');
  await screenOf(UIID.UIExpeditionsView);
  uiManager.close(UIID.UIExpeditionsView);
  await pass(1);
  tap(chart, 'leftBtn');
  await until(() => textOf(chart, 'chapterName') === '青龙之章');
  tap(chart, 'sweepBtn');
  const sweep = await screenOf(UIID.UISweepView);
  // The amount starts at all the stamina there is.
  expect([textOf(sweep, 'left'), sweep.find('amount')!.get(Stepper)!.value]).toEqual(['10', 10]);
  const type = (text: string) => {
    sweep.find('amount')!.below(EditBox)!.enter(text);
    return sweep.find('amount')!.get(Stepper)!.value;
  };
  // The entries are typed from left to right: 0 is raised to 1, text with a character in it is
  // refused and leaves the 1 as it was, and 9 is taken. The message is read between the second and
  // the third.
  expect([type('0'), type('3次'), toasts.at(-1), type('9')]).toEqual([1, 1, '不可以输入中文！', 9]);
  tap(sweep, 'ok');
  // Each sweep takes one stamina, so 10 - 9 = 1 is left.
  await until(() => textOf(sweep, 'left') === '1');
  expect([toasts.at(-1), uiManager.isOpenUI(UIID.UIRewardTip)]).toEqual(['扫荡成功!', true]);
  uiManager.close(UIID.UIRewardTip);
  await pass(1);
  tap(sweep, 'ok');
  // Both are awaited, because the reward must be open before it can be closed.
  await until(() => textOf(sweep, 'left') === '0' && uiManager.isOpenUI(UIID.UIRewardTip));
  uiManager.close(UIID.UIRewardTip);
  await me.own(10002, 5000);
  await pass(1);
  // With no stamina left the same button leads to the purchase instead of a sweep.
  tap(sweep, 'ok');
  const purchase = await screenOf(UIID.UIBuyPhysicalStrength);
  // Two taps on plus bring the purchase to three, which is what the sweep then has left and offers
  // as its amount.
  tap(purchase, 'plus');
  tap(purchase, 'plus');
  tap(purchase, 'ok');
  // all that there is now is swept
  await until(() => textOf(sweep, 'left') === '3');
  expect(sweep.find('amount')!.get(Stepper)!.value).toBe(3);
});

test('whoever only looked at a sweep is still at the chapter to which he had leafed', async () => {
  for (let stage = 30001; stage <= 30006; stage++) starsOf(me.player)[stage] = [1, 0, 1];
  const chart = await openScreen(UIID.UIWeiGuoZiView);
  await until(() => textOf(chart, 'chapterName') === '朱雀之章');
  tap(chart, 'leftBtn');
  await until(() => textOf(chart, 'chapterName') === '青龙之章');
  tap(chart, 'sweepBtn');
  const sweep = await screenOf(UIID.UISweepView),
    swept = textOf(sweep, 'stage');
  await pass(1);
  uiManager.close(UIID.UISweepView);
  await pass(1);
  tap(chart, 'attackBtn');
  const stage = await screenOf(UIID.UIExpeditionsView);
  expect(swept).toBe(`当前所处关卡: ${textOf(stage, 'stageName')}`);

  // as if the answer of a fight had been lost
  const stars = () => stage.find('stars')!.children.filter(star => star.get(Sprite)!.frame === 'star').length;
  expect(stars()).toBe(2);
  // The server's record changes without the client being told. Asking again must bring the third
  // star to the stage screen that is already open.
  starsOf(me.player)[30001] = [1, 1, 1];
  chart.get(WeiGuoZiView)!.ask();
  await until(() => stars() === 3);
});
