// The tables of the world around the player: city, campaign, levels, shops, tasks, activities and texts.
import { buildingTables } from './buildings';
import { campaignTables } from './campaign';
import { eventTables } from './events';
import { functionTables } from './functions';
import { levelTables } from './levels';
import { redDotTables } from './red-dots';
import { rewardTables } from './rewards';
import { storyTables } from './story';
import type { Content } from './tables';
import { taskTables } from './tasks';
import { textTables } from './texts';
import { towerTables } from './towers';

export const worldTables = {
  ...functionTables,
  ...redDotTables,
  ...textTables,
  ...buildingTables,
  ...levelTables,
  ...campaignTables,
  ...eventTables,
  ...storyTables,
  ...towerTables,
  ...taskTables,
  ...rewardTables,
} satisfies Content;
