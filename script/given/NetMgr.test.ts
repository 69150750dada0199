/*
 * Plays one login over a fake socket to follow a request from the channel's node to the reply that
 * hides the waiting tip again.
 */
import { expect, test, vi } from 'vitest';
import { AccountLoginOkPro, AccountLoginPro } from '../proto/account';
import { readRequest, writeReply } from '../proto/Base/serverEnd';
import { NetMgr } from './NetMgr';
import '../proto/all';

test('shows that a reply is waited for, and asks for it only once', async () => {
  const sent: string[] = [],
    socket = {
      readyState: 1,
      send: (frame: Uint8Array) => void sent.push(readRequest(frame)!.ClsName),
      close() {},
    } as unknown as WebSocket,
    shown = vi.fn(),
    { type, subType } = AccountLoginPro.prototype,
    login = () => NetMgr.requestUnique(type, subType);
  vi.stubGlobal(
    'WebSocket',
    Object.assign(
      vi.fn(function () {
        // A constructor that returns an object hands out that object, so the test holds the very
        // socket that the connection uses.
        return socket;
      }),
      { OPEN: 1 },
    ),
  );
  NetMgr.initBusinessNetNode({
    ...{ reconnectTips() {}, reconnectionFailure() {}, rewardTip() {} },
    ...{ requestTips: shown },
  });
  // No node is registered for channel 7, so nothing connects.
  expect(NetMgr.connect({ url: 'ws://here' }, 7)).toBe(false);
  NetMgr.connect({ url: 'ws://here' });
  socket.onopen!(new Event('open'));
  // The second call is refused because the first one's reply id is still awaited.
  expect([login(), login()]).toEqual([true, false]);
  await expect.poll(() => sent).toEqual(['AccountLoginPro']);
  // The reply empties the list of awaited ids, and this is what turns the tip off.
  socket.onmessage!({ data: writeReply(AccountLoginOkPro).buffer } as MessageEvent);
  expect(shown.mock.calls).toEqual([[true], [false]]);
  NetMgr.close();
  vi.unstubAllGlobals();
});
