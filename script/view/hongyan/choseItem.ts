import { Node, ref } from '@engine';
import { ResKeeper } from '../../res/ResKeeper';
import { beautyItem } from './beautyItem';

/** One of those who have come to the first meeting. */
export class choseItem extends ResKeeper {
  private face = ref(beautyItem);
  private selected = ref(Node);

  /** a beauty's id */
  set data(id: number) {
    this.face.value = id;
  }
  onShowClick(isChosen: boolean) {
    this.selected.active = isChosen;
    this.node.opacity = isChosen ? 255 : 190;
  }
}
