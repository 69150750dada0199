import { events, timers } from '@engine';
import {
  AccountCreateRoleActorPro,
  AccountGetRandomNamePro,
  AccountLoginPro,
  AccountRoleActorLoginPro,
} from '../proto/account';
import type { MessageId } from '../proto/Base/AbstractData';
import { ProtocolPro } from '../proto/Base/ProtocolPro';
import type { NetScreens } from './NetMgr';
import { NetProtocolHelper } from './NetProtocolHelper';
import { Reconnection } from './Reconnection';
import { Request } from './Request';
import { WebSock } from './WebSock';

/** Until one of these has been sent, only the account login goes out. */
const ENTRIES = [AccountGetRandomNamePro.id, AccountCreateRoleActorPro.id, AccountRoleActorLoginPro.id];

export enum NetNodeState {
  Closed,
  Connecting,
  Working,
}

/** seconds from the last packet until the server is asked for a sign of life, and until it is given up */
const HEARTBEAT = 15,
  SILENCE = 30,
  /** the same for one whose line may have broken unheard */
  WAKING = 5;

/** The connection to the game server. */
export class NetNode {
  /** Cleared when the server ends the session on purpose: the connection is then not restored. */
  static isReconnection = true;
  /** Runs the login road again, from the server list on; what is left of an earlier run is dropped first. */
  static loginRoad = () => {};
  /** Its `onClosed()` begins to restore a lost connection anew. */
  static GetSoket = () => NetNode.socket;
  private static socket: WebSock;

  protected state: NetNodeState = NetNodeState.Closed;
  protected readonly socket = (NetNode.socket = new WebSock());
  protected readonly reconnection: Reconnection;
  /** frames that wait for the connection */
  private queue: Uint8Array<ArrayBuffer>[] = [];
  /** Before the player enters with a role, or makes one, only the messages of that road go out. */
  protected isEntered = false;
  /** The first page does without most messages: they load while the connection opens. */
  private messages?: Promise<unknown>;

  constructor(
    screens: NetScreens,
    private readonly protocol = new NetProtocolHelper(screens),
  ) {
    const { socket } = this;
    socket.onConnected = () => this.onConnected();
    socket.onMessage = frame => this.onMessage(frame);
    socket.onClosed = () => this.onClosed();
    this.reconnection = new Reconnection(screens, this);
    for (const event of ['foreground', 'online'] as const) events.on(event, this.askAtOnce, this);
  }

  connect(url: string) {
    this.end();
    this.state = NetNodeState.Connecting;
    this.messages = import('../proto/all').catch(console.error);
    this.resetReceiveMsgTimer();
    this.socket.connect(url);
  }
  get isRestorable() {
    return NetNode.isReconnection;
  }
  restore() {
    this.end();
    NetNode.loginRoad();
  }
  close() {
    this.reconnection.stop();
    this.end();
  }

  /** 1 when the message went out, 0 when it waits for the connection, -1 when it did neither */
  send(main: number, sub: number) {
    const id: MessageId = `${main}_${sub}`;
    if (ENTRIES.includes(id) && this.state !== NetNodeState.Closed) this.enter();
    if (!this.isEntered && id !== AccountLoginPro.id) {
      console.debug('socket send msg out ...', id);
      return -1;
    }
    if (this.state === NetNodeState.Closed) {
      console.error('NetNode request error! current state is', this.state, id);
      return -1;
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
  private end() {
    this.socket.close();
    this.state = NetNodeState.Closed;
    this.isEntered = false;
    this.queue = [];
    this.clearTimer();
    Request.endAll();
  }

  private async onConnected() {
    const isReady = await this.messages;
    // another one may have begun meanwhile
    if (!this.socket.isOpen) return;
    if (!isReady) return this.lose();
    this.state = NetNodeState.Working;
    this.reconnection.onRestored();
    for (const frame of this.queue.splice(0)) this.socket.send(frame);
  }
  protected onMessage(frame: Uint8Array) {
    this.clearTimer();
    // who still watches the story before the first role may be silent for long
    if (this.isEntered) this.watch();
    this.protocol.decodeProto(frame);
  }
  private onClosed() {
    console.debug('NetNode socket onClosed ...');
    // the player may ask for a connection that has come back by itself
    if (!this.socket.isOpen) this.lose();
  }
  private lose() {
    this.end();
    this.reconnection.onLost();
  }

  /** A page that wakes, or changes its network, doesn't hear that the old line is dead; and for who sleeps no time passes. */
  private askAtOnce() {
    if (this.sendHeartbeat() > 0) timers.once(this.giveUp, WAKING);
  }
  /** counts the silence anew */
  private watch() {
    this.resetHearbeatTimer();
    this.resetReceiveMsgTimer();
  }
  resetHearbeatTimer() {
    timers.once(this.sendHeartbeat, HEARTBEAT);
  }
  resetReceiveMsgTimer() {
    timers.once(this.giveUp, SILENCE);
  }
  clearTimer() {
    timers.unschedule(this.sendHeartbeat);
    timers.unschedule(this.giveUp);
  }
  private sendHeartbeat = () => this.send(ProtocolPro.MAIN_SYSTEM, ProtocolPro.SYSTEM_ShakeHands);
  private giveUp = () => {
    console.warn('NetNode recvieMsgTimer close socket!');
    this.lose();
  };
}
