import { timers } from '@engine';
import {
  AccountCreateRoleActorPro,
  AccountGetRandomNamePro,
  AccountLoginPro,
  AccountRoleActorLoginPro,
} from '../proto/account';
import { ProtocolPro } from '../proto/Base/ProtocolPro';
import type { NetScreens } from './NetMgr';
import { NetProtocolHelper } from './NetProtocolHelper';
import { Reconnection } from './Reconnection';
import { WebSock } from './WebSock';

const { MAIN_SYSTEM, SYSTEM_ShakeHands } = ProtocolPro;
/** Until one of these has been sent, only the account login goes out. */
const ENTRIES = [AccountGetRandomNamePro.id, AccountCreateRoleActorPro.id, AccountRoleActorLoginPro.id];

enum NetNodeState {
  Closed,
  Connecting,
  /** the socket is open, but not every message is loaded yet */
  Checking,
  Working,
}

/** seconds from the last packet until the server is asked for a sign of life, and until it is given up */
const HEARTBEAT = 15,
  SILENCE = 30;

/** The connection to the game server. */
export class NetNode {
  /** Cleared when the server ends the session on purpose: the connection is then not restored. */
  static isReconnection = true;
  /** Runs the login road again, from the server list on; what is left of an earlier run is dropped first. */
  static loginRoad = () => {};
  /** Its `onClosed()` begins to restore a lost connection anew. */
  static GetSoket = () => NetNode.socket;
  private static socket: WebSock;

  private state = NetNodeState.Closed;
  private readonly socket = new WebSock();
  private readonly protocol: NetProtocolHelper;
  private readonly reconnection: Reconnection;
  /** frames that wait for the connection */
  private queue: Uint8Array<ArrayBuffer>[] = [];
  /** Before the player enters with a role, or makes one, only the messages of that road go out. */
  private isEntered = false;
  private isAnswered = false;

  /** The first page does without most messages: they load while the connection opens. */
  private messages?: Promise<unknown>;

  constructor(screens: NetScreens) {
    const { socket } = this;
    NetNode.socket = socket;
    socket.onConnected = () => this.onConnected();
    socket.onMessage = frame => this.onMessage(frame);
    socket.onError = event => console.error(event);
    socket.onClosed = () => this.onClosed();
    this.protocol = new NetProtocolHelper(screens);
    this.reconnection = new Reconnection(screens, this);
  }

  connect(url: string) {
    this.end();
    this.state = NetNodeState.Connecting;
    this.protocol.reset();
    this.messages = import('../proto/all').catch(console.error);
    this.socket.connect(url);
  }
  get isRestorable() {
    return NetNode.isReconnection;
  }
  restore() {
    this.end();
    NetNode.loginRoad();
  }
  close(code?: number, reason?: string) {
    this.reconnection.stop();
    this.end(code, reason);
  }

  /** 1 when the message went out, 0 when it waits for the connection, -1 when it did neither */
  send(main: number, sub: number) {
    const id = `${main}_${sub}`,
      isLogin = id === AccountLoginPro.id;
    if (ENTRIES.includes(id)) this.enter();
    if (!this.isEntered && !isLogin) {
      console.debug('socket send msg out ...', id);
      return -1;
    }
    if (this.state === NetNodeState.Closed) {
      console.error('NetNode request error! current state is', this.state, id);
      return -1;
    }
    if (isLogin) {
      this.queue = [];
      timers.once(this.giveUp, SILENCE);
    }
    const frame = this.protocol.encodeProto(id);
    if (!frame) return -1;
    if (this.state === NetNodeState.Working) {
      this.socket.send(frame);
      return 1;
    }
    this.queue.push(frame);
    return 0;
  }

  private enter() {
    this.isEntered = true;
    this.watch();
  }
  private end(code?: number, reason?: string) {
    this.socket.close(code, reason);
    this.state = NetNodeState.Closed;
    this.isEntered = this.isAnswered = false;
    timers.unschedule(this.sendHeartbeat);
    timers.unschedule(this.giveUp);
  }

  private async onConnected() {
    this.state = NetNodeState.Checking;
    const isReady = await this.messages;
    if (this.state !== NetNodeState.Checking) return;
    if (!isReady) return this.lose();
    this.state = NetNodeState.Working;
    this.reconnection.onRestored();
    for (const frame of this.queue) this.socket.send(frame);
    this.queue = [];
  }
  private onMessage(frame: Uint8Array) {
    this.isAnswered = true;
    timers.unschedule(this.giveUp);
    this.watch();
    this.protocol.decodeProto(frame);
  }
  private onClosed() {
    // the player may ask for a connection that has come back by itself
    if (!this.socket.isOpen) this.lose();
  }
  private lose() {
    this.end();
    this.reconnection.onLost();
  }

  /** Counts the silence anew. Who is still watching the story before the first role may be silent for long. */
  private watch() {
    if (!this.isEntered || !this.isAnswered) return;
    timers.once(this.sendHeartbeat, HEARTBEAT);
    timers.once(this.giveUp, SILENCE);
  }
  private sendHeartbeat = () => void this.send(MAIN_SYSTEM, SYSTEM_ShakeHands);
  private giveUp = () => {
    console.warn('NetNode recvieMsgTimer close socket!');
    this.lose();
  };
}
