import { BAD, GOOD } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopConfig } from '../../config/rows';
import type { ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { ResetType } from '../../names/enums';
import { OfferCard } from './OfferCard';

/** whether its shop never takes in new goods */
export const isForLife = ({ type }: ShopConfig) =>
  ConfigHelper.getShopTypeConfig(type)?.reset_type === ResetType.NONE;

/** Something that a shop sells, and that one tap buys. Shops with other ways extend it. */
export class ShopCard extends OfferCard {
  protected entry!: ShopEntry;
  /** what the shop does when something was bought here */
  onBought = () => {};

  set data(entry: ShopEntry) {
    const { rewards, row, coin, price, fullPrice, left, isOpen } = entry;
    this.entry = entry;
    this.show({
      name: rewards.length > 1 ? row.name : rewards[0]!.base.name,
      goods: rewards,
      limit: this.limitOf(entry),
      isSold: isOpen && left === 0,
      condition: isOpen ? undefined : row.condition_des,
      coin,
      price,
      fullPrice,
    });
  }
  protected limitOf({ left, row }: ShopEntry) {
    if (row.daily_count < 0) return '';
    return `${this.nameOfLimit(row)}：<color=${left > 0 ? GOOD : BAD}>${left}/${row.daily_count}</c>`;
  }
  protected nameOfLimit(row: ShopConfig): string {
    return isForLife(row) ? '终生限购' : '每日上限';
  }
  protected onBuyBtn() {
    shop().buyRow(this.entry.shopId)?.answered(this.onBought, this);
  }
}
