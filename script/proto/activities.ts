import * as messages from './activities';
import { AbstractData, ItemData, note, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';

export class ActivitiesGetActivitiesListPro extends question<ActivitiesGetActivitiesListOkPro>() {}
/** The activities that run, pushed whole: when each runs, and when it is shown. In epoch seconds. */
export class ActivitiesGetActivitiesListOkPro extends AbstractData.of({ id: INTS, startTime: INTS, endTime: INTS, preShowTime: INTS, endShowTime: INTS }) {}
/** receiveType: GiftKind */
export class ActivitiesReceiveItemPro extends request<ActivitiesReceiveItemOkPro>().of({ receiveType: INT }) {}
export class ActivitiesReceiveItemOkPro extends ItemData.of({ receiveType: INT }) {}
export class ActivitiesGetFirstRechargeInfoPro extends question<ActivitiesGetFirstRechargeInfoOkPro>() {}
/** One entry a gear: its product, whether it is paid, what is taken of its days. */
export class ActivitiesGetFirstRechargeInfoOkPro extends AbstractData.of({ rechargeIds: INTS, rechargeSigns: BOOLEANS, fistRewards: STRINGS }) {}
export class ActivitiesReceiveFirstRechargePro extends request<ActivitiesReceiveFirstRechargeOkPro>().of({ rechargeId: INT, day: BYTE }) {}
export class ActivitiesReceiveFirstRechargeOkPro extends ItemData {}
export class ActivitiesGetTimePackListPro extends question<ActivitiesGetTimePackListOkPro>() {}
/** packs offered until their deadline */
export class ActivitiesGetTimePackListOkPro extends AbstractData.of({ newPack: BOOLEAN, ids: INTS, rechargeIds: INTS, timePackTypes: INTS, endTimes: INTS, createTimes: INTS }) {}
export class ActivitiesGetMonthlyCardsPro extends question<ActivitiesGetMonthlyCardsOkPro>() {}
export class ActivitiesGetMonthlyCardsOkPro extends AbstractData.of({
  normalCardAward: BOOLEAN,
  normalCardExpireDays: INT,
  advancedCardAward: BOOLEAN,
  advancedCardExpireDays: INT,
}) {}
/** 1 the month card, 2 the lifelong card */
export class ActivitiesReceiveMonthlyCardPro extends request<ActivitiesReceiveMonthlyCardOkPro>().of({ receiveType: INT }) {}
export class ActivitiesReceiveMonthlyCardOkPro extends ItemData {}
/** feeds the jade beast, activity 8 */
export class ActivitiesBuyActivitiesPro extends request<ActivitiesBuyActivitiesOkPro>().of({ activitiesId: INT }) {}
export class ActivitiesBuyActivitiesOkPro extends AbstractData {}
export class ActivitiesGetLevelGrowInfoPro extends question<ActivitiesGetLevelGrowInfoOkPro>() {}
/** The funds by level, logins, campaign, disciples and tower: bought or not, and what is taken. */
export class ActivitiesGetLevelGrowInfoOkPro extends AbstractData.of({
  loginDay: INT,
  climbNum: INT,
  levelBuy: BOOLEAN,
  levelReceiveBox: BOOLEANS,
  loginBuy: BOOLEAN,
  loginReceiveBox: BOOLEANS,
  pointBuy: BOOLEAN,
  pointReceiveBox: BOOLEANS,
  empBuy: BOOLEAN,
  empReceiveBox: BOOLEANS,
  climbBuy: BOOLEAN,
  climbReceiveBox: BOOLEANS,
}) {}
export class ActivitiesGetWxRewardInfoPro extends question<ActivitiesGetWxRewardInfoOkPro>() {}
/** rewards for sharing, subscribing and collecting that are taken */
export class ActivitiesGetWxRewardInfoOkPro extends AbstractData.of({ shareIds: INTS, shareRewards: BOOLEANS, shareNum: INT, checkReward: BOOLEAN, collectReward: BOOLEAN }) {}
/** the player has shared the game */
export class ActivitiesAddWxRecordPro extends note<ActivitiesAddWxRecordOkPro>() {}
export class ActivitiesAddWxRecordOkPro extends AbstractData {}
export class ActivitiesGetActivitiesTemplateTaskPro extends question<ActivitiesGetActivitiesTemplateTaskOkPro>() {}
/** The carnival of activity 101. status 1 open, 2 done, 3 taken */
export class ActivitiesGetActivitiesTemplateTaskOkPro extends AbstractData.of({
  startTime: INT,
  endTime: INT,
  stage: INT,
  contentId: INTS,
  status: INTS,
  now: STRINGS,
  need: STRINGS,
  boxReceive: BOOLEANS,
  boxScore: INT,
}) {}
export class ActivitiesGetVipRewardListPro extends question<ActivitiesGetVipRewardListOkPro>() {}
export class ActivitiesGetVipRewardListOkPro extends AbstractData.of({
  vipLevelNow: INT,
  vipExpNow: INT,
  vipLevel: INTS,
  receiveStatus: INTS,
  vipExp: INTS,
  wealStatus: BOOLEAN,
  wealPayStatus: BOOLEAN,
}) {}
/** the VIP level's gift of the day */
export class ActivitiesReceiveVipRewardPro extends request<ActivitiesReceiveVipRewardOkPro>() {}
export class ActivitiesReceiveVipRewardOkPro extends ItemData {}
export class ActivitiesGetSignAwardListPro extends question<ActivitiesGetSignAwardListOkPro>() {}
/** Three tracks of thirty days, two of which are bought; each flag is a day's reward taken. */
export class ActivitiesGetSignAwardListOkPro extends AbstractData.of({
  sign2Buy: BOOLEAN,
  sign3Buy: BOOLEAN,
  sign1Flag: BOOLEANS,
  sign2Flag: BOOLEANS,
  sign3Flag: BOOLEANS,
  dailySign: BOOLEAN,
  nowDay: INT,
  round: INT,
}) {}
export class ActivitiesGetSevenActivitiesContentPro extends question<ActivitiesGetSevenActivitiesContentOkPro>() {}
/** The goals of the first seven days. status 1 open, 2 done, 3 taken */
export class ActivitiesGetSevenActivitiesContentOkPro extends AbstractData.of({
  startTime: INT,
  endTime: INT,
  stage: INT,
  contentId: INTS,
  status: INTS,
  now: STRINGS,
  need: STRINGS,
  boxReceive: BOOLEANS,
  boxScore: INT,
}) {}
/** the tasks of the unlimited draw */
export class ActivitiesGetActivitiesTaskGivingPro extends question<ActivitiesGetActivitiesTaskGivingOkPro>() {}
/** status 1 open, 2 done, 3 taken */
export class ActivitiesGetActivitiesTaskGivingOkPro extends AbstractData.of({ contentId: INTS, status: INTS, now: STRINGS, need: STRINGS }) {}
/** takes the reward of any activity's task */
export class ActivitiesReceiveActivitiesContentPro extends request<ActivitiesReceiveActivitiesContentOkPro>().of({ contentId: INT }) {}
export class ActivitiesReceiveActivitiesContentOkPro extends ItemData {}
export class ActivitiesGetSevenLoginInfoPro extends question<ActivitiesGetSevenLoginInfoOkPro>() {}
/** stage: days reached; nextTime: when the next one opens */
export class ActivitiesGetSevenLoginInfoOkPro extends AbstractData.of({ contentIds: INTS, receiveStatus: BOOLEANS, stage: INT, nextTime: INT, startTime: INT, endTime: INT }) {}
export class ActivitiesReceiveSevenLoginPro extends request<ActivitiesReceiveSevenLoginOkPro>().of({ day: BYTE, contentId: INT }) {}
export class ActivitiesReceiveSevenLoginOkPro extends ItemData {}
/** signType is the track */
export class ActivitiesSignPro extends request<ActivitiesSignOkPro>().of({ signType: INT, day: INT }) {}
export class ActivitiesSignOkPro extends ItemData {}
/** signs a missed day */
export class ActivitiesRepairSignPro extends request<ActivitiesRepairSignOkPro>().of({ day: INT }) {}
export class ActivitiesRepairSignOkPro extends ItemData {}
export class ActivitiesGetRankActivityInfoPro extends question<ActivitiesGetRankActivityInfoOkPro>() {}
/** the servers that compete */
export class ActivitiesGetRankActivityInfoOkPro extends AbstractData.of({ serverIds: INTS, areaNames: STRINGS }) {}
/** the weekly packs of activity 39, or the monthly ones of 40 */
export class ActivitiesGetRoundPackListPro extends question<ActivitiesGetRoundPackListOkPro>().of({ activityId: INT }) {}
export class ActivitiesGetRoundPackListOkPro extends AbstractData.of({ activityId: INT, packIds: INTS, restNums: INTS }) {}
export class ActivitiesReceiveFreeRoundPackPro extends request<ActivitiesReceiveFreeRoundPackOkPro>().of({ activityId: INT, packId: INT }) {}
export class ActivitiesReceiveFreeRoundPackOkPro extends ItemData {}
export class ActivitiesGetDailyRechargeGiftInfoPro extends question<ActivitiesGetDailyRechargeGiftInfoOkPro>() {}
export class ActivitiesGetDailyRechargeGiftInfoOkPro extends AbstractData.of({ buyFlag: BOOLEANS, todayBuy: BOOLEAN, packEndTime: INT, endTime: INT }) {}
export class ActivitiesReceiveRechargeGiftPro extends request<ActivitiesReceiveRechargeGiftOkPro>().of({ rechargeGiftType: INT, sort: BYTE, isAuto: BOOLEAN }) {}
export class ActivitiesReceiveRechargeGiftOkPro extends ItemData {}
export class ActivitiesGetRechargeDayCountInfoPro extends question<ActivitiesGetRechargeDayCountInfoOkPro>() {}
export class ActivitiesGetRechargeDayCountInfoOkPro extends AbstractData.of({ receives: BOOLEANS, rechargeDay: INT }) {}
export class ActivitiesGetFreeBuyInfoPro extends question<ActivitiesGetFreeBuyInfoOkPro>() {}
export class ActivitiesGetFreeBuyInfoOkPro extends AbstractData.of({ buyFlag: BOOLEANS, endTime: INT }) {}
export class ActivitiesBuyFreeBuyPro extends request<ActivitiesBuyFreeBuyOkPro>().of({ freeBuyId: INT }) {}
export class ActivitiesBuyFreeBuyOkPro extends ItemData {}
export class ActivitiesGetDailyTimeRewardInfoPro extends question<ActivitiesGetDailyTimeRewardInfoOkPro>() {}
/** today's three meals, taken or not */
export class ActivitiesGetDailyTimeRewardInfoOkPro extends AbstractData.of({ receives: BOOLEANS }) {}
/** the meal, 1 to 3 */
export class ActivitiesReceiveDailyTimeRewardPro extends request<ActivitiesReceiveDailyTimeRewardOkPro>().of({ stage: INT }) {}
export class ActivitiesReceiveDailyTimeRewardOkPro extends ItemData {}
export class ActivitiesGetOnlineRewardInfoPro extends question<ActivitiesGetOnlineRewardInfoOkPro>() {}
/** seconds online, and the rewards taken */
export class ActivitiesGetOnlineRewardInfoOkPro extends AbstractData.of({ time: INT, receives: BOOLEANS }) {}
export class ActivitiesGetOpenRechargeInfoPro extends question<ActivitiesGetOpenRechargeInfoOkPro>().of({ prompt: BOOLEAN }) {}
/** the new server's gift: day, taken or not, today's payments */
export class ActivitiesGetOpenRechargeInfoOkPro extends AbstractData.of({ openDay: INT, receive: BOOLEAN, dailyNum: INT, prompt: BOOLEAN }) {}
export class ActivitiesGetWeeklyRewardInfoPro extends question<ActivitiesGetWeeklyRewardInfoOkPro>() {}
/** whether the weekend's reward of the day is taken */
export class ActivitiesGetWeeklyRewardInfoOkPro extends AbstractData.of({ receive: BOOLEAN }) {}
export class ActivitiesGetLuckyTemplateInfoPro extends question<ActivitiesGetLuckyTemplateInfoOkPro>() {}
/** money paid, draws made, and the luck of others: name and amount joined by "|" */
export class ActivitiesGetLuckyTemplateInfoOkPro extends AbstractData.of({ rechargeNum: INT, num: INT, history: STRINGS }) {}
/** one lucky draw */
export class ActivitiesReceiveLuckyTemplatePro extends request<ActivitiesReceiveLuckyTemplateOkPro>() {}
export class ActivitiesReceiveLuckyTemplateOkPro extends ItemData {}
export class ActivitiesGetGoldenEggContentPro extends question<ActivitiesGetGoldenEggContentOkPro>() {}
/** broken eggs, records joined by "|", and the tasks that earn hammers */
export class ActivitiesGetGoldenEggContentOkPro extends AbstractData.of({
  boxStatus: BOOLEANS,
  records: STRINGS,
  contentId: INTS,
  status: INTS,
  now: STRINGS,
  need: STRINGS,
  buyFlag: BOOLEAN,
}) {}
/** the egg, 1 to 3 */
export class ActivitiesBreakGoldenEggPro extends request<ActivitiesBreakGoldenEggOkPro>().of({ index: INT }) {}
export class ActivitiesBreakGoldenEggOkPro extends ItemData {}
export class ActivitiesStageRewardPro extends question<ActivitiesStageRewardOkPro>() {}
/** the score of the stages, and whether its reward is taken */
export class ActivitiesStageRewardOkPro extends AbstractData.of({ score: INT, receive: BOOLEAN }) {}
/** the VIP level's bargain of the day */
export class ActivitiesBuyVipWealPro extends request<ActivitiesBuyVipWealOkPro>() {}
export class ActivitiesBuyVipWealOkPro extends ItemData {}
export class ActivitiesGetOneDollarContentPro extends question<ActivitiesGetOneDollarContentOkPro>() {}
/** the one-yuan rush: bought or not, and its tasks */
export class ActivitiesGetOneDollarContentOkPro extends AbstractData.of({ buyFlag: BOOLEAN, contentId: INTS, status: INTS, now: STRINGS, need: STRINGS }) {}
export class ActivitiesGetUnlimitedPro extends question<ActivitiesGetUnlimitedOkPro>() {}
/** the two offers, bought and taken, and the seconds left of the bundle */
export class ActivitiesGetUnlimitedOkPro extends AbstractData.of({ buyFlag: BOOLEANS, rechargeGiftId: INTS, rewardFlag: BOOLEANS, discountTime: INT }) {}
/** 47 the first offer, 48 the second */
export class ActivitiesUnlimitedRewardPro extends request<ActivitiesUnlimitedRewardOkPro>().of({ rechargeGiftId: INT }) {}
export class ActivitiesUnlimitedRewardOkPro extends ItemData {}

register('ACTIVITIES', messages);
