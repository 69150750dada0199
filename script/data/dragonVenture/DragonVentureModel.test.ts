/*
 * Runs the mine windows against a mocked table row and a clock set by hand, checking openness and
 * the minutes left.
 */
import { clock } from '@engine';
import { expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { mines } from './DragonVentureModel';

const row = { id: 6, value1: '12:00-14:00', value2: '19:00-21:00', value3: '21:30-24:00' };
vi.spyOn(ConfigManager, 'getConfig').mockReturnValue([row] as never);

// At 21:10 the second window is over and the third starts at 21:30, hence 20 minutes; 23:00 counts
// to 24:00.
test.each([
  ['00:00', false, 12 * 60],
  ['12:00', true, 120],
  ['13:59', true, 1],
  ['14:00', false, 5 * 60],
  ['21:10', false, 20],
  ['23:00', true, 60],
])('at %s the mines are open: %s, for so many minutes', (time, isOpen, minutes) => {
  vi.spyOn(clock, 'zone').mockReturnValue(-5 * 60);
  clock.set(`2024-05-01T${time}+08:00`);
  expect([mines().isOccupyMineField, mines().beginningOrEndTime / 60_000]).toEqual([isOpen, minutes]);
});
