import { clock } from '@engine';
import { EventMgr } from '../events/EventMgr';
import { AccountLoginPro } from '../proto/account';
import { type AbstractData, ItemData, type MessageId } from '../proto/Base/AbstractData';
import { BufferWriter } from '../proto/Base/BufferWriter';
import { HEAD, readPacket, writePacket } from '../proto/Base/packet';
import { ProtocolMap } from '../proto/Base/ProtocolMap';
import { SystemShakeHandsPro } from '../proto/system';
import { mask } from './mask';
import type { NetScreens } from './NetMgr';
import { Request } from './Request';

/** how long a message may not be repeated, in milliseconds */
const SAME_AGAIN = 1000;

/** Makes frames of messages, and messages of frames: these are announced on the event bus. */
export class NetProtocolHelper {
  private writer = new BufferWriter();
  private reader = new BufferWriter();
  protected serialNum = 0;
  private last = { words: '', time: 0 };

  constructor(private readonly screens: NetScreens) {}

  /** Nothing when the message says the same as the one before it, a moment ago, and nothing was answered since. */
  encodeProto(id: string) {
    const message = ProtocolMap.GetProClassToID(id);
    if (!message) throw new Error(`no message ${id}`);
    // each connection begins with the login
    message.serialNum = message instanceof AccountLoginPro ? 1 : this.serialNum + 1;
    const frame = writePacket(this.writer, message),
      words = `${id} ${frame.subarray(HEAD)}`,
      time = clock.now();
    if (words === this.last.words && time - this.last.time <= SAME_AGAIN)
      return void console.debug('【发送重复消息】：packageId :', id);
    this.last = { words, time };
    this.serialNum = message.serialNum;
    if (!(message instanceof SystemShakeHandsPro))
      console.debug('发送数据到服务端：serialNum:', id, message.ClsName, mask(JSON.stringify(message)));
    return frame;
  }

  decodeProto(frame: Uint8Array) {
    const message = this.read(frame);
    if (!message) return;
    const id: MessageId = `${message.type}_${message.subType}`,
      request = Request.take(message);
    if (request) this.last.words = '';
    EventMgr.raiseEvent(id, message);
    request?.end(message);
    if (message instanceof ItemData) this.showRewards(message);
  }
  /** Bytes from outside may be anything: a frame that can't be read is dropped, and nothing else changes. */
  protected read(frame: Uint8Array) {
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
  private readLater(frame: Uint8Array, id: string): AbstractData | undefined {
    ProtocolMap.find(id)
      .then(message => (message ? this.decodeProto(frame) : console.error(`no message ${id}`)))
      .catch(console.error);
    return undefined;
  }
  /** Shows what a reply has granted, unless somebody who has heard it does so himself: he sets its `isShowDrug`. */
  private showRewards(reply: ItemData) {
    const { itemId, itemNum, isShowDrug } = reply,
      isGranted = (_: unknown, index: number) => Number(itemNum[index]) > 0,
      ids = itemId.filter(isGranted);
    // the next reply of its kind uses the same instance
    reply.isShowDrug = false;
    if (ids.length && !isShowDrug) this.screens.rewardTip(ids.join('|'), itemNum.filter(isGranted).join('|'));
  }
}
