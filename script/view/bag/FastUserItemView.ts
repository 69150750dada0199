import { Button, Label, Progress, ref, tween, type Tween } from '@engine';
import { EventMgr } from '../../common/EventMgr';
import { bag } from '../../data/bag/BagModel';
import { useItem } from '../../data/bag/useItem';
import { AppConst } from '../../misc/AppConst';
import { GameEvent } from '../../misc/EventConst';
import type { UIID } from '../../misc/UIID';
import { UIView } from '../../ui/UIView';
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

  onOpen(_below: UIID) {
    this.use.onTap = () => this.onCilckUse();
    this.cross.onTap = () => this.onCilckClose();
    EventMgr.addEventListener(GameEvent.ACQUIRE_BOX, this.initialize, this);
    this.initialize();
  }
  private get box() {
    return bag().getAllBagList().get(AppConst.latestBoxId[0]!);
  }
  private initialize() {
    const { box } = this;
    if (box) {
      this.gridItem.data = box;
      this.boxName.text = box.base.name;
    }
    this.once(this.onCilckClose, PATIENCE);
    this.waning?.stop();
    this.time.progress = 1;
    this.waning = tween(this.time).to(PATIENCE, { progress: 0 }, 'linear').start();
  }

  /** the other boxes come again with the next one */
  private onCilckUse() {
    const { box } = this;
    if (box) {
      useItem(box, box.count);
      AppConst.latestBoxId.shift();
    }
    this.leave();
  }
  private onCilckClose() {
    AppConst.latestBoxId = [];
    this.leave();
  }
}
