// All that is given for the asking: for the day, for what he has reached, and in activities.
import { rowsOf } from '@content/tables';
import { ActId } from '@script/names/enums/activities';
import { ALL_MAILS, EVERY_LEVEL } from '@script/names/enums/wire';
import {
  ActivitiesBreakGoldenEggPro,
  ActivitiesBuyFreeBuyPro,
  ActivitiesBuyVipWealPro,
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveDailyTimeRewardPro,
  ActivitiesReceiveItemPro,
  ActivitiesReceiveLuckyTemplatePro,
  ActivitiesReceiveRechargeGiftPro,
  ActivitiesReceiveSevenLoginPro,
  ActivitiesReceiveVipRewardPro,
  ActivitiesSignPro,
} from '@script/proto/activities';
import { ActivityReceiveActivityRedPackPro, ActivityReceiveRankTaskScorePro } from '@script/proto/activity';
import { MailGetMailListPro, MailReceiveMailItemPro } from '@script/proto/mail';
import {
  PlayerReceiveBattlePassPro,
  PlayerReceiveOffTimeIncomePro,
  PlayerReceivePlayPreviewPro,
  PlayerReceivePlayerLevelPro,
  PlayerReceivePlayerLevelRewardPro,
  PlayerVipExpFirstLoginPro,
} from '@script/proto/player';
import { TaskReceiveTaskScorePro } from '@script/proto/task';
import { TopRewardTopListPro } from '@script/proto/top';
import { TradeGodLotteryItemsPro } from '@script/proto/trade';
import { contentsOf, isRunning } from '../../server/activities';
import { boxesOf } from '../../server/boxes';
import type { Hand } from './hand';

/** of tasks, the union, the tower, signing in and the carnivals; those of funds are sold */
const FREE_BOXES = [1, 2, 3, 4, 6, 10, 14, 16, 17, 18],
  /** whose contents are given one by one */
  ACTIVITIES = [
    ...[ActId.SevenTarge, ActId.qdhd, ActId.UnlimitedDraw, ActId.oneRush, ActId.zjd],
    ...[ActId.marchingOrder1, ActId.marchingOrder2, ActId.marchingOrder3, ActId.marchingOrder4],
  ],
  PASSES = [...new Set(rowsOf('BattlePassConfig').map(row => row.activity_id))],
  ENVELOPES = contentsOf(13),
  CONTESTS = rowsOf('RankActivityTypeConfig'),
  VAULTS = rowsOf('GodLotteryPoolConfig'),
  DAILY = 1,
  FREE = 1;

/**
 * Nothing is checked beforehand: `does` turns a refusal by the server into false, so whatever is
 * not due or already taken is simply passed over. Errors other than a refusal still stop the run.
 */
export function takeGifts(hand: Hand) {
  hand.does(PlayerReceiveOffTimeIncomePro);
  hand.does(PlayerReceivePlayerLevelPro);
  hand.does(PlayerVipExpFirstLoginPro);
  hand.does(ActivitiesReceiveVipRewardPro);
  hand.does(ActivitiesBuyVipWealPro);
  hand.does(ActivitiesReceiveRechargeGiftPro, { rechargeGiftType: DAILY, sort: FREE });
  // The first day that the server grants ends the loop, so one call signs for at most one day. If
  // days 1 to 4 are refused and 5 is granted, 6 to 31 are not asked for.
  for (let day = 1; day < 32; day++) if (hand.does(ActivitiesSignPro, { signType: 1, day })) break;
  // Without a break, unlike signing: several of the eight days may be granted in one call.
  for (let day = 1; day < 9; day++) hand.does(ActivitiesReceiveSevenLoginPro, { day });
  for (const stage of [1, 2, 3]) hand.does(ActivitiesReceiveDailyTimeRewardPro, { stage });
  for (const { level } of rowsOf('LevelRewardConfig'))
    hand.does(PlayerReceivePlayerLevelRewardPro, { level });
  for (const { id } of rowsOf('PlayPreviewConfig')) hand.does(PlayerReceivePlayPreviewPro, { playId: id });
  for (const { id } of ENVELOPES) hand.does(ActivityReceiveActivityRedPackPro, { contentId: id });
  for (const { id } of rowsOf('RankTypeConfig')) hand.does(TopRewardTopListPro, { topType: id });
  // its price comes back some days later
  for (const { id } of rowsOf('FreeBuyConfig')) hand.does(ActivitiesBuyFreeBuyPro, { freeBuyId: id });
  // Ends at the first refusal, or after 1000 grants, the default limit of `repeats`.
  hand.repeats(ActivitiesReceiveLuckyTemplatePro);
  for (const { id } of VAULTS) hand.does(TradeGodLotteryItemsPro, { lotteryId: id, num: 1 });
  takeLetters(hand);
}
/**
 * Stands apart from `takeGifts` because a visit calls it again after the stay, when time has gone
 * by. Each of the seven types is asked for until refused, 20 times at most, so a call gets no more
 * than 140 such items.
 */
export function takeLetters(hand: Hand) {
  hand.does(MailGetMailListPro);
  hand.does(MailReceiveMailItemPro, { mailId: ALL_MAILS });
  // for the time that he spends here, too
  for (let receiveType = 1; receiveType < 8; receiveType++)
    hand.repeats(ActivitiesReceiveItemPro, { receiveType }, 20);
}

/** for what he has reached: in activities and competitions, and for scores of all kinds */
export function collect(hand: Hand) {
  const { player } = hand;
  for (const activity of ACTIVITIES)
    if (isRunning(player, activity))
      for (const { id } of contentsOf(activity))
        hand.does(ActivitiesReceiveActivitiesContentPro, { contentId: id });
  // Two keys are at work: the boxes are found by `rank_reward_type`, but the request names the
  // activity's own id.
  for (const { id: activityId, rank_reward_type } of CONTESTS)
    if (isRunning(player, activityId))
      for (const { sort } of boxesOf(rank_reward_type))
        hand.does(ActivityReceiveRankTaskScorePro, { activityId, sort });
  // Rows of the table that share an activity are merged in PASSES, so each pass costs one request.
  // Whether it is running isn't looked up here; a refusal does no harm to the loop.
  for (const activityId of PASSES) hand.does(PlayerReceiveBattlePassPro, { activityId, level: EVERY_LEVEL });
  for (const type of FREE_BOXES)
    for (const { sort } of boxesOf(type)) hand.does(TaskReceiveTaskScorePro, { receiveType: type, sort });
  // `filter` is used for its side effect: unlike `some`, it tries all three eggs in every round,
  // even after a success. If 1 and 3 break, another round follows; only a round with three
  // refusals ends the loop, which has no limit of its own.
  for (let broken = true; broken;)
    broken = [1, 2, 3].filter(index => hand.does(ActivitiesBreakGoldenEggPro, { index })).length > 0;
}
