import { ConfigKey } from '../config/ConfigKey';
import type { Tables } from '../config/rows';
import { fetchTables, type Rows, type Table } from './tables';

/** Tables whose rows are also wanted by the value of one column. */
const GROUPED = {
  TaskRewardConfig: 'type',
  BuildingConfig: 'coin_id',
  PlayWayConfig: 'type',
  PetConfig: 'quality_level',
  EmployeeGiftFavorConfig: 'employee_id',
  RankRewardConfig: 'type',
  PointChallengeConfig: 'point_id',
  DropCellConfig: 'drop_id',
  TaskGuideConfig: 'taskId',
} as const satisfies { [T in Table]?: keyof Tables[T] };
type Grouped = keyof typeof GROUPED;
type GroupOf<T extends Grouped> = Tables[T][(typeof GROUPED)[T] & keyof Tables[T]];

/** before another try, in milliseconds */
const PAUSE = 3000;

/** Keeps the configuration tables of this run. Single rows come from ConfigHelper. */
export class ConfigManager {
  static readonly instance = new ConfigManager();

  isInit = false;
  private config: Rows = {};
  private groups = new Map<Table, Map<unknown, unknown[]>>();

  /** The rows of a table in their order, or nothing while it is not loaded. */
  static getConfig<T extends Table>(table: T): Tables[T][] | undefined {
    return this.instance.config[table];
  }

  /** The rows with this value in the column by which their table is grouped. */
  static getConfigListByType<T extends Grouped>(table: T, value: GroupOf<T>) {
    return (this.instance.groups.get(table)?.get(value) ?? []) as Tables[T][];
  }

  /** Loads every table, unless they are loaded. What does not arrive is asked for again. */
  async init(done: () => void) {
    if (this.isInit) return;
    this.config = {};
    let missing = Object.values(ConfigKey);
    for (;;) {
      Object.assign(this.config, await fetchTables(missing));
      missing = missing.filter(table => !this.config[table]);
      if (!missing.length) break;
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }
    for (const table in GROUPED) this.group(table as Grouped);
    this.isInit = true;
    done();
  }

  private group(table: Grouped) {
    const groups = new Map<unknown, unknown[]>();
    for (const row of this.config[table]!) {
      const value = row[GROUPED[table] as keyof typeof row],
        group = groups.get(value);
      if (group) group.push(row);
      else groups.set(value, [row]);
    }
    this.groups.set(table, groups);
  }
}
