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
      list = heard.get(name) ?? [];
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
    for (const name of this.#heard?.keys() ?? []) this.#drop(name, entry => test(entry.owner));
    return this;
  }
  emit(name: string, ...args: unknown[]) {
    for (const entry of this.#heard?.get(name) ?? []) {
      if (entry.gone) continue;
      const left = entry.owner?.valid === false;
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

/** The engine's own channel, apart from the game's event bus. 'foreground' says that the player is back, 'online'
 *  that his network is. */
export const events = new Emitter();
