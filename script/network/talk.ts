import type { Owner } from '@engine';
import { EventMgr, type EventHandler } from '../events/EventMgr';
import { AccountRoleActorLoginOkPro } from '../proto/account';
import type { AbstractData, MessageId } from '../proto/Base/AbstractData';
import { ProtocolMap } from '../proto/Base/ProtocolMap';
import { NetMgr } from './NetMgr';
import { Request } from './Request';

export type MessageClass<Message extends AbstractData> = (new () => Message) &
  Pick<typeof AbstractData, 'id' | 'answer' | 'isQuestion'>;
/** the fields of a message, all of which a request must have */
type FieldsOf<Message> = Omit<Message, keyof AbstractData>;
export type Given<Message> = keyof FieldsOf<Message> extends never ? [] : [fields: FieldsOf<Message>];

/** The shared instance of a message: what was sent or received last. */
export const messageOf = <Message extends AbstractData>({ id }: MessageClass<Message>) =>
  ProtocolMap.GetProClassToID(id) as Message;

export const wordsOf = ({ id }: MessageClass<AbstractData>, fields?: object) =>
  `${id} ${JSON.stringify(fields)}`;

type Sent<Message extends AbstractData> = Request<NonNullable<Message['answer']>> | undefined;
/**
 * A question that is repeated before its answer has come is the same request: all who asked hear the one answer. Nothing
 * is returned when the message neither went out nor waits for the connection.
 */
export function send<Message extends AbstractData>(
  Class: MessageClass<Message>,
  ...given: Given<Message>
): Sent<Message> {
  const [fields] = given,
    message = Object.assign(messageOf(Class), fields),
    isSent = NetMgr.send(message.type, message.subType) >= 0,
    words = wordsOf(Class, fields),
    repeat = () => send(Class, ...given) as Request | undefined;
  return (
    isSent
      ? new Request(Class.id, words, Class.answer?.id, Class.isQuestion ? repeat : undefined)
      : Request.find(words)
  ) as Sent<Message>;
}

const heard = new WeakMap<object, EventHandler<MessageId>>();

/** Calls the handler with each message of this kind, until its owner's listeners are removed. */
export function receive<Message extends AbstractData>(
  { id }: MessageClass<Message>,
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
/** Asks anew when a day has begun, or a lost connection is back: either way the player enters the game again. */
export const eachDay = (ask: () => void, owner: Owner) => receive(AccountRoleActorLoginOkPro, ask, owner);
