import { assets, comp, Node, Scene, Skeleton, skeletons, Sprite, type Prefab } from '@engine';
import { afterEach, expect, test, vi } from 'vitest';
import { EventMgr } from '../common/EventMgr';
import { AppConst } from '../misc/AppConst';
import { NodePool } from './NodePool';
import { ResKeeper } from './ResKeeper';

class Row extends ResKeeper {}
const petal: Prefab = () => new Node({ name: 'petal' });

afterEach(() => vi.restoreAllMocks());

test('what a component hears ends with it', () => {
  const { root } = new Scene(),
    row = comp(Row),
    heard = vi.fn();
  root.add(new Node().with(row));
  EventMgr.addEventListener('petals', heard, row);
  row.node.destroy();
  root.scene!.tick(0);
  EventMgr.raiseEvent('petals');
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

test('a pool hands out the node that became free last, and keeps only a few', async () => {
  const pool = new NodePool();
  vi.spyOn(assets, 'load').mockResolvedValue(petal);
  expect(pool.getNode()).toBeUndefined();
  await pool.init('petal');
  const used = Array.from({ length: 12 }, () => pool.getNode()!);
  for (const node of used) pool.freeNode(node);
  pool.freeNode(used[3]!);
  expect(used.map(({ valid }) => valid)).toEqual([...Array(10).fill(true), false, false]);
  expect([pool.getNode(), pool.getNode()]).toEqual([used[9], used[8]]);

  pool.destory();
  expect([used[0]!.valid, used[9]!.valid, pool.getNode()]).toEqual([false, true, undefined]);
});

test('a pool that is given up meanwhile takes no prefab', async () => {
  const pool = new NodePool();
  vi.spyOn(assets, 'load').mockResolvedValue(petal);
  const loading = pool.init('petal');
  pool.destory();
  await loading;
  expect(pool.getNode()).toBeUndefined();
});
