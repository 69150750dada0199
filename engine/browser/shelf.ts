// Textures that were drawn once. Those in use stay; of the others the ones unused for longest make room.
import type { Texture } from 'pixi.js';

interface Kept {
  texture: Texture;
  /** how many show it */
  uses: number;
  /** until then it is kept for whoever asked for it */
  due: number;
  /** it took its time to paint */
  isDear: boolean;
}
/** for textures that nobody shows: 12 million pixels take 48 MB, and a full screen at double density is 4 million */
const ROOM = 12_000_000,
  PATIENCE = 2000;
/** A picture of so many pixels takes the room of many small ones. Both have a share of it that the others can't take: a
 *  page's large ground doesn't push out all small things, nor they the ground that nearly all pages have. */
export const LARGE = 300_000;
const SHARES = { large: 0.6, small: 0.4 },
  kindOf = (size: number) => (size < LARGE ? 'small' : 'large');

export class Shelf {
  /** the least recently used first */
  private kept = new Map<string, Kept>();
  private pixels = 0;
  /** of these, the ones that nobody shows */
  private spare = { large: 0, small: 0 };
  /** somebody has shown something */
  used = false;
  /** something dear has to go; its canvas is free when that has ended */
  onLeave = async (_key: string, _canvas: HTMLCanvasElement) => {};
  constructor(private room = ROOM) {}

  has(key: string) {
    return this.kept.has(key);
  }
  put(key: string, texture: Texture, isDear = false) {
    this.kept.set(key, { texture, uses: 0, due: performance.now() + PATIENCE, isDear });
    this.pixels += sizeOf(texture);
    this.lay(texture, 1);
    this.trim();
  }
  /** a texture is shown by nobody any more, or by somebody again */
  private lay(texture: Texture, sign: 1 | -1) {
    const size = sizeOf(texture);
    this.spare[kindOf(size)] += sign * size;
  }
  /** whoever takes a texture gives it back */
  take(key: string): Texture | undefined {
    const kept = this.kept.get(key);
    if (!kept) return;
    this.used = true;
    if (!kept.uses++) this.lay(kept.texture, -1);
    kept.due = 0;
    return kept.texture;
  }
  give(key: string) {
    const kept = this.kept.get(key);
    if (!kept || --kept.uses) return;
    this.lay(kept.texture, 1);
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

  private trim(room = this.room) {
    const now = performance.now(),
      { spare } = this;
    for (const [key, { texture, uses, due, isDear }] of this.kept) {
      if (spare.large + spare.small <= room) return;
      const size = sizeOf(texture),
        kind = kindOf(size);
      if (uses || due > now || spare[kind] <= room * SHARES[kind]) continue;
      this.kept.delete(key);
      this.pixels -= size;
      spare[kind] -= size;
      void this.discard(texture, isDear ? key : '');
    }
  }
  private async discard(texture: Texture, key: string) {
    const canvas = texture.source.resource as HTMLCanvasElement;
    texture.destroy(true);
    if (key) await this.onLeave(key, canvas);
    // some browsers keep the memory of a canvas until it is collected
    canvas.width = canvas.height = 0;
  }
}
const sizeOf = ({ source }: Texture) => source.pixelWidth * source.pixelHeight;
