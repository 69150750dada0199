/*
 * Covers the node pool and the callback loader. The pool is filled from a prefab or a path, gives
 * nodes out and takes them back; the loader is called with its optional arguments left out in
 * various ways. The second test replaces `assets.load` by a spy.
 */
import { Asset, assets, Node, Skeleton, Sprite, type Prefab } from '@engine';
import { expect, test, vi } from 'vitest';
import { NodePool } from './NodePool';
import { resLoader } from './resLoader';

const petal: Prefab = () => new Node({ name: 'petal' });

test('a pool hands out the node that became free last, and keeps only a few', () => {
  const pool = new NodePool();
  expect(pool.getNode()).toBeUndefined();
  void pool.init(petal);
  expect(pool.isUnuse()).toBe(true);

  const used = Array.from({ length: 12 }, () => pool.getNode()!);
  for (const node of used) pool.freeNode(node);
  // Freed a second time, `used[3]` must not appear twice in the list. Of the 12 nodes the first 11
  // are kept and the last is destroyed.
  pool.freeNode(used[3]);
  expect(pool.nodes).toEqual(used.slice(0, 11));
  expect([used[11]!.valid, pool.isUnuse()]).toEqual([false, true]);
  expect([pool.getNode(), pool.getNode()]).toEqual([used[10], used[9]]);

  pool.destory();
  // Only nodes lying in the pool go down with it; `used[10]` was handed out before and stays
  // valid.
  expect([pool.isReady(), used[0]!.valid, used[10]!.valid]).toEqual([false, false, true]);
});

test('a pool learns of its prefab by path, unless it is given up meanwhile', async () => {
  const asset = new Asset('petal', petal),
    load = vi.spyOn(assets, 'load').mockResolvedValue(asset),
    pool = new NodePool(),
    first = pool.init('petal');
  // Given up while the load is still under way, the pool must not become ready when the asset
  // arrives.
  pool.destory();
  await first;
  expect(pool.isReady()).toBe(false);
  await pool.init('petal');
  // One reference, not two: the load that was given up holds none.
  expect([pool.getNode()!.name, asset.refs]).toEqual(['petal', 1]);

  load.mockRejectedValue(new Error('gone'));
  const told = vi.fn();
  await pool.init('petal', told);
  expect(told).toHaveBeenCalledWith(new Error('gone'), pool);
});

test('who wants to be called when something is there may leave out what he does not need', async () => {
  const here = async () => ({ default: petal });
  assets.add('', { 'resources/petal.tsx': here, 'Common/garden/petal.tsx': here });
  // Turns a single asset or a list into a list of their data, so that all forms of the call
  // compare alike.
  const answer = (ask: (done: (error: Error | null, found?: Asset | Asset[]) => void) => void) =>
      new Promise(resolve => ask((_, found) => resolve([found!].flat().map(({ data }) => data)))),
    progress = vi.fn();
  expect(await answer(done => resLoader.load('Common', 'red_dian', Sprite, done))).toEqual([
    'Common/red_dian',
  ]);
  expect(await answer(done => resLoader.load('effect/glow', Skeleton, null, done))).toEqual(['effect/glow']);
  expect(await answer(done => resLoader.load('petal', null, done))).toEqual([petal]);
  // A path named twice is answered twice and counted twice in the progress.
  expect(await answer(done => resLoader.load(['petal', 'petal'], progress, done))).toEqual([petal, petal]);
  expect(await answer(done => resLoader.loadDir('Common', 'garden', done))).toEqual([petal]);
  expect(progress.mock.calls).toEqual([
    [1, 2],
    [2, 2],
  ]);
});
