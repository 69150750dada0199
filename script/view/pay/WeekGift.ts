/*
 * Lists the packs of one activity with the number of purchases left for them. `setInfo` has to run
 * before `ask`, because it stores the activity id that the end time and the request are looked up
 * by. The answer is matched with the gift table and turned into offers; a free pack is claimed
 * through the activity model, a paid one goes to the payment of the VIP model.
 */
import { Countdown, Label, List, ref, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ActivitiesConfig, RechargeGiftConfig } from '../../config/rows';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { AppConst } from '../../names/AppConst';
import { ActId } from '../../names/enums';
import type { ActivitiesGetRoundPackListOkPro } from '../../proto/activities';
import { ResKeeper } from '../../res/ResKeeper';
import { type Offer, showOffers } from './OfferRow';

/** Packs that are sold so often in a week, or in a month: the activity says which. */
export class WeekGift extends ResKeeper {
  private view = ref(Sprite);
  private title = ref(Label);
  private left = ref(Countdown);
  private list = ref(List);
  private activityId = 0;

  setInfo({ id, title }: ActivitiesConfig) {
    this.activityId = id;
    this.title.text = title;
    this.setSprite(AppConst.activityPath + (id === ActId.MonthGift ? 'mylb1' : 'mzlb1'), this.view);
  }
  ask() {
    // The end time comes in seconds and the countdown takes milliseconds.
    this.left.until = home().getActEndShowTime(this.activityId) * 1000;
    activityTemplate().sendWeekGiftData(this.activityId)?.answered(this.show, this);
  }
  private show({ activityId, packIds, restNums }: ActivitiesGetRoundPackListOkPro) {
    // Claiming asks again once it is answered, so the counts and the sold-out marks come from the
    // server and are not reckoned here.
    const take = (id: number) => activityTemplate().buyWeekGift(activityId, id)?.answered(this.ask, this),
      packs = packIds.flatMap((id, i) => {
        // A pack id without a row is dropped. Its count is picked by the index in the answer
        // before that, so the packs that follow keep their own counts.
        const pack = ConfigHelper.getRechargeGiftConfig(id);
        return pack ? { pack, rest: restNums[i]! } : [];
      });
    showOffers(
      this.list,
      packs.map(({ pack, rest }) => offerOf(pack, rest, () => take(pack.id))),
    );
  }
}

function offerOf(
  { recharge_id, item_id, item_num }: RechargeGiftConfig,
  rest: number,
  take: () => void,
): Offer {
  // No recharge row means a free pack: it gets the free title, a dot and no price note. A count of
  // 0 marks either kind as sold out.
  const product = ConfigHelper.getRechargeConfig(recharge_id),
    small = (words: string) => `<size=20><color=#705839>${words}</color></size>`;
  return {
    title: product
      ? `${product.name}　${small(`单笔充值${product.price}元（限购${rest}次）`)}`
      : `免费礼包${small(`（限购${rest}次）`)}`,
    note: product && `原价：${product.original_price}元`,
    goods: getRewards(item_id, item_num),
    button: product ? { text: `${product.price}元`, look: 'gold' } : { text: '免费', dot: true },
    done: !rest && '售罄',
    // A paid pack never reaches `take`, so the list is not asked for again from this tap.
    onTap: () => (product ? vipPay().onPushPay(recharge_id) : take()),
  };
}
