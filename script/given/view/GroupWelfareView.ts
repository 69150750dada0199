/*
 * Fills the screen from the player's grade and from the next level that has a promotion reward.
 * Opening it wires the salary button and runs updateInfo, which ends in showOwned to set that
 * button's state. A claim is answered with a tip.
 */
import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { claimSalary, effectsOf, hasSalary, myGrade, rewardsOf } from '../../data/player/grades';
import { player } from '../../data/player/PlayerInfoModel';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';

/** What the sect has of its level: its effects, the salary of the day, and the reward of a promotion. */
export class GroupWelfareView extends UIView {
  private lbGroupName = ref(Label);
  private lyBuff = ref(TsLayout);
  private lyDailyReward = ref(TsLayout);
  private btnGetDailyReward = ref(Button);
  private rankUp = ref(Node);
  private lyRankUpReward = ref(TsLayout);
  private maxLevel = ref(Node);

  onOpen(below: UIID | 0) {
    // If claimSalary returns nothing, no answer is awaited and no tip appears.
    this.btnGetDailyReward.onTap = () => claimSalary()?.answered(this.onClaimed, this);
    this.updateInfo();
  }
  private updateInfo() {
    const grade = myGrade(),
      next = ConfigHelper.getPlayerLevelConfig(player().getNextRankUpRewardLevel() ?? 0);
    this.lbGroupName.text = player().getCurGroupName() ?? '';
    // Exactly one of the two nodes is shown: the reward of the next promotion, or the sign that
    // there is none.
    this.maxLevel.active = !next;
    this.rankUp.active = !!next;
    if (next) this.lyRankUpReward.data = rewardsOf(next);
    // Without a grade the effects keep what they had, while the daily reward is set from undefined
    // lists.
    if (grade) this.lyBuff.data = effectsOf(grade);
    this.lyDailyReward.data = getRewards(grade?.item_ids, grade?.item_nums);
    this.showOwned();
  }
  showOwned() {
    this.btnGetDailyReward.enabled = hasSalary();
    // Being enabled and looking gray are set separately, so both must follow the same condition.
    this.btnGetDailyReward.node.get(Face)!.gray = !hasSalary();
  }
  private onClaimed() {
    TipsMgr.showTips('领取成功！');
  }
}
