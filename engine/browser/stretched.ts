import { Container, Rectangle, Sprite, Texture } from 'pixi.js';

/** Draws a texture in up to nine parts: its borders keep their form, what lies between them is stretched. */
export class Stretched extends Container {
  private size = [0, 0];
  constructor(private texture: Texture) {
    super();
  }
  override setSize(w: number, h: number) {
    if (w === this.size[0] && h === this.size[1]) return;
    this.size = [w, h];
    const { source, width, height, defaultBorders } = this.texture,
      { left, right, top, bottom } = defaultBorders!,
      texel = 1 / source.resolution,
      orig = new Rectangle(0, 0, w, h);
    this.clear();
    for (const [y, high, toY, toHigh] of cut(height, h, top, bottom, texel))
      for (const [x, wide, toX, toWide] of cut(width, w, left, right, texel)) {
        const frame = new Rectangle(x, y, wide, high),
          // all have the place of the whole, or there might be a gap between them
          trim = new Rectangle(toX, toY, toWide, toHigh);
        this.addChild(new Sprite(new Texture({ source, frame, orig, trim })));
      }
  }
  override destroy() {
    this.clear();
    super.destroy();
  }
  private clear() {
    for (const part of this.removeChildren()) part.destroy({ texture: true });
  }
}
/** For each part along one side its place and length in the texture, and where it is seen. Beside the borders a pixel of the
 *  texture is left out, so that nothing of them is stretched. */
function cut(from: number, to: number, near: number, far: number, texel: number) {
  if (!near) return [[0, from, 0, to]] as const;
  const share = Math.min(1, to / (near + far)),
    first = exact(near * share),
    last = exact(to - far * share);
  return [
    [0, near, 0, first],
    [near + texel, from - near - far - 2 * texel, first, last - first],
    [from - far, far, last, to - last],
  ] as const;
}
/** numbers that stay the same however they are added up */
const exact = (place: number) => Math.round(place * 256) / 256;
