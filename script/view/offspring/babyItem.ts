/*
 * Draws one bed from its slot, the child in it, if there is one, and whether it is chosen. Each
 * assignment sets every part anew, so a reused cell keeps nothing of the bed it showed before.
 */
import { Label, Node, ref, Sprite } from '@engine';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { lockOf, type Slot } from '../../data/offspring/slots';
import { AppConst } from '../../names/AppConst';
import { ResKeeper } from '../../res/ResKeeper';

/** A bed of the nursery, with the child that sleeps in it. */
export class babyItem extends ResKeeper {
  private icon = ref(Sprite);
  private caption = ref(Label);
  private plate = ref(Node);
  private lock = ref(Node);
  private idle = ref(Node);
  private chosen = ref(Node);

  set data({ cfg, childrenVO: child, isChosen }: { cfg: Slot; childrenVO?: ChildrenVO; isChosen: boolean }) {
    // lockOf gives the reason for a lock, so an empty result means open.
    const isOpen = !lockOf(cfg);
    this.lock.active = !isOpen;
    this.idle.active = isOpen && !child;
    this.chosen.active = isChosen;
    this.icon.frame = '';
    if (child) this.setSprite(AppConst.childrenIcon + child.picture, this.icon);
    // Grown comes before unnamed; a named, growing child has no caption, which hides the plate.
    this.caption.text = child?.isGrown ? '已成年' : child && !child.data.name ? '未赐名' : '';
    this.plate.active = !!this.caption.text;
  }
}
