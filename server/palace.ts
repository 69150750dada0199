// The King hall's books: how the player stands, and where the city's income comes from.
import { rowsOf } from '@content/tables';
import {
  BuildingGetBuildingKingInfoOkPro,
  BuildingGetBuildingKingInfoPro,
  BuildingGetMineAdditionInfoOkPro,
  BuildingGetMineAdditionInfoPro,
} from '@script/proto/building';
import { city, incomeParts } from './building';
import { on, reply } from './frame';
import { seatOf } from './ladder';
import { unionOf } from './unions';

/**
 * Answers two requests about the player's buildings, and changes nothing. The first sums up his
 * union, post, fiefs and income; the second splits income by building. FIEFS skips city rows whose
 * buildId is missing or 0.
 */
const FIEFS = rowsOf('CityConfig').flatMap(({ buildId }) => buildId || []);

on(BuildingGetBuildingKingInfoPro, player => {
  const union = unionOf(player.id);
  return reply(BuildingGetBuildingKingInfoOkPro, {
    ...(union && { consortiaName: union.name, consortiaPosition: union.members[player.id] }),
    contendRank: seatOf(player.id).stage,
    mineNum: FIEFS.filter(id => city(player)[id]!.level).length,
    income: player.figure('income'),
  });
});

on(BuildingGetMineAdditionInfoPro, (player, { buildIds }) => {
  // An empty list of ids asks for every building.
  const asked = incomeParts(player).filter(({ id }) => !buildIds.length || buildIds.includes(id));
  // Parts of 100, 5 and 2 travel as '100|5|2', at the same index as their building's id.
  return reply(BuildingGetMineAdditionInfoOkPro, {
    buildIds: asked.map(({ id }) => id),
    additions: asked.map(({ parts }) => parts.join('|')),
  });
});
