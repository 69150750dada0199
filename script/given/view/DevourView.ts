import { Node, ref, tween } from '@engine';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** Something great rises out of the sea, past a small fish. */
export class DevourView extends UIView {
  private monster = ref(Node);

  onOpen(below: UIID | 0) {
    tween(this.monster).to(10, { y: 500 }).start();
  }
}
