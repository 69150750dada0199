import type { Node } from './node';

type Movement = 'down' | 'move' | 'up';
/** what handlers of 'down', 'move', 'up', 'cancel' and 'tap' get; a cancel has no usable point */
export interface Touch {
  type: Movement | 'cancel' | 'tap';
  /** in the scene; node.toLocal(x, y) gives the place on a node */
  x: number;
  y: number;
  /** the node first touched: it hears the whole touch */
  target: Node;
  /** where the finger came down, in the scene */
  from: readonly [x: number, y: number];
  /** keeps the event from all nodes that it has not reached yet */
  stop(): void;
  stopped: boolean;
}

const HEARD = ['tap', 'down', 'swallow'] as const;

export const touchOf = (
  target: Node,
  type: Touch['type'],
  [x, y]: Touch['from'],
  from: Touch['from'] = [x, y],
): Touch => ({
  type,
  x,
  y,
  target,
  from,
  stopped: false,
  stop() {
    this.stopped = true;
  },
});

/** The front-most node under a point that listens. What a layer leaves open in its hole is reached through it, and so is what
 *  lies behind a node whose time stands still. */
export function pick(node: Node, x: number, y: number): Node | null {
  if (!node.shown || node.frozen || (node.clip && !node.holds(x, y)) || node.hole?.holds(x, y)) return null;
  const kids = node.ordered;
  for (let i = kids.length - 1; i >= 0; i--) {
    const hit = pick(kids[i]!, x, y);
    if (hit) return hit;
  }
  return HEARD.some(name => node.listens(name)) && node.holds(x, y) ? node : null;
}

/** One finger, or the mouse. A touch is heard from the scene's root down as 'capture-down' and so on, then from the
 *  node first touched upwards, until a handler stops it. */
export class Finger {
  /** the node first touched and those above it, as they were at that moment */
  #line: Node[] = [];
  #from: Touch['from'] = [0, 0];
  /** a scroll has taken the touch from the control */
  #taken = false;
  constructor(readonly root: Node) {}

  down(x: number, y: number) {
    this.cancel();
    this.#taken = false;
    this.#line = [];
    this.#from = [x, y];
    const hit = pick(this.root, x, y);
    for (let node = hit && !hit.concealed ? hit : this.root; node; node = node.parent!) this.#line.push(node);
    if (!this.#send('down', x, y)) this.#taken = true;
  }
  move(x: number, y: number) {
    this.#send('move', x, y);
  }
  /** ends in a tap on the node first touched, or in a cancel beside it */
  up(x: number, y: number) {
    const target = this.#line[0],
      on = !!target?.shown && target.holds(x, y);
    if (this.#send('up', x, y, on ? 'up' : 'cancel') && on) this.#bubble(this.#event('tap', x, y));
    this.#line = [];
  }
  /** a scroll began: the control that was touched first gets no tap */
  cancel() {
    if (this.#taken || !this.#line.length) return;
    this.#taken = true;
    this.#bubble(this.#event('cancel', NaN, NaN));
  }

  /** Those who capture hear what the finger does; the target may hear that as a cancel. False when it hears nothing,
   *  because the event was stopped on its way or a scroll has taken the touch. */
  #send(type: Movement, x: number, y: number, heard: Touch['type'] = type) {
    if (!this.#line.length) return false;
    const touch = this.#event(type, x, y);
    for (let i = this.#line.length - 1; i >= 0 && !touch.stopped; i--)
      this.#line[i]!.emit(`capture-${type}`, touch);
    if (this.#taken || touch.stopped) return false;
    touch.type = heard;
    this.#bubble(touch);
    return true;
  }
  #bubble(touch: Touch) {
    for (const node of this.#line) {
      if (touch.stopped) return;
      node.emit(touch.type, touch);
    }
  }
  #event(type: Touch['type'], x: number, y: number) {
    return touchOf(this.#line[0]!, type, [x, y], this.#from);
  }
}
