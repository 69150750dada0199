import type { NetScreens } from '../network/NetMgr';
import { NetNode as Node, NetNodeState } from '../network/NetNode';
import { NetProtocolHelper as Protocol } from '../network/NetProtocolHelper';
import { HEAD, headOf } from '../proto/Base/packet';
import { ProtocolPro } from '../proto/Base/ProtocolPro';
import type { NetProtocol } from './NetInterface';

/** What the player may be shown while he waits. */
export enum NetTipsType {
  Connecting,
  ReConnecting,
  Requesting,
}
const TIPS = ['connectTips', 'reconnectTips', 'requestTips'] as const;
type Tips = NetScreens & Partial<Record<(typeof TIPS)[number], (show: boolean) => void>>;

/** The protocol, which also tells of itself and of what it has read last. */
export class NetProtocolHelper extends Protocol implements NetProtocol {
  private frame: Uint8Array = new Uint8Array();
  private id?: string;

  reset() {
    this.serialNum = 0;
  }
  getHeadlen = () => HEAD;
  getHearbeatType = () => ProtocolPro.MAIN_SYSTEM;
  getHearbeatSubType = () => ProtocolPro.SYSTEM_ShakeHands;
  /** packets tell their length themselves */
  getPackageLen = () => 0;
  getPackageId = () => this.id;
  checkPackage = () => headOf(this.frame).total >= 0;
  isZip = () => headOf(this.frame).isCompressed;

  protected read(frame: Uint8Array) {
    const message = super.read(frame);
    this.frame = frame;
    if (message) this.id = `${message.type}_${message.subType}`;
    return message;
  }
}

/** The connection, which also shows that a reply is waited for. */
export class NetNode extends Node {
  /** ids of the replies to requests that are under way */
  private awaited: string[] = [];

  constructor(
    private readonly tips: Tips,
    private readonly heard = new NetProtocolHelper(tips),
  ) {
    super(tips, heard);
  }

  /** What is forced goes out as soon as the socket is open. */
  send(main: number, sub: number, force = false) {
    const { state } = this;
    if (force && this.socket.isOpen) this.state = NetNodeState.Working;
    const sent = super.send(main, sub);
    this.state = state;
    return sent;
  }
  /** sends a message, before any login too */
  request(main: number, sub: number, showTips = true, force = false) {
    const { isEntered } = this;
    this.isEntered = true;
    this.send(main, sub, force);
    this.isEntered = isEntered;
    this.awaited.push(`${main}_${sub + 1}`);
    if (showTips) this.updateNetTips(NetTipsType.Requesting, true);
  }
  /** False, and nothing goes out, while the same reply is waited for. */
  requestUnique(main: number, sub: number, showTips = true, force = false) {
    const isFirst = !this.awaited.includes(`${main}_${sub + 1}`);
    if (isFirst) this.request(main, sub, showTips, force);
    return isFirst;
  }
  protected onMessage(frame: Uint8Array) {
    super.onMessage(frame);
    if (!this.heard.checkPackage()) console.error('NetNode checkHead Error');
    const place = this.awaited.indexOf(this.heard.getPackageId() ?? '');
    if (place < 0) return;
    this.awaited.splice(place, 1);
    if (!this.awaited.length) this.updateNetTips(NetTipsType.Requesting, false);
  }
  updateNetTips(type: NetTipsType, show: boolean) {
    this.tips[TIPS[type]]?.(show);
  }

  /** a lost connection will be tried again */
  isAutoReconnect() {
    return this.reconnection.roundsLeft > 0;
  }
  rejectReconnect() {
    this.reconnection.roundsLeft = 0;
    this.clearTimer();
  }
  close(code?: number, reason?: string) {
    this.socket.close(code, reason);
    super.close();
  }
  closeSocket = this.close;
}
