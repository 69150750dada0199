import { NetNode } from './NetNode';

/** What the network shows to the player. */
export interface NetScreens {
  /** the waiting screen, while a lost connection is being restored */
  reconnectTips(show: boolean): void;
  /** The waiting screen ends. Unless the server ended the session, a dialog offers to begin anew or to try again. */
  reconnectionFailure(): void;
  /** goods that a reply has granted and their amounts, each joined by "|" */
  rewardTip(ids: string, amounts: string): void;
}

/** The way to the game server. Features use `send` and `receive` of talk.ts. */
class NetManager {
  private node?: Pick<NetNode, 'connect' | 'send' | 'close'>;

  /** once, at the start of the program */
  initBusinessNetNode(screens: NetScreens) {
    this.setNetNode(new NetNode(screens));
  }
  setNetNode(node: NonNullable<typeof this.node>) {
    this.node = node;
  }
  /** From now on messages can be sent: they wait until the connection stands. */
  connect({ url }: { url: string }) {
    this.node?.connect(url);
    return Boolean(this.node);
  }
  /** 1 when the message went out, 0 when it waits for the connection, -1 when it did neither */
  send(main: number, sub: number) {
    return this.node?.send(main, sub) ?? -1;
  }
  close(code?: number, reason?: string) {
    this.node?.close(code, reason);
  }
}

export const NetMgr = new NetManager();
