import type { Owner } from '@engine';
import { EventMgr, type EventHandler } from '../events/EventMgr';
import type { AbstractData, MessageId } from '../proto/Base/AbstractData';
import { ProtocolMap } from '../proto/Base/ProtocolMap';
import { NetMgr } from './NetMgr';
import { Request } from './Request';

type Registered<Message> = (new () => Message) & Pick<typeof AbstractData, 'id'>;
export type MessageClass<Message extends AbstractData> = Registered<Message> &
  Pick<typeof AbstractData, 'answer' | 'isStep' | 'isNote' | 'asks'>;
/** the fields of a message, all of which a request must have */
export type FieldsOf<Message> = Omit<Message, keyof AbstractData>;
export type Given<Message> = keyof FieldsOf<Message> extends never ? [] : [fields: FieldsOf<Message>];

/** The shared instance of a message: what was sent or received last. */
export const messageOf = <Message extends AbstractData>({ id }: Registered<Message>) =>
  ProtocolMap.GetProClassToID(id) as Message;

const wordsOf = ({ id }: MessageClass<AbstractData>, fields?: object) => `${id} ${JSON.stringify(fields)}`;

type Sent<Message extends AbstractData> = Request<NonNullable<Message['answer']>> | undefined;
/**
 * Says something to the server. Nothing is returned when the message neither went out nor waits for the connection: a deed
 * isn't done again while its answer is on the way. Who asks the same twice hears the one answer.
 */
export function send<Message extends AbstractData>(
  Class: MessageClass<Message>,
  ...given: Given<Message>
): Sent<Message> {
  const [fields] = given,
    words = wordsOf(Class, fields),
    same = Request.find(words) as Sent<Message>,
    isQuestion = Class.asks(fields);
  if (same && !isQuestion) return;
  const message = Object.assign(messageOf(Class), fields),
    isSent = NetMgr.send(message.type, message.subType) >= 0,
    repeat = () => send(Class, ...given) as Request | undefined;
  return isSent ? new Request(Class, words, message.serialNum, isQuestion ? repeat : undefined) : same;
}

const heard = new WeakMap<object, EventHandler<MessageId>>();

/** Calls the handler with each message of this kind, until its owner's listeners are removed. */
export function receive<Message extends AbstractData>(
  { id }: Registered<Message>,
  handler: (message: Message) => void,
  owner?: Owner,
) {
  // a method that is added again is still called once
  if (!heard.has(handler))
    heard.set(handler, function (this: unknown, _name, message) {
      handler.call(this, message as Message);
    });
  EventMgr.addEventListener(id, heard.get(handler)!, owner);
}
