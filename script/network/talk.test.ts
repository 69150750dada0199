import { beforeEach, expect, it } from 'vitest';
import { EventMgr } from '../common/EventMgr';
import { PlayerUpdateItemInfoPro, PlayerUseItemPro } from '../proto/player';
import { FakeServer } from './FakeServer';
import { receive, send } from './talk';

class Bag {
  amounts: number[][] = [];
  onItems({ itemNums }: PlayerUpdateItemInfoPro) {
    this.amounts.push([...itemNums]);
  }
}
let server: FakeServer;
beforeEach(() => void (server = new FakeServer()));

it('says whether a message went out', () => {
  const use = () => send(PlayerUseItemPro, { playerItemId: 501, itemId: 70_006, useNum: 2 });
  expect([use(), use()]).toEqual([true, false]);
  expect(server.heard).toMatchObject([
    { ClsName: 'PlayerUseItemPro', playerItemId: 501, itemId: 70_006, useNum: 2 },
  ]);
});

it('lets an owner hear each message once, until it leaves', () => {
  const bag = new Bag();
  for (let times = 0; times < 2; times++) receive(PlayerUpdateItemInfoPro, bag.onItems, bag);
  server.say(PlayerUpdateItemInfoPro, { itemNums: [1, 2] });
  EventMgr.removeEventListenerByTarget(bag);
  server.say(PlayerUpdateItemInfoPro, { itemNums: [3] });
  expect(bag.amounts).toEqual([[1, 2]]);
});
