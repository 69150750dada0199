import {
  BOOLEAN,
  BOOLEANS,
  BYTE,
  BYTES,
  INT,
  INTS,
  type Kind,
  nameOf,
  SHORT,
  SHORTS,
  STRING,
  STRINGS,
} from './fields';

const encoder = new TextEncoder(),
  decoder = new TextDecoder('utf-8', { ignoreBOM: true });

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

  writeProByte(value: number) {
    this.writeByte(BYTE);
    this.writeByte(value);
  }
  writeProBoolean(value: boolean) {
    this.writeByte(BOOLEAN);
    this.writeByte(Number(value));
  }
  writeProShort(value: number) {
    this.writeByte(SHORT);
    this.writeShort(value);
  }
  writeProInt(value: number) {
    this.writeByte(INT);
    this.writeInt(value);
  }
  writeProString(value: string) {
    this.writeByte(STRING);
    this.writeText(value);
  }
  writeProBytes(values: number[]) {
    this.writeByte(BYTES);
    this.writeInt(values.length);
    this.writeEach(values, value => this.writeByte(value));
  }
  writeProBooleans(values: boolean[]) {
    this.writeCount(BOOLEANS, values.length);
    this.writeEach(values, value => this.writeByte(Number(value)));
  }
  writeProShorts(values: number[]) {
    this.writeCount(SHORTS, values.length);
    this.writeEach(values, value => this.writeShort(value));
  }
  writeProInts(values: number[]) {
    this.writeCount(INTS, values.length);
    this.writeEach(values, value => this.writeInt(value));
  }
  writeProStrings(values: string[]) {
    this.writeCount(STRINGS, values.length);
    this.writeEach(values, value => this.writeText(value));
  }

  readProByte() {
    this.expect(BYTE);
    return this.readByte();
  }
  readProBoolean() {
    this.expect(BOOLEAN);
    return this.readByte() !== 0;
  }
  readProShort() {
    this.expect(SHORT);
    return this.readShort();
  }
  readProInt() {
    this.expect(INT);
    return this.readInt();
  }
  readProString() {
    this.expect(STRING);
    return this.readText();
  }
  readProBytes() {
    this.expect(BYTES);
    return this.readEach(this.readInt(), () => this.readByte());
  }
  readProBooleans() {
    this.expect(BOOLEANS);
    return this.readEach(this.readShort(), () => this.readByte() !== 0);
  }
  readProShorts() {
    this.expect(SHORTS);
    return this.readEach(this.readShort(), () => this.readShort());
  }
  readProInts() {
    this.expect(INTS);
    return this.readEach(this.readShort(), () => this.readInt());
  }
  readProStrings() {
    this.expect(STRINGS);
    return this.readEach(this.readShort(), () => this.readText());
  }

  writeField(kind: Kind, value: any) {
    switch (kind) {
      case INT:
        return this.writeProInt(value);
      case STRING:
        return this.writeProString(value);
      case INTS:
        return this.writeProInts(value);
      case STRINGS:
        return this.writeProStrings(value);
      case BOOLEAN:
        return this.writeProBoolean(value);
      case BYTE:
        return this.writeProByte(value);
      case BYTES:
        return this.writeProBytes(value);
      case BOOLEANS:
        return this.writeProBooleans(value);
      case SHORT:
        return this.writeProShort(value);
      case SHORTS:
        return this.writeProShorts(value);
    }
  }
  readField(kind: Kind) {
    switch (kind) {
      case INT:
        return this.readProInt();
      case STRING:
        return this.readProString();
      case INTS:
        return this.readProInts();
      case STRINGS:
        return this.readProStrings();
      case BOOLEAN:
        return this.readProBoolean();
      case BYTE:
        return this.readProByte();
      case BYTES:
        return this.readProBytes();
      case BOOLEANS:
        return this.readProBooleans();
      case SHORT:
        return this.readProShort();
      case SHORTS:
        return this.readProShorts();
    }
  }

  writeByte(value: number) {
    this.reserve(1);
    this.bytes[this.position++] = value;
  }
  writeShort(value: number) {
    this.reserve(2);
    this.bytes[this.position++] = value >> 8;
    this.bytes[this.position++] = value;
  }
  writeInt(value: number) {
    this.reserve(4);
    this.bytes[this.position++] = value >> 24;
    this.bytes[this.position++] = value >> 16;
    this.bytes[this.position++] = value >> 8;
    this.bytes[this.position++] = value;
  }
  private writeText(text: string) {
    // a unit of the text takes three bytes at most
    this.reserve(2 + text.length * 3);
    const length = this.encode(text, this.position + 2);
    if (length > 0xffff) throw new RangeError(`a text of ${length} bytes fits into no field`);
    this.writeShort(length);
    this.position += length;
  }
  private writeCount(kind: Kind, count: number) {
    if (count > 0x7fff) throw new RangeError(`a list of ${count} elements fits into no field`);
    this.writeByte(kind);
    this.writeShort(count);
  }
  private writeEach<Value>(values: Value[], write: (value: Value) => void) {
    const last = values.length - 1;
    for (let index = 0; index <= last; index++) write(values[this.end === 'server' ? index : last - index]!);
  }
  private reserve(size: number) {
    if (this.position + size <= this.bytes.length) return;
    const bytes = new Uint8Array(Math.max(this.bytes.length * 2, this.position + size));
    bytes.set(this.bytes);
    this.bytes = bytes;
  }

  readByte() {
    return (this.bytes[this.pass(1)]! << 24) >> 24;
  }
  readShort() {
    const at = this.pass(2);
    return ((this.bytes[at]! << 24) >> 16) | this.bytes[at + 1]!;
  }
  readInt() {
    const at = this.pass(4),
      { bytes } = this;
    return (bytes[at]! << 24) | (bytes[at + 1]! << 16) | (bytes[at + 2]! << 8) | bytes[at + 3]!;
  }
  private readText() {
    const length = this.readShort() & 0xffff,
      at = this.pass(length);
    return this.decode(at, at + length);
  }
  private readEach<Value>(count: number, read: () => Value) {
    const values: Value[] = [];
    for (let index = 0; index < count; index++) values.push(read());
    return this.end === 'server' ? values.reverse() : values;
  }
  private expect(kind: Kind) {
    if (this.readByte() !== kind) throw new Error(`readProInt error - ByteType no ${nameOf(kind)}`);
  }
  /** moves on, and says where these bytes begin */
  private pass(size: number) {
    const at = this.position;
    if (at + size > this.bytes.length) throw new RangeError('the packet ends within a field');
    this.position = at + size;
    return at;
  }

  // Most fields hold short plain texts, for which a loop is faster than the platform's coder.
  private encode(text: string, start: number) {
    const { bytes } = this;
    for (let index = 0; index < text.length; index++) {
      const unit = text.charCodeAt(index);
      if (unit > 0x7f || index > 32) return encoder.encodeInto(text, bytes.subarray(start)).written;
      bytes[start + index] = unit;
    }
    return text.length;
  }
  private decode(start: number, end: number) {
    const { bytes } = this;
    if (end - start <= 24) {
      let text = '',
        at = start;
      for (; at + 4 <= end; at += 4) {
        const a = bytes[at]!,
          b = bytes[at + 1]!,
          c = bytes[at + 2]!,
          d = bytes[at + 3]!;
        if ((a | b | c | d) > 0x7f) break;
        text += String.fromCharCode(a, b, c, d);
      }
      for (; at < end && bytes[at]! <= 0x7f; at++) text += String.fromCharCode(bytes[at]!);
      if (at === end) return text;
    }
    return decoder.decode(bytes.subarray(start, end));
  }
}
