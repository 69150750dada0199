import { clock } from '@engine';
import { EventMgr } from '../events/EventMgr';
import { AccountLoginPro } from '../proto/account';
import type { MessageId } from '../proto/Base/AbstractData';
import { BufferWriter } from '../proto/Base/BufferWriter';
import { HEAD, headOf, readPacket, writePacket } from '../proto/Base/packet';
import { ProtocolMap } from '../proto/Base/ProtocolMap';
import { ProtocolPro } from '../proto/Base/ProtocolPro';
import { SystemShakeHandsPro } from '../proto/system';
import { mask } from './mask';
import type { NetProtocol } from './NetInterface';
import type { NetScreens } from './NetMgr';
import { Request } from './Request';
import { showRewards } from './RewardHook';

/** how long a message may not be repeated, in milliseconds */
const SAME_AGAIN = 1000;

const sameFields = (one: Uint8Array, other: Uint8Array) =>
  one.length === other.length && one.every((byte, index) => index < HEAD || byte === other[index]);

/** Makes frames of messages, and messages of frames: these are announced on the event bus. */
export class NetProtocolHelper implements NetProtocol {
  private writer = new BufferWriter();
  private reader = new BufferWriter();
  private serialNum = 0;
  private last = { id: '', frame: new Uint8Array(), time: 0 };
  private heard: { id: string; frame: Uint8Array } = { id: '', frame: new Uint8Array() };

  constructor(private readonly screens: NetScreens) {}

  reset() {
    this.serialNum = 0;
  }
  getHeadlen = () => HEAD;
  getHearbeatType = () => ProtocolPro.MAIN_SYSTEM;
  getHearbeatSubType = () => ProtocolPro.SYSTEM_ShakeHands;
  /** packets tell their length themselves */
  getPackageLen = () => 0;
  getPackageId = () => this.heard.id || undefined;
  checkPackage = () => headOf(this.heard.frame).total >= 0;
  isZip = () => headOf(this.heard.frame).isCompressed;

  /** Nothing when the message says the same as the one before it, a moment ago, and that has no answer yet. */
  encodeProto(id: string) {
    const message = ProtocolMap.GetProClassToID(id);
    if (!message) throw new Error(`no message ${id}`);
    message.serialNum = message instanceof AccountLoginPro ? 1 : this.serialNum + 1;
    const frame = writePacket(this.writer, message),
      time = clock.now(),
      text = `${id} ${message.ClsName} ${mask(JSON.stringify(message))}`;
    if (id === this.last.id && time - this.last.time <= SAME_AGAIN && sameFields(frame, this.last.frame)) {
      console.debug('【发送重复消息】：packageId :', text);
      return;
    }
    this.last = { id, frame, time };
    this.serialNum = message.serialNum;
    if (!(message instanceof SystemShakeHandsPro)) console.debug('发送数据到服务端：serialNum:', text);
    return frame;
  }

  decodeProto(frame: Uint8Array) {
    this.heard.frame = frame;
    const message = this.read(frame);
    if (!message) return;
    const id: MessageId = `${message.type}_${message.subType}`;
    this.heard.id = id;
    const request = Request.take(message);
    // what has its answer may be asked again at once
    if (request?.kind.id === this.last.id) this.last.id = '';
    EventMgr.raiseEvent(id, message);
    request?.end(message);
    showRewards(message, this.screens);
  }
  /** Bytes from outside may be anything: a frame that can't be read is dropped, and nothing else changes. */
  private read(frame: Uint8Array) {
    try {
      return readPacket(
        this.reader,
        frame,
        id => ProtocolMap.GetProClassToID(id) ?? this.readLater(frame, id),
      );
    } catch (error) {
      console.error('a packet cannot be read:', error);
    }
  }
  /** The game does without this message, but its goods are shown, and others may hear it. */
  private readLater(frame: Uint8Array, id: string) {
    ProtocolMap.find(id)
      .then(message => (message ? this.decodeProto(frame) : console.error(`no message ${id}`)))
      .catch(console.error);
    return undefined;
  }
}
