/*
 * Plays an update of a native build through, with a shell that keeps its files in memory and a
 * stubbed `fetch` as the server. `build` has to run before `checkUpdate`, which takes the shell
 * from the global object; `open` puts the component into a scene with the nodes it writes to. The
 * file map then shows what was brought, `goesOn` whether the login was let through, and ticks of
 * the scene drive the delays.
 */
import { createHash } from 'node:crypto';
import { bind, device, Label, node, Progress, Scene, Sprite, storage, comp } from '@engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import type { Manifest } from './AssetsManager';
import { Hotupdate } from './Hotupdate';

// Parts are compared as numbers, so 00 equals 0, and an older version on the server counts as an
// update too. Letters parse to NaN, which differs even from itself: 1.a against 1.b is an update,
// and 1.a against 1.a is not only because the whole strings are compared first.
test.each([
  ['1.0.5', '1.0.10', true],
  ['1.2.0', '1.1.9', true],
  ['1.0', '1.0.0', true],
  ['1.0.0', '1.0', false],
  ['1.0.0', '1.00.0', false],
  ['1.a', '1.a', false],
  ['1.a', '1.b', true],
])('version %s with %s on the server: update %s', (local, remote, wanted) => {
  expect(new Hotupdate().versionCompareHanle(local, remote)).toBe(wanted ? -1 : 0);
});

const FILES: Record<string, string> = { 'a.js': 'new a', 'b.js': 'b', 'c.js': 'new c' };
/**
 * Each file claims to be one megabyte whatever its text, which gives round numbers in the progress
 * label.
 */
const manifest = (version: string, files: Record<string, string>): Manifest => ({
  version,
  packageUrl: 'http://updates/',
  remoteManifestUrl: 'http://updates/project.manifest',
  searchPaths: ['/data/remotePath/'],
  assets: Object.fromEntries(
    Object.entries(files).map(([path, text]) => [
      path,
      { size: 1024 * 1024, digest: createHash('sha256').update(text).digest('hex') },
    ]),
  ),
});

/** a shell with files in memory, whose server first sends the answers in `broken` */
function build({ packaged, broken = {} }: { packaged?: Manifest; broken?: Record<string, string> }) {
  const files = new Map([['project.manifest', packaged && JSON.stringify(packaged)]]);
  const shell = {
    os: 'android' as const,
    call: () => undefined,
    restart: () => {},
    writablePath: '/data/',
    searchPaths: ['/app/'],
    readText: (path: string) => files.get(path),
    writeFile: (path: string, content: Uint8Array) => void files.set(path, new TextDecoder().decode(content)),
  };
  vi.stubGlobal('nativeShell', shell);
  vi.stubGlobal('fetch', async (address: string) => {
    const path = address.slice('http://updates/'.length),
      once = broken[path];
    // A broken answer is given once. The next request for the same path gets the good file, or the
    // manifest of 1.0.1 if the path is not in `FILES`.
    delete broken[path];
    return new Response(once ?? FILES[path] ?? JSON.stringify(manifest('1.0.1', FILES)));
  });
  return { shell, files };
}
function open() {
  const scene = new Scene(),
    update = new Hotupdate(),
    label = (name: string) => node(name, {}, comp(Label)),
    bar = node('pb', {}, comp(Progress), node('fill', {}, comp(Sprite)));
  scene.root.add(
    bind(
      node(
        'update',
        {},
        update,
        label('label'),
        label('versionStr'),
        bar,
        label('pbLab'),
        node('hint', { active: false }),
      ),
    ),
  );
  const text = (name: string) => scene.root.find(name)!.get(Label)!.text;
  return { scene, update, text };
}
const goesOn = vi.fn();

beforeEach(() => {
  EventMgr.addEventListener(GameEvent.HOTUPDATE_SUCCESS, goesOn);
});

test('the login goes on without a manifest, without a server, and with the newest version', async () => {
  const newest = manifest('1.0.1', FILES);
  // In turn: no manifest in the package, a server that answers with something other than JSON, and
  // a package that already has the server's version.
  for (const [packaged, broken] of [
    [undefined, {}],
    [manifest('1.0.0', FILES), { 'project.manifest': '<html>' }],
    [newest, {}],
  ] as const) {
    build({ packaged, broken: { ...broken } });
    goesOn.mockClear();
    await open().update.checkUpdate();
    expect(goesOn).toHaveBeenCalledOnce();
  }
});

test('a manifest that was written half is as good as none, and the next update mends it', async () => {
  const { files } = build({ packaged: manifest('1.0.0', FILES) }),
    brought = '/data/remotePath/project.manifest',
    half = JSON.stringify(manifest('1.0.1', FILES)).slice(0, 99);
  files.set(brought, half);
  // The half manifest cannot be parsed, so the packaged 1.0.0 counts as the running version. Its
  // digests equal those of 1.0.1, so no file is fetched and only the manifest is written anew.
  await open().update.checkUpdate();
  expect(JSON.parse(files.get(brought)!).version).toBe('1.0.1');

  // Now neither manifest can be read. Without a local version there is nothing to compare, and the
  // login goes on.
  files.set(brought, half).set('project.manifest', half);
  await open().update.checkUpdate();
  expect(goesOn).toHaveBeenCalledOnce();
});

test('only changed files are fetched, a damaged one again, and then the game restarts', async () => {
  const packaged = manifest('1.0.0', { 'a.js': 'a', 'b.js': 'b' }),
    { shell, files } = build({ packaged, broken: { 'c.js': 'damaged' } }),
    { scene, update, text } = open(),
    restart = vi.spyOn(device, 'restart').mockResolvedValue(true);
  // Not awaited here: after the failed file the update waits for a delay that only the ticks below
  // bring to its end.
  const done = update.checkUpdate();
  await expect.poll(() => text('label')).toBe('更新失败. ');
  expect(text('versionStr')).toBe('v1.0.0');
  // Of the two files to fetch, a.js has arrived and c.js was damaged, hence one of two megabytes.
  // The unchanged b.js does not count.
  expect(text('pbLab')).toBe('50%(1.0MB/2.0MB)');
  // 61 ticks of 0.05 make 3.05 seconds, just past the pause of 3 before a failed file is fetched
  // again.
  for (let i = 0; i < 61; i++) scene.tick(0.05);
  await done;

  expect([files.get('/data/remotePath/a.js'), files.get('/data/remotePath/c.js')]).toEqual([
    'new a',
    'new c',
  ]);
  expect(files.has('/data/remotePath/b.js')).toBe(false);
  expect(shell.searchPaths).toEqual(['/data/remotePath/', '/app/']);
  expect(storage.get('HotUpdateSearchPaths')).toBe('["/data/remotePath/","/app/"]');
  expect(storage.get('curVersion')).toBe('1.0.1');
  expect(restart).not.toHaveBeenCalled();
  // 21 ticks make 1.05 seconds, just past the one second between the finished update and the
  // restart.
  for (let i = 0; i < 21; i++) scene.tick(0.05);
  expect(restart).toHaveBeenCalledOnce();
  expect(goesOn).not.toHaveBeenCalled();
});
