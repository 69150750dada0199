// Holds all tables of the sample game to the rules by which the game reads them. The rules are data.
import { describe, expect, test } from 'vitest';
import { documentOf, rowsOf, tableNames, type TableName } from './tables';

/**
 * A loose view of a row, so that the rules below can reach a column by a name held in a string.
 * The compiler no longer checks those names: a column that isn't there reads as undefined.
 */
type Row = Record<string, string | number>;
/**
 * Read once and shared by the tests, so no check may change a row or sort a list in place.
 */
const tables = new Map(tableNames.map(name => [name, rowsOf(name) as unknown as Row[]]));
/**
 * A name without a table gives no rows instead of an error. Wanted ids and references to it are
 * then reported as missing, but RANGES and RULES find nothing to check under a misspelt table
 * name.
 */
const rows = (name: string) => tables.get(name as TableName) ?? [];
/**
 * Splitting at any white space lets the long lists below wrap over several lines. Empty text gives
 * one empty word, not an empty list, which the check of amounts has to allow for.
 */
const words = (text: string) => text.trim().split(/\s+/);
/** '3 5-7' is 3, 5, 6 and 7 */
const numbers = (text: string) =>
  words(text).flatMap(part => {
    // A lone '3' has no second part, so to falls back to from and the range holds one number;
    // '5-7' has length 3. As the hyphen is the separator, negative numbers can't be written, and a
    // range must run upwards or it comes out empty.
    const [from, to = from] = part.split('-').map(Number) as [number, number?];
    return Array.from({ length: to - from + 1 }, (_, i) => from + i);
  });
/** the entries of a joined list; 0, -1 and nothing point nowhere */
const entries = (value: string | number) =>
  `${value}`.split(/[|_,]/).filter(part => !['', '0', '-1'].includes(part));

/** what makes a row unique where it isn't the id */
const KEYS: Record<string, string> = {
  PetRandomConfig: 'score',
  EmployeeRelationLevelConfig: 'relation_id level',
  EmployeeUpgradeConfig: 'quality_level upgrade',
  EmployeeHeartConfig: 'quality_level heart_level',
  EmployeeGiftFavorConfig: 'employee_id level',
  EmployeeStarConfig: 'quality_level star',
  EmployeeQualityConfig: 'type quality',
  EmployeeLevelConfig: 'quality_level level',
  WeaponUpgradeConfig: 'aptitude level upgrade',
  WeaponLevelConfig: 'aptitude level',
  WeaponStarConfig: 'weapon_id star',
  IncomMaxConfig: 'level build_id',
  CharacterLifeConfig: 'character_id age',
  ModuleConfig: 'module_id module_key',
  ConsortiaLevel: 'level',
  SkillConsumeConfig: 'quality level',
  FightSkillTemplateConfig: 'template_id level',
  BuildingLevelConfig: 'building_id level',
  PartnerRelationConfig: 'relation level',
};

/** rows that the game asks for by number */
const FIXED: Record<string, string> = {
  ChapterConfig: '1 1001',
  PointChallengeConfig: '1',
  StringConfig: `1 4-7 9 10 13-15 18-21 25 27-30 37-39 42 47 48 58 59 61 62 64-68 71-81 83-98 100 103-111 113-119 121`,
  SystemBulletinConfig: '26',
  PlayPreviewConfig: '2',
  PlayWayConfig: '1-5',
  ShopItemConfig: `10001-10004 10006-10009 10011-10014 10017-10021 11001 11008 12001 12006 12007 70001-70004
    70006-70009 70011 70012 70018 70019 70022 70026 70031 70034 70036 71304 72020-72023 72033 72301`,
  EmployeeConfig: '20311',
  EmployeeHeartBookConfig: '1',
  VipLevelConfig: '1',
  MobilityConfig: '11002',
  ShopTypeConfig: '1-17',
  ShopConfig: '3001',
  RankTypeConfig: '1-4 6 8-13 16 51-54 91 101-105 206 207',
  DispersionConfig: '1 2 4-7 13-15 18 21 22 24-28 30 31 33 34 36 38 39 42 43 45',
  FreeBuyConfig: '1-3',
  ConsortiaPosition: '1 2 4',
  ConsortiaDonate: '1-3',
  DragonMapConfig: '1',
  RankActivityTypeConfig: '20-24',
  PlayerLevelConfig: '1',
  BuildingConfig: '1-10 101-117 124',
  CityConfig: '1-36',
  PlotConfig: '23',
  PartyConfig: '1-3',
  PartyRedConfig: '1-3',
  PartyGiftConfig: '1-3',
  ChildrenLearnConfig: '1-3',
  PartnerPositionConfig: '10',
  RedDotConfig: '1-7 1001-1059 1061-1073 1075-1078 1081-1117',
  IllustrationConfig: '1-33',
  FunctionConfig: `1 3 4 7 22 27 30-32 41 42 47 48 50 70 89 92 98 115 116 118-123 134 137 146 153-155 157 160 161 164 170`,
  CountPriceConfig: '2 3 5 6 8',
  LotteryPoolConfig: '1 2',
  DefendConfig: '1-5',
  MarketingRevenueConfig: '4',
};

/** columns that name rows of another table */
const REFERENCES: Record<string, string> = {
  ShopItemConfig: `SelectShopItemConfig.id SelectShopItemConfig.select_id ChapterConfig.item_ids PointsConfig.item_ids
    PointsConfig.first_item_ids PointChallengeConfig.item_ids PetConfig.id PetConfig.upgrade_ids PetConfig.upgrade_item_ids
    OnlineRewardConfig.item_ids CityConfig.reward_icon CityConfig.daoju TimePackConfig.item_ids BattlePassConfig.reward1_ids
    BattlePassConfig.reward2_ids PlayPreviewConfig.item_ids EmployeeConfig.id EmployeeConfig.piece_item
    EmployeeRelationLevelConfig.cost_id EmployeeQualityConfig.item_ids WeaponConfig.id WeaponUpgradeConfig.item_ids
    WeaponUpgradeConfig.upgrade_item_ids WeaponLevelConfig.item_ids VipLevelConfig.item_ids DecorationConfig.active_item
    CharacterOptionConfig.item_ids CharacterGrandConfig.item_ids CharacterConfig.sweep_item_ids ShopTypeConfig.reset_cost_item
    ShopConfig.shop_item_id ShopConfig.coin_item_id TaskRewardConfig.item_ids TaskConfig.item_ids SignRewardConfig.item_id
    RankRewardConfig.item_ids FreeBuyConfig.item_id ConsortiaDonate.cost_id ConsortiaBossConfig.fight_item_ids
    ConsortiaBossConfig.last_item_ids PlayerLevelConfig.item_ids PlayerLevelConfig.level_item_ids
    PlayerLevelConfig.primary_item_ids PlayerLevelConfig.middle_item_ids PlayerLevelConfig.senior_item_ids
    PlayerLevelConfig.top_item_ids PlayerLevelConfig.super_item_ids LevelRewardConfig.item1_ids LevelRewardConfig.item2_ids
    ContendRankConfig.item_ids SkillConsumeConfig.item_ids BuildingLevelConfig.resource_ids BuildingLevelConfig.item_ids
    PartyGiftConfig.cost_ids PartyGiftConfig.get_ids ChildrenConfig.item_ids ChildrenLearnConfig.item_id
    ActivitiesContentConfig.reward_item_ids AffairsConfig.item_ids1 AffairsConfig.cost_ids1 AffairsConfig.cost_ids2
    RechargeConfig.first_charge_item_id RechargeGiftConfig.item_id RechargeRewardsConfig.item_id
    GodLotteryPoolConfig.cost_id DropCellConfig.shop_item_id LotteryWish.item_id`,
  EmployeeConfig: `EmployeeRelationConfig.employee_ids EmployeeGiftConfig.id PartnerConfig.act_emp LotteryWish.item_id`,
  EmployeeRelationConfig: 'EmployeeConfig.relation EmployeeRelationLevelConfig.relation_id',
  EmployeeHeartBookConfig: 'EmployeeHeartConfig.book_id',
  EmployeeGiftConfig: 'EmployeeGiftFavorConfig.employee_id',
  SkillConfig: 'EmployeeConfig.skills WeaponConfig.skills WeaponStarConfig.skill_ids',
  EffectConfig: 'SkillConfig.effect_ids PartnerRelationConfig.effect_ids ConsortiaSkillConfig.effect_id',
  WeaponConfig: 'ShopItemConfig.target_item_id WeaponRelationConfig.weapon_ids WeaponStarConfig.weapon_id',
  PetConfig: 'PetConfig.upgrade_id PetConfig.target_id',
  PartnerConfig: 'PartnerDecorationConfig.belong',
  PartnerPositionConfig: 'PartnerConfig.position',
  NpcEmployeeConfig: 'NpcConfig.employee_ids',
  NpcConfig: `PointsConfig.npc_id CharacterConfig.boss_id ConsortiaBossConfig.boss_id DragonPlaceConfig.npc_id PartyConfig.boss_id`,
  CharacterConfig:
    'CharacterConfig.next_id CharacterGrandConfig.character_id CharacterLifeConfig.character_id',
  CharacterOptionConfig: 'CharacterEventConfig.options',
  FunctionConfig: `ShopItemConfig.sourse PlayPreviewConfig.function_id PlayWayConfig.function_id
    PlayerLevelConfig.unlock_function PartnerDecorationConfig.sourse ActivitiesContentConfig.goto_window TaskConfig.goto_window`,
  ChapterConfig: 'ChapterConfig.next_id PointsConfig.chapter_id',
  CityConfig: 'ChapterConfig.mapid',
  PointsConfig:
    'ChapterConfig.points_ids PointChallengeConfig.point_id PlayWayConfig.point_id FunctionConfig.point_id',
  PointChallengeConfig: 'PointChallengeConfig.next_id',
  ChapterEventConfig: 'PointChallengeConfig.eventId AffairsConfig.event_id',
  PlotConfig:
    'PointsConfig.plot_id PlayPreviewConfig.plot_id PlayerLevelConfig.plot_id TaskConfig.plot_id PlotConfig.nextId',
  BuildingConfig:
    'CityConfig.buildId IncomMaxConfig.build_id BuildingLevelConfig.building_id AffairsConfig.location',
  GuideStepConfig: 'GuideConfig.operate_ids',
  ShopConfig: 'VipLevelConfig.shop_id VipLevelConfig.day_shop_id LevelRewardConfig.shop_ids',
  ContendConfig: 'ContendRankConfig.stage',
  ConsortiaSkillConfig: 'ConsortiaSkillLevelConfig.consortia_skill_id',
  ActivitiesConfig: 'FunctionConfig.activity_id ActivitiesContentConfig.activities_id',
  RechargeConfig: 'TimePackConfig.recharge_id RechargeGiftConfig.recharge_id RechargeRewardsConfig.type',
  TaskConfig: 'TaskGuideConfig.taskId',
};

/** lists with an entry for each entry of another, besides those that are called ids and nums */
const PAIRED: Record<string, string> = {
  SelectShopItemConfig: 'select_id select_num',
  CityConfig: 'daoju num',
  EmployeeConfig: 'skills limit_star limit_quality',
  SkillConfig: 'effect_ids effect_nums',
  WeaponStarConfig: 'skill_ids skill_levels',
  ShopConfig: 'shop_item_id shop_item_num',
  FreeBuyConfig: 'item_id item_num',
  ActivitiesContentConfig: 'reward_item_ids reward_item_num',
  CountPriceConfig: 'section item_num',
  RechargeConfig: 'first_charge_item_id first_charge_item_count',
  RechargeGiftConfig: 'item_id item_num',
  RechargeRewardsConfig: 'item_id item_num',
  SignRewardConfig: 'item_id item_num',
};

/** least and most */
const RANGES: Record<string, [least: number, most: number]> = {
  'ShopItemConfig.type': [1, 13],
  'ShopItemConfig.quality_type': [1, 6],
  'EmployeeConfig.id': [20000, 29999],
  'EmployeeConfig.type': [1, 4],
  'EmployeeConfig.arms': [1, 4],
  'EmployeeConfig.quality_level': [1, 6],
  'EmployeeConfig.max_star_level': [0, 15],
  'EmployeeLevelConfig.level': [1, 500],
  'EmployeeLevelConfig.upgrade': [0, 0],
  'EmployeeRelationConfig.max_level': [5, 5],
  'EmployeeGiftConfig.map': [1, 4],
  'WeaponConfig.aptitude': [1, 6],
  'WeaponConfig.quality': [1, 5],
  'WeaponConfig.max_level': [1, 300],
  'NpcConfig.id': [1, 99999],
  'NpcEmployeeConfig.id': [100000, Infinity],
  'NpcEmployeeConfig.hp': [1, Infinity],
  'GodLotteryPoolConfig.id': [1, 127],
  'LuckRewardConfig.max_diamond': [1, 9999999],
  'PetConfig.upgrade_num': [1, Infinity],
  'PetConfig.upgrade_nums': [1, Infinity],
  'PartnerPositionConfig.intimacy': [1, Infinity],
  'ChildrenConfig.alone_rate': [200, 200],
  'ShopConfig.price_num': [1, Infinity],
  'LotteryWish.cost': [1, Infinity],
};
/** tables that are read at every level: first and last of each key column */
const COMPLETE: Record<string, Record<string, [first: number, last: number]>> = {
  EmployeeLevelConfig: { quality_level: [1, 6], level: [1, 500] },
  EmployeeStarConfig: { quality_level: [1, 6], star: [0, 15] },
  EmployeeQualityConfig: { type: [1, 3], quality: [1, 5] },
  EmployeeUpgradeConfig: { quality_level: [1, 6], upgrade: [0, 10] },
  EmployeeHeartConfig: { quality_level: [1, 6], heart_level: [0, 60] },
  SkillConsumeConfig: { quality: [1, 6], level: [1, 14] },
  WeaponLevelConfig: { aptitude: [1, 6], level: [1, 204] },
  WeaponUpgradeConfig: { aptitude: [1, 6], level: [0, 10], upgrade: [1, 6] },
  PetRandomConfig: { score: [0, 30] },
};

/**
 * Compares strictly, so an id cut out of a joined list must be turned into a number first, as the
 * rule on fetters does with +id. It returns the first match, and the rules on unique names rest on
 * that: a second row of the same name finds the first one and not itself.
 */
const find = (name: string, column: string, value: unknown) => rows(name).find(row => row[column] === value);
/**
 * Counts parts between bars only; underscores and commas don't part anything here. Empty text
 * still counts as one.
 */
const count = (list: string | number | undefined) => `${list}`.split('|').length;
/**
 * Strictly rising: two equal neighbours fail, and so does a part that is no number. The first
 * value has nothing before it and passes.
 */
const rising = (list: string | number | undefined) =>
  `${list}`
    .split('|')
    .map(Number)
    .every((value, i, all) => !i || value > all[i - 1]!);
/** disciples who have an animated figure, without which nobody can be of the sixth quality */
const ANIMATED = numbers('20106 20307 20409 20414 20418 20422 20426 20428 20430 20436 20437 20501-20504');
/**
 * Conditions that span columns or tables and don't fit the lists above. Each is tried on every row
 * of its table, and its text is what a failure prints, so it should say what must hold. An example
 * with numbers: RANGES keeps max_level of a fetter at 5, so its desc needs 5 + 2 = 7 parts. For a
 * child, the seventh mark of grow_stage, at index 6, may not exceed exp.
 */
const RULES: [table: string, rule: string, holds: (row: Row) => boolean][] = [
  ['ShopItemConfig', 'its picture is called like itself', row => row.icon === `${row.id}`],
  [
    'ShopItemConfig',
    'a choice box has its choices',
    row => !(row.type === 8 && row.sub_type === 2) || !!find('SelectShopItemConfig', 'id', row.id),
  ],
  ['EmployeeConfig', 'the name is unique', row => find('EmployeeConfig', 'name', row.name) === row],
  [
    'EmployeeConfig',
    'the best have an animated figure',
    row => row.quality_level !== 6 || ANIMATED.includes(+row.id!),
  ],
  ['EmployeeConfig', 'pieces are chips', row => find('ShopItemConfig', 'id', row.piece_item)?.sub_type === 1],
  [
    'EmployeeRelationConfig',
    'each member knows the fetter',
    row =>
      entries(row.employee_ids!).every(id =>
        entries(find('EmployeeConfig', 'id', +id)!.relation!).includes(`${row.id}`),
      ),
  ],
  ['EmployeeRelationConfig', 'each level has its text', row => count(row.desc) === +row.max_level! + 2],
  ['EffectConfig', 'the value has one place', row => `${row.remark}`.split('{0}').length === 2],
  ['WeaponStarConfig', 'two skills at most', row => count(row.skill_ids) <= 2],
  [
    'PetConfig',
    'good and mount are of one quality',
    row => find('ShopItemConfig', 'id', row.id)?.quality_type === row.quality_level,
  ],
  [
    'PartnerRelationConfig',
    'a next level follows until the last',
    row =>
      row.max === 1 ||
      rows('PartnerRelationConfig').some(
        next => next.relation === row.relation && next.level === +row.level! + 1,
      ),
  ],
  [
    'ChildrenConfig',
    'seven rising marks up to grown',
    row =>
      count(row.grow_stage) === 7 &&
      rising(row.grow_stage) &&
      +`${row.grow_stage}`.split('|')[6]! <= +row.exp!,
  ],
  ['NpcEmployeeConfig', 'the name is unique', row => find('NpcEmployeeConfig', 'name', row.name) === row],
  ['CharacterConfig', 'a disciple lends the portrait', row => !!find('EmployeeConfig', 'name', row.name)],
  [
    'CharacterConfig',
    'the nemesis is found by name',
    row => !!find('NpcEmployeeConfig', 'name', find('NpcConfig', 'id', row.boss_id)!.name),
  ],
  [
    'CharacterOptionConfig',
    'a change of each of the five traits, twice for a fight',
    row =>
      `${row.property}`.split('_').length === (row.type === 1 ? 2 : 1) &&
      `${row.property}`.split('_').every(set => count(set) === 5),
  ],
  [
    'ChapterConfig',
    'five points and five boxes on the main line',
    row => row.type !== 4 || (count(row.points_ids) === 5 && count(row.item_ids) === 5),
  ],
  ['PartyConfig', 'the guest has a picture', row => !!find('NpcConfig', 'id', row.boss_id)?.head_id],
  [
    'ConsortiaBossConfig',
    'a boss stands alone',
    row => count(find('NpcConfig', 'id', row.boss_id)?.employee_ids) === 1,
  ],
];
/**
 * Comparing with an empty list makes a failure print the messages themselves. Repeated messages
 * are folded into one and only the first 20 are shown, so more may turn up once those are dealt
 * with.
 */
const faults = (check: () => string[]) => expect([...new Set(check())].slice(0, 20)).toEqual([]);

// Each test gathers a message for every breach in all the tables it looks at and hands the list to
// faults, so one run shows many problems and not just the first.
describe('the tables', () => {
  test('have no key twice', () =>
    faults(() =>
      tableNames.flatMap(name => {
        // A table without an entry in KEYS is keyed by id. A new table that has no id column needs
        // an entry, or all its rows share the empty key and every one after the first is reported.
        const columns = words(KEYS[name] ?? 'id'),
          seen = new Set<string>();
        return rows(name).flatMap(row => {
          // The space keeps the parts of a key distinct: quality 1 with star 11 is '1 11' and
          // quality 11 with star 1 is '11 1', where plain joining would make them equal. Whether
          // the key was seen must be read before it is added, or each row would count as its own
          // double.
          const key = columns.map(column => row[column]).join(' '),
            twice = seen.has(key);
          seen.add(key);
          return twice ? [`${name} ${key} twice`] : [];
        });
      }),
    ));

  test('have the rows that the game asks for', () =>
    faults(() =>
      Object.entries(FIXED).flatMap(([name, wanted]) => {
        // These ids stay numbers because numbers() yields numbers, and a Set doesn't match 5 with
        // '5'.
        const ids = new Set(rows(name).map(row => row.id));
        // Only absence is a fault: a table may have any further rows besides the wanted ones.
        return numbers(wanted)
          .filter(id => !ids.has(id))
          .map(id => `${name} ${id} is missing`);
      }),
    ));

  // The lists are turned round: the key is the table pointed to, and its words are the columns
  // that point there. A new column holding ids belongs under the table whose rows it names.
  test('name only rows that exist', () =>
    faults(() =>
      Object.entries(REFERENCES).flatMap(([target, columns]) => {
        // Kept as text here, unlike in the test above, since entries() cuts its parts out of
        // joined text.
        const ids = new Set(rows(target).map(row => `${row.id}`));
        return words(columns).flatMap(place => {
          const [name, column] = place.split('.') as [string, string];
          // A column may hold one id or a joined list, and every part is looked up by itself. A
          // nextId of '104|105' needs both plot rows, while the empty one that ends a scene names
          // nothing and passes. A misspelt column reads as 'undefined', which is no id, and is
          // reported.
          return rows(name).flatMap(row =>
            entries(row[column]!)
              .filter(id => !ids.has(id))
              .map(id => `${place} names ${target} ${id}`),
          );
        });
      }),
    ));

  test('have an amount for each good', () =>
    faults(() =>
      tableNames.flatMap(name => {
        // Column names are taken from the first row, so an empty table has no pairs to check.
        // Pairs are found by name: item_ids goes with item_nums, and item_ids1 would go with
        // item_nums1. A column such as points_ids, with no partner in _nums, is left out; lists
        // named otherwise come from PAIRED.
        const columns = Object.keys(rows(name)[0] ?? {}),
          goods = columns.filter(
            column => column.includes('_ids') && columns.includes(column.replace('_ids', '_nums')),
          ),
          lists = [...goods.map(ids => [ids, ids.replace('_ids', '_nums')]), words(PAIRED[name] ?? '')];
        // Strips all but the separators, so lists are compared by structure and not by value:
        // '11|12_13' and '5|6_7' both become '|_', whereas '5|6' becomes '|' and doesn't match.
        const shape = (value: string | number | undefined) => `${value}`.replace(/[^|_]+/g, '');
        // The first column sets the shape that all the others must have, so skills is held against
        // both limit_star and limit_quality. For a table that isn't in PAIRED, first is the empty
        // word, and the test for it skips that list.
        return lists.flatMap(([first, ...others]) =>
          rows(name)
            .filter(row => first && others.some(other => shape(row[other]) !== shape(row[first])))
            .map(row => `${name} ${row.id ?? ''}: ${first} ${row[first!]} has other entries than ${others}`),
        );
      }),
    ));

  // Both ends are included, so equal ends pin a value, as [5, 5] does, and Infinity leaves the top
  // open.
  test('keep their numbers in range', () =>
    faults(() =>
      Object.entries(RANGES).flatMap(([place, [least, most]]) => {
        const [name, column] = place.split('.') as [string, string];
        // Written as 'not within' and not as 'below or above', because a value that is no number
        // fails every comparison and would slip through the latter. A joined list such as '3|4' is
        // therefore reported, and empty text counts as 0.
        return rows(name)
          .filter(row => !(+row[column]! >= least && +row[column]! <= most))
          .map(row => `${place} is ${row[column]}`);
      }),
    ));

  test('have no gaps between levels', () =>
    faults(() =>
      Object.entries(COMPLETE).flatMap(([name, columns]) => {
        // The keys that exist, joined in the order in which COMPLETE names the columns. The wanted
        // keys are built in that same order, without which none would match.
        const there = new Set(
            rows(name).map(row =>
              Object.keys(columns)
                .map(column => row[column])
                .join(' '),
            ),
          ),
          wanted = Object.values(columns).reduce<string[]>(
            (keys, [first, last]) =>
              keys.flatMap(key => numbers(`${first}-${last}`).map(next => `${key} ${next}`.trim())),
            [''],
          );
        // Wanted keys grow column by column from one empty key. For EmployeeQualityConfig, types 1
        // to 3 give three keys, and qualities 1 to 5 turn each into five, 15 in all from '1 1' to
        // '3 5'. The trim removes the space that the empty start leaves in front. Rows beyond the
        // stated ranges are not reported.
        return wanted.filter(key => !there.has(key)).map(key => `${name} ${key} is missing`);
      }),
    ));

  // The id is left blank in the message for tables that are keyed by other columns.
  test('fit together', () =>
    faults(() =>
      RULES.flatMap(([name, rule, holds]) =>
        rows(name)
          .filter(row => !holds(row))
          .map(row => `${name} ${row.id ?? ''}: ${rule}`),
      ),
    ));

  // Goes through the lists of values from documentOf and not through the rows by name, so a column
  // left out shows up as an undefined value. Number.isFinite converts nothing and turns down
  // undefined, null, booleans, NaN and Infinity alike; any text passes, even when empty.
  test('hold numbers and texts only, and no column is forgotten in a row', () =>
    faults(() =>
      tableNames.flatMap(name =>
        documentOf(name).flatMap(row =>
          row
            .filter(value => !(typeof value === 'string' || Number.isFinite(value)))
            .map(value => `${name}: ${value}`),
        ),
      ),
    ));
});
