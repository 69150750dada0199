// Inside a messaging platform players share the game, keep it in their list and let it write to them: rewards for all
// three. The platform doesn't tell the server, so that the game's word has to do.
import { rowsOf } from '@content/tables';
import {
  ActivitiesAddWxRecordOkPro,
  ActivitiesAddWxRecordPro,
  ActivitiesGetWxRewardInfoOkPro,
  ActivitiesGetWxRewardInfoPro,
} from '@script/proto/activities';
import { on, part, refuse, reply, takeOnce } from './frame';
import { onBox } from './tasks';

const [SHARED, COLLECTED, SUBSCRIBED] = [11, 12, 13] as const,
  REWARDS = rowsOf('TaskRewardConfig').filter(({ type }) => type === SHARED),
  /** further shares of a day don't count */
  MOST = 5,
  shares = part('shares', () => ({ count: 0, taken: [] as number[] }), 'daily'),
  thanked = part('platform', () => ({ taken: [] as number[] }));

on(ActivitiesGetWxRewardInfoPro, player => {
  const { count, taken } = shares(player),
    once = thanked(player).taken;
  return reply(ActivitiesGetWxRewardInfoOkPro, {
    shareIds: REWARDS.map(({ id }) => id),
    shareRewards: REWARDS.map(({ sort }) => taken.includes(sort)),
    shareNum: count,
    checkReward: once.includes(SUBSCRIBED),
    collectReward: once.includes(COLLECTED),
  });
});
on(ActivitiesAddWxRecordPro, player => {
  const today = shares(player);
  today.count = Math.min(MOST, today.count + 1);
  return reply(ActivitiesAddWxRecordOkPro);
});

onBox(SHARED, (player, { sort, score }) => {
  const { count, taken } = shares(player);
  takeOnce(taken, sort);
  if (count < score) refuse('分享次数不足');
});
for (const type of [COLLECTED, SUBSCRIBED]) onBox(type, player => takeOnce(thanked(player).taken, type));
