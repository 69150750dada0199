import { Button, Label, Node, ref } from '@engine';
import { Face, type FaceData } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { monthCards } from '../../data/pay/MonthCardModel';
import { vipPay } from '../../data/pay/VipPayModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

/** What the server says of a card. */
interface Card {
  /** 0 while he has none */
  days: number;
  /** today's gift is taken */
  isTaken: boolean;
}

/** A card that is bought once and brings a gift each day. */
export class MoonCard extends ResKeeper {
  // the product, the gift of a day, and the kind of its claim
  rechargeId = 0;
  content = 0;
  kind = 0;
  /** it can be bought again while it runs */
  isRenewed = false;
  onTaken?: () => void;
  private term = ref(Label);
  /** shown until it is bought */
  private atOnce = ref(Node);
  private now = ref(TsLayout);
  private daily = ref(TsLayout);
  private get = ref(Button);

  /** what hangs on whether he has it */
  get unsure() {
    return [this.get.node, this.atOnce, ...(this.isRenewed ? [this.term.node.parent!] : [])];
  }
  private get product() {
    return ConfigHelper.getRechargeConfig(this.rechargeId)!;
  }
  onLoad() {
    const { first_charge_item_id, first_charge_item_count } = this.product,
      { reward_item_ids, reward_item_num } = ConfigHelper.getActivitiesContentConfig(this.content)!;
    this.now.data = getRewards(first_charge_item_id, first_charge_item_count);
    this.daily.data = getRewards(reward_item_ids, reward_item_num);
  }
  set data({ days, isTaken }: Card) {
    const isReady = days > 0 && !isTaken;
    this.atOnce.active = !days;
    if (this.isRenewed) this.term.text = days ? `剩余${days}天` : '持续31天';
    this.get.enabled = !days || isReady || this.isRenewed;
    this.get.node.get(Face)!.value = this.faceOf(days > 0, isTaken);
    this.get.onTap = () => {
      if (isReady)
        monthCards()
          .onReceiveMonthlyCard(this.kind)
          ?.answered(() => this.onTaken?.(), this);
      else vipPay().onPushPay(this.rechargeId);
    };
  }
  private faceOf(isHeld: boolean, isTaken: boolean): FaceData {
    const price = `${this.product.price}元`;
    if (!isHeld) return { text: price, look: 'gold', gray: false, dot: false };
    if (!isTaken) return { text: '领取', look: 'red', gray: false, dot: true };
    return this.isRenewed
      ? { text: `${price} 续费`, look: 'gold', gray: false, dot: false }
      : { text: '已领取', look: 'wood', gray: true, dot: false };
  }
}
