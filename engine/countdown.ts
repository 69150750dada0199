import { clock } from './clock';
import { Component } from './component';
import { Label } from './label';
import { timeLeft } from './text';

/** Writes into the label of its node how much time is left. The deadline rules, not the ticks. */
export class Countdown extends Component {
  /** put before and after the time */
  before = '';
  after = '';
  format: (seconds: number) => string = timeLeft;
  /** runs when the time is up; a deadline that has passed already says nothing */
  onEnd: (() => void) | null = null;
  private deadline = 0;
  private running = false;

  onLoad() {
    this.tick();
    this.schedule(this.tick, 0.2);
  }
  /** the end, in milliseconds since 1970 */
  get until() {
    return this.deadline;
  }
  set until(moment: number) {
    this.deadline = moment;
    this.running = moment > clock.now();
    this.show();
  }
  /** seconds from now */
  get value() {
    return Math.max(0, (this.deadline - clock.now()) / 1000);
  }
  set value(seconds: number) {
    this.until = clock.now() + seconds * 1000;
  }

  private show() {
    const label = this.node?.get(Label);
    if (label) label.text = this.before + this.format(this.value) + this.after;
  }
  private tick() {
    this.show();
    if (!this.running || clock.now() < this.deadline) return;
    this.running = false;
    this.onEnd?.();
  }
}
