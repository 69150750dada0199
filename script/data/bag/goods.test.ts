/*
 * Checks the UtilIns functions for rewards, prices and shortages against a few table rows of its
 * own, so the numbers below don't depend on the real tables. Each test starts with 100 of 10001,
 * 30 jade, no premium jade and 7 books. Windows and toasts are spied on rather than shown, and the
 * recorded calls tell where a shortage leads the player.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { ConfigConst } from '../../config/GameConfig';
import { UtilIns } from '../../given/UtilIns';
import { Checkbox, ActId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { FakeServer } from '../../network/FakeServer';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { activityTimes } from '../home/activityTimes';
import { player } from '../player/PlayerInfoModel';
import { bag } from './BagModel';
import { ccy } from './CCYModel';

const JADE = 10002,
  PREMIUM = 10014,
  BOOK = 70008;
const tables: Record<string, object[]> = {
  ShopItemConfig: [
    { id: 10001, type: 1 },
    { id: JADE, type: 1 },
    { id: PREMIUM, type: 1 },
    { id: BOOK, type: 7 },
  ],
  StringConfig: [{ id: 30, text: '仙玉不足，是否前往充值？' }],
  ShopConfig: [{ id: 5, coin_item_id: 10001, price_num: 40 }],
};

const open = vi.spyOn(uiManager, 'open').mockReturnValue();
const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
// A table that isn't listed above gives undefined.
vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => tables[table] as never);

/**
 * Sets totals, so a second call replaces the first; with 0 books the item leaves the bag.
 */
function own(coins: number, jade: number, premium: number, books: number) {
  ccy().initCCY([10001, JADE, PREMIUM], [coins, jade, premium]);
  bag().refreshItems([1], [BOOK], [books], ['']);
}
beforeEach(() => {
  player().playerInfo.states = [];
  ConfigConst.pay = true;
  activityTimes.clear();
  own(100, 30, 0, 7);
});

test('rewards follow their ids, with what parallel lists say about each', () => {
  expect(UtilIns.getRewards('10001|70008', '0|3')).toMatchObject([
    { base: { id: 10001 }, count: 0 },
    { base: { id: BOOK }, count: 3 },
  ]);
  expect(UtilIns.getRewards('70008', '1', [42], [12.5])).toMatchObject([
    { treasureId: 42, extraPercent: 12.5 },
  ]);
  expect([UtilIns.getRewards('', '5'), UtilIns.getRewards('10001', '')]).toEqual([[], []]);
});

test('what the player owns is counted with the currencies, else in the bag', () => {
  expect([10001, BOOK, 99].map(UtilIns.getGood)).toEqual([100, 7, 0]);
  // Here 0 asks for the owned amount, whereas getRewards above keeps a count of 0.
  expect(UtilIns.getReward(10001, 0)).toMatchObject({ count: 100 });
  expect(UtilIns.getReward(BOOK)).toMatchObject({ count: 7 });
  expect(UtilIns.getReward(BOOK, '2')).toMatchObject({ count: 2 });
  expect(UtilIns.getReward(0)).toBeUndefined();
  expect(UtilIns.getCount('70008|10001|99')).toEqual([7, 100, 0]);
});

// One amount for two ids fails because the lengths differ, however much is owned.
test.each([
  ['10001|70008', '100|7', true],
  ['10001|70008', '100|8', false],
  ['10001|70008', '100', false],
  ['10001', '', false],
  ['', '', false],
])('of %s the player owns %s: %s', (ids, amounts, isEnough) => {
  expect(UtilIns.isItemEnough(ids, amounts)).toBe(isEnough);
});

test('a purchase of several costs several times the price', () => {
  // At 40 each, two cost 80 of the 100 coins, but three would take 120.
  expect([1, 2, 3].map(count => UtilIns.isCCYEnoughToBuy(5, count))).toEqual([true, true, false]);
});

test('what is short leads to where it comes from', () => {
  expect([UtilIns.hasGood(BOOK, 7), UtilIns.hasGood(BOOK, 0), UtilIns.hasGood(BOOK, 8, false)]).toEqual([
    true,
    true,
    false,
  ]);
  expect(open).not.toHaveBeenCalled();
  // A need of -1, or none at all, is not met even with 7 owned, and the window gets 0 as
  // needcount.
  for (const need of [8, -1, undefined]) {
    expect(UtilIns.hasGood(BOOK, need)).toBe(false);
    expect(open.mock.lastCall!.slice(0, 2)).toMatchObject([
      UIID.UIUseItemTip,
      { count: 7, needcount: need === 8 ? 8 : 0 },
    ]);
  }
});

test('missing jade is bought with premium jade, offered, or sold', () => {
  own(0, 30, 80, 0);
  // 100 - 30 leaves a gap of 70, which the 80 premium jade cover, so the exchange is offered.
  expect(UtilIns.hasGood(JADE, 100, false)).toBe(false);
  expect(open).toHaveBeenLastCalledWith(UIID.UIDeficiencyView, { gap: 70 });

  // With this state set the trade is sent at once: the count of opened windows stays at one. The
  // result is still false, as the jade has only been asked for.
  player().playerInfo.states = [Checkbox.isAutoExchange];
  const server = new FakeServer();
  expect(UtilIns.hasGood(JADE, 100)).toBe(false);
  expect(open).toHaveBeenCalledOnce();
  expect(server.heard).toMatchObject([{ ClsName: 'TradeBuySingleItemPro', itemId: JADE, itemNum: 70 }]);

  // 50 premium jade don't cover the gap of 70, so a question about topping up comes instead; its
  // funcL opens the pay window.
  own(0, 30, 50, 0);
  expect(UtilIns.hasGood(JADE, 100)).toBe(false);
  const [asked, question] = open.mock.lastCall!;
  expect([asked, question]).toMatchObject([UIID.UITipsBase, { text: '仙玉不足，是否前往充值？' }]);
  (question as { funcL: () => void }).funcL();
  expect(open.mock.lastCall!.slice(0, 2)).toEqual([UIID.UIPayPrivilegeView, { type: 0 }]);
});

test.each([
  [true, 0, true, UIID.UIfirstTopUp],
  [true, 6, true, UIID.UIPayPrivilegeView],
  [true, 0, false, UIID.UIPayPrivilegeView],
  [false, 0, true, UIID.UIUseItemTip],
])('payments %s, %s paid, first top-up listed %s', (pay, paid, isListed, screen) => {
  ConfigConst.pay = pay;
  player().realRechargeNum = paid;
  // beforeEach has emptied the map, so a row that isn't listed finds no first top-up.
  if (isListed) activityTimes.set(ActId.FirstCharge, {} as never);
  UtilIns.goPayView();
  expect(open.mock.lastCall![0]).toBe(screen);
});

test('an item may ask for a level of the player, and a toast says so', () => {
  Object.assign(player().playerInfo, { playerLevel: 30, playerVipLevel: 2 });
  // Levels 30 and 2 meet their own bounds. Just the two levels that are too high raise a toast;
  // the last two conditions fail silently.
  const conditions = ['useLevel=30', 'useLevel=31', 'useVipLevel=2', 'useVipLevel=3', 'time=3600', ''];
  expect(conditions.map(UtilIns.isEstablish)).toEqual([true, false, true, false, false, false]);
  expect(toast.mock.calls).toEqual([['角色等级不足！'], ['角色VIP级不足！']]);
});
