import { Component } from './component';
import { attempt } from './fault';
import { Press } from './press';
import { setGray } from './sprite';
import { touchOf, type Touch } from './touch';

export type Tap = (touch: Touch) => void;

/** What can be pressed. Disabled it keeps its look and lets the tap pass; gray it still works. */
export class Button extends Component {
  /** runs before the handlers of any button that is tapped: the click sound */
  static onAny: ((button: Button) => void) | null = null;
  /** whether a tap is heard now, if somebody decides that */
  static hears: ((button: Button, touch: Touch) => boolean) | null = null;
  /** the one whose handlers run */
  static acting: Button | null = null;
  /** The handlers in their order. Code may put some first or last and take them out, even while they run. */
  taps: Tap[] = [];
  private usual: Tap | null = null;
  private colourless = false;
  #yielding = new Press();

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
  get idle() {
    return !this.taps.length;
  }
  protected act(touch: Touch) {
    for (const tap of [...this.taps]) if (this.taps.includes(tap)) attempt(tap, this, touch);
  }

  private press(touch: Touch) {
    if (!this.enabled || this.idle) return;
    touch.stop();
    this.#yielding.down(this.node);
  }
  private release() {
    this.#yielding.up(this.node);
  }
  /** does what a tap on it does, whatever lies over it */
  click() {
    this.node.emit('tap', touchOf(this.node, 'tap', this.node.toScene(0, 0)));
  }
  tap(touch: Touch) {
    if (!this.enabled || this.idle) return;
    touch.stop();
    if (Button.hears?.(this, touch) === false) return;
    if (Button.onAny) attempt(Button.onAny, null, this);
    Button.acting = this;
    this.act(touch);
    Button.acting = null;
  }
}
