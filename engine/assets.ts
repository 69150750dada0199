// The prefabs that the game loads by their path. The program says where their files are.
import { attempt, missing } from './fault';
import type { Prefab } from './prefab';

type Files = Record<string, () => Promise<unknown>>;
/** how many of all are done */
type Progress = (done: number, total: number) => void;

class Assets {
  #files: Files = {};
  /** brings the list of all files, if only the first ones are known */
  #complete = async () => {};
  #loads = new Map<string, Promise<Prefab<any>>>();

  /** Files as import.meta.glob finds them: <root><path>.tsx. A long list may come later: it is asked for with the first
   *  file that is not known. */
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

  /** the same prefab each time */
  load(path: string) {
    let loading = this.#loads.get(path);
    if (!loading) {
      this.#loads.set(path, (loading = this.#fetch(path)));
      // what failed may be there the next time
      loading.catch(() => this.#loads.delete(path));
    }
    return loading;
  }
  /** whatever below a folder can be loaded */
  async loadFolder(folder: string, progress: Progress) {
    await this.#complete();
    const paths = Object.keys(this.#files).filter(path => path.startsWith(folder + '/'));
    let done = 0;
    const tell = () => attempt(progress, null, ++done, paths.length),
      loads = paths.map(path => this.load(path).catch(() => undefined));
    for (const load of loads) void load.then(tell);
    return (await Promise.all(loads)).filter(prefab => prefab !== undefined);
  }

  async #fetch(path: string) {
    if (!this.#files[path]) await this.#complete();
    const file = (await this.#files[path]?.()) as { default: Prefab<any> } | undefined;
    if (file) return file.default;
    missing(`prefab '${path}'`);
    throw new Error(`there is no prefab '${path}'`);
  }
}
export const assets = new Assets();
