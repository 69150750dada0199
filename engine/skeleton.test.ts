/*
 * Small timelines are played on nodes in a scene, and the outcome is read from the pictures, words
 * and scale they leave there. The timelines come from a provider on the shared skeletons object,
 * which may answer at once, late, with nothing or with a failure. Playback moves only when the
 * scene ticks, while late answers need a turn of the event loop as well.
 */
import { Animation, comp, Label, Node, Scene, Skeleton, skeletons, Sprite, type Timeline } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';

const walk: Timeline = {
  duration: 1,
  layers: [
    { art: 'fish', w: 10, h: 10, keys: [[0.2, { x: 0 }], [0.7, { x: 10, alpha: 0.5 }, 'linear']] },
    { label: { text: 'blub' }, w: 0, h: 0, keys: [[0, { y: 5 }]] },
  ],
}; // prettier-ignore
const hop: Timeline = { duration: 0.4, layers: [{ w: 0, h: 0, keys: [[0, { scale: 1 }], [0.2, { scale: 2 }]] }] }; // prettier-ignore
const later = () => new Promise(done => setTimeout(done));
const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});

beforeEach(() => {
  // The provider outlives a test, and some tests replace it, so it is set again before each one.
  skeletons.provide((data, animation) => (data === 'fish' ? walk : animation === 'hop' ? hop : undefined));
});
function open(skeleton: Skeleton) {
  const scene = new Scene(),
    node = new Node({ x: 7 }).with(skeleton);
  scene.root.add(node);
  const run = (seconds: number) => {
    for (let i = 0; i < Math.round(seconds * 10); i++) scene.tick(0.1);
  };
  return { scene, node, run };
}

test('pictures and words follow their timeline', () => {
  const skeleton = comp(Skeleton, { data: 'fish', animation: 'walk' }),
    { node, run } = open(skeleton),
    fish = node.below(Sprite)!.node;
  // Before its first key at 0.2 the picture is unseen, while the words have a key at 0 and stand
  // at y 5 already.
  expect([fish.opacity, node.below(Label)!.text, node.below(Label)!.node.y]).toEqual([0, 'blub', 5]);
  run(0.2);
  expect([fish.opacity, fish.x]).toEqual([255, 0]);
  // A scale of 0 lets the second pass without effect. Half speed then turns 0.5 seconds into 0.25,
  // so the fish is at 0.45, halfway between its keys at 0.2 and 0.7, and x is 5.
  skeleton.timeScale = 0;
  run(1);
  skeleton.timeScale = 0.5;
  run(0.5);
  expect(fish.x).toBeCloseTo(5);
  const { scene } = node,
    twin = node.copy();
  scene!.root.add(twin);
  run(0.1);
  expect([twin.below(Sprite)!.node.opacity, fish.opacity]).not.toEqual([0, 0]);
  skeleton.play('walk');
  expect(node.below(Sprite)!.node.opacity).toBe(0);
});

test('each round ends once, and its callback may end the skeleton', () => {
  const skeleton = comp(Skeleton, { data: 'fish', onComplete: vi.fn() }),
    { node, run } = open(skeleton),
    ended = skeleton.onComplete!;
  skeleton.play('walk', true);
  run(3.5);
  expect([vi.mocked(ended).mock.calls.length, skeleton.animation]).toEqual([3, 'walk']);
  // Without a loop the clip ends once, however long the scene runs on, which makes four with the
  // three rounds before.
  skeleton.play('walk');
  run(2.5);
  expect(ended).toHaveBeenCalledTimes(4);
  skeleton.onComplete = () => skeleton.destroy();
  skeleton.play('walk');
  run(1.1);
  expect([node.get(Skeleton), node.children.length]).toEqual([undefined, 0]);
});

test('what is missing is logged once and takes half a second', async () => {
  const skeleton = comp(Skeleton, { data: 'ghost', onComplete: vi.fn() }),
    { run } = open(skeleton);
  // Nothing found and a failed promise both lead to an empty timeline of 0.5 seconds, so each
  // request still completes. Both name the same animation and data, which is why one warning is
  // expected for two requests.
  for (const provide of [() => undefined, () => Promise.reject(new Error('offline'))]) {
    skeletons.provide(provide);
    skeleton.play('haunt');
    await later();
    run(0.5);
  }
  expect([vi.mocked(skeleton.onComplete!).mock.calls.length, warned.mock.calls.length]).toEqual([2, 1]);
});

test('only the latest request is shown, and other data end it', async () => {
  const waiting: ((found: Timeline) => void)[] = [];
  skeletons.provide(() => new Promise(done => waiting.push(done)));
  const skeleton = comp(Skeleton, { data: 'fish', animation: 'walk' }),
    { node } = open(skeleton);
  skeleton.play('swim');
  // The answers arrive in reverse order. The older one has no layers, so the fish would be gone if
  // it were still shown.
  waiting[1]!(walk);
  waiting[0]!({ duration: 1, layers: [] });
  await later();
  expect(node.below(Sprite)!.frame).toBe('fish');
  skeleton.play('walk');
  // Changing the data drops the pending request, so the answer that follows finds nobody waiting.
  skeleton.data = '';
  waiting[2]!(walk);
  await later();
  expect(node.below(Sprite)).toBeUndefined();
});

test('a clip moves the node itself and can wait', () => {
  const clip = comp(Animation, { animation: 'hop' }),
    { node, run } = open(clip);
  run(0.1);
  clip.pause();
  const { scale } = node;
  run(1);
  expect([node.scale, scale > 1 && scale < 2]).toEqual([scale, true]);
  clip.resume();
  run(0.3);
  // The clip's keys name only the scale, so x keeps the 7 that the node was given.
  expect([node.scale, node.x]).toEqual([2, 7]);
});
