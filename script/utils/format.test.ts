import { expect, test } from 'vitest';
import { currencyConvert, getObjByStr, numberConvertToUppercase, replaceStrBySign } from './format';
import { getColor, getGeneralsWill, getWeaponQualityIcon, getWeaponStarLevel } from './names';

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
  expect(currencyConvert(amount)).toBe(text);
});

test('numbers up to 99 have Chinese numerals', () => {
  const numerals = [0, 7, 10, 11, 20, 21, 99, 100].map(numberConvertToUppercase);
  expect(numerals).toEqual(['零', '七', '十', '十一', '二十', '二十一', '九十九', '']);
});

test('values go into the places of a text as they are', () => {
  expect(replaceStrBySign('{0}/{0} {1}', ['a'])).toBe('a/{0} {1}');
  expect(replaceStrBySign('{0}: {1}', ['$&', 0])).toBe('$&: 0');
});

test('a query keeps the order and the values of its record', () => {
  const record = { pkg_id: '1001', game_id: 'a&b c', v_id: '1.0.0' };
  expect(getObjByStr(record)).toBe('pkg_id=1001&game_id=a&b c&v_id=1.0.0');
});

test('qualities, camps and kinds have names; other numbers have none', () => {
  expect([1, 6, 7, 0].map(getColor)).toEqual(['#afafaf', '#f64260', '', '']);
  expect([1, 2, 6].map(getGeneralsWill)).toEqual(['', '偏将', '帝将']);
  expect([0, 5].map(getWeaponStarLevel)).toEqual(['零', '五']);
  expect([6, 7].map(getWeaponQualityIcon)).toEqual([
    'images/treasure/quality/wq_wm',
    'images/treasure/quality/',
  ]);
});
