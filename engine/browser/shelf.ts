// Textures that were drawn once. Those in use stay; of the others the ones unused for longest make room.
import type { Texture, TextureSource } from 'pixi.js';

interface Kept {
  texture: Texture;
  /** how many show it */
  uses: number;
}
/** pixels of textures that nobody shows, those of some fifteen pages on a phone: a million take 4 MB */
const ROOM = 30_000_000;

export class Shelf {
  private kept = new Map<string, Kept>();
  /** those that nobody shows, the least recently used first, and their pixels */
  private spare = new Set<string>();
  private pixels = 0;
  /** somebody has shown something */
  used = false;
  constructor(private room = ROOM) {}

  has(key: string) {
    return this.kept.has(key);
  }
  put(key: string, texture: Texture) {
    this.kept.set(key, { texture, uses: 0 });
    this.lay(key, texture);
  }
  /** whoever takes a texture gives it back */
  take(key: string): Texture | undefined {
    const kept = this.kept.get(key);
    if (!kept) return;
    this.used = true;
    if (!kept.uses++) {
      this.spare.delete(key);
      this.pixels -= sizeOf(kept.texture);
    }
    return kept.texture;
  }
  give(key: string) {
    const kept = this.kept.get(key);
    if (kept && !--kept.uses) this.lay(key, kept.texture);
  }
  /** all that nobody shows */
  clear() {
    this.trim(0);
  }
  get megabytes() {
    let pixels = 0;
    for (const { texture } of this.kept.values()) pixels += sizeOf(texture);
    return (pixels * 4) / 1e6;
  }

  private lay(key: string, texture: Texture) {
    this.spare.add(key);
    this.pixels += sizeOf(texture);
    this.trim();
  }
  private trim(room = this.room) {
    for (const key of this.spare) {
      if (this.pixels <= room) return;
      const { texture } = this.kept.get(key)!;
      this.kept.delete(key);
      this.spare.delete(key);
      this.pixels -= sizeOf(texture);
      free(texture.source);
      texture.destroy(true);
    }
  }
}
const sizeOf = ({ source }: Texture) => source.pixelWidth * source.pixelHeight;
/** lets its canvas go: some browsers keep the memory until that is collected */
export function free(source: TextureSource) {
  const canvas = source.resource as HTMLCanvasElement | null;
  if (canvas) canvas.width = canvas.height = 0;
  source.resource = null;
}
