import { clock } from './clock';
import { Component } from './component';
import { Label } from './label';
import { timeLeft } from './text';

/** `onEnd` runs again after so many milliseconds, and ever more seldom: after this share of the time since the deadline */
const AGAIN = 3000,
  SELDOM = 0.2;

/** Writes into the label of its node how much time is left. The deadline rules, not the ticks. Before there is one it says
 *  nothing. */
export class Countdown extends Component {
  /** put before and after the time */
  before = '';
  after = '';
  format: (seconds: number) => string = timeLeft;
  /** Runs when the time is up, however late one looks, and again until there is another deadline: who is asked for it may not
   *  think yet that it has come, since his clock may be minutes behind. */
  onEnd: (() => void) | null = null;
  private deadline = 0;
  private isTold = false;
  /** when `onEnd` runs */
  private due = Infinity;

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
    this.isTold = true;
    this.due = moment > clock.now() ? moment : this.next();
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
    if (label) label.text = this.isTold ? this.before + this.format(this.value) + this.after : '';
  }
  private tick() {
    this.show();
    if (clock.now() < this.due) return;
    this.due = this.next();
    this.onEnd?.();
  }
  private next() {
    const now = clock.now();
    return now + Math.max(AGAIN, SELDOM * (now - this.deadline));
  }
}
