import { Button, type Touch } from '@engine';

/** seconds until a held button taps again */
const FIRST = 0.4;

/** A button that goes on tapping while it is held, until something comes over it. */
export class HoldButton extends Button {
  /** then from one tap to the next */
  next = 0.08;
  private held: Touch | null = null;
  private count = 0;

  onInit() {
    super.onInit();
    this.node.on('down', this.hold, this).on('up', this.let, this).on('cancel', this.let, this);
  }
  private hold(touch: Touch) {
    this.held = touch;
    this.count = 0;
    if (this.enabled) this.schedule(this.again, this.next, Infinity, FIRST);
  }
  private again() {
    const { x, y } = this.held!;
    if (!this.node.scene!.pick(x, y)?.within(this.node)) return this.let();
    this.count++;
    super.act(this.held!);
  }
  let() {
    this.unschedule(this.again);
  }
  /** letting go after some taps is no further one */
  protected act(touch: Touch) {
    if (!this.count) super.act(touch);
  }
}
