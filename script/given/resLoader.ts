import { answer, Asset, assets, Skeleton, Sprite } from '@engine';
import { pictureAt } from '../res/pictures';

/** what uses the asset; a prefab is meant where none is named */
type Type = typeof Sprite | typeof Skeleton;
type Progress = (done: number, total: number) => void;
type Done = (error: Error | null, asset?: any) => void;
interface Request {
  type?: Type;
  progress?: Progress;
  done: Done;
}
type Options = [first?: Type | Progress | Done | null, second?: Progress | Done | null, third?: Done];
type Asked<Place> = [place: Place, ...Options] | [bundle: string, place: Place, ...Options];

const nobody: Done = () => {},
  isType = (value: unknown): value is Type => value === Sprite || value === Skeleton;

/** The name of a bundle may come first. */
function withBundle<Place extends string | string[]>(args: Asked<Place>) {
  const hasBundle = typeof args[1] === 'string' || Array.isArray(args[1]);
  return (hasBundle ? args : [undefined, ...args]) as [string | undefined, Place, ...Options];
}
/** Of what follows a path the type comes first and the end last; all may be missing. */
function parseLoadResArgs([first, second, third]: Options): Request {
  const type = isType(first) ? first : undefined;
  if (third) return { type, progress: second as Progress, done: third };
  if (type) return { type, done: (second as Done) ?? nobody };
  if (second) return { progress: first as Progress, done: second as Done };
  return { done: (first as Done) ?? nobody };
}

/** Pictures and figures are known by their names: the renderer fetches them when they are first seen. */
function find(path: string, { type }: Request, bundle?: string): Promise<Asset> {
  if (type === Skeleton) return assets.load(path, { kind: 'skeleton' });
  if (type !== Sprite) return assets.load(path, { bundle });
  return bundle
    ? assets.load(path, { kind: 'picture', bundle })
    : Promise.resolve(new Asset(path, pictureAt(path)));
}

/** Loads by path, for those who want to be called when it is there: `load('Common', 'red_dian', Sprite, done)`. */
class ResLoader {
  /** [bundle,] one path or several, [type, progress,] done */
  load(...args: Asked<string | string[]>) {
    const [bundle, paths, ...options] = withBundle(args),
      request = parseLoadResArgs(options),
      all = [paths].flat();
    let count = 0;
    const loads = all.map(async path => {
      const asset = await find(path, request, bundle);
      request.progress?.(++count, all.length);
      return asset;
    });
    answer(
      Promise.all(loads).then(found => (Array.isArray(paths) ? found : found[0])),
      request.done,
    );
  }
  /** the same with a folder: all prefabs below it */
  loadDir(...args: Asked<string>) {
    const [bundle, folder, ...options] = withBundle(args),
      { progress, done } = parseLoadResArgs(options);
    answer(assets.loadFolder(folder, { bundle, progress }), done);
  }
  /** a picture by its address */
  loadRemoteRes(address: string, done = nobody) {
    answer(Promise.resolve(new Asset(address, address)), done);
  }
}

export const resLoader = new ResLoader();
