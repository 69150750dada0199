// Draws a Scene with PixiJS. Only nodes that changed and are shown are looked at, so an idle frame costs nothing.
import {
  autoDetectRenderer,
  Container,
  Graphics,
  Rectangle,
  Sprite as Picture,
  Texture,
  type Renderer,
} from 'pixi.js';
import { Label, RichText, Sprite } from '..';
import { KIDS, LOOK, MOVED, type Node } from '../node';
import { DESIGN, type Scene } from '../scene';
import { Textures, type Pictures } from './texture';
import { Writer } from './writer';

/** what the renderer keeps for a node */
export interface View {
  box: Container;
  picture?: Picture;
  cropped?: Texture;
  words?: Container;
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
    if (!texture) return;
    const picture = (view.picture ??= view.box.addChildAt(new Picture(texture), 0));
    view.cropped?.destroy();
    view.cropped = sprite.fill < 1 ? crop(texture, sprite.fill) : undefined;
    picture.texture = view.cropped ?? texture;
    picture.position.set(left, top);
    picture.setSize(node.w * sprite.fill || 1e-6, node.h);
    picture.tint = sprite.color;
  }
}
/** where the processor has to play the graphics card, a plain canvas is twice as fast as WebGL */
function best() {
  const gl = document.createElement('canvas').getContext('webgl2'),
    card = gl?.getExtension('WEBGL_debug_renderer_info')?.UNMASKED_RENDERER_WEBGL;
  return card && !/SwiftShader|llvmpipe|Basic Render/.test(gl.getParameter(card)) ? 'webgl' : 'canvas';
}
const crop = (texture: Texture, part: number) =>
  new Texture({
    source: texture.source,
    frame: new Rectangle(0, 0, Math.max(0.01, texture.width * part), texture.height),
  });
