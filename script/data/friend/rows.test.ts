/*
 * Checks how the friend lists word an absence and how they order their rows.
 */
import { expect, test } from 'vitest';
import { PlayerInfoVo } from '../player/PlayerInfoVo';
import { awayText, byPower, byPresence, type FriendRow } from './rows';

const HOUR = 3600;
// The cases sit at the edges: anything below two minutes, even a negative time, reads as one
// minute, 24.5 hours still counts as 24 hours, and days stop at 7.
test.each([
  [-5, '1分钟前'],
  [30, '1分钟前'],
  [59 * 60, '59分钟前'],
  [1.5 * HOUR, '1小时前'],
  [24.5 * HOUR, '24小时前'],
  [25 * HOUR, '1天前'],
  [30 * 24 * HOUR, '7天前'],
])('who left %d seconds ago was here %s', (seconds, text) => expect(awayText(seconds)).toBe(text));

test('who is here comes first, then who left last; blocked players by their strength alone', () => {
  // combat is text: compared as strings, '99' would beat '100', so these values prove that it is
  // compared as a number.
  const row = (name: string, combat: string, offTimes: number): FriendRow => ({
      playerInformation: Object.assign(new PlayerInfoVo(), { name, combat }),
      online: !offTimes,
      offTimes,
    }),
    rows = [row('早走', '900', 9), row('弱', '99', 0), row('晚走', '10', 10), row('强', '100', 0)],
    names = (order: typeof byPower) => [...rows].sort(order).map(one => one.playerInformation.name);
  expect(names(byPresence)).toEqual(['强', '弱', '晚走', '早走']);
  expect(names(byPower)).toEqual(['强', '弱', '早走', '晚走']);
});
