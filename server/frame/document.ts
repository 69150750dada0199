// What is kept of a player, or of the world: plain JSON values, one part a feature.
import { Refusal } from './answer';
import { thisWeek, today } from './time';

type Parts = Record<string, object>;
/** how often a part begins anew, and in which field it keeps its day or week */
const TURNS = { daily: ['day', today], weekly: ['week', thisWeek] } as const;
type Turn = keyof typeof TURNS;

export class Document {
  private readonly opened = new Set<string>();
  /** names the state in which it is: each change that is kept gives it another */
  mark = '';
  /** when it was last changed */
  time = 0;
  /** what is only reckoned with is neither written nor undone */
  isKept = true;
  constructor(public parts: Parts = {}) {}

  open(name: string, start: () => object, turn?: Turn) {
    const kept = this.parts[name] as { day?: number; week?: number } | undefined,
      [field, now] = turn ? TURNS[turn] : [],
      isNew = !kept || (field && kept[field] !== now());
    // what is newer than the save begins as in a new game
    if (isNew) this.parts[name] = Object.assign(start(), field && { [field]: now() });
    else if (!this.opened.has(name)) this.parts[name] = Object.assign(start(), kept);
    this.opened.add(name);
    if (this.isKept) attempted?.remember(this, name, isNew ? '' : undefined);
    return this.parts[name]!;
  }
}

const names = new Set<string>();
/**
 * A feature's own part of a player, or of the world, with the values that it starts with:
 * `const tower = part('tower', () => ({ floor: 0 }))`, then `tower(player).floor++`.
 * A daily one starts anew each midnight, a weekly one on Mondays. Don't keep what it gives beyond the request.
 */
export function part<State extends object>(name: string, start: () => State, turn?: Turn) {
  if (names.has(name)) throw new Error(`two features call their part '${name}'`);
  names.add(name);
  return (document: Document) => document.open(name, start, turn) as State;
}

/** Gives a value what it held before. Its objects stay the same ones: somebody may be at work with them. */
function restore(value: any, before: any) {
  if (typeof value !== 'object' || typeof before !== 'object' || !value || !before) return before;
  if (Array.isArray(value)) value.length = before.length;
  for (const key in value) if (!(key in before)) delete value[key];
  for (const key in before) value[key] = restore(value[key], before[key]);
  return value;
}

/** for each document some of its parts, as JSON */
export type Texts = Map<Document, Record<string, string>>;

/** what is under way has looked at, as it was before; of what has only begun with it there is no text */
class Attempt {
  private readonly before: Texts = new Map();
  readonly later: (() => void)[] = [];

  remember(document: Document, name: string, text?: string) {
    const parts = this.before.get(document) ?? {};
    this.before.set(document, parts);
    parts[name] ??= text ?? JSON.stringify(document.parts[name]);
  }
  undo() {
    for (const [{ parts }, texts] of this.before)
      for (const [name, text] of Object.entries(texts))
        if (text) parts[name] = restore(parts[name], JSON.parse(text));
        else delete parts[name];
  }
  /** what was a part of this has succeeded */
  take({ before, later }: Attempt) {
    for (const [document, texts] of before)
      for (const [name, text] of Object.entries(texts)) this.remember(document, name, text);
    this.later.push(...later);
  }
  /** what has become of the parts that it changed */
  get changes(): Texts {
    const changes: Texts = new Map();
    for (const [document, texts] of this.before) {
      const changed = Object.keys(texts)
        .map(name => [name, JSON.stringify(document.parts[name])] as const)
        .filter(([name, text]) => text !== texts[name]);
      if (changed.length) changes.set(document, Object.fromEntries(changed));
    }
    return changes;
  }
}
let attempted: Attempt | undefined;

/** What was done can't be kept, so that it wasn't. Whoever runs the game knows already. */
export class Unkept extends Refusal {}
/** makes changes outlast this process, or throws that */
let keep: (changes: Texts) => void = () => {};
export const keepBy = (keeper: typeof keep) => void (keep = keeper);

/**
 * Does something whole or not at all: when it throws, or when what it changed can't be kept, everything is as it was. So
 * nobody hears that something is done before it is kept. `later` is what waits for that; a part of something greater
 * leaves it to the whole.
 */
export function attempt<Result>(work: () => Result) {
  const around = attempted,
    own = (attempted = new Attempt());
  try {
    const result = work();
    if (around) {
      around.take(own);
      return { result, changes: new Map() as Texts, later: [] };
    }
    const { changes, later } = own;
    keep(changes);
    return { result, changes, later };
  } catch (error) {
    own.undo();
    throw error;
  } finally {
    attempted = around;
  }
}
/**
 * Does what nobody has asked for, on the way to something else. When it fails, what it changed is as it was, and the rest
 * goes on. Tells whether it has succeeded.
 */
export function aside(work: () => void) {
  try {
    for (const follow of attempt(work).later) follow();
    return true;
  } catch (error) {
    if (!(error instanceof Unkept)) console.error('left out:', error);
    return false;
  }
}
/** Takes each that isn't refused, and tells what that brings. */
export const takeAll = <Row, Gain>(rows: readonly Row[], take: (row: Row) => Gain) =>
  rows.flatMap(row => {
    try {
      return [attempt(() => take(row)).result];
    } catch (error) {
      if (error instanceof Refusal) return [];
      throw error;
    }
  });
/** once the present attempt has succeeded, or at once outside of one */
export function afterwards(work: () => void) {
  if (attempted) attempted.later.push(work);
  else work();
}
