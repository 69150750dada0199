import { comp, Countdown } from '@engine';
import { Text, type TextProps } from '@kit';
import { two } from '../../utils/durations';

/** The parts that a countdown shows, from days to seconds, with Chinese units or colons. */
export enum TimeStyle {
  H_M_S_C = 1,
  H_M_S_E,
  H_M_C,
  H_M_E,
  D_H_M_S_C,
  D_H_M_S_E,
  M_S_C,
  M_S_E,
  S_C,
  S_E,
  /** the seconds as a number */
  NUM,
}
const COLONS = [TimeStyle.H_M_S_E, TimeStyle.D_H_M_S_E, TimeStyle.M_S_E, TimeStyle.S_E, TimeStyle.H_M_E],
  UNITS = ['天', '小时', '分', '秒'];

/** Units are there from the largest that is not 0. Hours with minutes stay so until the last minute. */
export function coolDownText(seconds: number, style: TimeStyle) {
  if (style === TimeStyle.NUM) return String(seconds);
  const hasColons = COLONS.includes(style),
    minutes = two((seconds % 3600) / 60);
  if (seconds >= 60 && style === TimeStyle.H_M_C) return `${two(seconds / 3600)}时${minutes}分`;
  if (seconds >= 60 && style === TimeStyle.H_M_E) return `${two(seconds / 3600)}:${minutes}`;
  const parts = [two(seconds / 86400), two((seconds % 86400) / 3600), minutes, two(seconds % 60)],
    first = [86400, 3600, 60, 0].findIndex(least => seconds >= least),
    shown = parts.slice(first);
  if (!hasColons) return shown.map((part, i) => part + UNITS[first + i]).join('');
  return shown.length > 1 ? shown.join(':') : shown + 'S';
}

/** Writes the time left into the label of its node, as its style says. */
export class CoolDownTime extends Countdown {
  timeStyle = TimeStyle.D_H_M_S_C;
  format = (seconds: number) => coolDownText(Math.ceil(seconds), this.timeStyle);
  private everySecond = () => {};
  private atEnd = () => {};

  /** Both functions are called on the target; without one nobody hears of the end. */
  setTime(
    seconds: number,
    style: TimeStyle,
    target?: object,
    everySecond?: (() => void) | null,
    onEnd?: (() => void) | null,
  ) {
    this.stop();
    if (seconds <= 0) return;
    this.timeStyle = style;
    this.value = seconds;
    this.everySecond = () => everySecond?.call(target);
    this.atEnd = () => target && onEnd?.call(target);
    // the last second belongs to the end, so that it comes first
    this.schedule(this.everySecond, 1, Math.ceil(seconds) - 1);
    this.onEnd = () => {
      this.everySecond();
      this.stop(true);
    };
  }
  /** ends it, if wanted as if the time were up */
  stop(isOver = false) {
    const { atEnd } = this;
    this.unschedule(this.everySecond);
    this.atEnd = () => {};
    this.onEnd = null;
    this.value = 0;
    if (isOver) atEnd();
  }

  getTimeStye() {
    return this.timeStyle;
  }
  setTimeStyle(style: TimeStyle) {
    this.timeStyle = style;
  }
  get second() {
    return Math.ceil(this.value);
  }
  set second(seconds: number) {
    this.value = seconds;
  }
  // the parts of what is left
  getDay() {
    return Math.floor(this.second / 86400);
  }
  getHour() {
    return Math.floor((this.second % 86400) / 3600);
  }
  getMinute() {
    return Math.floor((this.second % 3600) / 60);
  }
  getSecond() {
    return this.second % 60;
  }
}

/** a text that counts down: `ref(CoolDownTime)` */
export const CoolDown = (props: TextProps) =>
  Text({ name: '(cool-down)', ...props }).with(comp(CoolDownTime));
