// What is bought with real money: jade, cards, funds and packs; and the privileges of VIP levels.
import type {
  FreeBuyConfig,
  RechargeConfig,
  RechargeGiftConfig,
  RechargeRewardsConfig,
  TimePackConfig,
  VipLevelConfig,
} from '@script/config/rows';
import { range } from './economy';
import { gift, goodId, items } from './goods';
import { VIP_GUESTS, VIP_LEVELS, vipDailyId, vipGiftId } from './shops';
import type { Content } from './tables';
import { table } from './text-table';

/** jade that a yuan buys */
const JADE = 10;
/**
 * Turns the yuan amounts of VIP_EXP into exp, so both change together: the first level, at 6 yuan,
 * needs 60.
 */
export const VIP_EXP_OF_YUAN = 10;
/** exp that fills each VIP level, counted from the first yuan on; nothing comes after the last level */
export const VIP_EXP = [
  6, 30, 98, 198, 328, 648, 998, 1998, 2998, 4998, 7998, 11998, 17998, 27998, 47998, 47998,
].map(yuan => yuan * VIP_EXP_OF_YUAN);
/** id | kind | what it belongs to | name | price | full price | what it grants at once */
const PRODUCTS = `
20 | 0 | 0 | 月卡 | 30 | 30 | 仙玉 300
21 | 0 | 0 | 终身卡 | 98 | 98 | 仙玉 980
37 | 0 | 0 | 登录基金 | 68 | 288 | 仙玉 680
38 | 0 | 0 | 出征基金 | 98 | 388 | 仙玉 980
40 | 0 | 0 | 斩将基金 | 98 | 388 | 仙玉 980
41 | 0 | 0 | 等级基金 | 128 | 588 | 仙玉 1280
42 | 0 | 0 | 高级签到 | 30 | 128 | 仙玉 300
43 | 0 | 0 | 至尊签到 | 68 | 328 | 仙玉 680
44 | 0 | 0 | 金锤礼包 | 30 | 60 | 金锤 30, 仙玉 300
45 | 0 | 0 | 一元抢购 | 1 | 30 | 求仙令 2, 招贤令 5
46 | 0 | 47 | 无尽资源·上品 | 30 | 128 | 仙玉 300
47 | 0 | 48 | 无尽资源·极品 | 68 | 328 | 仙玉 680
48 | 0 | 0 | 无尽资源·合购 | 88 | 98 | 仙玉 980
51 | 4 | 0 | 首充10元礼 | 10 | 10 | 仙玉 100
52 | 4 | 0 | 首充30元礼 | 30 | 30 | 仙玉 300
53 | 4 | 0 | 首充68元礼 | 68 | 68 | 仙玉 680
54 | 4 | 0 | 首充128元礼 | 128 | 128 | 仙玉 1280
61 | 3 | 107 | 急行军令 | 68 | 288 | 仙玉 680
62 | 3 | 108 | 急行军令 | 68 | 288 | 仙玉 680
63 | 3 | 109 | 急行军令 | 68 | 288 | 仙玉 680
64 | 3 | 110 | 急行军令 | 68 | 288 | 仙玉 680
131 | 0 | 113 | 名将来投 | 68 | 328 | 叶知秋 1, 求仙令 10, 叶知秋信物 40
132 | 0 | 114 | 神驹现世 | 68 | 328 | 碧海龙马 1, 御兽丹 500, 洗髓灵露 100
133 | 0 | 115 | 帝将降临 | 128 | 648 | 姬长庚 1, 求仙令 20, 姬长庚信物 30
134 | 0 | 116 | 佳人有约 | 98 | 458 | 鸾凤琴 10, 九凤金冠 10, 邀约香笺 10
404 | 0 | 0 | 一元好礼七日券 | 68 | 70 | 仙玉 680
`;
/** packs with a product of their own: kind | name | price | full price | contents; 1 daily, 3 weekly, 4 monthly */
const PACKS = `
1 | 每日小礼 | 1 | 6 | 仙玉 10, 招贤令 3, 培元丹 10
1 | 每日中礼 | 3 | 18 | 仙玉 30, 求仙令 1, 银征收令 2
1 | 每日大礼 | 6 | 38 | 仙玉 60, 求仙令 2, 淬灵石 20
3 | 每周招贤礼包 | 12 | 60 | 仙玉 120, 招贤令 20, 求仙令 2
3 | 每周御兽礼包 | 30 | 150 | 仙玉 300, 御兽丹 500, 洗髓灵露 50
3 | 每周神器礼包 | 68 | 320 | 仙玉 680, 淬灵石 200, 七星剑残片 10
4 | 每月求仙礼包 | 98 | 450 | 仙玉 980, 求仙令 30
4 | 每月征收礼包 | 128 | 580 | 仙玉 1280, 金征收令 20
4 | 每月至尊礼包 | 328 | 1500 | 仙玉 3280, 名将自选匣 1, 神器自选匣 1
`;
/** packs for a while, at their moment: id | name | words | price | full price | badge | contents */
const TIMED = `
1001 | 初出茅庐 | 宗门初兴，助主公<color=#EDA814>广纳贤才</color> | 6 | 30 | 5 | 仙玉 60, 招贤令 10, 修为 50000
1002 | 势如破竹 | 连战连捷，一鼓作气，<color=#EDA814>直取下城</color> | 12 | 60 | 5 | 仙玉 120, 求仙令 3, 银征收令 5
1003 | 名将慕名 | 求贤若渴，必有<color=#EDA814>回响</color> | 30 | 180 | 6 | 仙玉 300, 求仙令 10
1004 | 神驹认主 | 良驹已备，只待<color=#EDA814>英雄</color> | 30 | 180 | 6 | 仙玉 300, 御兽丹 300, 赤焰驹 1
1101 | 重整旗鼓 | 胜败乃兵家常事，<color=#EDA814>整装再战</color> | 6 | 36 | 6 | 仙玉 60, 修为 100000, 御兽丹 50
1102 | 背水一战 | 置之死地而后生，<color=#EDA814>一战功成</color> | 30 | 210 | 7 | 仙玉 300, 淬灵石 100, 求仙令 5
1201 | 高升贺礼 | 恭贺主公<color=#EDA814>步步高升</color> | 12 | 72 | 6 | 仙玉 120, 营造令 50, 采办令 50
1202 | 登阁补给 | 更上一层楼，<color=#EDA814>补给先行</color> | 18 | 108 | 6 | 仙玉 180, 淬灵石 80
`;
/** three days of each tier of the first top-up */
const FIRST_REWARDS = [
  ['慕容霜 1, 修为 50000, 仙玉 100', '求仙令 3, 招贤令 10', '慕容霜信物 20, 银征收令 5'],
  ['赤焰驹 1, 御兽丹 200, 仙玉 200', '求仙令 5, 御兽丹 200', '洗髓灵露 100, 金征收令 1'],
  ['七星剑 1, 淬灵石 100, 仙玉 300', '求仙令 8, 淬灵石 100', '七星剑残片 20, 金征收令 2'],
  ['九天彩凤 1, 求仙令 10, 仙玉 500', '名将自选匣 1, 求仙令 10', '神器自选匣 1, 金征收令 3'],
];

/**
 * A product before its goods are looked up. The picked fields go into the row as they are, full
 * becomes original_price, and goods is still text such as 仙玉 300.
 */
type Money = Pick<RechargeConfig, 'id' | 'type' | 'config_id' | 'name' | 'price'> & {
  full: number;
  goods: string;
};
/**
 * The rows of RechargeConfig all come from here, so commodity_id follows the id: 20 gives
 * product_20. Ids must not repeat across the sources: jade has 1 to 8, PRODUCTS 20 to 404 with
 * gaps, packs 101 to 109, and the timed ones 1201 to 1402.
 */
function product({ id, type, config_id, name, price, full, goods }: Money, icon = ''): RechargeConfig {
  const { ids, nums } = gift(goods);
  return {
    id,
    type,
    config_id,
    name,
    commodity_id: `product_${id}`,
    price,
    icon,
    first_charge_item_id: ids,
    first_charge_item_count: nums,
    original_price: full,
  };
}
/**
 * The position of a price gives its product id and its icon, so a price put in front of others
 * renumbers those behind it.
 */
export const JADE_PRICES = [6, 30, 68, 98, 198, 328, 648, 998];
/**
 * Jade has no discount, hence full equals price. Name and goods come from one product: 648 stands
 * seventh, so it becomes id 7 with 6480仙玉 and the icon vip_yb7.
 */
const jade = JADE_PRICES.map((price, i) =>
  product(
    {
      id: i + 1,
      type: 1,
      config_id: 0,
      name: `${price * JADE}仙玉`,
      price,
      full: price,
      goods: `仙玉 ${price * JADE}`,
    },
    `vip_yb${i + 1}`,
  ),
);
/**
 * Name and goods stay text while the other cells turn into numbers. For 46 and 47 the config_id is
 * the id of a row in RechargeGiftConfig, and that row names the product again in its recharge_id.
 */
const products = table('id type config_id name price full goods', PRODUCTS).map(({ name, goods, ...line }) =>
  product({
    id: +line.id,
    type: +line.type,
    config_id: +line.config_id,
    name,
    price: +line.price,
    full: +line.full,
    goods,
  }),
);
/**
 * Ids run from 101 by position and serve as product id and gift id alike, so a row added in the
 * middle shifts those after it. The sort counts the rows of the same type up to this one. Daily
 * packs start one later because the free daily gift already holds place 1: 每日小礼 gets 2, 每日中礼 gets
 * 3, while 每周招贤礼包 gets 1.
 */
const packs = table('type name price full goods', PACKS).map((line, i, all) => ({
  ...line,
  id: 101 + i,
  sort: all.slice(0, i + 1).filter(({ type }) => type === line.type).length + (line.type === '1' ? 1 : 0),
}));
/**
 * The cells stay text until they are used. The rebate is the full price divided by the price, so
 * it must change with them: 30 / 6 = 5 for pack 1001.
 */
const timed = table('id name words price full rebate goods', TIMED);
/**
 * Both the product and the recharge_id of the pack go through this shift, which keeps them in
 * step. Pack 1001 is sold as product 1201, not to be confused with pack 1201, whose product is
 * 1401.
 */
const timedProduct = (pack: number) => 200 + pack;
/**
 * Takes the four cells that PACKS and TIMED share, so that rows of either list can become
 * products.
 */
const forPack = (
  id: number,
  { name, price, full, goods }: Record<'name' | 'price' | 'full' | 'goods', string>,
) => product({ id, type: 0, config_id: 0, name, price: +price, full: +full, goods });

/**
 * Gives the result of gift() the column names that gift packs, first top-up rewards and free
 * purchases share; RechargeConfig has other names for the same pair.
 */
const contents = (goods: string) => {
  const { ids: item_id, nums: item_num } = gift(goods);
  return { item_id, item_num };
};
/**
 * The recharge_id is the product that sells the pack, and 0 stands for the daily gift that has no
 * product. Gift 47 belongs to product 46, and gift 48 to product 47.
 */
const giftPack = (
  id: number,
  type: number,
  sort: number,
  recharge_id: number,
  goods: string,
): RechargeGiftConfig => ({
  id,
  type,
  sort,
  recharge_id,
  ...contents(goods),
});

/** `leixing` by the first digit of a good: a disciple, a mount, a treasure */
const KIND_OF: Record<string, number> = { 2: 1, 5: 2, 6: 3 };
/**
 * The limits are worked out once and used both in the text and in the columns, so the screen can't
 * promise another number than the table holds. Level 3 gives 5 purchases, 4 late sign-ins, 6
 * refreshes and an energy limit of 16, with 40 仙玉 and 2 招贤令 a day's row.
 */
const vip = (vip_level: number): VipLevelConfig => {
  // VIP_GUESTS needs a name for each level, and the id of that good must begin with 2, 5 or 6, the
  // digits that KIND_OF knows.
  const guest = goodId(VIP_GUESTS[vip_level]!),
    green = (value: number | string) => `<color=#78C14A>${value}</color>`,
    max_character_num = 2 + vip_level,
    repair_sign_num = 1 + vip_level,
    item_refresh_shop5 = 3 + vip_level,
    partner_event_num = 10 + 2 * vip_level;
  // An unlock is told at the one level that brings it. Spreading an empty list at the other levels
  // leaves no blank line in the joined text: level 0 has four lines, level 1 has five.
  return {
    id: vip_level + 1,
    vip_level,
    miaoshu: [
      `每日可购买青梅酒${green(max_character_num)}次`,
      `每月可补签${green(repair_sign_num)}次`,
      `马市每日可刷新${green(item_refresh_shop5)}次`,
      `红颜精力上限${green(partner_event_num)}`,
      ...(vip_level === 1 ? [`解锁${green('自动行军')}`] : []),
      ...(vip_level === 2 ? [`解锁${green('创建联盟')}与${green('一键处理奇遇')}`] : []),
      ...(vip_level === 3 ? [`解锁${green('第二支矿队')}与${green('一键传唤')}`] : []),
      ...(vip_level === 6 ? [`解锁${green('第三支矿队')}`] : []),
    ].join('\n'),
    max_character_num,
    shop_id: vipGiftId(vip_level),
    day_shop_id: vipDailyId(vip_level),
    ...items(`仙玉 ${10 + 10 * vip_level}, 招贤令 ${1 + Math.floor(vip_level / 3)}`),
    repair_sign_num,
    item_refresh_shop5,
    partner_event_num,
    leixing: KIND_OF[`${guest}`[0]!]!,
    picture: guest,
  };
};

/**
 * The price goes into cost_item_num and return_num alike, so the two are equal. Ids follow the
 * position, from 1.
 */
const FREE: [name: string, price: number, days: number, goods: string][] = [
  ['良将来归', 1000, 7, '白芷 1, 修为 100000, 招贤令 10'],
  ['良驹来归', 1500, 7, '赤焰驹 1, 御兽丹 300'],
  ['百宝来归', 2000, 7, '求仙令 15, 淬灵石 100, 金征收令 2, 洗髓灵露 50'],
];

/**
 * The tiers of FIRST_REWARDS must keep the order of products 51 to 54, since the type is 51 plus
 * the tier. The id allows for three days a tier: the third day of the second tier is 3 * 1 + 2 + 1
 * = 6 with type 52, and a fourth day would take the id of the next tier's first.
 */
export const paymentTables = {
  RechargeConfig: [
    ...jade,
    ...products,
    ...packs.map(pack => forPack(pack.id, pack)),
    ...timed.map(pack => forPack(timedProduct(+pack.id), pack)),
  ],
  RechargeGiftConfig: [
    giftPack(1, 1, 1, 0, '仙玉 10, 招贤令 1'),
    giftPack(47, 2, 1, 46, '银征收令 2, 招贤令 3'),
    giftPack(48, 2, 2, 47, '金征收令 1, 求仙令 2'),
    ...packs.map(({ id, type, sort, goods }) => giftPack(id, +type, sort, id, goods)),
  ],
  RechargeRewardsConfig: FIRST_REWARDS.flatMap((days, tier) =>
    days.map((goods, day): RechargeRewardsConfig => ({
      id: 3 * tier + day + 1,
      type: 51 + tier,
      ...contents(goods),
    })),
  ),
  TimePackConfig: timed.map(({ id, name, words, rebate, goods }): TimePackConfig => ({
    id: +id,
    name,
    desc: words,
    recharge_id: timedProduct(+id),
    rebate: +rebate,
    ...items(goods),
  })),
  FreeBuyConfig: FREE.map(([name, cost_item_num, return_day, goods], i): FreeBuyConfig => ({
    id: i + 1,
    name,
    cost_item_num,
    return_day,
    return_num: cost_item_num,
    ...contents(goods),
  })),
  DiamondRechargeConfig: [],
  VipLevelConfig: range(VIP_LEVELS, 0).map(vip),
} satisfies Content;
