import { ConfigHelper } from '../../config/ConfigHelper';
import type { MarketEnum } from '../../names/enums';
import { send } from '../../network/talk';
import {
  TradeBuyCountPro,
  TradeBuyItemPro,
  TradeBuySingleItemPro,
  TradeGetCountInfoPro,
  TradeGetItemListPro,
  TradeGetMobilityInfoPro,
} from '../../proto/trade';
import { hasGood } from '../../screens/cost';
import { modelOf } from '../modelOf';

/** Asks the shops of the game for their goods, and buys there. The screens hear the answers themselves. */
export class ShopModel {
  /** With `isRefresh` the shop gets new goods, for free or at its price. */
  onGetItemList(shopType: MarketEnum, isRefresh: boolean) {
    return send(TradeGetItemListPro, {
      shopType,
      isRefresh,
      channelId: 0,
      cardType: 0,
    });
  }
  /** Buys a row of the shops so many times. Nothing is sent while the player can't pay, which he is then told. */
  buyRow(shopId: number, buyCount = 1) {
    const row = ConfigHelper.getShopConfig(shopId);
    if (!row || !hasGood(row.coin_item_id, row.price_num * buyCount)) return;
    const { type: shopType, shop_item_id: itemId, shop_item_num: itemNum } = row;
    return send(TradeBuyItemPro, { shopType, shopId, itemId, itemNum, buyCount });
  }
  /** Buys so many of one good at the server's price. For jade that is premium jade, one for one. */
  onBuySingleItem(itemId: number, itemNum: number) {
    return send(TradeBuySingleItemPro, { itemId, itemNum });
  }

  /** Further goes at something: see TiliType. */
  onBuyCount(countId: number, counts: number) {
    return send(TradeBuyCountPro, { countId, counts });
  }
  onGetCountInfo(countId: number) {
    return send(TradeGetCountInfoPro, { countId });
  }
  /** the stamina of all copies, if none is named */
  onGetMobilityInfo(mobilityIds: number[] = []) {
    return send(TradeGetMobilityInfoPro, { mobilityIds });
  }
}

export const shop = modelOf(ShopModel);
