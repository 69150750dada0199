import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesContentConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, GiftKind, redDotType, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesBreakGoldenEggPro,
  ActivitiesGetActivitiesTaskGivingOkPro,
  ActivitiesGetActivitiesTaskGivingPro,
  ActivitiesGetGoldenEggContentOkPro,
  ActivitiesGetGoldenEggContentPro,
  ActivitiesGetOneDollarContentOkPro,
  ActivitiesGetOneDollarContentPro,
  ActivitiesGetOpenRechargeInfoOkPro,
  ActivitiesGetOpenRechargeInfoPro,
  ActivitiesGetUnlimitedOkPro,
  ActivitiesGetUnlimitedPro,
  ActivitiesUnlimitedRewardPro,
  ActivitiesReceiveItemPro,
  ActivitiesGetRoundPackListOkPro,
  ActivitiesGetRoundPackListPro,
  ActivitiesReceiveActivitiesContentPro,
  ActivitiesReceiveFreeRoundPackPro,
} from '../../proto/activities';
import {
  ActivityGetActivityEmployeePackOkPro,
  ActivityGetActivityEmployeePackPro,
  ActivityReceiveActivityRedPackPro,
  ActivityGetActivityRedPackOkPro,
  ActivityGetActivityRedPackPro,
} from '../../proto/activity';
import {
  PointsBeginPrestigeOkPro,
  PointsBeginPrestigePro,
  PointsSendPrestigeOkPro,
  PointsSendPrestigePro,
} from '../../proto/points';
import { uiManager } from '../../screens/UIManager';
import { random } from '../../utils/chance';
import { activityTimes } from '../home/activityTimes';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { callTo } from '../redDot/activityDots';
import { RedDotControl } from '../redDot/RedDotControl';

/** for payments on the first day of a new server; those of the second and third follow */
const FIRST_GOAL = 404,
  GOALS = 3,
  /** `stage` of the unlimited draws' tasks; their daily gift has another one */
  DRAW_TASK = 1;

export interface DrawTask {
  config: ActivitiesContentConfig;
  state: TaskStatus;
}

export interface EggTask extends DrawTask {
  now: number;
  need: number;
}

/** a famous person or mount that an activity sells, so many times */
interface EmployeePack {
  activityId: number;
  rechargeId: number;
  restNum: number;
}

/** What the server tells of activities and offers that have no model of their own. */
export class ActivityTemplateModel {
  employeePackList = new Map<number, EmployeePack>();
  /** how much one thank-you adds while the army is rewarded */
  effectNum = 0;
  private newServerGiftData?: ActivitiesGetOpenRechargeInfoOkPro;

  constructor() {
    receive(ActivitiesGetOpenRechargeInfoOkPro, this.onNewServerGift, this);
    receive(ActivitiesGetUnlimitedOkPro, this.onUnlimited, this);
    receive(ActivitiesGetOneDollarContentOkPro, this.onOneRush, this);
    receive(ActivitiesGetActivitiesTaskGivingOkPro, this.onDraws, this);
    receive(ActivityGetActivityEmployeePackOkPro, this.onEmployeePacks, this);
    receive(ActivitiesGetRoundPackListOkPro, this.onRoundPacks, this);
    receive(ActivityGetActivityRedPackOkPro, this.onEnvelopes, this);
    receive(PointsSendPrestigeOkPro, this.onSendPrestigeOk, this);
    receive(PointsBeginPrestigeOkPro, this.onBeginPrestigeOk, this);
  }

  /** asks how highly the army esteems the player */
  onSendPrestige() {
    return send(PointsSendPrestigePro);
  }
  private onSendPrestigeOk({ prestigeNum }: PointsSendPrestigeOkPro) {
    player().prestigeNum = prestigeNum;
    EventMgr.raiseEvent(GameEvent.UPDATE_PRESTIGE);
  }
  /** rewards the army for it */
  onBeginPrestige() {
    return send(PointsBeginPrestigePro);
  }
  /** the more the grateful city gives, the more each thank-you counts */
  private onBeginPrestigeOk({ prestigeIncomes: incomes }: PointsBeginPrestigeOkPro) {
    const total = incomes.reduce((sum, income) => sum + Number(income), 0),
      tier = ConfigManager.getConfig('MarketingRevenueConfig')!.findLast(
        ({ rate }) => total >= rate * player().mineIncome,
      );
    if (tier) {
      const [low, high] = tier.score.split('|').map(Number) as [number, number];
      this.effectNum = Math.ceil(random(low, high) / incomes.length);
    }
    uiManager.open(UIID.UIPrestigeArmyView, { incomes });
  }

  getActivitiesTaskGiving() {
    return send(ActivitiesGetActivitiesTaskGivingPro);
  }
  /** takes the draws of a task, or the gift of the day */
  takeDraws(contentId: number) {
    return this.onReceiveActivitiesContent(contentId)?.answered(this.getActivitiesTaskGiving, this);
  }
  getActConfig(contentId: number) {
    const row = ConfigHelper.getActivitiesContentConfig(contentId);
    return row?.activities_id === ActId.UnlimitedDraw ? row : undefined;
  }
  /** draws that the campaign's progress earns, and a gift each day */
  private get draws() {
    const { contentId, status } = messageOf(ActivitiesGetActivitiesTaskGivingOkPro);
    return contentId.flatMap((id, i) => {
      const config = this.getActConfig(id);
      return config ? { config, state: status[i] as TaskStatus } : [];
    });
  }
  /** what has been taken stands last */
  get unlimitedDrawList() {
    const tasks = this.draws.filter(({ config }) => config.stage === DRAW_TASK),
      isTaken = ({ state }: DrawTask) => state === TaskStatus.Received;
    return [...tasks.filter(task => !isTaken(task)), ...tasks.filter(isTaken)];
  }
  get dailyReward() {
    return this.draws.findLast(({ config }) => config.stage !== DRAW_TASK);
  }
  /** the draw that the player is to earn next */
  get curdailyReward() {
    return this.unlimitedDrawList.find(({ state }) => state === TaskStatus.Ongoing);
  }
  /** he has earned it */
  setCurStart() {
    const { contentId, status } = messageOf(ActivitiesGetActivitiesTaskGivingOkPro),
      current = this.curdailyReward;
    if (current) status[contentId.indexOf(current.config.id)] = TaskStatus.Completed;
  }
  private onDraws() {
    const isReady = this.draws.some(({ state }) => state === TaskStatus.Completed);
    RedDotControl.interest.opeRedDot(redDotType.UnlimitedDraw, isReady);
    EventMgr.raiseEvent(GameEvent.UPDATE_DATA_TASKGIVING);
  }

  getNewSeverDatas() {
    return send(ActivitiesGetOpenRechargeInfoPro, { prompt: false });
  }
  getNewServerInfo() {
    return this.newServerGiftData;
  }
  private onNewServerGift(gift: ActivitiesGetOpenRechargeInfoOkPro) {
    this.newServerGiftData = Object.assign(new ActivitiesGetOpenRechargeInfoOkPro(), gift);
    callTo(ActId.newSeverGift, !gift.receive && gift.dailyNum >= (this.newServerGoal?.process ?? Infinity));
  }
  /** what takes today's gift, and what it brings; none after the server's first days */
  get newServerGoal() {
    const { openDay = 0 } = this.newServerGiftData ?? {};
    return openDay >= 1 && openDay <= GOALS
      ? ConfigHelper.getActivitiesContentConfig(FIRST_GOAL + openDay - 1)
      : undefined;
  }

  sendOneRush() {
    return send(ActivitiesGetOneDollarContentPro);
  }
  /** takes the gift of a goal */
  takeOneRush(contentId: number) {
    return this.onReceiveActivitiesContent(contentId)?.answered(this.sendOneRush, this);
  }
  getOneRushData() {
    return messageOf(ActivitiesGetOneDollarContentOkPro);
  }

  private onOneRush({ buyFlag, status }: ActivitiesGetOneDollarContentOkPro) {
    callTo(ActId.oneRush, buyFlag && status.includes(TaskStatus.Completed));
  }

  getSmashEggDatas() {
    return send(ActivitiesGetGoldenEggContentPro);
  }
  getSmashEggInfo() {
    return messageOf(ActivitiesGetGoldenEggContentOkPro);
  }
  /** what brings hammers */
  get eggTasks(): EggTask[] {
    const { contentId, status, now, need } = this.getSmashEggInfo();
    return contentId.flatMap((id, i) => {
      const config = ConfigHelper.getActivitiesContentConfig(id);
      return config
        ? { config, state: status[i] as TaskStatus, now: Number(now[i]), need: Number(need[i]) }
        : [];
    });
  }
  /** the egg, 1 to 3 */
  smashEgg(index: number) {
    return send(ActivitiesBreakGoldenEggPro, { index });
  }
  /** hammers for a task */
  getEggProssReward(taskId: number) {
    return this.onReceiveActivitiesContent(taskId)?.answered(this.getSmashEggDatas, this);
  }

  sendUnlimitedRes() {
    return send(ActivitiesGetUnlimitedPro);
  }
  getUnlimitedResData() {
    return messageOf(ActivitiesGetUnlimitedOkPro);
  }
  getUnlimitedReward(rechargeGiftId: number) {
    return send(ActivitiesUnlimitedRewardPro, { rechargeGiftId });
  }
  private onUnlimited({ buyFlag, rewardFlag }: ActivitiesGetUnlimitedOkPro) {
    callTo(
      ActId.UnlimitedRes,
      buyFlag.some((isBought, tier) => isBought && !rewardFlag[tier]),
    );
  }

  /** -1 asks for the packs of all activities */
  onGetActivityEmployeePack(activityId: number) {
    return send(ActivityGetActivityEmployeePackPro, { activityId });
  }
  /** how often a pack can still be bought: the server may tell of one alone, and the others stay as they were */
  getRestNum(rechargeId: number) {
    const packs = [...this.employeePackList.values()];
    return packs.find(pack => pack.rechargeId === rechargeId)?.restNum ?? 0;
  }
  private onEmployeePacks({ activityIds, rechargeIds, restNums }: ActivityGetActivityEmployeePackOkPro) {
    activityIds.forEach((activityId, i) =>
      this.employeePackList.set(activityId, {
        activityId,
        rechargeId: rechargeIds[i]!,
        restNum: restNums[i]!,
      }),
    );
  }

  /** takes a reward that is named by its kind alone */
  receiveItem(receiveType: GiftKind) {
    return send(ActivitiesReceiveItemPro, { receiveType });
  }
  getNewSeverGift() {
    return this.receiveItem(GiftKind.NewServer)?.answered(this.getNewSeverDatas, this);
  }
  /** takes the reward of an activity's task */
  onReceiveActivitiesContent(contentId: number) {
    return send(ActivitiesReceiveActivitiesContentPro, { contentId });
  }

  onGetActivityRedPack() {
    return send(ActivityGetActivityRedPackPro);
  }
  onReceiveActivityRedPack(contentId: number) {
    return send(ActivityReceiveActivityRedPackPro, { contentId })?.answered(this.onGetActivityRedPack, this);
  }
  private onEnvelopes({ contentIds, receives }: ActivityGetActivityRedPackOkPro) {
    const { playerLevel } = player().playerInfo,
      levelOf = (id: number) => Number(ConfigHelper.getActivitiesContentConfig(id)?.condition_num),
      isReady = contentIds.some((id, i) => !receives[i] && playerLevel >= levelOf(id));
    RedDotControl.interest.opeRedDot(redDotType.RedDot_1117, isReady);
  }

  /** the packs of a week or a month, by their activity */
  sendWeekGiftData(activityId: number) {
    return send(ActivitiesGetRoundPackListPro, { activityId });
  }
  /** takes one that costs nothing */
  buyWeekGift(activityId: number, packId: number) {
    return send(ActivitiesReceiveFreeRoundPackPro, { activityId, packId })?.answered(() =>
      this.sendWeekGiftData(activityId),
    );
  }
  private onRoundPacks({ activityId, packIds, restNums }: ActivitiesGetRoundPackListOkPro) {
    const isFree = (id: number) => ConfigHelper.getRechargeGiftConfig(id)?.recharge_id === 0;
    callTo(
      activityId,
      packIds.some((id, i) => restNums[i]! > 0 && isFree(id)),
    );
  }

  /** epoch seconds until which a ranking shows its places; 0 for none */
  getRechargeRankTimer(activityId: number) {
    return activityTimes.get(activityId)?.endShowTime ?? 0;
  }
}

export const activityTemplate = modelOf(ActivityTemplateModel);
