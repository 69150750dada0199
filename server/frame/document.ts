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

/** what a request has looked at, as it was before: for each document its parts as JSON */
class Attempt {
  private readonly before = new Map<Document, Record<string, string>>();
  readonly later: (() => void)[] = [];

  remember(document: Document, name: string) {
    const parts = this.before.get(document) ?? {};
    this.before.set(document, parts);
    parts[name] ??= JSON.stringify(document.parts[name]);
  }
  undo() {
    for (const [document, parts] of this.before)
      for (const name in parts) document.parts[name] = JSON.parse(parts[name]!);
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
  const own = (attempted = new Attempt());
  try {
    return { result: work(), changed: own.changed, later: own.later };
  } catch (error) {
    own.undo();
    throw error;
  } finally {
    attempted = undefined;
  }
}
/** once the present attempt has succeeded, or at once outside of one */
export function afterwards(work: () => void) {
  if (attempted) attempted.later.push(work);
  else work();
}
