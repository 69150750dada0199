/*
 * Taps one shop item through `sendOnce` against a `FakeServer` and checks which taps go out. Time
 * moves only by `wait`, so the 400 ms and 8000 ms limits are met exactly. `Request.deeds` is
 * shared by all the tests.
 */
import { Button, clock, Node } from '@engine';
import { beforeEach, expect, it, vi } from 'vitest';
import { ErrorProtocolErrorPro } from '../proto/error';
import { TradeBuyItemOkPro, TradeBuyItemPro } from '../proto/trade';
import { FakeServer } from './FakeServer';
import { sendOnce } from './sendOnce';

let server: FakeServer,
  time = Date.now();
beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  // A minute on, whatever an earlier test sent is beyond both limits.
  clock.set((time += 60_000));
  server = new FakeServer();
});
const wait = (seconds: number) => clock.step(seconds),
  buy = (shopId: number) =>
    !!sendOnce(TradeBuyItemPro, { shopType: 1, shopId, itemId: '', itemNum: '', buyCount: 1 });

it('does the same only once before the answer has come, and nothing of its kind within a double tap after it', () => {
  expect([buy(1), buy(1), buy(2)]).toEqual([true, false, true]);
  wait(3);
  // After 3 s the answer is still waited for, as patience lasts 8.
  expect(buy(1)).toBe(false);
  for (let answers = 0; answers < 2; answers++) server.say(TradeBuyItemOkPro);
  expect(buy(1)).toBe(true);
  server.say(TradeBuyItemOkPro);
  wait(0.3);
  // Item 2 is held back too: at 300 ms the last deed counts by its message id, whatever its
  // fields.
  expect([buy(1), buy(2)]).toEqual([false, false]);
  wait(0.2);
  expect(buy(1)).toBe(true);
});

it('takes quick taps on two rows for two deeds', () => {
  const buyAt = (y: number) => {
    Button.acting = new Button();
    new Node({ y }).with(Button.acting);
    const isSent = buy(y);
    Button.acting = null;
    server.say(TradeBuyItemOkPro);
    wait(0.2);
    return isSent;
  };
  // Row 0 lies 10 from the last deed at row 10, nearer than 40; the others lie 90 away.
  expect([buyAt(100), buyAt(10), buyAt(0), buyAt(100)]).toEqual([true, true, false, true]);
});

it('goes on after a refusal, after a lost answer, and after what never went out', () => {
  buy(1);
  server.say(ErrorProtocolErrorPro, { cause: '仙玉不足' });
  wait(0.5);
  expect(buy(1)).toBe(true);
  wait(10);
  expect(buy(1)).toBe(true);
  // on another connection
  server = new FakeServer();
  wait(0.5);
  server.send = () => -1;
  expect(buy(1)).toBe(false);
  server = new FakeServer();
  // Needs no wait, since a failed send notes no deed.
  expect(buy(1)).toBe(true);
});
