/*
 * Plays requests against a fake server and writes down in heard which handlers ran, and in what
 * order. Replies are matched to requests by number where one fits, else by kind and age. A new
 * FakeServer stands for a new connection and ends what was under way on the last one, while open
 * questions and the mark for lost deeds live in the module and pass from test to test.
 */
import { clock } from '@engine';
import { beforeEach, expect, it } from 'vitest';
import { EventMgr } from '../events/EventMgr';
import { ErrorProtocolErrorPro } from '../proto/error';
import { FriendSearchFriendOkPro, FriendSearchFriendPro } from '../proto/friend';
import {
  MailDeleteMailOkPro,
  MailDeleteMailPro,
  MailGetMailListOkPro,
  MailGetMailListPro,
  MailReadMailPro,
} from '../proto/mail';
import { PurchaseGetOrderNumPro } from '../proto/purchase';
import { FakeServer } from './FakeServer';
import { Request } from './Request';
import { send } from './talk';

let server: FakeServer, heard: unknown[];
beforeEach(() => {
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
  // A refusal without a number fits a request of any kind, so age alone decides, and the first
  // search fails, not the mail.
  server.say(ErrorProtocolErrorPro, { cause: '查无此人' });
  server.say(MailGetMailListOkPro);
  found(20);
  expect(heard).toEqual([[1, 'failed'], 'mail', [2, 20]]);
});

it('finds by its number whom the server answers, also when it refuses', () => {
  send(MailGetMailListPro)?.answered(() => heard.push('mail'));
  find(1);
  find(2);
  const numbers = server.heard.map(({ serialNum }) => serialNum);
  // This match shows that the server numbers its answers. From here on an answer without a number
  // is a push, although the mail and the first search still wait.
  server.say(ErrorProtocolErrorPro, { cause: '查无此人', serialNum: numbers[2] });
  // nobody has asked for a push
  server.say(MailGetMailListOkPro);
  found(10);
  // and nobody waits for what becomes of a line in the chat
  server.say(ErrorProtocolErrorPro, { cause: '尚未加入联盟', serialNum: numbers[2]! + 1 });
  expect(heard).toEqual([[2, 'failed']]);
  server.say(FriendSearchFriendOkPro, { offTime: 20, serialNum: numbers[1] });
  server.say(MailGetMailListOkPro, { serialNum: numbers[0] });
  expect(heard.slice(1)).toEqual([[1, 20], 'mail']);
});

it('still finds who has asked when a server counts its own answers', () => {
  find(1);
  server.say(FriendSearchFriendOkPro, { offTime: 10, serialNum: server.heard[0]!.serialNum });
  find(2);
  // 999 matches nobody, but it is neither a missing number nor a refusal, so the oldest request of
  // this kind gets the answer.
  server.say(FriendSearchFriendOkPro, { offTime: 20, serialNum: 999 });
  expect(heard).toEqual([
    [1, 10],
    [2, 20],
  ]);
});

it('forgets who has left, and all on a connection that has ended', () => {
  const screen = {};
  find(1, screen);
  send(MailDeleteMailPro, { mailId: 2 })?.failed(() => heard.push('not deleted'));
  EventMgr.removeEventListenerByTarget(screen);
  // The answer still takes the request out; there is just no handler left to call.
  found(10);
  server = new FakeServer();
  server.say(MailDeleteMailOkPro);
  expect(heard).toEqual(['not deleted']);
});

it('asks a question again that a lost connection left open, but does no deed twice', () => {
  send(MailGetMailListPro)?.answered(() => heard.push('mail'));
  send(PurchaseGetOrderNumPro, { chargePointId: 1, channel: 0, sdkType: 0, ticketItem: '' })?.failed(() =>
    heard.push('no order'),
  );
  // The first round reports the lost order and clears the mark, so the second returns false. The
  // repeated question is lost in its turn and stays open again; its answer later runs back through
  // the chain to the first handler.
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

it('does a deed once while the line stands still, and again when the server has passed it over', () => {
  const buy = () =>
    !!send(PurchaseGetOrderNumPro, { chargePointId: 1, channel: 0, sdkType: 0, ticketItem: '' });
  expect(buy()).toBe(true);
  // 20 seconds are well over the patience of 8, but nothing sent later has been answered yet, so
  // the order still counts as awaited. The answer to find(1) then marks it as passed over.
  clock.set(clock.now() + 20_000);
  expect(buy()).toBe(false);
  find(1);
  found(10);
  expect([buy(), server.heard.length]).toEqual([true, 3]);
});

it('tells of a lost deed whoever has sent it, but not of what the game only notes', () => {
  // Clears the mark that lost deeds of earlier tests may have left in the module.
  Request.askAgain();
  send(MailReadMailPro, { mailId: 1 });
  server = new FakeServer();
  expect(Request.askAgain()).toBe(false);
  send(MailDeleteMailPro, { mailId: 1 });
  server = new FakeServer();
  expect(Request.askAgain()).toBe(true);
});
