import { BOOLEAN, BYTES, INT, type Kind, nameOf, SHORT, STRING } from './fields';

const encoder = new TextEncoder(),
  decoder = new TextDecoder('utf-8', { ignoreBOM: true }),
  /** the type of a list is that of its elements and this */
  LIST = 128,
  /** up to so many letters a loop is faster than the platform's coder */
  SHORT_TEXT = 32;

/**
 * A big-endian byte buffer that writes and reads the typed fields of messages.
 * Lists of the client travel last element first, lists of the server in their own order:
 * the server's end writes lists as they are and turns round those that it reads.
 */
export class BufferWriter {
  position = 0;
  private bytes: Uint8Array = new Uint8Array(1024);

  constructor(private readonly end: 'client' | 'server' = 'client') {}

  /** From now on these bytes are read. They are not copied. */
  open(bytes: Uint8Array) {
    this.bytes = bytes;
    this.position = 0;
  }
  /** a copy of the bytes ahead of the position */
  written() {
    return this.bytes.slice(0, this.position);
  }

  writeField(kind: Kind, value: any) {
    this.writeByte(kind);
    if (kind > 0) return this.writeValue(kind, value);
    const { length } = value as unknown[];
    if (kind === BYTES) this.writeInt(length);
    else if (length > 0x7fff) throw new RangeError(`a list of ${length} elements fits into no field`);
    else this.writeShort(length);
    for (let index = 0; index < length; index++)
      this.writeValue(kind + LIST, value[this.end === 'server' ? index : length - 1 - index]);
  }
  private writeValue(kind: Kind, value: any) {
    if (kind === INT) this.writeInt(value);
    else if (kind === STRING) this.writeText(value);
    else if (kind === SHORT) this.writeShort(value);
    else this.writeByte(value);
  }
  readField(kind: Kind) {
    if (this.readByte() !== kind) throw new Error(`readProInt error - ByteType no ${nameOf(kind)}`);
    if (kind > 0) return this.readValue(kind);
    const values: unknown[] = [];
    for (let left = kind === BYTES ? this.readInt() : this.readShort(); left > 0; left--)
      values.push(this.readValue(kind + LIST));
    return this.end === 'server' ? values.reverse() : values;
  }
  private readValue(kind: Kind) {
    if (kind === INT) return this.readInt();
    if (kind === STRING) return this.readText();
    if (kind === SHORT) return this.readShort();
    return kind === BOOLEAN ? this.readByte() !== 0 : this.readByte();
  }

  writeByte(value: number) {
    this.reserve(1);
    this.bytes[this.position++] = value;
  }
  writeShort(value: number) {
    this.writeByte(value >> 8);
    this.writeByte(value);
  }
  writeInt(value: number) {
    this.writeShort(value >> 16);
    this.writeShort(value);
  }
  private writeText(text: string) {
    // a unit of the text takes three bytes at most
    this.reserve(2 + text.length * 3);
    const length = this.encode(text, this.position + 2);
    if (length > 0xffff) throw new RangeError(`a text of ${length} bytes fits into no field`);
    this.writeShort(length);
    this.position += length;
  }
  private encode(text: string, start: number) {
    for (let index = 0; index < text.length; index++) {
      const unit = text.charCodeAt(index);
      if (unit > 0x7f || index > SHORT_TEXT)
        return encoder.encodeInto(text, this.bytes.subarray(start)).written;
      this.bytes[start + index] = unit;
    }
    return text.length;
  }
  private reserve(size: number) {
    if (this.position + size <= this.bytes.length) return;
    const { bytes } = this;
    this.bytes = new Uint8Array(Math.max(bytes.length * 2, this.position + size));
    this.bytes.set(bytes);
  }

  readByte() {
    return (this.bytes[this.pass(1)]! << 24) >> 24;
  }
  readShort() {
    const at = this.pass(2);
    return ((this.bytes[at]! << 24) >> 16) | this.bytes[at + 1]!;
  }
  readInt() {
    return (this.readShort() << 16) | (this.readShort() & 0xffff);
  }
  private readText() {
    const length = this.readShort() & 0xffff,
      start = this.pass(length),
      end = start + length;
    let text = '';
    if (length <= SHORT_TEXT)
      for (let at = start; at < end && this.bytes[at]! <= 0x7f; at++)
        text += String.fromCharCode(this.bytes[at]!);
    return text.length === length ? text : decoder.decode(this.bytes.subarray(start, end));
  }
  /** moves on, and says where these bytes begin */
  private pass(size: number) {
    const at = this.position;
    if (at + size > this.bytes.length) throw new RangeError('the packet ends within a field');
    this.position = at + size;
    return at;
  }
}
