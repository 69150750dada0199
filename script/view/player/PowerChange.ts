import { Label, ref, tween } from '@engine';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

const RISE = '#89ff3e',
  FALL = '#f64260',
  /** seconds for which it is seen */
  LIFE = 0.8;

/** A flash of how much the player's combat power has changed. */
export class PowerChange extends UIView {
  private word = ref(Label);
  private change = 0;

  onOpen(below: UIID | 0, change: number) {
    this.show(change);
  }
  /** more of it while it is seen */
  onOpenAgain(change: number) {
    this.show(this.change + change);
  }
  private show(change: number) {
    this.change = change;
    this.word.text = (change > 0 ? '+' : '') + change;
    this.word.accent = change > 0 ? RISE : FALL;
    const panel = this.word.node.parent!;
    panel.scale = 0.6;
    tween(panel).to(0.2, { scale: 1 }, 'backOut').start();
    this.once(this.leave, LIFE);
  }
}
