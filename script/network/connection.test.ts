/*
 * Runs the client's network code over real sockets against a small server on this machine. Game
 * timers are moved on by hand, whereas sockets need real time, so the tests alternate between
 * passSeconds and polling. Each test begins with a fresh server and a newly initialised node;
 * enter leads through account login and role login. Trouble then comes from a dead or silent
 * server or a changed login road, and its handling is read from the mocked screens.
 */
import { type AddressInfo, createServer, type Socket } from 'node:net';
import { clock, events, Scene } from '@engine';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { loginSDK } from '../config/LoginSDK';
import {
  AccountGetRandomNamePro,
  AccountLoginOkPro,
  AccountLoginPro,
  AccountRoleActorLoginOkPro,
  AccountRoleActorLoginPro,
} from '../proto/account';
import type { AbstractData } from '../proto/Base/AbstractData';
import { ProtocolMap } from '../proto/Base/ProtocolMap';
import { readRequest, writeReply } from '../proto/Base/serverEnd';
import { PlayerUseItemPro } from '../proto/player';
import { SystemShakeHandsPro } from '../proto/system';
import { NetMgr } from './NetMgr';
import { NetNode } from './NetNode';
import { messageOf, receive, send } from './talk';
import '../proto/all';

/** Answers logins and signs of life, and keeps what it hears. */
class GameServer {
  heard: AbstractData[] = [];
  isSilent = false;
  /**
   * With 0 the system picks a free port. start keeps it, so a server started again after die is
   * found at the same address.
   */
  private port = 0;
  private server!: WebSocketServer;

  async start() {
    this.server = new WebSocketServer({ port: this.port, path: '/ws' });
    this.server.on('connection', socket =>
      socket.on('message', (frame: Buffer) => {
        const request = readRequest(frame)!;
        this.heard.push(request);
        const reply = this.answer(request);
        if (reply && !this.isSilent) socket.send(reply);
      }),
    );
    await new Promise(resolve => this.server.once('listening', resolve));
    this.port = (this.server.address() as { port: number }).port;
  }
  private answer(request: AbstractData) {
    if (request instanceof AccountLoginPro) return writeReply(AccountLoginOkPro, { playerIds: [100_001] });
    if (request instanceof AccountRoleActorLoginPro)
      return writeReply(AccountRoleActorLoginOkPro, { playerId: request.playerId });
    if (request instanceof SystemShakeHandsPro)
      return writeReply(SystemShakeHandsPro, { code: request.code + 1 });
  }
  /** ends every connection in the middle of a frame */
  async die() {
    for (const client of this.server.clients) {
      const { _socket: wire } = client as unknown as { _socket: Socket };
      // The header announces a binary frame of 100 bytes, of which three follow before the wire
      // ends, so the client gets no proper closing of the socket.
      wire.end(Buffer.from([0x82, 100, 1, 2, 3]));
    }
    await new Promise(resolve => this.server.close(resolve));
  }
  get url() {
    return `ws://127.0.0.1:${this.port}/ws`;
  }
  get names() {
    return this.heard.map(message => message.ClsName);
  }
}

const screens = {
    reconnectTips: vi.fn(),
    reconnectionFailure: vi.fn(),
    rewardTip: vi.fn(),
  },
  scene = new Scene(),
  account = {
    uuid: 'player',
    version: '1',
    model: '',
    token: 'secret',
    channel: 1,
    idfa: '',
    choiceAreaId: '1_1',
    language: 'CN',
    clientVersion: '1',
  };
let server: GameServer;

function passSeconds(seconds: number) {
  // The loop never yields, so no reply or socket event gets in between two of these seconds. What
  // must arrive has to be awaited before or after.
  for (let second = 0; second < seconds; second++) scene.tick(1);
}
function logIn() {
  NetMgr.connect({ url: server.url });
  // The socket is still connecting at this point, so the login has to be kept until it is open.
  return send(AccountLoginPro, account);
}
async function enter() {
  logIn();
  send(AccountRoleActorLoginPro, { playerId: 100_001, isNewScene: false });
  await expect.poll(() => messageOf(AccountRoleActorLoginOkPro).playerId).toBe(100_001);
}

beforeEach(async () => {
  vi.stubGlobal('WebSocket', WebSocket);
  // These are static, so what one test switches off or replaces would otherwise reach the next.
  loginSDK.isLogin = NetNode.isReconnection = true;
  NetNode.loginRoad = logIn;
  server = new GameServer();
  await server.start();
  NetMgr.initBusinessNetNode(screens);
  ProtocolMap.Init();
});
afterEach(async () => {
  NetMgr.close();
  await server.die();
});

it('sends nothing but the login road first, and requests as they were when they were made', async () => {
  expect(send(PlayerUseItemPro, { playerItemId: 0, itemId: 1, useNum: 1 })).toBeUndefined();
  expect(logIn()).toBeDefined();
  expect(send(PlayerUseItemPro, { playerItemId: 0, itemId: 1, useNum: 1 })).toBeUndefined();
  send(AccountRoleActorLoginPro, { playerId: 100_001, isNewScene: false });
  // Both go through the one instance of the message, so each has to be encoded when it is sent,
  // not when the socket opens. The two refused uses above have taken no number.
  for (const itemId of [70_006, 70_007])
    expect(send(PlayerUseItemPro, { playerItemId: 0, itemId, useNum: 1 })).toBeDefined();
  await expect.poll(() => server.heard).toHaveLength(4);
  expect(server.heard).toMatchObject([
    { uuid: 'player', serialNum: 1 },
    { playerId: 100_001, serialNum: 2 },
    { itemId: 70_006, serialNum: 3 },
    { itemId: 70_007, serialNum: 4 },
  ]);
});

it('asks a quiet server for a sign of life, and gives up one that stays silent', async () => {
  await enter();
  passSeconds(15);
  await expect.poll(() => messageOf(SystemShakeHandsPro).code).toBe(1);
  server.isSilent = true;
  passSeconds(29);
  expect(screens.reconnectTips).not.toHaveBeenCalledWith(true);
  // The sign of life at 15 seconds was answered. After it 29 silent seconds are borne, and the
  // thirtieth ends the line.
  passSeconds(1);
  expect(screens.reconnectTips).toHaveBeenCalledWith(true);
});

it('asks at once after a sleep, and soon gives up a line that broke meanwhile', async () => {
  await enter();
  const sleep = () => {
      // Only the clock jumps, without ticks, as if the timers had stood still during the sleep.
      clock.set(clock.now() + 60_000);
      events.emit('foreground');
    },
    { code } = messageOf(SystemShakeHandsPro);
  sleep();
  await expect.poll(() => messageOf(SystemShakeHandsPro).code).toBe(code + 1);
  // One second more than the five that a silent server gets below: the answer has called off the
  // short wait.
  passSeconds(6);
  expect(screens.reconnectTips).not.toHaveBeenCalledWith(true);
  server.isSilent = true;
  sleep();
  passSeconds(5);
  expect(screens.reconnectTips).toHaveBeenCalledWith(true);
});

it('gives up a server that takes the account login and never answers', async () => {
  server.isSilent = true;
  logIn();
  await expect.poll(() => server.names).toEqual(['AccountLoginPro']);
  passSeconds(29);
  expect(screens.reconnectTips).not.toHaveBeenCalledWith(true);
  passSeconds(1);
  expect(screens.reconnectTips).toHaveBeenLastCalledWith(true);
});

it('leaves a new player alone who watches the story for minutes before choosing a name', async () => {
  logIn();
  const heard = vi.fn();
  receive(AccountLoginOkPro, heard);
  await expect.poll(() => heard).toHaveBeenCalled();
  // Far beyond the 30 seconds that an unanswered login gets: once it is answered, not even a sign
  // of life is asked for here, as the names below show.
  passSeconds(600);
  expect(send(AccountGetRandomNamePro, { sex: 1 })).toBeDefined();
  await expect.poll(() => server.names).toEqual(['AccountLoginPro', 'AccountGetRandomNamePro']);
  expect(screens.reconnectTips).not.toHaveBeenCalledWith(true);
});

it('logs in again once a server that died in the middle of a frame is back, and stays', async () => {
  await enter();
  await server.die();
  await expect.poll(() => screens.reconnectTips).toHaveBeenLastCalledWith(true);
  expect(send(PlayerUseItemPro, { playerItemId: 0, itemId: 1, useNum: 1 })).toBeUndefined();
  await server.start();
  server.heard = [];
  passSeconds(3);
  await expect.poll(() => server.names).toEqual(['AccountLoginPro']);
  expect(screens.reconnectTips).toHaveBeenLastCalledWith(false);
  // The next round was already set for 5 seconds after the first. It must have been called off, or
  // a second login would appear below.
  passSeconds(60);
  send(AccountGetRandomNamePro, { sex: 1 });
  await expect.poll(() => server.names).toEqual(['AccountLoginPro', 'AccountGetRandomNamePro']);
  expect(screens.reconnectionFailure).not.toHaveBeenCalled();
});

it.each([
  ['refuses every connection', logIn],
  ['has no proper address', () => NetMgr.connect({ url: 'ws://undefined:undefined/ws' })],
  ['does not even answer with its server list', () => {}],
])('asks the player after five rounds if the server %s', async (_, road) => {
  NetNode.loginRoad = vi.fn(road);
  // enter uses logIn itself, so this first connection works, and the road set above matters only
  // for the rounds.
  await enter();
  await server.die();
  await expect.poll(() => screens.reconnectTips).toHaveBeenLastCalledWith(true);
  const rounds: number[] = [];
  for (let second = 1; second <= 48; second++) {
    const before = vi.mocked(NetNode.loginRoad).mock.calls.length;
    passSeconds(1);
    if (vi.mocked(NetNode.loginRoad).mock.calls.length > before) rounds.push(second);
    // Gives a refused connection real time to report its end before the next second.
    await new Promise(resolve => setTimeout(resolve, 5));
  }
  // The waits are 3, 5, 7, 9 and 11 seconds, which add up to these. One more wait of 13 ends at
  // 48, and asks the player if the fifth round has reported nothing by then.
  expect(rounds).toEqual([3, 8, 15, 24, 35]);
  expect(screens.reconnectionFailure).toHaveBeenCalledOnce();

  await server.start();
  NetNode.loginRoad = logIn;
  // Stands for a new loss. The first round comes after 3 seconds again, so the failure has left
  // the count of rounds reset.
  NetNode.GetSoket().onClosed();
  passSeconds(3);
  await expect.poll(() => screens.reconnectTips).toHaveBeenLastCalledWith(false);
});

it('keeps to its question when the last connection fails only after it', async () => {
  // Takes connections but never answers the handshake, so a client's socket neither opens nor
  // fails until its wire is destroyed.
  const wires: Socket[] = [],
    silent = createServer(wire => wires.push(wire.on('error', () => {})));
  await new Promise<void>(resolve => silent.listen(0, resolve));
  NetNode.loginRoad = () =>
    void NetMgr.connect({ url: `ws://127.0.0.1:${(silent.address() as AddressInfo).port}/ws` });
  await enter();
  await server.die();
  await expect.poll(() => screens.reconnectTips).toHaveBeenLastCalledWith(true);
  passSeconds(35);
  await expect.poll(() => wires.length).toBeGreaterThan(0);
  // 35 and 13 make 48, when the question comes although the last socket still hangs.
  passSeconds(13);
  expect(screens.reconnectionFailure).toHaveBeenCalledOnce();
  screens.reconnectTips.mockClear();
  // Only now does that socket's wire end. The client has given it up already, so this must not
  // start new rounds.
  for (const wire of wires) wire.destroy();
  await new Promise(resolve => silent.close(resolve));
  passSeconds(60);
  expect(screens.reconnectTips).not.toHaveBeenCalled();
});

// The last column counts the questions put to the player: an ended session leads to one, but
// without a login onLost returns before it does anything.
it.each([
  ['the server has ended the session', () => (NetNode.isReconnection = false), 1],
  ['nobody is logged in', () => (loginSDK.isLogin = false), 0],
])('does not restore the connection when %s', async (_, happen, failures) => {
  NetNode.loginRoad = vi.fn();
  await enter();
  happen();
  // Waiting for this call makes sure that the 60 seconds pass after the loss has been reported,
  // not before it.
  const closed = vi.spyOn(NetNode.GetSoket(), 'onClosed');
  await server.die();
  await expect.poll(() => closed).toHaveBeenCalledOnce();
  passSeconds(60);
  expect(NetNode.loginRoad).not.toHaveBeenCalled();
  expect(screens.reconnectionFailure).toHaveBeenCalledTimes(failures);
});
