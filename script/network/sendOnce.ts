import { Button, clock } from '@engine';
import type { AbstractData } from '../proto/Base/AbstractData';
import { Request } from './Request';
import { type Given, type MessageClass, send, wordsOf } from './talk';

/** milliseconds within which two taps are meant as one */
const DOUBLE_TAP = 400,
  /** design pixels */
  NEAR = 40,
  /** after which a lost answer is no longer waited for */
  PATIENCE = 8000;

const age = ({ sentAt }: Request) => Math.abs(clock.now() - sentAt),
  isNear = (one: Request['place'], other: Request['place']) =>
    !one || !other || Math.hypot(one[0] - other[0], one[1] - other[1]) < NEAR;

/**
 * Sends what a player's tap buys, uses or takes. A double tap acts once: the same isn't sent again while its answer is on
 * the way, nor anything of its kind at the same place right after the answer, when another row may have moved under the
 * finger. Nothing is returned when nothing went out.
 */
export function sendOnce<Message extends AbstractData>(
  Class: MessageClass<Message>,
  ...fields: Given<Message>
) {
  const same = Request.find(wordsOf(Class, fields[0])),
    last = Request.deeds.get(Class.id),
    place = Button.acting?.node.toScene(0, 0),
    isSecondHalf = last?.isOver && age(last) < DOUBLE_TAP && isNear(place, last.place);
  if ((same && age(same) < PATIENCE) || isSecondHalf) return;
  const request = send(Class, ...fields);
  if (!request) return;
  request.place = place;
  request.repeat = undefined;
  Request.deeds.set(Class.id, request as Request);
  Request.onDeed?.(request as Request);
  return request;
}
