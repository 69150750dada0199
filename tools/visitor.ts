// A player without a screen: he speaks the wire format, and hears every answer at once.
//   const me = enterGame();
//   expect(me.ask(PlayerUseItemPro, { … }, PlayerUseItemOkPro).itemId).toEqual([10002]);
import { settings } from '@content/tables';
import { Tunable } from '@script/names/enums/tunables';
import {
  AccountCreateRoleActorOkPro,
  AccountCreateRoleActorPro,
  AccountLoginOkPro,
  AccountLoginPro,
  AccountRoleActorLoginOkPro,
  AccountRoleActorLoginPro,
} from '@script/proto/account';
import type { AbstractData } from '@script/proto/Base/AbstractData';
import { BufferWriter } from '@script/proto/Base/BufferWriter';
import { readPacket, writePacket } from '@script/proto/Base/packet';
import { classOf } from '@script/proto/Base/ProtocolMap';
import { ErrorProtocolErrorPro } from '@script/proto/error';
import { everybody, type Player, playerWith } from '../server/frame';
import { handlers } from '../server/frame/answer';
import { Client } from '../server/frame/client';
import type { Column } from '../server/frame/goods';
import '../server/frame/services';
import { openSession } from '../server/sessions';

/** all that the game may ask */
export const REQUESTS = [...handlers.keys()].map(id => classOf(id)!);

type Fields<Message> = Partial<Omit<Message, keyof AbstractData>>;
const writer = new BufferWriter(),
  reader = new BufferWriter();

export class Visitor {
  /** every message, in the order in which it came */
  readonly heard: AbstractData[] = [];
  isConnected = true;
  private readonly client = new Client({
    send: frame => this.hear(frame),
    close: () => this.leave(),
  });

  constructor(readonly account: string) {}
  get player(): Player {
    return playerWith(this.account)!;
  }

  /** What the server makes of a request is in `heard` when this returns. */
  send<Request extends AbstractData>(Class: new () => Request, fields?: Fields<Request>) {
    this.client.receive(writePacket(writer, Object.assign(new Class(), fields)));
  }
  /** The answer, or an error with the cause if the server refuses. */
  ask<Request extends AbstractData, Reply extends AbstractData>(
    Class: new () => Request,
    fields: Fields<Request>,
    Reply: new () => Reply,
  ) {
    const before = this.heard.length;
    this.send(Class, fields);
    const news = this.heard.slice(before),
      refusal = news.find(message => message instanceof ErrorProtocolErrorPro),
      answer = news.findLast(message => message instanceof Reply);
    if (refusal || !answer) throw new Error(refusal?.cause ?? `no ${Reply.name}`);
    return answer as Reply;
  }
  /** the last message of a kind */
  last<Message extends AbstractData>(Class: new () => Message) {
    return this.heard.findLast(message => message instanceof Class) as Message | undefined;
  }
  /** gives him goods, as some other feature would */
  given(ids: Column, nums: Column) {
    this.player.grant(ids, nums);
    this.client.inform();
  }
  leave() {
    this.isConnected = false;
    this.client.leave();
  }

  login() {
    const token = openSession(this.account);
    return this.ask(AccountLoginPro, { uuid: this.account, token }, AccountLoginOkPro);
  }
  enter(playerId: number) {
    return this.ask(AccountRoleActorLoginPro, { playerId }, AccountRoleActorLoginOkPro);
  }
  private hear(frame: Uint8Array) {
    this.heard.push(readPacket(reader, frame, id => new (classOf(id)!)())!);
  }
}

const dowry = settings(Tunable.Dowry);
/** Somebody who is in the game, with a new role unless the account has one. He owns what a new player is given. */
export function enterGame(account = `guest${everybody().length + 1}`) {
  const visitor = new Visitor(account);
  let [playerId] = visitor.login().playerIds;
  if (!playerId) {
    const role = { playerName: `客${everybody().length + 1}`, roleId: 1 };
    [playerId] = visitor.ask(AccountCreateRoleActorPro, role, AccountCreateRoleActorOkPro).playerId;
    visitor.player.grant(dowry.value1, dowry.value2);
  }
  visitor.enter(playerId!);
  return visitor;
}
