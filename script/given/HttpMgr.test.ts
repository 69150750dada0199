/*
 * Runs the further fetching methods against a small local server that knows two paths and breaks
 * the connection on others.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, expect, it, vi } from 'vitest';
import { HttpMgr } from './HttpMgr';

const answers: Record<string, string> = { '/notes': '[1]', '/file/notes': 'words' },
  server = createServer((request, response) => {
    const answer = answers[request.url!];
    // Cutting the connection makes the request itself fail, instead of bringing an answer with an
    // error status.
    if (answer) response.end(answer);
    else response.destroy();
  });
// Port 0 lets the system pick a free one, which is read back from the server for the address.
await new Promise<void>(resolve => server.listen(0, resolve));
afterAll(() => void server.close());

it('fetches a value, a text, a file, and with headers', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const home = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  // Must come before the calls that give only a name or path, since these are appended to this
  // address.
  HttpMgr.init(home);
  expect(await HttpMgr.requestPromise(home + 'notes')).toEqual([1]);
  expect(await HttpMgr.requestTextPromise(home + 'notes')).toEqual({ errcode: 0, text: '[1]' });
  expect(await HttpMgr.getFilePromise('notes')).toBe('words');
  expect(await HttpMgr.getFilePromise('nothing')).toBeUndefined();
  expect(await HttpMgr.getWithHeaderPromise('notes', { from: 'game' })).toEqual([1]);
  // A failure other than a timeout is reported as -4 through the same promise, which therefore
  // resolves.
  expect(await HttpMgr.getWithHeaderPromise('nothing', {})).toMatchObject({ errcode: -4 });
});
