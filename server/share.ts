// Inside a messaging platform players share the game, keep it in their list and let it write to them: rewards for all
// three. The platform doesn't tell the server, so that the game's word has to do.
import {
  ActivitiesAddWxRecordOkPro,
  ActivitiesAddWxRecordPro,
  ActivitiesGetWxRewardInfoOkPro,
  ActivitiesGetWxRewardInfoPro,
} from '@script/proto/activities';
import { boxesOf, onBox, scoreBoxes } from './boxes';
import { on, part, reply, takeOnce } from './frame';

const [SHARED, COLLECTED, SUBSCRIBED] = [11, 12, 13] as const,
  /** further shares of a day don't count */
  MOST = 5,
  shares = part('shares', () => ({ count: 0, taken: [] as number[] }), 'daily'),
  thanked = part('platform', () => ({ taken: [] as number[] }));

const rewards = scoreBoxes(SHARED, {
  taken: player => shares(player).taken,
  score: player => shares(player).count,
  cause: '分享次数不足',
});
on(ActivitiesGetWxRewardInfoPro, player => {
  const { taken: once } = thanked(player);
  return reply(ActivitiesGetWxRewardInfoOkPro, {
    shareIds: boxesOf(SHARED).map(({ id }) => id),
    shareRewards: rewards.flags(player),
    shareNum: shares(player).count,
    checkReward: once.includes(SUBSCRIBED),
    collectReward: once.includes(COLLECTED),
  });
});
on(ActivitiesAddWxRecordPro, player => {
  const today = shares(player);
  today.count = Math.min(MOST, today.count + 1);
  return reply(ActivitiesAddWxRecordOkPro);
});

for (const type of [COLLECTED, SUBSCRIBED]) onBox(type, player => takeOnce(thanked(player).taken, type));
