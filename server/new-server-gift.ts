// A gift on each of a sect's first three days, for whoever has topped up enough on it.
import { rowsById } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { GiftKind } from '@script/names/enums/wire';
import {
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetOpenRechargeInfoPro,
} from '@script/proto/activities';
import { type Player, dayOf, deedsToday, on, part, profile, refuse, reply, today } from './frame';
import { redDot } from './reddots';
import { onReward } from './rewards';

const ROWS = rowsById('ActivitiesContentConfig'),
  GOALS = [404, 405, 406].map(id => ROWS.get(id)!);

const gift = part('newServerGift', () => ({ isTaken: false }), 'daily'),
  openDay = (player: Player) => 1 + today() - dayOf(profile(player).created),
  paidToday = (player: Player) => deedsToday(player).recharge ?? 0;
on(ActivitiesGetOpenRechargeInfoPro, player =>
  reply(ActivitiesGetOpenRechargeInfoOkPro, {
    openDay: openDay(player),
    receive: gift(player).isTaken,
    dailyNum: paidToday(player),
  }),
);
onReward(GiftKind.NewServer, player => {
  const goal = GOALS[openDay(player) - 1];
  if (!goal || paidToday(player) < goal.process) return refuse('未达到领取条件');
  if (gift(player).isTaken) refuse('已领取');
  gift(player).isTaken = true;
  return player.grant(goal.reward_item_ids, goal.reward_item_num);
});
redDot(redDotType.NewServerGiftReceive, player => {
  const goal = GOALS[openDay(player) - 1];
  return !!goal && !gift(player).isTaken && paidToday(player) >= goal.process;
});
