/*
 * Checks the payment switch for combinations of host, device and iOS setting, starting from the
 * default configuration.
 */
import { expect, test, vi } from 'vitest';
import { ConfigConst, ConfigVerConst } from './GameConfig';
import { SwitchManager } from './SwitchManager';

test('payments are off until the configuration allows them, and need a second switch in the host on iOS', () => {
  expect([SwitchManager.isGuide, SwitchManager.isPay, SwitchManager.isMiniGames]).toEqual([
    true,
    false,
    false,
  ]);

  ConfigConst.pay = true;
  // The host none stands for an ordinary browser, since no code looks for a global of that name.
  const cases: [host: string, device: string, iosPay: boolean, isPay: boolean][] = [
    ['wx', 'iPhone', false, false],
    ['wx', 'iPhone', true, true],
    ['wx', 'Android', false, true],
    ['qg', 'iPhone', false, true],
    ['none', 'iPhone', false, true],
  ];
  for (const [host, userAgent, iosPay, isPay] of cases) {
    vi.stubGlobal(host, {});
    vi.stubGlobal('navigator', { userAgent });
    ConfigVerConst.iosPay = iosPay;
    expect(SwitchManager.isPay, `${host} ${userAgent} ${iosPay}`).toBe(isPay);
    expect(SwitchManager.isMiniGames).toBe(host !== 'none');
    // Hosts are detected by the mere presence of a global, so a leftover wx would spoil the next
    // case.
    vi.unstubAllGlobals();
  }
});
