import { Node } from './node';
import type { Component } from './component';
import type { Arranger } from './layout';
import type { EditBox } from './parts';
import { runTweens, type Tween } from './tween';

export interface Touch {
  type: string;
  x: number;
  y: number;
  target: Node;
  stop(): void;
  stopped: boolean;
}

/** the size for which all screens are drawn */
export const DESIGN = { w: 750, h: 1334 };

/** Root of everything on screen. `tick` is the only clock, so tests drive time by hand. */
export class Scene {
  readonly root: Node;
  changed: Node[] = [];
  removed: Node[] = [];
  tweens: Tween[] = [];
  layouts = new Set<Arranger>();
  time = 0;
  /** set by the browser layer; a test calls box.enter('…') itself */
  edit: (box: EditBox) => void = () => {};
  private live = new Set<Component>();
  private down: Node | null = null;
  private dragged = false;
  constructor(w = DESIGN.w, h = DESIGN.h) {
    this.root = new Node({ name: 'root', w, h });
    this.root.scene = this;
    this.changed.push(this.root);
    this.root.dirty = 7;
  }
  attach(n: Node) {
    n.scene = this;
    n.dirty = 7;
    this.changed.push(n);
    if (n.layout && (n.free || !n.parent?.layout)) this.layouts.add(n.layout);
    for (const k of n.children) this.attach(k);
    for (const c of n.components) this.wake(c);
  }
  detach(n: Node) {
    for (const k of n.children) this.detach(k);
    for (const c of n.components) {
      if (this.live.delete(c)) c.onDisable?.();
      c.onDestroy?.();
    }
    n.scene = null;
    this.removed.push(n);
  }
  wake(c: Component) {
    if (!c.node.shown) return;
    if (!c.awake) {
      c.awake = true;
      c.onLoad?.();
    }
    if (c.enabled && !this.live.has(c)) {
      this.live.add(c);
      c.onEnable?.();
    }
  }
  activation(n: Node) {
    if (n.dirty && n.shown) this.changed.push(n);
    for (const c of n.components) {
      if (n.shown && c.enabled) this.wake(c);
      else if (this.live.delete(c)) c.onDisable?.();
    }
    for (const k of n.children) this.activation(k);
  }
  tick(dt: number) {
    this.time += dt;
    for (const c of this.live) {
      if (!c.started) {
        c.started = true;
        c.start?.();
      }
      c.update?.(dt);
      if (c.jobs.length) {
        for (const j of c.jobs) {
          j.left -= dt;
          while (j.left <= 1e-9 && j.times > 0) {
            j.times--;
            j.left += j.every || Infinity;
            j.fn();
            if (!j.every && j.times) {
              j.left = 0;
              break;
            }
          }
        }
        c.jobs = c.jobs.filter(j => j.times > 0);
      }
    }
    runTweens(this, dt);
    this.arrange();
  }
  /** runs every layout that asked for it, and those that they set off */
  arrange() {
    for (const layout of this.layouts) {
      this.layouts.delete(layout);
      if (layout.node.scene) layout.now();
    }
  }
  /** front-most first; a node takes part when something on it listens */
  pick(x: number, y: number, n = this.root): Node | null {
    if (!n.active) return null;
    if (n.clip && !n.holds(x, y)) return null;
    const kids = n.ordered;
    for (let i = kids.length - 1; i >= 0; i--) {
      const hit = this.pick(x, y, kids[i]!);
      if (hit) return hit;
    }
    return (n.listens('tap') || n.listens('down') || n.listens('swallow')) && n.holds(x, y) ? n : null;
  }
  /** capture from the root down, then bubble up; stop() swallows */
  touch(type: 'down' | 'move' | 'up', x: number, y: number) {
    const hit = type === 'down' ? this.pick(x, y) : this.down;
    if (type === 'down') {
      this.down = hit;
      this.dragged = false;
    }
    if (!hit) return null;
    const send = (kind: string) => {
      const e: Touch = {
        type: kind,
        x,
        y,
        target: hit,
        stopped: false,
        stop() {
          this.stopped = true;
        },
      };
      const line: Node[] = [];
      for (let n: Node | null = hit; n; n = n.parent) line.push(n);
      for (let i = line.length - 1; i >= 0 && !e.stopped; i--) line[i]!.emit('capture-' + kind, e);
      for (const n of line) {
        if (e.stopped) break;
        n.emit(kind, e);
        if (kind === 'tap' && n.listens('tap')) break;
      }
    };
    send(type);
    if (type === 'up') {
      this.down = null;
      if (!this.dragged && hit.holds(x, y)) send('tap');
    }
    return hit;
  }
  /** the wheel or two fingers: goes to the nearest node that listens */
  zoom(factor: number, x: number, y: number) {
    for (let n = this.pick(x, y); n; n = n.parent)
      if (n.listens('zoom')) return n.emit('zoom', { factor, x, y });
  }
  /** a scroll began: the control that was touched first gets no tap */
  cancel() {
    if (!this.dragged) {
      this.dragged = true;
      this.down?.emit('cancel');
    }
  }
  /** what a test or a browser driver calls: press the node's middle */
  tap(path: string) {
    const n = this.root.find(path);
    if (!n) throw new Error(`no node '${path}'`);
    const [x, y] = n.toScene(n.w * (0.5 - n.ax), n.h * (0.5 - n.ay));
    const hit = this.touch('down', x, y);
    this.touch('up', x, y);
    for (let p: Node | null = hit; p; p = p.parent) if (p === n) return;
    for (let p: Node | null = n; p; p = p.parent) if (p === hit) return;
    throw new Error(`'${path}' is covered by '${hit?.path ?? 'nothing'}'`);
  }
}
