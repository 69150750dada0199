import { clock } from './clock';
import { Component } from './component';
import { Label } from './label';
import { timeLeft } from './text';

/** in milliseconds */
const AGAIN = 3000,
  LONG_AGO = 60_000;

/** Writes into the label of its node how much time is left. The deadline rules, not the ticks. */
export class Countdown extends Component {
  /** put before and after the time */
  before = '';
  after = '';
  format: (seconds: number) => string = timeLeft;
  /** Runs when the time is up, and again every few seconds until there is another deadline: who is asked for it may not think
   *  yet that it has come. One that has passed long ago says nothing. */
  onEnd: (() => void) | null = null;
  private deadline = 0;
  /** when `onEnd` runs */
  private due = 0;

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
    this.due = moment > clock.now() ? moment : clock.now() + AGAIN;
    this.show();
  }
  /** seconds from now */
  get value() {
    return Math.max(0, (this.deadline - clock.now()) / 1000);
  }
  set value(seconds: number) {
    this.until = seconds > 0 ? clock.now() + seconds * 1000 : 0;
  }

  private show() {
    const label = this.node?.get(Label);
    if (label) label.text = this.before + this.format(this.value) + this.after;
  }
  private tick() {
    this.show();
    const now = clock.now();
    if (now < this.due || now - this.deadline > LONG_AGO) return;
    this.due = now + AGAIN;
    this.onEnd?.();
  }
}
