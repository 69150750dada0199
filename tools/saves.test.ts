import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterAll, expect, it, vi } from 'vitest';
import { claimSaves } from './saves.mjs';

const saves = mkdtempSync(tmpdir() + '/saves-'),
  address = 'http://localhost:5305/',
  lock = saves + '/lock',
  own = statSync(saves).ino;
// they live as long as these tests
const run = (...words: string[]) => spawn(process.execPath, ['-e', 'process.stdin.resume()', ...words]),
  game = run('start.mjs'),
  other = run();
afterAll(() => {
  game.kill();
  other.kill();
  rmSync(saves, { recursive: true });
});

it.each([
  ['a game that runs', game.pid, own, false],
  ['a game that is dead', 2 ** 30, own, true],
  ['a dead one whose number another program has', other.pid, own, true],
  ['the game of the folder from which this one was copied', game.pid, own + 1, true],
])('knows the lock of %s', (_, pid, folder, isFree) => {
  writeFileSync(lock, JSON.stringify({ pid, folder, address }));
  const claim = () => claimSaves(saves, 'http://localhost:8080/');
  if (!isFree) return expect(claim).toThrow(`请在浏览器中打开 ${address}`);
  claim();
  expect(JSON.parse(readFileSync(lock, 'utf8')).pid).toBe(process.pid);
});

it('is not held up by a game that ends while its lock is looked at', async () => {
  // its parent takes note of its end
  const parent = spawn('sh', ['-c', 'sleep 60 & echo $!; wait']),
    pid = Number(await new Promise(told => parent.stdout.once('data', told)));
  writeFileSync(lock, JSON.stringify({ pid, folder: own, address }));
  writeFileSync(saves + '/ps', '#!/bin/sh\nkill -9 "$4"; sleep 0.3; exit 1', { mode: 0o755 });
  vi.stubEnv('PATH', `${saves}:${process.env.PATH}`);
  claimSaves(saves, address);
});

it('says when nothing can be written there', () => {
  expect(() => claimSaves(lock + '/saves', address)).toThrow('存档文件夹写不进去');
});
