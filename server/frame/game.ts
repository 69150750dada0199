// The running game: its players, the world that they share, and the folder in which both are kept.
import { copyFileSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { rename, writeFile } from 'node:fs/promises';
import { Document, afterwards } from './document';
import { Player } from './player';

/** lower ids belong to the simulated lords */
const FIRST_ID = 101_001,
  /** milliseconds from a change until it is written */
  PAUSE = 1000;

/** what all players share: `market(world)` */
export let world = new Document();
const players = new Map<number, Player>();
let folder: string | undefined,
  lastId = 0;

export const everybody = () => [...players.values()];
export const playerOf = (id: number) => players.get(id);
export const playerWith = (account: string) => everybody().find(player => player.account === account);
export function newPlayer(account: string) {
  const player = new Player(++lastId, account);
  afterwards(() => players.set(player.id, player));
  return player;
}

function read(file: string) {
  const path = `${folder}/${file}`;
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch (error) {
    console.error(`${path} can't be read, and is kept as ${file}.spoilt:`, error);
    copyFileSync(path, path + '.spoilt');
  }
}
/** Begins with what the folder holds. Without a folder nothing is kept. */
export function openGame(saves?: string) {
  folder = saves;
  players.clear();
  world = new Document();
  lastId = FIRST_ID - 1;
  if (!folder) return;
  mkdirSync(folder, { recursive: true });
  for (const file of readdirSync(folder)) {
    const [, id] = file.match(/^(\d+)\.json$/) ?? [];
    if (!id && file !== 'world.json') continue;
    const saved = read(file);
    if (id) lastId = Math.max(lastId, +id);
    if (saved && id) players.set(+id, new Player(+id, saved.account, saved.parts));
    else if (saved) world = new Document(saved.parts);
  }
}

const changed = new Set<Document>();
let timer: NodeJS.Timeout | undefined,
  writing = Promise.resolve();

/** a file is written beside the old one and takes its place when it is whole */
async function write(document: Document) {
  const player = document instanceof Player ? document : undefined,
    path = `${folder}/${player?.id ?? 'world'}.json`;
  try {
    const text = JSON.stringify({ account: player?.account, parts: document.parts });
    await writeFile(path + '.new', text, { flush: true });
    await rename(path + '.new', path);
  } catch (error) {
    console.error(`${path} can't be written:`, error);
    changed.add(document);
  }
}
function writeChanged() {
  clearTimeout(timer);
  timer = undefined;
  return (writing = writing.then(async () => {
    const documents = [...changed];
    changed.clear();
    await Promise.all(documents.map(write));
  }));
}
/** writes it soon */
export function save(document: Document) {
  if (!folder) return;
  changed.add(document);
  timer ??= setTimeout(writeChanged, PAUSE);
}
/** sends everybody away and writes what has changed */
export async function closeGame() {
  for (const { client } of players.values()) {
    client?.leave();
    client?.close('closing');
  }
  await writeChanged();
}
