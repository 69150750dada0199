// Opens drawings, so that they can be painted. For a small one a browser takes as long to make a document of it as to paint
// it: those that are wanted at the same time share one.
import { drawnFrom } from './pictures';

/** paints it over a whole canvas */
export type Paint = (pen: CanvasRenderingContext2D) => void;
interface Sketch {
  svg: string;
  w: number;
  h: number;
  isWanted: () => boolean;
  done: (paint?: Paint | Promise<Paint>) => void;
}

/** One picture of so many pixels takes as long to paint as many small ones. */
const LARGE = 300_000;
const SPACE = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"',
  /** pixels between two drawings */
  GAP = 2,
  /** what reaches beyond its own drawing */
  WIDE = /<(style|script)/;

export const paintingOf =
  (image: HTMLImageElement): Paint =>
  pen =>
    pen.drawImage(image, 0, 0, pen.canvas.width, pen.canvas.height);
const partOf =
  (image: HTMLImageElement, top: number): Paint =>
  pen => {
    const { width, height } = pen.canvas;
    pen.drawImage(image, 0, top, width, height, 0, 0, width, height);
  };

export class Sheets {
  /** drawings on one sheet */
  most = 1;
  private waiting: Sketch[] = [];

  /** an SVG of so many whole pixels; nothing if nobody wants it any longer */
  open(svg: string, w: number, h: number, isWanted: () => boolean) {
    return new Promise<Paint | undefined>(done => {
      this.waiting.push({ svg, w, h, isWanted, done });
      // with all that is asked for in this turn
      if (this.waiting.length === 1) setTimeout(() => this.next());
    });
  }
  private next() {
    const small: Sketch[] = [];
    for (const sketch of this.waiting.splice(0))
      if (!sketch.isWanted()) sketch.done();
      else if (sketch.w * sketch.h > LARGE || WIDE.test(sketch.svg)) sketch.done(openAlone(sketch));
      else small.push(sketch);
    while (small.length) void openTogether(small.splice(0, this.most));
  }
}

const openAlone = async ({ svg }: Sketch) => paintingOf(await drawnFrom(svg));
async function openTogether(sketches: Sketch[]) {
  let foot = 0;
  const tops = sketches.map(({ h }) => (foot += h + GAP) - h - GAP),
    parts = sketches.map(({ svg }, i) => named(svg, `_${i}`).replace('<svg', `<svg y="${tops[i]}"`)),
    width = Math.max(...sketches.map(({ w }) => w)),
    sheet = `<svg ${SPACE} width="${width}" height="${foot}">${parts.join('')}</svg>`,
    image = await drawnFrom(sheet).catch(() => null);
  // one that can't be read spoils it for all
  sketches.forEach((sketch, i) => sketch.done(image ? partOf(image, tops[i]!) : openAlone(sketch)));
}
/** gives the names in a drawing an ending of their own */
const named = (svg: string, end: string) =>
  svg.replace(/(\bid="|url\(#|href="#)([^")]+)/g, (_, mark, name) => mark + name + end);

/** a picture that fills so many pixels, and was drawn on a ground of w and h */
export const drawing = (
  svg: string | ((w: number, h: number) => string),
  w: number,
  h: number,
  across: number,
  down: number,
) =>
  `<svg ${SPACE} width="${across}" height="${down}" viewBox="0 0 ${w} ${h}" preserveAspectRatio="none">` +
  `${typeof svg === 'string' ? svg : svg(w, h)}</svg>`;
