// The tables of the world around the player: city, campaign, levels, shops, tasks, activities and texts.
import { buildingTables } from './buildings';
import { functionTables } from './functions';
import { levelTables } from './levels';
import { redDotTables } from './red-dots';
import type { Content } from './tables';
import { textTables } from './texts';

export const worldTables = {
  ...functionTables,
  ...redDotTables,
  ...textTables,
  ...buildingTables,
  ...levelTables,
} satisfies Content;
