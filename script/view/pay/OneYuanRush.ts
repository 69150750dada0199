/*
 * Sells one product that unlocks gifts, and lists those gifts with their state. The window draws
 * at once from what the model holds; ask() sends a request, and the message registered in onOpen()
 * runs show() again. show() reads the model and not the message, so both paths draw alike.
 */
import { Button, Countdown, Label, List, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ActivitiesContentConfig } from '../../config/rows';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { ActId, Phrase, TaskStatus } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ActivitiesGetOneDollarContentOkPro } from '../../proto/activities';
import { leaveEnded } from '../../screens/asking';
import { tell } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { type Offer, showOffers } from './OfferRow';

/**
 * The row of the recharge config that gives the price and goods shown, and the product that is
 * paid for.
 */
const PRODUCT = 45;

/** One yuan opens a gift for every goal of the first days. */
export class OneYuanRush extends UIView {
  private left = ref(Countdown);
  private atOnce = ref(TsLayout);
  private full = ref(Label);
  private buy = ref(Button);
  private list = ref(List);

  init() {
    this.buy.onTap = () => {
      // The flag is read at the tap, so a purchase made since the last drawing is not started
      // twice.
      if (!activityTemplate().getOneRushData().buyFlag) vipPay().onPushPay(PRODUCT);
    };
    const { original_price, first_charge_item_id, first_charge_item_count } =
      ConfigHelper.getRechargeConfig(PRODUCT)!;
    this.full.text = `原价:${original_price}元`;
    this.atOnce.data = getRewards(first_charge_item_id, first_charge_item_count);
    // Runs when the countdown set in onOpen() reaches its end.
    this.left.onEnd = () => leaveEnded(this);
  }
  onOpen(below: UIID | 0) {
    receive(ActivitiesGetOneDollarContentOkPro, this.show, this);
    this.left.until = home().getActEndShowTime(ActId.oneRush) * 1000;
    this.show();
  }
  ask() {
    activityTemplate().sendOneRush();
  }

  private show() {
    const { buyFlag, contentId, status } = activityTemplate().getOneRushData();
    this.buy.node.get(Face)!.value = { text: buyFlag ? '已购买' : '1元抢购', gray: buyFlag };
    showOffers(
      this.list,
      contentId.flatMap((id, i) => {
        const content = ConfigHelper.getActivitiesContentConfig(id);
        return content ? offerOf(content, status[i]!, buyFlag) : [];
      }),
    );
  }
}

/**
 * A gift needs both a reached goal and the purchase. The button looks ready as soon as the goal is
 * reached, but the dot waits for the purchase too.
 */
function offerOf(content: ActivitiesContentConfig, status: TaskStatus, isBought: boolean): Offer {
  const { id, remark, reward_item_ids, reward_item_num } = content,
    isReady = status === TaskStatus.Completed;
  return {
    title: remark,
    goods: getRewards(reward_item_ids, reward_item_num),
    button: { text: isReady ? '领取' : '未完成', gray: !isReady, dot: isReady && isBought },
    done: status === TaskStatus.Received && '已领取',
    onTap() {
      // Reached and bought takes the gift, reached but not bought tells the player so, and an
      // unreached goal does nothing.
      if (isReady && isBought) activityTemplate().takeOneRush(id);
      else if (isReady) tell(Phrase.PackNotBought);
    },
  };
}
