import type { Request } from './Request';

/**
 * Taps that come faster than the server answers. The first goes out at once; those that come before its answer go out
 * together when it is there, or one by one where a request is good for one only.
 */
export class Taps {
  private queued = 0;
  private sent = 0;
  private request?: Request;

  constructor(
    /** sends so many of them; when it sends nothing, the others are forgotten */
    private readonly act: (taps: number) => Request | undefined,
    private readonly most = Infinity,
  ) {}

  /** those that the server has not answered yet */
  get waiting() {
    return this.queued + (this.isSending ? this.sent : 0);
  }
  private get isSending() {
    return this.request?.isOver === false;
  }

  add(taps = 1) {
    this.queued += taps;
    this.go();
  }
  private go() {
    if (!this.queued || this.isSending) return;
    this.sent = Math.min(this.queued, this.most);
    this.queued -= this.sent;
    this.request = this.act(this.sent)
      ?.answered(() => this.go())
      .failed(() => this.forget());
    if (!this.request) this.forget();
  }
  forget() {
    this.queued = 0;
  }
}
