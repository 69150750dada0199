import type { Part, Style } from './markup';
import { mayBegin, units, type Font } from './text';

/** a stretch of one style, or a picture, with its place from the text's upper left corner */
export interface Piece extends Style {
  text: string;
  img?: string;
  align?: string;
  x: number;
  y: number;
  w: number;
  h: number;
  size: number;
}
export const wide = (line: Piece[]) => line.reduce((total, piece) => total + piece.w, 0);

/** Fills lines with the parts of a text. */
export class Flow {
  lines: Piece[][] = [[]];
  private used = 0;
  constructor(
    private room: number,
    private font: Font,
  ) {}

  add(part: Part, size: number) {
    if (part.img === undefined)
      part.text.split('\n').forEach((line, i) => {
        if (i) this.turn();
        this.words(part, line, size);
      });
    else {
      const h = part.h ?? size * 1.25,
        w = part.w ?? h;
      if (this.full(w)) this.turn();
      this.put({ ...part, size, w, h, x: 0, y: 0 });
    }
  }
  private words(part: Part, line: string, size: number) {
    let run = { ...part, text: '', size, w: 0, h: size * 1.35, x: 0, y: 0 };
    for (const unit of units(line, size, this.font, this.room || Infinity)) {
      if (this.full(run.w + unit.least) && mayBegin(unit.text)) {
        this.put(run);
        if (this.used) this.turn();
        run = { ...run, text: '', w: 0 };
      }
      run.text += unit.text;
      run.w += unit.w;
    }
    this.put(run);
  }
  private put(piece: Piece) {
    if (!piece.w) return;
    this.lines.at(-1)!.push(piece);
    this.used += piece.w;
  }
  /** so much more does not fit into a line that has something already */
  private full(more: number) {
    return !!this.room && this.used + more > this.room + 0.01;
  }
  private turn() {
    this.lines.push([]);
    this.used = 0;
  }
}
