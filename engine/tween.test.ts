/*
 * Runs tweens frame by frame in a scene and compares the numbers they leave on nodes and
 * components. places() starts what it is given and returns the node's x after each tick, rounded
 * to hundredths, so a row of expected values reads as one value per frame. The later tests tick by
 * hand, to pause, stop or destroy in between.
 */
import { Component, ease, Node, Scene, tween } from '@engine';
import { expect, test, vi } from 'vitest';

const places = (build: (node: Node) => { start(): unknown }, count = 6, step = 0.1) => {
  const scene = new Scene(),
    node = new Node({ x: 0 });
  scene.root.add(node);
  build(node).start();
  return Array.from({ length: count }, () => {
    scene.tick(step);
    return Math.round(node.x * 100) / 100;
  });
};

test.each<[string, (node: Node) => { start(): unknown }, number[]]>([
  ['to, then by', node => tween(node).to(0.2, { x: 10 }, 'linear').by(0.2, { x: -4 }, 'linear'), [5, 10, 8, 6, 6, 6]],
  ['set and wait', node => tween(node).set({ x: 3 }).wait(0.25).set({ x: 4 }), [3, 3, 4, 4, 4, 4]],
  ['a relative step begins where the node is then', node => {
    // Moves the node while the other tween waits: its step starts from 20 and ends at 21, where a
    // start taken when it was built would give 1.
    tween(node).wait(0.1).set({ x: 20 }).start();
    return tween(node).wait(0.2).by(0.1, { x: 1 });
  }, [20, 20, 21, 21, 21, 21]],
  ['side by side, as long as the longest', node =>
    tween(node).parallel(tween(node).to(0.1, { y: 1 }), tween(node).to(0.3, { x: 3 }, 'linear')).set({ x: 9 }), [1, 2, 9, 9, 9, 9]],
  ['one after the other', node =>
    tween(node).sequence(tween(node).by(0.1, { x: 1 }), tween(node).by(0.1, { x: 2 })).by(0.1, { x: 4 }), [1, 3, 7, 7, 7, 7]],
  ['in arcs', node => tween(node).jump(0.4, { x: 8, y: 0 }, 50, 2), [2, 4, 6, 8, 8, 8]],
])('%s', (_, build, expected) => expect(places(build)).toEqual(expected)); // prettier-ignore

test('for ever, also without any length', () => {
  // forever() starts the tween itself, so it is wrapped to run only when places() calls start().
  const there = (node: Node) => ({
    start: () => tween(node).to(0.1, { x: 5 }).to(0.1, { x: 0 }).forever(),
  });
  expect(places(there)).toEqual([5, 0, 5, 0, 5, 0]);
  // A round without length runs once a frame, so x grows by 1 per tick instead of looping
  // endlessly within one.
  expect(places(node => ({ start: () => tween(node).by(0, { x: 1 }).forever() }), 2)).toEqual([1, 2]);
});

test('all of a node end or wait together, apart from its children', () => {
  const scene = new Scene(),
    node = new Node(),
    child = new Node(),
    done = vi.fn();
  scene.root.add(node.add(child));
  const slow = tween(node).to(1, { x: 10 }, 'linear').call(done).start();
  tween(node).to(1, { y: 10 }, 'linear').start();
  tween(child).to(1, { x: 10 }, 'linear').start();
  scene.tick(0.2);
  // Holds back this tween alone: x misses one tick of 0.2 s and stands at 4 when y and the child
  // are at 6.
  slow.pause();
  scene.tick(0.2);
  slow.resume();
  scene.tick(0.2);
  expect([node.x, node.y, child.x].map(Math.round)).toEqual([4, 6, 6]);
  node.stop();
  scene.tick(1);
  // The child, not stopped, reaches its end, while `done` is never called because its row was cut
  // short.
  expect([Math.round(node.x), Math.round(node.y), child.x, done.mock.calls.length]).toEqual([4, 6, 10, 0]);
});

test('numbers of a component move too, and the last call finds them in place, unless it is destroyed', () => {
  const scene = new Scene(),
    bar = new Node().use(
      new (class extends Component {
        share = 0;
      })(),
    ),
    found: number[] = [];
  scene.root.add(bar.node);
  const next = () => tween(bar).to(0.1, { share: 0 }).start();
  // 0.25 s end in the third tick, where the last value is put as exactly 1 before the call reads
  // it. The tween begun there counts from the fourth tick, which brings the share back to 0.
  tween(bar).to(0.25, { share: 1 }, 'backInOut').call(() => found.push(bar.share)).call(next).start(); // prettier-ignore
  for (let i = 0; i < 5; i++) scene.tick(0.1);
  expect([found, bar.share]).toEqual([[1], 0]);

  tween(bar).to(0.2, { share: 1 }).call(() => found.push(2)).start(); // prettier-ignore
  bar.destroy();
  for (let i = 0; i < 5; i++) scene.tick(0.1);
  expect([found, bar.share]).toEqual([[1], 0]);
});

test.each(Object.entries(ease))('%s leads from 0 to 1', (name, how) => {
  expect(how(0)).toBeCloseTo(0);
  expect(how(1)).toBeCloseTo(1);
  const ways = [0.1, 0.3, 0.7, 0.9].map(how);
  // Of all the curves only 'backInOut' dips below 0, and only those named 'back…' pass 1 on the
  // way.
  expect([ways.some(way => way < 0), ways.some(way => way > 1)]).toEqual([
    name === 'backInOut',
    name.startsWith('back'),
  ]);
});
