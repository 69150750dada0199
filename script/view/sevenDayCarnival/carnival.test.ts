// The carnival, the previews of functions, the competitions and the gifts of a platform, with the real server behind.
import { clock, List, type Node } from '@engine';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { home } from '../../data/home/HomeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { wayBetween } from '../preview/item_system';

const JADE = 10002;

/**
 * Joined anew before each test, so deeds, levels and goods do not carry over through it.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  home();
  me = await joinGame();
  uiManager.closeAll();
});
// The share test puts `wx` on the global object. Removing it here keeps the other tests from
// finding it.
afterEach(() => {
  Reflect.deleteProperty(globalThis, 'wx');
});
/**
 * Places count from 0. The cell is looked up at each call, so after a claim the same place may
 * hold another goal.
 */
const rowOf = (window: Node, list: string, place = 0) => window.find(list)!.get(List)!.cellAt(place)!;
/** promotes the sect, which the game hears with the next answer */
async function reach(level: number) {
  me.rise(level);
  // The gift is there for its answer, which carries the new level to the game; the one jade does
  // not matter.
  await me.given(JADE, 1);
  uiManager.closeAll();
}
async function closeReward() {
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
}

test('a goal is claimed, its dots go out, and later days stay closed', async () => {
  // Enough upgrades to make the first goal claimable, which is why both dots are expected to be
  // lit below.
  me.player.did('upgrade', 99);
  // The page '2' is the number of the activity, which the view turns into the type of its model.
  const window = await openScreen(UIID.UIsevenDayCarnivalMainView, '2'),
    dots = () => ['dayTab/第一天', 'funTab/福 利'].map(tab => window.find(`${tab}/dot`)!.active);
  expect([textOf(rowOf(window, 'list'), 'task_name'), ...dots()]).toEqual([
    expect.stringContaining('升级建筑'),
    true,
    true,
  ]);
  tap(rowOf(window, 'list'), 'btn');
  await pass(0.5);
  await closeReward();
  // One goal brings one point. The view wraps the number in a colour tag, which `textOf` leaves
  // out.
  expect(textOf(window, 'actNum')).toBe('当前积分：1');
  expect(dots()).toEqual([false, false]);
  // This dot also counts ready score boxes, so a single point must not be enough for one of them.
  expect(RedDotControl.interest.getRedMessage(redDotType.SevenTarget)).toMatchObject({ vary: false });
  // Only the first day has come. The second has index 1, which is not below the stage of 1, so the
  // tap is refused with a toast.
  tap(window, '第二天');
  expect(toasts).toContain('暂未解锁');

  // Starting from exactly 100 lets the rest after the purchase prove the price. The price is read
  // from the button, so the test does not repeat the configuration.
  await me.own(JADE, 100);
  tap(window, '特 惠');
  await pass(0.2);
  const price = Number(textOf(rowOf(window, 'goods'), 'buyBtn/price'));
  tap(rowOf(window, 'goods'), 'buyBtn');
  await pass(0.5);
  expect(me.player.owns(JADE)).toBe(100 - price);
  // The shop still lists four goods after the purchase. The one bought has moved from the first
  // place to the last, index 3, with 0 of 1 left.
  expect(window.find('goods')!.get(List)!.count).toBe(4);
  expect(textOf(rowOf(window, 'goods', 3), 'limitText')).toBe('每日上限：0/1');
});

test('opened for an activity of another kind it has no goals', async () => {
  // Any number is accepted as a type: the title comes from the configuration of that activity,
  // while the list of goals stays empty.
  const window = await openScreen(UIID.UIsevenDayCarnivalMainView, '103');
  expect([textOf(window, 'screenTitle'), window.find('list')!.get(List)!.count]).toEqual(['问鼎九州', 0]);
});

test('a box of the score can be taken once', async () => {
  // These deeds and the level below make two goals ready in each of the three tabs, as the loop
  // needs.
  for (const deed of ['upgrade', 'treasury', 'recruit', 'train', 'battle'] as const) me.player.did(deed, 100);
  me.rise(10);
  const window = await openScreen(UIID.UIsevenDayCarnivalMainView, '2'),
    box = window.find('boxes')!.children[0]!;
  // Three tabs with two claims each make the 6 points expected below. The first row is tapped both
  // times, so a claimed goal has to give up its place to the next.
  for (const tab of ['福 利', '探 索', '进 阶'])
    for (let goal = 0; goal < 2; goal++) {
      tap(window, tab);
      await pass(0.5);
      tap(rowOf(window, 'list'), 'btn');
      await pass(0.5);
      await closeReward();
    }
  expect(textOf(window, 'actNum')).toBe('当前积分：6');
  // Six points are enough for the first box. The claim asks for everything anew, and then `done`
  // marks the box as taken.
  tap(box, 'grid');
  await pass(0.5);
  await closeReward();
  expect(box.find('done')!.active).toBe(true);
  // A taken box has no function of its own any more, so this tap opens the tip about the item and
  // claims nothing.
  tap(box, 'grid');
  await pass(0.3);
  expect(uiManager.isOpenUI(UIID.UIUseItemTip)).toBe(true);
});

test('the furthest function stands first, and the gift of an open one is taken once', async () => {
  await reach(5);
  const window = await openScreen(UIID.UIFunctionAwardView),
    last = window.find('list')!.get(List)!.count - 1;
  // At level 5 the first row needs level 20, so its gift is refused with a toast.
  expect(textOf(rowOf(window, 'list'), 'without')).toBe('20级开启');
  tap(window, 'getBtn');
  expect(toasts).toContain('功能未开启');
  window.find('list')!.get(List)!.scrollTo(Infinity);
  await pass(0.2);
  tap(rowOf(window, 'list', last));
  await pass(0.2);
  expect(textOf(window, 'functionName')).toBe('天榜');
  tap(window, 'getBtn');
  await pass(0.5);
  await closeReward();
  // After the claim the window turns to another function, so the last row has to be chosen again
  // before its button can be read.
  expect(textOf(window, 'functionName')).toBe('喜堂');
  tap(rowOf(window, 'list', last));
  await pass(0.2);
  expect(textOf(window, 'getBtn')).toBe('前往');
});

test('the way between two levels', () => {
  // Level 15 lies halfway from 10 to 20, (15 - 10) / 10 = 0.5. Level 21 is past the end and stays
  // at 1.
  const ways = [10, 15, 20, 21].map(level => wayBetween(level, 10, 20));
  expect(ways).toEqual([0, 0.5, 1, 1]);
});

test('a competition shows its prizes, its ranking and what can be claimed', async () => {
  await reach(8);
  // The competition is a part inside the window of activities and may appear later than it, hence
  // the wait.
  const activities = await openScreen(UIID.UIActivityMainView, '120'),
    window = await until(() => activities.find('openServiceCompetitionNode'));
  await pass(0.5);
  // Rows are brackets of places: index 0 is the first place alone, index 3 covers places 4 to 10.
  expect([0, 3].map(place => textOf(rowOf(window, 'rewardList', place), 'places'))).toEqual([
    '·第1名',
    '·第4~10名',
  ]);
  // Only the days are compared, since the hours and minutes behind them run on.
  expect(textOf(window, 'countDown')).toMatch(/^结束倒计时：6天/);
  tap(window, '冲榜福利');
  await pass(0.3);
  tap(rowOf(window, 'taskList'), 'btn');
  await pass(0.5);
  expect(textOf(rowOf(window, 'taskList'), 'btn')).toBe('已领取');
});

test('the contest of all servers names the player, his points and his place', async () => {
  // The clock is set inside the contest, whose week from 20 to 26 May 2031 is expected in
  // `lb_time`.
  clock.set('2031-05-22T12:00+08:00');
  await me.given(JADE, 1);
  await reach(20);
  // 150 battles are expected to show as 1500 points, ten for each.
  me.player.did('battle', 150);
  const window = await openScreen(UIID.UIEmperorattackView);
  expect(['lb_time', 'lb_integral', 'lb_name'].map(name => textOf(window, name))).toEqual([
    '2031年5月20日-2031年5月26日',
    '积分1500',
    player().playerInfo.playerName,
  ]);
  expect(window.find('lb_not')!.active).toBe(false);
  tap(window, '神骑大礼包');
  const prizes = await screenOf(UIID.UIEmperorRewardView);
  expect(textOf(rowOf(prizes, 'list'), 'places')).toBe('·第1名');
});

test('a share counts two seconds later; the list of the platform has to be the way in', async () => {
  const shareAppMessage = vi.fn();
  globalThis.wx = { shareAppMessage, getLaunchOptionsSync: () => ({ scene: 1 }) };
  const shares = await openScreen(UIID.UIWxShare);
  tap(rowOf(shares, 'mylist'), 'btn');
  // The share is called at once, but the row still offers the way there. Only after the wait does
  // it offer the reward.
  expect(shareAppMessage).toHaveBeenCalledOnce();
  expect(textOf(rowOf(shares, 'mylist'), 'btn')).toBe('前往');
  await pass(2.5);
  expect(textOf(rowOf(shares, 'mylist'), 'btn')).toBe('领取');

  const collect = await openScreen(UIID.UIWxCollect);
  tap(collect, 'getBtn');
  await screenOf(UIID.UIWxCollectTip);
  expect(toasts).toContain('请从我的小程序进入');
  uiManager.close(UIID.UIWxCollectTip);
  await pass(0.5);
  // The launch options are read again at a tap, so changing the scene from 1 to 1037 is enough for
  // the same window to grant the gift.
  globalThis.wx.getLaunchOptionsSync = () => ({ scene: 1037 });
  tap(collect, 'getBtn');
  await pass(0.5);
  expect(collect.find('hasGetImg')!.active).toBe(true);
});
