/*
 * Adds up, by chapter, the treasure pieces in the rows of PointChallengeConfig, then checks that
 * 36 kinds turn up and no sum falls below the kind's piece_num.
 */
import { expect, test } from 'vitest';
import { rowsById, rowsOf } from './tables';

test('the chests of each chapter hold enough for a treasure of its own', () => {
  const goods = rowsById('ShopItemConfig'),
    kinds = rowsById('WeaponConfig'),
    /** by chapter and kind */
    shards = new Map<string, number>();
  for (const { point_id, item_ids, item_nums } of rowsOf('PointChallengeConfig'))
    item_ids.split('|').forEach((id, place) => {
      // Goods without a target count as 0 and drop out below. Five points make a chapter: 1005
      // belongs to 1, 1006 to 2.
      const kind = goods.get(Number(id))?.target_item_id ?? 0,
        chapter = Math.ceil((point_id - 1000) / 5);
      if (kinds.has(kind))
        shards.set(
          `${chapter} ${kind}`,
          (shards.get(`${chapter} ${kind}`) ?? 0) + Number(item_nums.split('|')[place]),
        );
    });
  const found = [...shards].map(([key, count]) => ({ kind: kinds.get(Number(key.split(' ')[1]))!, count }));
  expect(new Set(found.map(({ kind }) => kind.id)).size).toBe(36);
  expect(found.filter(({ kind, count }) => count < kind.piece_num)).toEqual([]);
});
