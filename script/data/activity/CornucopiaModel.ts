/*
 * Describes four funds in one table and works out, from the server's latest record, which steps of
 * each are paid for, reached and taken. Each fund carries functions that pick its own fields from
 * that record, so the model treats them all alike. A reply to a purchase or to a task reward asks
 * for the record again, and its arrival sets the red dots and then tells the screens to refresh.
 * The model keeps no copy: every getter reads the message afresh.
 */
import { ConfigManager } from '../../config/ConfigManager';
import type { TaskRewardConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Feature, redDotType } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesBuyActivitiesOkPro,
  ActivitiesBuyActivitiesPro,
  ActivitiesGetLevelGrowInfoOkPro,
  ActivitiesGetLevelGrowInfoPro,
} from '../../proto/activities';
import { TaskReceiveTaskScoreOkPro } from '../../proto/task';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';
import { tasks } from '../task/TaskModel';

export interface Fund {
  name: string;
  picture: string;
  /** `type` of its steps */
  type: number;
  /** the product that opens it, and the function that says from which levels on */
  rechargeId: number;
  functionId: Feature;
  dot: redDotType;
  isBought: (info: ActivitiesGetLevelGrowInfoOkPro) => boolean;
  taken: (info: ActivitiesGetLevelGrowInfoOkPro) => readonly boolean[];
  /**
   * Measured against the `score` of a step, so it must count in the same unit as the fund's rows
   * in TaskRewardConfig.
   */
  progress: (info: ActivitiesGetLevelGrowInfoOkPro) => number;
  /** its progress is no number for the player: a step is reached or not */
  isPlace?: boolean;
}
export const FUNDS: Fund[] = [
  {
    name: '等级基金',
    picture: 'flqt0',
    type: 5,
    rechargeId: 41,
    functionId: Feature.LevelFund,
    dot: redDotType.GradeFund,
    isBought: info => info.levelBuy,
    taken: info => info.levelReceiveBox,
    // Read live from the player rather than from the record, so it can move on between two
    // replies.
    progress: () => player().playerInfo.playerLevel,
  },
  {
    name: '登录基金',
    picture: 'flqt1',
    type: 19,
    rechargeId: 37,
    functionId: Feature.LoginFund,
    dot: redDotType.LoginFund,
    isBought: info => info.loginBuy,
    taken: info => info.loginReceiveBox,
    progress: info => info.loginDay,
  },
  {
    name: '出征基金',
    picture: 'flqt3',
    type: 20,
    rechargeId: 38,
    functionId: Feature.CampaignFund,
    dot: redDotType.ExpeditionFund,
    isBought: info => info.pointBuy,
    taken: info => info.pointReceiveBox,
    progress: () => player().playerInfo.pointId,
    isPlace: true,
  },
  {
    name: '斩将基金',
    picture: 'flqt4',
    type: 22,
    rechargeId: 40,
    functionId: Feature.TowerFund,
    dot: redDotType.ChoppingFund,
    isBought: info => info.climbBuy,
    taken: info => info.climbReceiveBox,
    progress: info => info.climbNum,
  },
];
/**
 * Found by position: the fund of levels must stay first in FUNDS, or `levelBuy`, `dataLevel` and
 * the GrowthFund dot would follow another fund.
 */
const LEVELS = FUNDS[0]!,
  told = () => messageOf(ActivitiesGetLevelGrowInfoOkPro);

export interface FundStep {
  fund: Fund;
  task: TaskRewardConfig;
  /** taken */
  receiveBox: boolean;
}

/** Funds that are bought once, and pay back whenever the sect has grown. */
export class CornucopiaModel {
  constructor() {
    receive(ActivitiesGetLevelGrowInfoOkPro, this.onInfo, this);
    // Neither reply is read for its contents; the record is simply asked for again, whichever task
    // was rewarded.
    for (const reply of [ActivitiesBuyActivitiesOkPro, TaskReceiveTaskScoreOkPro])
      receive(reply, () => this.GetLevelGrowInfo(), this);
  }
  GetLevelGrowInfo() {
    return send(ActivitiesGetLevelGrowInfoPro);
  }
  /** The fund of levels can be paid in jade as well. */
  BuyActivities(activitiesId: number) {
    return send(ActivitiesBuyActivitiesPro, { activitiesId });
  }
  /** takes a step of the fund whose steps are of that type */
  ReceiveAward(sort: number, receiveType: number) {
    // The order of the arguments turns round here: `receiveTask` wants the type first, then the
    // step.
    return tasks().receiveTask(receiveType, sort);
  }

  get levelBuy() {
    return LEVELS.isBought(told());
  }
  get dataLevel() {
    return this.stepsOf(LEVELS);
  }
  isBought(fund: Fund) {
    return fund.isBought(told());
  }
  /** those that have been taken stand last */
  stepsOf(fund: Fund): FundStep[] {
    // Flags belong to steps by their place among the rows of this type, so they must be paired
    // before sorting. A step without a flag counts as not taken. The sort is stable: flags true,
    // false, true for steps A, B, C give B, A, C.
    const taken = fund.taken(told());
    return ConfigManager.getConfig('TaskRewardConfig')!
      .filter(({ type }) => type === fund.type)
      .map((task, i) => ({ fund, task, receiveBox: !!taken[i] }))
      .sort((one, other) => Number(one.receiveBox) - Number(other.receiveBox));
  }
  progressOf(fund: Fund) {
    return fund.progress(told());
  }
  isReached({ fund, task }: FundStep) {
    // Equality is enough: a score of 10 is reached at 10, not at 9.
    return this.progressOf(fund) >= task.score;
  }
  isReady(step: FundStep) {
    return this.isBought(step.fund) && !step.receiveBox && this.isReached(step);
  }

  private onInfo() {
    for (const fund of FUNDS) {
      const hasReady = this.stepsOf(fund).some(step => this.isReady(step));
      RedDotControl.interest.opeRedDot(fund.dot, hasReady);
      // This fund lights a second dot, which must be set along with its own.
      if (fund === LEVELS) RedDotControl.interest.opeRedDot(redDotType.GrowthFund, hasReady);
    }
    EventMgr.raiseEvent(GameEvent.INTERFACE_TO_REFRES);
  }
}

export const cornucopia = modelOf(CornucopiaModel);
