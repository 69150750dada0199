// Draws a Scene with PixiJS. Only nodes that changed and are seen are looked at, so an idle frame costs nothing.
import {
  autoDetectRenderer,
  Container,
  getTestContext,
  Graphics,
  Ticker,
  type Renderer,
  type WebGLRenderer,
} from 'pixi.js';
import 'pixi.js/graphics';
import './forget';
import {
  ALL,
  appear,
  camera,
  DESIGN,
  device,
  Graphics as Drawing,
  KIDS,
  Label,
  LOOK,
  MOVED,
  RichText,
  Sprite,
  timers,
} from '..';
import type { Box, Node, Scene } from '..';
import { take } from './camera';
import type { Gallery } from './pictures';
import { cutOut, draw } from './shapes';
import { Slot } from './slot';
import { Textures } from './textures';
import { View } from './view';
import { Writer } from './writer';

/** the part of a frame for pictures that are painted, and as much for looks of what nobody sees yet */
const AHEAD = 0.2,
  /** the part after which new looks wait for the next frame, and milliseconds that they have in any case, and while a page is
   *  awaited */
  SHARE = 0.5,
  LEAST = 4,
  HURRY = 25,
  /** milliseconds in which an awaited page is looked at in one go: so it asks for all its pictures at once */
  AWAITED = 300,
  /** where frames take more milliseconds than this, nothing is animated that needn't be */
  SLOW = 50,
  /** Frames that take more milliseconds than this hold a page up that is awaited: what is there stands still for so many
   *  times as long. */
  HEAVY = 20,
  STAND = 6,
  /** milliseconds in which a picture that comes late grows out of nothing */
  DAWN = 200,
  /** seconds in which a graphics card that was lost has to come back, while the page is seen */
  GONE = 10,
  /** milliseconds between the renderer's own housekeeping */
  TIDY = 20_000;

export class Screen {
  readonly textures: Textures;
  private renderer?: Renderer;
  private size = { width: DESIGN.w, height: DESIGN.h, resolution: 1 };
  private stage = new Container();
  private writer: Writer;
  /** the last picture on the screen is still right */
  private isCurrent = false;
  /** when the last frame began, and how many milliseconds frames take of late */
  private last = 0;
  private pace = 16;
  /** when the last picture was begun, and how many milliseconds passed until the next frame */
  private drawn = { at: 0, took: 0 };
  /** a page has been awaited, and may have come without all its pictures */
  private isHurried = false;
  /** the last frame has left out what moves calmly */
  private waits = false;
  /** pictures that came late, and since when they grow out of nothing */
  private dawning = new Map<Slot, number>();
  /** changed below something that is transparent */
  private unseen = new Set<Node>();
  constructor(
    readonly scene: Scene,
    gallery: Gallery,
  ) {
    this.textures = new Textures(gallery);
    this.writer = new Writer(this.textures);
  }
  async open(canvas: HTMLCanvasElement, preference?: 'webgl' | 'canvas') {
    // the browser has just read the code of the page: its next long job gets a turn of its own
    await new Promise(next => setTimeout(next));
    // the page has its own loop of frames
    Ticker.system.autoStart = false;
    Ticker.system.stop();
    setInterval(() => Ticker.system.update(), TIDY);
    this.renderer = await autoDetectRenderer({
      ...this.size,
      canvas,
      preference: (preference ?? best()) as 'webgl',
      background: 0x17110c,
      antialias: false,
      skipExtensionImports: true,
      // the shelf knows better what is in use
      gcMaxUnusedTime: Infinity,
      gcFrequency: TIDY / 2,
    });
    if (this.renderer.name === 'webgl') this.share(canvas, this.renderer as WebGLRenderer);
    else this.textures.rest = 0.51;
    camera.take = (node, area) => this.take(node, area);
  }
  /** how much of the scene is seen, and how many pixels a unit of it has */
  fit(width: number, height: number, resolution: number) {
    const sharper = resolution !== this.size.resolution;
    this.size = { width, height, resolution };
    this.textures.density = resolution;
    this.stage.position.set(width / 2, height / 2);
    this.renderer?.resize(width, height, resolution);
    if (sharper) look(this.scene.root);
  }
  /** everything that is shown has its pictures and fonts, in their full light */
  get settled() {
    return this.isDrawn() && !this.scene.changed.length && !this.dawning.size;
  }
  /** Nothing that has been looked at still waits for its picture or its letters. A part of the scene has also been looked
   *  at wholly, and doesn't wait for pictures that come late. */
  isDrawn(part?: Node) {
    const { scene, textures, writer } = this;
    if (!part) return !writer.waiting.size && !textures.pending;
    const isNew = ({ dirty }: Node) => dirty & LOOK;
    return (
      !scene.changed.some(node => isNew(node) && node.within(part)) &&
      ![...writer.waiting].some(node => node.within(part)) &&
      !textures.owes(part)
    );
  }
  /** `now` is when the frame began, for the scene too */
  frame(now = performance.now()) {
    const { scene } = this;
    this.pace += (Math.min(500, now - (this.last || now)) - this.pace) / 8;
    if (this.last === this.drawn.at) this.drawn.took = now - this.last;
    this.last = now;
    for (const node of scene.removed) if (!node.scene) this.drop(node);
    scene.removed.length = 0;
    if (this.dawning.size) this.isCurrent = false;
    this.dawn(now);
    const isAwaited = scene.watches.size > 0;
    this.isHurried = isAwaited || (this.isHurried && this.textures.pending > 0);
    this.textures.hurry = this.isHurried ? Math.max(HURRY, this.pace) : 0;
    this.textures.portion = this.pace * AHEAD;
    if (!scene.changed.length && this.isCurrent && !isAwaited) return;
    this.waits = !this.waits && !isAwaited && scene.changed.length > 0 && scene.changed.every(isCalm);
    if (this.waits) return;
    const wasCurrent = this.isCurrent;
    this.isCurrent = !this.hasNews;
    const began = performance.now(),
      end = Math.max(now + this.pace * SHARE, began + (this.textures.hurry || LEAST));
    this.refresh(end, began + (isAwaited ? AWAITED : Math.max(LEAST, this.pace * AHEAD)));
    if (isAwaited) this.present();
    if (this.isCurrent && wasCurrent) return;
    const { at, took } = this.drawn;
    if (scene.watches.size && took > HEAVY && now < at + took * STAND) this.isCurrent = false;
    else this.paint(now);
  }
  /** something that is seen has changed */
  private get hasNews() {
    const { changed, watches } = this.scene;
    return watches.size ? changed.some(node => !node.concealed) : changed.length > 0;
  }
  /** what has just become whole is seen in this frame */
  private present() {
    const { watches } = this.scene,
      { size } = watches;
    for (const look of watches) look();
    if (watches.size === size) return;
    this.isCurrent = false;
    this.refresh();
  }
  private dawn(now: number) {
    for (const [slot, since] of this.dawning) {
      const { node } = slot.view;
      if (node.view !== slot.view) {
        this.dawning.delete(slot);
        continue;
      }
      slot.light = Math.min(1, Math.max(0, now - since) / DAWN);
      if (now - since >= DAWN) this.dawning.delete(slot);
    }
  }
  private paint(now: number) {
    this.renderer!.render(this.stage);
    this.drawn.at = now;
  }
  /** until the times when new looks of what is seen, and of what is veiled, have to wait */
  private refresh(end = Infinity, veiledEnd = end) {
    const { changed } = this.scene;
    this.scene.changed = [];
    for (const node of changed)
      if (node.scene) this.update(node, performance.now() > (node.concealed ? veiledEnd : end));
  }
  private take(node: Node, area: Box) {
    this.refresh();
    this.isCurrent = false;
    return take(this.renderer!, this.stage, this.viewOf(node).box, area);
  }

  private drop(node: Node) {
    (node.view as View | null)?.destroy();
    node.view = null;
    this.unseen.delete(node);
  }
  /** The graphics card keeps all pictures, and the page none. It may be taken from the page, as from one in the background of
   *  a phone, and comes back empty: then everything is drawn as if it were new, and seen when it is whole. */
  private share(canvas: HTMLCanvasElement, { texture, context }: WebGLRenderer) {
    this.textures.upload = source => texture.initSource(source);
    canvas.addEventListener('webglcontextrestored', () => {
      this.forget();
      this.textures.shelf.clear();
      appear(this.scene.root);
    });
    // the next page finds another way to draw; each loss has its own time
    const beginAnew = async () => {
      if (context.isLost && !(await device.restart())) timers.once(beginAnew, GONE);
    };
    canvas.addEventListener('webglcontextlost', () => timers.once(beginAnew, GONE));
  }
  private forget(node = this.scene.root) {
    this.drop(node);
    node.touch(ALL);
    for (const kid of node.children) this.forget(kid);
  }
  private viewOf(node: Node): View {
    if (node.view) return node.view as View;
    const view = new View(node);
    node.view = view;
    if (!node.parent) this.stage.addChild(view.box);
    return view;
  }
  private update(node: Node, late: boolean) {
    const view = this.viewOf(node),
      { dirty } = node;
    // what is hidden keeps its marks until the scene reports it again
    if (node.shown) node.dirty = 0;
    if (dirty & MOVED) this.move(node, view.box);
    if (!node.shown) return;
    if (dirty & KIDS) view.order(node.ordered.map(kid => this.viewOf(kid).box));
    if (!(dirty & LOOK)) return;
    if (isTransparent(node)) this.unseen.add(node);
    else if (late) node.touch(LOOK);
    else this.look(node, view);
  }
  private move(node: Node, box: Container) {
    const visible = node.active && !node.veiled && node.opacity > 0 && node.sx !== 0 && node.sy !== 0;
    if (visible && !box.visible) this.wake(node);
    box.visible = visible;
    if (!node.parent) return;
    box.position.set(node.x, -node.y);
    box.scale.set(node.sx, node.sy);
    box.angle = -node.angle;
    box.alpha = node.opacity / 255;
  }
  private wake(top: Node) {
    for (const node of this.unseen)
      if (node.within(top)) {
        this.unseen.delete(node);
        node.touch(LOOK);
      }
  }

  /** its size on a graphics card, in design pixels */
  private get pixel() {
    return this.renderer?.name === 'webgl' ? 1 / this.size.resolution : undefined;
  }
  private look(node: Node, view: View) {
    const parts = node.components.filter(part => part.enabled),
      sprite = parts.find(part => part instanceof Sprite),
      drawing = parts.find(part => part instanceof Drawing),
      texts = parts.filter(part => part instanceof Label || part instanceof RichText);
    if (sprite) this.picture(node, view, sprite);
    else view.picture?.show('');
    if (drawing || view.drawing)
      draw((view.drawing ??= view.add(new Graphics())), drawing?.strokes ?? [], this.pixel);
    if (texts.length || view.words.length + view.images.length) this.writer.write(node, view, texts);
    if (node.clip || node.hole) cutOut(node, (view.mask ??= view.add(new Graphics(), true)));
    view.box.mask = (node.clip || node.hole ? view.mask : null) as Graphics;
  }
  private picture(node: Node, view: View, sprite: Sprite) {
    const { frame, gray, fill, way } = sprite,
      { w, h } = node,
      slot = (view.picture ??= new Slot(view, this.textures.shelf, true)),
      key = frame && this.textures.find(slot, { name: frame, gray, w: Math.round(w), h: Math.round(h) });
    if (key !== undefined) slot.show(key);
    if (key && slot.dawns && this.pace < SLOW) this.dawning.set(slot, performance.now());
    slot.dawns = false;
    if (key === undefined && sprite.outdated) slot.show('');
    sprite.outdated = false;
    if (key && !w && !h) return node.resize(slot.size.width, slot.size.height);
    slot.whole();
    slot.place(node.inner.left, -node.inner.top, w, h);
    slot.colour(sprite.color);
    if (fill === 1) return;
    if (way === 'ring') slot.turn(fill);
    else slot.crop(fill, way);
  }
}

function isCalm(node: Node) {
  for (let at: Node | null = node; at; at = at.parent) if (at.calm) return true;
  return false;
}
/** everything is drawn afresh */
function look(node: Node) {
  node.touch(LOOK);
  node.children.forEach(look);
}
function isTransparent(node: Node) {
  for (let at: Node | null = node; at; at = at.parent) if (!at.opacity) return true;
  return false;
}
/** Where the processor has to play the graphics card, a plain canvas is twice as fast as WebGL. Not every browser tells the
 *  card's name. */
function best() {
  const gl = getTestContext() as WebGLRenderingContext | null,
    info = gl?.getExtension('WEBGL_debug_renderer_info'),
    card = info ? gl!.getParameter(info.UNMASKED_RENDERER_WEBGL) : '';
  return gl && !/SwiftShader|llvmpipe|Basic Render/.test(card) ? 'webgl' : 'canvas';
}
