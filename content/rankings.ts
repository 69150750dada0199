// The rankings: their headings, what worship brings, and the prizes of competitions, mines and feasts.
import type { RankActivityTypeConfig, RankRewardConfig, RankTypeConfig } from '@script/config/rows';
import { CENTER_PACKS } from '@script/names/enums/activities';
import { goodId, items } from './goods';
import type { Content } from './tables';
import { table } from './text-table';

const RANKINGS = table(
  'id value',
  `
1 | 宗门等级
2 | 总战力
3 | 征战进度
4 | 官爵
6 | 联盟战力
8 | 坐骑战力
9 | 神器战力
10 | 霓裳积分
11 | 霓裳消费
12 | 星数
13 | 每秒产量
16 | 层数
51 | 总战力
52 | 坐骑战力
53 | 神器战力
54 | 联盟战力
91 | 积分
101 | 宗门等级
102 | 每秒赚速
103 | 弟子战力
104 | 神器战力
105 | 坐骑战力
206 | 充值金额
207 | 消费仙玉
`,
);
/** levels, earnings, generals, treasures, mounts */
const CONTEST_PICTURES: Record<string, string> = {
  101: 'cb_bg1',
  102: 'cb_bg2',
  103: 'cb_bg3',
  104: 'cb_bg5',
  105: 'cb_bg4',
};
/**
 * True for 101 to 105, the ids that have a picture in CONTEST_PICTURES.
 */
const isContest = (id: number) => id > 100 && id < 106;
/**
 * For contests the ranking's id is also the type of its prize rows; the others have 0 and an empty
 * background.
 */
const ranking = ({ id, value }: (typeof RANKINGS)[number]): RankTypeConfig => ({
  id: +id,
  task_reward_type: isContest(+id) ? +id : 0,
  desc: +id === 6 || +id === 54 ? '联盟' : '玩家信息',
  desc_id: value,
  bg: CONTEST_PICTURES[id] ?? '',
  item_id: goodId('仙玉'),
  item_num: 10,
});

/**
 * Begin and end both belong to the band. The share is a factor for the amounts, not a percentage.
 */
type Band = [begin: number, end: number, share: number];
/**
 * The bands join without gap or overlap, so a place up to 100 falls into exactly one; beyond that
 * there is no prize.
 */
const BANDS: Band[] = [
  [1, 1, 10],
  [2, 2, 8],
  [3, 3, 6],
  [4, 10, 4],
  [11, 20, 3],
  [21, 50, 2],
  [51, 100, 1],
];
const bands = (type: number, prize: (share: number) => string, score: (share: number) => number = () => 0) =>
  BANDS.map(([begin, end, share], i): RankRewardConfig => {
    // For type 101, places 4 to 10 are the fourth band: id 100 * 101 + 4 = 10104, and a share of 4
    // gives 12 求仙令 and 400 仙玉.
    return { id: 100 * type + i + 1, type, begin, end, ...items(prize(share)), score: score(share) };
  });
/** one place a row, and a prize for taking part */
const places = (type: number, prize: (share: number) => string, least: number) =>
  [10, 8, 7, 6, 5, 4, 4, 3, 3, 2, 1].map((share, i): RankRewardConfig => ({
    id: 100 * type + i + 1,
    type,
    begin: i + 1,
    end: i + 1,
    ...items(prize(share)),
    score: i < 10 ? least * share : least / 10,
  }));
/**
 * Reward types 301 to 303 for the three feasts, kept clear of the other types.
 */
export const feastPrizes = (feast: number) => 300 + feast;

/** what the first three places of the contest across servers have besides */
const best = (share: number, prize: string) => (share > 5 ? `, ${prize} 1` : ''),
  [BEAUTIES, GENERALS, MOUNTS] = CENTER_PACKS as [number, number, number];

/**
 * The rank_reward_type must be a type that has prize rows below. Mind the last two: 23 goes with
 * 105 and 24 with 104.
 */
const CONTESTS: RankActivityTypeConfig[] = [
  { id: 20, rank_reward_type: 101 },
  { id: 21, rank_reward_type: 102 },
  { id: 22, rank_reward_type: 103 },
  { id: 23, rank_reward_type: 105 },
  { id: 24, rank_reward_type: 104 },
];

/**
 * Each type must be used once, since the row ids are derived from it. In places() the least is
 * multiplied by the share: for 206 the first place needs 500 * 10 = 5000, the tenth 1000, and the
 * eleventh row, for taking part, 500 / 10 = 50. The extra item from best() needs a share above 5,
 * which the first three bands have with 10, 8 and 6.
 */
export const rankingTables = {
  RankTypeConfig: RANKINGS.map(ranking),
  RankRewardConfig: [
    ...bands(6, share => `矿石 ${20000 * share}, 仙玉 ${50 * share}`),
    ...bands(7, share => `矿石 ${10000 * share}, 仙玉 ${20 * share}`),
    ...bands(101, share => `求仙令 ${3 * share}, 仙玉 ${100 * share}`),
    ...bands(102, share => `金征收令 ${share}, 仙玉 ${100 * share}`),
    ...bands(103, share => `顾长风信物 ${5 * share}, 仙玉 ${100 * share}`),
    ...bands(104, share => `七星剑残片 ${2 * share}, 仙玉 ${100 * share}`),
    ...bands(105, share => `御兽丹 ${100 * share}, 仙玉 ${100 * share}`),
    ...places(206, share => `求仙令 ${10 * share}, 幸运石 ${share}`, 500),
    ...places(207, share => `求仙令 ${5 * share}, 幸运石 ${share}`, 5000),
    ...bands(BEAUTIES, share => `云锦霓裳 ${2 * share}, 邀约香笺 ${share}${best(share, '九凤金冠')}`),
    ...bands(GENERALS, share => `求仙令 ${2 * share}, 招贤令 ${5 * share}${best(share, '名将自选匣')}`),
    ...bands(MOUNTS, share => `御兽丹 ${50 * share}, 洗髓灵露 ${10 * share}${best(share, '神驹自选匣')}`),
    ...[1, 2, 3].flatMap(feast =>
      bands(feastPrizes(feast), share => `宴令 ${30 * feast * share}, 仙玉 ${10 * feast * share}`),
    ),
  ],
  RankActivityTypeConfig: CONTESTS,
  RankGroupConfig: [],
} satisfies Content;
