import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './trade';

export class TradeLotteryItemsPro extends request<TradeLotteryItemsOkPro>().of({ lotteryId: BYTE }) {}
export class TradeLotteryItemsOkPro extends ItemData {}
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
export class TradeGetLotteryInfoPro extends question<TradeGetLotteryInfoOkPro>().of({ lotteryType: BYTE }) {}
export class TradeGetLotteryInfoOkPro extends AbstractData.of({ freeStatus: BOOLEAN, smallLotteryNum: INT, bigLotteryNum: INT }) {}
export class TradeGetGodLotteryInfoPro extends question<TradeGetGodLotteryInfoOkPro>() {}
/** freeLottery: today's free draw is used. message: names and prizes joined by "|" */
export class TradeGetGodLotteryInfoOkPro extends AbstractData.of({ godLotteryPoolId: INT, freeLottery: BOOLEAN, lotteryNum: INT, message: STRINGS }) {}
/** diamond 1 pays with jade in place of draw items */
export class TradeGodLotteryItemsPro extends request<TradeGodLotteryItemsOkPro>().of({ lotteryId: BYTE, num: BYTE, diamond: BYTE }) {}
export class TradeGodLotteryItemsOkPro extends ItemData {}
/** the reward for many draws */
export class TradeReceiveGodLotteryTaskPro extends request<TradeReceiveGodLotteryTaskOkPro>() {}
export class TradeReceiveGodLotteryTaskOkPro extends ItemData {}
export class TradeGetMovieInfoPro extends question<TradeGetMovieInfoOkPro>() {}
export class TradeGetMovieInfoOkPro extends AbstractData.of({ movieIds: INTS, buyTimes: INTS }) {}
export class TradeReceiveMoviePro extends request<TradeReceiveMovieOkPro>().of({ movieId: INT }) {}
export class TradeReceiveMovieOkPro extends ItemData {}
export class TradeBuyPlayerLevelItemPro extends request<TradeBuyPlayerLevelItemOkPro>().of({ level: INT, shopId: INT }) {}
export class TradeBuyPlayerLevelItemOkPro extends ItemData {}
export class TradeBuyGmItemPro extends request<TradeBuyGmItemOkPro>().of({ gmLevel: INT, shopId: INT, buyCount: INT }) {}
export class TradeBuyGmItemOkPro extends ItemData {}
export class TradeGetPrivilegeListPro extends question<TradeGetPrivilegeListOkPro>() {}
export class TradeGetPrivilegeListOkPro extends AbstractData {}
export class TradeBuyPrivilegePro extends request<TradeBuyPrivilegeOkPro>() {}
export class TradeBuyPrivilegeOkPro extends AbstractData {}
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
export class TradeGetLotteryHistoryPro extends question<TradeGetLotteryHistoryOkPro>().of({ lotteryType: INT }) {}
export class TradeGetLotteryHistoryOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS }) {}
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

// The server knows no ids for these: they never travel.
export class TradeLotteryEmployeePro extends request<TradeLotteryEmployeeOkPro>() {}
export class TradeLotteryEmployeeOkPro extends AbstractData {}

register('TRADE', messages);
