import type { AbstractData } from './AbstractData';
import type { BufferWriter } from './BufferWriter';
import { NetHeaderConst } from './fields';

// A packet is a head, the typed fields and one zero byte. In a compressed one everything from the flag on
// is a single zlib stream.
export const HEAD = 26;
const word = (letters: string) =>
  Array.from(letters).reduce((number, letter) => number * 256 + letter.charCodeAt(0), 0);
const SERIAL = 8,
  FLAG = 18,
  PLAIN = word(NetHeaderConst.NKEL),
  COMPRESSED = word(NetHeaderConst.ZKEL);
/** far more than any message needs */
const MOST_BYTES = 16 * 1024 * 1024;
/** what opens compressed packets comes with the messages that they may carry: the first page does without */
export const compression = { inflate: (_packed: Uint8Array, _most: number) => new Uint8Array() };

export function writePacket(buffer: BufferWriter, message: AbstractData) {
  buffer.position = HEAD;
  message.writeToBuffer(buffer);
  const total = (message.pNumber = buffer.position);
  buffer.writeByte(0);
  buffer.position = 0;
  buffer.writeInt(PLAIN);
  buffer.writeInt(message.sessionId);
  buffer.writeInt(message.serialNum);
  buffer.writeInt(total);
  buffer.writeShort(1);
  buffer.writeByte(message.flag);
  buffer.writeByte(message.type);
  buffer.writeByte(message.subType);
  buffer.writeInt(total - FLAG);
  buffer.writeByte(message.check);
  buffer.position = total + 1;
  return buffer.written();
}

/** the same frame under another serial number */
export function numbered(frame: Uint8Array, serialNum: number) {
  const copy = frame.slice();
  new DataView(copy.buffer).setInt32(SERIAL, serialNum);
  return copy;
}

/** What the head of a frame says of the frame itself; 0 is read where it ends too early. */
export function headOf(frame: Uint8Array) {
  const at = (offset: number) =>
    frame.length < FLAG ? 0 : new DataView(frame.buffer, frame.byteOffset).getInt32(offset);
  return { isCompressed: at(0) === COMPRESSED, total: at(12) };
}

/** Reads a frame into the message that its id belongs to. A frame of which a part is missing gives none, nor
 *  does one whose message isn't there. */
export function readPacket(
  buffer: BufferWriter,
  frame: Uint8Array,
  messageOf: (id: string) => AbstractData | undefined,
) {
  if (frame.length < FLAG) return;
  buffer.open(frame);
  const magic = buffer.readInt(),
    sessionId = buffer.readInt(),
    serialNum = buffer.readInt(),
    total = buffer.readInt(),
    pNumber = buffer.readShort();
  if (total >= frame.length) return;
  if (magic === COMPRESSED) buffer.open(compression.inflate(frame.subarray(FLAG, FLAG + total), MOST_BYTES));
  const flag = buffer.readByte(),
    id = `${buffer.readByte()}_${buffer.readByte()}`,
    len = buffer.readInt(),
    check = buffer.readByte(),
    message = messageOf(id);
  if (!message) return;
  message.readFromBuffer(buffer);
  return Object.assign(message, { sessionId, serialNum, pNumber, flag, len, check });
}
