import { observed } from './look';
import { amount, cut, leastOf, linesOf, width, type Font, type Line } from './text';
import { Writing } from './writing';

/** A text of one look. Where its place is too small it shrinks a little, then ends in …; `wrap` breaks it instead. */
export class Label extends observed(
  {
    size: 24,
    color: '#3b2a1a',
    font: 'body' as Font,
    align: 'center' as 'left' | 'center' | 'right',
    outline: '',
    bold: false,
    underline: false,
    /** true wraps at the room that there is, a number at that width */
    wrap: 0 as number | boolean,
    /** most lines of a wrapped text */
    lineLimit: 0,
    leading: 1.35,
    /** one character below the other, as on signs */
    vertical: false,
  },
  Writing,
) {
  lines: Line[] = [];
  /** size and height of a line in use, after shrinking */
  drawn = 24;
  lineHeight = 32;
  /** characters had to go */
  shortened = false;

  set value(value: string | number) {
    this.text = typeof value === 'number' ? amount(value) : value;
  }

  protected write(room: number) {
    const wrap = this.wrap === true ? room : this.wrap || 0;
    this.shortened = false;
    if (wrap) this.break(wrap);
    else this.squeeze(room);
    const widest = Math.max(...this.lines.map(line => line.w));
    return {
      w: typeof this.wrap === 'number' && this.wrap ? this.wrap : Math.min(widest, wrap || widest),
      h: Math.round(this.lines.length * this.lineHeight),
    };
  }
  private set(size: number, room: number) {
    this.drawn = size;
    this.lines = linesOf(this.vertical ? [...this.text].join('\n') : this.text, size, room, this.font);
  }
  /** lines of their own length, made smaller to fit */
  private squeeze(room: number) {
    this.lineHeight = this.size * this.leading;
    this.set(this.size, 0);
    const widest = Math.max(...this.lines.map(line => line.w));
    if (!room || widest <= room + 0.5) return;
    this.set(Math.max(leastOf(this.size), Math.floor(((this.size * room) / widest) * 10) / 10), 0);
    for (const line of this.lines) if (line.w > room + 0.5) this.shorten(line, room);
  }
  /** lines broken at the room, made smaller when their node has a height that they would not keep */
  private break(room: number) {
    const high = this.node.fixedH ? this.node.h : Infinity;
    for (let size = this.size; ; size--) {
      this.set(size, room);
      this.lineHeight = size * this.leading;
      if (size - 1 < leastOf(this.size) || this.lines.length * this.lineHeight <= high + 1) break;
    }
    const most = Math.min(this.lineLimit || Infinity, Math.max(1, Math.floor((high + 1) / this.lineHeight)));
    if (this.lines.length <= most) return;
    this.lines.length = most;
    this.shorten(this.lines.at(-1)!, room);
  }
  private shorten(line: Line, room: number) {
    this.shortened = true;
    line.text = cut(line.text, this.drawn, room, this.font);
    line.w = width(line.text, this.drawn, this.font);
  }
}
