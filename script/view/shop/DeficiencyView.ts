import { Button, ref, RichText, Toggle } from '@engine';
import { Face } from '@kit';
import { getGood } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { shop } from '../../data/shop/ShopModel';
import { CCYID, Checkbox } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';

/** Offers premium jade for the jade that something lacks, this time or from now on. */
export class DeficiencyView extends UIView {
  private text = ref(RichText);
  private always = ref(Toggle);
  private exchange = ref(Button);

  /** jade that it takes */
  private need = 0;

  onOpen(_below: UIID, { gap }: { gap: number }) {
    this.need = getGood(CCYID.JADE) + gap;
    this.always.checked = true;
    this.showOwned();
  }
  showOwned() {
    const gap = this.need - getGood(CCYID.JADE),
      amount = currencyConvert(gap);
    // the answer to an exchange may have been lost
    if (gap <= 0) return this.close();
    this.text.text = `还需要<color=#b3200f>${amount}</c>仙玉才能进行本次操作`;
    this.exchange.node.get(Face)!.value = `${amount}兑换`;
    this.exchange.onTap = () => shop().onBuySingleItem(CCYID.JADE, gap)?.answered(this.onExchanged, this);
  }
  private onExchanged() {
    player().onUpdateState(Checkbox.isAutoExchange, this.always.checked);
    this.close();
  }
}
