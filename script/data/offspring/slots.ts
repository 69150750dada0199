// The beds of the nursery, and what opens them.
import { ConfigHelper } from '../../config/ConfigHelper';
import { Tunable } from '../../names/enums';
import { numbersIn } from '../disciple/lists';
import { player } from '../player/PlayerInfoModel';

export interface Slot {
  level: number;
  vipLevel: number;
  /** a point of the campaign */
  chapter: number;
}
export function slotList(): Slot[] {
  const { value2, value3, value4 } = ConfigHelper.getDispersionConfig(Tunable.Beds)!,
    [vips, chapters] = [value3, value4].map(numbersIn) as [number[], number[]];
  return numbersIn(value2).map((level, i) => ({ level, vipLevel: vips[i]!, chapter: chapters[i]! }));
}
/** What still keeps a bed closed; nothing when it is open. */
export function lockOf({ level, vipLevel, chapter }: Slot) {
  const { playerLevel, playerVipLevel, pointId } = player().playerInfo;
  if (playerLevel < level) return `${ConfigHelper.getPlayerLevelConfig(level)?.name ?? ''}解锁`;
  if (playerVipLevel < vipLevel) return `VIP${vipLevel}解锁`;
  if (pointId < chapter) return `通关${ConfigHelper.getPointsConfig(chapter)?.name ?? ''}解锁`;
}
