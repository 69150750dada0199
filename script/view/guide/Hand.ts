import { ref, Node, tween } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';

const BEAT = 0.8;

/** A hand that points at something on the map, until the player has touched it. */
export class Hand extends ResKeeper {
  private handImg = ref(Node);
  private ring = ref(Node);

  onLoad() {
    EventMgr.addEventListener(GameEvent.HIDE_HAND, () => this.node.destroy(), this);
    const { x, y } = this.handImg;
    tween(this.ring).to(BEAT, { scale: 0.8 }).to(BEAT, { scale: 1.5 }).forever();
    tween(this.handImg)
      .to(BEAT, { x, y })
      .to(BEAT, { x: x + 10, y: y - 10 })
      .forever();
  }
}
