import { events, timers } from '@engine';
import {
  AccountCreateRoleActorPro,
  AccountGetRandomNamePro,
  AccountLoginPro,
  AccountRoleActorLoginPro,
} from '../proto/account';
import type { MessageId } from '../proto/Base/AbstractData';
import type { NetScreens } from './NetMgr';
import { NetProtocolHelper } from './NetProtocolHelper';
import { Reconnection } from './Reconnection';
import { Request } from './Request';
import { WebSock } from './WebSock';

/** Until one of these has been sent, only the account login goes out. */
const ENTRIES = [AccountGetRandomNamePro.id, AccountCreateRoleActorPro.id, AccountRoleActorLoginPro.id];

enum NetNodeState {
  Closed,
  Connecting,
  /** the socket is open, but not every message is loaded yet */
  Checking,
  Working,
}

/** What the player may be shown while he waits. */
export enum NetTipsType {
  Connecting,
  ReConnecting,
  Requesting,
}
const TIPS = {
  [NetTipsType.Connecting]: 'connectTips',
  [NetTipsType.ReConnecting]: 'reconnectTips',
  [NetTipsType.Requesting]: 'requestTips',
} as const;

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

  private state = NetNodeState.Closed;
  private readonly socket = new WebSock();
  private readonly protocol: NetProtocolHelper;
  private readonly reconnection: Reconnection;
  /** frames that wait for the connection */
  private queue: Uint8Array<ArrayBuffer>[] = [];
  /** ids of the replies to requests that are under way */
  private awaited: string[] = [];
  /** Before the player enters with a role, or makes one, only the messages of that road go out. */
  private isEntered = false;
  private isAnswered = false;

  /** The first page does without most messages: they load while the connection opens. */
  private messages?: Promise<unknown>;

  constructor(private readonly screens: NetScreens) {
    const { socket } = this;
    NetNode.socket = socket;
    socket.onConnected = () => this.onConnected();
    socket.onMessage = frame => this.onMessage(frame);
    socket.onError = event => console.error(event);
    socket.onClosed = () => this.onClosed();
    this.protocol = new NetProtocolHelper(screens);
    this.reconnection = new Reconnection(screens, this);
    for (const event of ['foreground', 'online'] as const) events.on(event, this.askAtOnce, this);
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
  closeSocket = this.close;

  /** a lost connection will be tried again */
  isAutoReconnect() {
    return this.reconnection.roundsLeft > 0;
  }
  rejectReconnect() {
    this.reconnection.roundsLeft = 0;
    this.clearTimer();
  }
  updateNetTips(type: NetTipsType, show: boolean) {
    this.screens[TIPS[type]]?.(show);
  }

  /** 1 when the message went out, 0 when it waits for the connection, -1 when it did neither */
  send(main: number, sub: number, force = false) {
    const id: MessageId = `${main}_${sub}`,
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
      this.awaited = [];
      this.resetReceiveMsgTimer();
    }
    return this.transmit(id, force);
  }
  /** Sends a message, before any login too, and shows that its reply is waited for. */
  request(main: number, sub: number, showTips = true, force = false) {
    this.transmit(`${main}_${sub}`, force);
    this.awaited.push(`${main}_${sub + 1}`);
    if (showTips) this.updateNetTips(NetTipsType.Requesting, true);
  }
  /** False, and nothing goes out, while the same reply is waited for. */
  requestUnique(main: number, sub: number, showTips = true, force = false) {
    if (this.awaited.includes(`${main}_${sub + 1}`)) return false;
    this.request(main, sub, showTips, force);
    return true;
  }
  /** What is forced goes out as soon as the socket is open. */
  private transmit(id: string, force: boolean) {
    const frame = this.protocol.encodeProto(id);
    if (!frame) return -1;
    if (this.state === NetNodeState.Working || (force && this.socket.isOpen)) {
      this.socket.send(frame);
      return 1;
    }
    console.debug('NetNode socket is busy, push to send buffer, current state is', this.state);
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
    this.clearTimer();
    Request.endAll();
  }

  private async onConnected() {
    this.state = NetNodeState.Checking;
    const isReady = await this.messages;
    if (this.state !== NetNodeState.Checking) return;
    if (isReady) this.onChecked();
    else this.lose();
  }
  private onChecked() {
    this.state = NetNodeState.Working;
    this.reconnection.onRestored();
    console.debug('NetNode flush', this.queue.length, 'request');
    for (const frame of this.queue) this.socket.send(frame);
    this.queue = [];
  }
  private onMessage(frame: Uint8Array) {
    this.isAnswered = true;
    timers.unschedule(this.giveUp);
    this.watch();
    this.protocol.decodeProto(frame);
    if (!this.protocol.checkPackage()) return console.error('NetNode checkHead Error');
    const place = this.awaited.indexOf(this.protocol.getPackageId()!);
    if (place < 0) return;
    this.awaited.splice(place, 1);
    if (!this.awaited.length) this.updateNetTips(NetTipsType.Requesting, false);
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
  /** Counts the silence anew. Who is still watching the story before the first role may be silent for long. */
  private watch() {
    if (!this.isEntered || !this.isAnswered) return;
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
  private sendHeartbeat = () =>
    this.send(this.protocol.getHearbeatType(), this.protocol.getHearbeatSubType());
  private giveUp = () => {
    console.warn('NetNode recvieMsgTimer close socket!');
    this.lose();
  };
}
