import type { AbstractData } from './AbstractData';
import { BufferWriter } from './BufferWriter';
import { headOf, readPacket, writePacket } from './packet';
import { classOf } from './ProtocolMap';

// The server's end of the wire. Its messages are instances of their own, apart from those that the client shares.

const reader = new BufferWriter('server'),
  writer = new BufferWriter('server');

/**
 * The request in a frame, its lists in the order in which the client holds them; its constructor tells what it is. The game
 * compresses none: what a stranger sends may grow a thousandfold.
 */
export function readRequest(frame: Uint8Array) {
  if (headOf(frame).isCompressed) return;
  return readPacket(reader, frame, id => {
    const Request = classOf(id);
    if (!Request) throw new Error(`no message ${id}`);
    return new Request();
  });
}

/** The frame of a reply or push. Fields that are not given are 0, empty or false. */
export function writeReply<Reply extends AbstractData>(Class: new () => Reply, values: Partial<Reply> = {}) {
  return writePacket(writer, Object.assign(new Class(), values));
}
