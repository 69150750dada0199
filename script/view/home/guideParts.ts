/*
 * Hands the nodes of the home city to the guide, which knows them by their GuideBtnEnums values. A
 * table pairs the guide's names with node paths, and a loop adds the buildings by number. The
 * paths are looked up once, at the call, so the city must already hold its nodes.
 */
import type { Node } from '@engine';
import { guides } from '../../data/guide/GuideModel';
import { GuideBtnEnums } from '../../names/enums';

/** what the guide's tables call the parts of the home city, by their nodes */
const PARTS: Partial<Record<keyof typeof GuideBtnEnums, string>> = {
  pointWill: 'tavernBtn',
  horse: 'horse',
  alliance: 'alliance',
  nationalMine: 'anim_fire',
  promotion: 'promotion',
  newChit: 'lab_information',
  guoKu: 'guoKuNode',
  kingManage: 'building_101/manageBtn',
  kingLevUp: 'building_101/upgradeBtn',
  farmland1LevUp: 'building_106/upgradeBtn',
  workshopLevUp: 'building_102/upgradeBtn',
  workshopAppoint: 'building_102/appointBtn',
  recruitLabor: 'building_102/recruitBtn',
  bazaarTrade: 'building_116/tradeBtn',
  workshopHarvest: 'building_102/EarningsView',
  farmlandHarvest: 'building_106/EarningsView',
  sawmillHarvest: 'building_108/EarningsView',
  quarryingHarvest: 'building_110/EarningsView',
  ironOreHarvest: 'building_112/EarningsView',
  hongYan: 'hongYan',
  offspring: 'offspring',
  head: 'spHeadFrame',
};
/**
 * Covers building_101 to building_117, registered as junWangdian + 0 to + 16; the enum values must
 * therefore run in the order of the building numbers.
 */
const FIRST_BUILDING = 101,
  BUILDINGS = 17;

export function registerParts(home: Node) {
  for (const [name, path] of Object.entries(PARTS))
    guides().rgMainBtn(GuideBtnEnums[name as keyof typeof GuideBtnEnums], home.find(path));
  for (let place = 0; place < BUILDINGS; place++)
    guides().rgMainBtn(GuideBtnEnums.junWangdian + place, home.find(`building_${FIRST_BUILDING + place}`));
}
