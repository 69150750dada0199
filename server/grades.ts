// The sect's level: its promotions, the salary of each day, and the rewards of functions that open.
import { rowsById, rowsOf } from '@content/tables';
import { GoodId } from '@script/names/enums/goods';
import { GetStatus } from '@script/names/enums/player';
import {
  PlayerGetPlayPreviewInfoOkPro,
  PlayerGetPlayPreviewInfoPro,
  PlayerReceivePlayPreviewOkPro,
  PlayerReceivePlayPreviewPro,
  PlayerReceivePlayerLevelOkPro,
  PlayerReceivePlayerLevelPro,
  PlayerUpgradePlayerLevelOkPro,
  PlayerUpgradePlayerLevelPro,
} from '@script/proto/player';
import { type Player, figure, on, part, profile, refuse, reply, takeOnce } from './frame';

const GRADES = rowsById('PlayerLevelConfig'),
  PREVIEWS = rowsOf('PlayPreviewConfig');
/**
 * There must be a row for every level a player can have; promotion sees to it by taking the next
 * level from next_id.
 */
export const gradeOf = (player: Player) => GRADES.get(player.level)!;

/**
 * The salary's status begins anew each day, while previews once received stay so.
 */
const salary = part('salary', () => ({ status: GetStatus.NOT_GET }), 'daily'),
  previews = part('previews', () => ({ received: [] as number[] }));
export const salaryStatus = (player: Player) => salary(player).status;

figure('level', player => player.level);

on(PlayerUpgradePlayerLevelPro, player => {
  const grade = gradeOf(player);
  // The last row has no next_id, which ends the climb.
  if (!grade.next_id) refuse('已是最高等级');
  // Income is only measured here, whereas fame is spent.
  if (player.figure('income') < grade.income) refuse('赚速不足');
  player.pay(GoodId.Fame, grade.exp);
  // From here on gradeOf gives the new row, but grade still holds the old one, so the rewards
  // below are those of the level just left.
  profile(player).level = grade.next_id;
  // Whoever has had today's salary may collect once more, now at the rate of his new level.
  salary(player).status = GetStatus.NOT_GET;
  const rewards = player.grant(grade.level_item_ids, grade.level_item_nums);
  return reply(PlayerUpgradePlayerLevelOkPro, { ...rewards, newLevel: player.level });
});

on(PlayerReceivePlayerLevelPro, player => {
  if (salary(player).status !== GetStatus.NOT_GET) refuse('今日已领取');
  salary(player).status = GetStatus.HAVE_GOTTON;
  player.did('salary');
  const { item_ids, item_nums } = gradeOf(player);
  return reply(PlayerReceivePlayerLevelOkPro, {
    ...player.grant(item_ids, item_nums),
    status: GetStatus.HAVE_GOTTON,
  });
});

on(PlayerGetPlayPreviewInfoPro, player =>
  reply(PlayerGetPlayPreviewInfoOkPro, {
    playIds: PREVIEWS.map(({ id }) => id),
    receives: PREVIEWS.map(({ id }) => previews(player).received.includes(id)),
  }),
);

on(PlayerReceivePlayPreviewPro, (player, { playId }) => {
  // refuse throws and never returns, so preview is a row from here on.
  const preview = PREVIEWS.find(({ id }) => id === playId) ?? refuse('没有这项奖励');
  takeOnce(previews(player).received, playId);
  if (player.level < preview.player_level) refuse(`宗门达到${preview.player_level}级可领取`);
  return reply(PlayerReceivePlayPreviewOkPro, player.grant(preview.item_ids, preview.item_nums));
});
