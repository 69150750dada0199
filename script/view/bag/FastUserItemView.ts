import { Button, Label, Progress, ref, tween, type Tween } from '@engine';
import { bag } from '../../data/bag/BagModel';
import { useItem } from '../../data/bag/useItem';
import { UIID } from '../../names/UIID';
import { presently } from '../../screens/presently';
import { UIView } from '../../screens/UIView';
import { GridItem } from '../../ui/widgets';

/** seconds for which a box is offered */
const PATIENCE = 5;

/** Offers a box that has just come for use, one at a time. */
export class FastUserItemView extends UIView {
  private gridItem = ref(GridItem);
  private boxName = ref(Label);
  private use = ref(Button);
  private cross = ref(Button);
  private time = ref(Progress);
  private waning?: Tween;
  /** by their player item id */
  private boxes: number[] = [];

  init() {
    this.use.onTap = () => this.onCilckUse();
    this.cross.onTap = () => this.onCilckClose();
  }
  onOpen(_below: UIID, box: number) {
    this.boxes = [box];
    this.initialize();
  }
  onOpenAgain(box: number) {
    if (!this.boxes.includes(box)) this.boxes.push(box);
    this.initialize();
  }
  /** the others come when he has seen what was in this one */
  onClose() {
    for (const box of this.boxes) presently(UIID.UIFastUserItemView, box);
  }

  private initialize() {
    const owned = bag().getAllBagList();
    // he may have opened it himself meanwhile
    this.boxes = this.boxes.filter(id => owned.has(id));
    const box = owned.get(this.boxes[0]!);
    if (!box) return this.leave();
    this.gridItem.data = box;
    this.boxName.text = box.base.name;
    this.once(this.onCilckClose, PATIENCE);
    this.waning?.stop();
    this.time.progress = 1;
    this.waning = tween(this.time).to(PATIENCE, { progress: 0 }, 'linear').start();
  }

  private onCilckUse() {
    const box = bag().getAllBagList().get(this.boxes.shift()!);
    if (box) useItem(box, box.count);
    this.leave();
  }
  private onCilckClose() {
    this.boxes = [];
    this.leave();
  }
}
