import { Node, Progress, ref, tween } from '@engine';
import { effect, play } from '@kit';
import { jumpInTurn } from '../../effect/words';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** seconds until the bar is full, and until the screen closes */
const FULL = 1.5,
  END = 1.7;

/** A short wait before something begins; that is run when the screen closes, however it closes. */
export class LoadingView extends UIView {
  private bar = ref(Progress);
  private runner = ref(Node);
  private wordNodes = ref(Node);
  private begin?: () => void;

  onLoad() {
    jumpInTurn(this.wordNodes);
    play(this.runner, effect('run'));
  }
  onOpen(_below: UIID | 0, begin?: () => void) {
    this.begin = begin;
    tween(this.bar).to(FULL, { progress: 1 }, 'linear').start();
    tween(this.runner).by(FULL, { x: this.bar.node.w }, 'linear').start();
    this.once(this.leave, END);
  }
  onClose() {
    this.begin?.();
  }
}
