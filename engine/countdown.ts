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
  onEnd: (() => void) | null = null;
  /** the end in milliseconds since 1970; 0 counts nothing */
  private deadline = 0;

  onLoad() {
    this.show();
    this.schedule(this.show, 0.2);
  }
  get until() {
    return this.deadline;
  }
  set until(moment: number) {
    this.deadline = moment;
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
    if (!this.deadline || clock.now() < this.deadline || !this.lifecycle.loaded) return;
    this.deadline = 0;
    this.onEnd?.();
  }
}
