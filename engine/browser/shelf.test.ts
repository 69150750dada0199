import type { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Shelf } from './shelf';

const texture = (pixels: number) =>
  ({ source: { pixelWidth: pixels, pixelHeight: 1, resource: {} }, destroy: vi.fn() }) as unknown as Texture;

test('what is shown stays; of the rest the least recently used makes room', () => {
  vi.useFakeTimers();
  const shelf = new Shelf(100, 0),
    keys = ['a', 'b', 'c'];
  for (const key of keys) shelf.put(key, texture(40));
  // nobody has had the time to take them
  expect(keys.filter(key => shelf.has(key))).toEqual(keys);
  for (const key of keys) shelf.take(key);
  // what is shown takes no room from the rest
  shelf.give('b');
  shelf.give('a');
  expect(keys.filter(key => shelf.has(key))).toEqual(keys);
  shelf.take('b');
  shelf.give('b');
  shelf.give('c');
  expect(keys.filter(key => shelf.has(key))).toEqual(['b', 'c']);
  shelf.put('d', texture(60));
  expect(['b', 'c', 'd'].filter(key => shelf.has(key))).toEqual(['c', 'd']);
  vi.advanceTimersByTime(5000);
  shelf.put('e', texture(1));
  // nobody has taken it
  expect(['c', 'd'].filter(key => shelf.has(key))).toEqual(['c']);
});

test('small things and large grounds leave each other their share', () => {
  const shelf = new Shelf(1_000_000, 0),
    show = (key: string, pixels: number) => {
      if (!shelf.has(key)) shelf.put(key, texture(pixels), true);
      shelf.take(key);
      shelf.give(key);
    };
  show('ground', 400_000);
  for (let i = 0; i < 20; i++) show(`word ${i}`, 50_000);
  expect(shelf.has('ground')).toBe(true);
  for (let i = 0; i < 4; i++) show(`room ${i}`, 400_000);
  expect([shelf.has('word 19'), shelf.has('room 3'), shelf.has('ground')]).toEqual([true, true, false]);
});

test('what was painted ahead makes room first, and the latest of it before the others', () => {
  vi.useFakeTimers();
  const shelf = new Shelf(100, 0),
    show = (key: string, isAhead: boolean) => {
      shelf.put(key, texture(30));
      shelf.take(key, isAhead);
      shelf.give(key);
    };
  show('seen', false);
  for (const key of ['first', 'second', 'third', 'fourth']) show(key, true);
  show('seen later', false);
  expect(['seen', 'first', 'second', 'third', 'fourth', 'seen later'].filter(key => shelf.has(key))).toEqual([
    'seen',
    'first',
    'seen later',
  ]);
});
