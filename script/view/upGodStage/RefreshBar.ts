import { Button, clock, Countdown, Label, ref } from '@engine';
import { CostLine, Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopTypeConfig } from '../../config/rows';
import { getGood, pictureOf } from '../../data/bag/goods';
import { type MarketEnum, ResetType } from '../../names/enums';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { ResKeeper } from '../../res/ResKeeper';
import { askToPay, hasGood } from '../../screens/cost';

/** seconds until a shop is asked again that should have had new goods by now */
const AGAIN = 5;

/** When a shop gets new goods by itself, and what it takes to have them at once. */
export class RefreshBar extends ResKeeper {
  private daily = ref(Label);
  private renewal = ref(Countdown);
  private free = ref(Label);
  private cost = ref(CostLine);
  private refresh = ref(Button);
  private kind?: ShopTypeConfig;
  private isFree = false;
  /** he knows that it costs something by now */
  private isAgreed = false;

  /** `ask` asks for the goods, or for new ones */
  show(
    type: MarketEnum,
    { refreshTimes, refreshSeconds }: TradeGetItemListOkPro,
    ask: (isRefresh: boolean) => void,
  ) {
    const kind = ConfigHelper.getShopTypeConfig(type)!,
      { reset_type, reset_cost_item, reset_cost_num } = kind,
      isFree = refreshTimes > 0;
    Object.assign(this, { kind, isFree });
    this.countDown(reset_type === ResetType.PERIOD ? refreshSeconds : 0, () => ask(false));
    this.free.node.active = isFree;
    this.free.text = `剩余免费刷新次数：${refreshTimes}`;
    this.cost.node.active = !isFree;
    this.showOwned();
    if (isFree) this.isAgreed = false;
    this.refresh.onTap = () => {
      if (!isFree && refreshTimes && !hasGood(reset_cost_item, reset_cost_num)) return;
      // with too little the server refuses
      if (isFree || this.isAgreed || getGood(reset_cost_item) < reset_cost_num) return ask(true);
      askToPay(reset_cost_item, reset_cost_num, '刷新商品', () => {
        this.isAgreed = true;
        ask(true);
      });
    };
  }
  showOwned() {
    if (!this.kind) return;
    const { reset_cost_item: id, reset_cost_num: need } = this.kind,
      { isFree } = this,
      have = getGood(id);
    this.cost.value = { art: pictureOf(id), have, need };
    this.refresh.node.get(Face)!.value = { text: isFree ? '免费刷新' : '刷新', gray: !isFree && have < need };
  }
  /** to a moment in seconds since 1970; shops without one renew at midnight */
  private countDown(moment: number, ask: () => void) {
    this.daily.node.active = !moment;
    this.renewal.node.active = moment > 0;
    this.renewal.until = moment * 1000;
    this.renewal.onEnd = ask;
    if (moment && moment * 1000 <= clock.now()) this.once(ask, AGAIN);
  }
}
