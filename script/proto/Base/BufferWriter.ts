import { type Kind, NetTypeConst, nameOfKind } from './fields';

const {
  PACK_DATA_TYPE_BYTE: BYTE,
  PACK_DATA_TYPE_BOOLEAN: BOOLEAN,
  PACK_DATA_TYPE_SHORT: SHORT,
  PACK_DATA_TYPE_INT: INT,
  PACK_DATA_TYPE_STRING: STRING,
  PACK_DATA_TYPE_BYTES: BYTES,
  PACK_DATA_TYPE_BOOLEANS: BOOLEANS,
  PACK_DATA_TYPE_SHORTS: SHORTS,
  PACK_DATA_TYPE_INTS: INTS,
  PACK_DATA_TYPE_STRINGS: STRINGS,
} = NetTypeConst;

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

  /** Reading goes on in these bytes, which are not copied. */
  open(bytes: Uint8Array) {
    this.bytes = bytes;
    this.position = 0;
  }
  /** a copy of the bytes ahead of the position */
  written() {
    return this.bytes.slice(0, this.position);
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
  writeText(text: string) {
    // no character takes more than three bytes for each of its units
    this.reserve(2 + text.length * 3);
    const start = this.position + 2,
      length =
        text.length < 32
          ? this.encode(text, start)
          : encoder.encodeInto(text, this.bytes.subarray(start)).written;
    if (length > 0xffff) throw new RangeError(`a text of ${length} bytes fits no field`);
    this.bytes[this.position] = length >> 8;
    this.bytes[this.position + 1] = length;
    this.position = start + length;
  }

  readByte() {
    const at = this.pass(1);
    return (this.bytes[at]! << 24) >> 24;
  }
  readShort() {
    const { bytes } = this,
      at = this.pass(2);
    return ((bytes[at]! << 24) >> 16) | bytes[at + 1]!;
  }
  readInt() {
    const { bytes } = this,
      at = this.pass(4);
    return (bytes[at]! << 24) | (bytes[at + 1]! << 16) | (bytes[at + 2]! << 8) | bytes[at + 3]!;
  }
  readText() {
    const length = this.readShort() & 0xffff,
      start = this.pass(length);
    return this.decode(start, start + length);
  }

  writeProByte(value: number) {
    this.writeByte(BYTE);
    this.writeByte(value);
  }
  writeProBoolean(value: boolean) {
    this.writeByte(BOOLEAN);
    this.writeByte(value ? 1 : 0);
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
    this.writeHead(BOOLEANS, values.length);
    this.writeEach(values, value => this.writeByte(value ? 1 : 0));
  }
  writeProShorts(values: number[]) {
    this.writeHead(SHORTS, values.length);
    this.writeEach(values, value => this.writeShort(value));
  }
  writeProInts(values: number[]) {
    this.writeHead(INTS, values.length);
    this.writeEach(values, value => this.writeInt(value));
  }
  writeProStrings(values: string[]) {
    this.writeHead(STRINGS, values.length);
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

  private reserve(size: number) {
    if (this.position + size <= this.bytes.length) return;
    const bytes = new Uint8Array(Math.max(this.bytes.length * 2, this.position + size));
    bytes.set(this.bytes);
    this.bytes = bytes;
  }
  private pass(size: number) {
    const at = this.position;
    if (at + size > this.bytes.length) throw new RangeError('the packet ends within a field');
    this.position = at + size;
    return at;
  }
  private writeHead(kind: Kind, count: number) {
    if (count > 0x7fff) throw new RangeError(`a list of ${count} elements fits no field`);
    this.writeByte(kind);
    this.writeShort(count);
  }
  private writeEach<Value>(values: Value[], write: (value: Value) => void) {
    const last = values.length - 1;
    for (let index = 0; index <= last; index++) write(values[this.end === 'server' ? index : last - index]!);
  }

  private expect(kind: Kind) {
    if (this.readByte() !== kind) throw new Error(`readProInt error - ByteType no ${nameOfKind(kind)}`);
  }
  private readEach<Value>(count: number, read: () => Value) {
    const values: Value[] = [];
    for (let index = 0; index < count; index++) values.push(read());
    return this.end === 'server' ? values.reverse() : values;
  }

  /** A loop is faster than the platform's coders for the short texts that most fields hold. */
  private encode(text: string, start: number) {
    const { bytes } = this;
    let at = start;
    for (let index = 0; index < text.length; index++) {
      const unit = text.charCodeAt(index);
      if (unit < 0x80) bytes[at++] = unit;
      else if (unit >= 0xd800 && unit < 0xe000)
        return encoder.encodeInto(text, bytes.subarray(start)).written;
      else {
        if (unit < 0x800) bytes[at++] = 0xc0 | (unit >> 6);
        else {
          bytes[at++] = 0xe0 | (unit >> 12);
          bytes[at++] = 0x80 | ((unit >> 6) & 63);
        }
        bytes[at++] = 0x80 | (unit & 63);
      }
    }
    return at - start;
  }
  private decode(start: number, end: number) {
    const { bytes } = this;
    if (end - start > 12) return decoder.decode(bytes.subarray(start, end));
    let text = '';
    for (let at = start; at < end; at++) {
      const unit = bytes[at]!;
      if (unit > 0x7f) return decoder.decode(bytes.subarray(start, end));
      text += String.fromCharCode(unit);
    }
    return text;
  }
}
