// All shops and what they sell: name | goods | price | how often | condition. A name '-' is that of the good, and a price of
// 5折 is half of what the same goods cost on the everyday market: no discount can be dearer than that.
import type { ShopConfig, ShopTypeConfig } from '@script/config/rows';
import { range } from './economy';
import { gift, goodId } from './goods';
import { LEVEL_PACKS } from './levels';
import type { Content } from './tables';
import { table } from './text-table';
import { MARKET, OFFER, priceOf } from './worth';

/**
 * Turns lists of offers written as text into numbered shop rows, and adds a row of renewal rules
 * for each kind of shop. A list is one page of a shop: offersOf parses it, shop numbers the offers
 * across all its pages, and entry builds the row. VIP offers and the one for new players skip the
 * parsing and go straight to entry with ids of their own. Since ids come from positions, the order
 * of lines in the texts matters as much as what they say.
 */
interface Offer {
  name: string;
  goods: string;
  price: number;
  /** before the discount */
  full: number;
  /** -1 for no limit */
  times: number;
  condition: string;
}
/**
 * The goods go to priceOf along with the price, because a discount can only be worked out from
 * what they are worth.
 */
const offersOf = (text: string): Offer[] =>
  table(OFFER, text).map(({ price, times, ...offer }) => ({
    ...offer,
    ...priceOf(price, offer.goods),
    times: +times,
  }));
/**
 * Reads RECOMMENDED, which is declared further down, so it may be called only once that line has
 * run; shopTables at the end does so.
 */
const entry = (id: number, type: number, sub_type: number, coin: string, offer: Offer): ShopConfig => {
  const { ids, nums } = gift(offer.goods);
  // A '-' takes the text before the first space, so '招贤令 10' is named 招贤令. With several goods only
  // the first gives the name.
  return {
    id,
    name: offer.name === '-' ? offer.goods.split(' ')[0]! : offer.name,
    type,
    sub_type,
    shop_item_id: ids,
    shop_item_num: nums,
    coin_item_id: goodId(coin),
    price_num: offer.price,
    predict_price: offer.full,
    daily_count: offer.times,
    condition_des: offer.condition === '-' ? '' : offer.condition,
    recommend: RECOMMENDED.includes(offer.goods.split(' ')[0]!) ? 1 : 0,
  };
};
/** Entries of a kind are numbered from a hundred times the kind, those of the stage shop from 3001. Saves know by these
 *  numbers what was bought: in a shop that never renews, new goods come last. */
const shop = (type: number, coin: string, pages: string[], first = 100 * type + 1) =>
  pages
    .flatMap((text, page) => offersOf(text).map(offer => ({ offer, page: page + 1 })))
    .map(({ offer, page }, i) => entry(first + i, type, page, coin, offer));

/**
 * Numbers run on over the pages: the first has 101 to 106, the second 107 to 111. A line added to
 * the first page shifts the whole second.
 */
const UNION = [
  `
- | 招贤令 1 | 100 | 5 | -
- | 营造令 5 | 100 | 5 | -
- | 采办令 5 | 100 | 5 | -
- | 御兽丹 20 | 150 | 5 | -
- | 悟道残卷 20 | 150 | 5 | -
- | 求仙令 1 | 500 | 1 | -
`,
  `
- | 江暮白信物 5 | 800 | 2 | 联盟达到3级可购买
- | 陆沉舟信物 5 | 800 | 2 | 联盟达到3级可购买
- | 洗髓灵露 20 | 400 | 3 | 联盟达到4级可购买
- | 淬灵石 20 | 400 | 3 | 联盟达到4级可购买
- | 乾坤袋 1 | 1500 | 1 | 联盟达到6级可购买
`,
];
/**
 * Numbered from 3002, as 3001 is the offer for new players.
 */
const STAGES = `
- | 培元丹 2 | 10 | 10 | -
- | 招贤令 1 | 15 | 5 | -
- | 悟道残卷 10 | 15 | 5 | -
- | 霍惊澜信物 5 | 60 | 2 | -
- | 谢流萤信物 5 | 120 | 2 | -
- | 求仙令 1 | 100 | 1 | -
`;
const STAGES_RARE = `
- | 司空照信物 5 | 150 | 2 | -
- | 楚云深信物 5 | 150 | 2 | -
- | 九转金丹 1 | 200 | 1 | -
- | 桃木剑残片 5 | 40 | 2 | -
- | 老兵枪残片 5 | 40 | 2 | -
- | 龙渊珠残片 2 | 250 | 1 | -
- | 九州鼎残片 2 | 300 | 1 | -
`;
/**
 * Compared with the first good of an offer in every shop, so the VIP gifts of levels 2 and 4,
 * which begin with such a mount, are marked too.
 */
const RECOMMENDED = ['白龙驹', '踏雪乌骓', '赤焰驹'];
/**
 * Paid in 兽魂, which HONOUR sells at 100 for 150: a mount at 50 comes to 75 honour.
 */
const MOUNTS = `
- | 黄骠马 1 | 50 | 5 | -
- | 青牛 1 | 50 | 5 | -
- | 獠牙豕 1 | 50 | 5 | -
- | 白龙驹 1 | 150 | 3 | -
- | 沙洲驼 1 | 150 | 3 | -
- | 苍狼 1 | 150 | 3 | -
- | 踏雪乌骓 1 | 500 | 1 | -
- | 白尾灵鹿 1 | 500 | 1 | -
- | 玄甲龟 1 | 500 | 1 | -
- | 赤焰驹 1 | 2000 | 1 | -
`;
const HONOUR = [
  `
- | 招贤令 1 | 80 | 5 | -
- | 培元丹 3 | 100 | 10 | -
- | 御兽丹 20 | 120 | 5 | -
- | 兽魂 100 | 150 | 5 | -
- | 裴昭信物 5 | 300 | 2 | -
- | 求仙令 1 | 400 | 1 | -
`,
  `
- | 顾长风信物 5 | 800 | 2 | 官爵达到第三阶可购买
- | 萧夜寒信物 5 | 800 | 2 | 官爵达到第四阶可购买
- | 东方既明信物 3 | 1500 | 2 | 官爵达到第五阶可购买
- | 赤霄剑残片 2 | 2000 | 2 | 官爵达到第六阶可购买
- | 姬长庚信物 3 | 2000 | 2 | 官爵达到第七阶可购买
`,
];
/**
 * This shop never renews, so each line can be bought once for good.
 */
const byStars = `
- | 招贤令 10 | 5折 | 1 | 集齐6颗星可购买
- | 淬灵石 50 | 5折 | 1 | 集齐18颗星可购买
- | 求仙令 5 | 5折 | 1 | 集齐36颗星可购买
- | 云栖鹤 1 | 5折 | 1 | 集齐60颗星可购买
- | 九转金丹 20 | 5折 | 1 | 集齐90颗星可购买
- | 紫暮剑 1 | 5折 | 1 | 集齐120颗星可购买
- | 求仙令 20 | 4折 | 1 | 集齐150颗星可购买
- | 东方既明信物 60 | 5折 | 1 | 集齐180颗星可购买
`;
/**
 * The place in the list sets both the id and the floor: 青锋剑 is third, so it is 803 and opens at
 * floor 30. Goods put in between would move both for all that follow.
 */
const byFloors = ['淬灵石 20', '招贤令 10', '青锋剑 1', '淬灵石 60', '求仙令 5']
  .concat('淬灵石 100', '招贤令 30', '翠羽剑 1', '淬灵石 200', '求仙令 10')
  .map((goods, i) => `- | ${goods} | 5折 | 1 | 登上${10 * (i + 1)}层可购买`)
  .join('\n');
const MINES = `
- | 洗髓灵露 10 | 5000 | 10 | -
- | 淬灵石 10 | 8000 | 5 | -
- | 营造令 10 | 5000 | 5 | -
- | 银征收令 1 | 6000 | 5 | -
- | 求仙令 1 | 30000 | 1 | -
- | 镇山印残片 5 | 40000 | 2 | -
- | 神驹自选匣 1 | 600000 | 1 | -
`;
/**
 * 金征收令 comes twice, as 1203 and 1206; only the id tells the two purchases apart.
 */
const ESCORTS = `
- | 御兽丹 50 | 5折 | 1 | -
- | 银征收令 2 | 7折 | 1 | -
- | 金征收令 1 | 6折 | 1 | 护送满10次可购买
- | 洗髓灵露 50 | 5折 | 1 | 护送满20次可购买
- | 监兵白虎 1 | 5折 | 1 | 护送满50次可购买
- | 金征收令 5 | 5折 | 1 | 护送满80次可购买
- | 求仙令 10 | 5折 | 1 | 护送满120次可购买
`;
/**
 * These need names of their own, since '-' would show only the first of the two goods. The
 * discount is on both together.
 */
const BARGAINS = `
新秀招贤礼包 | 招贤令 10, 培元丹 10 | 4折 | 1 | -
匠人出山礼包 | 营造令 30, 采办令 30 | 5折 | 2 | -
御兽有道礼包 | 御兽丹 200, 洗髓灵露 20 | 6折 | 2 | -
百炼成锋礼包 | 淬灵石 50, 招贤令 5 | 5折 | 2 | -
云中来客礼包 | 求仙令 10, 仙玉匣 1 | 7折 | 1 | -
日进斗金礼包 | 银征收令 5, 金征收令 1 | 6折 | 2 | -
`;
/**
 * The first eight are the gifts listed as FAVOURS in settings.ts.
 */
const FEASTS = `
- | 绢花 1 | 20 | 10 | -
- | 桂花糕 1 | 40 | 10 | -
- | 同心佩 1 | 120 | 5 | -
- | 胭脂 1 | 20 | 10 | -
- | 云锦霓裳 1 | 40 | 10 | -
- | 东海珠链 1 | 120 | 5 | -
- | 鸾凤琴 1 | 300 | 2 | -
- | 九凤金冠 1 | 300 | 2 | -
- | 清茶 1 | 40 | 10 | -
- | 诗笺 1 | 80 | 10 | -
- | 画舫游湖 1 | 200 | 5 | -
- | 烟火盛会 1 | 480 | 2 | -
`;
const LUCK = [
  `
- | 云太虚 1 | 80 | 1 | -
- | 姜沧月 1 | 80 | 1 | -
- | 顾长风 1 | 30 | 2 | -
- | 沈听澜 1 | 30 | 2 | -
- | 名将自选匣 1 | 35 | 2 | -
`,
  `
- | 太平麒麟 1 | 100 | 1 | -
- | 九天彩凤 1 | 100 | 1 | -
- | 碧海龙马 1 | 35 | 2 | -
- | 神驹自选匣 1 | 40 | 2 | -
`,
  `
- | 鸾凤琴 1 | 5 | 10 | -
- | 九凤金冠 1 | 5 | 10 | -
- | 烟火盛会 1 | 8 | 5 | -
- | 邀约香笺 5 | 5 | 5 | -
`,
];
/** four offers a day for a week, more each day */
const week = (rate: number) =>
  range(7).map(day =>
    [
      `第${day}日·招贤 | 招贤令 ${5 * rate + day}, 培元丹 ${5 * day * rate} | 5折 | 1 | -`,
      `第${day}日·营造 | 营造令 ${10 * rate}, 采办令 ${10 * rate} | 5折 | 2 | -`,
      `第${day}日·求仙 | 求仙令 ${day + rate} | 5折 | 1 | -`,
      `第${day}日·丰收 | 银征收令 ${day * rate}, 淬灵石 ${5 * day * rate} | 5折 | 2 | -`,
    ].join('\n'),
  );
/**
 * One page of two offers for each level pack, so the pack at index i owns 1501 + 2i and 1502 + 2i.
 * Index 3 is odd and gives 求仙令 5 and 金征收令 2; index 4 is even and gives 求仙令 6 and 淬灵石 50.
 */
const packs = LEVEL_PACKS.map((_, i) =>
  [
    `- | 求仙令 ${2 + i} | 6折 | 1 | -`,
    i % 2
      ? `- | 金征收令 ${1 + Math.floor(i / 3)} | 4折 | 1 | -`
      : `- | 淬灵石 ${10 * (i + 1)} | 6折 | 1 | -`,
  ].join('\n'),
);
/** who, or what, comes with the gift of each VIP level */
export const VIP_GUESTS =
    '马小哨 柳含烟 白龙驹 霍惊澜 赤焰驹 顾长风 七星剑 碧海龙马 沈听澜 江暮白 萧夜寒 紫暮剑 姜沧月 太平麒麟 东方既明 云太虚'.split(
      ' ',
    ),
  VIP_LEVELS = VIP_GUESTS.length;
/**
 * Level 5 pays 1260 instead of 4740 for its guest, 求仙令 12, 招贤令 35, 银征收令 7 and a chest. The levels
 * start at 0, the first place in VIP_GUESTS.
 */
const vipGift = (vip: number): Offer => ({
  name: `VIP${vip}专享礼包`,
  goods:
    `${VIP_GUESTS[vip]} 1, 求仙令 ${2 + 2 * vip}, 招贤令 ${10 + 5 * vip}, 银征收令 ${2 + vip}` +
    (vip === 5 ? ', 名将自选匣 1' : vip === 8 ? ', 神驹自选匣 1' : vip === 11 ? ', 神器自选匣 1' : ''),
  price: 60 + 240 * vip,
  full: 240 + 900 * vip,
  times: 1,
  condition: `VIP等级达到${vip}级可购买`,
});
const vipDaily = (vip: number): Offer => ({
  name: `VIP${vip}每日特惠`,
  goods: `招贤令 ${2 + vip}, 培元丹 ${5 * (vip + 1)}, 御兽丹 ${10 * (vip + 1)}`,
  price: 20 + 20 * vip,
  full: 60 + 70 * vip,
  times: 1,
  condition: `VIP等级达到${vip}级可购买`,
});
/**
 * Level 6 has 306 and 356. The distance of 50 keeps gifts and daily offers apart as long as there
 * are no more than 50 levels.
 */
export const vipGiftId = (vip: number) => 300 + vip,
  vipDailyId = (vip: number) => 350 + vip;

/** name for the reader | when the offer renews: 1 never, 2 at midnight, 3 when the server says | price of a refresh */
const KINDS: [id: number, reset: number, price: number][] = [
  [1, 2, 20],
  [2, 2, 20],
  [3, 1, 20],
  [4, 3, 50],
  [5, 2, 20],
  [6, 1, 20],
  [7, 2, 20],
  [8, 1, 20],
  [9, 2, 20],
  [10, 2, 20],
  [11, 2, 20],
  [12, 1, 20],
  [13, 2, 20],
  [14, 2, 20],
  [15, 1, 20],
  [16, 1, 20],
  [17, 3, 20],
  [18, 2, 20],
];

/**
 * Sorting by id puts the stage shop last, since it counts from 3001 and not from 201. Shops appear
 * in the order of KINDS, which sets shopSort.
 */
export const shopTables = {
  ShopConfig: [
    ...shop(1, '盟贡', UNION),
    ...shop(2, '星图令', [STAGES], 3002),
    // what the guide lets a new player buy
    entry(3001, 2, 1, '铜币', {
      name: '招贤令',
      goods: '招贤令 1',
      price: 500,
      full: 500,
      times: 5,
      condition: '-',
    }),
    ...range(VIP_LEVELS, 0).flatMap(vip => [
      entry(vipGiftId(vip), 3, 1, '仙玉', vipGift(vip)),
      entry(vipDailyId(vip), 3, 2, '仙玉', vipDaily(vip)),
    ]),
    ...shop(4, '兽魂', [MOUNTS]),
    ...shop(5, '荣誉', HONOUR),
    ...shop(6, '仙玉', [byStars]),
    ...shop(7, '矿石', [MINES]),
    ...shop(8, '仙玉', [byFloors]),
    ...shop(9, '仙玉', week(1)),
    ...shop(10, '仙玉', [MARKET]),
    ...shop(11, '仙玉', [BARGAINS]),
    ...shop(12, '仙玉', [ESCORTS]),
    ...shop(13, '仙玉', week(2)),
    ...shop(14, '宴令', [FEASTS]),
    // the discounts of the level packs; no shop lists them
    ...shop(15, '仙玉', packs),
    ...shop(17, '幸运石', LUCK),
    ...shop(18, '星图令', [STAGES_RARE]),
  ].sort((a, b) => a.id - b.id),
  ShopTypeConfig: KINDS.map(([id, reset_type, reset_cost_num], i): ShopTypeConfig => ({
    id,
    reset_type,
    reset_cost_item: goodId('仙玉'),
    reset_cost_num,
    shopSort: i + 1,
  })),
} satisfies Content;
