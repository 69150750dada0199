// A player's connection: binary frames over a WebSocket, within limits that no honest game comes near.
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { Client } from '../frame/client';
import { isTrusted } from './trust';
import { Turns } from './turns';

const LONGEST_FRAME = 64 * 1024,
  FRAMES_A_SECOND = 300,
  /** bytes that wait for somebody who does not take them */
  MOST_WAITING = 8 * 1024 * 1024,
  /** milliseconds between signs of life: a phone that loses its network doesn't say that it is gone */
  PULSE = 30_000,
  /** and until somebody is cut off who was asked to go */
  FAREWELL = 5000,
  REFUSED = 1008;

const sockets = new WebSocketServer({ noServer: true, maxPayload: LONGEST_FRAME, perMessageDeflate: false });

function connect(socket: WebSocket) {
  let second = 0,
    frames = 0,
    isAlive = true;
  const turns = new Turns(socket);
  const client = new Client({
    send(frame) {
      if (socket.bufferedAmount > MOST_WAITING) socket.terminate();
      else socket.send(frame);
    },
    close(reason) {
      socket.off('message', hear);
      turns.clear();
      socket.close(REFUSED, reason);
      setTimeout(() => socket.terminate(), FAREWELL).unref();
    },
  });
  function hear(data: Buffer, isBinary: boolean) {
    const present = Math.floor(performance.now() / 1000);
    if (present !== second) frames = 0;
    second = present;
    if (!isBinary || ++frames > FRAMES_A_SECOND) return client.close('not the game');
    turns.add(() => client.receive(data));
  }
  const pulse = setInterval(() => {
    if (!isAlive) return socket.terminate();
    isAlive = false;
    socket.ping();
  }, PULSE);
  socket.on('message', hear);
  socket.on('pong', () => void (isAlive = true));
  // the socket closes by itself
  socket.on('error', error => console.warn(`a connection broke: ${error.message}`));
  socket.on('close', () => {
    clearInterval(pulse);
    turns.add(() => client.leave());
  });
}

export function upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
  if (!isTrusted(request)) {
    // who hangs up at once must not end the server
    socket.on('error', () => {});
    return void socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
  }
  sockets.handleUpgrade(request, socket, head, connect);
}
