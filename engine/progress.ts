import { Component, ref } from './component';
import { Label } from './label';
import { Press } from './press';
import { share, Sprite } from './sprite';
import { amount } from './text';
import type { Touch } from './touch';

/** A bar that is full to a share from 0 to 1. Given as [done, total] the numbers stand on it too. It isn't seen before it has
 *  been told anything. */
export class Progress extends Component {
  fill = ref(Sprite);
  text = ref(Label, true);
  private isTold = false;

  onInit() {
    this.node.veiled = !this.isTold;
  }
  /** the share, for tweens */
  get progress() {
    return this.fill.fill;
  }
  set progress(part: number) {
    this.fill.fill = part;
    this.isTold = true;
    this.node.veiled = false;
  }
  set value(value: number | readonly [done: number, total: number]) {
    if (typeof value === 'number') this.progress = value;
    else {
      this.progress = value[0] / value[1];
      if (this.text) this.text.text = `${amount(value[0])}/${amount(value[1])}`;
    }
  }
}

/** A knob on a line, from 0 to 1. */
export class Slider extends Component {
  fill = ref(Sprite, true);
  knob = ref(Sprite);
  /** runs for every move of the finger, never for code */
  onChange: ((value: number, slider: Slider) => void) | null = null;
  private part = 0;
  #yielding = new Press();

  onInit() {
    this.node
      .on('down', this.grip, this)
      .on('move', this.drag, this)
      .on('up', this.release, this)
      .on('cancel', this.release, this)
      .on('resize', this.place, this);
  }
  onLoad() {
    this.place();
  }
  get value() {
    return this.part;
  }
  set value(part: number) {
    this.part = share(part);
    this.place();
  }
  /** the way of the knob's middle */
  private get way() {
    return this.node.w - this.knob.node.w * 0.72;
  }
  private place() {
    if (!(this.knob instanceof Sprite)) return; // not bound yet
    if (this.fill) this.fill.fill = this.part;
    this.knob.node.x = (this.part - 0.5) * this.way;
  }
  private grip(touch: Touch) {
    if (this.enabled) this.#yielding.down(this.knob.node);
    this.drag(touch);
  }
  private release() {
    this.#yielding.up(this.knob.node);
  }
  private drag(touch: Touch) {
    if (!this.enabled) return;
    touch.stop();
    const [x] = this.node.toLocal(touch.x, touch.y);
    this.value = (x - this.node.w * (0.5 - this.node.ax)) / this.way + 0.5;
    this.onChange?.(this.part, this);
  }
}
