// The tree of what the city can still build: tiers of buildings that open together.
import { ConfigHelper } from '../../config/ConfigHelper';
import type { BuildingConfig } from '../../config/rows';
import { ArchitectureID, GoodId } from '../../names/enums';
import { player } from '../player/PlayerInfoModel';
import { buildings } from './BuildingModel';

/** materials by the column of their fields: stone, wood, grain, iron */
const MATERIALS = [GoodId.Stone, GoodId.Wood, GoodId.Grain, GoodId.Iron];
const span = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, place) => first + place);
const GROUPS = [span(102, 105), span(106, 113), span(1, 10)];
/** industry, fields, fiefs: all that the tables know */
export const buildingGroups = () => GROUPS.map(ids => ids.filter(id => ConfigHelper.getBuildingConfig(id)));

export interface Tier {
  openLevel: number;
  /** the building in each of the four columns */
  columns: (number | undefined)[];
}

const columnOf = ({ type, coin_id }: BuildingConfig) => (type ? type - 1 : MATERIALS.indexOf(coin_id));

export function tiersOf(ids: number[]): Tier[] {
  const rows = ids.map(id => ConfigHelper.getBuildingConfig(id)!),
    levels = [...new Set(rows.map(({ open_level }) => open_level))].sort((one, other) => one - other);
  return levels.map(openLevel => {
    const tier = rows.filter(({ open_level }) => open_level === openLevel),
      columns = [0, 1, 2, 3].map(column => tier.find(row => columnOf(row) === column)?.id);
    return { openLevel, columns };
  });
}

/** whether the building can be built, or raised */
export function hasWork(id: number) {
  return buildings().hasBuilt(id) ? buildings().isUpLevel(id) : buildings().isBuild(id);
}

/** where the player may go on: at the first building within reach, or else the first that he can build */
export function startOf(ids: number[]) {
  const { pointId } = player().playerInfo,
    hall = buildings().levelOf(ArchitectureID.Basilika);
  const isReached = (id: number) => {
    const { type, open_level } = ConfigHelper.getBuildingConfig(id)!;
    return type ? pointId >= open_level : hall > open_level;
  };
  return ids.find(isReached) ?? ids.find(id => buildings().isBuild(id)) ?? ids[0]!;
}
