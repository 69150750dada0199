/*
 * Plays the treasury as a visitor: a tap must credit goldNum times rate coins, and a tap beyond
 * the daily allowance is refused.
 */
import { TREASURY_TAPS } from '@content/economy';
import { BuildingClickBuildingVaultOkPro, BuildingClickBuildingVaultPro } from '@script/proto/building';
import { expect, it } from 'vitest';
import { COINS, clock } from './frame';
import { enterGame } from './testing';

it('pays for each tap, until the taps of the day are used up', () => {
  const me = enterGame(),
    tap = () => me.ask(BuildingClickBuildingVaultPro, {}, BuildingClickBuildingVaultOkPro);
  const before = me.player.owns(COINS),
    { clickNum, goldNum, rate } = tap();
  expect(clickNum).toBe(TREASURY_TAPS - 1);
  expect(me.player.owns(COINS)).toBe(before + goldNum * rate);

  for (let left = clickNum; left; left--) tap();
  expect(tap).toThrow('领取次数不足');
  // Midnight at +08:00 begins the next day, so the daily part is full again.
  clock.set('2024-05-02T00:00+08:00');
  expect(tap().clickNum).toBe(TREASURY_TAPS - 1);
});
