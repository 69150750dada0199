import { Button, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopConfig } from '../../config/rows';
import type { Reward } from '../../data/bag/goods';
import { ownedOf } from '../../data/bag/owned';
import { shop } from '../../data/shop/ShopModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { CommonCountEditor, GoodsIntro, PriceTag } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

interface Offer {
  /** row of the shops */
  shopId: number;
  reward: Reward;
  /** purchases left; -1 without limit */
  canBuyTimes: number;
  onBought?: () => void;
}

/** How many to buy of what a shop sells. */
export class BuyItemTipView extends UIView {
  private good = ref(GoodsIntro);
  private limit = ref(Label);
  private amount = ref(CommonCountEditor);
  private price = ref(PriceTag);
  private buy = ref(Button);

  onOpen(_below: UIID, { shopId, reward, canBuyTimes, onBought }: Offer) {
    const row = ConfigHelper.getShopConfig(shopId)!,
      left = row.daily_count === -1 ? '不限量' : `${canBuyTimes}/${row.daily_count}`;
    this.good.data = reward;
    this.good.note = `拥有：${currencyConvert(ownedOf(reward.base.id))}`;
    this.limit.text = `每日限购：${left}`;
    this.amount.setData(1, row.coin_item_id, shopId, Math.max(0, canBuyTimes));
    this.amount.valueChangeEvent = () => this.showPrice(row);
    this.showPrice(row);
    this.buy.onTap = () =>
      shop()
        .buyRow(shopId, this.amount.getCount())
        ?.answered(() => {
          onBought?.();
          this.close();
        }, this);
  }
  private showPrice({ coin_item_id, price_num }: ShopConfig) {
    this.price.value = { id: coin_item_id, num: price_num * this.amount.getCount() };
  }
}
