/*
 * Offers the premium track and sums up its rewards from the data that the marching order model
 * holds. It is drawn from that data on opening and once more when the server answers ask. A tap
 * starts the payment, and the message that a purchase came through closes the view.
 */
import { Button, Countdown, Label, ref } from '@engine';
import { Face } from '@kit';
import { addUp, getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { marchingOrder } from '../../data/pay/MarchingOrderModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { PASS_GIFT } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { PurchasePayReceiveOkPro } from '../../proto/purchase';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** The premium track of the battle pass, and what it brings in the end. */
export class RapidMarchView extends UIView {
  private heading = ref(Label);
  private atOnce = ref(TsLayout);
  private gift = ref(Label);
  private all = ref(TsLayout);
  private left = ref(Countdown);
  private buy = ref(Button);

  onOpen(below: UIID | 0) {
    // The end time is in seconds, while until takes milliseconds.
    this.left.until = home().getActEndTime(marchingOrder().activityId) * 1000;
    receive(PurchasePayReceiveOkPro, () => this.close(), this);
    this.show();
  }
  ask() {
    marchingOrder().GetMarchingOrder()?.answered(this.show, this);
  }
  private show() {
    // The product must be in the model before this runs. Levels are given only as far as the track
    // goes: 3 below the top, a larger PASS_GIFT shrinks to 3, and at the top nothing is left.
    const { product, isPremium, levels, topLevel, pass } = marchingOrder(),
      { id, price, first_charge_item_id, first_charge_item_count } = product!,
      gifted = Math.min(PASS_GIFT, topLevel - pass.level);
    this.heading.text = `${price}元购买豪华奖励`;
    this.atOnce.data = getRewards(first_charge_item_id, first_charge_item_count);
    // Gathers the second reward of every level, reached or not, and lets addUp combine them.
    this.all.data = addUp(levels.flatMap(({ row }) => getRewards(row.reward2_ids, row.reward2_nums)));
    // Hides the whole block around the label when no level can be gained.
    this.gift.node.parent!.active = gifted > 0;
    this.gift.text = `解锁${gifted}级升级经验包（价值${marchingOrder().purchaseOf(gifted).price} 元宝）`;
    this.buy.enabled = !isPremium;
    this.buy.node.get(Face)!.value = { text: isPremium ? '已购买' : `${price}元`, gray: isPremium };
    this.buy.onTap = () => vipPay().onPushPay(id);
  }
}
