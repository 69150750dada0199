import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import { signin } from '../../data/activity/SigninModel';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem } from '../../ui/widgets';
import { claimFace } from './claimFace';

/** The gift of one of the first seven days. */
export class SigninItem extends ResKeeper {
  private lbDay = ref(Label);
  private grid = ref(GridItem);
  private alreadyGet = ref(Node);
  private glow = ref(Node);
  private getBtn = ref(Button);

  /** the day, from 0 */
  set data(day: number) {
    const model = signin(),
      { id, remark, reward_item_ids, reward_item_num } = model.contentOf(day),
      isReady = model.isReady(day),
      isTaken = !!model.SevenLoginInfo!.receiveStatus[day];
    this.lbDay.text = remark;
    this.grid.data = getRewards(reward_item_ids, reward_item_num)[0];
    this.alreadyGet.active = isTaken;
    this.glow.active = isReady;
    this.getBtn.node.get(Face)!.value = claimFace(isTaken, isReady);
    this.getBtn.onTap = () => {
      if (isReady) model.onReceiveSevenLogin(day + 1, id);
      else TipsMgr.showTips(isTaken ? '已领取' : `第${day + 1}次登录时可领取`);
    };
  }
}
