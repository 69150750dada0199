import type { Component } from '@engine';
import { BAD, GOOD } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ShopConfig } from '../../config/rows';
import type { ShopEntry } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { ResetType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { canPay } from '../../screens/cost';
import { uiManager } from '../../screens/UIManager';
import { OfferCard } from './OfferCard';

/** whether its shop never takes in new goods */
export const isForLife = ({ type }: ShopConfig) =>
  ConfigHelper.getShopTypeConfig(type)?.reset_type === ResetType.NONE;

/** The player says how many he wants. */
export function askHowMany(
  { shopId, rewards, left }: ShopEntry,
  onBought: () => void,
  screen: UIID.UIBuyItemTip | UIID.UIUnionShopBuyView = UIID.UIBuyItemTip,
) {
  uiManager.open(screen, { shopId, reward: rewards[0]!, canBuyTimes: left, onBought });
}
/** One is bought at once; of more the player says how many. */
export function buyOrAsk(entry: ShopEntry, onBought: () => void, card: Component) {
  if (entry.left <= 1) shop().buyRow(entry.shopId)?.answered(onBought, card);
  else if (canPay(entry.shopId)) askHowMany(entry, onBought);
}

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
