// Turns pictures into textures: what is asked for first comes first, in small portions, each only once.
import { ImageSource, Texture, type TextureBorders, type TextureSource } from 'pixi.js';
import { LOOK, missing, type Node } from '..';
import { Pictures, type Gallery, type Size } from './pictures';
import { drawing, paintingOf, Sheets } from './sheets';
import { Shelf } from './shelf';
import type { Slot } from './slot';

interface Request {
  name: string;
  gray: boolean;
  w: number;
  h: number;
}
/** who waits for a picture, and since when */
interface Job {
  slots: Set<Slot>;
  asked: number;
  /** its file, or the code that draws it, is on its way */
  isComing: boolean;
}
/** a picture that could not be had */
interface Loss {
  pause: number;
  /** who wants to show it; nobody tries again before the pause is over */
  nodes: Set<Node>;
  isFresh: boolean;
}
/** least milliseconds of work without a break; a picture that was begun is finished */
const PORTION = 8,
  /** drawings that are opened together while a page is awaited, and otherwise */
  CROWD = 12,
  FEW = 3,
  /** pixels along one side of a texture */
  SIDE = 4096,
  /** and between the borders of one that is stretched */
  BETWEEN = 3,
  /** milliseconds in which a node that grows keeps its picture: only the last size is drawn */
  CALM = 90,
  /** milliseconds, and frames, without any file after which a page doesn't wait for files any longer */
  SILENCE = 800,
  SILENT_FRAMES = 12,
  /** a picture that comes after so many milliseconds grows out of nothing */
  LATE = 300,
  /** milliseconds until a picture that could not be had is tried again: each time twice as long, up to the last */
  FIRST_PAUSE = 1000,
  LAST_PAUSE = 30_000;

/** a new task without the 4 ms that browsers add to timers */
const { port1, port2 } = new MessageChannel(),
  pause = () =>
    new Promise(next => {
      port1.onmessage = next;
      port2.postMessage(0);
    });

/** All pictures are painted on one canvas. */
const easel = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
/** takes the colours away and a little of the light */
const FADED = 'grayscale(1) brightness(0.8)',
  HAS_FILTERS = 'filter' in easel;
function copyOf(canvas: HTMLCanvasElement) {
  const copy = document.createElement('canvas'),
    { width, height } = canvas;
  Object.assign(copy, { width, height });
  copy.getContext('2d', { willReadFrequently: true })!.drawImage(canvas, 0, 0);
  return copy;
}

export class Textures {
  /** pixels per design unit */
  density = 2;
  /** Added to what begins on a whole pixel, so that it stays there. A graphics card rounds, and halves up; the canvas
   *  renderer cuts the rest of a pixel off. */
  rest = 0.01;
  /** milliseconds of work without a break, and while somebody waits for a page */
  portion = 0;
  hurry = 0;
  readonly shelf = new Shelf();
  /** hands a picture to the graphics card, if there is one */
  upload?: (source: TextureSource) => void;
  private pictures: Pictures;
  private jobs = new Map<string, Job>();
  private losses = new Map<string, Loss>();
  private sheets = new Sheets();
  /** the last one that is being painted: many at once would block the browser */
  private painted: Promise<unknown> = Promise.resolve();
  private spent = 0;
  /** when the last file came */
  private came = 0;
  constructor(gallery: Gallery) {
    this.pictures = new Pictures(gallery);
  }

  get pending() {
    return this.jobs.size;
  }
  /** whether a part of the scene still waits for a picture; what comes late by nature is not waited for */
  owes(part: Node) {
    const isOwed = (job: Job) =>
      !(job.isComing && this.isLate(job)) &&
      [...job.slots].some(({ view: { node } }) => node.shown && node.within(part));
    return [...this.jobs.values()].some(isOwed);
  }
  /** nobody sees what is being painted */
  private get isVeiled() {
    return [...this.jobs.values()].every(({ slots }) => [...slots].every(({ view }) => view.node.concealed));
  }
  private isLate({ asked }: Job) {
    const silence = performance.now() - Math.max(asked, this.came);
    return silence > Math.max(SILENCE, this.hurry * SILENT_FRAMES);
  }
  /** the texture's key on the shelf; undefined while it is made, after which the node is looked at again */
  find(slot: Slot, request: Request): string | undefined {
    const { name, gray, w, h } = request,
      size = this.pictures.sizeOf(name),
      key = size && this.sizeOf(size, request).key,
      loss = this.losses.get(name);
    this.jobs.get(slot.awaited)?.slots.delete(slot);
    if (key && this.shelf.has(key)) return key;
    if (loss?.isFresh) return void loss.nodes.add(slot.view.node);
    const id = (slot.awaited = key ?? `${name}|${gray}|${w}|${h}`),
      job = this.jobs.get(id);
    if (job) job.slots.add(slot);
    else {
      const made = { slots: new Set([slot]), asked: performance.now(), isComing: true };
      this.jobs.set(id, made);
      void this.make(id, made, request);
    }
  }
  private async make(id: string, job: Job, request: Request) {
    const { name } = request,
      // meanwhile it may have changed or been hidden; whoever shows up again asks again
      isWanted = () => [...job.slots].some(({ view }) => view.node.shown);
    try {
      if (![...job.slots].some(({ isEmpty, view }) => isEmpty || view.node.concealed))
        await new Promise(next => setTimeout(next, CALM));
      await this.paint(request, isWanted, () => {
        job.isComing = false;
        this.came = performance.now();
      });
      this.losses.delete(name);
    } catch (error) {
      missing(`picture '${name}': ${error}`);
      this.lose(name);
    }
    this.jobs.delete(id);
    for (const slot of job.slots) {
      const { node } = slot.view;
      slot.dawns = slot.isEmpty && performance.now() > job.asked + LATE && !node.concealed;
      if (node.scene) node.touch(LOOK);
    }
  }
  /** Whoever wants to show it meanwhile is looked at again after a pause. */
  private lose(name: string) {
    const pause = Math.min(LAST_PAUSE, (this.losses.get(name)?.pause ?? FIRST_PAUSE / 2) * 2),
      loss: Loss = { pause, nodes: new Set(), isFresh: true };
    this.losses.set(name, loss);
    setTimeout(() => {
      loss.isFresh = false;
      for (const node of loss.nodes) if (node.scene) node.touch(LOOK);
      loss.nodes.clear();
    }, pause);
  }
  private async paint(request: Request, isWanted: () => boolean, onCome: () => void) {
    const { name } = request,
      picture = await this.pictures.load(name),
      { key, w, h, scale, borders } = this.sizeOf(picture, request),
      [across, down] = [pixelsOf(w, scale), pixelsOf(h, scale)],
      isMissing = () => isWanted() && !this.shelf.has(key);
    onCome();
    this.sheets.most = this.hurry ? CROWD : FEW;
    const paint =
      'image' in picture
        ? paintingOf(picture.image)
        : await this.sheets.open(drawing(picture.svg, w, h, across, down), across, down, isMissing);
    return this.inTurn(async () => {
      if (!paint || this.shelf.has(key)) return;
      await this.turn();
      if (!isWanted()) return;
      const started = performance.now();
      Object.assign(easel.canvas, { width: across, height: down });
      if (request.gray) easel.filter = FADED;
      paint(easel);
      if (request.gray && !HAS_FILTERS) fade(easel);
      this.keep(key, easel.canvas, scale, borders);
      this.spent += performance.now() - started;
    });
  }
  /** Makes a texture of what stands on a canvas, which may then be used again. Without a graphics card a copy is what is
   *  drawn. */
  keep(key: string, canvas: HTMLCanvasElement, resolution: number, defaultBorders?: TextureBorders) {
    const { upload } = this,
      source: TextureSource = new ImageSource({ resource: upload ? canvas : copyOf(canvas), resolution });
    if (upload) {
      upload(source);
      source.resource = null;
    }
    this.shelf.put(key, new Texture({ source, defaultBorders }));
  }
  /** one after the other */
  private inTurn<Result>(work: () => Promise<Result>) {
    const result = this.painted.then(work);
    this.painted = result.catch(() => {});
    return result;
  }
  /** A picture with a size of its own is drawn in a few steps of size, so that nodes of about the same size share it.
   *  Others are drawn for the node's very size, or once for all whom they fit by stretching. */
  private sizeOf(picture: Size, request: Request) {
    const { stretch } = picture,
      isFixed = !stretch || picture.w || request.h >= (stretch.below ?? Infinity),
      { x, y, foot = y, w: wide, h: high } = isFixed ? {} : stretch,
      across = this.shorten(request.w, x, x, wide),
      down = this.shorten(request.h, y, foot, high),
      w = picture.w ?? across.side,
      h = picture.h ?? down.side,
      wanted = picture.w ? stepAbove(Math.max(request.w / w, request.h / h) || 1) : 1,
      scale = Math.min(wanted * this.density, picture.scale ?? Infinity, SIDE / Math.max(w, h)),
      borders = { left: across.near, right: across.far, top: down.near, bottom: down.far };
    return {
      w,
      h,
      scale,
      key: `${request.name}|${w}|${h}|${scale}|${request.gray}`,
      borders: across.near || down.near ? borders : undefined,
    };
  }
  /** to the length for which it is drawn, or to its borders, of whole pixels, and a few pixels between them */
  private shorten(length: number, x = 0, otherX = x, drawn = 0) {
    const [near, far] = [x, otherX].map(border => Math.ceil(border * this.density) / this.density) as [
        number,
        number,
      ],
      side = drawn || near + far + BETWEEN / this.density;
    return near && (drawn || length > side)
      ? { side, near, far }
      : { side: Math.max(1, length), near: 0, far: 0 };
  }
  /** after some milliseconds of work lets input and frames have their turn */
  private async turn() {
    if (this.spent < Math.max(PORTION, this.portion, this.hurry)) return;
    if (!this.hurry && this.isVeiled) await new Promise(requestAnimationFrame);
    await pause();
    this.spent = 0;
  }
}

/** a side of whole pixels may be a hair longer */
const pixelsOf = (side: number, scale: number) => Math.ceil(side * scale - 1e-3);
/** 0.5, 0.7, 1, 1.4, 2 … */
const stepAbove = (scale: number) => 2 ** (Math.ceil(Math.log2(scale) * 2 - 0.1) / 2);

/** The same for Safari, which has no filters. Other browsers may falsify the pixels that a page reads, against tracking. */
function fade(pen: CanvasRenderingContext2D) {
  const image = pen.getImageData(0, 0, pen.canvas.width, pen.canvas.height),
    { data } = image;
  for (let i = 0; i < data.length; i += 4)
    data[i] = data[i + 1] = data[i + 2] = 0.17 * data[i]! + 0.572 * data[i + 1]! + 0.058 * data[i + 2]!;
  pen.putImageData(image, 0, 0);
}
