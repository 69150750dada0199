// How the march toward the next challenge stands, and what it costs.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointChallengeConfig } from '../../config/rows';
import { PointChallengeType, Tunable } from '../../names/enums';
import { getRewards } from '../bag/goods';
import { player } from '../player/PlayerInfoModel';
import { campaign } from './MainChallengeModel';

export const isSiege = ({ type }: PointChallengeConfig) => type === PointChallengeType.Combat,
  isThere = ({ move_nums }: PointChallengeConfig) => campaign().moveNum >= move_nums;

/** percent of a step's funds: the stronger the enemy beside the player, the more */
export function costRate({ combat }: PointChallengeConfig) {
  const share = combat / (Number(player().playerInfo.combat) + 1);
  return Math.round(Math.min(2, Math.max(0.3, share)) * 100);
}
export const stepCost = (challenge: PointChallengeConfig) => (challenge.cost * costRate(challenge)) / 100;

/** share of the way to a point: each challenge is a part of it, and each step a part of that */
export function progressOf({ point_id, point_order, move_nums }: PointChallengeConfig) {
  const challenges = campaign().getPointById(point_id).length,
    steps = Math.max(move_nums + 1, 1),
    progress = (point_order - (steps - campaign().moveNum - 1) / steps) / challenges;
  return Math.round(progress * 100) / 100;
}
/** the share of that way that so many steps make */
export function shareOf({ point_id }: PointChallengeConfig, steps: number) {
  const challenges = campaign().getPointById(point_id);
  return steps / challenges.reduce((sum, { move_nums }) => sum + move_nums + 1, 0);
}

/** what the box of a point holds */
export function prizeOf(chapter: number, point: number) {
  const { points_ids, item_ids, item_nums } = ConfigHelper.getChapterConfig(chapter)!,
    place = points_ids.split('|').indexOf(`${point}`),
    goods = (column: string) => column.split('|')[place]?.replaceAll('_', '|');
  return getRewards(goods(item_ids), goods(item_nums));
}

/** by VIP or by level */
export function canMarchFar() {
  const { playerVipLevel, playerLevel } = player().playerInfo,
    { value1, value2 } = ConfigHelper.getDispersionConfig(Tunable.FarMarch)!;
  return playerVipLevel >= Number(value1) || playerLevel >= Number(value2);
}
