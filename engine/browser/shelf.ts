// Textures that were drawn once. Those in use stay; of the others the ones unused for longest make room.
import type { Texture } from 'pixi.js';

/** painted here, or unpacked */
export type Drawn = HTMLCanvasElement | ImageBitmap;
interface Kept {
  texture: Texture;
  /** how many show it */
  uses: number;
  /** until then it is kept for whoever asked for it */
  due: number;
  /** it took its time to paint */
  isDear: boolean;
  /** painted for a page that the player may open one day, and not seen yet */
  isAhead: boolean;
}
/** Pixels of textures that nobody shows, for each gigabyte that the device has: a million take 4 MB, and as much again on a
 *  graphics card. Browsers that don't tell their memory are taken for a phone's. */
const PIXELS = 5_000_000,
  { deviceMemory = 3 } = (globalThis.navigator ?? {}) as { deviceMemory?: number },
  ROOM = PIXELS * Math.min(8, deviceMemory),
  PATIENCE = 2000,
  /** pixels that are free again when some had to go, for it takes a while to look through all */
  SLACK = 1_000_000;
/** One picture of so many pixels takes the room of many small ones. */
export const LARGE = 300_000;
/** of the room, so that none of them pushes the others out: a page's large ground, its small things, and words, which are
 *  quickly written anew */
const SHARES = { large: 0.45, small: 0.45, words: 0.1 },
  kindOf = ({ texture, isDear }: Kept) => (!isDear ? 'words' : sizeOf(texture) < LARGE ? 'small' : 'large');

export class Shelf {
  /** the least recently used first */
  private kept = new Map<string, Kept>();
  private pixels = 0;
  /** of these, the ones that nobody shows */
  private spare = { large: 0, small: 0, words: 0 };
  /** somebody has shown something */
  used = false;
  /** something dear has to go; its picture is free when that has ended */
  onLeave = async (_key: string, _picture: Drawn) => {};
  constructor(
    private room = ROOM,
    private slack = SLACK,
  ) {}

  has(key: string) {
    return this.kept.has(key);
  }
  put(key: string, texture: Texture, isDear = false) {
    const kept = { texture, uses: 0, due: performance.now() + PATIENCE, isDear, isAhead: true };
    this.kept.set(key, kept);
    this.pixels += sizeOf(texture);
    this.lay(kept, 1);
    this.trim();
  }
  /** a texture is shown by nobody any more, or by somebody again */
  private lay(kept: Kept, sign: 1 | -1) {
    this.spare[kindOf(kept)] += sign * sizeOf(kept.texture);
  }
  /** whoever takes a texture gives it back */
  take(key: string, isAhead = false): Texture | undefined {
    const kept = this.kept.get(key);
    if (!kept) return;
    kept.isAhead &&= isAhead;
    this.used = true;
    if (!kept.uses++) this.lay(kept, -1);
    kept.due = 0;
    return kept.texture;
  }
  give(key: string) {
    const kept = this.kept.get(key);
    if (!kept || --kept.uses) return;
    this.lay(kept, 1);
    this.kept.delete(key);
    this.kept.set(key, kept);
    this.trim();
  }
  /** all that nobody shows */
  clear() {
    this.trim(0);
  }
  get megabytes() {
    return (this.pixels * 4) / 1e6;
  }

  /** What was painted ahead goes first, the latest before the others: it takes no room from what the player uses, nor from
   *  what he is likely to open. */
  private trim(room = this.room) {
    const now = performance.now(),
      rest = room - this.slack,
      { spare } = this,
      exceeds = (pixels: number) => spare.large + spare.small + spare.words > pixels;
    if (!exceeds(room)) return;
    const all = [...this.kept],
      ahead = all.filter(([, { isAhead }]) => isAhead).reverse();
    for (const [key, kept] of [...ahead, ...all.filter(([, { isAhead }]) => !isAhead)]) {
      if (!exceeds(rest)) return;
      const kind = kindOf(kept);
      if (kept.uses || kept.due > now || spare[kind] <= rest * SHARES[kind]) continue;
      this.kept.delete(key);
      this.pixels -= sizeOf(kept.texture);
      this.lay(kept, -1);
      void this.discard(kept.texture, kept.isDear ? key : '');
    }
  }
  private async discard(texture: Texture, key: string) {
    const picture = texture.source.resource as Drawn;
    texture.destroy(true);
    if (key) await this.onLeave(key, picture);
    // some browsers keep its memory until it is collected
    if ('close' in picture) picture.close();
    else picture.width = picture.height = 0;
  }
}
const sizeOf = ({ source }: Texture) => source.pixelWidth * source.pixelHeight;
