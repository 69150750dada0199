import { Node, ref, tween } from '@engine';
import { jumpInTurn } from '../../effect/words';
import { UIView } from '../../screens/UIView';

/** seconds in which the circle turns once */
const TURN = 2;

/** Covers everything until the connection to the game server stands again. */
export class Await extends UIView {
  private spProgress = ref(Node);
  private wordNodes = ref(Node);

  onLoad() {
    tween(this.spProgress).by(TURN, { angle: 360 }, 'linear').forever();
    jumpInTurn(this.wordNodes);
  }
}
