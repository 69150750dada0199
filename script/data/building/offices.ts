import { disciples } from '../disciple/DiscipleModel';
import { buildings } from './BuildingModel';

/** Whether a building has an office to give, and somebody is free for it. While disciples train nobody is appointed there. */
export function needsOfficial(id: number) {
  const city = buildings();
  return (
    city.hasBuilt(id) &&
    city.getBuildingVo(id)!.DasicsData.buidingConfig.weiren > 0 &&
    city.gethasFreeSeatNum(id) > 0 &&
    !city.isTraining(id) &&
    disciples().getIsBattleGenerals() > 0
  );
}
