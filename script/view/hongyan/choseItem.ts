import { Button, Node, ref } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { beautyItem } from './beautyItem';

/** One of those who have come to the first meeting. */
export class choseItem extends ResKeeper {
  private face = ref(beautyItem);
  private selected = ref(Node);

  /** a beauty, and her place among them */
  set data([id, place]: [id: number, place: number]) {
    this.face.value = id;
    this.face.node.get(Button)!.onTap = () => EventMgr.raiseEvent(GameEvent.CHOSE_PARTNER, place);
  }
  onShowClick(isChosen: boolean) {
    this.selected.active = isChosen;
    this.node.opacity = isChosen ? 255 : 190;
  }
}
