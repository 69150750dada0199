/*
 * Pins down how amounts, numerals, decimals, templates and names are written, mostly as pairs of
 * input and expected text. Several functions are handed to `map` or `filter` by themselves, so
 * they have to work without `UtilIns` as their receiver.
 */
import { expect, test } from 'vitest';
import { get_template_string } from '../given/tool';
import { UtilIns } from '../given/UtilIns';

// Below 100000, and for negative amounts, all digits stay. Exact multiples of a unit have no
// decimal, others have one, with halves rounded up: 103500 is 10.35万 and becomes 10.4万. The unit
// is chosen before rounding, hence 10000.0万 for 99999999. Beyond 京 there is no larger unit.
test.each([
  [undefined, '0'],
  [0, '0'],
  ['99999', '99999'],
  [-500000, '-500000'],
  [100000, '10万'],
  [100001, '10.0万'],
  [103500, '10.4万'],
  [122500, '12.3万'],
  [99999999, '10000.0万'],
  [150000000, '1.5亿'],
  [345678901234, '3456.8亿'],
  [2.5e13, '25兆'],
  [2.5e16, '2.5京'],
  [1e20, '10000京'],
])('the amount %s is written %s', (amount, text) => {
  expect(UtilIns.currencyConvert(amount)).toBe(text);
});

test('numbers up to 99 have Chinese numerals', () => {
  // Ten is 十 without a leading 一, and round tens have no 零 at their end.
  const numerals = [0, 7, 10, 11, 20, 21, 99, 100].map(UtilIns.numberConvertToUppercase);
  expect(numerals).toEqual(['零', '七', '十', '十一', '二十', '二十一', '九十九', '']);
});

test('decimals are cut and filled up', () => {
  // 3.14159 gives 3.1415, where rounding would give 3.1416. What is no number gives false instead
  // of a text.
  expect([UtilIns.toDecimal(3.14159, 4), UtilIns.toDecimal('2', 4), UtilIns.toDecimal('two', 1)]).toEqual([
    '3.1415',
    '2.0000',
    false,
  ]);
});

test('values go into the places of a text as they are', () => {
  // One value fills only the first place with its number, and a place without a value stays as it
  // is.
  expect(UtilIns.replaceStrBySign('{0}/{0} {1}', ['a'])).toBe('a/{0} {1}');
  // `$&` has a meaning in replacement strings of `replace`, so the value must go in through a
  // function.
  expect(UtilIns.replaceStrBySign('{0}: {1}', ['$&', 0])).toBe('$&: 0');
  // Unlike the function above, this one fills every place that has the same number.
  expect(get_template_string('{0} {0} {1} {2}', 'a$1', 0)).toBe('a$1 a$1 0 {2}');
});

test('a text is shortened where a label ends', () => {
  // A Chinese character counts 2 and a Latin letter 1. The character that reaches the width is
  // still taken whole: for 5, 回气 is 4 and 丹 makes it 6. The full text measures 10, so it gets no
  // dots there.
  const shorten = (width: number) => UtilIns.getStrByLen('回气丹ab丸', width);
  expect([4, 5, 7, 10, 99].map(shorten)).toEqual([
    '回气...',
    '回气丹...',
    '回气丹a...',
    '回气丹ab丸',
    '回气丹ab丸',
  ]);
});

test('negative nothing is no number', () => {
  const texts = ['12', '1.5', '-0.5', '-3', '-0', '-0.0', '1.', '.5', '+1', '1e3', ''];
  expect(texts.filter(UtilIns.strIsNum)).toEqual(['12', '1.5', '-0.5', '-3']);
});

test('a query keeps the order and the values of its record', () => {
  const record = { pkg_id: '1001', game_id: 'a&b c', v_id: '1.0.0' };
  expect(UtilIns.getObjByStr(record)).toBe('pkg_id=1001&game_id=a&b c&v_id=1.0.0');
});

test('qualities, camps and kinds have names; other numbers have none', () => {
  const { getColor, getGeneralsWill, getWeaponStarLevel, getWeaponQualityIcon, getQualityType } = UtilIns;
  expect([1, 6, 7, 0].map(getColor)).toEqual(['#afafaf', '#f64260', '', '']);
  expect([1, 2, 6].map(getGeneralsWill)).toEqual(['', '偏将', '帝将']);
  expect([0, 5].map(getWeaponStarLevel)).toEqual(['零', '五']);
  // An unknown quality still gives the folder, only without a picture's name.
  expect([6, 7].map(getWeaponQualityIcon)).toEqual([
    'images/treasure/quality/wq_wm',
    'images/treasure/quality/',
  ]);
  expect([121, 1].map(getQualityType)).toEqual([4, undefined]);
});

test('a copy shares no record and no list with what it was made from', () => {
  const first = { list: [1, { deep: true }], none: null },
    copy = UtilIns.deepClone(first);
  expect(copy).toEqual(first);
  // Equal content would also hold for a shared record, so identity is checked inside the list, one
  // level further down.
  expect(copy.list[1]).not.toBe(first.list[1]);
});

test('elements drawn by chance come once each', () => {
  // Drawing four of four makes the result independent of chance once it is sorted; a repeated
  // element would push another one out.
  const drawn = UtilIns.getNoRepeatFromList(4, ['a', 'b', 'c', 'd']);
  expect(drawn.toSorted()).toEqual(['a', 'b', 'c', 'd']);
});
