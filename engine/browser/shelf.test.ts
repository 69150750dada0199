/*
 * Walks a shelf with room for 100 spare pixels through puts, takes and gives, and reads off by key
 * which textures remain.
 */
import type { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Shelf } from './shelf';

const texture = (pixels: number) =>
  ({ source: { pixelWidth: pixels, pixelHeight: 1 }, destroy: vi.fn() }) as unknown as Texture;

test('what is shown stays; of the rest the least recently used makes room', () => {
  const shelf = new Shelf(100),
    keys = ['a', 'b', 'c', 'd'],
    there = () => keys.filter(key => shelf.has(key)).join('');
  for (const key of ['a', 'b', 'c']) {
    shelf.put(key, texture(40));
    shelf.take(key);
  }
  // what is shown takes no room from the rest
  shelf.give('b');
  shelf.give('a');
  expect(there()).toBe('abc');
  shelf.take('b');
  shelf.give('b');
  // Makes 120 spare pixels: `a` goes, as `b` was used again after it.
  shelf.give('c');
  expect(there()).toBe('bc');
  // 140 spare pixels lose `b`, and exactly 100 may stay.
  shelf.put('d', texture(60));
  expect(there()).toBe('cd');
  shelf.clear();
  expect(there()).toBe('');
});
