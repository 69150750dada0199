/*
 * Extends the game's connection manager to several channels: each call looks up the node of its
 * channel and hands the work on. Channel 0 is the inherited node, the others live in a map. A node
 * has to be set before its channel can do anything; without one the calls do nothing or return a
 * value that says so.
 */
import { NetManager, NetMgr as used, type NetScreens } from '../network/NetMgr';
import { NetNode } from './NetNode';

/**
 * The request methods are optional, so a plain node without them can serve a channel too.
 */
type Connection = Pick<NetNode, 'connect' | 'send' | 'close'> &
  Partial<Pick<NetNode, 'request' | 'requestUnique'>>;
/** the further ones */
const channels = new Map<number, Connection>();

/** Several connections by their channels. The game's own has channel 0. */
class FurtherNetManager extends NetManager {
  initBusinessNetNode(screens: NetScreens) {
    this.setNetNode(new NetNode(screens));
  }
  setNetNode(node: Connection, channel = 0) {
    if (channel) channels.set(channel, node);
    else super.setNetNode(node);
  }
  removeNetNode(channel: number) {
    if (channel) channels.delete(channel);
    else this.node = undefined;
  }
  private at(channel: number) {
    // Looked up anew at each call, so a replaced or removed node takes effect at once.
    return (channel ? channels.get(channel) : this.node) as Connection | undefined;
  }

  connect({ url }: { url: string }, channel = 0) {
    this.at(channel)?.connect(url);
    // True means that the channel has a node which was told to connect, not that the connection is
    // open.
    return !!this.at(channel);
  }
  send(main: number, sub: number, force = false, channel = 0) {
    // -1 stands for a channel without a node.
    return this.at(channel)?.send(main, sub, force) ?? -1;
  }
  request(main: number, sub: number, showTips = true, force = false, channel = 0) {
    this.at(channel)?.request?.(main, sub, showTips, force);
  }
  requestUnique(main: number, sub: number, showTips = true, force = false, channel = 0) {
    // False when the reply is already awaited, but also when the channel has no node or its node
    // lacks this method.
    return this.at(channel)?.requestUnique?.(main, sub, showTips, force) ?? false;
  }
  close(code?: number, reason?: string, channel = 0) {
    this.at(channel)?.close(code, reason);
  }
}

/** the one that the game uses, which can do all this from now on */
export const NetMgr = Object.setPrototypeOf(used, FurtherNetManager.prototype) as FurtherNetManager;
