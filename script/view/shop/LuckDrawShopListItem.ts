/*
 * Words the limit of a shop card as exchanges left; below 0 means unlimited.
 */
import type { ShopEntry } from '../../data/shop/entries';
import { ShopCard } from './ShopCard';

/** Something that lucky stones buy. */
export class LuckDrawShopListItem extends ShopCard {
  protected limitOf({ left }: ShopEntry) {
    return left < 0 ? '不限量' : `还可兑换：${left}`;
  }
}
