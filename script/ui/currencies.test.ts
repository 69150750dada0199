import { expect, test } from 'vitest';
import { joinGame, openScreen, textOf } from '../../tools/local';
import { GoodId } from '../names/enums';
import { UIID } from '../names/UIID';
import { pass } from '../screens/testing';

test('the last one of a good that went while the line was down is gone from the bar above', async () => {
  const me = await joinGame();
  me.rise(20);
  await me.own(GoodId.BuildOrder, 1);
  await openScreen(UIID.UIMail);
  const screen = await openScreen(UIID.UIBasilikaManorView, { type: 0 }),
    count = () => textOf(screen.find('currencies')!.children[1]!, 'count');
  expect(count()).toBe('1');
  me.hears(() => undefined);
  me.player.pay(GoodId.BuildOrder, 1);
  await me.reconnect();
  await pass(0.5);
  expect(count()).toBe('0');
});
