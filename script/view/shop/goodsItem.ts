import { UIID } from '../../names/UIID';
import { askHowMany, ShopCard } from './ShopCard';

/** Something that the union or the official posts sell: the player says how many he wants. */
export class goodsItem extends ShopCard {
  protected onBuyBtn() {
    askHowMany(this.entry, this.onBought, UIID.UIUnionShopBuyView);
  }
}
