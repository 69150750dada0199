// Turns pictures into textures: what is asked for first comes first, in small portions, each only once.
import { ImageSource, Texture } from 'pixi.js';
import { LOOK, missing } from '..';
import { imageFrom, Pictures, type Gallery, type Picture, type Size } from './pictures';
import { Shelf } from './shelf';
import type { Slot } from './slot';

interface Request {
  name: string;
  gray: boolean;
  w: number;
  h: number;
}
/** milliseconds of work without a break; a picture that was begun is finished */
const PORTION = 8,
  /** pixels that a graphics card takes in a millisecond, and along one side of a texture */
  PIXELS = 75_000,
  SIDE = 4096,
  LARGE = 300_000,
  /** milliseconds in which a node that grows keeps its picture: only the last size is drawn */
  CALM = 90,
  /** milliseconds until a picture that could not be had is tried again */
  PATIENCE = 60_000;
const SPACE = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"';

/** a new task without the 4 ms that browsers add to timers */
const { port1, port2 } = new MessageChannel(),
  pause = () =>
    new Promise(next => {
      port1.onmessage = next;
      port2.postMessage(0);
    });

export class Textures {
  /** pixels per design unit */
  density = 2;
  /** Added to what begins on a whole pixel, so that it stays there. A graphics card rounds, and halves up; the canvas
   *  renderer cuts the rest of a pixel off. */
  rest = 0.01;
  readonly shelf = new Shelf();
  private pictures: Pictures;
  /** who waits for what */
  private jobs = new Map<string, Set<Slot>>();
  private failed = new Map<string, number>();
  /** drawn, but not yet shown */
  private ready: { job: string; pixels: number }[] = [];
  private line: Promise<unknown> = Promise.resolve();
  private spent = 0;
  constructor(gallery: Gallery) {
    this.pictures = new Pictures(gallery);
  }

  get pending() {
    return this.jobs.size;
  }
  /** the texture's key on the shelf; undefined while it is made, after which the node is looked at again */
  find(slot: Slot, request: Request): string | undefined {
    const { name, gray, w, h } = request,
      size = this.pictures.sizeOf(name),
      key = size && this.sizeOf(size, request).key;
    this.jobs.get(slot.awaited)?.delete(slot);
    if (key && this.shelf.has(key)) return key;
    if (performance.now() < (this.failed.get(name) ?? 0)) return;
    const job = (slot.awaited = `${name}|${gray}|${w}|${h}`),
      waiting = this.jobs.get(job);
    if (waiting) waiting.add(slot);
    else {
      this.jobs.set(job, new Set([slot]));
      this.make(job, request);
    }
  }
  /** once a frame: shows finished pictures, not more than the graphics card takes in that time */
  release(milliseconds: number) {
    let pixels = 0;
    while (this.ready.length && pixels < PIXELS * milliseconds) {
      const { job, pixels: more } = this.ready.shift()!,
        waiting = this.jobs.get(job)!;
      pixels += more;
      this.jobs.delete(job);
      for (const { view } of waiting) if (view.node.scene) view.node.touch(LOOK);
    }
  }

  private async make(job: string, request: Request) {
    const { name } = request;
    let pixels = 0;
    try {
      const picture = await this.pictures.load(name);
      if (![...this.jobs.get(job)!].some(slot => slot.isEmpty))
        await new Promise(next => setTimeout(next, CALM));
      pixels = await this.inLine(() => this.paint(job, request, picture));
    } catch (error) {
      missing(`picture '${name}': ${error}`);
      this.failed.set(name, performance.now() + PATIENCE);
    }
    this.ready.push({ job, pixels });
  }
  /** gives the number of new pixels */
  private async paint(job: string, request: Request, picture: Picture) {
    await this.turn();
    // meanwhile it may have changed or been hidden; whoever shows up again asks again
    if (![...this.jobs.get(job)!].some(({ view }) => view.node.shown)) return 0;
    const started = performance.now(),
      { key, w, h, scale } = this.sizeOf(picture, request);
    if (this.shelf.has(key)) return 0;
    const source = 'image' in picture ? picture.image : drawing(picture.svg, w, h, scale);
    this.spent += performance.now() - started;
    const image = typeof source === 'string' ? await imageFrom(source) : source,
      pixels = w * h * scale ** 2;
    // a large one gets a turn of its own
    await this.turn(pixels > LARGE);
    const again = performance.now(),
      canvas = rasterise(image, Math.ceil(w * scale), Math.ceil(h * scale), request.gray);
    this.spent += performance.now() - again;
    this.shelf.put(key, new Texture({ source: new ImageSource({ resource: canvas, resolution: scale }) }));
    return canvas.width * canvas.height;
  }
  /** A picture with a size of its own is drawn in a few steps of size, so that nodes of about the same size share it.
   *  Others are drawn for the node's very size. */
  private sizeOf(picture: Size, request: Request) {
    const w = picture.w ?? Math.max(1, request.w),
      h = picture.h ?? Math.max(1, request.h),
      wanted = picture.w ? stepAbove(Math.max(request.w / w, request.h / h) || 1) : 1,
      scale = Math.min(wanted * this.density, picture.scale ?? Infinity, SIDE / Math.max(w, h));
    return { w, h, scale, key: `${request.name}|${w}|${h}|${scale}|${request.gray}` };
  }
  /** one picture after the other: the browser reads each in one go, and many at once would block it */
  private inLine<T>(work: () => Promise<T>): Promise<T> {
    const result = this.line.then(work);
    this.line = result.catch(() => {});
    return result;
  }
  /** after some milliseconds of work lets input and frames have their turn */
  private async turn(always = false) {
    if (this.spent < PORTION && !always) return;
    await pause();
    this.spent = 0;
  }
}

/** 0.5, 0.7, 1, 1.4, 2 … */
const stepAbove = (scale: number) => 2 ** (Math.ceil(Math.log2(scale) * 2 - 0.1) / 2);

/** an address under which the browser finds the picture */
export function drawing(
  svg: string | ((w: number, h: number) => string),
  w: number,
  h: number,
  scale: number,
) {
  const body = typeof svg === 'string' ? svg : svg(w, h),
    size = `width="${w * scale}" height="${h * scale}" viewBox="0 0 ${w} ${h}"`;
  return 'data:image/svg+xml;charset=utf-8,' + encodeURIComponent(`<svg ${SPACE} ${size}>${body}</svg>`);
}
function rasterise(image: HTMLImageElement, w: number, h: number, gray: boolean) {
  const canvas = document.createElement('canvas'),
    // reading a pixel makes the browser draw at once, where the time is counted, and not amid a frame
    pen = canvas.getContext('2d', { willReadFrequently: true })!;
  canvas.width = w;
  canvas.height = h;
  pen.drawImage(image, 0, 0, w, h);
  if (gray) fade(pen, image);
  pen.getImageData(0, 0, 1, 1);
  return canvas;
}
/** takes the colours away and a little of the light */
function fade(pen: CanvasRenderingContext2D, image: HTMLImageElement) {
  const { width, height } = pen.canvas;
  for (const [mode, colour] of [
    ['saturation', '#000'],
    ['multiply', '#ccc'],
  ] as const) {
    pen.globalCompositeOperation = mode;
    pen.fillStyle = colour;
    pen.fillRect(0, 0, width, height);
  }
  pen.globalCompositeOperation = 'destination-in';
  pen.drawImage(image, 0, 0, width, height);
}
