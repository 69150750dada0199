/*
 * Runs the real server inside the test process and talks to it over HTTP, WebSocket and bare TCP.
 * Before each test a temporary folder gets a page and a place for saves, and a server is started
 * on it; afterwards the server is closed and the folder removed. The helpers read the shared
 * server variable when they are called, so they also reach a server that was restarted in the
 * middle of a test. Most of the tests set an honest player beside one who misbehaves, and ask
 * whether the honest one still gets his answer.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { CCYID } from '@script/names/enums/goods';
import { AccountLoginOkPro, AccountLoginPro } from '@script/proto/account';
import { BufferWriter } from '@script/proto/Base/BufferWriter';
import { writePacket } from '@script/proto/Base/packet';
import { ConsortiaGetConsortiaListPro } from '@script/proto/consortia';
import { SystemShakeHandsPro } from '@script/proto/system';
import { zlibSync } from 'fflate';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { RemotePlayer, comeIn } from '../tools/remote';
import { playerWith } from './frame';
import { serve } from './main';

const writer = new BufferWriter();

let folder: string, saves: string, page: string, server: Awaited<ReturnType<typeof serve>>;
/**
 * Port 0 lets the system choose a free port, so the real one is known only from server.port. A
 * second call after a close starts anew on the same saves.
 */
const start = async () => void (server = await serve({ port: 0, host: '127.0.0.1', saves, page }));
beforeEach(() => {
  folder = mkdtempSync(tmpdir() + '/game-');
  saves = folder + '/saves';
  page = folder + '/page';
  mkdirSync(page + '/.server', { recursive: true });
  writeFileSync(page + '/.server/main.js', 'the server');
  writeFileSync(page + '/index.html', '<h1>凌霄</h1>');
  // Lies one level above the page, as the goal for the paths that try to climb out of it.
  writeFileSync(folder + '/secret.txt', 'secret');
  return start();
});
afterEach(async () => {
  // Closed before the folder goes, because its saves lie in there.
  await server.close();
  rmSync(folder, { recursive: true });
});
const at = (path: string) => `http://127.0.0.1:${server.port}${path}`,
  post = async (path: string, headers = {}) =>
    (await fetch(at(path), { method: 'POST', body: 'null', headers })).json();

const play = (account: string) => comeIn(server.port, account);
/**
 * A round trip: the code 7 comes back only if the server still reads and answers this connection.
 */
const isAlive = async ({ me }: { me: RemotePlayer }) =>
  (await me.ask(SystemShakeHandsPro, { code: 7 }, SystemShakeHandsPro)).code;

it('serves 200 players at once, and knows them again after a restart', async () => {
  const accounts = Array.from({ length: 200 }, (_, place) => `路人${place}`),
    first = await Promise.all(accounts.map(play));
  expect(new Set(first.map(({ record }) => record.playerId)).size).toBe(200);
  // Granted directly in the memory that server and test share. The 300 must be on disk once close
  // has resolved, or the restart below can't find them.
  playerWith(accounts[17]!)!.grant(CCYID.JADE, 300);
  await server.close();
  expect(readdirSync(saves).filter(file => /^\d+\.json$/.test(file))).toHaveLength(200);

  // a file that somebody has spoilt harms nobody, and is not written over
  for (const file of ['200000', 'world']) writeFileSync(`${saves}/${file}.json`, '{"account":');
  await start();
  // The spoilt 200000.json still occupies its number, so the newcomer gets the next one.
  expect((await play('后来者')).record.playerId).toBe(200001);
  expect(readFileSync(saves + '/world.json.spoilt', 'utf8')).toBe('{"account":');
  const { record } = await play(accounts[17]!);
  expect(record).toMatchObject({ playerId: first[17]!.record.playerId, playerName: '路人17' });
  expect(record.coinItemNum[record.coinItemId.indexOf(CCYID.JADE)]).toBe('300');
  const { server: servers } = await post(`/getlist?memid=${accounts[17]}`);
  expect(JSON.parse(servers[0].playerInfo)).toMatchObject({ id: record.playerId, a: '路人17', e: 1 });
});

/**
 * Turns a plain packet into a compressed one: the 18 bytes of the head stay, the rest is deflated,
 * and one byte is added at the end. The length at offset 12 leaves that last byte out: a body that
 * shrinks to 30 bytes makes 49 in all, and 48 is written.
 */
function compressed(frame: Uint8Array) {
  const packed = Buffer.concat([frame.subarray(0, 18), zlibSync(frame.subarray(18)), Buffer.alloc(1)]);
  packed.write('ZKEL');
  packed.writeInt32BE(packed.length - 1, 12);
  return packed;
}
// Each row is the end of the test's title and what is done to an open socket. The one that breaks
// the protocol writes to the TCP socket beneath ws, since ws itself would wrap the bytes in a
// valid frame.
it.each<[string, (socket: WebSocket) => void]>([
  ['sends what is no packet', socket => socket.send(Buffer.alloc(40, 1))],
  ['sends half a packet', socket => socket.send(writePacket(writer, new AccountLoginPro()).subarray(0, 40))],
  ['sends text', socket => socket.send('hello')],
  ['compresses', socket => socket.send(compressed(writePacket(writer, new SystemShakeHandsPro())))],
  ['sends a monster', socket => socket.send(Buffer.alloc(1_000_000))],
  ['breaks the protocol', socket => void (socket as any)._socket.write(Buffer.alloc(20, 0xff))],
  [
    'never stops',
    socket => {
      for (let i = 0; i < 2000; i++) socket.send(writePacket(writer, new SystemShakeHandsPro()));
    },
  ],
])('cuts off who %s, and nobody else notices', async (_, misbehave) => {
  const honest = await play('老实人'),
    broken = await RemotePlayer.open(server.port);
  misbehave(broken.socket);
  // 1000 is the code of a normal farewell; anything above it means that the connection was ended
  // for a cause.
  expect(await broken.closed).toBeGreaterThan(1000);
  expect(await isAlive(honest)).toBe(7);
});

it('lets nobody wait for all that another player asks', async () => {
  const honest = await play('老实人'),
    { me: greedy } = await play('贪心人'),
    ASKED = 250;
  let answered = 0;
  greedy.socket.on('message', () => answered++);
  for (let i = 0; i < ASKED; i++) greedy.socket.send(writePacket(writer, new ConsortiaGetConsortiaListPro()));
  await expect.poll(() => answered).toBeGreaterThan(0);
  // Counted just before the honest player asks. Fewer than 25 of the 250 answers may arrive while
  // he waits for his own, which fails if the server works off the whole queue first.
  const before = answered;
  expect(await isAlive(honest)).toBe(7);
  expect(answered - before).toBeLessThan(ASKED / 10);
  await expect.poll(() => answered).toBeGreaterThanOrEqual(ASKED);
});

it('notices who has vanished without a word', async () => {
  // Only intervals are faked, and before the players connect; the network and the other timers go
  // on in real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const honest = await play('老实人'),
    lost = await play('失联人'),
    isHere = (account: string) => !!playerWith(account)?.client;
  // A paused socket reads nothing more and so answers nothing, yet the connection stays open:
  // silence without a farewell.
  lost.me.socket.pause();
  for (let minute = 0; minute < 3; minute++) {
    // Three steps of 30 seconds instead of one leap of 90: the round trip in between gives the
    // honest player's real answers time to arrive before the next check.
    vi.advanceTimersByTime(30_000);
    await isAlive(honest);
  }
  await expect.poll(() => ['老实人', '失联人'].map(isHere)).toEqual([true, false]);
});

it('outlives a strange page that hangs up at once', async () => {
  const honest = await play('老实人');
  for (let times = 0; times < 20; times++) {
    const wire = connect(server.port, '127.0.0.1');
    await new Promise(open => wire.once('connect', open));
    const head = 'GET /ws HTTP/1.1\r\nhost: a\r\norigin: http://elsewhere.com\r\n';
    // The connection is reset as soon as the request is written, so the server may be answering a
    // socket that is already gone. Twenty rounds make it likelier to hit that moment.
    wire.write(head + 'connection: upgrade\r\nupgrade: websocket\r\n\r\n', () => wire.resetAndDestroy());
  }
  expect(await isAlive(honest)).toBe(7);
});

it('lets in only its own page, with a session that it has opened', async () => {
  const own = `http://127.0.0.1:${server.port}`;
  await expect(RemotePlayer.open(server.port, 'http://elsewhere.com')).rejects.toThrow('403');
  await expect(post('/select?uuid=a', { origin: 'http://elsewhere.com' })).rejects.toThrow();
  const me = await RemotePlayer.open(server.port, own);
  const { token } = await post('/select?uuid=甲', { origin: own });
  // The token was opened for another account than the one that logs in with it. The connection
  // ends with 1008, the WebSocket code for a breach of policy.
  await expect(me.ask(AccountLoginPro, { uuid: '乙', token }, AccountLoginOkPro)).rejects.toThrow('ended');
  expect(await me.closed).toBe(1008);
});

it('hands out the page, tables and pictures, and nothing beside them', async () => {
  // The settings are JSON inside a string inside JSON, hence the second parse. The paths of tables
  // and archive are built from them.
  const told = await post('/version/?pkg_id=1001'),
    { oss, version } = JSON.parse(told.data.package_config);
  for (const [path, type] of [
    ['/', 'text/html; charset=utf-8'],
    [`/tables/${oss}ShopItemConfig.json`, 'application/json'],
    [`/${oss}${version}`, 'application/zip'],
    ['/resources/images/icon/item/10001.png', 'image/svg+xml'],
    ['/resources/images/disciple/empHalf/20101.png?ground=5', 'image/svg+xml'],
  ]) {
    // Asked a second time with the etag of the first answer, the server must reply 304 and not
    // send the content again.
    const answer = await fetch(at(path!)),
      again = await fetch(at(path!), { headers: { 'if-none-match': answer.headers.get('etag')! } });
    expect([answer.status, answer.headers.get('content-type'), again.status]).toEqual([200, type, 304]);
  }
  // fetch itself resolves the second and third path to /secret.txt, while the encoded slash of the
  // first one reaches the server as it is. The file under .server does exist in the page folder,
  // so its 404 is a refusal, and %zz can't be decoded at all.
  for (const path of [
    '/..%2fsecret.txt',
    '/%2e%2e/secret.txt',
    '/resources/../secret.txt',
    '/tables/secret.json',
    '/.server/main.js',
    '/%zz',
  ])
    expect((await fetch(at(path))).status).toBe(404);
});
