// The escorts, with the real server behind their screens.
import { clock, List, type Node } from '@engine';
import { beforeEach, expect, test } from 'vitest';
import { disciples } from '../../../server/disciple';
import { stable, WAY } from '../../../server/escort-road';
import { clock as serverClock, profile } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { dart } from '../../data/dart/DartModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';
import { DartView } from './DartView';

/**
 * Replaced before each test, so that no cart, count or currency carries over from one to the next.
 */
let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  me = await joinGame();
  me.rise(20);
  for (const disciple of Object.values(disciples(me.player)))
    Object.assign(disciple, { level: 400, star: 10, quality: 6, heart: 20 });
  await me.given([10001, 10002], [1e9, 200]);
});
/**
 * Opens the road and waits until the server's list has arrived; the short pass after it gives the
 * carts time to be laid out.
 */
const highway = async () => {
    const screen = await openScreen(UIID.UIDartView);
    await until(() => dart().playDarList.length);
    await pass(0.2);
    return screen;
  },
  carts = (screen: Node) => screen.find('runNode')!.children.filter(({ active }) => active),
  agree = async () => {
    // Waits for the question to open, confirms it and leaves time for the answer to come back.
    tap(await screenOf(UIID.TipsUI), 'ok');
    await pass(0.4);
  };

test('a cart is chosen, sets out at the head of the column, and comes home with its reward', async () => {
  const screen = await highway();
  tap(screen, 'startBtn');
  const stall = await screenOf(UIID.UIGrainTruckView),
    list = stall.find('grainTruckList')!.get(List)!,
    chosen = () => list.cells.findIndex(([, row]) => row.find('clcik')!.active);
  await until(() => list.count);
  // The marked row is index 0, which is grade 1, and its raise costs 20.
  expect([chosen(), textOf(stall, 'refresh'), toasts]).toEqual([0, '20', []]);
  tap(stall, 'oneKeyBtn');
  await agree();
  // Index 4 is the fifth and highest row.
  expect([chosen(), toasts.pop()]).toEqual([4, '当前刷新为<color=#FFA200>至尊粮车</c>']);
  // At the highest grade the handler ends with a message and sends no request, so nothing has to
  // be awaited.
  tap(stall, 'refreshBtn');
  expect(toasts.pop()).toBe('当前已是最高品质马车了');
  tap(stall, 'start');
  // The question appears because the start falls outside the double-reward hours; within them the
  // cart would leave without it.
  await agree();
  await until(() => dart().endTime);
  await pass(0.2);
  // One of the three escorts is used, which leaves 2/3.
  expect([textOf(screen, 'startBtn'), textOf(screen, 'escort')]).toEqual(['护送中...', '2/3']);
  expect(textOf(carts(screen)[0]!, 'playerName')).toBe(me.player.name);

  // its window goes with it
  tap(screen, 'startBtn');
  expect(textOf(await screenOf(UIID.UIStopCarView), 'screenTitle')).toBe('我的粮车');
  // Without ambushes on the way, the full reward can be expected below.
  stable(me.player).ambushes = [];
  // `ids` and `nums` are lists joined by "|" whose positions belong together; the first good
  // stands for the rest.
  const { ids, nums } = stable(me.player).cart!,
    before = me.player.owns(Number(ids.split('|')[0]));
  RedDotControl.interest.redOpew(redDotType.Escort);
  // Server and client keep separate clocks, and both must move on by the same journey: the
  // server's in seconds, the client's in milliseconds.
  serverClock.pass(WAY);
  clock.set(clock.now() + 1000 * WAY);
  await pass(1);
  expect(me.player.owns(Number(ids.split('|')[0]))).toBe(before + Number(nums.split('|')[0]));
  expect([textOf(screen, 'startBtn'), RedDotControl.interest.isLit(redDotType.Escort)]).toEqual([
    '开始护送',
    false,
  ]);
  // The window finds its cart missing from the new list and closes itself.
  await until(() => !uiManager.isOpenUI(UIID.UIStopCarView));
});

test('who is known well enough has his cart at home at once', async () => {
  profile(me.player).vip = 10;
  await me.given([10002], [1000]);
  const screen = await highway();
  // The cart is sent through the model, past the window that prepares it, so the screen has to be
  // told to ask again.
  dart().onBeginPvpDefendPlace();
  screen.get(DartView)!.ask();
  await until(() => dart().endTime);
  tap(screen, 'startBtn');
  tap(await screenOf(UIID.UIStopCarView), 'act');
  await agree();
  await until(() => textOf(screen, 'startBtn') === '开始护送' && !uiManager.isOpenUI(UIID.UIStopCarView));
  expect(stable(me.player).cart).toBe(null);
});

test('the carts wait while one is stopped, and the column sets out anew', async () => {
  const screen = await highway(),
    [first] = carts(screen) as [Node];
  tap(first, 'carriage');
  const detail = await screenOf(UIID.UIStopCarView),
    { x } = first;
  await pass(0.5);
  // Half a second has passed and the cart has not moved, while none of its two interceptions is
  // used.
  expect([first.x, textOf(detail, 'intercept')]).toEqual([x, '2/2']);
  tap(detail, 'act');
  await until(() => uiManager.isOpenUI(UIID.UIFightAnimeView));
  // The window has given way to the fight, and the cart's count went from 0 to 1.
  expect([uiManager.isOpenUI(UIID.UIStopCarView), dart().playDarList[0]!.robNum]).toEqual([false, 1]);
  uiManager.close(UIID.UIFightAnimeView);
  expect(textOf(screen, 'intercept')).toBe('4/5');
  await pass(1);
  expect(first.x).toBeGreaterThan(x);

  // Set by hand to the limit of 2, so the next tap ends in the message instead of a window.
  dart().playDarList[0]!.robNum = 2;
  tap(first, 'carriage');
  expect(toasts).toEqual(['已达到拦截最大数']);
  // how long that takes depends on how many are on the road
  const places: number[] = [];
  // The positions are sampled once a second for a minute, in which the column must pass completely
  // at least once.
  for (let second = 0; second < 60; second++) {
    await pass(1);
    places.push(first.x);
  }
  // A cart only moves right until the column restarts, so one smaller value proves the restart. At
  // index 0 the comparison with undefined is false and does no harm.
  expect(places.some((place, i) => place < places[i - 1]!)).toBe(true);
});
