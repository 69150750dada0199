// What the campaign's progress brings beside its spoils: the score of the stages, and a draw for each point on a list.
import { rowsOf, settings } from '@content/tables';
import { gift } from '@content/goods';
import type { ActivitiesContentConfig } from '@script/config/rows';
import { ActId } from '@script/misc/enums/activities';
import { TaskStatus } from '@script/misc/enums/tasks';
import {
  ActivitiesGetActivitiesTaskGivingOkPro,
  ActivitiesGetActivitiesTaskGivingPro,
  ActivitiesStageRewardOkPro,
  ActivitiesStageRewardPro,
} from '@script/proto/activities';
import { type Player, on, part, refuse, reply } from './frame';
import { onContent } from './activities';
import { onReward } from './rewards';

/**
 * STAGES is the number under which the claim is registered with onReward, while SCORE is a good
 * that the player owns.
 */
const SCORE = 12006,
  STAGES = 4,
  TARGET = Number(settings(26).value1),
  TREASURE = gift('仙玉 3000');
const stages = part('stages', () => ({ isReceived: false }));

on(ActivitiesStageRewardPro, player =>
  reply(ActivitiesStageRewardOkPro, { score: player.owns(SCORE), receive: stages(player).isReceived }),
);
// The score is compared and not spent, so the flag alone keeps the treasure from being granted
// twice.
onReward(STAGES, player => {
  if (stages(player).isReceived) refuse('已领取');
  if (player.owns(SCORE) < TARGET) refuse('积分不足');
  stages(player).isReceived = true;
  return player.grant(TREASURE.ids, TREASURE.nums);
});

/**
 * Claimed rows are kept in two lists: one for draws tied to a campaign point, and a daily one for
 * the rest.
 */
const DRAWS = rowsOf('ActivitiesContentConfig').filter(row => row.activities_id === ActId.UnlimitedDraw),
  draws = part('draws', () => ({ received: [] as number[] })),
  drawsToday = part('drawsToday', () => ({ received: [] as number[] }), 'daily');

/** a draw for a campaign point, as 1_1005, or one of each day */
const pointOf = ({ condition_num }: ActivitiesContentConfig) => Number(condition_num.split('_')[1] ?? 0);
/**
 * The point picks the list: 1_1005 gives 1005 and the lasting one, while a condition without a
 * second part gives 0 and the daily one.
 */
const receivedOf = (player: Player, row: ActivitiesContentConfig) =>
  (pointOf(row) ? draws(player) : drawsToday(player)).received;
function statusOf(player: Player, row: ActivitiesContentConfig) {
  // This must be asked first, since a claimed row still meets its condition. A daily draw has
  // point 0, which any player has reached, so it is Completed until it is claimed.
  if (receivedOf(player, row).includes(row.id)) return TaskStatus.Received;
  return player.figure('point') >= pointOf(row) ? TaskStatus.Completed : TaskStatus.Ongoing;
}
on(ActivitiesGetActivitiesTaskGivingPro, player => {
  const status = DRAWS.map(row => statusOf(player, row));
  // The lists belong together by position. A claimed draw still reports 1 of 1, as only Ongoing
  // counts as 0.
  return reply(ActivitiesGetActivitiesTaskGivingOkPro, {
    contentId: DRAWS.map(({ id }) => id),
    status,
    now: status.map(it => `${Number(it !== TaskStatus.Ongoing)}`),
    need: status.map(() => '1'),
  });
});
onContent(ActId.UnlimitedDraw, (player, row) => {
  // Completed also rules out Received, so a row enters its list once.
  if (statusOf(player, row) !== TaskStatus.Completed) refuse('未达到领取条件');
  receivedOf(player, row).push(row.id);
});
