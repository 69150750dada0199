// The pure scene tree: no DOM, no renderer. y points up, a child's (x, y) is measured from its parent's anchor point.
import type { Component, Ctor } from './component';
import type { Arranger, Fitting, Side } from './layout';
import type { Scene } from './scene';

export const MOVED = 1,
  LOOK = 2,
  KIDS = 4;

export interface NodeProps {
  name?: string;
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  ax?: number;
  ay?: number;
  scale?: number;
  sx?: number;
  sy?: number;
  angle?: number;
  /** 0 to 255 */
  opacity?: number;
  z?: number;
  active?: boolean;
  clip?: boolean;
  /** distance from the parent's edge; overrides x / y and stretches when both sides are given */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** in a row or column: its share of the free room, and its own side across the line */
  grow?: number;
  self?: Side;
  /** how far a touch may miss */
  reach?: number;
}

export class Node {
  name = 'node';
  parent: Node | null = null;
  scene: Scene | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  dirty = 0;
  /** the renderer's own object for this node */
  view: unknown = null;
  prefab = '';
  clip = false;
  /** a finished widget: names inside it are its own and are found only by path, 'bar/fill' */
  sealed = false;
  free = false;
  grow = 0;
  self?: Side;
  reach = 0;
  /** set by code or prefab, so that layouts leave it alone */
  fixedW = false;
  fixedH = false;
  layout: Arranger | null = null;
  content: Fitting | null = null;
  align?: Pick<NodeProps, 'left' | 'right' | 'top' | 'bottom'>;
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
  #z = 0;
  #active = true;
  #listeners?: Map<string, Set<(e: any) => void>>;

  constructor(p: NodeProps = {}) {
    const { left, right, top, bottom, ...rest } = p;
    this.pin(p);
    for (const k in rest) if ((rest as any)[k] !== undefined) (this as any)[k] = (rest as any)[k];
  }
  /** who says where it stands, stands there: a layout leaves it alone */
  pin({ x, y, left, right, top, bottom }: NodeProps) {
    if ([left, right, top, bottom].some(v => v !== undefined)) this.align = { left, right, top, bottom };
    this.free ||= !!this.align || x !== undefined || y !== undefined;
  }
  touch(bit: number) {
    if (!this.dirty && this.scene) this.scene.changed.push(this);
    this.dirty |= bit;
  }
  get x() {
    return this.#x;
  }
  set x(v) {
    if (v !== this.#x) {
      this.#x = v;
      this.touch(MOVED);
    }
  }
  get y() {
    return this.#y;
  }
  set y(v) {
    if (v !== this.#y) {
      this.#y = v;
      this.touch(MOVED);
    }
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
  get ax() {
    return this.#ax;
  }
  set ax(v) {
    if (v !== this.#ax) {
      this.#ax = v;
      this.touch(LOOK);
    }
  }
  get ay() {
    return this.#ay;
  }
  set ay(v) {
    if (v !== this.#ay) {
      this.#ay = v;
      this.touch(LOOK);
    }
  }
  get sx() {
    return this.#sx;
  }
  set sx(v) {
    if (v !== this.#sx) {
      this.#sx = v;
      this.touch(MOVED);
    }
  }
  get sy() {
    return this.#sy;
  }
  set sy(v) {
    if (v !== this.#sy) {
      this.#sy = v;
      this.touch(MOVED);
    }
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
    if (v !== this.#angle) {
      this.#angle = v;
      this.touch(MOVED);
    }
  }
  get opacity() {
    return this.#opacity;
  }
  set opacity(v) {
    if (v !== this.#opacity) {
      this.#opacity = v;
      this.touch(MOVED);
    }
  }
  get z() {
    return this.#z;
  }
  set z(v) {
    if (v !== this.#z) {
      this.#z = v;
      this.touch(MOVED);
      this.parent?.touch(KIDS);
      this.parent?.layout?.request();
    }
  }
  get active() {
    return this.#active;
  }
  set active(v) {
    if (v === this.#active) return;
    this.#active = v;
    this.touch(MOVED);
    this.parent?.layout?.request();
    this.scene?.activation(this);
  }
  /** a size that follows from the content or the surroundings, not one set by hand */
  resize(w: number, h: number) {
    if (w === this.#w && h === this.#h) return;
    this.#w = w;
    this.#h = h;
    this.touch(LOOK);
    for (const kid of this.children) kid.realign();
    this.emit('resize');
    this.layout?.request();
    if (!this.free) this.parent?.layout?.request();
  }
  /** children as they are drawn and laid out: by z, equal ones in their order */
  get ordered() {
    return this.children.some(kid => kid.z) ? [...this.children].sort((a, b) => a.z - b.z) : this.children;
  }
  get shown(): boolean {
    return this.#active && (this.parent ? this.parent.shown : this.scene !== null);
  }

  add(...kids: Node[]) {
    for (const k of kids) {
      if (k.parent) k.parent.children.splice(k.parent.children.indexOf(k), 1);
      k.parent = this;
      this.children.push(k);
      k.realign();
      if (this.scene) this.scene.attach(k);
    }
    this.touch(KIDS);
    this.layout?.request();
    return this;
  }
  remove() {
    const p = this.parent;
    if (!p) return;
    p.children.splice(p.children.indexOf(this), 1);
    p.touch(KIDS);
    p.layout?.request();
    this.scene?.detach(this);
    this.parent = null;
  }
  /** applies left/right/top/bottom against the parent's present size */
  realign() {
    const a = this.align,
      p = this.parent;
    if (!a || !p) return;
    const L = -p.w * p.ax,
      B = -p.h * p.ay;
    const wide = a.left !== undefined && a.right !== undefined,
      high = a.top !== undefined && a.bottom !== undefined;
    if (wide || high)
      this.resize(wide ? p.w - a.left! - a.right! : this.w, high ? p.h - a.top! - a.bottom! : this.h);
    if (a.left !== undefined) this.x = L + a.left + this.w * this.ax;
    else if (a.right !== undefined) this.x = L + p.w - a.right - this.w * (1 - this.ax);
    if (a.bottom !== undefined) this.y = B + a.bottom + this.h * this.ay;
    else if (a.top !== undefined) this.y = B + p.h - a.top - this.h * (1 - this.ay);
  }

  get<T extends Component>(type: Ctor<T>): T | undefined {
    for (const c of this.components) if (c instanceof type) return c;
  }
  use<T extends Component>(c: T): T {
    c.node = this;
    this.components.push(c);
    c.onInit?.();
    this.touch(LOOK);
    if (this.scene) this.scene.wake(c);
    return c;
  }
  /** the same, for a chain */
  with(...parts: Component[]) {
    for (const part of parts) this.use(part);
    return this;
  }
  /** nearest descendant of that name, breadth first; 'a/b' goes on below a */
  find(path: string): Node | undefined {
    const [head, ...rest] = path.split('/');
    let level: Node[] = this.children;
    while (level.length) {
      for (const n of level)
        if (n.name === head) {
          const r = rest.length ? n.find(rest.join('/')) : n;
          if (r) return r;
        }
      level = level.flatMap(n => (n.sealed ? [] : n.children));
    }
  }
  get path(): string {
    return this.parent ? `${this.parent.parent ? this.parent.path + '/' : ''}${this.name}` : '';
  }

  on(type: string, fn: (e: any) => void) {
    const m = (this.#listeners ??= new Map());
    m.get(type)?.add(fn) ?? m.set(type, new Set([fn]));
    return this;
  }
  emit(type: string, e?: unknown) {
    const s = this.#listeners?.get(type);
    if (s) for (const f of [...s]) f(e);
  }
  listens(type: string) {
    return !!this.#listeners?.has(type);
  }

  toLocal(px: number, py: number): [number, number] {
    if (this.parent) [px, py] = this.parent.toLocal(px, py);
    px -= this.#x;
    py -= this.#y;
    const r = (-this.#angle * Math.PI) / 180,
      c = Math.cos(r),
      s = Math.sin(r);
    return [(px * c - py * s) / (this.#sx || 1e-9), (px * s + py * c) / (this.#sy || 1e-9)];
  }
  toScene(px: number, py: number): [number, number] {
    const r = (this.#angle * Math.PI) / 180,
      c = Math.cos(r),
      s = Math.sin(r);
    px *= this.#sx;
    py *= this.#sy;
    const x = px * c - py * s + this.#x,
      y = px * s + py * c + this.#y;
    return this.parent ? this.parent.toScene(x, y) : [x, y];
  }
  holds(px: number, py: number) {
    const [x, y] = this.toLocal(px, py),
      l = -this.#w * this.#ax,
      b = -this.#h * this.#ay;
    const r = this.reach;
    return x >= l - r && x <= l + this.#w + r && y >= b - r && y <= b + this.#h + r;
  }
}
