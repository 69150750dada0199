// The pure scene tree: no DOM, no renderer.
import { Area, KIDS, LOOK, MOVED } from './area';
import { bindLate } from './bind';
import { classOf, type Component, type Kind } from './component';
import { copy } from './copy';
import type { Hole } from './hole';
import type { Arranger, Fitting, Side } from './layout';
import { atEnd, finish, finishPart, follow, load, settle } from './life';
import type { Scene } from './scene';
import type { Tween } from './tween';

export { KIDS, LOOK, MOVED };

/** distances from the parent's edges; both sides together stretch */
interface Margins {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}
export interface NodeProps extends Margins {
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
  /** in a row or column: its share of the free room, and its own side across the line */
  grow?: number;
  self?: Side;
  /** how far a touch may miss */
  reach?: number;
  calm?: boolean;
}

// prettier-ignore
const OWN = [
  'name', 'x', 'y', 'w', 'h', 'ax', 'ay', 'scale', 'sx', 'sy', 'angle', 'opacity', 'z', 'active', 'clip', 'grow',
  'self', 'reach', 'calm',
] as const satisfies (keyof NodeProps)[];
const MARGINS = ['left', 'right', 'top', 'bottom'] as const satisfies (keyof Margins)[];
/** the props that place a node; whatever else a widget is given is its own */
export const PLACING: ReadonlySet<string> = new Set([...OWN, ...MARGINS]);

export class Node extends Area {
  name = 'node';
  parent: Node | null = null;
  scene: Scene | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  /** false once it is destroyed */
  valid = true;
  /** kept by the engine: active, as are all above it up to a scene */
  shown = false;
  tweens: Tween[] = [];
  /** marks for the renderer, and its own object for this node */
  dirty = 0;
  view: unknown = null;
  prefab = '';
  /** made by a component of its parent, for its own use */
  builtIn = false;
  clip = false;
  /** a finished widget: names inside it are its own and are found only by path, 'bar/fill' */
  sealed = false;
  /** layouts leave it where it is */
  free = false;
  grow = 0;
  self?: Side;
  reach = 0;
  /** it moves a little all the time: while nothing else changes, every other frame shows it */
  calm = false;
  /** an opening in a layer: what lies below is seen and touched through it */
  hole: Hole | null = null;
  layout: Arranger | null = null;
  content: Fitting | null = null;
  align?: Margins;
  #z = 0;
  #active = true;
  #veiled = false;
  #frozen = false;

  constructor(props: NodeProps = {}) {
    super();
    this.place(props);
  }
  /** takes what places a node out of any props */
  place(props: NodeProps) {
    const { left, right, top, bottom, x, y } = props,
      margins = [left, right, top, bottom].some(margin => margin !== undefined);
    if (margins) this.align = { left, right, top, bottom };
    // who says where it stands, stands there: a layout leaves it alone
    this.free ||= margins || x !== undefined || y !== undefined;
    for (const key of OWN) if (props[key] !== undefined) (this as any)[key] = props[key];
  }

  touch(bits: number) {
    // what is below a hidden parent is reported when that is shown
    if (!this.dirty && this.scene && (this.parent?.shown ?? true)) this.scene.changed.push(this);
    this.dirty |= bits;
  }
  protected resized() {
    this.realign();
    for (const kid of this.children) kid.realign();
    this.layout?.request();
    if (!this.free) this.parent?.layout?.request();
  }
  /** siblings are drawn by this number, equal ones in their order */
  get z() {
    return this.#z;
  }
  set z(v) {
    if (v === this.#z) return;
    this.#z = v;
    this.touch(MOVED);
    this.parent?.regroup();
  }
  get active() {
    return this.#active;
  }
  set active(on) {
    if (on === this.#active) return;
    this.#active = on;
    this.touch(MOVED);
    this.parent?.layout?.request();
    settle(this);
  }
  /** It gets its pictures, but isn't seen yet, and a touch finds nothing there. */
  get veiled() {
    return this.#veiled;
  }
  set veiled(on) {
    if (on === this.#veiled) return;
    this.#veiled = on;
    this.touch(MOVED);
  }
  /** Time stands still in it and in all below it: nothing there moves, or acts by itself. */
  get frozen(): boolean {
    return this.#frozen || !!this.parent?.frozen;
  }
  set frozen(on) {
    this.#frozen = on;
  }
  /** it, or something above it, is veiled */
  get concealed(): boolean {
    return this.#veiled || !!this.parent?.concealed;
  }
  /** children as they are drawn and laid out */
  get ordered() {
    return this.children.some(kid => kid.z) ? [...this.children].sort((a, b) => a.z - b.z) : this.children;
  }
  /** other children, or another order of them */
  regroup() {
    this.touch(KIDS);
    this.layout?.request();
  }

  add(...kids: Node[]) {
    for (const kid of kids) this.insert(kid);
    return this;
  }
  /** At a place among the children; the last without one. What comes after the node has ended, as what was still loading,
   *  ends too. */
  insert(kid: Node, index = this.children.length) {
    if (!this.valid) return kid.destroy();
    kid.#unlink();
    kid.parent = this;
    this.children.splice(index, 0, kid);
    kid.realign();
    this.regroup();
    settle(kid);
  }
  /** Leaves the tree and may come back: listeners stay, tweens and timers wait. With `clean` its tweens end, and
   *  only its own components go on listening. */
  remove(clean = false) {
    this.#unlink();
    settle(this);
    if (clean) this.#clean(this);
  }
  #unlink() {
    const { parent } = this;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.regroup();
    this.parent = null;
  }
  #clean(top: Node) {
    this.stop();
    this.offAll(owner => !!owner && !(owner as Component).node?.within(top));
    for (const kid of this.children) kid.#clean(top);
  }
  /** Hides at once, and ends with the frame. */
  destroy() {
    if (!this.valid) return;
    this.valid = false;
    settle(this);
    atEnd(() => {
      finish(this);
      this.remove();
    });
  }
  /** once more, with all below it, in its present state and without a parent */
  copy() {
    return copy(this);
  }
  /** ends all its tweens, not those of its children */
  stop() {
    for (const tween of this.tweens) tween.stop();
  }
  within(top: Node): boolean {
    return this === top || !!this.parent?.within(top);
  }

  /** applies the margins against the parent's present size */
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

  use<T extends Component>(part: T): T {
    part.node = this;
    this.components.push(part);
    const before = this.children.length;
    part.onInit?.();
    for (let i = before; i < this.children.length; i++) this.children[i]!.builtIn = true;
    if (this.scene) bindLate(part);
    this.touch(LOOK);
    load(part);
    follow(part);
    return part;
  }
  /** the same, for a chain */
  with(...parts: Component[]) {
    for (const part of parts) this.use(part);
    return this;
  }
  drop(part: Component) {
    finishPart(part);
    this.components.splice(this.components.indexOf(part), 1);
    this.touch(LOOK);
  }

  /** its own component of a class, or of a registered name */
  get<T extends Component>(kind: Kind<T>): T | undefined {
    const type = classOf(kind);
    for (const part of this.components) if (part instanceof type && part.valid) return part;
  }
  getAll<T extends Component>(kind: Kind<T>): T[] {
    const type = classOf(kind);
    return this.components.filter((part): part is T => part instanceof type && part.valid);
  }
  /** the first one below this node, depth first, hidden or not */
  below<T extends Component>(kind: Kind<T>): T | undefined {
    for (const kid of this.children) {
      const found = kid.get(kind) ?? kid.below(kind);
      if (found) return found;
    }
  }
  allBelow<T extends Component>(kind: Kind<T>): T[] {
    return this.children.flatMap(kid => [...kid.getAll(kind), ...kid.allBelow(kind)]);
  }
  /** nearest descendant of that name, breadth first; 'a/b' goes on below a */
  find(path: string): Node | undefined {
    const [head, ...rest] = path.split('/');
    let level: Node[] = this.children;
    while (level.length) {
      for (const node of level)
        if (node.name === head) {
          const found = rest.length ? node.find(rest.join('/')) : node;
          if (found) return found;
        }
      level = level.flatMap(node => (node.sealed ? [] : node.children));
    }
  }
  get path(): string {
    return this.parent ? `${this.parent.parent ? this.parent.path + '/' : ''}${this.name}` : '';
  }
  /** whether a point of the scene is on it */
  holds(x: number, y: number) {
    return this.inner.holds(...this.toLocal(x, y), this.reach);
  }
}
