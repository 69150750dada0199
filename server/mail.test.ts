/*
 * Checks the mailbox through the list request, with a clock that the tests move by hand.
 * Neighbours' letters are put into the box when the list is asked for, so the order of passing
 * time and asking decides what gets counted. One test follows those letters through a long
 * absence, the other a box that is filled beyond its limit.
 */
import { MailGetMailListOkPro, MailGetMailListPro } from '@script/proto/mail';
import { expect, it } from 'vitest';
import { clock } from './frame';
import { sendLetter } from './mail';
import { enterGame } from './testing';

const DAY = 86_400,
  listOf = (me: ReturnType<typeof enterGame>) => me.ask(MailGetMailListPro, {}, MailGetMailListOkPro),
  /** for a day of the gifts of seven logins */
  UNTAKEN = 1;

it('brings letters of neighbours now and then, and no flood after a long absence', () => {
  const me = enterGame();
  expect(listOf(me).mailTitle).toEqual(['掌门亲启', '江湖行路须知']);
  clock.pass(DAY / 4);
  expect(listOf(me).mailId).toHaveLength(3);
  clock.pass(30 * DAY);
  const { sendTime, mailContent, senderName } = listOf(me);
  // Two greetings, one letter after six hours and the three that wait after a month make six.
  expect(sendTime).toHaveLength(6 + UNTAKEN);
  expect(sendTime).toEqual([...sendTime].sort());
  expect(mailContent.join()).not.toContain('{');
  expect(senderName.every(Boolean)).toBe(true);
});

it('never throws away what still holds something when the box is full', () => {
  const me = enterGame(),
    send = (count: number, ids: string) => {
      for (let i = 0; i < count; i++)
        sendLetter(me.player, { title: '', text: '', from: '', ids, nums: ids && '1' });
    };
  send(40, '');
  expect(listOf(me).mailId).toHaveLength(30);
  send(35, '10002');
  // The 35 gifts have pushed out the letters that held nothing; the 36th is a greeting with goods
  // in it.
  expect(listOf(me).isReceive).toEqual(Array(36).fill(false));
  // and the neighbours wait until there is room
  clock.pass(30 * DAY);
  expect(listOf(me).mailId).toHaveLength(36 + UNTAKEN);
});
