import type { Box } from './area';
import { Component } from './component';
import { device } from './device';
import { attempt } from './fault';
import type { Node } from './node';
import { Swipe } from './swipe';
import type { Touch } from './touch';

export interface Point {
  x: number;
  y: number;
}
export type Axis = 'x' | 'y';
interface Journey {
  from: Point;
  /** asked anew in each frame: rows on the way may turn out longer */
  aim: () => Point;
  time: number;
  seconds: number;
}
const AXES = ['x', 'y'] as const,
  /** seconds in which a list follows the wheel */
  NOTCH = 0.12;
/** beyond the end of the free way, only a third of each step counts */
const reluctant = (step: number, free: number) =>
  step * free < 0 ? step / 3 : Math.abs(step) <= Math.abs(free) ? step : free + (step - free) / 3;
const easeOut = (part: number) => 1 - (1 - part) ** 3;

/** Shows a part of its node `content`, which follows the finger. Offsets count from the upper left corner, y down. */
export class ScrollView extends Component {
  /** the directions in which it scrolls */
  axes: Axis | 'xy' = 'y';
  /** for now the finger can't move it this way; code can */
  lockX = false;
  lockY = false;
  /** comes to rest on whole pages only */
  paged = false;
  /** runs after every movement, by hand or by code */
  onScroll: ((distance: Point) => void) | null = null;
  /** runs once after each turn to another page */
  onTurn: ((page: number) => void) | null = null;
  #held = false;
  /** pixels a second, and what the finger has done since the last frame */
  #speed: Point = { x: 0, y: 0 };
  #travel: Point = { x: 0, y: 0 };
  #journey: Journey | null = null;
  #resting = true;
  private told = 0;
  /** the sizes for which the content stands where it does */
  #sizes: { view: Box; content: Box } | null = null;

  onInit() {
    const { node } = this;
    node.clip = true;
    node
      .on('swallow', () => {}, this)
      .on('capture-down', this.down, this)
      .on('capture-move', (touch: Touch) => Swipe.move(this, touch), this)
      .on('capture-up', () => Swipe.end(this), this)
      .on('zoom', this.wheel, this)
      .on('resize', this.settle, this);
  }
  onLoad() {
    this.content.on('resize', this.settle, this);
    this.settle();
  }
  get content(): Node {
    return this.node.find('content')!;
  }
  /** the direction that a plain number means */
  protected get main(): Axis {
    return this.axes === 'x' ? 'x' : 'y';
  }

  get offset(): Point {
    const { content, node } = this,
      view = node.inner;
    return {
      x: view.left - content.x - content.inner.left * content.sx,
      y: content.y + content.inner.top * content.sy - view.top,
    };
  }
  get largest(): Point {
    const { content, node } = this;
    return {
      x: Math.max(0, content.w * content.sx - node.w),
      y: Math.max(0, content.h * content.sy - node.h),
    };
  }
  /** to an offset, at once or in so many seconds; Infinity is the end */
  scrollTo(offset: number | Partial<Point>, seconds = 0) {
    const to = typeof offset === 'number' ? { [this.main]: offset } : offset;
    this.go(() => ({ ...this.offset, ...to }), seconds);
  }
  stop() {
    this.#journey = null;
    this.#speed = { x: 0, y: 0 };
  }

  /** counted from 0; during a turn it is the page to come */
  get page() {
    const { main } = this,
      place = this.#journey ? this.within(this.#journey.aim())[main] : this.offset[main];
    return Math.round(place / this.pageSize) || 0;
  }
  get pageCount() {
    return Math.round(this.largest[this.main] / this.pageSize) + 1 || 1;
  }
  turn(page: number, seconds = 0) {
    this.scrollTo(page * this.pageSize, seconds);
  }
  private get pageSize() {
    return this.main === 'x' ? this.node.w : this.node.h;
  }

  /** Every movement passes here. Classes may do more, and call this one. */
  setContentPosition({ x, y }: Point) {
    this.content.x = x;
    this.content.y = y;
  }
  protected shift(x: number, y: number) {
    if (!x && !y) return;
    const { content } = this,
      distance = { x, y };
    this.setContentPosition({ x: content.x - x, y: content.y + y });
    this.node.emit('scroll', distance);
    if (this.onScroll) attempt(this.onScroll, null, distance);
  }
  /** the nearest offset at which it may rest */
  protected within({ x, y }: Point): Point {
    const { largest } = this;
    return { x: Math.max(0, Math.min(x, largest.x)), y: Math.max(0, Math.min(y, largest.y)) };
  }
  /** After the content or the view has changed its size, what was in view still is. At first that is the beginning,
   *  or on a ground that moves both ways the place where it stands. */
  protected settle() {
    const { node, content } = this,
      before = this.#sizes;
    if (!this.lifecycle.loaded) return;
    if (this.axes === 'y' && node.w) content.w = node.w;
    if (this.axes === 'x' && node.h) content.h = node.h;
    if (!node.w || !node.h) return;
    const now = { view: node.inner, content: content.inner };
    this.#sizes = now;
    if (before)
      this.setContentPosition({
        x:
          content.x +
          now.view.left -
          before.view.left -
          (now.content.left - before.content.left) * content.sx,
        y: content.y + now.view.top - before.view.top - (now.content.top - before.content.top) * content.sy,
      });
    else if (this.axes !== 'xy')
      this.setContentPosition({
        x: now.view.left - now.content.left * content.sx,
        y: now.view.top - now.content.top * content.sy,
      });
    if (!this.#held && !this.#journey) {
      this.moveTo(this.offset);
      if (this.paged) this.told = this.page;
    }
    node.emit('scroll', { x: 0, y: 0 });
  }
  protected moveTo(to: Point) {
    const { x, y } = this.within(to),
      { offset } = this;
    this.shift(x - offset.x, y - offset.y);
  }

  protected go(aim: () => Point, seconds: number) {
    this.stop();
    this.#resting = false;
    if (seconds > 0) this.#journey = { from: this.offset, aim, time: 0, seconds };
    else this.arrive(aim);
  }
  /** what comes into view may change the way to the aim */
  private arrive(aim: () => Point) {
    this.#journey = null;
    for (let tries = 0; tries < 4; tries++) this.moveTo(aim());
    const { page } = this;
    if (!this.paged || page === this.told) return;
    this.told = page;
    if (this.onTurn) attempt(this.onTurn, null, page);
  }
  update(seconds: number) {
    if (this.#held) this.measure(seconds);
    else if (this.#journey) this.travelOn(this.#journey, seconds);
    else if (!this.#resting) this.glide(seconds);
  }
  private travelOn(journey: Journey, seconds: number) {
    journey.time += seconds;
    const part = easeOut(Math.min(1, journey.time / journey.seconds));
    if (part >= 1 - 1e-9) return this.arrive(journey.aim);
    const to = this.within(journey.aim()),
      { from } = journey;
    this.moveTo({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
  }

  private down(touch: Touch) {
    // a finger that stops a quick movement does not press what lies there
    if (Math.hypot(this.#speed.x, this.#speed.y) > 200) this.node.scene!.cancel();
    this.stop();
    Swipe.join(this, touch);
  }
  follows(axis: Axis) {
    const locked = axis === 'x' ? this.lockX : this.lockY;
    return this.enabled && this.axes.includes(axis) && !locked && this.largest[axis] > 0;
  }
  /** the finger begins to scroll: what it touched first gets no tap */
  hold() {
    this.#held = true;
    this.node.scene?.cancel();
  }
  drag(x: number, y: number) {
    const { offset } = this,
      end = this.within({ x: offset.x + x, y: offset.y + y });
    this.#travel.x += x;
    this.#travel.y += y;
    this.shift(reluctant(x, end.x - offset.x), reluctant(y, end.y - offset.y));
  }
  release() {
    this.#held = this.#resting = false;
    if (!this.paged) return;
    const { main } = this,
      next = Math.round((this.offset[main] + this.#speed[main] * 0.15) / this.pageSize);
    this.turn(Math.max(this.told - 1, Math.min(this.told + 1, next)), 0.25);
  }
  private measure(seconds: number) {
    for (const axis of AXES) this.#speed[axis] = (this.#speed[axis] + this.#travel[axis] / seconds) / 2;
    this.#travel = { x: 0, y: 0 };
  }
  /** runs out after the finger has gone, and comes back from beyond the ends */
  private glide(seconds: number) {
    const { offset } = this,
      rest = this.within(offset),
      way = { x: 0, y: 0 };
    this.#resting = true;
    for (const axis of AXES) {
      const beyond = offset[axis] - rest[axis];
      if (beyond) {
        way[axis] = Math.abs(beyond) < 0.5 ? -beyond : -beyond * (1 - Math.exp(-14 * seconds));
        this.#speed[axis] = 0;
      } else {
        way[axis] = this.#speed[axis] * seconds;
        this.#speed[axis] *= Math.exp(-4 * seconds);
        if (Math.abs(this.#speed[axis]) < 12) this.#speed[axis] = 0;
      }
      this.#resting &&= !way[axis];
    }
    this.shift(way.x, way.y);
  }
  /** the wheel of a mouse, or two fingers */
  protected wheel({ factor }: { factor: number }) {
    const { main } = this;
    if (main === 'x' ? this.lockX : this.lockY) return;
    if (this.paged) return this.turn(this.page - Math.sign(Math.log(factor)), 0.25);
    // turned on, it adds to the way that is left; a notch is as long as on any page
    const from = this.within(this.#journey?.aim() ?? this.offset),
      way = (-Math.log(factor) * 600) / device.scale;
    this.go(() => ({ ...from, [main]: from[main] + way }), NOTCH);
  }
}
