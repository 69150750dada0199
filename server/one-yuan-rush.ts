// The rush that one yuan opens: goals with a reward each.
import { activityGoals } from '@content/activities';
import { ActId } from '@script/names/enums/activities';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesGetOneDollarContentOkPro,
  ActivitiesGetOneDollarContentPro,
} from '@script/proto/activities';
import { atEndOf, callsFor, checkRunning, contentsOf, onContent, receiveAll } from './activities';
import { type Player, columnsOf, on, part, refuse, reply } from './frame';
import { progressOf } from './goals';
import { offer, once, timesBought } from './purchase';

const RUSH = 45,
  contents = contentsOf(ActId.oneRush),
  claimed = part('rush', () => ({ ids: [] as number[] }));
const stepOf = (player: Player, id: number) =>
  progressOf(player, activityGoals.get(id)!, claimed(player).ids.includes(id));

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
    ...columnsOf(contents.map(({ id }) => stepOf(player, id))),
  }),
);
callsFor(
  ActId.oneRush,
  player =>
    timesBought(player, RUSH) > 0 &&
    contents.some(({ id }) => stepOf(player, id).status === TaskStatus.Completed),
);
onContent(ActId.oneRush, (player, { id }) => {
  if (!timesBought(player, RUSH)) refuse('请先购买一元礼包。');
  if (stepOf(player, id).status !== TaskStatus.Completed) refuse('未达到领取条件');
  claimed(player).ids.push(id);
});
atEndOf(ActId.oneRush, player => receiveAll(player, contents));
