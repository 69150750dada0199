// A reward for each of the first seven days on which a player logs in.
import { ActId } from '@script/names/enums/activities';
import {
  ActivitiesGetSevenLoginInfoOkPro,
  ActivitiesGetSevenLoginInfoPro,
  ActivitiesReceiveSevenLoginOkPro,
  ActivitiesReceiveSevenLoginPro,
} from '@script/proto/activities';
import { activityTimes, atEndOf, checkRunning, contentsOf } from './activities';
import {
  type Goods,
  type Player,
  deeds,
  midnight,
  on,
  part,
  refuse,
  reply,
  takeAll,
  takeOnce,
  today,
} from './frame';

/**
 * `reached` stops at the number of rewards: with seven of them, a ninth day of login still gives
 * 7. A player without a noted login has reached 0.
 */
const DAYS = contentsOf(ActId.SevenLogin),
  logins = part('sevenDays', () => ({ received: [] as number[] })),
  reached = (player: Player) => Math.min(DAYS.length, deeds(player).login ?? 0);

on(ActivitiesGetSevenLoginInfoPro, player => {
  const { start, end } = activityTimes(player, ActId.SevenLogin),
    { received } = logins(player);
  // The ids and flags follow the rows, while `received` holds days and not ids, so the flags
  // compare by `stage`.
  return reply(ActivitiesGetSevenLoginInfoOkPro, {
    contentIds: DAYS.map(({ id }) => id),
    receiveStatus: DAYS.map(({ stage }) => received.includes(stage)),
    stage: reached(player),
    nextTime: midnight(today() + 1),
    startTime: start,
    endTime: end,
  });
});
/**
 * Notes the day as taken but gives nothing itself: the request grants the result, and the end of
 * the activity hands it on. The note comes last, after the activity and the day are checked, so a
 * refused day isn't marked as taken.
 */
function receive(player: Player, day: number): Goods {
  const reward = DAYS.find(({ stage }) => stage === day);
  checkRunning(player, ActId.SevenLogin);
  if (!reward || day > reached(player)) refuse('未达到领取天数');
  takeOnce(logins(player).received, day);
  return [reward.reward_item_ids, reward.reward_item_num];
}
on(ActivitiesReceiveSevenLoginPro, (player, { day }) =>
  reply(ActivitiesReceiveSevenLoginOkPro, player.grant(...receive(player, day))),
);
// Goes through the days with the same function as the request, so a day already taken can't come a
// second time.
atEndOf(ActId.SevenLogin, player => takeAll(DAYS, ({ stage }) => receive(player, stage)));
