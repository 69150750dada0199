// Goals of topping up: so many days of a month with a purchase, and so much on each of the first three days.
import { rowsOf } from '@content/tables';
import { redDotType } from '@script/misc/enums/redDots';
import {
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetOpenRechargeInfoPro,
  ActivitiesGetRechargeDayCountInfoOkPro,
  ActivitiesGetRechargeDayCountInfoPro,
} from '@script/proto/activities';
import {
  type Player,
  dayOf,
  deedsToday,
  on,
  part,
  profile,
  refuse,
  reply,
  takeOnce,
  thisMonth,
  today,
} from './frame';
import { onPurchase } from './purchase';
import { redDot } from './reddots';
import { onReward } from './rewards';
import { onBox } from './tasks';

/**
 * The order of GOALS is that of the days: place 0 is the goal of day 1.
 */
const DAYS = 23,
  BOXES = rowsOf('TaskRewardConfig').filter(({ type }) => type === DAYS),
  NEW_SERVER = 2,
  /** the goals of the first three days */
  GOALS = [404, 405, 406].map(id => rowsOf('ActivitiesContentConfig').find(row => row.id === id)!);

const newMonth = () => ({ month: thisMonth(), count: 0, last: 0, boxes: [] as number[] }),
  kept = part('topUpDays', newMonth);
/**
 * Whatever needs the count or the boxes has to come through here, or it would see last month's;
 * the kept object stays the same and only its fields are replaced.
 */
function days(player: Player) {
  const state = kept(player);
  return state.month === thisMonth() ? state : Object.assign(state, newMonth());
}
onPurchase(player => {
  const state = days(player);
  // Further purchases on a day already counted change nothing.
  if (state.last === today()) return;
  state.last = today();
  state.count++;
});
// A box is ready when its score is reached, equality included, and its sort is not among those
// taken.
redDot(redDotType.AccumulativeDailyRecharge, player =>
  BOXES.some(({ sort, score }) => days(player).count >= score && !days(player).boxes.includes(sort)),
);
on(ActivitiesGetRechargeDayCountInfoPro, player =>
  reply(ActivitiesGetRechargeDayCountInfoOkPro, {
    receives: BOXES.map(({ sort }) => days(player).boxes.includes(sort)),
    rechargeDay: days(player).count,
  }),
);
onBox(DAYS, (player, { sort, score }) => {
  // boxes is the kept array itself, already renewed for this month, so what is noted in it lasts.
  const { boxes, count } = days(player);
  takeOnce(boxes, sort);
  if (count < score) refuse('充值天数不足');
});

/**
 * The gift is kept by the day, so isTaken speaks of today's goal only. The day of creation is day
 * 1: created on day 100, a player is at openDay 3 on day 102.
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
onReward(NEW_SERVER, player => {
  // From day 4 on there is no goal at this place, and the claim is refused like one with too
  // little paid.
  const goal = GOALS[openDay(player) - 1];
  if (!goal || paidToday(player) < goal.process) return refuse('未达到领取条件');
  if (gift(player).isTaken) refuse('已领取');
  // Set only after both refusals, so a failed claim leaves the day's gift available.
  gift(player).isTaken = true;
  return player.grant(goal.reward_item_ids, goal.reward_item_num);
});
// Asks the same three things as the claim above; a change to one has to be made in both, or the
// dot would promise a gift that is refused.
redDot(redDotType.NewServerGiftReceive, player => {
  const goal = GOALS[openDay(player) - 1];
  return !!goal && !gift(player).isTaken && paidToday(player) >= goal.process;
});
