// For tests: somebody who plays over a real connection, from the account to his role.
//   const me = await comeIn(server.port, '云中鹤');
//   await me.ask(SystemShakeHandsPro, { code: 7 }, SystemShakeHandsPro);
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
import { WebSocket } from 'ws';
import '@script/proto/all';

/**
 * All players in the process share these two; each packet is read or written within one
 * synchronous call, so connections don't mix.
 */
const writer = new BufferWriter(),
  reader = new BufferWriter();

export class RemotePlayer {
  /** the code with which the connection ended */
  readonly closed: Promise<number>;
  /**
   * Whoever asked last listens here. Before the first ask messages are dropped, and a call without
   * a message means that the connection has closed.
   */
  private hears = (_message?: AbstractData) => {};

  private constructor(readonly socket: WebSocket) {
    this.closed = new Promise(close => socket.once('close', close));
    socket.on('message', data => this.hears(readPacket(reader, data as Buffer, id => new (classOf(id)!)())!));
    socket.on('close', () => this.hears());
  }
  /**
   * Resolves once the handshake is through; an error before that rejects, and no player is made.
   */
  static async open(port: number, origin?: string) {
    const socket = new WebSocket(`ws://127.0.0.1:${port}/ws`, { origin });
    await new Promise((open, fail) => socket.once('open', open).once('error', fail));
    return new RemotePlayer(socket);
  }
  /** The answer; an error if the server refuses or goes away. */
  ask<Request extends AbstractData, Reply extends AbstractData>(
    Class: new () => Request,
    fields: Partial<Request>,
    Reply: new () => Reply,
  ) {
    return new Promise<Reply>((answer, fail) => {
      // This replaces the listener of the ask before, so await each answer before asking again: an
      // earlier ask still waiting would never settle. Messages of other classes are passed over,
      // and what comes after the answer changes nothing, as a promise settles once.
      this.hears = message => {
        if (message instanceof Reply) answer(message);
        else if (!message) fail(new Error('the connection has ended'));
        else if (message instanceof ErrorProtocolErrorPro) fail(new Error(message.cause));
      };
      this.socket.send(writePacket(writer, Object.assign(new Class(), fields)));
    });
  }
}

const sessionOf = async (port: number, account: string, headers = {}) =>
  (await fetch(`http://127.0.0.1:${port}/select?uuid=${account}`, { method: 'POST', headers })).json();

/** into the game, with a new role unless the account has one */
export async function comeIn(port: number, account: string) {
  // The order matters: the token comes over HTTP, and the login on the socket has to present it
  // before a role can be made or entered.
  const { token } = await sessionOf(port, account),
    me = await RemotePlayer.open(port),
    { playerIds } = await me.ask(AccountLoginPro, { uuid: account, token }, AccountLoginOkPro),
    role = { playerName: account, roleId: 1 };
  // A new account has an empty list. The created role's id is pushed into it, so the first entry
  // is there either way.
  if (!playerIds.length)
    playerIds.push(...(await me.ask(AccountCreateRoleActorPro, role, AccountCreateRoleActorOkPro)).playerId);
  // With several roles, the first is entered.
  const record = await me.ask(
    AccountRoleActorLoginPro,
    { playerId: playerIds[0] },
    AccountRoleActorLoginOkPro,
  );
  return { me, record };
}
