import { Container, ImageSource, Rectangle, Sprite, Texture, type TextureSource } from 'pixi.js';
import { free } from './shelf';

type Pen = CanvasRenderingContext2D;
/** a place in a texture, and where it is seen */
type Part = [from: Rectangle, to: Rectangle];

/** Draws a texture in up to nine parts: its borders keep their form, what lies between them is stretched. */
export class Stretched extends Container {
  private size = [0, 0];
  /** the parts in one picture, where a browser would show lines between them */
  private whole?: TextureSource;
  constructor(private texture: Texture) {
    super();
  }
  override setSize(w: number, h: number) {
    if (w === this.size[0] && h === this.size[1]) return;
    this.size = [w, h];
    const { source, width, height, defaultBorders } = this.texture,
      { left, right, top, bottom } = defaultBorders!,
      texel = 1 / source.resolution,
      parts: Part[] = [];
    this.clear();
    for (const [y, high, toY, toHigh] of cut(height, h, top, bottom, texel))
      for (const [x, wide, toX, toWide] of cut(width, w, left, right, texel))
        parts.push([new Rectangle(x, y, wide, high), new Rectangle(toX, toY, toWide, toHigh)]);
    // all have the place of the whole, or there might be a gap between them
    const orig = new Rectangle(0, 0, w, h);
    if (source.resource && (isSoft ??= softens()))
      this.addChild(new Sprite(new Texture({ source: (this.whole = join(source, parts, w, h)), orig })));
    else
      for (const [frame, trim] of parts)
        this.addChild(new Sprite(new Texture({ source, frame, orig, trim })));
  }
  override destroy() {
    this.clear();
    super.destroy();
  }
  private clear() {
    for (const part of this.removeChildren()) part.destroy({ texture: true });
    if (this.whole) free(this.whole);
    this.whole?.destroy();
    this.whole = undefined;
  }
}
/** whether a plain canvas softens the edge of what ends amid a pixel, so that two neighbours don't cover it */
let isSoft: boolean | undefined;
function softens() {
  const [pen, ink] = [0, 1].map(() => document.createElement('canvas').getContext('2d')!) as [Pen, Pen];
  ink.fillRect(0, 0, 300, 150);
  for (const side of [0, 1.5]) pen.drawImage(ink.canvas, 0, 0, 2, 4, side, 0, 1.5, 4);
  return pen.getImageData(1, 1, 1, 1).data[3]! < 255;
}
/** Here the parts meet on whole pixels. */
function join({ resource, resolution }: TextureSource, parts: Part[], w: number, h: number) {
  const canvas = document.createElement('canvas'),
    pen = canvas.getContext('2d')!,
    pixel = (place: number) => Math.round(place * resolution);
  canvas.width = Math.max(1, pixel(w));
  canvas.height = Math.max(1, pixel(h));
  for (const [from, to] of parts) {
    const { x, y, width, height } = from.scale(resolution),
      [left, top] = [pixel(to.left), pixel(to.top)];
    pen.drawImage(resource, x, y, width, height, left, top, pixel(to.right) - left, pixel(to.bottom) - top);
  }
  return new ImageSource({ resource: canvas, resolution });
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
