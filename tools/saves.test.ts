/*
 * Checks when claimSaves may take over the lock file of a saves folder. Real processes supply the
 * numbers: one has start.mjs on its command line, one is another program, one has already ended.
 * Each case overwrites the same lock, and the claim is refused only if the number belongs to the
 * running game and the folder's inode matches.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { afterAll, expect, it } from 'vitest';
import { claimSaves } from './saves.mjs';

const saves = mkdtempSync(tmpdir() + '/saves-'),
  address = 'http://localhost:5305/',
  lock = saves + '/lock',
  own = statSync(saves).ino;
// they live as long as these tests
const run = (...words: string[]) => spawn(process.execPath, ['-e', 'process.stdin.resume()', ...words]),
  game = run('start.mjs'),
  other = run(),
  // its parent takes no note of its end
  parent = spawn('sh', ['-c', 'true & echo $!; exec sleep 60']),
  ended = Number(await new Promise(told => parent.stdout.once('data', told)));
afterAll(() => {
  for (const program of [game, other, parent]) program.kill();
  rmSync(saves, { recursive: true });
});

// own + 1 is an inode this folder does not have, as when a copied lock still names the old folder.
it.each([
  ['a game that runs', game.pid, own, false],
  ['a game that is dead', 2 ** 30, own, true],
  ['a dead one whose number another program has', other.pid, own, true],
  ['a dead one that is still on the list of programs', ended, own, true],
  ['the game of the folder from which this one was copied', game.pid, own + 1, true],
])('knows the lock of %s', (_, pid, folder, isFree) => {
  writeFileSync(lock, JSON.stringify({ pid, folder, address }));
  const claim = () => claimSaves(saves, 'http://localhost:8080/');
  if (!isFree) return expect(claim).toThrow(`请在浏览器中打开 ${address}`);
  claim();
  expect(JSON.parse(readFileSync(lock, 'utf8')).pid).toBe(process.pid);
});

// The cases above leave lock as a plain file, so no folder can be made beneath it.
it('says when nothing can be written there', () => {
  expect(() => claimSaves(lock + '/saves', address)).toThrow('存档文件夹写不进去');
});
