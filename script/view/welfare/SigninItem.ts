/*
 * Draws one day's gift of the seven-day sign-in from the sign-in model. Setting `data` fills the
 * whole cell, and a tap on the button sends the claim; the cell doesn't change by itself
 * afterwards, so `data` has to be set again.
 */
import { Button, Label, Node, ref } from '@engine';
import { signin } from '../../data/activity/SigninModel';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { GridItem } from '../../ui/widgets';

/** The gift of one of the first seven days. */
export class SigninItem extends ResKeeper {
  private lbDay = ref(Label);
  private grid = ref(GridItem);
  private alreadyGet = ref(Node);
  private glow = ref(Node);
  /** the name of the gift, in the button's place */
  private good = ref(Label);
  private getBtn = ref(Button);

  /** the day, from 0 */
  set data(day: number) {
    const model = signin(),
      { id, remark, reward_item_ids, reward_item_num } = model.contentOf(day),
      isReady = model.isReady(day);
    this.lbDay.text = remark;
    this.grid.lbExtraName = this.good;
    // Only the first reward is shown, so each day must have at least one.
    this.grid.data = getRewards(reward_item_ids, reward_item_num)[0]!;
    this.good.text = this.grid.data!.base.name;
    this.alreadyGet.active = !!model.SevenLoginInfo!.receiveStatus[day];
    this.glow.active = isReady;
    // Name and button share one place, so exactly one of them is active.
    this.good.node.active = !isReady;
    this.getBtn.node.active = isReady;
    // Days count from 0 here and from 1 in the request: the first day is claimed as 1.
    this.getBtn.onTap = () => model.onReceiveSevenLogin(day + 1, id);
  }
}
