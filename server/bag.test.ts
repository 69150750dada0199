/*
 * Enters the game anew for each test with the same five goods, then uses and chooses from the bag
 * by sending the requests a client would send. The answers tell what came out, and the pushed
 * entry updates tell what is left. Where level, income or time matters, the tests change the
 * player's state or the clock directly between two requests.
 */
import { held } from '@content/goods';
import { redDotType } from '@script/names/enums/redDots';
import { AccountRedPointPushPro } from '@script/proto/account';
import {
  PlayerSelectItemOkPro,
  PlayerSelectItemPro,
  PlayerUpdateItemInfoPro,
  PlayerUseItemOkPro,
  PlayerUseItemPro,
} from '@script/proto/player';
import { beforeEach, expect, it } from 'vitest';
import { city } from './building';
import { clock, profile } from './frame';
import { enterGame } from './testing';

const PURSE = 71003,
  JADE = 10002,
  LEVEL_BOX = 80001,
  LUCKY_BAG = 80201,
  CHOICE = 80301,
  TIMED_BOX = 80401;
let me: ReturnType<typeof enterGame>;
/**
 * The entry defaults to the good's own id. Passing 0 makes the handler fall back to itemId, and
 * timed boxes need their real entry key.
 */
const use = (itemId: number, useNum = 1, playerItemId = itemId) =>
    me.ask(PlayerUseItemPro, { playerItemId, itemId, useNum }, PlayerUseItemOkPro),
  choose = (selectNum: string) =>
    me.ask(PlayerSelectItemPro, { itemId: CHOICE, selectNum, selectItem: '' }, PlayerSelectItemOkPro);
beforeEach(() => {
  me = enterGame();
  me.given([PURSE, LEVEL_BOX, LUCKY_BAG, CHOICE, TIMED_BOX], [5, 1, 50, 3, 1]);
});

it('opens what is in the bag, as often as it is there', () => {
  expect(use(PURSE, 3)).toMatchObject({ itemId: [JADE], itemNum: ['300'], realUseNum: 3 });
  expect(me.last(PlayerUpdateItemInfoPro)).toMatchObject({ playerItemIds: [PURSE], itemNums: [2] });
  // Two purses are left, so 3 is too many; 0 and -1 lie below the least count, 1000 above the 999
  // allowed at once.
  for (const count of [3, 0, -1, 1000]) expect(() => use(PURSE, count)).toThrow();
  use(PURSE, 2, 0);
  expect(me.last(PlayerUpdateItemInfoPro)).toMatchObject({ playerItemIds: [PURSE], itemNums: [0] });
  // Five purses of 100 bring 500, so 300 were owned before the first was opened.
  expect(me.player.owns(JADE)).toBe(800);
});

it('draws more out of a pill the higher the sect is', () => {
  const PILL = 40002,
    taught = () => +use(PILL).itemNum[0]!;
  me.given(PILL, 3);
  expect(taught()).toBe(2000);
  profile(me.player).level = 35;
  expect(taught()).toBeGreaterThan(100_000);
});

it('keeps an order to collect while there is nothing to collect', () => {
  const ORDER = 70006;
  me.given(ORDER, 1);
  // The handler takes the order off the bag before it finds the income to be zero, so the second
  // use below works only if a refusal leaves the order in place.
  expect(() => use(ORDER)).toThrow('赚速为零');
  city(me.player)[102]!.level = 1;
  expect(+use(ORDER).itemNum[0]!).toBeGreaterThan(0);
});

it('opens each lucky bag by itself', () => {
  const { itemId } = use(LUCKY_BAG, 50);
  // One draw multiplied by 50 would bring a single good; more than one shows separate draws.
  expect(itemId.length).toBeGreaterThan(1);
  expect(held(LUCKY_BAG)!.ids.split('|')).toEqual(expect.arrayContaining(itemId.map(String)));
});

it('opens boxes only for who has the level, and when their time has come', () => {
  expect(() => use(LEVEL_BOX)).toThrow('未达到使用条件');
  profile(me.player).level = 5;
  expect(use(LEVEL_BOX).itemId).toContain(JADE);

  const entries = me.player.parts.bag as Record<number, { id: number }>,
    entry = Number(Object.keys(entries).find(key => entries[+key]!.id === TIMED_BOX));
  expect(() => use(TIMED_BOX, 1, entry)).toThrow('还未到开启时间');
  clock.pass(3600);
  me.player.client!.inform();
  expect(me.last(AccountRedPointPushPro)?.redPointId).toBe(redDotType.Bag);
  expect(use(TIMED_BOX, 1, entry).itemId).toContain(JADE);
  const { playerItemIds, itemIds, itemNums } = me.last(PlayerUpdateItemInfoPro)!,
    place = playerItemIds.indexOf(entry);
  // The emptied entry is already deleted from the bag, yet the update must still name its good
  // beside the count 0.
  expect([itemIds[place], itemNums[place]]).toEqual([TIMED_BOX, 0]);
});

it('gives what was chosen, and no more than there are boxes', () => {
  expect(() => use(CHOICE)).toThrow('请选择奖励');
  // Two of the three boxes go, one for the first choice and one for the third.
  expect(choose('1|0|1')).toMatchObject({ itemId: [70001, JADE], itemNum: ['20', '500'] });
  // One box is left: '1|1|0' needs two, while '2|-1|0' and '0.5|0.5|0' add up to one and must fail
  // for their single counts.
  for (const counts of ['1|1|0', '0|0|0', '2|-1|0', 'x', '0.5|0.5|0']) expect(() => choose(counts)).toThrow();
  expect(choose('0|1|0')).toMatchObject({ itemNum: ['5'] });
});
