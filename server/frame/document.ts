// What is kept of a player, or of the world: plain JSON values, one part a feature.
import { today } from './time';

type Parts = Record<string, object>;
/** of a part that begins anew each day */
interface Dated {
  day?: number;
}

export class Document {
  private readonly opened = new Set<string>();
  constructor(public parts: Parts = {}) {}

  open(name: string, start: () => object, daily: boolean) {
    // what is newer than the save begins as in a new game
    if (!this.opened.has(name)) this.parts[name] = Object.assign(start(), this.parts[name]);
    this.opened.add(name);
    if (daily && (this.parts[name] as Dated).day !== today()) this.parts[name] = { ...start(), day: today() };
    attempted?.remember(this, name);
    return this.parts[name]!;
  }
}

const names = new Set<string>();
/**
 * A feature's own part of a player, or of the world, with the values that it starts with:
 * `const tower = part('tower', () => ({ floor: 0 }))`, then `tower(player).floor++`.
 * A daily one starts anew each midnight. Don't keep what it gives beyond the request.
 */
export function part<State extends object>(name: string, start: () => State, daily: 'daily' | '' = '') {
  if (names.has(name)) throw new Error(`two features call their part '${name}'`);
  names.add(name);
  return (document: Document) => document.open(name, start, !!daily) as State;
}

/** Gives a value what it held before. Its objects stay the same ones: somebody may be at work with them. */
function restore(value: any, before: any) {
  if (typeof value !== 'object' || typeof before !== 'object' || !value || !before) return before;
  if (Array.isArray(value)) value.length = before.length;
  for (const key in value) if (!(key in before)) delete value[key];
  for (const key in before) value[key] = restore(value[key], before[key]);
  return value;
}

/** what is under way has looked at, as it was before: for each document its parts as JSON */
class Attempt {
  private readonly before = new Map<Document, Record<string, string>>();
  readonly later: (() => void)[] = [];

  remember(document: Document, name: string, text?: string) {
    const parts = this.before.get(document) ?? {};
    this.before.set(document, parts);
    parts[name] ??= text ?? JSON.stringify(document.parts[name]);
  }
  undo() {
    for (const [document, parts] of this.before)
      for (const name in parts)
        document.parts[name] = restore(document.parts[name], JSON.parse(parts[name]!));
  }
  /** what was a part of this has succeeded */
  take({ before, later }: Attempt) {
    for (const [document, parts] of before)
      for (const name in parts) this.remember(document, name, parts[name]);
    this.later.push(...later);
  }
  get changed() {
    return [...this.before].flatMap(([document, parts]) =>
      Object.keys(parts).some(name => JSON.stringify(document.parts[name]) !== parts[name]) ? document : [],
    );
  }
}
let attempted: Attempt | undefined;

/** Does something whole or not at all: when it throws, everything that it changed is as it was. */
export function attempt<Result>(work: () => Result) {
  const around = attempted,
    own = (attempted = new Attempt());
  try {
    return { result: work(), own };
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
    const { own } = attempt(work);
    if (attempted) attempted.take(own);
    else for (const work of own.later) work();
    return true;
  } catch (error) {
    console.error('left out:', error);
    return false;
  }
}
/** once the present attempt has succeeded, or at once outside of one */
export function afterwards(work: () => void) {
  if (attempted) attempted.later.push(work);
  else work();
}
