/*
 * Declares the messages for activities, lotteries, recharge rewards and lucky dates, mostly as
 * pairs of an outgoing class and its Ok reply. Messages that fetch state go through
 * question<Reply>(), those that receive, draw or add something through request<Reply>(), and both
 * tie the reply to the sender for the type checker only. Replies that bring items are built on
 * ItemData, the others on AbstractData. Once the classes exist, the module passes its own
 * namespace to register, so a new message needs nothing more than an exported class above that
 * call.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './activities';

export class ActivitiesGetActivitiesContentPro extends question<ActivitiesGetActivitiesContentOkPro>().of({ activitiesId: INT }) {}
/**
 * contentId, currCount, needCount and isReceive are lists without a common length check, and an
 * entry is matched across them by position. startTime and endTime are strings here but integers in
 * ActivitiesGetMergeActivitiesContentOkPro, so the two replies cannot share time handling without
 * a conversion.
 */
export class ActivitiesGetActivitiesContentOkPro extends ItemData.of({
  startTime: STRING,
  endTime: STRING,
  contentId: INTS,
  currCount: INTS,
  needCount: INTS,
  isReceive: BOOLEANS,
  content: STRING,
  titleContentIcon: STRING,
}) {}
export class ActivitiesGetActivitiesTemplateLotteryPro extends question<ActivitiesGetActivitiesTemplateLotteryOkPro>() {}
export class ActivitiesGetActivitiesTemplateLotteryOkPro extends AbstractData.of({ score: INT, num: INT, boxFlag: BOOLEANS }) {}
export class ActivitiesLotteryActivitiesTemplateLotteryPro extends request<ActivitiesLotteryActivitiesTemplateLotteryOkPro>().of({ lotteryId: INT }) {}
/**
 * Adds one single extra item, as a plain id and number, next to what ItemData holds.
 */
export class ActivitiesLotteryActivitiesTemplateLotteryOkPro extends ItemData.of({ otherItemId: INT, otherItemNum: INT }) {}
export class ActivitiesGetLuckDateInfoPro extends question<ActivitiesGetLuckDateInfoOkPro>() {}
export class ActivitiesGetLuckDateInfoOkPro extends AbstractData.of({ todayTime: INT, luckId: INT, buffTime: INT, debuffTime: INT, reward: BOOLEAN }) {}
export class ActivitiesReceiveLuckDatePro extends request<ActivitiesReceiveLuckDateOkPro>() {}
/**
 * Adds nothing to ItemData, so code that handles items in general can take this reply as it is.
 */
export class ActivitiesReceiveLuckDateOkPro extends ItemData {}
export class ActivitiesAddLuckDateTimePro extends request<ActivitiesAddLuckDateTimeOkPro>().of({ addType: INT, num: INT }) {}
/**
 * Declares no fields, so the changed time is not part of this reply; buffTime and debuffTime are
 * declared in ActivitiesGetLuckDateInfoOkPro.
 */
export class ActivitiesAddLuckDateTimeOkPro extends AbstractData {}
export class ActivitiesReceiveActivitiesBoxPro extends request<ActivitiesReceiveActivitiesBoxOkPro>().of({ activitiesId: INT, boxIndex: INT }) {}
/**
 * newBoxReceiveNum is a list in spite of its singular name.
 */
export class ActivitiesReceiveActivitiesBoxOkPro extends ItemData.of({ newBoxReceiveNum: INTS }) {}
export class ActivitiesGetRechargeRewardsInfoPro extends question<ActivitiesGetRechargeRewardsInfoOkPro>().of({ rechargeType: INT }) {}
/**
 * receive and ids are lists, while rechargeCount, rechargeCountReceiveTime and isOpen are single
 * values for the whole reply.
 */
export class ActivitiesGetRechargeRewardsInfoOkPro extends AbstractData.of({ receive: BOOLEANS, ids: INTS, rechargeCount: INT, rechargeCountReceiveTime: INT, isOpen: BOOLEAN }) {}
export class ActivitiesReceiveRechargeRewardsPro extends request<ActivitiesReceiveRechargeRewardsOkPro>().of({ rechargeRewardsId: INT }) {}
export class ActivitiesReceiveRechargeRewardsOkPro extends ItemData {}
export class ActivitiesGetWeeklyRechargeGiftInfoPro extends question<ActivitiesGetWeeklyRechargeGiftInfoOkPro>() {}
export class ActivitiesGetWeeklyRechargeGiftInfoOkPro extends AbstractData.of({ buyFlag: BOOLEANS, rechargeGiftId: INTS, endTime: INT, round: INT }) {}
/**
 * sort is declared as a byte while receiveType is a full integer, so sort has to stay within the
 * narrower range.
 */
export class ActivitiesReceiveRechargeDayCountPro extends request<ActivitiesReceiveRechargeDayCountOkPro>().of({ receiveType: INT, sort: BYTE }) {}
export class ActivitiesReceiveRechargeDayCountOkPro extends ItemData {}
export class ActivitiesGetMergeActivityLotteryInfoPro extends question<ActivitiesGetMergeActivityLotteryInfoOkPro>() {}
export class ActivitiesGetMergeActivityLotteryInfoOkPro extends AbstractData.of({ lotteryNum: INT, lotteryCost: INT }) {}
export class ActivitiesMergeActivityLotteryPro extends request<ActivitiesMergeActivityLotteryOkPro>().of({ lotteryId: INT }) {}
export class ActivitiesMergeActivityLotteryOkPro extends ItemData {}
/**
 * Built on AbstractData without request or question, so no reply type is tied to it. The receiving
 * step is the separate message pair that follows.
 */
export class ActivitiesSendMergeActivityFirstLoginPro extends AbstractData.of({ receive: BOOLEAN }) {}
export class ActivitiesReceiveMergeActivityFirstLoginPro extends request<ActivitiesReceiveMergeActivityFirstLoginOkPro>() {}
export class ActivitiesReceiveMergeActivityFirstLoginOkPro extends ItemData {}
export class ActivitiesGetMergeActivitiesContentPro extends question<ActivitiesGetMergeActivitiesContentOkPro>() {}
/**
 * now and need are lists of strings, unlike the integer currCount and needCount of
 * ActivitiesGetActivitiesContentOkPro. Convert them before comparing: as text "9" sorts after
 * "10", so a progress of 9 out of 10 would look complete. status is a list of integers, not of
 * booleans like isReceive.
 */
export class ActivitiesGetMergeActivitiesContentOkPro extends AbstractData.of({
  startTime: INT,
  endTime: INT,
  contentId: INTS,
  status: INTS,
  now: STRINGS,
  need: STRINGS,
  loginDay: INT,
}) {}

// The server knows no ids for these: they never travel.
export class ActivitiesBuyFundActPro extends request<ActivitiesBuyFundActOkPro>() {}
export class ActivitiesBuyFundActOkPro extends AbstractData {}
export class ActivitiesGetNewActivitiesListPro extends question<ActivitiesGetNewActivitiesListOkPro>() {}
/**
 * Declares no fields, so the type offers a reader of this reply no list to use.
 */
export class ActivitiesGetNewActivitiesListOkPro extends AbstractData {}
export class ActivitiesGetRankActivitiesInfoPro extends question<ActivitiesGetRankActivitiesInfoOkPro>() {}
export class ActivitiesGetRankActivitiesInfoOkPro extends AbstractData {}
export class ActivitiesGetRankActivitiesStatusPro extends question<ActivitiesGetRankActivitiesStatusOkPro>() {}
export class ActivitiesGetRankActivitiesStatusOkPro extends AbstractData {}
/**
 * Differs from the pair above only by Activity in place of Activities; they are separate classes
 * with separate replies, so check the spelling when importing.
 */
export class ActivitiesGetRankActivityStatusPro extends question<ActivitiesGetRankActivityStatusOkPro>() {}
export class ActivitiesGetRankActivityStatusOkPro extends AbstractData {}
export class ActivitiesReceiveFreeRechargeGiftPro extends request<ActivitiesReceiveFreeRechargeGiftOkPro>() {}
export class ActivitiesReceiveFreeRechargeGiftOkPro extends AbstractData {}
export class ActivitiesReceiveOnlineRewardPro extends request<ActivitiesReceiveOnlineRewardOkPro>() {}
export class ActivitiesReceiveOnlineRewardOkPro extends AbstractData {}
export class ActivitiesReceiveRankActivityTaskPro extends request<ActivitiesReceiveRankActivityTaskOkPro>() {}
export class ActivitiesReceiveRankActivityTaskOkPro extends AbstractData {}
export class ActivitiesSignAccPro extends request<ActivitiesSignAccOkPro>() {}
export class ActivitiesSignAccOkPro extends AbstractData {}
export class ActivitiesTimeGiftNotShowPro extends request<ActivitiesTimeGiftNotShowOkPro>() {}
export class ActivitiesTimeGiftNotShowOkPro extends AbstractData {}

// Runs as a side effect of loading the module, so the messages are registered only once something
// imports it.
register('ACTIVITIES', messages);
