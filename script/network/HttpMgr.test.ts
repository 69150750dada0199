/*
 * Runs HttpMgr against a real HTTP server on this machine, so that fetch, JSON and broken lines
 * are the true ones. The tests put answers into a table by path, and the server notes each request
 * before it replies. Network steps are polled for, while the pause between tries passes only when
 * the scene ticks.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Scene } from '@engine';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { HttpMgr } from './HttpMgr';

const scene = new Scene(),
  debug = vi.spyOn(console, 'debug').mockReturnValue(),
  warn = vi.spyOn(console, 'warn').mockReturnValue();

/** answers by path; a path without an answer breaks the connection */
const answers: Record<string, [status: number, text: string]> = {
  '/getlist?token=secret&id=1': [200, '{"status":1,"token":"secret"}'],
  '/broken': [500, '{}'],
  '/page': [200, '<html>'],
};
let asked: string[] = [];
const server = createServer((request, response) => {
  // Reading the body also makes the stream flow; without a listener for data, 'end' would not come
  // and nothing would be answered.
  request.on('data', (body: Buffer) => asked.push(`${request.method} ${request.url} ${body}`));
  request.on('end', () => {
    const answer = answers[request.url!];
    if (answer) response.writeHead(answer[0]).end(answer[1]);
    else response.destroy();
  });
});
// Port 0 lets the system choose a free one, which is known only once the server listens.
await new Promise<void>(resolve => server.listen(0, resolve));
HttpMgr.init(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`);

beforeEach(() => {
  asked = [];
});
afterAll(() => void server.close());

it('posts, and hands over the answer without logging its secrets', async () => {
  const done = vi.fn();
  HttpMgr.post('getlist?token=secret&id=1', undefined, done);
  await expect.poll(() => done).toHaveBeenCalledExactlyOnceWith({ status: 1, token: 'secret' });
  // The body left out becomes null, so the four letters "null" are sent.
  expect(asked).toEqual(['POST /getlist?token=secret&id=1 null']);
  expect(debug.mock.calls.join()).toContain('token=***&id=1');
  expect(debug.mock.calls.join()).not.toContain('secret');
});

it('asks again every second until the service is there or the request is given up', async () => {
  const done = vi.fn(),
    request = HttpMgr.post('late', null, done),
    givenUp = HttpMgr.post('never');
  // One warning for each of the two requests; the test before causes none.
  await expect.poll(() => warn).toHaveBeenCalledTimes(2);
  givenUp.abort();
  // Both pauses end here, but the request given up returns before it asks, so only one warning
  // follows.
  scene.tick(1);
  await expect.poll(() => warn).toHaveBeenCalledTimes(3);
  answers['/late'] = [200, '[]'];
  scene.tick(1);
  await expect.poll(() => done).toHaveBeenCalledExactlyOnceWith([]);
  request.abort();
  expect(asked.filter(address => address.includes('never'))).toHaveLength(1);
});

it.each(['broken', 'page'])('ends with a bad answer: %s', async path => {
  const done = vi.fn(),
    refused = vi.fn();
  // Set in time, since post returns before any answer can arrive.
  HttpMgr.post(path, null, done).onRefused = refused;
  await expect.poll(() => refused).toHaveBeenCalledOnce();
  // A retry would be due after this second; a bad answer schedules none.
  scene.tick(1);
  expect(asked).toHaveLength(1);
  expect(done).not.toHaveBeenCalled();
});
