/*
 * Fills a shop's list with the goods that the server names for shopType. A purchase asks again, so
 * the cards are filled from a new reply.
 */
import { List, ref } from '@engine';
import { entriesOf } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { MarketEnum } from '../../names/enums';
import type { TradeGetItemListOkPro } from '../../proto/trade';
import { ResKeeper } from '../../res/ResKeeper';
import { ShopCard } from '../shop/ShopCard';

/** One of the market's shops. */
export class BazaarShop extends ResKeeper {
  shopType = MarketEnum.YuanbaoShengpu;
  private goods = ref(List);

  ask() {
    shop().onGetItemList(this.shopType, false)?.answered(this.onGetItemListOk, this);
  }
  private onGetItemListOk(list: TradeGetItemListOkPro) {
    const entries = entriesOf(list);
    // Set anew with each reply, because it reads the entries of that reply by index.
    this.goods.onCell = (cell, index) => {
      const card = cell.get(ShopCard)!;
      card.data = entries[index]!;
      card.onBought = () => this.ask();
    };
    this.goods.count = entries.length;
  }
}
