/*
 * Lets the player choose an amount of one shop row, shows its total price and sends the purchase.
 * `onOpen` draws at once from the offer it was given; `ask` then fetches the shop's list and
 * corrects the number left, or closes the window. Both go through `show`, which depends on `offer`
 * and `row` being set first.
 */
import { Button, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopConfig } from '../../config/rows';
import type { Reward } from '../../data/bag/goods';
import { ownedOf } from '../../data/bag/owned';
import { entriesOf } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { CommonCountEditor, GoodsIntro, PriceTag } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';
import { isForLife } from './ShopCard';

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

  private row!: ShopConfig;
  private offer!: Offer;

  onOpen(_below: UIID, offer: Offer) {
    const { shopId, reward, canBuyTimes, onBought } = offer,
      row = ConfigHelper.getShopConfig(shopId)!;
    this.offer = offer;
    this.row = row;
    this.good.data = reward;
    // Set before `show`, which fills the editor, so no change of the amount goes by without the
    // price following.
    this.amount.valueChangeEvent = () => this.showPrice(row);
    this.show(canBuyTimes);
    // The amount is read at the tap. Only an answered purchase tells the opener and closes the
    // window.
    this.buy.onTap = () =>
      shop()
        .buyRow(shopId, this.amount.getCount())
        ?.answered(() => {
          onBought?.();
          this.close();
        }, this);
  }
  ask() {
    const { shopId } = this.offer;
    shop()
      .onGetItemList(this.row.type, false)
      ?.answered(list => {
        // A row that is missing or has 0 left closes the window; -1, no limit, counts as left and
        // keeps it open.
        const entry = entriesOf(list).find(entry => entry.shopId === shopId);
        // the shop may have new goods by now, and the answer to a purchase may have been lost
        if (entry?.left) this.show(entry.left);
        else this.close();
      }, this);
  }
  /** so many can still be bought */
  private show(left: number) {
    const { shopId } = this.offer,
      { daily_count, coin_item_id } = this.row;
    this.showOwned();
    this.limit.text = `${isForLife(this.row) ? '终生' : '每日'}限购：${daily_count === -1 ? '不限量' : `${left}/${daily_count}`}`;
    // The amount starts again at 1. A `left` of -1 is handed to the editor as 0.
    this.amount.setData(1, coin_item_id, shopId, Math.max(0, left));
    this.showPrice(this.row);
  }
  showOwned() {
    this.good.note = `拥有：${currencyConvert(ownedOf(this.offer.reward.base.id))}`;
  }
  private showPrice({ coin_item_id, price_num }: ShopConfig) {
    // The price is for the whole amount: 3 pieces at 100 show 300.
    this.price.value = { id: coin_item_id, num: price_num * this.amount.getCount() };
  }
}
