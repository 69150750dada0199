/*
 * Fits the shared shop card to the stage shop: it words the purchase limit, where a negative
 * `left` means none, and hands out the buy button's node.
 */
import type { ShopEntry } from '../../data/shop/entries';
import { buyOrAsk, isForLife, ShopCard } from '../shop/ShopCard';

/** Something that the stage shop sells. */
export class UpGodStageItem extends ShopCard {
  get buyNode() {
    return this.buyBtn.node;
  }
  protected limitOf({ left, row }: ShopEntry) {
    return `${isForLife(row) ? '终生' : '每日'}限购：${left < 0 ? '不限量' : left}`;
  }
  protected onBuyBtn() {
    buyOrAsk(this.entry, this.onBought, this);
  }
}
