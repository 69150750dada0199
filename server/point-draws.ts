// Draws for whoever comes so far in the campaign, and one of each day.
import type { ActivitiesContentConfig } from '@script/config/rows';
import { ActId } from '@script/names/enums/activities';
import { TaskStatus } from '@script/names/enums/tasks';
import {
  ActivitiesGetActivitiesTaskGivingOkPro,
  ActivitiesGetActivitiesTaskGivingPro,
} from '@script/proto/activities';
import { contentsOf, onContent } from './activities';
import { type Player, on, part, refuse, reply } from './frame';

/**
 * Hands out draws, some tied to a campaign point and some to the day. A row's condition decides
 * which of two received lists it uses: the lasting one for a point, the daily one otherwise. The
 * status is worked out from that list and the player's point, and a claim writes to the same list.
 */
const DRAWS = contentsOf(ActId.UnlimitedDraw),
  draws = part('draws', () => ({ received: [] as number[] })),
  drawsToday = part('drawsToday', () => ({ received: [] as number[] }), 'daily');

/** a draw for a campaign point, as 1_1005, or one of each day */
const pointOf = ({ condition_num }: ActivitiesContentConfig) => Number(condition_num.split('_')[1] ?? 0);
/**
 * 1_1005 yields 1005 and the lasting list; a condition without a second part yields 0 and the
 * daily list.
 */
const receivedOf = (player: Player, row: ActivitiesContentConfig) =>
  (pointOf(row) ? draws(player) : drawsToday(player)).received;
function statusOf(player: Player, row: ActivitiesContentConfig) {
  // This comes before the point, which stays reached after the draw has been taken.
  if (receivedOf(player, row).includes(row.id)) return TaskStatus.Received;
  return player.figure('point') >= pointOf(row) ? TaskStatus.Completed : TaskStatus.Ongoing;
}
on(ActivitiesGetActivitiesTaskGivingPro, player => {
  const status = DRAWS.map(row => statusOf(player, row));
  return reply(ActivitiesGetActivitiesTaskGivingOkPro, {
    contentId: DRAWS.map(({ id }) => id),
    status,
    now: status.map(it => `${Number(it !== TaskStatus.Ongoing)}`),
    need: status.map(() => '1'),
  });
});
onContent(ActId.UnlimitedDraw, (player, row) => {
  if (statusOf(player, row) !== TaskStatus.Completed) refuse('未达到领取条件');
  // From here on statusOf answers Received, so a second claim is refused.
  receivedOf(player, row).push(row.id);
});
