/*
 * Draws one reward row with its goods and the damage it asks for, and puts it in one of three
 * states. The list's owner calls show() and sets onClaim.
 */
import { Button, Label, Node, ref } from '@engine';
import type { TaskRewardConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';
import { currencyConvert } from '../../utils/format';

/** What so much damage brings: taken, still out of reach, or there to be taken. */
export class cumulativeDamageItem extends ResKeeper {
  private reward = ref(TsLayout);
  private zsh = ref(Label);
  private ylq = ref(Node);
  private wdc = ref(Node);
  private lqBtn = ref(Button);
  onClaim = () => {};

  onLoad() {
    // onClaim is looked up at the tap, so the owner can replace it whenever the row gets another
    // prize.
    this.lqBtn.onTap = () => this.onClaim();
  }
  show({ score, item_ids, item_nums }: TaskRewardConfig, isTaken: boolean, damage: number) {
    const isReached = score <= damage;
    this.reward.data = getRewards(item_ids, item_nums);
    this.zsh.text = `总伤害${currencyConvert(score)}`;
    this.ylq.active = isTaken;
    // Just one of the three nodes is active, and taken outweighs the rest. With a score of 1000,
    // untaken, 800 damage shows wdc and 1000 shows the button.
    this.wdc.active = !isTaken && !isReached;
    this.lqBtn.node.active = !isTaken && isReached;
  }
}
