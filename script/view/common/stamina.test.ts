/*
 * Plays through the stamina purchase window against a local server whose shop entry is backed by
 * two variables. `stamina` collects what the server hands out, and `most` is the daily limit it
 * reports. Each test sets `most`, joins with a known amount of jade, moves the count with the
 * window's buttons, and then compares the texts, the jade left and the stamina gained.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sells, tierPrice } from '../../../server/counts';
import { joinGame, openScreen, screenOf, tap, textOf } from '../../../tools/local';
import { TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { pass } from '../../screens/testing';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';

const JADE = 10002;
let stamina = 0,
  most = 5;
// The limit is passed as a function, so a test can change `most` after this registration.
sells(TiliType.Arena, {
  coin: JADE,
  price: tierPrice(TiliType.Arena),
  most: () => most,
  add: (_player, count) => (stamina += count),
});
// Only `stamina` starts anew here; `most` keeps its last value, so each test sets its own.
beforeEach(() => {
  vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
  stamina = 0;
});

test('what the window asks for is what the server takes, also across the tiers of a day', async () => {
  most = 6;
  const me = await joinGame();
  await me.own(JADE, 1000);
  const shop = await openScreen(UIID.UIBuyPhysicalStrength, TiliType.Arena),
    press = (...names: string[]) => names.forEach(name => tap(shop, name)),
    shown = () => ['count', 'price'].map(name => textOf(shop, name));
  expect([...shown(), textOf(shop, 'remainder')]).toEqual(['1', '20', '今日可购买6次']);
  press('plus', 'plus');
  // two of the first tier, and one of the second, which adds its own price
  expect(shown()).toEqual(['3', '80']);
  // Three pieces cost 20 + 20 + 40 = 80, which leaves 1000 - 80 = 920 jade.
  press('ok');
  await pass(0.5);
  expect([stamina, me.player.owns(JADE), uiManager.isOpenUI(UIID.UIBuyPhysicalStrength)]).toEqual([
    3,
    920,
    false,
  ]);

  const again = await openScreen(UIID.UIBuyPhysicalStrength, TiliType.Arena);
  // Three of six are left. The tiers go on from the pieces already bought, so these cost 160, not
  // 80 again.
  tap(again, 'most');
  expect([textOf(again, 'count'), textOf(again, 'price')]).toEqual(['3', '160']);
  tap(again, 'ok');
  await pass(0.5);
  expect([stamina, me.player.owns(JADE)]).toEqual([6, 760]);
});

test('none is bought of nothing, and who has too little is led to more', async () => {
  // A limit of -1 is shown as unlimited.
  most = -1;
  const me = await joinGame();
  await me.own(JADE, 30);
  const shop = await openScreen(UIID.UIBuyPhysicalStrength, TiliType.Arena);
  expect(textOf(shop, 'remainder')).toBe('今日可购买无数次');
  tap(shop, 'plus');
  // Two pieces cost 40 and only 30 is owned, so a dialog opens and no stamina arrives.
  tap(shop, 'ok');
  const offer = await screenOf(UIID.UITipsBase);
  expect([stamina, textOf(offer, 'text')]).toEqual([0, expect.stringContaining('仙玉不足')]);
  uiManager.close(UIID.UITipsBase);
  await pass(0.5);
  // One more minus than needed shows that the count stops at 0; confirming 0 just closes the
  // window.
  tap(shop, 'least');
  tap(shop, 'minus');
  tap(shop, 'minus');
  expect([textOf(shop, 'count'), textOf(shop, 'price')]).toEqual(['0', '0']);
  tap(shop, 'ok');
  await pass(0.5);
  expect([stamina, uiManager.isOpenUI(UIID.UIBuyPhysicalStrength)]).toEqual([0, false]);
});
