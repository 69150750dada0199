// General tunables by number, and the prices and recovery of stamina.
import type { DispersionConfig } from '@script/config/rows';
import { Tunable } from '@script/names/enums/tunables';
import { FIRST_MET } from './beauties';
import { gift, goodId } from './goods';
import { JADE_PRICES } from './payments';
import type { Content } from './tables';
import { AFTER_TOP_UP } from './tasks';

/** what a new sect starts with */
const START = gift(
  '铜币 5000, 仙玉 300, 修为 2000, 粮食 2000, 木材 2000, 石料 2000, 铁矿 2000, ' +
    '招贤令 5, 求仙令 5, 营造令 10, 采办令 10',
);
/**
 * Both are looked up by name, so an id is written nowhere here. JADE is made a string because the
 * values of a setting are text.
 */
const FAVOURS = '绢花 桂花糕 同心佩 鸾凤琴 胭脂 云锦霓裳 东海珠链 九凤金冠'.split(' ').map(goodId),
  JADE = `${goodId('仙玉')}`;
/** campaign points and levels of the sect for each bed of the nursery */
const BEDS = {
  level: '1|18|22|26|30|35|40|45|50',
  vip: '0|0|0|0|2|3|4|5|6',
  point: '0|0|1040|1060|1080|1100|1120|1140|1160',
};

/**
 * Values count by position, so an empty string keeps a place free: the price of a union is value2,
 * and Schools fills only value4 and value5. There is room for five; a sixth would be dropped below
 * without an error. Lists inside a value are joined by | and those of one row belong together by
 * position: Beds needs nine entries in each of its three, UnitPacks four in each of its four.
 * JadeSizes has one entry for each of JADE_PRICES, 3 for a price above 900 and 0 for the others.
 */
const SETTINGS: [id: Tunable, name: string, ...values: string[]][] = [
  [Tunable.UnionPrice, '创建联盟所需仙玉', '', '500'],
  [Tunable.UnionVip, '创建联盟所需VIP等级', '2'],
  [Tunable.SalaryMinutes, '官职俸禄上限（分钟）', '480'],
  [Tunable.TokensADay, '每日可购买的招贤令与求仙令', '20', '20'],
  [Tunable.MineHours, '国家矿脉开放时段', '12:00-14:00', '19:00-21:00', '21:30-24:00'],
  [Tunable.Speech, '世界传音的免费次数、消耗图标与数量', '10', JADE, '10', '0'],
  [Tunable.BossLevel, '联盟首领所需联盟等级', '2'],
  [Tunable.TowerReset, '千层阁重置所需', JADE],
  [Tunable.JadeSizes, '充值档位所需VIP等级', '', JADE_PRICES.map(price => (price > 900 ? 3 : 0)).join('|')],
  [Tunable.Escorts, '每日护送、拦截、每车被拦次数与一键刷新价格', '3', '5', '2', '100'],
  [Tunable.EscortHours, '立即护送所需VIP等级与仙玉、双倍时段', '3', '50', '12:00-13:00', '20:00-21:00'],
  [Tunable.Meals, '三餐时段与补领所需', '11:00-13:00', '17:00-19:00', '21:00-23:00', JADE, '50'],
  [Tunable.SummonAll, '一键传唤所需VIP等级', '3'],
  [Tunable.FeastHours, '设宴时段', '19:00-22:00'],
  [Tunable.StageGoal, '关卡积分奖励所需', '1290'],
  [
    Tunable.Welcome,
    '这扇山门，三年没人推开过了。',
    '孩子，你就是老掌门信里说的那个人？',
    '好，好。进门之前，先告诉老朽，江湖上该怎么称呼你？',
  ],
  [Tunable.Dowry, '新建宗门赠礼', START.ids, START.nums],
  [Tunable.Schools, '私塾与官学所需等级', '', '', '', '18', '22'],
  [Tunable.Beds, '子嗣席位', '', BEDS.level, BEDS.vip, BEDS.point],
  [Tunable.FarMarch, '一键行军所需VIP等级与宗门等级', '2', '8'],
  [Tunable.LuckyDraw, '上古秘库积分奖励与单次价格', '30', '100'],
  [Tunable.BeautyGifts, '赠予红颜的礼物', FAVOURS.join('|')],
  [
    Tunable.FirstBeauties,
    '初遇的红颜',
    FIRST_MET.join('|'),
    '诗书满腹的太傅千金|听得懂花开的舞者|识百草百谷的农家女子',
  ],
  [Tunable.SkipBattle, '跳过战斗所需VIP等级与宗门等级', '0', '1'],
  [Tunable.AfterTopUp, '首充之后的剧情任务', `${AFTER_TOP_UP}`],
  [
    Tunable.UnitPacks,
    '限量礼包',
    '113|114|115|116',
    [goodId('叶知秋'), goodId('碧海龙马'), goodId('姬长庚'), 1009].join('|'),
    '190273|15900|228051|0',
    '3280|3280|6480|4580',
  ],
  [Tunable.SkipArmyReward, '跳过犒赏三军所需VIP等级与宗门等级', '2', '10'],
];

/**
 * Values that a setting leaves out become empty strings, so each row has all five columns. In
 * CountPriceConfig the nth entry of section goes with the nth of item_num, so both lists must stay
 * equally long. The score ranges of MarketingRevenueConfig follow each other from 10 to 100
 * without gap or overlap; whoever moves one bound must move its neighbour too.
 */
export const settingTables = {
  DispersionConfig: SETTINGS.map(
    ([id, name, value1 = '', value2 = '', value3 = '', value4 = '', value5 = '']): DispersionConfig => ({
      id,
      name,
      value1,
      value2,
      value3,
      value4,
      value5,
    }),
  ),
  /** minutes until a point of stamina comes back: life story, children, visits, ladder, star chart, mines */
  MobilityConfig: [
    { id: 1, recovery: 180 },
    { id: 2, recovery: 30 },
    { id: 5, recovery: 60 },
    { id: 6, recovery: 60 },
    { id: 8, recovery: 10 },
    { id: 11002, recovery: 30 },
  ],
  CountPriceConfig: [
    ...[1, 2, 3, 5, 6, 11, 12].map(id => ({ id, section: '2|5|10|20', item_num: '20|20|40|80' })),
    // an attack on a mine takes ten points
    { id: 8, section: '20|50|100', item_num: '2|2|4' },
  ],
  MarketingRevenueConfig: [
    { id: 1, rate: 60, score: '10|30', vip_level: 0 },
    { id: 2, rate: 600, score: '31|55', vip_level: 0 },
    { id: 3, rate: 1800, score: '56|80', vip_level: 0 },
    { id: 4, rate: 3600, score: '81|100', vip_level: 3 },
  ],
} satisfies Content;
