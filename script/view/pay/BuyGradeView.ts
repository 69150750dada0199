/*
 * Lets a stepper choose how many levels to buy. Each change runs show(), which gets the price and
 * goods for that many levels from the model and refills the texts, the rewards and the button.
 * Buying sends the count through the model and closes the dialog.
 */
import { Button, Countdown, Label, ref } from '@engine';
import { Face, Stepper } from '@kit';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { marchingOrder } from '../../data/pay/MarchingOrderModel';
import { CCYID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** Levels of the battle pass for jade. */
export class BuyGradeView extends UIView {
  private title = ref(Label);
  private line = ref(Label);
  private goods = ref(TsLayout);
  private count = ref(Stepper);
  private left = ref(Countdown);
  private buy = ref(Button);

  onOpen(below: UIID | 0) {
    // The end time is in seconds, the countdown wants milliseconds.
    this.left.until = home().getActEndTime(marchingOrder().activityId) * 1000;
    const { topLevel, pass } = marchingOrder();
    // Only the levels still missing can be bought: at level 47 of 50 the stepper ends at 3.
    this.count.max = topLevel - pass.level;
    this.count.value = 1;
    this.count.onChange = () => this.show();
    // Input that makes no sense falls back to one level, and the price and goods are redrawn to
    // match.
    this.count.onNonsense = () => {
      this.count.value = 1;
      this.show();
    };
    this.buy.onTap = () => this.onBuyGrade();
    this.show();
  }
  private show() {
    const count = this.count.value,
      { price, ids, nums } = marchingOrder().purchaseOf(count);
    this.title.text = `购买${count}级可获得以下奖励`;
    this.line.text = `购买等级+${count}级，可提升至${marchingOrder().pass.level + count}级`;
    this.goods.data = getRewards(ids, nums);
    this.buy.node.get(Face)!.value = { text: '购买', price };
  }
  private onBuyGrade() {
    const count = this.count.value;
    if (!hasGood(CCYID.JADE, marchingOrder().purchaseOf(count).price)) return;
    marchingOrder().BuyBattlePassLevel(count);
    this.close();
  }
}
