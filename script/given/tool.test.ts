/*
 * Checks the small helpers for chance, states, curves, node movement, timing and binary fields.
 * Chance is replaced by fixed numbers and time is moved by ticking a scene by hand, so the results
 * don't depend on luck or a real clock. Promises that hang on a node's time are therefore awaited
 * only after the ticks that complete them.
 */
import { Node, Scene } from '@engine';
import { expect, test, vi } from 'vitest';
import { BezierLine } from './BezierLine';
import { BufferWriter } from './BufferWriter';
import { get_positive_mode, random, random_prob } from './tool';
import { do_schedule, get_filename, set_node_by_wp } from './tool-ccc';
import { get_node_anima_now, node_anima, set_node_anima } from './tool-node-anima';
import { StateMachine } from './tool-state-machine';

/** what comes out at each of these turns of chance */
function drawn<T>(numbers: number[], draw: () => T) {
  const chance = vi.spyOn(Math, 'random');
  return numbers.map(number => {
    chance.mockReturnValue(number);
    return draw();
  });
}

test('chance keeps to bounds and weights', () => {
  // The bounds round up to 1 and 3, and the upper one is left out: 0.49 gives 1 + floor(0.98) = 1,
  // and 0.5 gives 1 + floor(1) = 2.
  expect(drawn([0, 0.49, 0.5, 0.999], () => random(0.2, 2.5))).toEqual([1, 1, 2, 2]);
  expect(drawn([0, 0.5], () => random(1, 4, true))).toEqual([1, 2.5]);
  // Chances are used up from the smallest: 0.2 less 0.1 leaves 0.1, which the chance of 0.2 at
  // index 1 covers. 0.31 outlasts both and falls to index 0.
  expect(drawn([0.05, 0.2, 0.31, 0.99], () => random_prob([0.7, 0.2, 0.1]))).toEqual([2, 1, 0, 0]);
  // The chances add up to only 0.8, so 0.9 is covered by none and goes to the last index.
  expect(drawn([0.9], () => random_prob([0.5, 0.1, 0.2]))).toEqual([2]);
  expect([-1, 7, -10].map(value => get_positive_mode(value, 5))).toEqual([4, 2, 0]);
});

test('a state goes only where it may, and a lock holds back those who heed it', () => {
  const door = new StateMachine(
    'shut',
    new Map([
      ['shut', ['open']],
      ['open', ['shut']],
    ]),
  );
  // The items are evaluated from left to right, so the state is read after both attempts.
  expect([door.try_go_state('gone'), door.try_go_state('open'), door.state]).toEqual([false, true, 'open']);
  door.lock();
  expect([door.is_state('open'), door.is_state_lock('open')]).toEqual([true, false]);
  // The table allows this step both times; only the mode "Lock" heeds the lock, which is still on
  // at the second attempt.
  expect([door.try_go_state('shut', 'Lock'), door.try_go_state('shut')]).toEqual([false, true]);
});

test.each([
  ['a wide swing', { x: 30, y: -20 }],
  ['a way along its own line', { x: 50, y: 50 }],
  ['no way at all', { x: 0, y: 0 }],
])('places on a curve are found by their distance: %s', (_, end) => {
  const line = new BezierLine({ x: 0, y: 0 }, end);
  let walked = 0,
    from = line.calculateBezierPointForQuadratic(0);
  // Adds up 600 short chords as far as 0.6, which comes close to the true length of the curve.
  for (let step = 1; step <= 600; step++) {
    const to = line.calculateBezierPointForQuadratic((0.6 * step) / 600);
    walked += Math.hypot(to.x - from.x, to.y - from.y);
    from = to;
  }
  expect(line.getLength(0.6)).toBeCloseTo(walked, 2);
  // The distance must lead back to 0.6, although 0.3 is passed in. Where the curve has no length,
  // no place fits a distance, and 0.3 comes back unchanged.
  if (walked) expect(line.invertL(0.3, walked)).toBeCloseTo(0.6, 2);
  else expect(line.invertL(0.3, 5)).toBe(0.3);
});

test('a node moves from one of its looks to another', async () => {
  const { root } = new Scene(),
    lid = new Node();
  root.add(lid);
  set_node_anima(lid, { shut: { angle: 0 }, open: { angle: 90 } }, { now: 'shut', time: 1 });
  // Only the delay is given here; the time of 1 second comes from the settings above. The move
  // thus ends after 2 seconds, within the three ticks.
  const opened = node_anima(lid, 'open', { delay: 1 });
  // The name changes at once, while the angle waits for the ticks.
  expect([get_node_anima_now(lid), lid.angle]).toEqual(['open', 0]);
  for (let second = 0; second < 3; second++) root.scene!.tick(1);
  await opened;
  expect(lid.angle).toBe(90);
});

test("a node's own time calls so many times, or for ever", async () => {
  const { root } = new Scene(),
    clockwork = new Node({ x: 10 }),
    calls: string[] = [],
    count = (name: string) => (index: number) => calls.push(name + index);
  root.add(clockwork);
  const ended = do_schedule(clockwork, 1, 3, true, count('a')),
    endless = do_schedule(clockwork, 1, 0, false, count('b'));
  // With a count of 0 the promise completes without any tick, though the calls go on.
  await endless;
  for (let second = 0; second < 5; second++) root.scene!.tick(1);
  await ended;
  expect(calls.filter(call => call.startsWith('a'))).toEqual(['a0', 'a1', 'a2']);
  // Three calls belong to "a", so at least four must come from the endless "b" in five seconds.
  expect(calls.length).toBeGreaterThan(6);
  expect(set_node_by_wp(clockwork, { x: 5, y: 7 }, true)).toEqual({ x: clockwork.x, y: clockwork.y });
  expect(get_filename('images/icon/coin.small.png')).toBe('coin.small');
});

test('fields can be written and read by methods of their kinds', () => {
  const buffer = new BufferWriter();
  buffer.writeProInt(7);
  buffer.writeProStrings(['a', 'b']);
  buffer.open(buffer.written());
  // lists come as the server sends them
  expect([buffer.readProInt(), buffer.readProStrings()]).toEqual([7, ['b', 'a']]);
  // Both fields have been read, so nothing is left for a third.
  expect(() => buffer.readProBytes()).toThrow('ends within a field');
});
