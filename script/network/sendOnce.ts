import { clock } from '@engine';
import { EventMgr } from '../common/EventMgr';
import type { AbstractData } from '../proto/Base/AbstractData';
import { AccountLoginOkPro } from '../proto/account';
import { ErrorProtocolErrorPro } from '../proto/error';
import { type Given, type MessageClass, messageOf, send } from './talk';

/** milliseconds within which two taps are meant as one */
const DOUBLE_TAP = 400,
  /** after which a lost answer is no longer waited for */
  PATIENCE = 8000;

interface Request {
  sentAt: number;
  isAnswered: boolean;
}
const requests = new Map<string, Request>();

/**
 * Sends what a player's tap buys, uses or takes. While the last request of that kind is on its way, and for a moment
 * after it was sent, a further one is dropped: a double tap acts once. False when nothing went out.
 */
export function sendOnce<Message extends AbstractData>(
  Class: MessageClass<Message>,
  ...fields: Given<Message>
) {
  const last = requests.get(Class.id),
    pause = last?.isAnswered ? DOUBLE_TAP : PATIENCE;
  if (last && Math.abs(clock.now() - last.sentAt) < pause) return false;
  hearAnswers(messageOf(Class));
  requests.set(Class.id, { sentAt: clock.now(), isAnswered: false });
  const isSent = send(Class, ...fields);
  if (!isSent) requests.delete(Class.id);
  return isSent;
}

/**
 * An answer has the number that follows its request's. A refusal doesn't say what it refuses, and on a new connection
 * nothing is under way any more.
 */
function hearAnswers({ type, subType }: AbstractData) {
  EventMgr.addEventListener(`${type}_${subType + 1}`, onAnswer);
  for (const { id } of [ErrorProtocolErrorPro, AccountLoginOkPro]) EventMgr.addEventListener(id, forget);
}
function onAnswer(name: string) {
  const [main, sub] = name.split('_').map(Number) as [number, number],
    request = requests.get(`${main}_${sub - 1}`);
  if (request) request.isAnswered = true;
}
function forget() {
  for (const request of requests.values()) request.isAnswered = true;
}
