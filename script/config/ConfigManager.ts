import { timers } from '@engine';
import { ConfigKey } from './ConfigKey';
import type { Tables } from './rows';
import { fetchTables, parseConfigData, parseConfigDatas, type Rows, type Table } from './tables';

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

/** how often the tables are asked for, and seconds between two tries */
const TRIES = 3,
  PAUSE = 2;

/** Keeps the configuration tables of this run. Single rows come from ConfigHelper. */
export class ConfigManager {
  static readonly instance = new ConfigManager();
  /** by table, and by the value that its rows share */
  private static configList = new Map<Table, Map<unknown, unknown[]>>();

  isInit = false;
  private config: Rows = {};
  parseConfigData = parseConfigData;
  parseConfigDatas = parseConfigDatas;

  /** The rows of a table in their order, or nothing while it is not loaded. */
  static getConfig<T extends Table>(table: T) {
    return this.instance.getConfig(table);
  }
  getConfig<T extends Table>(table: T): Tables[T][] | undefined {
    return this.config[table];
  }

  /** The rows with this value in the column by which their table is grouped. */
  static getConfigListByType<T extends Grouped>(table: T, value: GroupOf<T>) {
    return (this.configList.get(table)?.get(value) ?? []) as Tables[T][];
  }

  /** Loads every table, unless they are loaded. `advance` hears which share of them is there. */
  async init(done: () => void, failed: () => void, advance = (_share: number) => {}) {
    if (this.isInit) return;
    this.config = {};
    if (!(await this.load(advance))) return failed();
    this.take(this.config);
    done();
  }
  /** Takes tables that are there already. */
  take(config: Rows) {
    this.config = config;
    this.initConfigList();
    this.isInit = true;
  }

  /** What does not arrive is asked for again. */
  private async load(advance: (share: number) => void) {
    const all = Object.values(ConfigKey);
    let missing = all,
      there = 0;
    const arrived = () => advance(++there / all.length);
    for (let tries = 1; ; tries++) {
      Object.assign(this.config, await fetchTables(missing, tries, arrived));
      missing = missing.filter(table => !this.config[table]);
      if (!missing.length || tries === TRIES) return !missing.length;
      await new Promise<void>(resolve => timers.once(resolve, PAUSE));
    }
  }

  private initConfigList() {
    for (const [table, column] of Object.entries(GROUPED))
      ConfigManager.initConfigList(table as Grouped, column);
  }
  /** Groups the rows of a table by what they hold in a column. */
  static initConfigList(table: Table, column: string) {
    const groups = new Map<unknown, unknown[]>();
    for (const row of this.getConfig(table) ?? []) {
      const value = row[column as keyof typeof row],
        group = groups.get(value);
      if (group) group.push(row);
      else groups.set(value, [row]);
    }
    this.configList.set(table, groups);
  }
}
