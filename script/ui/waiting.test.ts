/*
 * Checks that a tapped button turns pale only when the answer is slow, and gets its opacity back
 * once the answer is there. `stage` puts one button on a scene and ticks it by hand; `isPaleAfter`
 * moves the time on before it looks, so the waits of several calls add up.
 */
import { Button, clock, Node, Scene } from '@engine';
import { afterEach, expect, test } from 'vitest';
import { FakeServer } from '../network/FakeServer';
import { Request } from '../network/Request';
import { send } from '../network/talk';
import { ErrorProtocolErrorPro } from '../proto/error';
import { TradeBuyCountOkPro, TradeBuyCountPro } from '../proto/trade';
import { showLoading, showWaiting } from './waiting';

afterEach(() => {
  // The hook is static and would otherwise last into the next test.
  Request.onDeed = null;
});

function stage(onTap: () => void) {
  const scene = new Scene(),
    button = new Button(),
    node = new Node({ name: 'buy', w: 80, h: 60 }).with(button),
    isPaleAfter = (seconds: number) => {
      scene.tick(seconds);
      return node.opacity < 255;
    };
  clock.set(0);
  button.onTap = onTap;
  scene.root.add(node);
  scene.tick(0.1);
  return { scene, isPaleAfter };
}

test('a button is pale while the server takes its time to answer what it did', () => {
  const server = new FakeServer(),
    { scene, isPaleAfter } = stage(() => void send(TradeBuyCountPro, { countId: 1, counts: 1 }));
  Request.onDeed = showWaiting;
  for (const answer of [() => server.say(TradeBuyCountOkPro), () => server.say(ErrorProtocolErrorPro)]) {
    scene.tap('buy');
    // The delay is 0.3 seconds: 0.2 is too early, 0.2 + 0.3 = 0.5 is past it.
    expect([isPaleAfter(0.2), isPaleAfter(0.3)]).toEqual([false, true]);
    answer();
    expect(isPaleAfter(0.5)).toBe(false);
  }
  // Now the answer comes within the delay, so the timer finds the request over and leaves the
  // opacity alone.
  scene.tap('buy');
  server.say(TradeBuyCountOkPro);
  expect(isPaleAfter(0.5)).toBe(false);
});

test('so it is while the screen is on its way to which it leads', async () => {
  let arrive = () => {};
  const screen = new Promise<void>(done => (arrive = done)),
    { scene, isPaleAfter } = stage(() => showLoading(screen));
  scene.tap('buy');
  expect([isPaleAfter(0.2), isPaleAfter(0.3)]).toEqual([false, true]);
  arrive();
  await screen;
  expect(isPaleAfter(0.1)).toBe(false);
  scene.tap('buy');
  // The promise is long fulfilled, but its callback sets the flag only in a microtask, which has
  // to run before the tick.
  await screen;
  expect(isPaleAfter(0.5)).toBe(false);
});
