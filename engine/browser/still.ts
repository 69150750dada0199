// Parts of a screen in which seldom anything changes: a picture takes their place for as long as it is right.
import { Bounds, getLocalBounds, Matrix, RenderTexture, Sprite as Picture, type Renderer } from 'pixi.js';
import type { Container } from 'pixi.js';
import type { Node } from '..';
import type { View } from './view';

/** frames without a change after which a part is worth a picture */
const CALM = 8,
  /** pixels of all these pictures: two full screens at double density */
  ROOM = 10_000_000;

export class Still {
  private picture?: Picture;
  private calm = 0;
  private scale = 0;
  private hasChanged = false;
  constructor(private view: View) {}

  /** something in it is not as before */
  stir() {
    this.hasChanged = true;
  }
  /** Once a frame; answers whether it wants a new picture. What changes now and then gets it at once, what moves shows
   *  itself. */
  wants() {
    const { calm, picture, scale } = this,
      { a, b, c, d } = this.view.box.worldTransform,
      isSame = !this.hasChanged && a === scale;
    this.hasChanged = false;
    this.scale = a;
    this.calm = isSame ? calm + 1 : 0;
    if (isSame && picture?.parent) return false;
    const isWorthIt = calm >= CALM && a > 0 && a === d && !b && !c;
    if (!isWorthIt) this.open();
    return isWorthIt;
  }
  /** as large as it is seen, its pixels where those of the screen are */
  draw(renderer: Renderer, rest: number, room: number) {
    const { inside, box } = this.view,
      { a, tx, ty } = box.worldTransform,
      { resolution } = renderer,
      { minX, minY, maxX, maxY } = getLocalBounds(inside, new Bounds()),
      toScreen = (place: number, shift: number) => (place * a + shift) * resolution,
      fromScreen = (pixel: number, shift: number) => (pixel / resolution - shift) / a,
      left = Math.floor(toScreen(minX, tx)),
      top = Math.floor(toScreen(minY, ty)),
      width = Math.ceil(toScreen(maxX, tx)) - left,
      height = Math.ceil(toScreen(maxY, ty)) - top,
      density = a * resolution;
    if (!(width > 0 && height > 0 && width * height <= room)) return this.open();
    const picture = (this.picture ??= new Picture({
        texture: RenderTexture.create({ dynamic: true }),
        roundPixels: true,
      })),
      target = picture.texture as RenderTexture,
      beside = (pixel: number) => pixel + (pixel < 0 ? -rest : rest);
    target.resize(width / density, height / density, density);
    this.show(picture);
    renderer.render({
      container: inside,
      target,
      transform: new Matrix().translate(-fromScreen(left, tx), -fromScreen(top, ty)),
      clearColor: [0, 0, 0, 0],
    });
    picture.position.set(fromScreen(beside(left), tx), fromScreen(beside(top), ty));
  }
  get pixels() {
    const source = this.picture?.texture.source;
    return source ? source.pixelWidth * source.pixelHeight : 0;
  }
  /** shows what it is made of */
  open() {
    this.show(this.view.inside);
  }
  private show(what: Container) {
    const { box } = this.view;
    if (what.parent === box) return;
    box.removeChildren();
    box.addChild(what);
  }
  /** takes no memory while nobody sees it */
  forget() {
    this.open();
    this.picture?.destroy({ texture: true, textureSource: true });
    this.picture = undefined;
  }
}

export class Stills {
  private all = new Set<View>();

  add(view: View) {
    view.still = new Still(view);
    this.all.add(view);
  }
  drop(view: View) {
    view.still?.forget();
    this.all.delete(view);
  }
  /** once a frame: one of them at most gets a new picture */
  next(renderer: Renderer, rest: number) {
    const wanting: Still[] = [];
    for (const { node, still } of this.all)
      if (!node.shown || node.concealed) still!.forget();
      else if (still!.wants()) wanting.push(still!);
    const [first, ...others] = wanting;
    first?.draw(renderer, rest, this.roomFor(first));
    for (const still of others) still.open();
  }
  private roomFor(one: Still) {
    let room = ROOM;
    for (const { still } of this.all) if (still !== one) room -= still!.pixels;
    return room;
  }
}
/** for each still part in which a node is, or that it is */
export function around(node: Node | null, tell: (still: Still) => void) {
  for (let at = node; at; at = at.parent) {
    const still = (at.view as View | null)?.still;
    if (still) tell(still);
  }
}
