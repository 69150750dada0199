/*
 * Fills one row of the tower's reward list from a step and its claim state in the model, and
 * claims that same step on a tap. The row doesn't redraw itself after a claim: onTaken runs on the
 * answer and leaves that to its owner.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import type { TaskRewardConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { TsLayout } from '../../ui/TsLayout';
import { claimFace } from '../welfare/claimFace';

/** What a climber gets for so many floors. */
export class passBeheadingProgressRewardItem extends ResKeeper {
  private rewards = ref(TsLayout);
  private floors = ref(Label);
  private btn = ref(Button);
  onTaken = () => {};
  private step!: TaskRewardConfig;

  onLoad() {
    this.btn.onTap = () => this.onReceive();
  }
  set data(step: TaskRewardConfig) {
    this.step = step;
    this.rewards.data = getRewards(step.item_ids, step.item_nums);
    this.floors.text = `${step.score}`;
    this.btn.node.get(Face)!.value = claimFace(tower().isClaimed(step), tower().isClaimable(step));
  }
  private onReceive() {
    // The model is asked again at the tap, as its state may have changed since the row was drawn.
    if (tower().isClaimable(this.step)) tower().claim(this.step)?.answered(this.onTaken, this);
    else TipsMgr.showTips(tower().isClaimed(this.step) ? '已领取' : '条件未达成');
  }
}
