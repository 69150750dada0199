import type { Node } from './node';
import type { Scene } from './scene';
export const ease = {
  linear: (t: number) => t,
  quadOut: (t: number) => t * (2 - t),
  quadIn: (t: number) => t * t,
  backOut: (t: number) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2,
  sineInOut: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
};
type Num = {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  scale?: number;
  sx?: number;
  sy?: number;
  opacity?: number;
  angle?: number;
};
type Step = { dur: number; to?: Num; ease: (t: number) => number; call?: () => void; from?: Num };
export class Tween {
  steps: Step[] = [];
  at = 0;
  i = 0;
  loop = false;
  constructor(readonly node: Node) {}
  to(dur: number, to: Num, e: keyof typeof ease = 'quadOut') {
    this.steps.push({ dur, to, ease: ease[e] });
    return this;
  }
  wait(dur: number) {
    this.steps.push({ dur, ease: ease.linear });
    return this;
  }
  call(call: () => void) {
    this.steps.push({ dur: 0, ease: ease.linear, call });
    return this;
  }
  forever() {
    this.loop = true;
    return this.start();
  }
  start() {
    this.node.scene?.tweens.push(this);
    return this;
  }
}
export const tween = (n: Node) => new Tween(n);
export function runTweens(s: Scene, dt: number) {
  if (!s.tweens.length) return;
  const running = s.tweens;
  s.tweens = [];
  const left = running.filter(t => {
    if (t.node.scene !== s) return false;
    t.at += dt;
    for (;;) {
      const st = t.steps[t.i];
      if (!st) {
        if (!t.loop) return false;
        t.i = 0;
        for (const q of t.steps) q.from = undefined;
        continue;
      }
      if (st.to && !st.from) {
        st.from = {};
        for (const k in st.to) (st.from as any)[k] = (t.node as any)[k];
      }
      const p = st.dur ? Math.min(1, t.at / st.dur) : 1;
      if (st.to)
        for (const k in st.to) {
          const a = (st.from as any)[k];
          (t.node as any)[k] = a + ((st.to as any)[k] - a) * st.ease(p);
        }
      if (p < 1) return true;
      t.at -= st.dur;
      t.i++;
      st.call?.();
    }
  }); // what a finished step has started stands in s.tweens already
  s.tweens.unshift(...left);
}
