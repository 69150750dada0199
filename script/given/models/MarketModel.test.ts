/*
 * Checks the order of the shops against a made-up table, and the film counts against a raised
 * answer.
 */
import { expect, test, vi } from 'vitest';
import { ConfigManager } from '../../config/ConfigManager';
import { EventMgr } from '../../events/EventMgr';
import { TradeGetMovieInfoOkPro } from '../../proto/unused/trade';
import { market } from './MarketModel';

test('shops stand in their order, and films tell how often they were watched', () => {
  const shops = [3, 0, 1].map(shopSort => ({ id: 10 + shopSort, shopSort }));
  // Must come before market(), because the model reads its tables while it is built.
  vi.spyOn(ConfigManager, 'getConfig').mockImplementation(
    name => (name === 'ShopTypeConfig' ? shops : []) as never,
  );
  const model = market();
  // The shop with shopSort 0 is dropped; sorts 1 and 3 leave 11 before 13.
  expect(model.cfg_pass.map(({ id }) => id)).toEqual([11, 13]);
  expect([model.getShopIdForSort(3), model.getShopIdForSort(2)]).toEqual([13, undefined]);
  EventMgr.raiseEvent(
    TradeGetMovieInfoOkPro.id,
    Object.assign(new TradeGetMovieInfoOkPro(), { movieIds: [4, 7], buyTimes: [0, 2] }),
  );
  expect([model.getTimes(7), model.getTimes(5)]).toEqual([2, undefined]);
});
