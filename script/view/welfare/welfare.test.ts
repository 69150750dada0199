/*
 * Plays through the welfare and activity screens as a player would, against a local server: each
 * test joins the game, opens a screen, taps nodes by name and compares texts, toasts and the goods
 * that the server holds. Waiting is explicit, with `pass` for time and `until` or `screenOf` for
 * something to appear. Tests that depend on the date move the clocks themselves.
 */
import { clock, EditBox, Label, List, type Node } from '@engine';
import { TabGroup } from '@kit';
import { beforeEach, expect, test } from 'vitest';
import { clock as serverClock } from '../../../server/frame';
import { joinGame, openScreen, screenOf, tap, textOf, toasts, until } from '../../../tools/local';
import { onlineRewards } from '../../data/activity/OnlineRewardsModel';
import { home } from '../../data/home/HomeModel';
import { activitySwitches, functionSwitches } from '../../data/home/switches';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { ActId, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { SystemShakeHandsPro } from '../../proto/system';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

const JADE = 10002,
  DRAWS = 70002,
  isLit = (id: redDotType) => {
    // A dot that does not exist gives no boolean, so `toBe(false)` also proves that the dot is
    // there.
    const dot = RedDotControl.interest.getRedMessage(id);
    return dot && dot.vary;
  };

let me: Awaited<ReturnType<typeof joinGame>>;
beforeEach(async () => {
  home();
  me = await joinGame();
});

test('a new master takes his gift, which stays until then', async () => {
  const gift = await openScreen(UIID.UICornerPackView);
  tap(gift, 'take');
  await pass(1);
  expect(uiManager.isOpenUI(UIID.UICornerPackView)).toBe(false);
  expect(uiManager.isOpenUI(UIID.UIRewardTip)).toBe(false);
});

test('today is signed once, in the welfare window', async () => {
  const window = await openScreen(UIID.UIWelfare),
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
  // The day is finished by now, so the cell itself answers with a toast and sends no claim.
  tap(list, 'grid');
  expect(toasts).toContain('已签到');

  tap(await openScreen(UIID.UISetting), 'giftBag');
  const codes = await screenOf(UIID.UIGiftBag);
  codes.find('editBox')!.get(EditBox)!.text = '云岭有雪';
  tap(codes, 'get');
  await screenOf(UIID.UIRewardTip);
  expect(me.player.owns(DRAWS)).toBe(5 + 3);
});

test('a page that opens later stands in the strip, and says so', async () => {
  // The switch may stand in either table; the one for activities is tried first.
  const SEVEN_DAYS = 31,
    switches = activitySwitches.get(SEVEN_DAYS) ?? functionSwitches.get(SEVEN_DAYS)!;
  switches.IsUnlock = false;
  const window = await openScreen(UIID.UIWelfare),
    strip = window.find('strip')!.get(List)!;
  await until(() => window.find('SignInActivityView'));
  tap(strip.cellAt(1)!);
  // The tap on the locked tab must leave the selection at the first one.
  expect([strip.selectedId, toasts.at(-1)]).toEqual([0, '功能未开启']);
  // The switch is an object shared through its table, so it is opened again for the tests that
  // follow.
  switches.IsUnlock = true;
});

test('a missed day is made up for as often as the level of VIP allows, and the prompt knows how often that was', async () => {
  // The client's clock counts milliseconds: this is three days ahead.
  clock.set(clock.now() + 3 * 86_400_000);
  const window = await openScreen(UIID.UIWelfare),
    panel = await until(() => window.find('SignInActivityView')),
    repair = async () => {
      tap(panel, 'repair');
      return screenOf(UIID.UIRetroactiveHint);
    };
  await pass(0.3);
  // Today's signing takes the first day of the round, so the second is the one that the prompt
  // offers to make up for.
  tap(panel.find('list')!, 'grid');
  await pass(0.5);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  const prompt = await repair();
  // Zero of one: nothing is made up for yet, and this player may do it once.
  expect([textOf(prompt, 'question'), textOf(prompt, 'lab_num')]).toEqual([
    '补签第2天，领取当日奖励？',
    '本轮已补签0/1次',
  ]);
  tap(prompt, 'confirm');
  await pass(0.5);
  uiManager.close(UIID.UIRewardTip);
  await pass(0.5);
  // The prompt is opened anew and must count the first repair: with one of one used, the confirm
  // button is gone and only the way to a higher level is left.
  const second = await repair();
  expect([textOf(second, 'question'), second.find('confirm')!.active]).toEqual(['本轮补签次数已用完', false]);
  tap(second, 'raise');
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIPayPrivilegeView)).toBe(true);
});

test('a gift for staying can be taken as soon as its time has come', async () => {
  const window = await openScreen(UIID.UIOnlineRewardsView);
  expect(textOf(window, 'state')).toBe('领取倒计时：');
  tap(window, 'btn');
  expect(toasts[0]).toContain('在线时长未到');
  // Both clocks move by one minute, the client's in milliseconds and the server's in seconds.
  // Moving one alone would let the two sides disagree about the time online.
  clock.set(clock.now() + 60_000);
  serverClock.pass(60);
  await pass(0.5);
  expect(textOf(window, 'state')).toBe('有一份好礼可以领取');
  tap(window, 'btn');
  await pass(0.3);
  // One tap takes one gift; the second place stays open.
  expect(onlineRewards().onlineRewardData!.receives.slice(0, 2)).toEqual([true, false]);
});

test('the long weekend has a tab and a gift on its days only', async () => {
  const goTo = async (day: string) => {
      // Client and server are both set to noon in China, so they agree on the day whatever the
      // time zone of the machine.
      clock.set(`${day}T12:00+08:00`);
      serverClock.set(`${day}T12:00+08:00`);
      await me.given(JADE, 1);
      return openScreen(UIID.UIActivityMainView, '728');
    },
    titles = (window: Node) =>
      window
        .find('strip')!
        .allBelow(Label)
        .map(({ text }) => text);
  me.rise(2);
  const friday = await goTo('2030-05-03');
  expect(titles(friday)).toContain('三餐有时');
  expect(titles(friday)).not.toContain('周末登录');
  uiManager.close(UIID.UIActivityMainView);

  const saturday = await goTo('2030-05-04'),
    panel = await until(() => saturday.find('loginWeekend')),
    before = me.player.owns(JADE);
  await pass(0.3);
  expect(titles(saturday)).toContain('周末登录');
  tap(panel, 'receiveBtn');
  await pass(0.3);
  // `goTo` gave its one jade before `before` was read, so the whole rise of 100 is the weekend's
  // gift.
  expect(me.player.owns(JADE)).toBe(before + 100);
  expect(panel.find('receiveBtn')!.active).toBe(false);

  // the night passes before the open window
  await goTo('2030-05-05');
  send(SystemShakeHandsPro, { code: 0 });
  await pass(0.5);
  // Tab 1 is Sunday. The panel has turned to it by itself, and the button is back although
  // Saturday's gift was taken.
  expect([panel.find('tgTab')!.get(TabGroup)!.value, panel.find('receiveBtn')!.active]).toEqual([1, true]);
});

test('what is going on is shown in its order, page by page', async () => {
  const [CARNIVAL, VAULT] = [223, 40];
  // The carnival is entered first, yet the vault is expected on the first page: the order does not
  // come from the order of entry.
  for (const [id, actId] of [
    [CARNIVAL, ActId.qdhd],
    [VAULT, ActId.LuckDrawCard],
  ] as const)
    home().ActivityOnOff.set(id, { actId, actShowType: 0, IsShow: true, IsUnlock: true });
  const preview = await openScreen(UIID.UIActivityPreview),
    pages = preview.find('pages')!.get(List)!;
  expect(pages.count).toBe(2);
  expect(textOf(pages.cellAt(0)!, 'title')).toBe('上古秘库');
  // The second page is in front when the vault closes, so the list has to cope with losing a page
  // before the shown one.
  pages.turn(1);
  home().OnOrOffActivity(2, VAULT);
  expect([pages.count, textOf(pages.cellAt(0)!, 'title')]).toEqual([1, '七日盛典']);
  tap(pages.cellAt(0)!, 'cross');
  await pass(0.5);
  expect(uiManager.isOpenUI(UIID.UIActivityPreview)).toBe(false);
});
