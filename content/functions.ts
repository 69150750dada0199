// The functions of the game: where each one lives and the sect level that opens it.
import type { FunctionConfig } from '@script/config/rows';
import { Feature, type HallUIID } from '@script/names/enums';
import type { redDotType } from '@script/names/enums/redDots';
import type { UIID } from '@script/names/UIID';
import { range } from './economy';
import type { Content } from './tables';

type Place = keyof typeof UIID | keyof typeof HallUIID | '0';
type Line = [
  id: number,
  place: Place,
  level: number,
  /** word and lacquer of its medal in the art; empty for none */
  medal: string,
  name: string,
  desc: string,
  extra?: Partial<FunctionConfig>,
];
/** the road to the second dresses of beauties, which nothing gives yet */
export const TAILORED = 240;
/** the game's ids have gaps; names of our own start at 200 */
const FUNCTIONS: Line[] = [
  // the tabs of the hall; home is open before the sect has a level
  [2, 'Group', 0, '宗门:gold', '宗门', '营建山门，聚拢四方灵气。'],
  [Feature.Disciples, 'Disciple', 1, '弟子:jade', '弟子', '提升境界，激活技能，广结羁绊。'],
  [Feature.Campaign, 'GoldUnion', 1, '战役:red', '征战', '挥师出征，收复九州失地。'],
  [5, 'Copy', 5, '高塔:violet', '历练', '登阁、寻访、护送，处处有机缘。'],
  [6, 'Bag', 1, '背包:wood', '行囊', '查看与使用随身之物。'],
  // what the game asks for by name
  [Feature.Mansion, 'UIlordMansionMainView', 1, '官帽:gold', '主公府', '领取俸禄，晋升官职。'],
  [Feature.Mounts, 'UIMountView', 6, '坐骑:wood', '坐骑', '为弟子选匹良驹，出阵添威势。'],
  [Feature.MountTraining, 'UIMountView', 6, '坐骑:jade', '御兽苑', '培养坐骑，令其脱胎换骨。'],
  [Feature.Treasures, 'UITreasureRoom', 10, '神器:blue', '神器', '为弟子佩上神器，战力倍增。'],
  [Feature.TreasureRoom, 'UITreasureRoom', 10, '神器:blue', '藏珍阁', '淬炼神器，收集成套。'],
  [Feature.MountCare, 'UIMountView', 6, '坐骑:wood', '驯养坐骑', '良驹配英雄，纵横千里。'],
  [Feature.Recruitment, 'UIEmployeeLotteryView', 1, '招募:gold', '点将台', '张榜招贤，结识天下豪杰。'],
  [Feature.Materials, 'UIbazaarView', 1, '商店:red', '集市', '以物易物，调剂木石铁粮。', { arguments: '3' }],
  [Feature.Promotion, 'UIlordMansionMainView', 1, '官帽:red', '晋升', '声望与赚速足够，便能晋升。'],
  [164, 'Group', 0, '宫殿:wood', '君王殿', '君王殿统御全城。', { arguments: '101' }],
  [27, '0', 1, '', '自动行军', '大军自行前进。', { vip_level: 1, point_id: 1010 }],
  [TAILORED, '0', 9, '', '后续活动', '华裳近期开放，敬请期待。'],
  [Feature.SecondTeam, '0', 16, '', '第二支矿队', '可同时占据两处矿位。', { vip_level: 3 }],
  [Feature.ThirdTeam, '0', 26, '', '第三支矿队', '可同时占据三处矿位。', { vip_level: 6 }],
  [Feature.Governors, '0', 1, '', '太守委任', '为封地委任太守。', { point_id: 1015 }],
  [
    Feature.Affairs,
    'Group',
    3,
    '',
    '城中事务',
    '城里城外，总有事等主公定夺。',
    { point_id: 1010, arguments: 'affairs' },
  ],
  [Feature.SettleAll, '0', 1, '', '一键处理奇遇', '一次了结积攒的奇遇。', { vip_level: 2, point_id: 1050 }],
  [Feature.LoginFund, '0', 1, '', '登录基金', '每日登录皆有回报。'],
  [Feature.CampaignFund, '0', 1, '', '出征基金', '征战越远，回报越厚。'],
  [Feature.LevelFund, '0', 1, '', '等级基金', '官职越高，回报越厚。'],
  [Feature.TowerFund, '0', 5, '', '斩将基金', '登阁越高，回报越厚。'],
  // what announces itself when the sect grows
  [9, 'UIChitchat', 2, '聊天:wood', '传音', '与九州同道畅谈。'],
  [8, 'UITask', 1, '功课:wood', '功课', '每日功课、毕生成就，皆有奖励。'],
  [10, 'UIPreviewFunction', 1, '图:blue', '前路', '看看接下来会遇见什么。'],
  [12, 'UIrankingListMainView', 4, '排行:red', '天榜', '看看九州谁主沉浮。'],
  [13, 'UIofficialdomMainView', 7, '战鼓:red', '封侯台', '与天下豪杰切磋，争一方官爵。'],
  [14, 'UIUnion', 8, '联盟:blue', '联盟', '与志同道合者共建联盟。'],
  [15, 'UIHongYanMainView', 9, '红颜:jade', '红颜', '与佳人相知，情意可助宗门兴旺。'],
  [16, 'UIDragonVentureView', 12, '矿脉:wood', '国家矿脉', '率队占据矿脉，采掘天地灵矿。'],
  [17, 'UIOffspringMainView', 18, '子嗣:blue', '子嗣', '教养子嗣，延续宗门血脉。'],
  [18, 'UIMarriageView', 20, '婚:red', '喜堂', '为成年子嗣择一门良缘。'],
  // the ways of the copy hub
  [
    201,
    'UIPassBeheadingMainView',
    5,
    '高塔:violet',
    '千层阁',
    '一层一重天，登得越高奖励越丰。',
    { redKey: 'PassTheTest' },
  ],
  [202, 'UIWeiGuoZiView', 11, '星图:blue', '星图秘境', '三星通关，点亮沉寂的星图。', { redKey: 'WeiGuoZhi' }],
  [
    203,
    'UIShuCountryLogView',
    13,
    '前尘:wood',
    '前尘录',
    '重走古人一生，一念一因果。',
    { redKey: 'ShuGuoZhi' },
  ],
  [204, 'UIDartView', 14, '镖车:red', '护送', '护送粮草入京，沿途须防劫匪。', { redKey: 'Escort' }],
  [205, 'UISurrenderSceneView', 16, '茶:jade', '访贤', '携礼登门，请名将出山。'],
  // the counters of the market, and the shop where the star chart's tokens are taken
  [241, 'UIbazaarView', 1, '元宝:gold', '元宝商铺', '明码标价，童叟无欺。', { arguments: '0' }],
  [242, 'UIbazaarView', 6, '坐骑:red', '马市', '以兽魂换良驹。', { arguments: '1' }],
  [243, 'UIbazaarView', 1, '礼包:red', '特惠礼包', '每日特惠，错过不候。', { arguments: '2' }],
  [246, 'UIbazaarView', 1, '商店:wood', '资源购买', '木石铁粮，每日限量供应。', { arguments: '4' }],
  [244, 'UIUpGoldStage', 1, '商店:jade', '升仙台', '接引台前，星图令可换仙家机缘。', { arguments: '1' }],
  [245, 'UIMountView', 6, '坐骑:violet', '育驹', '同种相育，可得良驹。', { arguments: '2' }],
  // where the materials of the city grow, and wait for the harvest
  [248, 'Group', 0, '农田:gold', '农田', '田里的粮食，熟了就能收。', { arguments: '106' }],
  [249, 'Group', 0, '木材:wood', '伐木场', '堆好的木材，随时来取。', { arguments: '108' }],
  [250, 'Group', 0, '石料:jade', '采石场', '凿好的石料，随时来取。', { arguments: '110' }],
  [251, 'Group', 0, '铁矿:blue', '铁矿场', '炼好的铁矿，随时来取。', { arguments: '112' }],
  [247, 'UIQuickMine', 1, '铜币:gold', '征收', '凭征收令，即刻收取数小时的铜币。'],
];
type Activity = [
  id: number,
  activity: number,
  place: Place,
  level: number,
  medal: string,
  name: string,
  redKey: keyof typeof redDotType | '',
  extra?: Partial<FunctionConfig>,
];
/** Entries of timed activities; those in a window tell it their group and number, as 28. A new sect meets them a few at
 *  a time: what costs nothing first. Those where goods are found say more than their name. */
const ACTIVITIES: Activity[] = [
  // buttons of their own; first, so that a window's opening never hangs on one activity
  [122, -1, 'UIActivityMainView', 2, '绣球:red', '开宗庆典', '', { arguments: '1' }],
  [123, -1, 'UIWelfare', 1, '签到:red', '签到有礼', 'DailyAttendance'],
  [42, 1, 'UIMonthCard', 1, '明月:blue', '月卡', 'MonthCard', { visiable_level: 3 }],
  [30, 2, 'UIsevenDayCarnivalMainView', 1, '任务:gold', '七日目标', 'SevenTarget', { arguments: '2' }],
  [31, 3, 'UIActivityMainView', 1, '签到:red', '七日登录', 'SevenLogin', { arguments: '63' }],
  // who wants to pay is led there from the first level on
  [32, 4, 'UIfirstTopUp', 1, '宝箱:red', '首充豪礼', 'FirstRecharge', { visiable_level: 3 }],
  [41, 8, 'UIActivityMainView', 4, '聚宝盆:gold', '成长基金', 'GrowingUpFund', { arguments: '28' }],
  [206, 9, 'UIActivityMainView', 5, '铜币:red', '一元好礼', 'EverydayDiscount', { arguments: '39' }],
  [
    207,
    11,
    'UIActivityMainView',
    5,
    '宝箱:violet',
    '累充豪礼',
    'AccumulativeDailyRecharge',
    { arguments: '311' },
  ],
  [11, 13, 'UIRedEnvelopeView', 4, '红包:gold', '升官红包', 'RedDot_1117'],
  [208, 12, 'UIZeroDollarsBuy', 6, '贺礼:gold', '零元购', 'ZeroDollarsBuy'],
  [
    50,
    14,
    'UIWelfare',
    1,
    '签到:jade',
    '每日签到',
    'DailyAttendance',
    { desc: '日日来此画个卯，便有礼相赠。' },
  ],
  [209, 20, 'UIActivityMainView', 1, '声望:red', '等级竞技', 'Clevel', { arguments: '120' }],
  [210, 21, 'UIActivityMainView', 1, '铜币:wood', '赚速竞技', 'Output', { arguments: '121' }],
  [211, 22, 'UIActivityMainView', 1, '弟子:jade', '弟子竞技', 'Cdisciple', { arguments: '122' }],
  [212, 23, 'UIActivityMainView', 6, '坐骑:blue', '坐骑竞技', 'Cpet', { arguments: '123' }],
  [213, 24, 'UIActivityMainView', 10, '神器:violet', '神器竞技', 'Cequip', { arguments: '124' }],
  [214, 25, 'UIActivityMainView', 2, '饭:wood', '免费好礼', 'MealTime', { arguments: '725' }],
  [170, 26, 'UIOnlineRewardsView', 1, '更漏:wood', '在线好礼', ''],
  [Feature.NewServerGift, 27, 'UINewSeverGift', 3, '贺礼:red', '新服贺礼', 'NewServerGiftReceive'],
  [215, 28, 'UIActivityMainView', 1, '朝阳:blue', '周末登录', 'LoginWeekend', { arguments: '728' }],
  [216, 29, 'UIActivityMainView', 2, '礼盒:jade', '等级礼包', 'LevelGift', { arguments: '729' }],
  [Feature.StageReward, 30, 'UIStageRewardView', 1, '积分:violet', '关卡积分', 'StageReward'],
  [217, 36, 'UIOneYuanRush', 4, '战鼓:wood', '一元抢购', 'OneYuanRush'],
  [Feature.TimedPacks, 37, 'UITimerGift', 2, '更漏:red', '限时礼包', ''],
  [Feature.UnlimitedDraw, 38, 'UIUnlimitedDraw', 2, '招募:violet', '无限招募', 'UnlimitedDraw'],
  [218, 39, 'UIActivityMainView', 5, '礼包:blue', '每周礼包', 'WeeklyHandpick', { arguments: '339' }],
  [219, 40, 'UIActivityMainView', 5, '贺礼:violet', '每月礼包', 'MonthlyHandpick', { arguments: '340' }],
  [Feature.UnlimitedResources, 41, 'UIUnlimitedRes', 7, '聚宝盆:jade', '无尽资源', 'UnlimitedRes'],
  [220, 42, 'UIRechargeRank', 10, '元宝:red', '充值排行', '', { arguments: '206' }],
  [221, 43, 'UIRechargeRank', 10, '元宝:violet', '消费排行', '', { arguments: '207' }],
  // the welfare window has a tab for it as well
  [
    40,
    44,
    'UILuckLotteryView',
    8,
    '秘宝钥匙:blue',
    '上古秘库',
    'AllPeopleTreasure',
    { desc: '以钥启库，奇珍自现。' },
  ],
  [223, 101, 'UIsevenDayCarnivalMainView', 8, '烟火:red', '七日盛典', 'SevenTarget', { arguments: '101' }],
  [224, 103, 'UIEmperorattackView', 15, '战役:gold', '问鼎九州', ''],
  [225, 105, 'UIActivityMainView', 5, '转盘:jade', '幸运摇奖', '', { arguments: '4105' }],
  [
    226,
    106,
    'UIActivityMainView',
    5,
    '金蛋:red',
    '砸金蛋',
    'DaDanCount',
    { arguments: '4106', desc: '一锤一枚，惊喜自现。' },
  ],
  ...range(4).map((season): Activity => [
    226 + season,
    106 + season,
    'UIMarchingOrderView',
    6,
    `令:${['jade', 'red', 'gold', 'blue'][season - 1]}`,
    '急行军令',
    'BattlePass',
    { arguments: `${106 + season}` },
  ]),
  [Feature.Feast, 111, 'UIFeastView', 15, '宴席:red', '设宴', '', { desc: '设宴待客，席间自有厚赠。' }],
  [231, 113, 'UIEmperorView', 7, '弟子:gold', '名将来投', '', { arguments: '113' }],
  [232, 114, 'UIID_BUY_PET', 7, '坐骑:gold', '神驹现世', '', { arguments: '114' }],
  [233, 115, 'UIEmperorView', 8, '弟子:red', '帝将降临', '', { arguments: '115' }],
  [234, 116, 'UIBuyPartnerView', 9, '红颜:red', '佳人有约', '', { arguments: '116' }],
];

function row([id, ui_id, player_level, medal, name, desc, extra]: Line): FunctionConfig {
  return {
    id,
    ui_id,
    player_level,
    activity_id: -1,
    redKey: '',
    arguments: '',
    vip_level: -1,
    icon: medal ? `fn_${id}` : '-1',
    name,
    desc,
    visiable_level: player_level,
    nodeName: '',
    shine: '',
    point_id: 0,
    ...extra,
  };
}
/** leads to a building of the city: the function with that building's id plus 1000 */
export const toBuilding = (building: number) => 1000 + building;

const buildings = [...range(17, 101), 124].map(id =>
  row([
    toBuilding(id),
    'UIArchitectureUpView',
    1,
    '',
    '营建',
    '前往城中营建。',
    { arguments: `${id}`, icon: 'fn_164' },
  ]),
);
const functions = FUNCTIONS.map(row),
  activities = ACTIVITIES.map(([id, activity_id, place, level, medal, name, redKey, extra]) =>
    row([id, place, level, medal, name, name, { activity_id, redKey, ...extra }]),
  );
export const FUNCTION_ROWS = [...functions, ...buildings, ...activities];

/** the medal of each function in the art, by the name of its picture */
export const FUNCTION_MEDALS = [
  ...FUNCTIONS.map(([id, , , medal]) => [id, medal] as const),
  ...ACTIVITIES.map(([id, , , , medal]) => [id, medal] as const),
]
  .filter(([, medal]) => medal)
  .map(([id, medal]): [picture: string, art: string] => [`fn_${id}`, `crest:${medal}`]);

/** a function by its id, or by the screen that it opens */
export function functionOf(name: number | string): FunctionConfig {
  const found = FUNCTION_ROWS.find(({ id, ui_id }) => id === name || ui_id === name);
  if (!found) throw new Error(`there is no function ${name}`);
  return found;
}
/** what a promotion to that level opens, each place once; a new sect has its first ones without any */
export const opensAt = (level: number) =>
  functions
    .filter(({ player_level, icon }) => player_level === level && level > 1 && icon !== '-1')
    .filter((row, i, all) => all.findIndex(other => other.ui_id === row.ui_id) === i);

export const functionTables = { FunctionConfig: FUNCTION_ROWS } satisfies Content;
