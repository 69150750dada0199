import { clock } from './clock';
import { loose, type Component } from './component';
import { attempt } from './fault';
import type { Arranger } from './layout';
import { endFrame, settle } from './life';
import { Node } from './node';
import type { EditBox } from './parts';
import { Finger, pick } from './touch';

/** the size for which all screens are drawn */
export const DESIGN = { w: 750, h: 1334 };

/** Root of everything on screen. `tick` makes a frame, so tests drive time by hand. */
export class Scene {
  readonly root: Node;
  /** for the renderer: nodes to look at again, and nodes that have left */
  changed: Node[] = [];
  removed: Node[] = [];
  /** layouts that asked to run before the next drawing */
  layouts = new Set<Arranger>();
  /** when the player last touched anything */
  touchedAt = 0;
  /** set by the browser layer; a test calls box.enter('…') itself */
  edit: (box: EditBox) => () => void = () => () => {};
  /** whether all that is visible, or a part of it, has its pictures; set by the browser layer */
  isDrawn = (_part?: Node) => true;
  /** called when what has changed was looked at, in time for the same frame; set in motion by the browser layer */
  readonly watches = new Set<() => void>();
  /** what is visible and has something to do in each frame */
  readonly starting = new Set<Component>();
  readonly updating = new Set<Component>();
  readonly late = new Set<Component>();
  readonly timed = new Set<Component>();
  readonly moving = new Set<Node>();
  readonly #finger: Finger;

  constructor(w = DESIGN.w, h = DESIGN.h) {
    this.root = new Node({ name: 'root', w, h });
    this.#finger = new Finger(this.root);
    settle(this.root, this, true);
  }

  /** A frame: start steps, updates, tweens, timers, late updates, destruction, layout. Drawing follows. */
  tick(seconds: number) {
    clock.step(seconds);
    for (const part of this.starting) this.#start(part);
    for (const part of this.updating) attempt(part.update!, part, seconds);
    for (const node of this.moving) if (!node.frozen) for (const tween of node.tweens) tween.step(seconds);
    for (const parts of [this.timed, loose])
      for (const part of parts)
        if (!part.node?.frozen && !part.lifecycle.timers!.tick(seconds, part)) parts.delete(part);
    for (const part of this.late) attempt(part.lateUpdate!, part, seconds);
    endFrame();
    this.arrange();
  }
  #start(part: Component) {
    this.starting.delete(part);
    part.lifecycle.started = true;
    if (part.start) attempt(part.start, part);
    if (part.lifecycle.scene) this.#take(part);
  }
  /** a component became visible */
  join(part: Component) {
    if (part.lifecycle.started) this.#take(part);
    else this.starting.add(part);
    if (part.lifecycle.timers) this.timed.add(part);
  }
  #take(part: Component) {
    this.follow(part);
    if (part.lateUpdate) this.late.add(part);
  }
  /** a component's update has something to do now, or nothing more */
  follow(part: Component) {
    if (part.update && !part.resting && part.lifecycle.started) this.updating.add(part);
    else this.updating.delete(part);
  }
  leave(part: Component) {
    for (const parts of [this.starting, this.updating, this.late, this.timed]) parts.delete(part);
  }
  /** runs every layout that asked for it, and those that they set off */
  arrange() {
    for (const layout of this.layouts) {
      this.layouts.delete(layout);
      if (layout.node.scene) layout.now();
    }
  }

  pick(x: number, y: number) {
    return pick(this.root, x, y);
  }
  touch(type: 'down' | 'move' | 'up', x: number, y: number) {
    this.touchedAt = clock.now();
    this.#finger[type](x, y);
  }
  /** a scroll began: the control that was touched first gets no tap */
  cancel() {
    this.#finger.cancel();
  }
  /** the wheel or two fingers: goes to the nearest node that listens */
  zoom(factor: number, x: number, y: number) {
    this.touchedAt = clock.now();
    for (let node = this.pick(x, y); node; node = node.parent)
      if (node.listens('zoom')) return node.emit('zoom', { factor, x, y });
  }
  /** what a test or a browser driver calls: press the node's middle */
  tap(path: string) {
    const node = this.root.find(path);
    if (!node) throw new Error(`no node '${path}'`);
    const [x, y] = node.toScene(node.w * (0.5 - node.ax), node.h * (0.5 - node.ay)),
      hit = this.pick(x, y);
    if (!hit || !(hit.within(node) || node.within(hit)))
      throw new Error(`'${path}' is covered by '${hit?.path ?? 'nothing'}'`);
    this.touch('down', x, y);
    this.touch('up', x, y);
  }
}
