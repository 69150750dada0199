import { clock } from '@engine';
import { beforeEach, expect, it, vi } from 'vitest';
import { AccountLoginOkPro } from '../proto/account';
import { ErrorProtocolErrorPro } from '../proto/error';
import { TradeBuyItemOkPro, TradeBuyItemPro, TradeGetItemListPro } from '../proto/trade';
import { FakeServer } from './FakeServer';
import { sendOnce } from './sendOnce';
import { send } from './talk';

let server: FakeServer,
  time = Date.now();
beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  clock.set((time += 60_000));
  server = new FakeServer();
});
const wait = (seconds: number) => clock.step(seconds),
  buy = (shopId: number) =>
    sendOnce(TradeBuyItemPro, { shopType: 1, shopId, itemId: '', itemNum: '', buyCount: 1 });

it('asks for nothing again before the answer has come, nor within a double tap', () => {
  expect([buy(1), buy(1), buy(2)]).toEqual([true, false, false]);
  wait(3);
  expect(buy(2)).toBe(false);
  server.say(TradeBuyItemOkPro);
  expect(buy(2)).toBe(true);
  server.say(TradeBuyItemOkPro);
  // other requests go their own way
  expect(send(TradeGetItemListPro, { shopType: 1, isRefresh: false, channelId: 0, cardType: 0 })).toBe(true);
  wait(0.3);
  expect(buy(2)).toBe(false);
  wait(0.2);
  expect(buy(2)).toBe(true);
});

it('goes on after a refusal, after a lost answer, and after what never went out', () => {
  buy(1);
  server.say(ErrorProtocolErrorPro, { cause: '仙玉不足' });
  wait(0.5);
  expect(buy(2)).toBe(true);
  wait(10);
  expect(buy(3)).toBe(true);
  // the connection broke meanwhile
  server.say(AccountLoginOkPro);
  wait(0.5);
  expect(buy(2)).toBe(true);
  server.say(TradeBuyItemOkPro);
  wait(0.5);
  server.send = () => -1;
  expect(buy(4)).toBe(false);
  server = new FakeServer();
  expect(buy(4)).toBe(true);
});
