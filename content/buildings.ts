// The buildings of the home city and the fiefs: what they make, when they open and what their steps cost.
import type { BuildingConfig, BuildingLevelConfig, IncomMaxConfig } from '@script/config/rows';
import { CITIES, campaignPoint, type City } from './cities';
import {
  BUILDING_LEVELS,
  FIEF_LEVELS,
  SECT_LEVELS,
  exchange,
  material,
  neat,
  output,
  population,
  range,
  sectOfFief,
  store,
  workersOfBuilding,
  writs,
} from './economy';
import { goodId } from './goods';
import type { Content } from './tables';

/**
 * The names follow the order of the list, and the cast doesn't check it: keep both in step.
 */
const COINS = goodId('铜币'),
  [WOOD, IRON, STONE, GRAIN] = ['木材', '铁矿', '石料', '粮食'].map(goodId) as [
    number,
    number,
    number,
    number,
  ];

/**
 * The extra part is spread last in a row, so it overrides any default there.
 */
type Line = [
  id: number,
  picture: string,
  opens: number,
  name: string,
  text: string,
  extra?: Partial<BuildingConfig>,
];
const SEATS = { weiren: 1, enter_level: '1|10|20|35', addition: '铜币产量', worker: 1, coin_id: COINS },
  FIELD = { worker: 1 },
  ONE_SEAT = { weiren: 1, enter_level: '1' };
/**
 * Ids carry meaning beyond this list: gain, steps, MADE_OF, the second pictures and the income
 * table pick buildings by number. Whoever renumbers or adds a building has to look at those, too.
 */
const BUILDINGS: Line[] = [
  [101, 'hall', 0, '君王殿', '宗门之心，号令所出。君王殿每升一级，全城产量皆有提升。', { jinru: 1 }],
  [
    102,
    'workshop',
    1,
    '工坊',
    '炉火不熄，匠人打造百器，持续换得铜币。',
    { ...SEATS, type: 1, position: '工曹' },
  ],
  [103, 'mint', 3, '铸币厂', '开炉铸钱，叮当之声便是财源。', { ...SEATS, type: 2, position: '金曹' }],
  [104, 'wharf', 5, '码头', '千帆竞发，南北货物在此换作真金白银。', { ...SEATS, type: 3, position: '船曹' }],
  [105, 'pottery', 12, '陶坊', '一窑青瓷出，四海客商来。', { ...SEATS, type: 4, position: '陶正' }],
  [106, 'farm', 1, '农田', '春种秋收，供养宗门上下。', { ...FIELD, coin_id: GRAIN }],
  [107, 'farm', 7, '农田', '引灵泉灌溉，一年可得三熟。', { ...FIELD, coin_id: GRAIN }],
  [108, 'lumber', 1, '伐木场', '云岭松木，修屋造船的良材。', { ...FIELD, coin_id: WOOD }],
  [109, 'lumber', 7, '伐木场', '深山古木，百年方成一材。', { ...FIELD, coin_id: WOOD }],
  [110, 'quarry', 1, '采石场', '青石坚硬平整，城墙与地基的根本。', { ...FIELD, coin_id: STONE }],
  [111, 'quarry', 7, '采石场', '新开的石脉，隐约可见灵光。', { ...FIELD, coin_id: STONE }],
  [112, 'mine', 1, '铁矿场', '赤山铁矿，打造兵甲少不了它。', { ...FIELD, coin_id: IRON }],
  [113, 'mine', 7, '铁矿场', '深处的矿道，铁色发青，是上等好料。', { ...FIELD, coin_id: IRON }],
  [114, 'house', 1, '民居', '安居方能乐业。民居越多，可招募的劳工越多。'],
  [115, 'warehouse', 1, '仓库', '存放粮木石铁。仓廪实，则人心安。'],
  [
    116,
    'market',
    3,
    '集市',
    '以物易物，互通有无。',
    { ...ONE_SEAT, maoyi: 1, addition: '交换比例', position: '市令' },
  ],
  [
    117,
    'drill',
    4,
    '演武场',
    '弟子在此操练，精进武艺。',
    { ...ONE_SEAT, addition: '练兵所得', position: '练兵使' },
  ],
  [124, 'treasury', 0, '国库', '轻叩库门，便有铜币滚滚而来。', { coin_id: COINS, shengji: 0, max_level: 1 }],
];
/**
 * A building shows three levels before it opens, but never below 0: the pottery opens at 12 and
 * shows from 9, the workshop opens at 1 and shows from 0. The second field of a kind shares the
 * picture name and differs by the suffix 2.
 */
const building = ([id, picture, open_level, name, buildexplain, extra]: Line): BuildingConfig => ({
  id,
  coin_id: 0,
  enter_level: '',
  weiren: 0,
  open_level,
  name,
  type: 0,
  show_level: Math.max(0, open_level - 3),
  max_level: BUILDING_LEVELS,
  addition: '',
  position: '',
  icon: `${picture}_${[107, 109, 111, 113].includes(id) ? 2 : 1}`,
  isChange: 1,
  iconBefore: picture,
  upIcon: `${picture}_2`,
  shengji: 1,
  worker: 0,
  jinru: 0,
  maoyi: 0,
  buildexplain,
  ...extra,
});
/**
 * A fief opens with the fifth point of its chapter, so open_level holds a point's id, not a level.
 * That is why show_level must be replaced by the first point: three less than an id would mean
 * nothing. The type repeats after six fiefs.
 */
const fief = ({ name, fief, chapter, text }: City, i: number): BuildingConfig => ({
  ...building([fief, `fief_${fief}`, campaignPoint(chapter, 5), name, text, SEATS]),
  enter_level: '1|4',
  type: [1, 2, 3, 4, 3, 2][i % 6]!,
  show_level: campaignPoint(chapter, 1),
  max_level: FIEF_LEVELS,
  position: '太守',
  icon: `fief_${fief}`,
  upIcon: `fief_${fief}`,
  iconBefore: '',
  isChange: 0,
});
/**
 * Filtering comes before mapping, so the index that chooses a fief's type counts fiefs only, not
 * all cities.
 */
const buildings = [...CITIES.filter(city => city.fief).map(fief), ...BUILDINGS.map(building)];

/** materials that a building is made of */
const MADE_OF: Record<number, number[]> = {
  101: [GRAIN, WOOD, STONE, IRON],
  106: [WOOD, STONE],
  107: [WOOD, STONE],
  108: [GRAIN, STONE],
  109: [GRAIN, STONE],
  110: [GRAIN, WOOD],
  111: [GRAIN, WOOD],
};
const green = (text: string) => `<color=#3CFF00>${text}</color>`;
/**
 * Tells what the step from this level to the next one brings, so it is asked only below the
 * highest level. Exchange counts in tenths of a percent: 5 more reads +0.5%. Coins are told by the
 * second, other goods by the minute, where 0.5 a second reads +30.
 */
function gain({ id, coin_id }: BuildingConfig, level: number): string {
  const more = output(id, level + 1) - output(id, level);
  if (id === 101) return `全城产量提升${green('+1%')}`;
  if (id === 114) return `人口上限${green(`+${population(level + 1) - population(level)}`)}`;
  if (id === 115) return `各类物资上限${green(`+${store(level + 1) - store(level)}`)}`;
  if (id === 116) return `交换比例${green(`+${(exchange(level + 1) - exchange(level)) / 10}%`)}`;
  if (id === 117) return `练兵所得${green('+1%')}`;
  return coin_id === COINS
    ? `产量提升${green(`+${Math.round(more)}/秒`)}`
    : `产量提升${green(`+${Math.round(60 * more)}/分钟`)}`;
}
/** a step of the King hall asks for the sect's level, all others for that of the King hall */
const steps = (row: BuildingConfig): BuildingLevelConfig[] =>
  range(row.max_level + 1, 0).map(level => {
    // A fief's steps cost as much as those of a home building that many levels higher: with a
    // sectOfFief of 20, level 3 pays for 23. The hall pays double, of four materials. Pictures
    // change at levels 10 and 30.
    const isFief = row.id <= 10,
      made = MADE_OF[row.id] ?? [WOOD, STONE, IRON],
      amount = material(isFief ? sectOfFief(row.id) + level : level) * (row.id === 101 ? 2 : 1),
      picture = row.iconBefore + (level < 10 ? '_1' : level < 30 ? '_2' : '_3');
    // The same amount is repeated for each material, so ids and numbers stay equally long. The
    // needed level is kept between 1 and SECT_LEVELS for home buildings; level 0 asks for 1.
    return {
      building_id: row.id,
      level,
      player_level: Math.min(isFief ? sectOfFief(row.id) + level : Math.max(1, level), SECT_LEVELS),
      resource_ids: made.join('|'),
      resource_nums: made.map(() => amount).join('|'),
      item_ids: row.id >= 106 && row.id <= 113 ? goodId('采办令') : goodId('营造令'),
      item_nums: writs(level),
      resUrl: row.isChange ? picture : '',
      upLevelTip: level < row.max_level ? gain(row, level) : '已至满级',
    };
  });

const most = (level: number, build_id: number): IncomMaxConfig => {
  // A fief is measured by its full-grown output whatever the sect's level, a home building by its
  // output two levels ahead. Shares don't fall below 1 before rounding: 2 percent of 20 would be
  // 0.4 and counts as 1.
  const base_num = neat(output(build_id, build_id <= 10 ? FIEF_LEVELS : level + 2)),
    share = (percent: number) => neat(Math.max(1, (base_num * percent) / 100));
  return {
    level,
    build_id,
    base_num,
    worker_num: share(workersOfBuilding(level)),
    emp_num: share(40 + 2 * level),
    king_num: share(level + 1),
    extra_num: share(20),
  };
};

export const buildingTables = {
  BuildingConfig: buildings,
  BuildingLevelConfig: () => buildings.flatMap(steps),
  // The second argument of range is where it starts: fiefs 1 to 10 and the coin makers 102 to 105,
  // fourteen rows for each sect level.
  IncomMaxConfig: () =>
    range(SECT_LEVELS).flatMap(level => [...range(10), ...range(4, 102)].map(id => most(level, id))),
} satisfies Content;
