import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './trade';

/** the prizes of a recruiting pool */
export class TradePreviewLotteryPro extends question<TradePreviewLotteryOkPro>().of({ lotteryType: INT }) {}
export class TradePreviewLotteryOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS, weight: INTS }) {}
/** the shop, see MarketEnum; isRefresh pays for new goods */
export class TradeGetItemListPro extends request<TradeGetItemListOkPro>('isRefresh').of({ shopType: INT, isRefresh: BOOLEAN, channelId: INT, cardType: INT }) {}
export class TradeGetItemListOkPro extends AbstractData.of({
  shopId: INTS,
  shopSubType: INTS,
  /** goods of each row and their amounts, joined by "|" */
  shopItemId: STRINGS,
  shopItemNum: STRINGS,
  coinItemId: INTS,
  /** false: not unlocked yet */
  condition: BOOLEANS,
  priceNum: INTS,
  /** the price before the discount */
  predictPrice: INTS,
  /** purchases left, -1 without limit */
  restNum: INTS,
  expireTime: INTS,
  productId: INTS,
  /** new goods that are free, and that are paid */
  refreshTimes: INT,
  itemRefreshTimes: INT,
  restDailyTimes: INT,
  /** when new goods come by themselves, in epoch seconds */
  refreshSeconds: INT,
  rechargeId: INTS,
}) {}
/** itemId and itemNum are the row's goods, joined by "|" */
export class TradeBuyItemPro extends request<TradeBuyItemOkPro>().of({ shopType: BYTE, shopId: INT, itemId: STRING, itemNum: STRING, buyCount: INT }) {}
export class TradeBuyItemOkPro extends ItemData.of({ shopType: BYTE, shopId: INT, restNum: INT, restDailyTimes: INT }) {}
export class TradeGetGodLotteryInfoPro extends question<TradeGetGodLotteryInfoOkPro>() {}
/** freeLottery: today's free draw is used. message: names and prizes joined by "|" */
export class TradeGetGodLotteryInfoOkPro extends AbstractData.of({ godLotteryPoolId: INT, freeLottery: BOOLEAN, lotteryNum: INT, message: STRINGS }) {}
/** diamond 1 pays with jade in place of draw items */
export class TradeGodLotteryItemsPro extends request<TradeGodLotteryItemsOkPro>().of({ lotteryId: BYTE, num: BYTE, diamond: BYTE }) {}
export class TradeGodLotteryItemsOkPro extends ItemData {}
/** the reward for many draws */
export class TradeReceiveGodLotteryTaskPro extends request<TradeReceiveGodLotteryTaskOkPro>() {}
export class TradeReceiveGodLotteryTaskOkPro extends ItemData {}
export class TradeBuyPlayerLevelItemPro extends request<TradeBuyPlayerLevelItemOkPro>().of({ level: INT, shopId: INT }) {}
export class TradeBuyPlayerLevelItemOkPro extends ItemData {}
/** an empty list asks for the stamina of every copy */
export class TradeGetMobilityInfoPro extends question<TradeGetMobilityInfoOkPro>().of({ mobilityIds: INTS }) {}
export class TradeGetMobilityInfoOkPro extends AbstractData.of({ mobilityIds: INTS, mobilityInfos: STRINGS }) {}
/** buys further goes at something, see TiliType */
export class TradeBuyCountPro extends request<TradeBuyCountOkPro>().of({ countId: INT, counts: INT }) {}
export class TradeBuyCountOkPro extends AbstractData.of({ countId: INTS, countNum: INTS, maxCountNum: INTS }) {}
export class TradeGetCountInfoPro extends question<TradeGetCountInfoOkPro>().of({ countId: INT }) {}
/** what the next purchase costs, and how many of the day's are made */
export class TradeGetCountInfoOkPro extends AbstractData.of({ itemId: INT, itemNum: INT, maxCount: INT, nowCount: INT }) {}
/** changes premium jade into jade, or buys items for jade */
export class TradeBuySingleItemPro extends request<TradeBuySingleItemOkPro>().of({ itemId: INT, itemNum: INT }) {}
export class TradeBuySingleItemOkPro extends ItemData {}
export class TradeGetEmployeeLotteryInfoPro extends question<TradeGetEmployeeLotteryInfoOkPro>() {}
export class TradeGetEmployeeLotteryInfoOkPro extends AbstractData.of({
  /** in epoch seconds */
  nextFreeTime: INT,
  /** high draws toward the one that is certain to be good */
  highNum: INT,
  normalBuyNum: INT,
  highBuyNum: INT,
  /** points toward the wish */
  highScore: INT,
  wishId: INT,
  wishNum: INT,
}) {}
export class TradeLotteryEmployeeNormalPro extends request<TradeLotteryEmployeeNormalOkPro>().of({ lotteryNum: INT }) {}
export class TradeLotteryEmployeeNormalOkPro extends ItemData {}
export class TradeLotteryEmployeeHighPro extends request<TradeLotteryEmployeeHighOkPro>().of({ lotteryNum: INT }) {}
export class TradeLotteryEmployeeHighOkPro extends ItemData {}
/** chooses the disciple to wish for */
export class TradeLotteryEmployeeWishPro extends request<TradeLotteryEmployeeWishOkPro>().of({ wishId: INT }) {}
export class TradeLotteryEmployeeWishOkPro extends AbstractData {}

register('TRADE', messages);
