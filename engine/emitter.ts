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

/** by the name of each event, what its handlers are given */
type Values<Events> = Record<keyof Events, unknown[]>;
type Handles<Given extends unknown[]> = (...given: Given) => void;

/** Handlers by name, called at once and in the order in which they came. Lists are replaced, never changed, so that
 *  handlers may add and remove others while they run. */
export class Emitter<Events extends Values<Events> = Record<string, any[]>> {
  #heard?: Map<keyof Events, Entry[]>;

  /** the same handler of the same owner is heard once */
  on<Name extends keyof Events>(name: Name, fn: Handles<Events[Name]>, owner?: Owner, once = false) {
    const heard = (this.#heard ??= new Map<keyof Events, Entry[]>()),
      // those who have left would pile up where nothing is said for long
      list = (heard.get(name) ?? []).filter(({ owner }) => !hasLeft(owner));
    if (!list.some(entry => entry.fn === fn && entry.owner === owner))
      heard.set(name, [...list, { fn, owner, once, gone: false }]);
    return this;
  }
  once<Name extends keyof Events>(name: Name, fn: Handles<Events[Name]>, owner?: Owner) {
    return this.on(name, fn, owner, true);
  }
  off<Name extends keyof Events>(name: Name, fn: Handles<Events[Name]>, owner?: Owner) {
    this.#drop(name, entry => entry.fn === fn && entry.owner === owner);
    return this;
  }
  /** everything that these owners hear */
  offAll(test: (owner?: Owner) => boolean = () => true) {
    for (const [name, list] of this.#heard ?? [])
      if (list.some(({ owner }) => test(owner))) this.#drop(name, ({ owner }) => test(owner));
    return this;
  }
  emit<Name extends keyof Events>(name: Name, ...args: Events[Name]) {
    for (const entry of this.#heard?.get(name) ?? []) {
      if (entry.gone) continue;
      const left = hasLeft(entry.owner);
      if (left || entry.once) this.#drop(name, other => other === entry);
      if (!left) attempt(entry.fn, entry.owner, ...args);
    }
  }
  listens(name: keyof Events) {
    return !!this.#heard?.get(name)?.length;
  }

  #drop(name: keyof Events, test: (entry: Entry) => boolean) {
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

const buses: Bus<any>[] = [];
/** One that is there for as long as the page: with each frame it lets go of those who have ended in it. */
export class Bus<Events extends Values<Events> = Record<string, any[]>> extends Emitter<Events> {
  constructor() {
    super();
    buses.push(this);
  }
}
export const forgetThoseWhoLeft = () => buses.forEach(bus => bus.offAll(hasLeft));

/** what is said on the engine's own channel; whoever has more to say there adds it */
export interface PageEvents {
  /** the player is back */
  foreground: [];
  /** his network is back */
  online: [];
  /** the player went back as far as he can: once more, and he leaves the page */
  leaving: [];
  /** the window has another size */
  window: [];
  /** `device.fit` has changed */
  fit: [];
  /** a file of this build can't be had any more */
  incomplete: [];
}
/** The engine's own channel, apart from the game's event bus. */
export const events = new Bus<PageEvents>();
