import type { AbstractData } from './AbstractData';
import { BufferWriter } from './BufferWriter';
import { readPacket, writePacket } from './packet';
import { classOf } from './ProtocolMap';

// The server's end of the wire. Its messages are instances of their own, apart from those that the client shares.

const reader = new BufferWriter('server'),
  writer = new BufferWriter('server');

/** The request in a frame, its lists in the order in which the client holds them; its constructor tells what it is. */
export function readRequest(frame: Uint8Array) {
  return readPacket(reader, frame, id => {
    const Request = classOf(id);
    return Request && new Request();
  });
}

/** The frame of a reply or push. Fields that are not given are 0, empty or false. */
export function writeReply<Reply extends AbstractData>(Class: new () => Reply, values: Partial<Reply> = {}) {
  return writePacket(writer, Object.assign(new Class(), values));
}
