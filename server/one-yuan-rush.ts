// The rush that one yuan opens: goals with a reward each.
import { activityGoals } from '@content/activities';
import { ActId } from '@script/names/enums/activities';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesGetOneDollarContentOkPro,
  ActivitiesGetOneDollarContentPro,
} from '@script/proto/activities';
import { atEndOf, callsFor, checkRunning, contentsOf, isRunning, onContent, receiveAll } from './activities';
import { columnsOf, on, part, refuse, reply } from './frame';
import { lasting, progressOf } from './goals';
import { offer, once, timesBought } from './purchase';

/**
 * Opens a set of goals to whoever has bought product RUSH. Buying needs the activity to be running
 * and passes through once. Progress is read through stepOf, and a claim adds the goal's id to the
 * player's claimed list, which the next reading of progress takes in.
 */
const RUSH = 45,
  contents = contentsOf(ActId.oneRush),
  claimed = part('rush', () => ({ ids: [] as number[] }));
/**
 * When the activity is not running for the player, lasting is handed no goals at all.
 */
const stepOf = lasting(
  player => (isRunning(player, ActId.oneRush) ? contents : []),
  (player, { id }) => progressOf(player, activityGoals.get(id)!, claimed(player).ids.includes(id)),
);

offer([RUSH], {
  check(player, product) {
    checkRunning(player, ActId.oneRush);
    once(player, product);
  },
});
on(ActivitiesGetOneDollarContentPro, player =>
  reply(ActivitiesGetOneDollarContentOkPro, {
    buyFlag: timesBought(player, RUSH) > 0,
    contentId: contents.map(({ id }) => id),
    ...columnsOf(contents.map(goal => stepOf(player, goal))),
  }),
);
// A completed goal calls the player only after he has bought, since onContent would refuse him
// before that.
callsFor(
  ActId.oneRush,
  player =>
    timesBought(player, RUSH) > 0 &&
    contents.some(goal => stepOf(player, goal).status === TaskStatus.Completed),
);
onContent(ActId.oneRush, (player, goal) => {
  // The purchase is checked first, so a player without it is told to buy even if the goal is
  // completed.
  if (!timesBought(player, RUSH)) refuse('请先购买一元礼包。');
  if (stepOf(player, goal).status !== TaskStatus.Completed) refuse('未达到领取条件');
  claimed(player).ids.push(goal.id);
});
atEndOf(ActId.oneRush, player => receiveAll(player, contents));
