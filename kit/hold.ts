import { Button, type Touch } from '@engine';

/** seconds until a held button taps again, then from one tap to the next */
const FIRST = 0.4,
  NEXT = 0.08;

/** A button that goes on tapping while it is held. */
export class HoldButton extends Button {
  private held: Touch | null = null;
  private count = 0;

  onInit() {
    super.onInit();
    this.node.on('down', this.hold, this).on('up', this.let, this).on('cancel', this.let, this);
  }
  private hold(touch: Touch) {
    this.held = touch;
    this.count = 0;
    if (this.enabled) this.schedule(this.again, NEXT, Infinity, FIRST);
  }
  private again() {
    this.count++;
    super.act(this.held!);
  }
  private let() {
    this.unschedule(this.again);
  }
  /** letting go after some taps is no further one */
  protected act(touch: Touch) {
    if (!this.count) super.act(touch);
  }
}
