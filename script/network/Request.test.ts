import { beforeEach, expect, it, vi } from 'vitest';
import { EventMgr } from '../events/EventMgr';
import { ErrorProtocolErrorPro } from '../proto/error';
import { FriendSearchFriendOkPro, FriendSearchFriendPro } from '../proto/friend';
import { MailGetMailListOkPro, MailGetMailListPro } from '../proto/mail';
import { PurchaseGetOrderNumPro } from '../proto/purchase';
import { WeaponRandomWeaponOkPro, WeaponRandomWeaponPro } from '../proto/weapon';
import { FakeServer } from './FakeServer';
import { Request } from './Request';
import { sendOnce } from './sendOnce';
import { send } from './talk';
import { Taps } from './Taps';

let server: FakeServer, heard: unknown[];
beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  server = new FakeServer();
  heard = [];
});
const find = (friendId: number, owner?: object) =>
    send(FriendSearchFriendPro, { friendId, friendName: '' })
      ?.answered(({ offTime }) => heard.push([friendId, offTime]), owner)
      .failed(() => heard.push([friendId, 'failed']), owner),
  /** tells when somebody was here last */
  found = (offTime: number) => server.say(FriendSearchFriendOkPro, { offTime });

it('tells each who asked of his own answer, and of no other', () => {
  find(1);
  find(2);
  found(10);
  found(20);
  found(30);
  expect(heard).toEqual([
    [1, 10],
    [2, 20],
  ]);
});

it('lets a refusal end the oldest request', () => {
  find(1);
  send(MailGetMailListPro)?.answered(() => heard.push('mail'));
  find(2);
  server.say(ErrorProtocolErrorPro, { cause: '查无此人' });
  server.say(MailGetMailListOkPro);
  found(20);
  expect(heard).toEqual([[1, 'failed'], 'mail', [2, 20]]);
});

it('forgets who has left, and all on a connection that has ended', () => {
  const screen = {};
  find(1, screen);
  find(2);
  EventMgr.removeEventListenerByTarget(screen);
  found(10);
  server = new FakeServer();
  found(20);
  expect(heard).toEqual([[2, 'failed']]);
});

it('asks a question again that a lost connection left open, but does no deed twice', () => {
  send(MailGetMailListPro)?.answered(() => heard.push('mail'));
  sendOnce(PurchaseGetOrderNumPro, { chargePointId: 1, channel: 0, sdkType: 0, ticketItem: '' })?.failed(() =>
    heard.push('no order'),
  );
  for (let line = 0; line < 2; line++) {
    server = new FakeServer();
    // whether the order was made nobody knows
    expect(Request.askAgain()).toBe(!line);
    expect(server.heard).toMatchObject([{ ClsName: 'MailGetMailListPro' }]);
  }
  server.say(MailGetMailListOkPro);
  Request.askAgain();
  expect([heard, server.heard.length]).toEqual([['no order', 'mail'], 1]);
});

it('asks the same again at once when it is answered; before that, both who asked hear the one answer', () => {
  find(1);
  find(1);
  expect(server.heard).toHaveLength(1);
  found(10);
  find(1);
  found(11);
  expect(heard).toEqual([
    [1, 10],
    [1, 10],
    [1, 11],
  ]);
  expect(server.heard).toHaveLength(2);
});

it.each([
  ['together', undefined, [1, 3]],
  ['one by one', 1, [1, 1, 1, 1]],
])('sends taps that come before the answer %s when it is there', (_, most, sent) => {
  const refine = new Taps(taps => {
    heard.push(taps);
    return send(WeaponRandomWeaponPro, { id: 1, weaponId: taps });
  }, most);
  for (let tap = 0; tap < 4; tap++) refine.add();
  expect([heard, refine.waiting]).toEqual([[1], 4]);
  for (const _answer of sent) server.say(WeaponRandomWeaponOkPro);
  expect([heard, refine.waiting]).toEqual([sent, 0]);
  refine.add(2);
  refine.add();
  server.say(ErrorProtocolErrorPro, { cause: '材料不足' });
  expect(refine.waiting).toBe(0);
});
