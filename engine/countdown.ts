import { clock } from './clock';
import { Component } from './component';
import { Label } from './label';
import { timeLeft } from './text';

/** milliseconds after which `onEnd` runs again, and how often that is worth it */
const AGAIN = 3000,
  TRIES = 20;

/** Writes into the label of its node how much time is left. The deadline rules, not the ticks. Before there is one it says
 *  nothing. */
export class Countdown extends Component {
  /** put before and after the time */
  before = '';
  after = '';
  format: (seconds: number) => string = timeLeft;
  /** Runs when the time is up, however late one looks, and again every few seconds until there is another deadline: who is
   *  asked for it may not think yet that it has come. One that had passed long before it was set says nothing. */
  onEnd: (() => void) | null = null;
  private deadline = 0;
  private isTold = false;
  /** when `onEnd` runs, and how often it still may */
  private due = 0;
  private tries = 0;

  onLoad() {
    this.tick();
    this.schedule(this.tick, 0.2);
  }
  /** the end, in milliseconds since 1970 */
  get until() {
    return this.deadline;
  }
  set until(moment: number) {
    const now = clock.now();
    this.deadline = moment;
    this.isTold = true;
    this.due = moment > now ? moment : now + AGAIN;
    this.tries = now - moment < TRIES * AGAIN ? TRIES : 0;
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
    const now = clock.now();
    if (!this.tries || now < this.due) return;
    this.tries--;
    this.due = now + AGAIN;
    this.onEnd?.();
  }
}
