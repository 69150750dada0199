// What a player asks for is done piece by piece, so that nobody waits for all that another one has asked.

/** milliseconds of the server's time that somebody may use at once; from then on he has a quarter of it */
const AT_ONCE = 500,
  SHARE = 0.25,
  /** pieces that may wait before he has to stop asking */
  MOST_WAITING = 50;

interface Tap {
  pause(): void;
  resume(): void;
}
export class Turns {
  private waiting: (() => void)[] = [];
  private isBusy = false;
  /** what he has used beyond his share, as it was then */
  private used = 0;
  private since = performance.now();

  constructor(private readonly tap: Tap) {}

  /** does it now, or after what waits already */
  add(work: () => void) {
    this.waiting.push(work);
    if (this.waiting.length > MOST_WAITING) this.tap.pause();
    if (!this.isBusy) this.next();
  }
  clear() {
    this.waiting = [];
  }
  private next = () => {
    const work = this.waiting.shift();
    this.isBusy = !!work;
    if (!work) return this.tap.resume();
    // a machine that is busy with other things is nobody's fault
    const before = process.cpuUsage();
    work();
    const { user, system } = process.cpuUsage(before),
      present = performance.now();
    this.used = Math.max(0, this.used - SHARE * (present - this.since)) + (user + system) / 1000;
    this.since = present;
    if (this.used > AT_ONCE) setTimeout(this.next, (this.used - AT_ONCE) / SHARE);
    else setImmediate(this.next);
  };
}
