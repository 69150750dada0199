import { BAD, GOOD } from '@kit';
import type { ShopEntry } from '../../data/shop/entries';
import { ShopCard } from './ShopCard';

/** Something that the token of feasts buys, so many times a day. */
export class PartyShopListItem extends ShopCard {
  protected limitOf({ left, row }: ShopEntry) {
    return `今日限购：<color=${left > 0 ? GOOD : BAD}>${left}/${row.daily_count}</c>`;
  }
}
