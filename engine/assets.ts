// What the game loads by bundle and path: prefabs, and the names of pictures and skeletons. The program says where
// they come from.
import { timers } from './component';
import { attempt, missing } from './fault';
import type { Prefab } from './prefab';

interface Source<T> {
  /** fails, or gives nothing, when there is none */
  load(bundle: string, path: string): T | undefined | Promise<T | undefined>;
  /** all paths below a folder */
  list(bundle: string, folder: string): string[] | Promise<string[]>;
}

/** Something loaded, and how many hold it. */
export class Asset<T = unknown> {
  refs = 0;
  constructor(
    readonly path: string,
    readonly data: T,
  ) {}
  addRef() {
    this.refs++;
    return this;
  }
  decRef() {
    this.refs = Math.max(0, this.refs - 1);
    return this;
  }
}

export interface Kinds {
  prefab: Prefab<any>;
  /** what goes into sprite.frame */
  picture: string;
  /** what goes into skeleton.data */
  skeleton: string;
}
interface Request<K extends keyof Kinds> {
  /** 'prefab' unless another is named */
  kind?: K;
  /** 'resources' unless another is named */
  bundle?: string;
  /** how many of them are done; there is always at least one */
  progress?: (done: number, total: number) => void;
}

/** seconds for which a player waits for a part of the game */
const PATIENCE = 10;

type Files = Record<string, () => Promise<unknown>>;

class Assets {
  #files: Files = {};
  /** brings the list of all files, if only the first ones are known */
  #complete = async () => {};
  #loads = new Map<string, Promise<Asset<any>>>();
  readonly sources: { [K in keyof Kinds]: Source<Kinds[K]> } = {
    prefab: {
      load: async (bundle, path) => {
        const name = `${bundle}/${path}`;
        if (!this.#files[name]) await this.#complete();
        const file = (await this.#files[name]?.()) as { default: Prefab } | undefined;
        return file?.default;
      },
      list: async (bundle, folder) => {
        await this.#complete();
        return Object.keys(this.#files)
          .filter(file => file.startsWith(`${bundle}/${folder}/`))
          .map(file => file.slice(bundle.length + 1));
      },
    },
    // their names lead to them by themselves; all skeletons are in one bundle
    picture: { load: (bundle, path) => `${bundle}/${path}`, list: () => [] },
    skeleton: { load: (_, path) => path, list: () => [] },
  };

  /** The prefabs' files, as import.meta.glob finds them: <root><bundle>/<path>.tsx. A long list may come later: it is
   *  asked for with the first file that is not known. */
  add(root: string, files: Files | (() => Promise<Files>)) {
    if (typeof files === 'function') {
      this.#complete = async () => {
        this.add(root, await files());
        this.#complete = async () => {};
      };
      return;
    }
    for (const [file, load] of Object.entries(files))
      this.#files[file.slice(root.length).replace(/\.\w+$/, '')] = load;
  }

  /** what brings each prefab's code */
  async files() {
    await this.#complete();
    return Object.values(this.#files);
  }
  /** one asset, the same each time */
  async load<K extends keyof Kinds = 'prefab'>(path: string, request: Request<K> = {}) {
    const [asset] = await this.#all([this.#one(path, request)], request);
    return asset!;
  }
  /** all of a list, in its order; fails with the first that fails */
  loadAll<K extends keyof Kinds = 'prefab'>(paths: string[], request: Request<K> = {}) {
    return this.#all(
      paths.map(path => this.#one(path, request)),
      request,
    );
  }
  /** whatever of a folder can be loaded */
  async loadFolder<K extends keyof Kinds = 'prefab'>(folder: string, request: Request<K> = {}) {
    const { kind = 'prefab' as K, bundle = 'resources' } = request,
      paths = await this.sources[kind].list(bundle, folder),
      found = paths.map(path => this.#one(path, request).catch(() => undefined));
    return (await this.#all(found, request)).filter(asset => asset !== undefined);
  }

  #one<K extends keyof Kinds>(path: string, { kind = 'prefab' as K, bundle = 'resources' }: Request<K>) {
    const key = `${kind} ${bundle}/${path}`;
    let loading: Promise<Asset<Kinds[K]>> | undefined = this.#loads.get(key);
    if (!loading) {
      this.#loads.set(key, (loading = this.#fetch(kind, bundle, path)));
      // what failed may be there the next time
      loading.catch(() => this.#loads.delete(key));
    }
    return loading;
  }
  async #fetch<K extends keyof Kinds>(kind: K, bundle: string, path: string) {
    const data = await this.sources[kind].load(bundle, path);
    if (data !== undefined) return new Asset(path, data);
    missing(`${kind} '${bundle}/${path}'`);
    throw new Error(`there is no ${kind} '${bundle}/${path}'`);
  }
  #all<T>(loads: Promise<T>[], { progress }: Pick<Request<never>, 'progress'>) {
    let done = 0;
    const total = Math.max(1, loads.length),
      tell = () => progress && attempt(progress, null, ++done, total);
    if (!loads.length) tell();
    for (const load of loads) load.then(tell, tell);
    return Promise.all(loads);
  }
}
export const assets = new Assets();

/** For a player who waits for it: fails after some seconds. What comes later is there the next time. */
export const soon = <T>(loading: Promise<T>) =>
  Promise.race([
    loading,
    new Promise<never>((_, fail) => timers.once(() => fail(new Error('nothing has come')), PATIENCE)),
  ]);

/** hands the answer to a function, for those who can't wait: (error, result), always in a later turn */
export function answer<T>(promise: Promise<T>, done: (error: Error | null, result?: T) => void) {
  promise.then(
    result => attempt(done, null, null, result),
    error => attempt(done, null, error),
  );
}
