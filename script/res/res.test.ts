import { Asset, assets, comp, Node, Scene, Skeleton, skeletons, Sprite, type Prefab } from '@engine';
import { expect, test, vi } from 'vitest';
import { EventMgr } from '../events/EventMgr';
import { AppConst } from '../names/AppConst';
import { NodePool } from './NodePool';
import { ResKeeper } from './ResKeeper';
import { resLoader } from './resLoader';

class Row extends ResKeeper {}
const petal: Prefab = () => new Node({ name: 'petal' });

test('what a component holds and hears ends with it', () => {
  const { root } = new Scene(),
    row = comp(Row),
    asset = new Asset('petal', petal),
    heard = vi.fn();
  root.add(new Node().with(row));
  for (let times = 0; times < 2; times++) row.cacheAsset(asset);
  expect(asset.refs).toBe(1);
  row.releaseAssets();
  row.cacheAsset(asset);
  EventMgr.addEventListener('UPDATE_BAG', heard, row);
  row.node.destroy();
  root.scene!.tick(0);
  EventMgr.raiseEvent('UPDATE_BAG');
  expect(asset.refs).toBe(0);
  expect(heard).not.toHaveBeenCalled();
});

test('pictures and figures are found by the names that the game has for them', () => {
  const row = comp(Row),
    sprite = comp(Sprite),
    skeleton = comp(Skeleton),
    find = vi.spyOn(skeletons, 'find').mockReturnValue({ duration: 1, layers: [] });
  new Node().with(row, sprite, skeleton);
  row.setCommonSprite(sprite, 'kuang3');
  expect(sprite.frame).toBe('Common/kuang3');
  row.setCommonSprite(sprite, 'ren_1', 'Home', 'people/');
  expect(sprite.frame).toBe('Home/people/ren_1');
  row.setSprite('images/icon/item/10001', sprite);
  expect(sprite.frame).toBe(`${AppConst.loadUrl}resources/images/icon/item/10001.png`);
  row.setSkeleton(20101, skeleton);
  row.setCommonSkeleton('ef_ui_upgrade', skeleton, false);
  row.setCommonSkeleton('ef_ui_upgrade', skeleton, false, 'other', false);
  expect(find.mock.calls).toEqual([
    ['discipleEffect/act_20101', 'play'],
    ['effect/ef_ui_upgrade', 'animation'],
  ]);
});

test('a pool hands out the node that became free last, and keeps only a few', () => {
  const pool = new NodePool();
  expect(pool.getNode()).toBeUndefined();
  void pool.init(petal);
  expect(pool.isUnuse()).toBe(true);

  const used = Array.from({ length: 12 }, () => pool.getNode()!);
  for (const node of used) pool.freeNode(node);
  pool.freeNode(used[3]);
  expect(pool.nodes).toEqual(used.slice(0, 11));
  expect([used[11]!.valid, pool.isUnuse()]).toEqual([false, true]);
  expect([pool.getNode(), pool.getNode()]).toEqual([used[10], used[9]]);

  pool.destory();
  expect([pool.isReady(), used[0]!.valid, used[10]!.valid]).toEqual([false, false, true]);
});

test('a pool learns of its prefab by path, unless it is given up meanwhile', async () => {
  const asset = new Asset('petal', petal),
    load = vi.spyOn(assets, 'load').mockResolvedValue(asset),
    pool = new NodePool(),
    first = pool.init('petal');
  pool.destory();
  await first;
  expect(pool.isReady()).toBe(false);
  await pool.init('petal');
  expect([pool.getNode()!.name, asset.refs]).toEqual(['petal', 1]);

  load.mockRejectedValue(new Error('gone'));
  const told = vi.fn();
  await pool.init('petal', told);
  expect(told).toHaveBeenCalledWith(new Error('gone'), pool);
});

test('who wants to be called when something is there may leave out what he does not need', async () => {
  const here = async () => ({ default: petal });
  assets.add('', { 'resources/petal.tsx': here, 'Common/garden/petal.tsx': here });
  const answer = (ask: (done: (error: Error | null, found?: Asset | Asset[]) => void) => void) =>
      new Promise(resolve => ask((_, found) => resolve([found!].flat().map(({ data }) => data)))),
    progress = vi.fn();
  expect(await answer(done => resLoader.load('Common', 'red_dian', Sprite, done))).toEqual([
    'Common/red_dian',
  ]);
  expect(await answer(done => resLoader.load('effect/glow', Skeleton, null, done))).toEqual(['effect/glow']);
  expect(await answer(done => resLoader.load('petal', null, done))).toEqual([petal]);
  expect(await answer(done => resLoader.load(['petal', 'petal'], progress, done))).toEqual([petal, petal]);
  expect(await answer(done => resLoader.loadDir('Common', 'garden', done))).toEqual([petal]);
  expect(progress.mock.calls).toEqual([
    [1, 2],
    [2, 2],
  ]);
});
