import { comp, Component, Label, tween } from '@engine';
import { Text, type TextProps } from '@kit';

/** in seconds */
const WAY = 0.5,
  SWELL = 0.12;

/** The number on its label runs to a new value, so that the player sees it grow. */
export class RollingNumber extends Component {
  format: (value: number) => string = String;
  private number = 0;

  /** what the label says just now */
  get shown() {
    return this.number;
  }
  set shown(number) {
    this.number = number;
    this.node.get(Label)!.text = this.format(Math.round(number));
  }
  /** takes the place of another number at once */
  set value(number: number) {
    this.node.stop();
    this.node.scale = 1;
    this.shown = number;
  }
  growTo(number: number) {
    if (number === this.number) return;
    this.node.stop();
    tween<RollingNumber>(this).to(WAY, { shown: number }).start();
    tween(this.node).to(SWELL, { scale: 1.18 }).to(WAY, { scale: 1 }).start();
  }
}
/** `ref(RollingNumber)` */
export const Rolling = ({ format, ...text }: TextProps & { format?: (value: number) => string }) =>
  Text({ text: 0, ...text }).with(comp(RollingNumber, { format }));
