import { ConfigKey } from './ConfigKey';
import { ConfigManager } from './ConfigManager';
import type { Tables } from './rows';

type Table = keyof Tables;
/** a number, or its digits */
type Id = number | string;

/** Answers the row whose columns hold these values, given in the columns' order. */
interface RowGetter<T extends Table, Columns extends string[]> {
  (...key: { [Index in keyof Columns]: Id }): Tables[T] | undefined;
}

/** Rows are indexed on the first call after a load. */
function by<T extends Table, Columns extends (keyof Tables[T] & string)[]>(
  table: T,
  ...columns: Columns
): RowGetter<T, Columns> {
  let indexed: Tables[T][] | undefined, index: Map<string, Tables[T]> | undefined;
  return (...key) => {
    const rows = ConfigManager.getConfig(table);
    if (rows !== indexed) {
      indexed = rows;
      index = initConfig(table, columns.join('|'));
    }
    return index?.get(key.join('|'));
  };
}

/** The rows of a table by what they hold in some columns, whose names are joined by "|" as the values are. */
function initConfig<T extends Table>(table: T, keys: string) {
  const columns = keys.split('|').filter(Boolean) as (keyof Tables[T])[],
    complete = ConfigManager.getConfig(table)?.filter(row =>
      columns.every(column => row[column] !== undefined),
    );
  return complete && new Map(complete.map(row => [columns.map(column => row[column]).join('|'), row]));
}

type OddlyNamed = 'StringConfig' | 'PlayWayConfig' | 'LotteryWish';
type GettersById = {
  [T in Exclude<Table, OddlyNamed> as `get${T}`]: RowGetter<T, ['id']>;
};
const gettersById = Object.fromEntries(
  Object.values(ConfigKey).map(table => ['get' + table, by(table, 'id' as never)]),
) as GettersById;

/** One row of a table: `getShopItemConfig(id)` and the like for every table, and these. */
export const ConfigHelper = {
  initConfig,
  ...gettersById,
  getstringConfig: by('StringConfig', 'id'),
  getplayWayConfig: by('PlayWayConfig', 'id'),
  getLotteryWishConfig: by('LotteryWish', 'id'),
  /** the function by which an activity is entered */
  getActivityEntrance: by('FunctionConfig', 'activity_id'),
  getPetRandomConfig: by('PetRandomConfig', 'score'),
  getConsortiaLevel: by('ConsortiaLevel', 'level'),
  getPetStarConfig: by('PetStarConfig', 'quality', 'star'),
  getEmployeeRelationLevelConfig: by('EmployeeRelationLevelConfig', 'relation_id', 'level'),
  getEmployeeUpgradeConfig: by('EmployeeUpgradeConfig', 'quality_level', 'upgrade'),
  getEmployeeHeartConfig: by('EmployeeHeartConfig', 'quality_level', 'heart_level'),
  getEmployeeGiftFavorConfig: by('EmployeeGiftFavorConfig', 'employee_id', 'level'),
  getEmployeeStarConfig: by('EmployeeStarConfig', 'quality_level', 'star'),
  getEmployeeQualityConfig: by('EmployeeQualityConfig', 'type', 'quality'),
  getEmployeeLevelConfig: by('EmployeeLevelConfig', 'quality_level', 'level'),
  getWeaponUpgradeConfig: by('WeaponUpgradeConfig', 'aptitude', 'level', 'upgrade'),
  getWeaponLevelConfig: by('WeaponLevelConfig', 'aptitude', 'level'),
  getWeaponStarConfig: by('WeaponStarConfig', 'weapon_id', 'star'),
  getIncomMaxConfig: by('IncomMaxConfig', 'level', 'build_id'),
  getCharacterLifeConfig: by('CharacterLifeConfig', 'character_id', 'age'),
  getModuleConfig: by('ModuleConfig', 'module_id', 'module_key'),
  getSkillConsumeConfig: by('SkillConsumeConfig', 'quality', 'level'),
  getFightSkillTemplateConfig: by('FightSkillTemplateConfig', 'template_id', 'level'),
  getFightBuffConfig: by('FightBuffConfig', 'buff_id', 'level'),
  getBuildingLevelConfig: by('BuildingLevelConfig', 'building_id', 'level'),
  getPartnerRelationConfig: by('PartnerRelationConfig', 'relation', 'level'),
  getRandomNameConfig: by('RandomNameConfig'),
};
