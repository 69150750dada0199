import { Button, clock, Node, Scene } from '@engine';
import { afterEach, expect, test, vi } from 'vitest';
import { FakeServer } from '../network/FakeServer';
import { Request } from '../network/Request';
import { sendOnce } from '../network/sendOnce';
import { ErrorProtocolErrorPro } from '../proto/error';
import { TradeBuyCountOkPro, TradeBuyCountPro } from '../proto/trade';
import { showWaiting } from './waiting';

afterEach(() => {
  clock.set();
  Request.onDeed = null;
});

test('a button is pale while the server takes its time to answer what it did', () => {
  vi.spyOn(console, 'debug').mockReturnValue();
  const server = new FakeServer(),
    scene = new Scene(),
    button = new Button(),
    node = new Node({ name: 'buy', w: 80, h: 60 }).with(button),
    isPaleAfter = (seconds: number) => {
      scene.tick(seconds);
      return node.opacity < 255;
    };
  clock.set(0);
  Request.onDeed = showWaiting;
  button.onTap = () => void sendOnce(TradeBuyCountPro, { countId: 1, counts: 1 });
  scene.root.add(node);
  scene.tick(0.1);
  for (const answer of [() => server.say(TradeBuyCountOkPro), () => server.say(ErrorProtocolErrorPro)]) {
    scene.tap('buy');
    expect([isPaleAfter(0.2), isPaleAfter(0.3)]).toEqual([false, true]);
    answer();
    expect(isPaleAfter(0.5)).toBe(false);
  }
  scene.tap('buy');
  server.say(TradeBuyCountOkPro);
  expect(isPaleAfter(0.5)).toBe(false);
});
