// Draws a Scene with PixiJS. Only nodes that changed and are shown are looked at, so an idle frame costs nothing.
import {
  autoDetectRenderer,
  Container,
  Graphics,
  Rectangle,
  Sprite as Picture,
  Text,
  Texture,
  type Renderer,
} from 'pixi.js';
import { colour, Label, RichText, Sprite } from '..';
import { KIDS, LOOK, MOVED, type Node } from '../node';
import { DESIGN, type Scene } from '../scene';
import { Textures, type Pictures } from './texture';
import { Writer } from './writer';

/** what the renderer keeps for a node */
export interface View {
  box: Container;
  picture?: Picture;
  cropped?: Texture;
  ring?: Graphics;
  /** a plain text, the line below it, and a rich text */
  label?: Text;
  underline?: Graphics;
  rich?: Container;
  mask?: Graphics;
}
interface Options {
  preference?: 'webgl' | 'canvas';
  density?: number;
}

/** milliseconds for changes in one frame; what is left waits for the next */
const PORTION = 10;

export class Screen {
  readonly textures: Textures;
  private renderer!: Renderer;
  private stage = new Container();
  private writer: Writer;
  /** the last picture on the screen is still right */
  private still = false;
  constructor(
    readonly scene: Scene,
    pictures: Pictures,
  ) {
    this.textures = new Textures(pictures);
    this.writer = new Writer(this.textures);
  }
  async open(canvas: HTMLCanvasElement, { preference = best(), density = 2 }: Options = {}) {
    this.textures.density = this.writer.density = density;
    this.renderer = await autoDetectRenderer({
      canvas,
      preference: preference as 'webgl',
      width: DESIGN.w,
      height: DESIGN.h,
      resolution: density,
      background: 0x17110c,
      antialias: false,
    });
    return this;
  }
  /** everything that is shown has its pictures and fonts */
  get settled() {
    return !this.writer.waiting && !this.textures.pending && !this.scene.changed.length;
  }
  frame() {
    const { scene } = this;
    for (const node of scene.removed) if (!node.scene) this.drop(node);
    scene.removed.length = 0;
    this.textures.release();
    const changed = scene.changed;
    if (!changed.length && this.still) return;
    this.still = !changed.length;
    scene.changed = [];
    const end = performance.now() + PORTION;
    changed.forEach(node => {
      if (performance.now() > end) scene.changed.push(node);
      else if (node.scene) this.update(node);
    });
    this.renderer.render(this.stage);
  }

  private drop(node: Node) {
    (node.view as View | null)?.box.destroy();
    node.view = null;
  }
  private viewOf(node: Node): View {
    if (node.view) return node.view as View;
    const view: View = { box: new Container() };
    node.view = view;
    if (!node.parent) {
      this.stage.addChild(view.box);
      view.box.position.set(DESIGN.w / 2, DESIGN.h / 2);
    }
    return view;
  }
  private update(node: Node) {
    const view = this.viewOf(node),
      dirty = node.dirty;
    view.box.visible = node.active;
    // what is hidden keeps its marks until the scene reports it again
    if (!node.shown) return;
    node.dirty = 0;
    if (dirty & MOVED && node.parent) this.move(node, view.box);
    if (dirty & LOOK) this.look(node, view);
    if (dirty & KIDS) for (const kid of node.ordered) view.box.addChild(this.viewOf(kid).box);
  }
  private move(node: Node, box: Container) {
    box.position.set(node.x, -node.y);
    box.scale.set(node.sx, node.sy);
    box.angle = -node.angle;
    box.alpha = node.opacity / 255;
  }
  private look(node: Node, view: View) {
    const left = -node.w * node.ax,
      top = -node.h * (1 - node.ay);
    for (const part of node.components) {
      if (part instanceof Sprite) this.picture(node, view, part, left, top);
      else if (part instanceof Label) this.writer.label(node, view, part, left, top);
      else if (part instanceof RichText) this.writer.rich(node, view, part, left, top);
    }
    if (!node.clip) return;
    view.mask ??= view.box.mask = view.box.addChild(new Graphics());
    view.mask.clear().rect(left, top, node.w, node.h).fill(0xffffff);
  }
  private picture(node: Node, view: View, sprite: Sprite, left: number, top: number) {
    const again = () => node.scene && node.touch(LOOK),
      texture = sprite.frame
        ? this.textures.get(sprite.frame, sprite.gray, node.w, node.h, again)
        : Texture.EMPTY;
    if (!texture && !sprite.outdated) return;
    sprite.outdated &&= !texture;
    const picture = (view.picture ??= view.box.addChildAt(new Picture(Texture.EMPTY), 0));
    if (texture && texture !== Texture.EMPTY && !node.w && !node.h)
      return node.resize(texture.width, texture.height);
    view.cropped?.destroy();
    view.cropped = undefined;
    view.ring?.destroy();
    view.ring = undefined;
    picture.texture = texture ?? Texture.EMPTY;
    picture.position.set(left, top);
    picture.setSize(node.w || 1e-6, node.h || 1e-6);
    picture.tint = typeof sprite.color === 'string' ? colour(sprite.color) : sprite.color;
    if (sprite.fill < 1 && texture) this.cut(node, view, sprite, texture);
  }
  /** leaves only the filled share of a picture */
  private cut({ w, h }: Node, view: View, { fill, way }: Sprite, texture: Texture) {
    const picture = view.picture!,
      { x, y } = picture;
    if (way === 'ring') {
      const middle: [number, number] = [x + w / 2, y + h / 2],
        begin = -Math.PI / 2;
      view.ring = view.box.addChild(new Graphics());
      view.ring.moveTo(...middle).arc(...middle, w + h, begin, begin + 2 * Math.PI * fill);
      view.ring.closePath().fill(0xffffff);
      picture.mask = view.ring;
      return;
    }
    const flat = way === 'left' || way === 'right',
      [partW, partH] = flat ? [fill, 1] : [1, fill],
      [fromX, fromY] = [way === 'right' ? 1 - fill : 0, way === 'bottom' ? 1 - fill : 0],
      { source, width, height } = texture;
    view.cropped = new Texture({
      source,
      frame: new Rectangle(
        width * fromX,
        height * fromY,
        Math.max(0.01, width * partW),
        Math.max(0.01, height * partH),
      ),
    });
    picture.texture = view.cropped;
    picture.position.set(x + w * fromX, y + h * fromY);
    picture.setSize(w * partW || 1e-6, h * partH || 1e-6);
  }
}
/** where the processor has to play the graphics card, a plain canvas is twice as fast as WebGL */
function best() {
  const gl = document.createElement('canvas').getContext('webgl2'),
    card = gl?.getExtension('WEBGL_debug_renderer_info')?.UNMASKED_RENDERER_WEBGL;
  return card && !/SwiftShader|llvmpipe|Basic Render/.test(gl.getParameter(card)) ? 'webgl' : 'canvas';
}
