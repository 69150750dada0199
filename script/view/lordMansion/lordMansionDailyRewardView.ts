/*
 * Lists the salary and lets the player claim it. The opener works out the rewards and passes them
 * in; whether they are still to be had is asked of the grades, once for the button's look and
 * again at the tap.
 */
import { Button, ref } from '@engine';
import { Face } from '@kit';
import type { Reward } from '../../data/bag/goods';
import { claimSalary, hasSalary } from '../../data/player/grades';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';

/** What the player's grade pays him today. */
export class lordMansionDailyRewardView extends UIView {
  private goods = ref(TsLayout);
  private receiveBtn = ref(Button);

  onOpen(below: UIID | 0, rewards: Reward[]) {
    this.goods.data = rewards;
    this.receiveBtn.onTap = () => this.onBtnDailyTax();
    this.showOwned();
  }
  showOwned() {
    const isOpen = hasSalary();
    this.receiveBtn.node.get(Face)!.value = { text: isOpen ? '领取' : '已领取', gray: !isOpen };
  }
  private onBtnDailyTax() {
    if (hasSalary()) claimSalary();
    else TipsMgr.showTips('今日已领取');
    // The view closes whether the salary was claimed or had been taken before.
    this.close();
  }
}
