import { clock, exact } from './clock';
import type { Component } from './component';
import { ease, type Ease } from './ease';
import { attempt } from './fault';
import { Node } from './node';

type Moved = Node | Component;
/** any numbers of a node or component */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Goes on for some seconds since the step began. Returns what was left of them when it ended, else undefined. */
type Run = (seconds: number) => number | undefined;
type Step = () => Run;

/** A row of steps that change numbers over time, while the node is visible: tween(node).to(0.2, { scale: 1 }).start() */
export class Tween<T extends Moved = Moved> {
  readonly node: Node;
  #steps: Step[] = [];
  #run?: Run;
  #seconds = 0;
  /** the frame in which it was started: its time counts from the next one */
  #since = 0;
  #paused = false;
  #over = false;

  constructor(readonly target: T) {
    this.node = target instanceof Node ? target : target.node;
  }

  to(seconds: number, values: Numbers<T>, how: Ease = 'quadOut') {
    return this.#glide(seconds, values, how);
  }
  /** by differences from what the numbers are when the step begins */
  by(seconds: number, values: Numbers<T>, how: Ease = 'quadOut') {
    return this.#glide(seconds, values, how, true);
  }
  set(values: Numbers<T>) {
    return this.to(0, values);
  }
  wait(seconds: number) {
    return this.#then(() => passed => (passed < seconds ? undefined : passed - seconds));
  }
  call(fn: () => void) {
    return this.#then(() => passed => {
      attempt(fn, undefined);
      return passed;
    });
  }
  /** in arcs to a place as far away */
  jump(this: Tween<Node>, seconds: number, by: { x: number; y: number }, height: number, times = 1) {
    const { node } = this;
    return this.#then(() => {
      const { x, y } = node;
      return passed => {
        const part = Math.min(1, passed / seconds),
          hop = (part * times) % 1;
        node.x = x + by.x * part;
        node.y = y + by.y * part + height * 4 * hop * (1 - hop);
        return part < 1 ? undefined : passed - seconds;
      };
    });
  }
  /** ends with the longest of them */
  parallel(...tweens: Tween<any>[]) {
    return this.#then(() => {
      let running = tweens.map(tween => tween.#sequence()),
        left = Infinity;
      return passed => {
        running = running.filter(run => {
          const over = run(passed);
          if (over !== undefined) left = Math.min(left, over);
          return over === undefined;
        });
        return running.length ? undefined : Math.min(left, passed);
      };
    });
  }
  sequence(...tweens: Tween<any>[]) {
    for (const tween of tweens) this.#then(() => tween.#sequence());
    return this;
  }

  start() {
    this.#begin(this.#sequence());
    return this;
  }
  forever() {
    let run = this.#sequence(),
      began = 0;
    this.#begin(passed => {
      for (;;) {
        const left = run(passed - began);
        if (left === undefined) return undefined;
        const again = passed - left;
        run = this.#sequence();
        // a round without any length would never end
        if (again === began) return undefined;
        began = again;
      }
    });
    return this;
  }
  stop() {
    this.#over = true;
    const { node } = this;
    node.tweens = node.tweens.filter(tween => tween !== this);
    if (!node.tweens.length) node.scene?.moving.delete(node);
  }
  pause() {
    this.#paused = true;
  }
  resume() {
    this.#paused = false;
  }
  /** called in each frame while the node is visible */
  step(seconds: number) {
    if (this.#paused || this.#over || this.#since === clock.frame) return;
    this.#seconds += seconds;
    if (this.#run!(exact(this.#seconds)) !== undefined) this.stop();
  }

  #begin(run: Run) {
    this.#run = run;
    this.#seconds = 0;
    this.#since = clock.frame;
    const { node } = this;
    if (!node.valid) return;
    node.tweens = [...node.tweens, this];
    if (node.shown) node.scene!.moving.add(node);
  }
  #then(step: Step) {
    this.#steps.push(step);
    return this;
  }
  #glide(seconds: number, values: Numbers<T>, how: Ease, relative = false) {
    const target = this.target as unknown as Record<string, number>,
      goals = Object.entries(values) as [string, number][];
    return this.#then(() => {
      const ways = goals.map(([key, goal]) => {
        const from = target[key]!;
        return { put: setterOf(target, key), from, to: relative ? from + goal : goal };
      });
      return passed => {
        const part = seconds > 0 ? Math.min(1, passed / seconds) : 1,
          moved = ease[how](part);
        for (const { put, from, to } of ways) put.call(target, part < 1 ? from + (to - from) * moved : to);
        return part < 1 ? undefined : passed - seconds;
      };
    });
  }
  #sequence(): Run {
    const steps = [...this.#steps];
    let run: Run | undefined,
      began = 0;
    return passed => {
      while (!this.#over && this.node.valid && this.target.valid) {
        run ??= steps.shift()?.();
        if (!run) break;
        const left = run(passed - began);
        if (left === undefined) return undefined;
        began = passed - left;
        run = undefined;
      }
      return passed - began;
    };
  }
}

/** how a number is set: to look that up in each frame takes longer than to set it */
function setterOf(target: object, key: string): (value: number) => void {
  for (let at = target; at; at = Object.getPrototypeOf(at)) {
    const set = Object.getOwnPropertyDescriptor(at, key)?.set;
    if (set) return set;
  }
  return function (this: Record<string, number>, value) {
    this[key] = value;
  };
}

export const tween = <T extends Moved>(target: T) => new Tween(target);
