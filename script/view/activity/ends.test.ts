// What a player sees whose window is open when its activity ends at midnight.
import { clock } from '@engine';
import { expect, it } from 'vitest';
import { profile } from '../../../server/frame';
import { joinGame, openScreen, tap, textOf, toasts, until } from '../../../tools/local';
import { home } from '../../data/home/HomeModel';
import { ActId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { SystemShakeHandsPro } from '../../proto/system';
import { pass } from '../../screens/testing';
import { uiManager } from '../../screens/UIManager';

const FOUNDED = '2030-04-01T12:00+08:00';

/** he opens a window late on a day, and looks at it until that has passed; tells what he reads meanwhile */
async function lookOn(day: string, window: UIID, page: string, button?: string) {
  // The midnight that closes the day: for 2030-04-24 it is 2030-04-25T00:00+08:00.
  const midnight = Date.parse(`${day}T00:00+08:00`) + 86_400_000;
  home();
  await joinGame(FOUNDED, player => void (profile(player).level = 20));
  const passTo = async (moment: number) => {
    // The clock moves first, so that the handshake and the step after it already run at the new
    // time.
    clock.set(moment);
    send(SystemShakeHandsPro, { code: 0 });
    await pass(1);
  };
  // Ten minutes before midnight the activity is still on, so its window can be opened.
  await passTo(midnight - 600_000);
  const node = await openScreen(window, page);
  // The panel arrives some time after the window, and a button inside it can't be tapped earlier.
  if (window === UIID.UIActivityMainView) await until(() => node.find('panels')!.children.length > 1);
  if (button) {
    await until(() => node.find(button)?.shown);
    tap(node, button);
    // Ensures that a second screen lies on top before the day ends.
    await until(() => uiManager.openScreens.length > 1);
  }
  // Ten seconds past midnight, with the window still open.
  await passTo(midnight + 10_000);
  return node;
}

// Each row holds a name, the activity's last day, its window and page, the button to tap and the
// window which that opens. A page of the main view is the group's digit followed by the activity's
// number.
it.each([
  ['the vault', '2030-04-24', UIID.UILuckLotteryView, '', 'btn_convert', UIID.UILuckLotteryShop],
  [
    'a battle pass',
    '2030-05-31',
    UIID.UIMarchingOrderView,
    `${ActId.marchingOrder1}`,
    'buyLevels',
    UIID.UIBuyGradeView,
  ],
  [
    'the only page of its window',
    '2030-04-14',
    UIID.UIActivityMainView,
    `4${ActId.zjd}`,
    'btn_get',
    UIID.UIGetEggsPanel,
  ],
])('%s goes with its activity, and what was opened from it', async (_, day, window, page, button, above) => {
  await lookOn(day, window, page, button);
  // The whole list is compared, so the message must come exactly once although two windows close.
  expect(toasts).toEqual(['活动已结束']);
  await until(() => !uiManager.isOpenUI(window) && !uiManager.isOpenUI(above));
});
it('turns to another page of its window, where there is one', async () => {
  const node = await lookOn('2030-04-08', UIID.UIActivityMainView, `7${ActId.loginWeekend}`);
  expect(toasts).toEqual(['活动已结束']);
  await until(() => node.find('mealTime')?.shown);
});
it('stays for the next month', async () => {
  const node = await lookOn('2030-04-30', UIID.UIActivityMainView, `3${ActId.MonthGift}`);
  expect(toasts).toEqual([]);
  // At ten seconds into 1 May, the end of that month is 30 days, 23 hours and 59 minutes away; the
  // seconds are left open.
  expect(textOf(node, 'left')).toMatch(/^活动截止时间：30天23:59:/);
});
