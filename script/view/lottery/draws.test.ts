/*
 * Plays the vault, the eggs and the digit lottery against a local game, tapping nodes by name as a
 * player would. Each test begins with joinOn, which replaces the shared player me and gives him
 * 10,000 jade. Results are then read from both sides: the texts and open screens, and what the
 * player owns. The pauses between the taps matter, since some checks must fall while an effect
 * still runs and others after it.
 */
import { List, type Node } from '@engine';
import { expect, test } from 'vitest';
import { deeds, seed } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { home } from '../../data/home/HomeModel';
import { lottery } from '../../data/lottery/LotteryModel';
import { UIID } from '../../names/UIID';
import { pass, withQuickFingers } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

const JADE = 10002,
  KEY = 70022,
  HAMMER = 71304;

let me: Awaited<ReturnType<typeof joinGame>>;
/**
 * Joins at noon, UTC+8, of the given day. The day matters to the tests: the vault, the eggs and
 * the digits are each visited on a different one.
 */
async function joinOn(day: string) {
  // no disciple is drawn: his card would take a tap
  seed(7);
  home();
  me = await joinGame(`${day}T12:00+08:00`);
  uiManager.close(UIID.UICornerPackView);
  me.rise(20);
  await me.given(JADE, 10_000);
  // Forgets what was announced while joining and receiving gifts, so that later checks see only
  // the toasts of the test itself.
  toasts.length = 0;
}
/**
 * The tab may appear late, so its node is awaited, and a further 0.3 seconds pass before the first
 * tap.
 */
const tabOf = async (window: Node, name: string) => {
  const panel = await until(() => window.find(name));
  await pass(0.3);
  return panel;
};

test('the vault opens freely once, then for keys, which can be bought', async () => {
  await joinOn('2030-05-12');
  const vault = await openScreen(UIID.UILuckLotteryView),
    owned = () => me.player.owns(KEY);
  expect(textOf(vault, 'btn_draw1')).toBe('免费');
  tap(vault, 'btn_draw1');
  await pass(0.3);
  // The lights are still playing after 0.3 seconds, so the result must not be open yet.
  expect(uiManager.isOpenUI(UIID.UILotteryAwardView)).toBe(false);
  tap(vault, 'vault'); // a tap ends the wait
  const result = await screenOf(UIID.UILotteryAwardView);
  // The award view shows the prize, so the usual reward tip must stay away; onDrawn marks the
  // reply for this.
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
  expect(textOf(vault, 'btn_draw1')).toBe('抽奖一次');
  await pass(4);
  tap(result, 'inToBagBtn');
  await pass(0.5);

  tap(vault, 'btn_reward');
  // A single draw falls short of the goal, so the reward is refused with a toast.
  expect(toasts).toContain('开启秘宝的次数不足，无法领取。');
  // Without keys the tenfold draw leads to the purchase. Buying brings 10 keys but does not draw
  // by itself, which is why the button is tapped again further down.
  tap(vault, 'btn_draw10');
  const purchase = await screenOf(UIID.UIBuyLotteryView);
  tap(purchase, 'ok');
  await pass(0.5);
  expect(owned()).toBe(10);
  await screenOf(UIID.UIRewardTip);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  tap(vault, 'btn_draw10');
  await pass(0.3);
  // The ten keys are gone, and the count is 1 free draw plus 10 paid ones, 11 in all.
  expect([owned(), lottery().luckDrawData!.lotteryNum]).toEqual([0, 11]);
});

test('who pays the vault in jade is told that price for the next draw, and pays it', async () => {
  await joinOn('2030-05-12');
  // He could pay with keys as well, so the 10 left at the end prove that jade was taken instead.
  await me.given(KEY, 10);
  const vault = await openScreen(UIID.UILuckLotteryView),
    spent = () => deeds(me.player).spend ?? 0;
  tap(vault, 'tg_useGold');
  tap(vault, 'btn_draw10');
  await pass(0.3);
  tap(vault, 'vault');
  const result = await screenOf(UIID.UILotteryAwardView);
  tap(result, 'skip');
  await pass(0.5);
  // Measured after the first ten draws, so that the difference below holds the cost of the repeat
  // alone.
  const before = spent();
  // Ten draws at 100 jade each.
  expect(textOf(result, 'rewardNum')).toBe('1000');
  tap(result, 'againBtn');
  await pass(0.3);
  expect([spent() - before, me.player.owns(KEY)]).toEqual([1000, 10]);
});

test('lights gather before the vault is drawn from, and go with the prizes', async () => {
  await joinOn('2030-05-12');
  await me.given(KEY, 10);
  lottery().sendLuckDrawData();
  await pass(0.1);
  // The animation view is told which pool to show, so the draw data had to arrive first.
  await openScreen(UIID.UILotterAnimView, { type: lottery().luckDrawData!.godLotteryPoolId });
  await screenOf(UIID.UIRewardTip);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.1);
  expect(uiManager.isOpenUI(UIID.UILotterAnimView)).toBe(false);
});

test('an egg breaks when the hammer has fallen, and a second tap hurries it', async () => {
  await joinOn('2030-05-10');
  const window = await openScreen(UIID.UIActivityMainView, '4106'),
    panel = await tabOf(window, 'SmashEggsView');
  // With no hammer and no egg struck, 0 <= 0 holds in smash and the toast appears.
  tap(panel, 'egg2');
  expect(toasts.at(-1)).toBe('道具不足！');
  await me.given(HAMMER, 2);
  await pass(0.5);
  await withQuickFingers(async () => {
    tap(panel, 'egg2');
    await pass(0.5);
    // Half a second into the blow nothing has been sent, so both hammers are still there.
    expect(me.player.owns(HAMMER)).toBe(2);
    // This tap ends the blow at once, which sends the request and uses up one hammer.
    tap(panel, 'egg2');
    await pass(0.3);
  });
  expect([me.player.owns(HAMMER), textOf(panel, 'text_curNum')]).toEqual([1, '我的锤子：1']);
  await screenOf(UIID.UIRewardTip);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);

  tap(panel, 'btn_get');
  const tasks = await screenOf(UIID.UIGetEggsPanel);
  tap(tasks.find('list_task')!.get(List)!.cellAt(0)!, 'get');
  await pass(0.3);
  // Claiming the first task adds one hammer, from 1 to 2, and counts as 1 of the 9 that the tasks
  // bring together.
  expect([me.player.owns(HAMMER), textOf(panel, 'text_maxNum')]).toEqual([2, '最多可得 ：1/9']);
});

test('the digits of the lucky draw stop from the right, and then the prize is shown', async () => {
  await joinOn('2030-06-02');
  const window = await openScreen(UIID.UIActivityMainView, '4105'),
    panel = await tabOf(window, 'luckyLottery'),
    before = me.player.owns(JADE);
  tap(panel, 'button');
  await pass(5);
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
  // The last of seven digits stops about 2 + 6 × 0.7 = 6.2 seconds after the answer, and the prize
  // follows a second later. At 5 seconds the tip is therefore still closed, and at 8 it is open.
  await pass(3);
  const digits = panel.find('numList')!.children.map(column => textOf(column, 'reel'));
  // The digits show the win alone, so the 50 jade paid for the draw are added back to the change
  // in what he owns.
  expect(Number(digits.join(''))).toBe(me.player.owns(JADE) - before + 50);
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(true);
  expect(textOf(panel, 'remainingTimes')).toBe('剩余次数：4次');
});
