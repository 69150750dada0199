/*
 * Checks when the gate lets a screen open and which toast it gives otherwise. A small set of rows
 * replaces the game's tables, and toasts are collected in a list instead of being shown. Before
 * each case the player, the activity, the payments and the clock are put back, so that a case may
 * change one of them in its setting.
 */
import { clock } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../config/ConfigManager';
import { ConfigConst } from '../config/GameConfig';
import { activityTimes } from '../data/home/activityTimes';
import { player } from '../data/player/PlayerInfoModel';
import { UIID } from '../names/UIID';
import { interfaceWhetherCanOpen } from './gate';
import { TipsMgr } from './TipsMgr';

/**
 * In seconds, as activityTimes has them; the clock takes milliseconds, hence the factor of 1000
 * wherever it is set.
 */
const NOW = 1_700_000_000;
/**
 * The defaults of -1 mean that neither VIP nor an activity has a say in the row.
 */
const row = (id: number, ui_id: string, player_level: number, vip_level = -1, activity_id = -1) => ({
  id,
  ui_id,
  player_level,
  vip_level,
  activity_id,
});
/**
 * The player has level 12 and VIP 1, so a level of 30 is too high and one of 10 is reached. Row 4
 * stays closed although VIP 1 exceeds its 0, since a level of -1 is looked at before VIP. Activity
 * 7 of row 8 has no times on purpose.
 */
const TABLES: Record<string, object[]> = {
  FunctionConfig: [
    row(1, 'UIMarket', 30),
    row(2, 'UIMarket', 1),
    row(3, 'UIMail', 30, 3),
    row(4, 'UIFriend', -1, 0),
    row(5, 'UITask', 99),
    row(6, 'UILotteryView', 10, -1, 6),
    row(7, 'UILuckLotteryView', 30, -1, 6),
    row(8, 'UIZeroDollarsBuy', 10, -1, 7),
    row(9, 'UIPayPrivilegeView', 1),
  ],
  PlayerLevelConfig: [{ id: 30, name: '县令' }],
};

let said: string[];
beforeEach(() => {
  said = [];
  vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => TABLES[table] as never);
  vi.spyOn(TipsMgr, 'showTips').mockImplementation(text => void said.push(text));
  activityTimes.set(6, {
    id: 6,
    startTime: NOW,
    endTime: NOW + 100,
    preShowTime: NOW,
    endShowTime: NOW + 100,
  });
  ConfigConst.pay = true;
  Object.assign(player().playerInfo, { playerLevel: 12, playerVipLevel: 1 });
  clock.set(NOW * 1000);
});

// The activity is shown from NOW up to, but not including, NOW + 100: one second before is too
// early, and NOW + 100 itself is over. An expected '' is a refusal without a toast.
test.each<[why: string, screen: UIID, open: boolean, words?: string, setting?: () => void]>([
  ['nothing rules it', UIID.UIRole, true],
  ['the first row rules it', UIID.UIMarket, false, '县令解锁'],
  ['level and VIP are short', UIID.UIMail, false, 'VIP3解锁或县令解锁'],
  ['VIP is enough', UIID.UIMail, true, undefined, () => (player().playerInfo.playerVipLevel = 3)],
  ['it is closed for good', UIID.UIFriend, false, ''],
  ['the level has no name', UIID.UITask, false, ''],
  ['its activity runs', UIID.UILotteryView, true],
  ['its activity is to come', UIID.UILotteryView, false, '活动未开启', () => clock.set((NOW - 1) * 1000)],
  ['its activity is over', UIID.UILotteryView, false, '活动已结束', () => clock.set((NOW + 100) * 1000)],
  ['its activity needs a level', UIID.UILuckLotteryView, false, '县令解锁'],
  ['its activity is not listed, the level counts', UIID.UIZeroDollarsBuy, true],
  ['payments are on', UIID.UIPayPrivilegeView, true],
  ['payments are off', UIID.UIPayPrivilegeView, false, '', () => (ConfigConst.pay = false)],
])('%s', (_, screen, open, words, setting) => {
  setting?.();
  expect(interfaceWhetherCanOpen(screen)).toBe(open);
  expect(said.join()).toBe(words ?? '');
});
test('a screen that belongs to several functions is ruled by the one that opens it', () => {
  // Function 2 asks for level 1 only. Function 5 doesn't name UIMarket, so no row is found and
  // nothing forbids the screen.
  expect([interfaceWhetherCanOpen(UIID.UIMarket, 2), interfaceWhetherCanOpen(UIID.UIMarket, 5)]).toEqual([
    true,
    true,
  ]);
});
