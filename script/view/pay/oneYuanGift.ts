/*
 * Shows a free box, the daily packs and a pass that lets the packs be taken without paying. The
 * state lives in one message, `info`: the getters judge the pass from it, and `show` redraws the
 * page from it once the request is answered. Claims go through `take`, which asks again after its
 * answer, while purchases go to the payment of the VIP model.
 */
import { Button, clock, Countdown, Label, List, Node, ref } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { RechargeGiftConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { topUpActivity } from '../../data/pay/TopUpActivityModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { ActId, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { messageOf } from '../../network/talk';
import { ActivitiesGetDailyRechargeGiftInfoOkPro } from '../../proto/activities';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { type Offer, showOffers } from './OfferRow';

const DAILY = 1,
  FREE = 1,
  PASS = 404,
  DAY = 86_400;

/** A free gift and three small packs each day; a pass gives all of them for a week. */
export class oneYuanGift extends ResKeeper {
  private left = ref(Countdown);
  private box = ref(Button);
  private boxDot = ref(Node);
  private rules = ref(Button);
  private pass = ref(Button);
  /** recommends it */
  private tj = ref(Node);
  private passGoods = ref(Label);
  private list = ref(List);
  private info = messageOf(ActivitiesGetDailyRechargeGiftInfoOkPro);

  onLoad() {
    // The first flag belongs to the free box; the flags after it belong to the packs.
    this.box.onTap = () => (this.info.buyFlag[0] ? TipsMgr.showTips('礼包已领取') : this.take(FREE));
    this.pass.onTap = () => this.onPass();
    this.rules.onTap = () =>
      uiManager.open(UIID.UICommonRuleExplain, { type: RuleExplain.DiscountsActivityExplain });
  }
  onEnable() {
    this.left.until = home().getActEndTime(ActId.oneYuanGift) * 1000;
  }
  ask() {
    // The three nodes handed over show state that is known after the answer: the pass, its
    // recommendation and the box's dot.
    this.veilUntil(
      topUpActivity().getDailyRechargeGiftInfo()?.answered(this.show, this),
      this.pass,
      this.tj,
      this.boxDot,
    );
  }
  private take(sort: number, isAuto?: boolean) {
    topUpActivity().ReceiveFreeRechargeGift(DAILY, sort, isAuto)?.answered(this.ask, this);
  }

  private get hasPass() {
    // `packEndTime` is in seconds, so the clock is brought down from milliseconds. A pass that
    // ends in this very second counts as over.
    return this.info.packEndTime > Math.floor(clock.now() / 1000);
  }
  /** the packs of today can be taken for nothing */
  private get isFree() {
    // A pack paid for today blocks the free ones until tomorrow, even with a running pass.
    return this.hasPass && !this.info.todayBuy;
  }
  private show() {
    // Splitting off the box's flag lines the rest up with the packs, whose first row is cut as
    // well. Flags are joined before the sort, so they stay with their packs when the taken ones
    // move to the end. A missing flag counts as not taken.
    const [isBoxTaken, ...taken] = this.info.buyFlag,
      packs = ConfigManager.getConfig('RechargeGiftConfig')!
        .filter(({ type }) => type === DAILY)
        .slice(1)
        .map((gift, i) => ({ gift, isTaken: !!taken[i] }))
        .sort((one, other) => Number(one.isTaken) - Number(other.isTaken));
    this.left.until = this.info.endTime * 1000;
    this.boxDot.active = !isBoxTaken;
    this.showPass();
    showOffers(
      this.list,
      packs.map(({ gift, isTaken }) => offerOf(gift, isTaken, this.isFree && (() => this.take(gift.sort)))),
    );
  }
  private showPass() {
    // A started day counts as a whole one, and today is taken off if a pack was paid for: with 6.5
    // days left the text says 7, or 6 after such a purchase.
    const { price, first_charge_item_count } = ConfigHelper.getRechargeConfig(PASS)!,
      { packEndTime, todayBuy } = this.info,
      // it begins tomorrow for who has paid for a pack of today
      days = Math.ceil((packEndTime - clock.now() / 1000) / DAY) - Number(todayBuy);
    this.pass.node.get(Face)!.value = this.hasPass ? '一键领取' : `${price}元秒杀7天`;
    this.tj.active = !this.hasPass;
    this.passGoods.text = this.hasPass
      ? `${todayBuy ? '明日起' : ''}每日三份礼包免费，剩余${days}天`
      : `立得${first_charge_item_count}仙玉，七天内每日三份礼包免费`;
  }
  private onPass() {
    // Without a pass the tap buys it. With one, it asks the player to come back tomorrow if today
    // is not free or the packs are all taken; otherwise a single request with sort 0 and the auto
    // flag takes them.
    if (!this.hasPass) vipPay().onPushPay(PASS);
    else if (!this.isFree || this.info.buyFlag.slice(1).every(Boolean)) TipsMgr.showTips('请明天再来');
    else this.take(0, true);
  }
}

function offerOf(
  { recharge_id, item_id, item_num }: RechargeGiftConfig,
  isTaken: boolean,
  take: false | (() => void),
): Offer {
  // `take` is false when the pack has to be paid for, and that one value switches both the button
  // and the tap.
  const { name, price, original_price } = ConfigHelper.getRechargeConfig(recharge_id)!;
  return {
    title: name,
    note: `原价：${original_price}元`,
    goods: getRewards(item_id, item_num),
    button: take ? { text: '领取', dot: true } : { text: `${price}元秒杀`, look: 'gold' },
    done: isTaken && '已领取',
    onTap: take || (() => vipPay().onPushPay(recharge_id)),
  };
}
