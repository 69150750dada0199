// Three meals a day: free at their hours, for some jade when they were missed. Whoever has eaten has new strength.
import { gift } from '@content/goods';
import { settings } from '@content/tables';
import { redDotType } from '@script/names/enums/redDots';
import { Tunable } from '@script/names/enums/tunables';
import {
  ActivitiesGetDailyTimeRewardInfoOkPro,
  ActivitiesGetDailyTimeRewardInfoPro,
  ActivitiesReceiveDailyTimeRewardOkPro,
  ActivitiesReceiveDailyTimeRewardPro,
} from '@script/proto/activities';
import { minuteOfDay, minutesOf, on, part, refuse, reply, takeOnce } from './frame';
import { redDot } from './reddots';
import { refreshAll } from './stamina';

/**
 * Jade and price come from the same row as the hours. They are turned into numbers only where a
 * missed meal is paid for.
 */
const { value1, value2, value3, value4: coin, value5: price } = settings(Tunable.Meals),
  /** first and last minute of each meal */
  HOURS = [value1, value2, value3].map(minutesOf),
  MEALS = ['仙玉 30, 招贤令 1', '仙玉 30, 招贤令 1', '仙玉 40, 招贤令 1'].map(gift),
  eaten = part('meals', () => ({ received: [] as number[] }), 'daily');

/**
 * Both ends count: a meal is still free during its last minute.
 */
const isOpen = (meal: number) => minuteOfDay() >= HOURS[meal]![0] && minuteOfDay() <= HOURS[meal]![1];

// Only a meal that is open right now lights the dot; a missed one that could still be bought does
// not.
redDot(redDotType.MealTime, player =>
  MEALS.some((_, meal) => isOpen(meal) && !eaten(player).received.includes(meal)),
);

on(ActivitiesGetDailyTimeRewardInfoPro, player =>
  reply(ActivitiesGetDailyTimeRewardInfoOkPro, {
    receives: MEALS.map((_, meal) => eaten(player).received.includes(meal)),
  }),
);
on(ActivitiesReceiveDailyTimeRewardPro, (player, { stage }) => {
  // Stages count from 1 and meals from 0: stage 3 is meal 2, while stages 0 and 4 find no goods
  // and are refused.
  const meal = stage - 1,
    goods = MEALS[meal] ?? refuse('没有这一餐');
  takeOnce(eaten(player).received, meal, '已享用');
  // Since too early is refused here, a meal that isn't open on the next line must be over, and
  // only then is jade taken.
  if (minuteOfDay() < HOURS[meal]![0]) refuse('时辰未到');
  if (!isOpen(meal)) player.pay(Number(coin), Number(price));
  refreshAll(player);
  return reply(ActivitiesReceiveDailyTimeRewardOkPro, player.grant(goods.ids, goods.nums));
});
