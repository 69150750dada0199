/*
 * Declares the messages of the TRADE group: what only looks something up is a question, what
 * draws, buys or receives is a request. Three answers extend ItemData without fields of their own;
 * the others are plain data, some of them empty.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BYTE, INT, INTS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './trade';

export class TradeLotteryItemsPro extends request<TradeLotteryItemsOkPro>().of({ lotteryId: BYTE }) {}
export class TradeLotteryItemsOkPro extends ItemData {}
export class TradeGetLotteryInfoPro extends question<TradeGetLotteryInfoOkPro>().of({ lotteryType: BYTE }) {}
export class TradeGetLotteryInfoOkPro extends AbstractData.of({ freeStatus: BOOLEAN, smallLotteryNum: INT, bigLotteryNum: INT }) {}
export class TradeGetMovieInfoPro extends question<TradeGetMovieInfoOkPro>() {}
export class TradeGetMovieInfoOkPro extends AbstractData.of({ movieIds: INTS, buyTimes: INTS }) {}
export class TradeReceiveMoviePro extends request<TradeReceiveMovieOkPro>().of({ movieId: INT }) {}
export class TradeReceiveMovieOkPro extends ItemData {}
export class TradeBuyGmItemPro extends request<TradeBuyGmItemOkPro>().of({ gmLevel: INT, shopId: INT, buyCount: INT }) {}
export class TradeBuyGmItemOkPro extends ItemData {}
export class TradeGetPrivilegeListPro extends question<TradeGetPrivilegeListOkPro>() {}
export class TradeGetPrivilegeListOkPro extends AbstractData {}
export class TradeBuyPrivilegePro extends request<TradeBuyPrivilegeOkPro>() {}
export class TradeBuyPrivilegeOkPro extends AbstractData {}
/**
 * lotteryType is an INT here but a BYTE in TradeGetLotteryInfoPro, so the two tables can't share
 * one definition of the field.
 */
export class TradeGetLotteryHistoryPro extends question<TradeGetLotteryHistoryOkPro>().of({ lotteryType: INT }) {}
export class TradeGetLotteryHistoryOkPro extends AbstractData.of({ itemIds: INTS, itemNums: INTS }) {}

// The server knows no ids for these: they never travel.
export class TradeLotteryEmployeePro extends request<TradeLotteryEmployeeOkPro>() {}
/**
 * Unlike TradeLotteryItemsOkPro this isn't built on ItemData, so code that expects the items of a
 * draw there can't treat both answers alike.
 */
export class TradeLotteryEmployeeOkPro extends AbstractData {}

register('TRADE', messages);
