/*
 * Ticks a scene in fixed steps and compares when timers call, in seconds since open() built it.
 * `call` notes the clock, `run` ticks and hands back what was noted, emptying the list for the
 * next expectation. The tween test compares order instead, and the last one the clock itself.
 */
import { clock, Component, Node, Scene, tween } from '@engine';
import { expect, test, vi } from 'vitest';

class Screen extends Component {}
function open() {
  const scene = new Scene(),
    node = new Node(),
    screen = node.use(new Screen()),
    calls: number[] = [];
  scene.root.add(node);
  // Rounded to hundredths of a second, so 299.99 ms counts as 0.3 and float noise from summed
  // steps can't fail a comparison.
  const begun = clock.now(),
    call = () => void calls.push(Math.round((clock.now() - begun) / 10) / 100);
  const run = (seconds: number, step = 0.1) => {
    for (let i = 0; i < Math.round(seconds / step); i++) scene.tick(step);
    return calls.splice(0);
  };
  return { scene, node, screen, call, run };
}

test.each<[string, (it: ReturnType<typeof open>) => void, number[]]>([
  [
    'every so often, first after one interval',
    ({ screen, call }) => screen.schedule(call, 0.3),
    [0.3, 0.6, 0.9],
  ],
  ['so many times after a delay', ({ screen, call }) => screen.schedule(call, 0.2, 2, 0.5), [0.5, 0.7]],
  ['once', ({ screen, call }) => screen.once(call, 0.4), [0.4]],
  ['in the next frame', ({ screen, call }) => screen.once(call), [0.1]],
  [
    'set again it begins anew',
    ({ screen, call }) => {
      screen.once(call, 0.4);
      // Replaces the timer at 0.2 s, when it had 0.2 s left: the call comes at 0.2 + 0.4 = 0.6,
      // and none at 0.4.
      screen.once(() => screen.once(call, 0.4), 0.2);
    },
    [0.6],
  ],
  [
    'it can end itself',
    ({ screen, call }) => {
      const twice = () => {
        call();
        screen.unschedule(twice);
      };
      screen.schedule(twice, 0.2);
    },
    [0.2],
  ],
])('%s', (_, set, calls) => {
  const it = open();
  set(it);
  expect(it.run(1)).toEqual(calls);
});

test('late calls do not shift the next, and missed ones are dropped', () => {
  const { scene, screen, call, run } = open();
  screen.schedule(call, 0.5);
  // 0.1 s late, so 0.4 s remain and the next call is at 1. The tick of 2.2 s then ends at 3.2,
  // past 1.5, 2, 2.5 and 3: one call, and the next at 3.5.
  scene.tick(0.6);
  expect(run(0.4)).toEqual([0.6, 1]);
  scene.tick(2.2);
  expect(run(0.4)).toEqual([3.2, 3.5]);
});

test('several that end in the same frame run once each', () => {
  const { screen, call, run } = open();
  // A new function each time, since one function has at most one timer.
  for (let i = 0; i < 3; i++) screen.once(() => call(), 0.2);
  expect(run(1)).toEqual([0.2, 0.2, 0.2]);
});

test('they wait while their component is off or hidden', () => {
  const { node, screen, call, run } = open();
  screen.schedule(call, 0.3);
  run(0.2);
  node.active = false;
  expect(run(1)).toEqual([]);
  node.active = true;
  screen.enabled = false;
  expect(run(1)).toEqual([]);
  screen.enabled = true;
  // 0.1 s was left after the first run; two seconds of waiting don't count, so 0.2 + 1 + 1 + 0.1 =
  // 2.3.
  expect(run(0.2)).toEqual([2.3]);
});

test('a timer of 0.51 s follows the end of a tween of 0.5 s, wherever both begin', () => {
  for (const step of [1 / 60, 1 / 30, 0.05]) {
    const { scene, node, screen } = open(),
      said: string[][] = [];
    const begin = () => {
      const own: string[] = [];
      said.push(own);
      tween(node).to(0.5, { x: 1 }).call(() => own.push('tween')).start(); // prettier-ignore
      screen.once(() => own.push('timer'), 0.51);
    };
    begin();
    let frames = 0;
    // Begins in the first frame only. With the direct call, the tween's and the timer's, that
    // makes the four pairs expected below.
    screen.update = () => void (frames++ || begin());
    tween(node).wait(0.2).call(begin).start();
    screen.once(() => begin(), 0.3);
    for (let i = 0; i * step < 1; i++) scene.tick(step);
    expect(said).toEqual(Array(4).fill(['tween', 'timer']));
  }
});

test('a clock that is set moves with the frames', () => {
  clock.set('2024-05-01T23:59:59+08:00');
  vi.spyOn(clock, 'zone').mockReturnValue(330);
  open().run(2);
  // 15:59:59 UTC plus two seconds of frames; 330 minutes further it is 21:30 local time.
  expect([clock.now(), clock.local().getUTCHours()]).toEqual([Date.parse('2024-05-01T16:00:01Z'), 21]);
  clock.set();
  vi.spyOn(Date, 'now').mockReturnValue(5);
  expect(clock.now()).toBe(5);
});
