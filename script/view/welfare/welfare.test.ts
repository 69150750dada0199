import { clock } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { clock as serverClock } from '../../../server/frame';
import { joinGame, screenOf, tap, textOf, until } from '../../../tools/local';
import { onlineRewards } from '../../data/activity/OnlineRewardsModel';
import { home } from '../../data/home/HomeModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../misc/enums';
import { TipsMgr } from '../../misc/TipsMgr';
import { UIID } from '../../misc/UIID';
import { pass } from '../../ui/testing';
import { uiManager } from '../../ui/UIManager';

const JADE = 10002,
  toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue(),
  isLit = (id: redDotType) => {
    const dot = RedDotControl.interest.getRedMessage(id);
    return dot && dot.vary;
  };
vi.spyOn(console, 'log').mockReturnValue();
vi.spyOn(console, 'warn').mockReturnValue();

let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  home();
  me = await joinGame();
  toast.mockClear();
});

test('a new master takes his gift, which stays until then', async () => {
  const gift = await screenOf(UIID.UICornerPackView);
  tap(gift, 'take');
  await pass(1);
  expect(uiManager.isOpenUI(UIID.UICornerPackView)).toBe(false);
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
});

test('today is signed once, in the welfare window', async () => {
  uiManager.close(UIID.UICornerPackView);
  const window = await screenOf(UIID.UIWelfare, ''),
    list = await until(() => window.find('SignInActivityView')?.find('list')),
    before = me.player.owns(JADE);
  await pass(0.3);
  expect(isLit(redDotType.DailyAttendance)).toBe(true);
  tap(list, 'grid');
  await pass(0.3);
  expect(me.player.owns(JADE)).toBe(before + 20);
  expect(isLit(redDotType.DailyAttendance)).toBe(false);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.3);
  tap(list, 'grid');
  expect(toast).toHaveBeenCalledWith('已签到');
});

test('a gift for staying can be taken as soon as its time has come', async () => {
  uiManager.close(UIID.UICornerPackView);
  const window = await screenOf(UIID.UIOnlineRewardsView, '');
  expect(textOf(window, 'state')).toBe('领取倒计时：');
  tap(window, 'btn');
  expect(toast.mock.calls[0]![0]).toContain('在线时长未到');
  clock.set(clock.now() + 60_000);
  serverClock.pass(60);
  await pass(0.5);
  expect(textOf(window, 'state')).toBe('有一份好礼可以领取');
  tap(window, 'btn');
  await pass(0.3);
  expect(onlineRewards().onlineRewardData!.receives.slice(0, 2)).toEqual([true, false]);
});
