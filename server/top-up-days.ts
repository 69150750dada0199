// Days of a month with a purchase: boxes open for so many of them.
import { ActId } from '@script/names/enums/activities';
import { redDotType } from '@script/names/enums/redDots';
import { TaskType } from '@script/names/enums/tasks';
import {
  ActivitiesGetRechargeDayCountInfoOkPro,
  ActivitiesGetRechargeDayCountInfoPro,
} from '@script/proto/activities';
import { atEndOf } from './activities';
import { openAll, scoreBoxes } from './boxes';
import { type Player, on, part, reply, thisMonth, today } from './frame';
import { onPurchase } from './purchase';
import { redDot } from './reddots';

/**
 * A function, not a constant, so that each player and each month gets a boxes array of its own.
 */
const newMonth = () => ({ month: thisMonth(), count: 0, last: 0, boxes: [] as number[] }),
  kept = part('topUpDays', newMonth);
/**
 * Renews the state in place when the month has changed. Everything below reads through it, so the
 * first look in a new month already finds a count of 0 and no boxes taken.
 */
function days(player: Player) {
  const state = kept(player);
  return state.month === thisMonth() ? state : Object.assign(state, newMonth());
}
onPurchase(player => {
  const state = days(player);
  // Days are counted, not purchases: three on one day raise the count by 1.
  if (state.last === today()) return;
  state.last = today();
  state.count++;
});

/**
 * Taken boxes and score come from the same renewed state, so boxes of last month cannot block
 * those of this one.
 */
const boxes = scoreBoxes(TaskType.PaidDays, {
  taken: player => days(player).boxes,
  score: player => days(player).count,
  cause: '充值天数不足',
});
redDot(redDotType.AccumulativeDailyRecharge, boxes.isReady);
atEndOf(ActId.Rechargedays, player => openAll(player, TaskType.PaidDays));
on(ActivitiesGetRechargeDayCountInfoPro, player =>
  reply(ActivitiesGetRechargeDayCountInfoOkPro, {
    receives: boxes.flags(player),
    rechargeDay: days(player).count,
  }),
);
