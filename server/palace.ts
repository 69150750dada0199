// The King hall's books: how the player stands, and where the city's income comes from.
import { INDUSTRY } from '@content/economy';
import { rowsOf } from '@content/tables';
import {
  BuildingGetBuildingKingInfoOkPro,
  BuildingGetBuildingKingInfoPro,
  BuildingGetMineAdditionInfoOkPro,
  BuildingGetMineAdditionInfoPro,
} from '@script/proto/building';
import { city, outputsOf } from './building';
import { on, reply } from './frame';
import { seatOf } from './ladder';

const FIEFS = rowsOf('CityConfig').flatMap(({ buildId }) => buildId || []);

on(BuildingGetBuildingKingInfoPro, player =>
  reply(BuildingGetBuildingKingInfoOkPro, {
    contendRank: seatOf(player.id).stage,
    mineNum: FIEFS.filter(id => city(player)[id]!.level).length,
    income: player.figure('income'),
  }),
);

on(BuildingGetMineAdditionInfoPro, (player, { buildIds }) => {
  const ids = buildIds.length ? buildIds : [...INDUSTRY, ...FIEFS];
  return reply(BuildingGetMineAdditionInfoOkPro, {
    buildIds: ids,
    additions: ids.map(id => {
      const { base, workers, posts, hall } = outputsOf(player, id);
      return [base, workers, posts, hall, 0].map(part => +part.toFixed(1)).join('|');
    }),
  });
});
