import { Button, ref, RichText, Toggle } from '@engine';
import { Face } from '@kit';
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
  private cancel = ref(Button);

  onOpen(_below: UIID, { gap }: { gap: number }) {
    const amount = currencyConvert(gap);
    this.text.text = `还需要<color=#b3200f>${amount}</c>仙玉才能进行本次操作`;
    this.exchange.node.get(Face)!.value = `${amount}兑换`;
    this.exchange.onTap = () => shop().onBuySingleItem(CCYID.JADE, gap)?.answered(this.onExchanged, this);
    this.cancel.onTap = () => this.close();
    this.always.checked = true;
  }
  private onExchanged() {
    player().onUpdateState(Checkbox.isAutoExchange, this.always.checked);
    this.close();
  }
}
