import { Button, ref } from '@engine';
import { getGood, getReward } from '../../data/bag/goods';
import { shop } from '../../data/shop/ShopModel';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, GoodId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { CommonCountEditor, GoodsIntro, PriceTag } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';
import { GameEvent } from '../EventConst';

interface Offer {
  itemId: number;
  /** the good that is paid with, and how much of it for one piece */
  moneyId: number;
  moneyPrice: number;
  /** the most that may be bought */
  limit?: number;
  /** the owned amount to show, where it is not the bag that knows it */
  hasGoodNum?: number;
  /** runs after the purchase */
  fun?: () => void;
}
/** experience: its price is missing jade, which premium jade may become */
const EXPERIENCE = 12001;

/** How many to buy of a single good. */
export class BuySingleItemTipView extends UIView {
  private good = ref(GoodsIntro);
  private amount = ref(CommonCountEditor);
  private price = ref(PriceTag);
  private buy = ref(Button);
  private offer!: Offer;

  onOpen(_below: UIID, offer: Offer) {
    const { moneyId, moneyPrice, limit } = offer;
    this.offer = offer;
    this.showOwned();
    this.amount.price = moneyPrice;
    this.amount.setData(1, moneyId, 0, limit);
    this.amount.valueChangeEvent = () => this.showPrice();
    this.showPrice();
    this.buy.onTap = () => this.onBuy();
  }
  onClose() {
    EventMgr.raiseEvent(GameEvent.REFRESH_CURREBCY_ICON);
  }
  showOwned() {
    const { itemId, hasGoodNum } = this.offer;
    this.good.data = getReward(itemId)!;
    this.good.note = `拥有：${currencyConvert(hasGoodNum || getGood(itemId))}`;
  }
  private get total() {
    return this.offer.moneyPrice * this.amount.getCount();
  }
  private showPrice() {
    this.price.value = { id: this.offer.moneyId, num: this.total };
  }

  private onBuy() {
    const { itemId, moneyId } = this.offer,
      gap = this.total - getGood(CCYID.JADE);
    if (itemId === EXPERIENCE && gap > 0) {
      if (gap >= getGood(GoodId.PremiumJade)) leadTo(UIID.UIPayPrivilegeView, { type: 0 });
      else uiManager.open(UIID.UIConversionView);
    } else if (moneyId !== CCYID.JADE || hasGood(moneyId, this.total))
      shop().onBuySingleItem(itemId, this.amount.getCount())?.answered(this.onBought, this);
  }
  private onBought() {
    EventMgr.raiseEvent(GameEvent.SINGLE_BUY);
    this.offer.fun?.();
    this.close();
  }
}
