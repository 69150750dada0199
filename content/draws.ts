// Games of luck: recruitment and its wishes, the secret vault, the lucky lottery.
import type {
  DropCellConfig,
  GodLotteryPoolConfig,
  LotteryWish,
  LuckRewardConfig,
} from '@script/config/rows';
import { gift, goodId } from './goods';
import type { Content } from './tables';

/** percent of the draws of each pool that find a disciple of the qualities 1 to 6 */
export const RECRUITS: Record<number, number[]> = {
  1: [30, 40, 24, 6, 0, 0],
  2: [0, 0, 62, 32, 5.5, 0.5],
};
/** Most disciples may come from the first day on. These hear of a sect later: three of them for every four promotions. */
const NEWCOMERS = (
    '苏小棠 马小哨 司空照 裴昭 云栖鹤 钱串儿 江暮白 周泊雨 花满蹊 谢流萤 酒疯子 温如晦 萧夜寒 崔十三 裴无咎 叶知秋 ' +
    '燕三 凌沧浪 闻人雪 姜沧月 狗剩 慕容霜 乌兰珠 赫连苍 姬长庚 胡月儿 龙行川 菱角 凤栖梧 东方既明'
  ).split(' '),
  heardAt = new Map(NEWCOMERS.map((name, i) => [goodId(name), 11 + Math.floor((4 * i) / 3)]));
/** whether a draw may find him in a sect of that level */
export const isAround = (disciple: number, sect: number) => (heardAt.get(disciple) ?? 0) <= sect;
const WISHES = '沈听澜 顾长风 陆沉舟 楚云深 谢流萤 叶知秋 闻人雪 赫连苍 江暮白 萧夜寒 龙行川 凤栖梧'.split(
  ' ',
);

/** the vault offers one pool at a time: picture and prizes, the dearest first */
export const VAULTS: [picture: string, prizes: string][] = [
  [
    'treasure:crimson-sky',
    '赤霄剑 1, 七星剑 1, 赤霄剑残片 10, 求仙令 5, 淬灵石 50, 仙玉 200, 九转金丹 1, 金征收令 2, 淬灵石 20, 招贤令 5, 银征收令 2, 培元丹 3',
  ],
  [
    'mount:phoenix:whole:5',
    '九天彩凤 1, 云中仙鹤 1, 赤焰驹 1, 求仙令 5, 洗髓灵露 100, 仙玉 200, 御兽丹 200, 金征收令 2, 洗髓灵露 30, 御兽丹 60, 银征收令 2, 兽魂 200',
  ],
  [
    'avatar:云太虚?sex=man&calling=master&age=elder&weapon=sword&beard=long&quality=5',
    '云太虚 1, 沈听澜 1, 云太虚信物 10, 求仙令 5, 沈听澜信物 10, 仙玉 200, 悟道残卷 200, 金征收令 2, 江暮白信物 5, 招贤令 5, 凝神丹 2, 悟道残卷 50',
  ],
];
const prizes = ([, prizes]: (typeof VAULTS)[number], i: number): DropCellConfig[] => {
  const { ids, nums } = gift(prizes),
    amounts = nums.split('|');
  return ids.split('|').map((id, place) => ({
    id: 100 * (i + 1) + place + 1,
    drop_id: i + 1,
    shop_item_id: +id,
    shop_item_num: +amounts[place]!,
  }));
};
/** percent for the prizes of a vault, the dearest first; the others share the rest evenly */
export const VAULT_CHANCES = [1, 2, 2, 5, 5, 5];

/** what a golden egg may hold, and in how many of a hundred */
export const EGGS: [chance: number, prize: string][] = [
  [1, '神驹自选匣 1'],
  [4, '赤焰驹 1'],
  [5, '求仙令 5'],
  [10, '幸运石 3'],
  [10, '仙玉 200'],
  [15, '求仙令 1'],
  [15, '淬灵石 20'],
  [20, '御兽丹 60'],
  [20, '招贤令 3'],
];
/** What a lucky draw brings beyond its price: in how many of a hundred, from and to what percent of the most. */
export const LUCKY_SHARES: [chance: number, from: number, to: number][] = [
  [55, 1, 10],
  [30, 10, 30],
  [12, 30, 60],
  [3, 60, 100],
];
/** draw by draw: yuan recharged, price and highest prize in jade */
const LUCK: [recharge: number, cost: number, most: number][] = [
  [0, 50, 388],
  [0, 100, 688],
  [0, 200, 1288],
  [0, 400, 2288],
  [0, 800, 3888],
  [6, 1500, 6888],
  [12, 3000, 12888],
  [18, 6000, 28888],
];

export const drawTables = {
  LotteryPoolConfig: [
    { id: 1, cost_diamond_num: 20, type_floor_num: 10 },
    { id: 2, cost_diamond_num: 100, type_floor_num: 10 },
  ],
  LotteryWish: WISHES.map((name, i): LotteryWish => ({ id: i + 1, cost: 150, item_id: goodId(name) })),
  GodLotteryPoolConfig: VAULTS.map((_, i): GodLotteryPoolConfig => ({
    id: i + 1,
    cost_id: goodId('秘宝钥匙'),
    cost_num: 1,
    drop_id: i + 1,
    iconPath: `images/activity/godLottery_${i + 1}`,
    cost_diamond_num: 100,
  })),
  DropCellConfig: VAULTS.flatMap(prizes),
  LuckRewardConfig: LUCK.map(([recharge, cost, max_diamond], i): LuckRewardConfig => ({
    id: i + 1,
    recharge,
    cost,
    max_diamond,
  })),
  LuckDateConfig: [],
} satisfies Content;
