// The goods that are neither disciples, mounts nor treasures: [id, name, quality, what it is for].
import type { ShopItemConfig } from '@script/config/rows';

/**
 * Any fields of the item's config row that the four fixed places of a line do not cover.
 */
export type Extra = Partial<ShopItemConfig>;
/**
 * The order of the places is fixed and the extra part may be left out, as for goods that name no
 * source.
 */
export type GoodLine = [id: number, name: string, quality: number, remark: string, extra?: Extra];

/** where a good can be got: rows of FunctionConfig */
export const CAMPAIGN = '3';
/**
 * A source is a text of function ids, joined by a bar when there are several: '3|50' names the
 * campaign and the daily sign-in. These numbers must exist in the function table. USABLE marks
 * goods that are used from the bag; it is spread first in a line, so that fields of the good's own
 * can follow and override it.
 */
const MARKET = '98',
  CAMPAIGN_OR_MARKET = '3|98',
  CAMPAIGN_OR_SIGN_IN = '3|50',
  USABLE: Extra = { is_use: 1, is_uses: '1|1' };

/**
 * The event and feast tables call goods by these very names, as in '仙玉 30' or '宴令 50', so renaming
 * one here means changing those texts too. Most lines take their source from the constants above;
 * 兽魂 and 赚速 write their function ids out. The field is spelled sourse because that is its name in
 * the config row.
 */
export const CURRENCIES: GoodLine[] = [
  [
    10001,
    '铜币',
    2,
    '九州通行的钱币，宗门上下的开销都靠它。矿脉、产业与封地每时每刻都在进账。',
    { sourse: CAMPAIGN_OR_MARKET },
  ],
  [
    10002,
    '仙玉',
    5,
    '灵脉深处凝成的美玉，一枚可抵万金。商铺、刷新与宴席皆以此计价。',
    { sourse: CAMPAIGN_OR_SIGN_IN },
  ],
  [10003, '声望', 4, '江湖中人提起宗门时的敬意，声望足够，宗门方可晋级。', { sourse: CAMPAIGN }],
  [10004, '修为', 3, '天地灵气炼化而成，弟子用它提升境界。', { sourse: CAMPAIGN }],
  [10006, '盟贡', 3, '为联盟出力所得的功绩，可研习联盟技艺、换取盟中珍藏。'],
  [10007, '悟道残卷', 3, '散落各处的心法残页，弟子参悟心法时需要研读。', { sourse: CAMPAIGN }],
  [10008, '兽魂', 3, '坐骑归山时留下的一缕灵识，马市的商人愿意收它。', { sourse: '89' }],
  [10009, '宴令', 3, '宴席上宾主尽欢的凭证，可在宴会商店换取礼物。'],
  [10011, '灵气', 2, '弥漫山间的淡淡灵气。'],
  [10012, '荣誉', 4, '官场切磋赢来的名声，可在官职商店换取珍宝。'],
  [10013, '矿石', 3, '国家矿脉中采出的原石，矿场商人愿以奇物交换。'],
  [10014, '极品仙玉', 6, '玉中极品，温润生光。一枚可兑一枚仙玉。'],
  [10017, '木头', 1, '云岭松木，修筑屋舍的良材，存放在宗门仓库。', { sourse: MARKET }],
  [10018, '铁矿', 1, '赤山铁矿，打造兵甲少不了它，存放在宗门仓库。', { sourse: MARKET }],
  [10019, '石料', 1, '青石坚硬平整，城墙与地基的根本，存放在宗门仓库。', { sourse: MARKET }],
  [10020, '粮食', 1, '宗门上下的口粮，也用来雇请工匠，存放在宗门仓库。', { sourse: MARKET }],
  [10021, '赚速', 3, '宗门每秒进账的铜币。提升弟子、修建产业、任命官员都能加快。', { sourse: '1|3' }],
  [11001, '命元', 4, '重走前人一生所需的心力，静坐片刻便会恢复。'],
  [11008, '访贤令', 4, '拜访四方名将的信物，每日都会恢复。'],
  [12001, '历练', 2, '行走江湖的见闻。'],
  [12006, '关卡积分', 5, '征战途中累积的积分，满数可领取丰厚奖励。'],
  [12007, '军望', 4, '犒赏三军赢来的人心，军望越高，将士越肯效命。'],
];

/**
 * The text in use_effect has to agree with the remark, since both are written by hand: time counts
 * seconds, so 3600 is the one hour of 银征收令 and 28800 the eight hours of 金征收令. The presents from
 * 72001 to 72008 form two sets of four, type 1 and type 2, and both climb through the same
 * amounts, 5, 10, 30 and 80, as the quality rises from 2 to 5. A change to one set alone would
 * make its presents worth more or less than their counterparts of equal quality.
 */
export const THINGS: GoodLine[] = [
  // recruitment and orders
  [70001, '招贤令', 3, '张贴于城门，四方豪杰闻讯而来。可进行一次普通招募。', { sourse: CAMPAIGN_OR_MARKET }],
  [
    70002,
    '求仙令',
    5,
    '以仙家云篆写成，能请动隐世高人。可进行一次高级招募。',
    { sourse: CAMPAIGN_OR_SIGN_IN },
  ],
  [70003, '星图令', 4, '闯过星图的凭证，可在关卡商店换取珍品。', { sourse: CAMPAIGN }],
  [70004, '营造令', 3, '调遣匠人的手令，产业与封地经营时使用。', { sourse: MARKET }],
  [
    70006,
    '银征收令',
    3,
    '使用后立即征收矿脉一小时的铜币。',
    { ...USABLE, use_effect: 'time=3600', sourse: CAMPAIGN_OR_MARKET },
  ],
  [
    70007,
    '金征收令',
    5,
    '使用后立即征收矿脉八小时的铜币。',
    { ...USABLE, use_effect: 'time=28800', sourse: CAMPAIGN_OR_MARKET },
  ],
  [70012, '香囊', 2, '绣着并蒂莲的小香囊，留着是个念想。'],
  [70026, '彩绸', 2, '节庆时悬挂的彩绸，喜气洋洋。'],
  [70031, '采办令', 3, '派人采办木石铁粮的手令，经营资源时使用。', { sourse: MARKET }],
  // mounts and treasures
  [70008, '洗髓灵露', 4, '晨间第一滴灵露，可为坐骑洗髓伐骨。', { sourse: CAMPAIGN_OR_MARKET }],
  [70009, '御兽丹', 3, '百草揉成的丹丸，坐骑最爱的口粮，用来提升坐骑等级。', { sourse: CAMPAIGN_OR_MARKET }],
  [70011, '淬灵石', 4, '淬炼秘宝的奇石，火中不化，水中不沉。', { sourse: CAMPAIGN_OR_MARKET }],
  [70022, '秘宝钥匙', 5, '上古秘库的钥匙，一把开一重门。'],
  // cards
  [70018, '改名帖', 4, '用一次可更换主公的名号。', { sourse: MARKET }],
  [70019, '宗门更名帖', 4, '用一次可更换宗门的名号。', { sourse: MARKET }],
  // family
  [
    70034,
    '活力饴糖',
    3,
    '麦芽熬成的甜糖，孩子吃了又能用功一整天。',
    { ...USABLE, sub_type: 10, sourse: MARKET },
  ],
  [72001, '绢花', 2, '江南绣娘手制，四季不败。', { use_effect: 'type=1|num=5', sourse: MARKET }],
  [72002, '桂花糕', 3, '新蒸的桂花糕，甜而不腻。', { use_effect: 'type=1|num=10', sourse: MARKET }],
  [72003, '同心佩', 4, '两半合为一枚的玉佩。', { use_effect: 'type=1|num=30', sourse: MARKET }],
  [72004, '鸾凤琴', 5, '琴音一起，鸾凤和鸣。', { use_effect: 'type=1|num=80', sourse: MARKET }],
  [72005, '胭脂', 2, '三月桃花调成的胭脂。', { use_effect: 'type=2|num=5', sourse: MARKET }],
  [72006, '云锦霓裳', 3, '织女坊的云锦，行动间似有霞光。', { use_effect: 'type=2|num=10', sourse: MARKET }],
  [72007, '东海珠链', 4, '鲛人所赠的明珠串成。', { use_effect: 'type=2|num=30', sourse: MARKET }],
  [72008, '九凤金冠', 5, '九凤衔珠，仪态万方。', { use_effect: 'type=2|num=80', sourse: MARKET }],
  [72020, '清茶', 2, '煮一壶清茶，闲话家常，亲密稍增。', { sourse: MARKET }],
  [72021, '诗笺', 3, '亲手写下的诗句，亲密渐增。', { sourse: MARKET }],
  [72022, '画舫游湖', 4, '泛舟湖上，共赏月色，亲密大增。', { sourse: MARKET }],
  [72023, '烟火盛会', 5, '为她燃放满城烟火，亲密猛增。', { sourse: MARKET }],
  [72033, '邀约香笺', 3, '熏过香的请柬，使用后恢复传唤红颜的精力。', { ...USABLE, sourse: MARKET }],
  // looks of the player
  [71101, '丹青墨宝', 4, '名家手笔，可激活新的头像、头像框、称号与气泡。', { sourse: MARKET }],
  // activities and payment
  [70036, '幸运石', 5, '据说握着它许愿格外灵验，可兑换名将、坐骑与红颜。'],
  [71304, '金锤', 4, '一锤敲开一枚金蛋，里面是什么全看手气。'],
  [72301, '代币', 5, '一枚可抵一元，购买礼包时使用。'],
];
