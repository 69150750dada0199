/*
 * Two tables of tabs: a list for the welfare window, where each entry brings its own numeric id
 * and red dot, and a map for the activity window, keyed by ActId. The map is partial, so a lookup
 * gives undefined for an activity without an entry. The panels for signing in and for the
 * seven-day login stand in both tables, so a moved prefab has to be changed in both. The welfare
 * ids are plain numbers: 31 is also the one that SigninModel adds to the exhausted, and would have
 * to change there too.
 */
import { ActId, redDotType } from '../../names/enums';

/** The tabs of the welfare window. Each shows while the function or activity of its id is open. */
export const WelfareSubinterfaceData = [
  {
    name: '每日签到',
    /** the tab's picture, and the folder in which it lies */
    AdvertisingUrl: ['mrqd_1', 'SignInActivity/'],
    PartUrl: 'prefab/SignInActivity/SignInActivityView',
    id: 50,
    redId: redDotType.DailyAttendance,
  },
  {
    name: '七日登录',
    AdvertisingUrl: ['qrdl_tb', 'Signin/'],
    PartUrl: 'prefab/Signin/SigninView',
    id: 31,
    redId: redDotType.SevenLogin,
  },
  {
    name: '天帝夺宝',
    AdvertisingUrl: ['tdmb_tb', 'Lottery/'],
    PartUrl: 'prefab/lottery/LotteryView',
    id: 40,
    redId: redDotType.AllPeopleTreasure,
  },
  {
    name: '吞金神兽',
    AdvertisingUrl: ['tjss_tb', 'Cornucopia/'],
    PartUrl: 'prefab/Cornucopia/CornucopiaViewUI',
    id: 41,
    redId: redDotType.GrowthFund,
  },
];

/**
 * The five rank activities share this one panel, so its path doesn't tell which of them is meant:
 * that takes the ActId. Their icons do differ from one another.
 */
const COMPETITION = 'prefab/openServiceCompetition/openServiceCompetitionNode';

/** The activities that have a tab in the activity window: its panel, and its icon below AppConst.iconFunctionPath. */
export const activityMainViewPrefab: Partial<Record<ActId, { prefab: string; itemIcon: string }>> = {
  [ActId.growthFund]: { prefab: 'prefab/growthFund/growthFundNode', itemIcon: 'bd5' },
  [ActId.gradeRank]: { prefab: COMPETITION, itemIcon: 'bd2' },
  [ActId.moneyRank]: { prefab: COMPETITION, itemIcon: 'bd5' },
  [ActId.generalRank]: { prefab: COMPETITION, itemIcon: 'bd1' },
  [ActId.weaponRank]: { prefab: COMPETITION, itemIcon: 'bd3' },
  [ActId.MountRank]: { prefab: COMPETITION, itemIcon: 'bd4' },
  [ActId.SevenLogin]: { prefab: 'prefab/Signin/SigninView', itemIcon: 'bd2' },
  [ActId.SignInActivity]: { prefab: 'prefab/SignInActivity/SignInActivityView', itemIcon: 'mrqd_qd' },
  [ActId.mealTime]: { prefab: 'prefab/activity/mealTime', itemIcon: 'kfsj_icon' },
  [ActId.oneYuanGift]: { prefab: 'prefab/oneYuanGift/oneYuanGift', itemIcon: 'jtlc1' },
  [ActId.loginWeekend]: { prefab: 'prefab/loginWeekend/loginWeekend', itemIcon: 'zmdl_tb' },
  [ActId.luckyLottery]: { prefab: 'prefab/luckyLottery/luckyLottery', itemIcon: 'xyyj_tb' },
  [ActId.zjd]: { prefab: 'prefab/activity/SmashEggsView', itemIcon: 'zjd' },
  [ActId.Rechargedays]: { prefab: 'prefab/CumulativeRecharge/tiredRecharge', itemIcon: 'ljcz' },
  [ActId.LevelPack]: { prefab: 'prefab/levelPack/LevelPack', itemIcon: 'djlb_icon' },
  [ActId.WeekGift]: { prefab: 'prefab/activity/WeekGift', itemIcon: 'mzlb2' },
  [ActId.MonthGift]: { prefab: 'prefab/activity/WeekGift', itemIcon: 'mylb2' },
};
