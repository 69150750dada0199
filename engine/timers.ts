import { clock, exact } from './clock';
import type { Component } from './component';
import { attempt } from './fault';

interface Timer {
  fn: () => void;
  every: number;
  times: number;
  /** seconds to the next call */
  left: number;
  /** the frame in which it was set: its time counts from the next one */
  since: number;
}

/** The timers of one owner. Each function has at most one, and runs at most once a frame. */
export class Timers {
  #list: Timer[] = [];

  set(fn: () => void, every: number, times: number, delay: number) {
    this.drop(fn);
    this.#list.push({ fn, every, times, left: delay, since: clock.frame });
  }
  /** ends the timer of a function, or all */
  drop(fn?: () => void) {
    for (const timer of this.#list) if (!fn || timer.fn === fn) timer.times = 0;
    this.#list = this.#list.filter(timer => timer.times > 0);
  }
  /** false when none is left; stops in between when a call hides the owner */
  tick(seconds: number, owner: Component) {
    let ended = false;
    for (const timer of this.#list) {
      if (owner.node && !owner.lifecycle.scene) break;
      if (timer.times <= 0 || timer.since === clock.frame) continue;
      timer.left -= seconds;
      if (exact(timer.left) > 0) continue;
      // a late call does not shift the next one, and of several missed ones only one is made up
      timer.left = timer.every ? timer.every + (timer.left % timer.every) : 0;
      timer.times--;
      ended ||= !timer.times;
      attempt(timer.fn, owner);
    }
    if (ended) this.#list = this.#list.filter(timer => timer.times > 0);
    return this.#list.length > 0;
  }
}
