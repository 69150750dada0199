// Rewards for the time that a player spends here in a day.
import { rowsOf } from '@content/tables';
import { GiftKind } from '@script/names/enums/wire';
import {
  ActivitiesGetOnlineRewardInfoOkPro,
  ActivitiesGetOnlineRewardInfoPro,
} from '@script/proto/activities';
import { growing, grown, on, onDay, onEnter, onLeave, part, refuse, regrow, reply } from './frame';
import { onReward } from './rewards';

/**
 * Measures how long a player is present in a day and pays the steps in ascending sort. The seconds
 * grow at rate 1 from entering to leaving, and stand still otherwise. The number of steps received
 * doubles as the index of the next one.
 */
const STEPS = rowsOf('OnlineRewardConfig').sort((one, other) => one.sort - other.sort),
  online = part('online', () => ({ seconds: growing(0, 1), received: 0 }), 'daily');

onEnter(player => regrow(online(player).seconds, 1));
// who is here at midnight begins anew
onDay(player => void online(player));
// Rate 0 keeps the seconds gathered so far, so a second visit on the same day continues from them.
onLeave(player => regrow(online(player).seconds, 0));

on(ActivitiesGetOnlineRewardInfoPro, player => {
  const { seconds, received } = online(player);
  return reply(ActivitiesGetOnlineRewardInfoOkPro, {
    time: grown(seconds),
    receives: STEPS.map((_, place) => place < received),
  });
});
onReward(GiftKind.Online, player => {
  const today = online(player),
    step = STEPS[today.received] ?? refuse('已全部领取');
  if (grown(today.seconds) < step.time) refuse('在线时长不足');
  today.received++;
  return player.grant(step.item_ids, step.item_nums);
});
