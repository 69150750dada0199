import type { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Shelf } from './shelf';

const texture = (pixels: number) =>
  ({ source: { pixelWidth: pixels, pixelHeight: 1, resource: {} }, destroy: vi.fn() }) as unknown as Texture;

test('what is shown stays; of the rest the least recently used makes room', () => {
  vi.useFakeTimers();
  const shelf = new Shelf(100),
    keys = ['a', 'b', 'c'];
  for (const key of keys) shelf.put(key, texture(40));
  // nobody has had the time to take them
  expect(keys.filter(key => shelf.has(key))).toEqual(keys);
  for (const key of keys) shelf.take(key);
  shelf.give('b');
  expect(shelf.has('b')).toBe(false);
  shelf.give('a');
  shelf.take('a');
  shelf.give('c');
  shelf.give('a');
  shelf.put('d', texture(60));
  expect(['a', 'c', 'd'].filter(key => shelf.has(key))).toEqual(['a', 'd']);
  vi.advanceTimersByTime(5000);
  shelf.put('e', texture(1));
  expect(shelf.has('a')).toBe(false);
  vi.useRealTimers();
});
