import { ConfigHelper } from '../config/ConfigHelper';

/** finds the row of a quality and a step by both in one text, as in 3_12 */
const byKey =
  <Row>(table: string, rowOf: (quality: number, step: number) => Row | undefined) =>
  (key: string) => {
    const [quality = 0, step = 0] = key.split('_').map(Number),
      row = rowOf(quality, step);
    if (!row) console.warn(`wrong ${table} Key`, key);
    return row;
  };

/** The tables of a disciple's growth. */
export const ConfigSpecial = {
  instance: {
    getStarUpConfig: byKey('StarUp', (quality, star) => ConfigHelper.getEmployeeStarConfig(quality, star)),
    getLevelUpConfig: byKey('LevelUp', (quality, level) =>
      ConfigHelper.getEmployeeLevelConfig(quality, level),
    ),
    getHeartConfig: byKey('Heart', (quality, level) => ConfigHelper.getEmployeeHeartConfig(quality, level)),
    getBreakConfig: byKey('Break', (quality, stage) => ConfigHelper.getEmployeeUpgradeConfig(quality, stage)),
  },
};
