import { Color, Graphics, Rectangle, Sprite as Picture, Texture } from 'pixi.js';
import { colour, type Sprite } from '..';
import type { Shelf } from './shelf';
import { Stretched } from './stretched';
import type { View } from './view';

/** A place in a view for one texture of the shelf. */
export class Slot {
  private picture: Picture | Stretched;
  private key = '';
  private texture = Texture.EMPTY;
  /** a share of the texture, or a gap through which it is seen */
  private share?: Texture;
  private gap?: Graphics;
  /** the picture that it waits for */
  awaited = '';
  /** its picture comes late, and grows out of nothing */
  dawns = false;
  private clearness = 1;
  private shine = 1;

  constructor(
    readonly view: View,
    private shelf: Shelf,
    back = false,
  ) {
    this.picture = view.add(new Picture(), back);
  }
  /** '' shows nothing */
  show(key: string) {
    if (key === this.key) return;
    const texture = (key && this.shelf.take(key)) || Texture.EMPTY;
    this.whole();
    this.texture = texture;
    if (texture.defaultBorders) this.replace(new Stretched(texture));
    else if (this.picture instanceof Picture) this.picture.texture = texture;
    else this.replace(new Picture(texture));
    if (this.key) this.shelf.give(this.key);
    this.key = key;
  }
  private replace(picture: Picture | Stretched) {
    const box = this.picture.parent!;
    box.addChildAt(picture, box.getChildIndex(this.picture));
    this.picture.destroy();
    this.picture = picture;
  }
  get isEmpty() {
    return !this.key;
  }
  /** its own size, in design pixels */
  get size() {
    return this.texture.orig;
  }
  /** a number, or a text that may say how transparent it is */
  colour(tint: number | string) {
    const { picture } = this;
    if (typeof tint === 'number') {
      picture.tint = tint;
      this.clearness = 1;
      return this.mix();
    }
    const known = Color.isColorLike(colour(tint)),
      value = new Color(known ? colour(tint) : 'white');
    picture.tint = value.toNumber();
    this.clearness = value.alpha;
    this.mix();
  }
  /** 0 to 1: how much of it has come */
  set light(share: number) {
    this.shine = share;
    this.mix();
  }
  private mix() {
    this.picture.alpha = this.clearness * this.shine;
  }
  /** begins on a whole pixel of the screen: letters stay sharp */
  set crisp(on: boolean) {
    if (this.picture instanceof Picture) this.picture.roundPixels = on;
  }
  place(x: number, y: number, w: number, h: number) {
    this.picture.position.set(x, y);
    this.picture.setSize(w || 1e-6, h || 1e-6);
  }
  /** shows it whole again */
  whole() {
    if (this.share) {
      (this.picture as Picture).texture = this.texture;
      this.share.destroy();
    }
    if (this.gap) {
      this.picture.mask = null;
      this.view.drop(this.gap);
    }
    this.share = this.gap = undefined;
  }
  /** cuts all but a share of it off: it grows from that side */
  crop(share: number, side: Exclude<Sprite['way'], 'ring'>) {
    const { x, y, width: w, height: h } = this.picture,
      { width, height } = this.texture,
      across = side === 'left' || side === 'right',
      partX = across ? share : 1,
      partY = across ? 1 : share,
      left = side === 'right' ? 1 - share : 0,
      top = side === 'bottom' ? 1 - share : 0,
      part = [x + left * w, y + top * h, partX * w, partY * h] as const,
      frame = new Rectangle(left * width, top * height, partX * width || 0.01, partY * height || 0.01);
    if (this.picture instanceof Stretched) return this.open(new Graphics().rect(...part));
    this.picture.texture = this.share = new Texture({ source: this.texture.source, frame });
    this.place(...part);
  }
  /** shows it through a sector that begins at the top and runs clockwise */
  turn(share: number) {
    const { x, y, width, height } = this.picture,
      middle = [x + width / 2, y + height / 2] as const,
      from = -Math.PI / 2,
      sector = new Graphics().moveTo(...middle);
    sector.arc(...middle, Math.hypot(width, height) / 2, from, from + share * 2 * Math.PI);
    this.open(sector.closePath());
  }
  private open(gap: Graphics) {
    this.picture.mask = this.gap = this.view.add(gap.fill(0xffffff), true);
  }
  destroy() {
    this.whole();
    this.show('');
    this.view.drop(this.picture);
  }
}
