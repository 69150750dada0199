import { List, ref } from '@engine';
import { EventMgr } from '../../common/EventMgr';
import { entriesOf } from '../../data/shop/entries';
import { shop } from '../../data/shop/ShopModel';
import { MarketEnum } from '../../misc/enums';
import { receive } from '../../network/talk';
import { TradeBuyItemOkPro, TradeGetItemListOkPro } from '../../proto/trade';
import { ResKeeper } from '../../res/ResKeeper';
import { ShopCard } from '../shop/ShopCard';

/** One of the market's shops. It hears the server only while it is shown. */
export class BazaarShop extends ResKeeper {
  shopType = MarketEnum.YuanbaoShengpu;
  private goods = ref(List);

  onEnable() {
    receive(TradeGetItemListOkPro, this.onGetItemListOk, this);
    receive(TradeBuyItemOkPro, this.setInfo, this);
  }
  onDisable() {
    EventMgr.removeEventListenerByTarget(this);
  }
  setInfo() {
    shop().onGetItemList(this.shopType, false);
  }
  private onGetItemListOk(list: TradeGetItemListOkPro) {
    const entries = entriesOf(list);
    // a list names no shop: this one may still have been meant for the tab shown before
    if (entries.length && entries[0]!.row.type !== this.shopType) return;
    this.goods.onCell = (card, index) => (card.get(ShopCard)!.data = entries[index]!);
    this.goods.count = entries.length;
  }
}
