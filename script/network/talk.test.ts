/*
 * Checks with a `FakeServer` that `receive` ties a handler to its owner's stay.
 */
import { beforeEach, expect, it } from 'vitest';
import { EventMgr } from '../events/EventMgr';
import { PlayerUpdateItemInfoPro } from '../proto/player';
import { FakeServer } from './FakeServer';
import { receive } from './talk';

class Bag {
  amounts: number[][] = [];
  onItems({ itemNums }: PlayerUpdateItemInfoPro) {
    this.amounts.push([...itemNums]);
  }
}
let server: FakeServer;
beforeEach(() => void (server = new FakeServer()));

it('lets an owner hear each message once, until it leaves', () => {
  const bag = new Bag();
  // Both rounds hand `EventMgr` the same wrapper, which `receive` keeps for each handler; a fresh
  // one each time would be another listener.
  for (let times = 0; times < 2; times++) receive(PlayerUpdateItemInfoPro, bag.onItems, bag);
  server.say(PlayerUpdateItemInfoPro, { itemNums: [1, 2] });
  EventMgr.removeEventListenerByTarget(bag);
  server.say(PlayerUpdateItemInfoPro, { itemNums: [3] });
  expect(bag.amounts).toEqual([[1, 2]]);
});
