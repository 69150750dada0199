import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { ShopCard } from './ShopCard';

/** Something that the union or the official posts sell: the player says how many he wants. */
export class goodsItem extends ShopCard {
  protected onBuyBtn() {
    const { shopId, rewards, left } = this.entry;
    uiManager.open(UIID.UIUnionShopBuyView, {
      shopId,
      reward: rewards[0]!,
      canBuyTimes: left,
      onBought: this.onBought,
    });
  }
}
