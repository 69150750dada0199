/*
 * Follows one account through three absences on a clock moved by hand, and checks that coins
 * earned away wait apart from those he owns until he takes them.
 */
import { BuildingActiveMineBuildingPro } from '@script/proto/building';
import {
  PlayerReceiveOffTimeIncomeOkPro,
  PlayerReceiveOffTimeIncomePro,
  PlayerSendOffTimeIncomePro,
} from '@script/proto/player';
import { expect, it } from 'vitest';
import { COINS, clock } from './frame';
import { enterGame } from './testing';

it('keeps the coins of who is away, of twelve hours at most, until he takes them', () => {
  let me = enterGame();
  me.send(BuildingActiveMineBuildingPro, { buildingId: 102 });
  const income = me.player.figure('income'),
    before = me.player.owns(COINS);
  const back = (seconds: number) => {
    me.leave();
    clock.pass(seconds);
    me = enterGame(me.account);
    return me.last(PlayerSendOffTimeIncomePro);
  };
  // a lost connection costs nothing
  expect(back(30)).toBeUndefined();
  expect(me.player.owns(COINS)).toBe(before + 30 * income);

  expect(back(3600)).toMatchObject({ offTime: 3600, receiveNow: `${3600 * income}` });
  // Both absences add up: 3600 + 86400 = 90000 seconds away, but of the second only 43200 - 3600 =
  // 39600 still count, which makes twelve hours in all.
  expect(back(86400)).toMatchObject({ offTime: 90000, receiveNow: `${43200 * income}` });
  // Only the first 30 seconds have reached his purse so far.
  expect(me.player.owns(COINS)).toBe(before + 30 * income);
  const take = () => me.ask(PlayerReceiveOffTimeIncomePro, {}, PlayerReceiveOffTimeIncomeOkPro);
  expect(take()).toMatchObject({ itemId: [COINS], itemNum: [`${43200 * income}`] });
  expect(me.player.owns(COINS)).toBe(before + (30 + 43200) * income);
  expect(take).toThrow('没有可领取的收益');
});
