import { Component } from './component';
import { attempt } from './fault';
import { setGray } from './sprite';
import type { Touch } from './touch';

export type Tap = (touch: Touch) => void;

/** What can be pressed. Disabled it keeps its look and lets the tap pass; gray it still works. */
export class Button extends Component {
  /** runs before the handlers of any button that is tapped: the click sound */
  static onAny: ((button: Button) => void) | null = null;
  /** The handlers in their order. Code may put some first or last and take them out, even while they run. */
  taps: Tap[] = [];
  private usual: Tap | null = null;
  private colourless = false;
  private pressed: { before: number[]; now: number[] } | null = null;

  /** the handler that most buttons have; the others keep their places around it */
  get onTap() {
    return this.usual;
  }
  set onTap(tap: Tap | null) {
    const place = this.taps.indexOf(this.usual!),
      now = tap ? [tap] : [];
    if (place < 0) this.taps.push(...now);
    else this.taps.splice(place, 1, ...now);
    this.usual = tap;
  }
  get gray() {
    return this.colourless;
  }
  set gray(gray: boolean) {
    this.colourless = gray;
    setGray(this.node, gray);
  }

  onInit() {
    this.node
      .on('down', this.press, this)
      .on('up', this.release, this)
      .on('cancel', this.release, this)
      .on('tap', this.tap, this);
  }
  onDisable() {
    this.release();
  }
  /** a button that does nothing leaves its touches to what lies around */
  protected get idle() {
    return !this.taps.length;
  }
  /** what a tap does */
  protected act(touch: Touch) {
    for (const tap of [...this.taps]) if (this.taps.includes(tap)) attempt(tap, this, touch);
  }

  private press(touch: Touch) {
    if (!this.enabled || this.idle) return;
    touch.stop();
    this.release();
    const { node } = this,
      less = 1 - Math.min(0.06, 10 / (node.w || 1)),
      before = [node.sx, node.sy];
    [node.sx, node.sy] = before.map(scale => scale * less) as [number, number];
    this.pressed = { before, now: [node.sx, node.sy] };
  }
  /** a scale that code has set meanwhile stays */
  private release() {
    const { node, pressed } = this;
    this.pressed = null;
    if (pressed && node.sx === pressed.now[0] && node.sy === pressed.now[1])
      [node.sx, node.sy] = pressed.before as [number, number];
  }
  private tap(touch: Touch) {
    if (!this.enabled || this.idle) return;
    touch.stop();
    if (Button.onAny) attempt(Button.onAny, null, this);
    this.act(touch);
  }
}
