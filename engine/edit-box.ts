import { ref } from './component';
import { attempt } from './fault';
import { Label } from './label';
import { observed } from './look';
import { Press } from './press';
import type { Touch } from './touch';

/** of 255: a hint is fainter than what the player has written */
const HINT = 165,
  /** seconds from one look at what has come in front to the next */
  LOOK = 0.2;

/** Text entry. The engine keeps the text; in a browser a real input lies over the node while the player writes. */
export class EditBox extends observed({ text: '' }) {
  /** shown while there is no text */
  hint = '';
  /** the longest text, in UTF-16 units; 0 is no limit */
  max = 12;
  /** more than one makes room for line breaks */
  lines = 1;
  /** asks phones for a keyboard of digits */
  numeric = false;
  /** shows dots in place of the text */
  secret = false;
  label = ref(Label);
  /** runs for every change that the player makes */
  onChange: ((text: string, box: EditBox) => void) | null = null;
  /** runs when the player has finished */
  onDone: ((text: string, box: EditBox) => void) | null = null;
  /** Runs when he presses Enter, where words go off one after the other: he goes on writing. */
  onSend: (() => void) | null = null;

  #yielding = new Press();
  #end = () => {};

  onInit() {
    this.node
      .on('down', this.press, this)
      .on('up', this.release, this)
      .on('cancel', this.release, this)
      .on('tap', this.open, this);
  }
  onLoad() {
    this.changed();
  }
  /** nobody writes on a screen that has gone */
  onDisable() {
    this.#end();
  }
  changed() {
    if (!(this.label instanceof Label)) return;
    this.label.text = (this.secret ? '●'.repeat(this.text.length) : this.text) || this.hint;
    this.label.node.opacity = this.text ? 255 : HINT;
  }
  set value(text: string) {
    this.text = text;
  }
  /** For words that are still on their way: writes them down, unless the player has written others by then. */
  later() {
    const { text } = this;
    return (words: string) => {
      if (this.text === text) this.text = words;
    };
  }
  /** what the player has written so far */
  type(text: string) {
    const fits = this.max ? text.slice(0, this.max).replace(/[\ud800-\udbff]$/, '') : text;
    if (fits === this.text) return;
    this.text = fits;
    if (this.onChange) attempt(this.onChange, null, fits, this);
  }
  /** the player has written this and finished */
  enter(text: string) {
    this.unschedule(this.look);
    this.type(text);
    this.onDone?.(this.text, this);
  }
  private press(touch: Touch) {
    if (!this.enabled) return;
    touch.stop();
    this.#yielding.down(this.node);
  }
  private release() {
    this.#yielding.up(this.node);
  }
  private open(touch: Touch) {
    if (!this.enabled) return;
    touch.stop();
    this.#end = this.node.scene!.edit(this);
    this.schedule(this.look, LOOK);
  }
  /** nobody writes through a window that has opened over it */
  private look() {
    const { node } = this,
      { w, h, ax, ay } = node,
      front = node.scene!.pick(...node.toScene(w * (0.5 - ax), h * (0.5 - ay)));
    if (!front?.within(node)) this.#end();
  }
}
