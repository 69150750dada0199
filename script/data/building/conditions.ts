// What has to be reached before a building may be built.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { ArchitectureID } from '../../names/enums';
import { player } from '../player/PlayerInfoModel';
import { buildings, isPoint } from './BuildingModel';

export interface Condition {
  text: string;
  /** how far the player is; empty once it is met */
  progress: string;
  isMet: boolean;
}

export function conditionOf(open_level: number): Condition {
  const isMet = buildings().isReached(open_level);
  if (!isPoint(open_level)) {
    const progress = isMet ? '' : `${buildings().levelOf(ArchitectureID.Basilika)}/${open_level}`;
    return { text: `君王殿升级到${open_level}级解锁!`, progress, isMet };
  }
  const name = ConfigHelper.getPointsConfig(open_level)?.name;
  return { text: `完成主线任务第${name}章后解锁!`, progress: isMet ? '' : presentPoint(), isMet };
}
/** before the first victory it is the first point that waits */
function presentPoint() {
  const { pointId } = player().playerInfo,
    point = pointId > 0 ? pointId : ConfigManager.getConfig('PointChallengeConfig')?.[0]?.point_id;
  return ConfigHelper.getPointsConfig(point ?? 0)?.name ?? '';
}
