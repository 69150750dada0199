// What every test can count on: the same chance and the same hour on any machine, on any day, and nothing that another
// test has left.
import { clock } from '@engine/clock';
import { faults } from '@engine/fault';
import { storage } from '@engine/storage';
import { afterEach, beforeEach, type Mock, vi } from 'vitest';
import { seed, sequence } from '../server/frame/random';
import { clock as serverClock } from '../server/frame/time';

const SEED = Number(process.env.SEED);
let chance = sequence(SEED);
Math.random = () => chance();

// a Wednesday; the clock stands still until a test moves it on, and the server's goes with it
clock.set('2024-05-01T12:00+08:00');
serverClock.follow(() => clock.now());
/** when the tests of the file begin */
let start: number | undefined;

// What a test pretends ends with it; what its file pretends holds for all of its tests.
const { spyOn } = vi,
  ofFile = new Set<unknown>(),
  undo: (() => void)[] = [];
let isTesting = false;
vi.spyOn = ((...place: Parameters<typeof spyOn>) => {
  const spy: Mock = spyOn(...place),
    before = spy.getMockImplementation()!;
  if (!isTesting) ofFile.add(spy);
  else if (ofFile.has(spy)) undo.push(() => spy.mockReset().mockImplementation(before));
  else undo.push(() => spy.mockRestore());
  return spy;
}) as never;

beforeEach(() => {
  isTesting = true;
  clock.set((start ??= clock.now()));
  serverClock.follow(() => clock.now());
  storage.clear();
  chance = sequence(SEED);
  seed(SEED);
});
afterEach(() => {
  isTesting = false;
  undo.splice(0).forEach(end => end());
  vi.useRealTimers();
});

// in the game a fault in a handler is logged and the rest goes on; in a test it fails the test
faults.report = error => {
  throw error;
};

// what the game notes of its traffic would drown what tests say
console.debug = () => {};
