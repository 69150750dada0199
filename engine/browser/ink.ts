// Writes words into textures. Equal words share one, so a window that opens again has its texts at once.
import type { Font } from '..';
import { familyOf } from './fonts';

/** a stretch of one look; x and y are its left end and its middle, y downwards */
export interface Run {
  text: string;
  x: number;
  y: number;
  w: number;
  /** which end of the run stays put where the measure and the letters differ a little */
  align: 'left' | 'center' | 'right';
  size: number;
  font: Font;
  bold: boolean;
  italic?: boolean;
  color: string;
  outline: string;
  /** on each side */
  outlineWidth: number;
  underline?: boolean;
  gray: boolean;
}
/** runs near each other that share a texture: a graphics card can't take a long text in one piece */
export interface Block {
  x: number;
  y: number;
  w: number;
  h: number;
  runs: Run[];
}
const HIGH = 500,
  GOLD = ['#fff6cf', '#f3d28a', '#c8923f'],
  /** from the middle of a line down to the foot of its letters, in parts of their size */
  FOOT = 0.35;

export function blocksOf(runs: Run[], density: number): Block[] {
  const blocks: Run[][] = [];
  let top = -Infinity;
  for (const run of runs) {
    if (run.y - top > HIGH || !blocks.length) {
      blocks.push([]);
      top = run.y;
    }
    blocks.at(-1)!.push(run);
  }
  return blocks.map(runs => around(runs, density));
}
/** the block's corner lies on a whole pixel, so that letters stay crisp */
function around(runs: Run[], density: number): Block {
  const spare = Math.max(...runs.map(run => run.size * 0.3 + run.outlineWidth)),
    whole = (value: number) => Math.floor(value * density) / density,
    x = whole(Math.min(...runs.map(run => run.x)) - spare),
    y = whole(Math.min(...runs.map(run => run.y - run.size / 2)) - spare),
    right = Math.max(...runs.map(run => run.x + run.w)) + spare,
    bottom = Math.max(...runs.map(run => run.y + run.size / 2)) + spare;
  return { x, y, w: right - x, h: bottom - y, runs };
}
/** equal for blocks that look the same, wherever they stand */
export function keyOf({ x, y, runs }: Block, density: number) {
  const parts = runs.map(run => ({ ...run, x: +(run.x - x).toFixed(1), y: +(run.y - y).toFixed(1) }));
  return `${density}|` + parts.map(part => Object.values(part).join('|')).join('\n');
}

/** All words are written on one canvas: browsers keep the shapes of letters for each one on which any were written, in more
 *  memory than its pixels take. */
const desk = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;

/** The canvas is good until the next words are written. */
export function write({ x, y, w, h, runs }: Block, density: number) {
  const [width, height] = [w, h].map(side => Math.ceil(side * density));
  // also wipes it, and forgets how it was written on
  Object.assign(desk.canvas, { width, height });
  desk.scale(density, density);
  desk.translate(-x, -y);
  desk.lineJoin = 'round';
  for (const run of runs) writeRun(desk, run);
  return desk.canvas;
}
function writeRun(pen: CanvasRenderingContext2D, run: Run) {
  const { text, x, y, w, align, size, outline, outlineWidth } = run,
    place = { left: x, center: x + w / 2, right: x + w }[align],
    foot = y + size * FOOT;
  pen.textAlign = align;
  pen.font = `${run.italic ? 'italic ' : ''}${run.bold ? 700 : 400} ${size}px ${familyOf(run.font)}`;
  if (outline) {
    pen.strokeStyle = inkOf(pen, outline, run.gray);
    pen.lineWidth = outlineWidth * 2;
    pen.strokeText(text, place, foot);
  }
  pen.fillStyle = run.color === 'gold' && !run.gray ? gold(pen, y, size) : inkOf(pen, run.color, run.gray);
  pen.fillText(text, place, foot);
  if (run.underline) pen.fillRect(x, foot + size * 0.14, w, Math.max(1.2, size * 0.06));
}
function gold(pen: CanvasRenderingContext2D, y: number, size: number) {
  const fill = pen.createLinearGradient(0, y - size * 0.6, 0, y + size * 0.6);
  GOLD.forEach((colour, i) => fill.addColorStop(i / 2, colour));
  return fill;
}
/** the colour without its colour, for gray words */
function inkOf(pen: CanvasRenderingContext2D, colour: string, gray: boolean) {
  if (!gray) return colour;
  // the browser turns names into numbers
  pen.fillStyle = colour === 'gold' ? GOLD[1]! : colour;
  const [red = 0, green = 0, blue = 0] = String(pen.fillStyle)
      .match(/[\da-f]{2}/g)!
      .map(part => Number.parseInt(part, 16)),
    light = Math.round((red * 0.3 + green * 0.59 + blue * 0.11) * 0.9);
  return `rgb(${light},${light},${light})`;
}
