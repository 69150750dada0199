import { NetNode } from './NetNode';
import { Request } from './Request';

/** What the network shows to the player. */
export interface NetScreens {
  /** the connection opens */
  connectTips?(show: boolean): void;
  /** the reply to a request is waited for */
  requestTips?(show: boolean): void;
  /** the waiting screen, while a lost connection is being restored */
  reconnectTips(show: boolean): void;
  /** The waiting screen ends. Unless the server ended the session, a dialog offers to begin anew or to try again. */
  reconnectionFailure(): void;
  /** goods that a reply has granted and their amounts, each joined by "|" */
  rewardTip(ids: string, amounts: string): void;
}

type Connection = Pick<NetNode, 'connect' | 'send' | 'close'> &
  Partial<Pick<NetNode, 'request' | 'requestUnique'>>;

/** The way to the game server, which has channel 0. Features use `send` and `receive` of talk.ts. */
export class NetManager {
  static getInstance = () => NetMgr;
  private channels = new Map<number, Connection>();

  /** once, at the start of the program */
  initBusinessNetNode(screens: NetScreens) {
    this.setNetNode(new NetNode(screens));
  }
  setNetNode(node: Connection, channel = 0) {
    this.channels.set(channel, node);
    Request.endAll();
  }
  removeNetNode(channel: number) {
    this.channels.delete(channel);
  }

  /** From now on messages can be sent: they wait until the connection stands. */
  connect({ url }: { url: string }, channel = 0) {
    this.channels.get(channel)?.connect(url);
    return this.channels.has(channel);
  }
  /** 1 when the message went out, 0 when it waits for the connection, -1 when it did neither */
  send(main: number, sub: number, force = false, channel = 0) {
    return this.channels.get(channel)?.send(main, sub, force) ?? -1;
  }
  request(main: number, sub: number, showTips = true, force = false, channel = 0) {
    this.channels.get(channel)?.request?.(main, sub, showTips, force);
  }
  requestUnique(main: number, sub: number, showTips = true, force = false, channel = 0) {
    return this.channels.get(channel)?.requestUnique?.(main, sub, showTips, force) ?? false;
  }
  close(code?: number, reason?: string, channel = 0) {
    this.channels.get(channel)?.close(code, reason);
  }
}

export const NetMgr = new NetManager();
