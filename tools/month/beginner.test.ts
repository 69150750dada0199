/*
 * Plays a simulated beginner and bounds the game minutes his steps take.
 */
import { expect, it } from 'vitest';
import { errandsUntil } from './beginner';

/** the first step of the ninth chapter */
const NINTH = 1901;

// A step given up after 60 minutes is still yielded, so the first check names it.
it('leads on who does only what the main line says: for eight chapters each step takes him some minutes', () => {
  const errands = [...errandsUntil(NINTH)];
  expect(errands.filter(({ minutes }) => minutes > 10)).toEqual([]);
  expect(errands.reduce((sum, { minutes }) => sum + minutes, 0)).toBeLessThan(60);
});
