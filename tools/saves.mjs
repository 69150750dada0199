// A folder of saves belongs to one server at a time: two would write over each other's players.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';

/** Why the game doesn't start, in words for whoever starts it. */
export class Hindrance extends Error {
  /** it runs already, at this address */
  running;
}

/** Takes the folder until this process ends; `address` is where its game will be found. */
export function claimSaves(folder, address) {
  const lock = folder + '/lock',
    owner = ownerIn(lock);
  // a folder that was copied belongs to nobody yet
  if (owner && owner.folder === numberOf(folder) && isGame(owner.pid)) {
    const words = `凌霄已在运行，请在浏览器中打开 ${owner.address}
要换上新版，请先在原来的窗口按 Ctrl+C；要另开一局，请另选端口和存档文件夹：PORT=… SAVES=… npm start`;
    throw Object.assign(new Hindrance(words), { running: owner.address });
  }
  try {
    mkdirSync(folder, { recursive: true });
    rmSync(lock, { force: true });
    const own = { pid: process.pid, folder: numberOf(folder), address };
    writeFileSync(lock, JSON.stringify(own), { flag: 'wx' });
  } catch (error) {
    throw new Hindrance(
      `存档文件夹写不进去，游戏无法保存进度：${folder}\n${error.message}\n请检查磁盘空间和文件夹权限，或用 SAVES=… 另选一个`,
    );
  }
  process.once('exit', () => rmSync(lock, { force: true }));
}
/** it keeps that wherever it is moved */
const numberOf = folder => statSync(folder).ino;
function ownerIn(lock) {
  try {
    return JSON.parse(readFileSync(lock, 'utf8'));
  } catch {
    // there is none, or its writer fell in the middle of it
  }
}
/** Whether a process that took a folder is still there, and not another one that has its number now. */
function isGame(pid) {
  // in a container each run has the same number
  if (pid === process.pid || !isThere(pid)) return false;
  const command = commandOf(pid);
  // where nothing tells, whoever is there still may be the game; but he may also have ended meanwhile
  return command === undefined ? isThere(pid) : /start\.mjs|\bvite\b/.test(command);
}
/** how a process was started: Linux tells that itself, others have a program for it */
function commandOf(pid) {
  try {
    return readFileSync(`/proc/${pid}/cmdline`, 'utf8');
  } catch {
    return spawnSync('ps', ['-o', 'command=', '-p', pid], { encoding: 'utf8' }).stdout || undefined;
  }
}
function isThere(pid) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    // somebody else's process can't be signalled
    return error.code === 'EPERM';
  }
}
