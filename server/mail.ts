// The mailbox: what other services send, and the letters that neighbours write now and then.
import { GREETINGS, LETTERS, goodsOf } from '@content/letters';
import { redDotType } from '@script/names/enums/redDots';
import { MOST_MAILS } from '@script/names/enums/rules';
import { ALL_MAILS } from '@script/names/enums/wire';
import {
  MailDeleteMailOkPro,
  MailDeleteMailPro,
  MailGetMailListOkPro,
  MailGetMailListPro,
  MailReadMailOkPro,
  MailReadMailPro,
  MailReceiveMailItemOkPro,
  MailReceiveMailItemPro,
} from '@script/proto/mail';
import { type Player, now, on, onEnter, part, pick, profile, refuse, reply, sequence } from './frame';
import { escape } from './names';
import { neighbours } from './neighbours';
import { redDot } from './reddots';

interface Letter {
  title: string;
  text: string;
  from: string;
  /** goods that lie in it, as tables name them */
  ids: string;
  nums: string;
}
interface Kept extends Letter {
  id: number;
  time: number;
  isRead: boolean;
  /** nothing lies in it any more */
  isTaken: boolean;
}
/** a neighbour writes every so many seconds, and only so many letters wait for somebody who was away */
const PAUSE = 5 * 3600,
  WAITING = 3;

const mail = part('mail', () => ({ letters: [] as Kept[], last: 0, turn: 0 })),
  turnAt = (time: number) => Math.floor(time / PAUSE);

/** Puts a letter into a player's mailbox, who reads its text as it is, whatever names may be in it. */
export const sendLetter = (player: Player, letter: Letter, time = now()) =>
  sendRich(player, { ...letter, text: escape(letter.text) }, time);
/** When his box is full, the oldest letter that holds nothing gives way, if there is one. */
function sendRich(player: Player, letter: Letter, time = now()) {
  const box = mail(player);
  box.letters.push({ ...letter, id: ++box.last, time, isRead: false, isTaken: !letter.ids });
  const empty = box.letters.findIndex(({ isTaken }) => isTaken);
  if (box.letters.length > MOST_MAILS && empty >= 0) box.letters.splice(empty, 1);
}
const isDone = ({ isRead, isTaken }: Kept) => isRead && isTaken;

/** what the neighbours have written since the player last looked; they know when his box is full */
function deliver(player: Player) {
  const box = mail(player),
    turn = turnAt(now());
  for (
    let next = Math.max(box.turn + 1, turn - WAITING + 1);
    next <= turn && box.letters.length < MOST_MAILS;
    next++
  ) {
    const chance = sequence(player.id + next),
      { name, sect } = pick(neighbours(), chance),
      letter = pick(LETTERS, chance),
      text = letter.text.replace('{0}', escape(profile(player).sect));
    sendRich(player, { ...letter, text, from: `${sect}　${name}`, ...goodsOf(letter) }, next * PAUSE);
  }
  box.turn = turn;
}
onEnter(player => {
  const box = mail(player);
  if (!box.turn) {
    box.turn = turnAt(now());
    for (const letter of GREETINGS) sendRich(player, { ...letter, ...goodsOf(letter) });
  }
  deliver(player);
});
// while he plays, the dot tells of a letter, and he gets it when he looks
redDot(redDotType.Mail, player => {
  const { letters, turn } = mail(player);
  return turn < turnAt(now()) || letters.some(letter => !isDone(letter));
});

/** year, month, day, hour and minute in UTC+8 */
const dateOf = (time: number) =>
  new Date((time + 8 * 3600) * 1000).toISOString().slice(0, 16).replace('T', ' ');

on(MailGetMailListPro, player => {
  deliver(player);
  const { letters } = mail(player);
  return reply(MailGetMailListOkPro, {
    mailId: letters.map(({ id }) => id),
    mailType: letters.map(() => 0),
    mailTitle: letters.map(({ title }) => title),
    mailContent: letters.map(({ text }) => text),
    sendTime: letters.map(({ time }) => dateOf(time)),
    showItemIds: letters.map(({ ids }) => ids),
    showItemNums: letters.map(({ nums }) => nums),
    isRead: letters.map(({ isRead }) => isRead),
    isAttach: letters.map(({ ids }) => !!ids),
    isReceive: letters.map(({ isTaken }) => isTaken),
    senderId: letters.map(() => 0),
    senderName: letters.map(({ from }) => from),
  });
});

const letterOf = (player: Player, id: number) =>
  mail(player).letters.find(letter => letter.id === id) ?? refuse('此信已不在信匣中');

on(MailReadMailPro, (player, { mailId }) => {
  letterOf(player, mailId).isRead = true;
  return reply(MailReadMailOkPro);
});
on(MailDeleteMailPro, (player, { mailId }) => {
  const box = mail(player),
    done = mailId === ALL_MAILS ? box.letters.filter(isDone) : [letterOf(player, mailId)];
  if (!done.length) refuse('没有可删除的邮件');
  if (!done.every(({ isTaken }) => isTaken)) refuse('请先领取附件');
  box.letters = box.letters.filter(letter => !done.includes(letter));
  return reply(MailDeleteMailOkPro);
});
on(MailReceiveMailItemPro, (player, { mailId }) => {
  const { letters } = mail(player),
    full = (mailId === ALL_MAILS ? letters : [letterOf(player, mailId)]).filter(({ isTaken }) => !isTaken);
  if (!full.length) refuse('没有可领取的附件');
  for (const letter of full) letter.isTaken = letter.isRead = true;
  return reply(MailReceiveMailItemOkPro, {
    mailId: full.map(({ id }) => id),
    ...player.grant(full.map(({ ids }) => ids).join('|'), full.map(({ nums }) => nums).join('|')),
  });
});
