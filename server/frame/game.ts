// The running game: its players, the world that they share, and the folder in which both are kept.
import { createHash, randomUUID } from 'node:crypto';
import { copyFileSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { rename, writeFile } from 'node:fs/promises';
import { Document, type Texts, Unkept, afterwards, aside, keepBy, part } from './document';
import { type Change, Journal } from './journal';
import { Player } from './player';
import { now, setBack } from './time';

/** lower ids belong to the simulated lords */
const FIRST_ID = 101_001,
  /** milliseconds from a change until it is written, and until what could not be written is tried again */
  PAUSE = 1000,
  PATIENCE = 10_000;

/** what all players share: `market(world)` */
export let world = new Document();
const players = new Map<number, Player>(),
  /** what waits to be written */
  changed = new Set<Document>();
let folder: string | undefined, journal: Journal | undefined;

/** an id is given once, whatever becomes of its player */
const ids = part('ids', () => ({ last: FIRST_ID - 1 })),
  noteId = (id: number) => void (ids(world).last = Math.max(ids(world).last, id));

export const everybody = () => [...players.values()];
export const playerOf = (id: number) => players.get(id);
export const playerWith = (account: string) => everybody().find(player => player.account === account);
export function newPlayer(account: string) {
  const player = new Player(++ids(world).last, account);
  afterwards(() => players.set(player.id, player));
  return player;
}

type IsGone = (id: number) => boolean;
const rollCalls: ((isGone: IsGone) => void)[] = [];
/** When the game opens, somebody's file may be gone, or spoilt. Whoever keeps ids of players leaves him out. */
export const atRollCall = (work: (isGone: IsGone) => void) => void rollCalls.push(work);

function read(file: string) {
  const path = `${folder}/${file}`;
  try {
    const text = readFileSync(path, 'utf8');
    // a file without a mark comes from an older server, and is known by what it holds
    return { mark: createHash('md5').update(text).digest('hex'), ...JSON.parse(text) };
  } catch (error) {
    console.error(`${path} can't be read, and is kept as ${file}.spoilt:`, error);
    copyFileSync(path, path + '.spoilt');
  }
}
/** Begins with what the folder holds. Without a folder nothing is kept. */
export function openGame(saves?: string) {
  folder = saves;
  players.clear();
  changed.clear();
  world = new Document();
  journal = undefined;
  if (!folder) return;
  mkdirSync(folder, { recursive: true });
  const files = readdirSync(folder);
  for (const file of files) {
    const [, id] = file.match(/^(\d+)\.json$/) ?? [];
    if (!id && file !== 'world.json') continue;
    const saved = read(file);
    if (!saved) continue;
    const document = id ? new Player(+id, saved.account, saved.parts) : new Document(saved.parts);
    document.mark = saved.mark;
    document.time = saved.time ?? 0;
    if (document instanceof Player) players.set(document.id, document);
    else world = document;
  }
  journal = new Journal(folder);
  journal.read().forEach(redo);
  for (const file of files) noteId(parseInt(file) || 0);
  latest = Math.max(0, ...kept().map(({ time }) => time));
  keepTime();
  if (!files.length) return;
  const isGone = (id: number) => id >= FIRST_ID && !players.has(id);
  for (const work of rollCalls) aside(() => work(isGone));
}
/** What the file holds already is passed over, as is what belongs to another save than the one that lies there now. */
function redo({ id, account, from, to, time, parts }: Change) {
  const isNew = id && !from && !players.has(id),
    document = isNew ? new Player(id, account) : id ? playerOf(id) : world;
  noteId(id);
  if (document?.mark !== from) return;
  if (document instanceof Player) players.set(id, document);
  for (const name in parts) document.parts[name] = JSON.parse(parts[name]!);
  document.mark = to;
  // older servers didn't note it
  document.time = time ?? document.time;
  save(document);
}

const kept = () => [world, ...players.values()],
  /** seconds by which a clock may falter */
  FALTER = 60,
  /** a clock that shows an earlier time has lost its battery, and will be put right */
  EARLIEST = Date.parse('2020-01-01') / 1000;
let latest = 0;
/** how often the clock has been put back: who is here then enters anew */
export let setbacks = 0;
/** The machine's clock may have been ahead, and be right now. What was noted meanwhile doesn't wait until it is true. */
export function keepTime() {
  if (!journal) return;
  const time = now(),
    ahead = latest - time;
  latest = Math.max(latest, time);
  if (ahead <= FALTER || time < EARLIEST) return;
  latest = time;
  setbacks++;
  const late = kept().filter(document => document.time > time);
  for (const document of late) {
    setBack(document.parts, ahead);
    document.time = time;
    save(document);
  }
  // whoever goes on from the journal mustn't put it back again
  aside(() => note(new Map(late.map(document => [document, textsOf(document)]))));
}

let timer: NodeJS.Timeout | undefined,
  writing = Promise.resolve(),
  isStuck = false;
/** whoever runs the game reads once that nothing can be kept, and once that it can again */
function report(error?: unknown) {
  if (isStuck === !!error) return;
  isStuck = !!error;
  if (error) console.error(`存档文件夹写不进去，在此期间玩家的操作不会生效：${folder}\n${error}`);
  else console.log('存档恢复正常');
}

/** a file is written beside the old one and takes its place when it is whole */
async function write(document: Document) {
  const player = document instanceof Player ? document : undefined,
    path = `${folder}/${player?.id ?? 'world'}.json`,
    text = JSON.stringify({
      account: player?.account,
      mark: document.mark,
      time: document.time,
      parts: document.parts,
    });
  await writeFile(path + '.new', text, { flush: true });
  await rename(path + '.new', path);
}
function writeChanged() {
  clearTimeout(timer);
  timer = undefined;
  return (writing = writing.then(async () => {
    const documents = [...changed],
      forget = journal?.turn();
    changed.clear();
    const written = documents.map(document =>
        write(document).catch(error => {
          changed.add(document);
          return error as Error;
        }),
      ),
      failure = (await Promise.all(written)).find(Boolean);
    report(failure);
    if (failure) timer ??= setTimeout(writeChanged, PATIENCE);
    else forget?.();
  }));
}
/** writes it soon */
export function save(document: Document) {
  if (!folder) return;
  changed.add(document);
  timer ??= setTimeout(writeChanged, PAUSE);
}
const textsOf = ({ parts }: Document) =>
  Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, JSON.stringify(part)]));
/** From now on the changes outlast this process, whatever ends it. */
function note(changes: Texts) {
  if (!journal || !changes.size) return;
  const time = now(),
    entries = [...changes].map(([document, parts]): Change => {
      const { id, account } = document instanceof Player ? document : { id: 0, account: '' };
      return { id, account, from: document.mark, to: randomUUID(), time, parts };
    });
  try {
    journal.add(entries);
  } catch (error) {
    report(error);
    throw new Unkept('服务器存不下进度，刚才的操作没有生效，请稍后再试');
  }
  [...changes.keys()].forEach((document, place) => {
    Object.assign(document, { mark: entries[place]!.to, time });
    save(document);
  });
}
keepBy(note);
/** sends everybody away and writes what has changed */
export async function closeGame() {
  for (const { client } of players.values()) client?.close('closing');
  await writeChanged();
  clearTimeout(timer);
}
