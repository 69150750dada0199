/*
 * Checks the wire format of `BufferWriter` byte by byte, then by passing what one end has written
 * to the other. A client and a server instance are paired because they treat the order of lists
 * differently. The last cases feed broken packets and expect an error in place of a value.
 */
import { expect, it } from 'vitest';
import { BufferWriter } from './BufferWriter';
import {
  BOOLEAN,
  BOOLEANS,
  BYTE,
  BYTES,
  INT,
  INTS,
  type Kind,
  SHORT,
  SHORTS,
  STRING,
  STRINGS,
} from './fields';

const bytesOf = (hex: string) => Uint8Array.from(hex.split(' '), byte => parseInt(byte, 16));
const hexOf = (bytes: Uint8Array) => Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join(' ');

/** the client's fields on the wire; its lists begin with their last element */
const FIELDS: [name: string, kind: Kind, value: unknown, hex: string][] = [
  ['a byte', BYTE, -1, '01 ff'],
  ['a flag', BOOLEAN, true, '02 01'],
  ['a short', SHORT, -2, '03 ff fe'],
  ['an integer', INT, -2_000_000_000, '04 88 ca 6c 00'],
  ['a text', STRING, 'abc', '06 00 03 61 62 63'],
  ['an empty text', STRING, '', '06 00 00'],
  ['a text beyond ASCII', STRING, 'é门😀', '06 00 09 c3 a9 e9 97 a8 f0 9f 98 80'],
  ['bytes, with their wide count', BYTES, [1, -1], '81 00 00 00 02 ff 01'],
  ['flags', BOOLEANS, [true, false], '82 00 02 00 01'],
  ['shorts', SHORTS, [1, 2], '83 00 02 00 02 00 01'],
  ['integers', INTS, [1, 2, 3], '84 00 03 00 00 00 03 00 00 00 02 00 00 00 01'],
  ['no integers', INTS, [], '84 00 00'],
  ['texts', STRINGS, ['a', ''], '86 00 02 00 00 00 01 61'],
];

// A list's negative kind shows as its unsigned byte: -124 is written as 84. The client sends [1,
// 2, 3] as 3, 2, 1, and the server turns it round after reading.
it.each(FIELDS)('writes %s, which the server reads as it was', (_, kind, value, hex) => {
  const client = new BufferWriter(),
    server = new BufferWriter('server');
  client.writeField(kind, value);
  expect(hexOf(client.written())).toBe(hex);
  server.open(client.written());
  expect(server.readField(kind)).toEqual(value);
});

// Neither end reverses here: the server writes 1, 2, 3 and the client keeps that order.
it('takes the lists of the server as they come', () => {
  const client = new BufferWriter(),
    server = new BufferWriter('server');
  server.writeField(INTS, [1, 2, 3]);
  client.open(server.written());
  expect(client.readField(INTS)).toEqual([1, 2, 3]);
});

// The lengths surround the change from loop to platform coder: writing changes at 34 letters,
// reading at 33 bytes. The added letter needs three bytes and makes the coder start the text again
// from its beginning. 5000 letters outgrow the first 1024 bytes, so what was written before must
// survive the move.
it('carries texts of every length', () => {
  const client = new BufferWriter(),
    server = new BufferWriter('server'),
    texts = [11, 12, 13, 31, 32, 33, 34, 5000].flatMap(length => [
      'x'.repeat(length),
      'x'.repeat(length) + '门',
    ]);
  client.writeField(STRINGS, texts);
  server.open(client.written());
  expect(server.readField(STRINGS)).toEqual(texts);
  // One byte more than the two-byte length can tell.
  expect(() => client.writeField(STRING, 'x'.repeat(65_536))).toThrow(RangeError);
});

it.each([
  ['another type', INT, '06 00 00 00 00', 'readProInt error - ByteType no PACK_DATA_TYPE_INT'],
  ['a field that is cut off', INT, '04 00 00', 'ends within a field'],
  ['a text longer than the rest', STRING, '06 00 09 61', 'ends within a field'],
  ['more elements than there are', BYTES, '81 7f ff ff ff 00', 'ends within a field'],
])('refuses %s', (_, kind, hex, message) => {
  const buffer = new BufferWriter();
  buffer.open(bytesOf(hex));
  // The huge count reserves nothing: elements are read one by one, and the second finds no byte
  // left.
  expect(() => buffer.readField(kind)).toThrow(message);
});
