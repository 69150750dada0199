/*
 * Lets the player pick an amount and sends it as a purchase of jade. Both the stepper and changes
 * of currency or items lead to show, which sets the limit and the texts anew from what is owned at
 * that moment.
 */
import { Button, Label, ref } from '@engine';
import { Stepper } from '@kit';
import { getGood } from '../../data/bag/goods';
import { shop } from '../../data/shop/ShopModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID, GoodId } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

const MOST = 999_999;

/** Premium jade becomes jade, one for one. */
export class ConversionView extends UIView {
  private owned = ref(Label);
  private amount = ref(Stepper);
  private gain = ref(Label);
  private exchange = ref(Button);

  onOpen(below: UIID | 0) {
    this.amount.min = 0;
    this.amount.onChange = () => this.show();
    this.amount.onNonsense = () => TipsMgr.showTips('不可以输入中文！');
    this.exchange.onTap = () => {
      // Needed although the stepper has a maximum, because that never falls below 1. An amount of
      // 0 does nothing.
      if (this.amount.value > getGood(GoodId.PremiumJade)) TipsMgr.showTips('极品仙玉不足');
      else if (this.amount.value) shop().onBuySingleItem(CCYID.JADE, this.amount.value);
    };
    for (const event of [GameEvent.CCY_CHANGE, GameEvent.ITEM_CHANGE])
      EventMgr.addEventListener(event, this.show, this);
    this.show();
  }
  private show() {
    const owned = getGood(GoodId.PremiumJade);
    // Owning 5 gives a maximum of 5; owning 0 still gives 1, so a tap can answer that the jade is
    // lacking.
    this.amount.max = Math.max(1, Math.min(owned, MOST));
    this.owned.text = `${owned}(-${this.amount.value})`;
    this.gain.text = `${this.amount.value}`;
  }
}
