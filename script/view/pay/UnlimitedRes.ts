/*
 * Sells two daily gifts, singly or together at a discount, and hands out the day's share of those
 * already bought. The rows are first drawn as if nothing were bought and are veiled until the
 * server answers; show then fills in the real state. Taking a gift asks the server again, so the
 * buttons follow its word. Whether the discount is visible also decides if a single purchase is
 * questioned first.
 */
import { Countdown, Node, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { vipPay } from '../../data/pay/VipPayModel';
import { Phrase } from '../../names/enums';
import type { ActivitiesGetUnlimitedOkPro } from '../../proto/activities';
import { ask, phrase, tell } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { type Offer, OfferRow } from './OfferRow';

/**
 * A tier has two ids from two tables: product is looked up among the recharges and paid for, gift
 * is looked up among the recharge gifts and claimed.
 */
interface Tier {
  product: number;
  gift: number;
  /** the words that describe it */
  text: Phrase;
}
/**
 * The numbers overlap: 47 is the first tier's gift and also the second tier's product, so the two
 * must not be mixed up.
 */
const FIRST: Tier = { product: 46, gift: 47, text: Phrase.FirstDailyGift },
  SECOND: Tier = { product: 47, gift: 48, text: Phrase.SecondDailyGift },
  TOGETHER = 48;
const productOf = (id: number) => ConfigHelper.getRechargeConfig(id)!;

/** Two gifts that come each day once they are bought; for a while both together are cheaper. */
export class UnlimitedRes extends UIView {
  private first = ref(OfferRow);
  private second = ref(OfferRow);
  private discount = ref(Node);
  private together = ref(OfferRow);
  private left = ref(Countdown);

  init() {
    // This also stops the question in buy, which goes by whether the discount is active.
    this.left.onEnd = () => (this.discount.active = false);
    this.showTiers();
  }
  ask() {
    const answer = activityTemplate().sendUnlimitedRes()?.answered(this.show, this);
    // The rows from init would otherwise offer for sale what the player may already own.
    this.veilUntil(answer, this.first.side, this.second.side, this.discount);
  }
  private show({ buyFlag, rechargeGiftId, rewardFlag, discountTime }: ActivitiesGetUnlimitedOkPro) {
    // a reply without offers says nothing of them
    if (!rechargeGiftId.length) return;
    const { name, price, original_price, first_charge_item_id, first_charge_item_count } =
      productOf(TOGETHER);
    // Owning either gift ends the offer of both: flags of true and false hide it even with time
    // left.
    this.discount.active = discountTime > 0 && !buyFlag.some(Boolean);
    // The reply tells how much time is left, not when it ends, hence value and not until.
    this.left.value = discountTime;
    this.together.data = {
      title: `${name}　<color=#b3200f>两份皆得</color>`,
      note: `原价：${original_price}元`,
      goods: getRewards(first_charge_item_id, first_charge_item_count),
      button: { text: `${price}元 激活`, look: 'red' },
      onTap: () => vipPay().onPushPay(TOGETHER),
    };
    this.showTiers(buyFlag, rewardFlag);
  }
  /**
   * Index 0 is the first tier and 1 the second. A missing flag counts as false.
   */
  private showTiers(bought: boolean[] = [], taken: boolean[] = []) {
    this.first.data = this.offerOf(FIRST, !!bought[0], !!taken[0]);
    this.second.data = this.offerOf(SECOND, !!bought[1], !!taken[1]);
  }
  private offerOf({ product, gift, text }: Tier, isBought: boolean, isTaken: boolean): Offer {
    // The title names the first of the goods, so the gift's row must hold at least one.
    const { item_id, item_num } = ConfigHelper.getRechargeGiftConfig(gift)!,
      goods = getRewards(item_id, item_num),
      [{ base, count }] = goods as [(typeof goods)[number]];
    return {
      title: phrase(text, base.name, count, base.name),
      note: isBought ? '' : `即得${productOf(product).first_charge_item_count}仙玉`,
      goods,
      button: isBought
        ? { text: '领取', gray: isTaken, dot: !isTaken }
        : { text: `${productOf(product).price}元 激活`, look: 'gold' },
      // Three states: not bought leads to the payment, bought but not taken claims the gift, and
      // taken only tells so. The gray button still reacts for that last case.
      onTap: () => {
        if (!isBought) this.buy(product);
        else if (isTaken) tell(Phrase.TakenToday);
        else activityTemplate().getUnlimitedReward(gift)?.answered(this.ask, this);
      },
    };
  }
  /** who could have both for less is told so */
  private buy(product: number) {
    const pay = () => vipPay().onPushPay(product);
    // This ask is the imported question to the player, not the method that calls the server. The
    // payment goes on if he picks the left answer.
    if (this.discount.active) ask(Phrase.BothAreCheaper, { left: pay });
    else pay();
  }
}
