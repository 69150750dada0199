import { attempt } from './fault';

type Handler = (...args: any[]) => void;
/** the object that a handler is called on, and with which its handlers leave */
export type Owner = object & { valid?: boolean };
interface Entry {
  fn: Handler;
  owner?: Owner;
  once: boolean;
  gone: boolean;
}

/** Handlers by name, called at once and in the order in which they came. Lists are replaced, never changed, so that
 *  handlers may add and remove others while they run. */
export class Emitter {
  #heard?: Map<string, Entry[]>;

  /** the same handler of the same owner is heard once */
  on(name: string, fn: Handler, owner?: Owner, once = false) {
    const heard = (this.#heard ??= new Map<string, Entry[]>()),
      // those who have left would pile up where nothing is said for long
      list = (heard.get(name) ?? []).filter(({ owner }) => !hasLeft(owner));
    if (!list.some(entry => entry.fn === fn && entry.owner === owner))
      heard.set(name, [...list, { fn, owner, once, gone: false }]);
    return this;
  }
  once(name: string, fn: Handler, owner?: Owner) {
    return this.on(name, fn, owner, true);
  }
  off(name: string, fn: Handler, owner?: Owner) {
    this.#drop(name, entry => entry.fn === fn && entry.owner === owner);
    return this;
  }
  /** everything that these owners hear */
  offAll(test: (owner?: Owner) => boolean = () => true) {
    for (const [name, list] of this.#heard ?? [])
      if (list.some(({ owner }) => test(owner))) this.#drop(name, ({ owner }) => test(owner));
    return this;
  }
  emit(name: string, ...args: unknown[]) {
    for (const entry of this.#heard?.get(name) ?? []) {
      if (entry.gone) continue;
      const left = hasLeft(entry.owner);
      if (left || entry.once) this.#drop(name, other => other === entry);
      if (!left) attempt(entry.fn, entry.owner, ...args);
    }
  }
  listens(name: string) {
    return !!this.#heard?.get(name)?.length;
  }

  #drop(name: string, test: (entry: Entry) => boolean) {
    const list = this.#heard?.get(name) ?? [],
      gone = list.filter(test);
    for (const entry of gone) entry.gone = true;
    // names may be made for a single use
    if (gone.length === list.length) this.#heard?.delete(name);
    else if (gone.length)
      this.#heard!.set(
        name,
        list.filter(entry => !entry.gone),
      );
  }
}

const hasLeft = (owner?: Owner) => owner?.valid === false;

const buses: Bus[] = [];
/** One that is there for as long as the page: with each frame it lets go of those who have ended in it. */
export class Bus extends Emitter {
  constructor() {
    super();
    buses.push(this);
  }
}
export const forgetThoseWhoLeft = () => buses.forEach(bus => bus.offAll(hasLeft));

/** The engine's own channel, apart from the game's event bus. 'foreground' says that the player is back, 'online'
 *  that his network is. */
export const events = new Bus();
