// The tables of the world around the player: city, campaign, levels, shops, tasks, activities and texts.
import { activityTables } from './activities';
import { buildingTables } from './buildings';
import { campaignTables } from './campaign';
import { contestTables } from './contests';
import { eventTables } from './events';
import { feastTables } from './feasts';
import { functionTables } from './functions';
import { guideTables } from './guide';
import { levelTables } from './levels';
import { paymentTables } from './payments';
import { rankingTables } from './rankings';
import { redDotTables } from './red-dots';
import { rewardTables } from './rewards';
import { ruleTables } from './rules';
import { settingTables } from './settings';
import { shopTables } from './shops';
import { storyTables } from './story';
import type { Content } from './tables';
import { taskTables } from './tasks';
import { textTables } from './texts';
import { towerTables } from './towers';
import { unionTables } from './unions';
import { welfareTables } from './welfare';

/**
 * Joins the parts by the name of the table. A table is taken whole: if two parts had the same key,
 * the later one would replace the earlier without a word, and their rows would not be merged.
 * Their order here matters in that case alone. A new part has to be spread here for its tables to
 * reach worldTables, and satisfies checks the result against Content while its own exact keys stay
 * in the type.
 */
export const worldTables = {
  ...functionTables,
  ...redDotTables,
  ...textTables,
  ...ruleTables,
  ...settingTables,
  ...buildingTables,
  ...levelTables,
  ...campaignTables,
  ...eventTables,
  ...storyTables,
  ...towerTables,
  ...taskTables,
  ...rewardTables,
  ...guideTables,
  ...shopTables,
  ...paymentTables,
  ...activityTables,
  ...welfareTables,
  ...rankingTables,
  ...contestTables,
  ...unionTables,
  ...feastTables,
} satisfies Content;
