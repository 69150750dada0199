/*
 * Checks which texts pass as names of people and sects, and how what players write is tidied:
 * unseen signs go, line breaks shrink to the lines allowed, and emojis stay whole.
 */
import { expect, it } from 'vitest';
import { isPersonName, isSectName, written } from './names';

it.each([
  ['  早起上香  ', '早起上香'],
  ['一\n\n二\r\n三\t四', '一 二 三 四'],
  ['\u202e倒着走\u200b', '倒着走'],
  ['辛苦了❤️👨‍👩‍👧', '辛苦了❤️👨‍👩‍👧'],
  ['\u0007\n\u3164 \u2800', ''],
])('makes of what a player writes, %j, what others can read', (typed, read) => {
  expect(written(typed)).toBe(read);
});
it('leaves a notice the lines for which there is room', () => {
  expect(written('一\n二\n三\n四', 3)).toBe('一\n二\n三 四');
});

it.each(['\u3164\u3164', '云\u115f', '云\u200b'])('lets nobody hide behind the name %j', name => {
  expect([isPersonName(name), isSectName(name + '宗')]).toEqual([false, false]);
});
it('takes other names as they are', () => {
  expect(['云中鹤', 'Leo', '阿·青'].map(isPersonName)).toEqual([true, true, true]);
  // A space is allowed inside the stem of a sect, unlike in a person's name.
  expect(isSectName('云 岭宗')).toBe(true);
});
