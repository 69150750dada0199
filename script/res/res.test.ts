/*
 * Tests ResKeeper through a bare subclass. The first test follows an asset's count of references
 * and an event listener until the component is destroyed; the second checks which names and paths
 * the setters give to sprites and skeletons.
 */
import { Asset, comp, Node, Scene, Skeleton, skeletons, Sprite, type Prefab } from '@engine';
import { expect, test, vi } from 'vitest';
import { EventMgr } from '../events/EventMgr';
import { AppConst } from '../names/AppConst';
import { ResKeeper } from './ResKeeper';

/**
 * ResKeeper is abstract, so the tests need a class that can be created.
 */
class Row extends ResKeeper {}
const petal: Prefab = () => new Node({ name: 'petal' });

test('what a component holds and hears ends with it', () => {
  const { root } = new Scene(),
    row = comp(Row),
    asset = new Asset('petal', petal),
    heard = vi.fn();
  root.add(new Node().with(row));
  // The second call finds the asset already in the set and adds no reference, so the count stays
  // at 1.
  for (let times = 0; times < 2; times++) row.cacheAsset(asset);
  expect(asset.refs).toBe(1);
  // Releasing empties the set as well, or the next call would take the asset for held and skip it:
  // the count goes 1, 0, 1.
  row.releaseAssets();
  row.cacheAsset(asset);
  EventMgr.addEventListener('UPDATE_BAG', heard, row);
  row.node.destroy();
  // A tick before the checks gives the destruction time to finish.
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
  // With `play` false the data is set but no animation starts, so 'other' is missing below: three
  // settings, two lookups.
  row.setCommonSkeleton('ef_ui_upgrade', skeleton, false, 'other', false);
  expect(find.mock.calls).toEqual([
    ['discipleEffect/act_20101', 'play'],
    ['effect/ef_ui_upgrade', 'animation'],
  ]);
});
