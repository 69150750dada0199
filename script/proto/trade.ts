import { AbstractData, ItemData } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import * as messages from './trade';

export class TradeLotteryItemsPro extends AbstractData.of({ lotteryId: BYTE }) {}
export class TradeLotteryItemsOkPro extends ItemData {}
export class TradePreviewLotteryPro extends AbstractData.of({ lotteryType: INT }) {}
export class TradePreviewLotteryOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS, weight: INTS }) {}
export class TradeGetItemListPro extends AbstractData.of({ shopType: INT, isRefresh: BOOLEAN, channelId: INT, cardType: INT }) {}
export class TradeGetItemListOkPro extends AbstractData.of({
  shopId: INTS,
  shopSubType: INTS,
  shopItemId: STRINGS,
  shopItemNum: STRINGS,
  coinItemId: INTS,
  condition: BOOLEANS,
  priceNum: INTS,
  predictPrice: INTS,
  restNum: INTS,
  expireTime: INTS,
  productId: INTS,
  refreshTimes: INT,
  itemRefreshTimes: INT,
  restDailyTimes: INT,
  refreshSeconds: INT,
  rechargeId: INTS,
}) {}
export class TradeBuyItemPro extends AbstractData.of({ shopType: BYTE, shopId: INT, itemId: STRING, itemNum: STRING, buyCount: INT }) {}
export class TradeBuyItemOkPro extends ItemData.of({ shopType: BYTE, shopId: INT, restNum: INT, restDailyTimes: INT }) {}
export class TradeGetLotteryInfoPro extends AbstractData.of({ lotteryType: BYTE }) {}
export class TradeGetLotteryInfoOkPro extends AbstractData.of({ freeStatus: BOOLEAN, smallLotteryNum: INT, bigLotteryNum: INT }) {}
export class TradeGetGodLotteryInfoPro extends AbstractData {}
export class TradeGetGodLotteryInfoOkPro extends AbstractData.of({ godLotteryPoolId: INT, freeLottery: BOOLEAN, lotteryNum: INT, message: STRINGS }) {}
export class TradeGodLotteryItemsPro extends AbstractData.of({ lotteryId: BYTE, num: BYTE, diamond: BYTE }) {}
export class TradeGodLotteryItemsOkPro extends ItemData {}
export class TradeReceiveGodLotteryTaskPro extends AbstractData {}
export class TradeReceiveGodLotteryTaskOkPro extends ItemData {}
export class TradeGetMovieInfoPro extends AbstractData {}
export class TradeGetMovieInfoOkPro extends AbstractData.of({ movieIds: INTS, buyTimes: INTS }) {}
export class TradeReceiveMoviePro extends AbstractData.of({ movieId: INT }) {}
export class TradeReceiveMovieOkPro extends ItemData {}
export class TradeBuyPlayerLevelItemPro extends AbstractData.of({ level: INT, shopId: INT }) {}
export class TradeBuyPlayerLevelItemOkPro extends ItemData {}
export class TradeBuyGmItemPro extends AbstractData.of({ gmLevel: INT, shopId: INT, buyCount: INT }) {}
export class TradeBuyGmItemOkPro extends ItemData {}
export class TradeGetPrivilegeListPro extends AbstractData {}
export class TradeGetPrivilegeListOkPro extends AbstractData {}
export class TradeBuyPrivilegePro extends AbstractData {}
export class TradeBuyPrivilegeOkPro extends AbstractData {}
export class TradeGetMobilityInfoPro extends AbstractData.of({ mobilityIds: INTS }) {}
export class TradeGetMobilityInfoOkPro extends AbstractData.of({ mobilityIds: INTS, mobilityInfos: STRINGS }) {}
export class TradeBuyCountPro extends AbstractData.of({ countId: INT, counts: INT }) {}
export class TradeBuyCountOkPro extends AbstractData.of({ countId: INTS, countNum: INTS, maxCountNum: INTS }) {}
export class TradeGetCountInfoPro extends AbstractData.of({ countId: INT }) {}
export class TradeGetCountInfoOkPro extends AbstractData.of({ itemId: INT, itemNum: INT, maxCount: INT, nowCount: INT }) {}
export class TradeBuySingleItemPro extends AbstractData.of({ itemId: INT, itemNum: INT }) {}
export class TradeBuySingleItemOkPro extends ItemData {}
export class TradeGetLotteryHistoryPro extends AbstractData.of({ lotteryType: INT }) {}
export class TradeGetLotteryHistoryOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS }) {}
export class TradeGetEmployeeLotteryInfoPro extends AbstractData {}
export class TradeGetEmployeeLotteryInfoOkPro extends AbstractData.of({
  nextFreeTime: INT,
  highNum: INT,
  normalBuyNum: INT,
  highBuyNum: INT,
  highScore: INT,
  wishId: INT,
  wishNum: INT,
}) {}
export class TradeLotteryEmployeeNormalPro extends AbstractData.of({ lotteryNum: INT }) {}
export class TradeLotteryEmployeeNormalOkPro extends ItemData {}
export class TradeLotteryEmployeeHighPro extends AbstractData.of({ lotteryNum: INT }) {}
export class TradeLotteryEmployeeHighOkPro extends ItemData {}
export class TradeLotteryEmployeeWishPro extends AbstractData.of({ wishId: INT }) {}
export class TradeLotteryEmployeeWishOkPro extends AbstractData {}

register('TRADE', messages);
