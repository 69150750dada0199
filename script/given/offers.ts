// What activities, packs and tasks promise to others, and the game does without.
import { ConfigHelper } from '../config/ConfigHelper';
import { ConfigManager } from '../config/ConfigManager';
import { ActivityTemplateModel } from '../data/activity/ActivityTemplateModel';
import { CornucopiaModel, FUNDS } from '../data/activity/CornucopiaModel';
import { FeastModel, feasts } from '../data/activity/FeastModel';
import { OnlineRewardsModel } from '../data/activity/OnlineRewardsModel';
import { RaceModel, races } from '../data/activity/RaceModel';
import { SevenTargetModel } from '../data/activity/SevenTargetModel';
import { SignInActivityModel } from '../data/activity/SignInActivityModel';
import { activitySwitches } from '../data/home/switches';
import { LotteryModel, lottery } from '../data/lottery/LotteryModel';
import { chanceGiftBag, ChanceGiftBagModel, type ChancePack } from '../data/pay/ChanceGiftBagModel';
import { LevelPackModel } from '../data/pay/LevelPackModel';
import { MarchingOrderModel } from '../data/pay/MarchingOrderModel';
import { TopUpActivityModel } from '../data/pay/TopUpActivityModel';
import { VipPayModel } from '../data/pay/VipPayModel';
import { player } from '../data/player/PlayerInfoModel';
import { PreviewFunctionModel } from '../data/preview/PreviewFunctionModel';
import { entriesOf } from '../data/shop/entries';
import { shop, ShopModel } from '../data/shop/ShopModel';
import { TaskModel, tasks } from '../data/task/TaskModel';
import { EventMgr } from '../events/EventMgr';
import { CCYID, Feature, type MarketEnum, TaskStatus, TaskType } from '../names/enums';
import { messageOf, send } from '../network/talk';
import {
  ActivitiesGetActivitiesListPro,
  ActivitiesGetActivitiesTemplateTaskPro,
  type ActivitiesGetSevenActivitiesContentOkPro,
  ActivitiesGetLevelGrowInfoOkPro,
  ActivitiesGetTimePackListOkPro,
} from '../proto/activities';
import { GvgPartySendStatusPro } from '../proto/gvg';
import { PlayerGetPlayPreviewInfoOkPro } from '../proto/player';
import { PointsBeginPrestigeOkPro } from '../proto/points';
import {
  TradeBuyItemPro,
  type TradeGetItemListOkPro,
  TradeGodLotteryItemsPro,
  TradePreviewLotteryPro,
} from '../proto/trade';
import {
  ActivitiesGetActivitiesTemplateLotteryPro,
  ActivitiesGetRechargeRewardsInfoPro,
  ActivitiesGetWeeklyRechargeGiftInfoPro,
  ActivitiesLotteryActivitiesTemplateLotteryPro,
  ActivitiesReceiveRechargeDayCountPro,
  ActivitiesReceiveRechargeRewardsPro,
} from '../proto/unused/activities';
import { CenterGetScoreActivityTemplateTopPro } from '../proto/unused/center';
import { canPay, hasGood } from '../screens/cost';
import { GameEvent } from './EventConst';
import { promise } from './promise';

// `promise` defines these members on the prototype, so `this` is the model, getters are worked out
// at each read, and a member of the same name already on that prototype would be replaced.
promise(ChanceGiftBagModel, {
  removeEvent() {
    EventMgr.removeEventListenerByTarget(this);
  },
  // Takes the pack or just its id. The list is replaced by a filtered one and not changed in
  // place, so whoever holds the old array still sees the pack.
  DeleteData(pack: ChancePack | number) {
    const id = typeof pack === 'number' ? pack : pack.id;
    this.ArrFlashGiftBag = this.ArrFlashGiftBag.filter(other => other.id !== id);
  },
});

/** timed packs were kept twice */
promise(ActivityTemplateModel, {
  onGetActivitiesList() {
    return send(ActivitiesGetActivitiesListPro);
  },
  onGetActivitiesTemplateTask() {
    return send(ActivitiesGetActivitiesTemplateTaskPro);
  },
  onGetActivitiesTemplateLottery() {
    return send(ActivitiesGetActivitiesTemplateLotteryPro);
  },
  onLotteryActivitiesTemplateLottery(lotteryId: number) {
    return send(ActivitiesLotteryActivitiesTemplateLotteryPro, { lotteryId });
  },
  onGetScoreActivityTemplateTop(playerId: number) {
    return send(CenterGetScoreActivityTemplateTopPro, { playerId, topGroup: '' });
  },
  onPreviewLottery(lotteryType: number) {
    return send(TradePreviewLotteryPro, { lotteryType });
  },
  /** takes a step of a score */
  onReceiveTaskScore(receiveType: number, sort: number) {
    return tasks().receiveTask(receiveType, sort);
  },
  // Asks only while the switch of the timed packs is unlocked; a switch that isn't there counts as
  // locked, and then no request goes out.
  sendTimerGiftData() {
    if (activitySwitches.get(Feature.TimedPacks)?.IsUnlock) chanceGiftBag().GetTimePackList();
  },
  // Only reads the message; to have it asked for, call `sendTimerGiftData`.
  getTimerGiftData() {
    return messageOf(ActivitiesGetTimePackListOkPro);
  },
  setNewPackId(id: number) {
    chanceGiftBag().newPackId = id;
  },
  checkNewTimerGift() {
    chanceGiftBag().checkNewTimerGift();
  },
});

promise(LevelPackModel, {
  // Where several rows share a level the last one counts, and a level without a row gives false.
  // `onMonthlyByLevel` does the same with the second reward.
  onOrdinaryByLevel(level: number) {
    return this.levelRewardList.findLast(pack => pack.level === level)?.receive1 ?? false;
  },
  onMonthlyByLevel(level: number) {
    return this.levelRewardList.findLast(pack => pack.level === level)?.receive2 ?? false;
  },
});

promise(TopUpActivityModel, {
  getActivityInformation(rechargeType: number) {
    return send(ActivitiesGetRechargeRewardsInfoPro, { rechargeType });
  },
  getActivityAward(rechargeRewardsId: number) {
    return send(ActivitiesReceiveRechargeRewardsPro, { rechargeRewardsId });
  },
  ReceiveTaskScore(receiveType: number, sort: number) {
    return tasks().receiveTask(receiveType, sort);
  },
  ReceiveRechargeDayCount(receiveType: number, sort: number) {
    return send(ActivitiesReceiveRechargeDayCountPro, { receiveType, sort });
  },
  getWeeklyRechargeGiftInfoOk() {
    return send(ActivitiesGetWeeklyRechargeGiftInfoPro);
  },
});

// Adds to what the first call gave this model; no name occurs in both. Both have to run before the
// loop further down, which skips names that the prototype already has.
promise(ActivityTemplateModel, {
  onRefrehUI() {
    EventMgr.raiseEvent(GameEvent.REFRESH_UI);
  },
  get prestigeNum() {
    return player().prestigeNum;
  },
  // Getter and setter both go to the player, so this model keeps no number of its own that could
  // fall behind.
  set prestigeNum(prestige) {
    player().prestigeNum = prestige;
  },
  /** what each part of the grateful city gave the last time */
  get prestigeIncomes() {
    return messageOf(PointsBeginPrestigeOkPro).prestigeIncomes;
  },
  getLuckDrawData() {
    return lottery().luckDrawData;
  },
  /** draws from the vault; a free draw isn't checked */
  LuckDrawCard(lotteryId: number, num: number, paysJade: boolean, isChecked = true) {
    // The row of the pool is read even when jade pays, so `lotteryId` must exist in the table
    // either way. Ten draws cost 10 * `cost_num` of the pool's own coin, or 10 * `lottery().price`
    // in jade.
    const { cost_id, cost_num } = ConfigHelper.getGodLotteryPoolConfig(lotteryId)!,
      [coin, price] = paysJade ? [CCYID.JADE, lottery().price] : [cost_id, cost_num];
    // The check covers the price of all draws together; if it fails, no message is sent. `diamond`
    // becomes 1 for jade and 0 for the pool's coin.
    if (!isChecked || hasGood(coin, num * price))
      send(TradeGodLotteryItemsPro, { lotteryId, num, diamond: Number(paysJade) });
  },
});

promise(FeastModel, {
  setPartySendStatus(status: GvgPartySendStatusPro) {
    // Merges into the object that `messageOf` hands out, so fields that `status` lacks keep their
    // values.
    Object.assign(messageOf(GvgPartySendStatusPro), status);
  },
});

/** feasts, races and the vault were parts of this model */
for (const [Type, model] of [
  [FeastModel, feasts],
  [RaceModel, races],
  [LotteryModel, lottery],
] as const)
  for (const name of Object.getOwnPropertyNames(Type.prototype))
    if (!(name in ActivityTemplateModel.prototype))
      Object.defineProperty(ActivityTemplateModel.prototype, name, {
        // The owning model is fetched at each read, not when the loop runs. If two of the three
        // classes share a name, the first listed wins, because `in` finds it from then on;
        // `constructor` is skipped for the same reason. Only members on the prototypes are
        // forwarded, not fields that an instance sets on itself. A forwarded name has no setter
        // here, so assigning to it throws in module code.
        get() {
          const part: unknown = Reflect.get(model(), name);
          // Without the binding, a method called on the activity model would get that model as
          // `this` and miss its own data. Each read makes a new function, so two reads of the same
          // method are not equal.
          return typeof part === 'function' ? part.bind(model()) : part;
        },
      });

/** `type` of the boxes for days on which the player has signed in */
const SIGN_BOXES = 10;
promise(SignInActivityModel, {
  getSignInData() {
    return this.SignInData;
  },
  /** the place of the first free day that is not signed; 0 when all are */
  getFreeNowDay() {
    // Days count from 1 and places from 0: day 4 is place 3. No free day left counts as day 1 and
    // so gives 0, the same as when the first day is still free.
    return (this.nextFreeDay ?? 1) - 1;
  },
  getSignRewardConfigByType(track: number) {
    // Until sign-in data is there `round` is undefined, and rows that name a round don't match it.
    const { round } = this.SignInData ?? {};
    return ConfigManager.getConfig('SignRewardConfig')!.filter(
      row => row.type === track && row.round === round,
    );
  },
  getSignInBoxData() {
    return ConfigManager.getConfigListByType('TaskRewardConfig', SIGN_BOXES).map(config => ({
      scoreFlag: false,
      config,
    }));
  },
  // The order of the arguments is turned round here: `receiveTask(3)` becomes
  // `tasks().receiveTask(10, 3)`.
  receiveTask(sort: number, receiveType = SIGN_BOXES) {
    return tasks().receiveTask(receiveType, sort);
  },
});

promise(OnlineRewardsModel, {
  /** the next gift can be taken */
  get isReceive() {
    return this.isReady;
  },
});

promise(SevenTargetModel, {
  /** the tables are read whenever they are asked for */
  initCfg() {},
  upSevenTargetVo(content: ActivitiesGetSevenActivitiesContentOkPro) {
    // Fills the existing object, so those who hold it see the new content; `upSevenTargetVo_shop`
    // replaces `goods` as a whole instead.
    Object.assign(this.sevenTargetVo, content);
  },
  upSevenTargetVo_shop(list: TradeGetItemListOkPro) {
    Object.assign(this, { goods: entriesOf(list) });
  },
});

promise(PreviewFunctionModel, {
  getData() {
    const { playIds, receives } = messageOf(PlayerGetPlayPreviewInfoOkPro);
    // The two lists belong together by place: ids 1, 2, 3 with true, false, false give `{ playIds:
    // 2, receives: false }` as the second entry. Despite its plural name, `playIds` holds a single
    // id there.
    return playIds.map((id, place) => ({ playIds: id, receives: receives[place]! }));
  },
  /** the place of the first gift that is still to be taken, or the last one */
  ShowLocation() {
    const { receives } = messageOf(PlayerGetPlayPreviewInfoOkPro),
      place = receives.indexOf(false);
    // For true, false, false this is 1, and for three times true it is 2. An empty list gives -1,
    // so a caller that uses the place as an index has to expect that.
    return place < 0 ? receives.length - 1 : place;
  },
  /** the place of the player's level among those that open something */
  DisplayItemPosition() {
    const { playerLevel } = player().playerInfo,
      levels = this.getData().map(({ playIds }) => ConfigHelper.getPlayPreviewConfig(playIds)!.player_level),
      place = levels.findIndex((level, i) => level <= playerLevel && playerLevel < (levels[i + 1] ?? 0));
    return place < 0 ? levels.length - 1 : place;
  },
});

/**
 * A function, not a constant, so that each getter below looks the message up at the time of the
 * read.
 */
const funds = () => messageOf(ActivitiesGetLevelGrowInfoOkPro);
promise(CornucopiaModel, {
  get dataLogin() {
    // The three step lists are picked by their index in `FUNDS`, 1 to 3, so a change to the order
    // there changes what these getters show.
    return this.stepsOf(FUNDS[1]!);
  },
  get dataPoint() {
    return this.stepsOf(FUNDS[2]!);
  },
  get dataEmp() {
    return this.stepsOf(FUNDS[3]!);
  },
  get loginBuy() {
    return funds().loginBuy;
  },
  get pointBuy() {
    return funds().pointBuy;
  },
  get climbBuy() {
    return funds().climbBuy;
  },
  get loginDay() {
    return funds().loginDay;
  },
  get climbNum() {
    return funds().climbNum;
  },
});

promise(ShopModel, {
  /** a row, with the goods and amounts that a list has named */
  onBuy(shopType: MarketEnum, shopId: number, itemId: string, itemNum: string, buyCount: number) {
    const row = ConfigHelper.getShopConfig(shopId);
    // An unknown row or too little to pay with ends here with undefined and no message. The check
    // goes by `shopId` and `buyCount` alone; `itemId` and `itemNum` are passed on as the caller
    // gave them.
    if (!row || !canPay(shopId, buyCount)) return;
    return send(TradeBuyItemPro, { shopType, shopId, itemId, itemNum, buyCount });
  },
});

promise(VipPayModel, {
  /** premium jade for as much jade */
  onBuySingleItem(itemId: number, itemNum: number) {
    return shop().onBuySingleItem(itemId, itemNum);
  },
});

/** kinds of the pass's tasks */
const [DAILY, WEEKLY] = [1, 2];
promise(MarchingOrderModel, {
  get PlayerGetBattlePass() {
    return this.pass;
  },
  getBattlePassList(activityId: number) {
    const rows = ConfigManager.getConfig('BattlePassConfig')!.filter(row => row.activity_id === activityId);
    // An activity without rows gives undefined instead of an empty list, so callers have to test
    // the result before they go through it.
    return rows.length ? rows : undefined;
  },
  getBattlePassDaily(kind: number) {
    // Kind 1 asks for `tasksOf(true)` and kind 2 for `tasksOf(false)`. Without the check of the
    // kind, a 3 would be answered with the weekly tasks.
    return [DAILY, WEEKLY].includes(kind) ? this.tasksOf(kind === DAILY) : undefined;
  },
  /** a level's reward waits */
  isReceive() {
    return this.levels.some(level => this.canTake(level));
  },
  isReceiveDaily(kind: number) {
    // An unknown kind has no list, and the double negation turns that undefined into false.
    return !!this.getBattlePassDaily(kind)?.some(({ status }) => status === TaskStatus.Completed);
  },
});

promise(TaskModel, {
  get DailyAddUp() {
    // Renames the score and the taken boxes to the names promised here. The object is built at
    // each read, so writing to it changes nothing in the model.
    const { score: dailyScore, taken: dailyBox } = this.scoreOf(TaskType.Day);
    return { dailyScore, dailyBox };
  },
  get weeklyAddUp() {
    const { score: weeklyScore, taken: weeklyBox } = this.scoreOf(TaskType.Week);
    return { weeklyScore, weeklyBox };
  },
  get historyScore() {
    return this.scoreOf(TaskType.Achievement).score;
  },
  /** how many boxes of the achievements are taken */
  get historyBox() {
    return this.scoreOf(TaskType.Achievement).taken.length;
  },
  /** the week has boxes, but no tasks of its own */
  WeeksOftenArr: [],
});
