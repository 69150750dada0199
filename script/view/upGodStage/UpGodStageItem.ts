import type { ShopEntry } from '../../data/shop/entries';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { isForLife, ShopCard } from '../shop/ShopCard';

/** Something that the stage shop sells. */
export class UpGodStageItem extends ShopCard {
  get buyNode() {
    return this.buyBtn.node;
  }
  protected limitOf({ left, row }: ShopEntry) {
    return `${isForLife(row) ? '终生' : '每日'}限购：${left < 0 ? '不限量' : left}`;
  }
  /** One is bought at once; of more the player says how many. */
  protected onBuyBtn() {
    const { shopId, row, rewards, left } = this.entry;
    if (left <= 1) super.onBuyBtn();
    else if (hasGood(row.coin_item_id, row.price_num))
      uiManager.open(UIID.UIBuyItemTip, {
        shopId,
        reward: rewards[0]!,
        canBuyTimes: left,
        onBought: this.onBought,
      });
  }
}
