import { NetManager, NetMgr as used, type NetScreens } from '../network/NetMgr';
import { NetNode } from './NetNode';

type Connection = Pick<NetNode, 'connect' | 'send' | 'close'> &
  Partial<Pick<NetNode, 'request' | 'requestUnique'>>;
const channels = new Map<number, Connection>();

/** Several connections by their channels. The game's own has channel 0. */
class FurtherNetManager extends NetManager {
  initBusinessNetNode(screens: NetScreens) {
    this.setNetNode(new NetNode(screens));
  }
  setNetNode(node: Connection, channel = 0) {
    channels.set(channel, node);
    if (!channel) super.setNetNode(node);
  }
  removeNetNode(channel: number) {
    channels.delete(channel);
  }

  connect({ url }: { url: string }, channel = 0) {
    channels.get(channel)?.connect(url);
    return channels.has(channel);
  }
  send(main: number, sub: number, force = false, channel = 0) {
    return channels.get(channel)?.send(main, sub, force) ?? -1;
  }
  request(main: number, sub: number, showTips = true, force = false, channel = 0) {
    channels.get(channel)?.request?.(main, sub, showTips, force);
  }
  requestUnique(main: number, sub: number, showTips = true, force = false, channel = 0) {
    return channels.get(channel)?.requestUnique?.(main, sub, showTips, force) ?? false;
  }
  close(code?: number, reason?: string, channel = 0) {
    channels.get(channel)?.close(code, reason);
  }
}

/** the one that the game uses, which can do all this from now on */
export const NetMgr = Object.setPrototypeOf(used, FurtherNetManager.prototype) as FurtherNetManager;
