/*
 * Checks two answers of the player model against small made-up tables: which level's promotion
 * reward comes next, and which decorations can be activated. Each case first writes the level, the
 * amounts or the sets that its answer depends on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import type { Tables } from '../../config/rows';
import { bag } from '../bag/BagModel';
import { player } from './PlayerInfoModel';

const INK = 71101,
  tables: { [Table in keyof Tables]?: object[] } = {
    ShopItemConfig: [{ id: INK, type: 7 }],
    PlayerLevelConfig: Array.from({ length: 20 }, (_, i) => ({
      id: i + 1,
      level_item_ids: [5, 10, 15].includes(i + 1) ? '10002|70001' : '0',
      next_id: i < 19 ? i + 2 : 0,
    })),
    DecorationConfig: [
      { id: 1, default_active: 1, active_item: 0, active_item_num: -1 },
      { id: 2, default_active: 0, active_item: INK, active_item_num: 3 },
      { id: 3, default_active: 0, active_item: 0, active_item_num: -1 },
    ],
  };
beforeEach(() => {
  vi.spyOn(ConfigManager, 'getConfig').mockImplementation(table => tables[table] as never);
});

test('the next reward of a promotion is the first one, then the last that was passed', () => {
  const next = (level: number) => {
    player().playerInfo.playerLevel = level;
    return player().getNextRankUpRewardLevel();
  };
  // Rewards stand at 5, 10 and 15: level 10 still gives 5, level 11 gives 10, and past 15 there is
  // none.
  expect([3, 5, 7, 10, 11, 15, 16].map(next)).toEqual([5, 5, 5, 5, 10, 10, undefined]);
  expect(player().maxLevel).toBe(20);
});

test.each<[string, { ink?: number; isMet?: boolean; isOwned?: boolean }, number[]]>([
  ['nothing is there for it', { ink: 2 }, []],
  ['its price is at hand', { ink: 3 }, [2]],
  ['the server says so', { isMet: true }, [2, 3]],
  ['all are owned', { ink: 9, isMet: true, isOwned: true }, []],
])('what can be activated when %s', (_, { ink = 0, isMet = false, isOwned = false }, free) => {
  const ids = [1, 2, 3];
  // The four lists run in parallel, one entry for each stack. Row 2 costs 3 of these, so 2 leave
  // it out and 3 bring it in.
  bag().refreshItems([1], [INK], [ink], ['']);
  player().canActivationMap = new Map(ids.map(id => [id, isMet]));
  player().decorateMap = new Set(isOwned ? ids : []);
  expect(ids.filter(id => player().onIsActivation(id))).toEqual(free);
});
