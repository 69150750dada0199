// How a service answers the requests of the game: on(Request, (player, fields) => reply(Reply, fields)).
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { writeReply } from '@script/proto/Base/serverEnd';
import type { Client } from './client';
import type { Player } from './player';

/** a message on its way to a client */
export type Frame = Uint8Array;
/** one message, or several in their order */
export type Answer = Frame | Frame[] | void;
type MessageClass<Message extends AbstractData> = (new () => Message) & { id: string };
type Handler = (client: Client, request: AbstractData) => Answer;

/** by the id of the request */
export const handlers = new Map<string, Handler>();
export const handlerOf = (id: string) => handlers.get(id);

/** The request that this answers comes from somebody who need not have a role yet. */
export function onGuest<Request extends AbstractData>(
  Request: MessageClass<Request>,
  handler: (client: Client, request: Request) => Answer,
) {
  if (handlers.has(Request.id)) throw new Error(`${Request.name} is answered twice`);
  handlers.set(Request.id, handler as unknown as Handler);
}
/** Answers a player's request. Whatever it changes is undone when it refuses. */
export function on<Request extends AbstractData>(
  Request: MessageClass<Request>,
  handler: (player: Player, request: Request) => Answer,
) {
  onGuest(Request, (client, request) => {
    if (client.player) return handler(client.player, request);
  });
}

/** The message as it will travel: fields that are not given are 0, empty or false. */
export const reply = <Reply extends AbstractData>(Class: new () => Reply, fields?: Partial<Reply>): Frame =>
  writeReply(Class, fields);

export class Refusal extends Error {}
/** Ends a request, undoes what it changed, and tells the player why. */
export function refuse(cause: string): never {
  throw new Refusal(cause);
}
