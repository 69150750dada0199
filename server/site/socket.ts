// A player's connection: binary frames over a WebSocket, within limits that no honest game comes near.
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { Client } from '../frame/client';
import { isTrusted } from './trust';

const LONGEST_FRAME = 64 * 1024,
  FRAMES_A_SECOND = 300,
  /** bytes that wait for somebody who does not take them */
  MOST_WAITING = 8 * 1024 * 1024,
  REFUSED = 1008;

const sockets = new WebSocketServer({ noServer: true, maxPayload: LONGEST_FRAME, perMessageDeflate: false });

function connect(socket: WebSocket) {
  let second = 0,
    frames = 0;
  const client = new Client({
    send(frame) {
      if (socket.bufferedAmount > MOST_WAITING) socket.terminate();
      else socket.send(frame);
    },
    close: reason => socket.close(REFUSED, reason),
  });
  socket.on('message', (data: Buffer, isBinary: boolean) => {
    const present = Math.floor(performance.now() / 1000);
    if (present !== second) frames = 0;
    second = present;
    if (!isBinary || ++frames > FRAMES_A_SECOND) return client.close('not the game');
    client.receive(data);
  });
  // the socket closes by itself
  socket.on('error', error => console.warn(`a connection broke: ${error.message}`));
  socket.on('close', () => client.leave());
}

export function upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
  if (!isTrusted(request)) {
    // who hangs up at once must not end the server
    socket.on('error', () => {});
    return void socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
  }
  sockets.handleUpgrade(request, socket, head, connect);
}
