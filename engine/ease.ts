const BACK = 1.70158;

/** how a change runs from 0 to 1 */
export const ease = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  sineInOut: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
  /** goes too far and returns */
  backOut: (t: number) => 1 + backIn(t - 1, -BACK),
  /** draws back first, and goes too far at the end */
  backInOut: (t: number) =>
    t < 0.5 ? backIn(2 * t, BACK * 1.525) / 2 : 1 + backIn(2 * t - 2, -BACK * 1.525) / 2,
};
const backIn = (t: number, back: number) => t * t * ((Math.abs(back) + 1) * t - back);

export type Ease = keyof typeof ease;
