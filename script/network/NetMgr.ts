import { NetNode } from './NetNode';
import { Request } from './Request';

/** What the network shows to the player. */
export interface NetScreens {
  /** the waiting screen, while a lost connection is being restored */
  reconnectTips(show: boolean): void;
  /** The waiting screen ends. Unless the server ended the session, a dialog offers to begin anew or to try again. */
  reconnectionFailure(): void;
  /** goods that a reply has granted and their amounts, each joined by "|" */
  rewardTip(ids: string, amounts: string): void;
}

type Connection = Pick<NetNode, 'connect' | 'send' | 'close'>;

/** The way to the game server. Features use `send` and `receive` of talk.ts. */
export class NetManager {
  static getInstance = () => NetMgr;
  protected node?: Connection;

  /** once, at the start of the program */
  initBusinessNetNode(screens: NetScreens) {
    this.setNetNode(new NetNode(screens));
  }
  setNetNode(node: Connection) {
    this.node = node;
    Request.endAll();
  }
  /** From now on messages can be sent: they wait until the connection stands. */
  connect({ url }: { url: string }) {
    this.node?.connect(url);
  }
  /** 1 when the message went out, 0 when it waits for the connection, -1 when it did neither */
  send(main: number, sub: number) {
    return this.node?.send(main, sub) ?? -1;
  }
  close() {
    this.node?.close();
  }
}

export const NetMgr = new NetManager();
