import { Emitter } from './emitter';
import type { Touch } from './touch';

/** what the renderer has to look at again */
export const MOVED = 1,
  LOOK = 2,
  KIDS = 4,
  ALL = MOVED | LOOK | KIDS;

/** a rectangle that lies straight; points on its edge are inside */
export class Box {
  constructor(
    readonly left: number,
    readonly bottom: number,
    readonly right: number,
    readonly top: number,
  ) {}
  holds(x: number, y: number, reach = 0) {
    return (
      x >= this.left - reach && x <= this.right + reach && y >= this.bottom - reach && y <= this.top + reach
    );
  }
}

/** what a node says, and what its handlers are given */
export interface NodeEvents {
  down: [Touch];
  move: [Touch];
  up: [Touch];
  /** it was lifted beside the node, or a scroll has taken it */
  cancel: [Touch];
  tap: [Touch];
  /** on the way down from the root, whatever the controls do */
  'capture-down': [Touch];
  'capture-move': [Touch];
  'capture-up': [Touch];
  /** nobody says it: who listens to it covers what lies beneath */
  swallow: [];
  /** the wheel, or two fingers */
  zoom: [{ factor: number; x: number; y: number }];
  resize: [];
  /** of a view: its content has moved by so much */
  scroll: [{ x: number; y: number }];
  /** of a list: other rows have come into view */
  rows: [];
}

/** Where a node is, in design pixels from the parent's anchor point: y points up, angles turn counter-clockwise. */
export abstract class Area extends Emitter<NodeEvents> {
  abstract parent: Area | null;
  /** set by code or prefab, so that layouts leave it alone */
  fixedW = false;
  fixedH = false;
  #x = 0;
  #y = 0;
  #w = 0;
  #h = 0;
  #ax = 0.5;
  #ay = 0.5;
  #sx = 1;
  #sy = 1;
  #angle = 0;
  #opacity = 255;

  /** marks what changed for the renderer */
  abstract touch(bits: number): void;
  /** size or anchor changed */
  protected abstract resized(): void;

  get x() {
    return this.#x;
  }
  set x(v) {
    if (v === this.#x) return;
    this.#x = v;
    this.touch(MOVED);
  }
  get y() {
    return this.#y;
  }
  set y(v) {
    if (v === this.#y) return;
    this.#y = v;
    this.touch(MOVED);
  }
  get w() {
    return this.#w;
  }
  set w(v) {
    this.fixedW = true;
    this.resize(v, this.#h);
  }
  get h() {
    return this.#h;
  }
  set h(v) {
    this.fixedH = true;
    this.resize(this.#w, v);
  }
  /** a size that follows from the content or the surroundings, not one set by hand */
  resize(w: number, h: number) {
    if (w === this.#w && h === this.#h) return;
    this.#w = w;
    this.#h = h;
    this.touch(LOOK);
    this.resized();
    this.emit('resize');
  }
  /** the anchor point stays where it is, the content moves */
  get ax() {
    return this.#ax;
  }
  set ax(v) {
    if (v === this.#ax) return;
    this.#ax = v;
    this.touch(LOOK);
    this.resized();
  }
  get ay() {
    return this.#ay;
  }
  set ay(v) {
    if (v === this.#ay) return;
    this.#ay = v;
    this.touch(LOOK);
    this.resized();
  }
  get sx() {
    return this.#sx;
  }
  set sx(v) {
    if (v === this.#sx) return;
    this.#sx = v;
    this.touch(MOVED);
  }
  get sy() {
    return this.#sy;
  }
  set sy(v) {
    if (v === this.#sy) return;
    this.#sy = v;
    this.touch(MOVED);
  }
  get scale() {
    return this.#sx;
  }
  set scale(v) {
    this.sx = v;
    this.sy = v;
  }
  get angle() {
    return this.#angle;
  }
  set angle(v) {
    if (v === this.#angle) return;
    this.#angle = v;
    this.touch(MOVED);
  }
  get opacity() {
    return this.#opacity;
  }
  set opacity(v) {
    if (v === this.#opacity) return;
    this.#opacity = v;
    this.touch(MOVED);
  }

  /** from the scene's space into this one */
  toLocal(x: number, y: number): [number, number] {
    if (this.parent) [x, y] = this.parent.toLocal(x, y);
    const [turnedX, turnedY] = turn(x - this.#x, y - this.#y, -this.#angle);
    return [turnedX / (this.#sx || 1e-9), turnedY / (this.#sy || 1e-9)];
  }
  /** from this space into the scene's */
  toScene(x: number, y: number): [number, number] {
    const [turnedX, turnedY] = turn(x * this.#sx, y * this.#sy, this.#angle),
      there: [number, number] = [turnedX + this.#x, turnedY + this.#y];
    return this.parent ? this.parent.toScene(...there) : there;
  }
  /** the own rectangle in its own space */
  get inner() {
    const left = -this.#w * this.#ax,
      bottom = -this.#h * this.#ay;
    return new Box(left, bottom, left + this.#w, bottom + this.#h);
  }
  /** the rectangle around it in another node's space, or in the scene's */
  boxIn(space?: Area): Box {
    const { left, bottom, right, top } = this.inner,
      corners = [
        [left, bottom],
        [right, bottom],
        [left, top],
        [right, top],
      ].map(([x, y]) => {
        const there = this.toScene(x!, y!);
        return space ? space.toLocal(...there) : there;
      }),
      xs = corners.map(([x]) => x),
      ys = corners.map(([, y]) => y);
    return new Box(Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys));
  }
  get box(): Box {
    return this.boxIn(this.parent ?? undefined);
  }
}

function turn(x: number, y: number, degrees: number): [number, number] {
  if (!degrees) return [x, y];
  const angle = (degrees * Math.PI) / 180,
    cos = Math.cos(angle),
    sin = Math.sin(angle);
  return [x * cos - y * sin, x * sin + y * cos];
}
