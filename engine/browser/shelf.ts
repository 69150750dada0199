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
/** one picture of so many pixels takes the room of many small ones, and goes before them */
export const LARGE = 300_000;
const MIDDLING = 40_000;

export class Shelf {
  /** the least recently used first */
  private kept = new Map<string, Kept>();
  private pixels = 0;
  /** of these, the ones that nobody shows */
  private spare = 0;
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
    this.spare += sizeOf(texture);
    this.trim();
  }
  /** whoever takes a texture gives it back */
  take(key: string): Texture | undefined {
    const kept = this.kept.get(key);
    if (!kept) return;
    this.used = true;
    if (!kept.uses++) this.spare -= sizeOf(kept.texture);
    kept.due = 0;
    return kept.texture;
  }
  give(key: string) {
    const kept = this.kept.get(key);
    if (!kept || --kept.uses) return;
    this.spare += sizeOf(kept.texture);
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
    const now = performance.now();
    for (const least of [LARGE, MIDDLING, 0])
      for (const [key, { texture, uses, due, isDear }] of this.kept) {
        if (this.spare <= room) return;
        const size = sizeOf(texture);
        if (uses || due > now || size < least) continue;
        this.kept.delete(key);
        this.pixels -= size;
        this.spare -= size;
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
