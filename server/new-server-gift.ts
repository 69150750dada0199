// A gift on each of a sect's first three days, for whoever has topped up enough on it.
import { rowsById } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { GiftKind } from '@script/names/enums/wire';
import {
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetOpenRechargeInfoPro,
} from '@script/proto/activities';
import { type Goods, type Player, dayOf, deedsToday, on, part, profile, refuse, reply, today } from './frame';
import { redDot } from './reddots';
import { onReward } from './rewards';
import { atRoundEnd } from './rounds';

/**
 * In order of the days: the first day's goal is at index 0.
 */
const ROWS = rowsById('ActivitiesContentConfig'),
  GOALS = [404, 405, 406].map(id => ROWS.get(id)!);

/**
 * One flag serves three days, so it must start afresh daily. A sect founded today is on day 1, not
 * 0.
 */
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
/**
 * On day 4 there is no goal at index 3, and the claim is refused just like one with too little
 * paid. The flag is set before the goods are returned; the player's own claim and the one at the
 * round's end both come through here, so whichever is second is refused.
 */
function receive(player: Player): Goods {
  const goal = GOALS[openDay(player) - 1];
  if (!goal || paidToday(player) < goal.process) return refuse('未达到领取条件');
  if (gift(player).isTaken) refuse('已领取');
  gift(player).isTaken = true;
  return [goal.reward_item_ids, goal.reward_item_num];
}
onReward(GiftKind.NewServer, player => player.grant(...receive(player)));
// what was paid for on one day waits for no other
atRoundEnd({
  name: '新服贺礼',
  days: () => [today(), today() + 1],
  take: player => [receive(player)],
});
// Repeats the conditions of receive() without refusing or marking anything; a change to one must
// be made in the other.
redDot(redDotType.NewServerGiftReceive, player => {
  const goal = GOALS[openDay(player) - 1];
  return !!goal && !gift(player).isTaken && paidToday(player) >= goal.process;
});
