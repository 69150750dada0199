// Workers: how many a building may still hire, and what they ask for.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { ArchitectureID, GoodId, WAGE } from '../../names/enums';
import { getGood } from '../bag/goods';
import { player } from '../player/PlayerInfoModel';
import { buildings } from './BuildingModel';

export function costOf(workers: number, count: number) {
  return (WAGE / 2) * count * (2 * workers + count + 1);
}

/** people who live in the city and work nowhere */
function idlePeople() {
  const population = Number(buildings().getBuildingVo(ArchitectureID.Mingju)?.DasicsData.extraValues ?? 0),
    employed = ConfigManager.getConfig('BuildingConfig')!
      .filter(({ id }) => buildings().hasBuilt(id))
      .reduce((sum, { id }) => sum + buildings().getBuildingVo(id)!.MineVo.workerNum, 0);
  return Math.max(0, population - employed);
}

export function workforceOf(id: number) {
  const workers = buildings().getBuildingVo(id)?.MineVo.workerNum ?? 0,
    limit = Number(ConfigHelper.getPlayerLevelConfig(player().playerInfo.playerLevel)?.worker_num ?? 0),
    idle = idlePeople(),
    places = Math.max(0, limit - workers);
  let paid = 0;
  while (paid < places && costOf(workers, paid + 1) <= getGood(GoodId.Grain)) paid++;
  return { workers, limit, idle, /** that can be hired now */ most: Math.min(paid, idle) };
}
