import { ShopCard } from './ShopCard';

/** Something that the token of feasts buys, so many times a day. */
export class PartyShopListItem extends ShopCard {
  protected nameOfLimit() {
    return '今日限购';
  }
}
