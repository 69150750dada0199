import { Button, ref } from '@engine';
import { UILayer } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { presently, type SelfOpening } from '../../screens/presently';
import { UIView } from '../../screens/UIView';

/** Presents those who have just come to the player, by the ids of their goods: each tap leads to the next. */
export abstract class Newcomers extends UIView {
  protected skip = ref(Button, true);
  private others: number[] = [];

  init() {
    this.node.on('tap', this.next, this);
    if (this.skip) this.skip.onTap = () => this.skipAll();
  }
  onOpen(below: UIID | 0, id: number) {
    this.node.z = UILayer.Tips;
    this.others = [id];
    this.next();
  }
  onOpenAgain(id: number) {
    this.others.push(id);
    this.tellOfOthers(true);
  }
  /** whoever has not been seen comes again */
  onClose() {
    for (const id of this.others) presently(this.UIid as SelfOpening, id);
  }

  protected abstract present(id: number): void;
  protected tellOfOthers(areThere: boolean) {
    if (this.skip) this.skip.node.active = areThere;
  }
  protected next() {
    const id = this.others.shift();
    if (!id) return this.leave();
    this.tellOfOthers(this.others.length > 0);
    this.present(id);
  }
  goBack() {
    this.skipAll();
  }
  private skipAll() {
    this.others = [];
    this.leave();
  }
}
