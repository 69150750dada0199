import { Countdown, List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { vipPay } from '../../data/pay/VipPayModel';
import type { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ActivitiesGetTimePackListOkPro } from '../../proto/activities';
import { PurchasePushPaySuccessOkPro } from '../../proto/purchase';
import { UIView } from '../../screens/UIView';
import { getRewards } from '../../data/bag/goods';
import { type Offer, showOffers } from './OfferRow';

/** Packs that are offered for a day: the newest first. */
export class TimerGift extends UIView {
  private left = ref(Countdown);
  private list = ref(List);

  init() {
    const ask = () => activityTemplate().sendTimerGiftData();
    this.left.onEnd = ask;
    receive(ActivitiesGetTimePackListOkPro, this.show, this);
    receive(PurchasePushPaySuccessOkPro, ask, this);
  }
  onOpen(below: UIID | 0) {
    activityTemplate().newPackId = 0;
    activityTemplate().sendTimerGiftData();
  }

  private show({ newPack, ids, endTimes, createTimes }: ActivitiesGetTimePackListOkPro) {
    // a push tells only what is new
    if (newPack) return activityTemplate().sendTimerGiftData();
    if (!ids.length) return this.close();
    const packs = ids
      .map((id, i) => ({ id, since: createTimes[i]! }))
      .sort((one, other) => other.since - one.since);
    this.left.until = Math.min(...endTimes) * 1000;
    showOffers(
      this.list,
      packs.map(({ id }) => offerOf(id)),
    );
  }
}

function offerOf(id: number): Offer {
  const { name, desc, item_ids, item_nums, recharge_id } = ConfigHelper.getTimePackConfig(id)!,
    { price, original_price } = ConfigHelper.getRechargeConfig(recharge_id)!,
    words = desc.replace(/<[^>]*>/g, '');
  return {
    title: `<b>${name}</b>　<size=19><color=#705839>${words}</color></size>`,
    note: `原价：${original_price}元`,
    goods: getRewards(item_ids, item_nums),
    button: { text: `${price}元`, look: 'gold' },
    onTap: () => vipPay().onPushPay(recharge_id),
  };
}
