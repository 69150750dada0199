import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { TaskRewardConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { type ActId, type RankType, redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivityGetRankTaskScoreOkPro,
  ActivityGetRankTaskScorePro,
  ActivityReceiveRankTaskScorePro,
} from '../../proto/activity';
import {
  CenterGetCenterConsortiaTopListOkPro,
  CenterGetCenterTopListOkPro,
  CenterGetCenterTopListPro,
} from '../../proto/center';
import {
  TopGetConsortiaTopListOkPro,
  TopGetConsortiaTopListPro,
  TopGetPlayerAllEmployeeInfoOkPro,
  TopGetPlayerAllEmployeeInfoPro,
  TopGetPlayerInfoByTopPro,
  TopGetTopListOkPro,
  TopGetTopListPro,
  TopRewardTopListPro,
} from '../../proto/top';
import { getEmployeeInformation, type SharedDisciple } from '../disciple/EmployeeInfoVO';
import { modelOf } from '../modelOf';
import { getPetInformation, type SharedMount } from '../pet/PetInfoVO';
import { callTo } from '../redDot/activityDots';
import { RedDotControl } from '../redDot/RedDotControl';
import { getWeaponInformation, type SharedTreasure } from '../treasure/WeaponInfoVO';

/** One of another player's disciples, with what he rides and wears. */
export interface Fighter {
  employeeInfo: SharedDisciple;
  petInfo?: SharedMount;
  weaponInfo?: SharedTreasure;
}
/** What a competition rewards besides the places: a value reached on its ranking. */
export interface RankTask {
  actId: ActId;
  conf: TaskRewardConfig;
  /** the player's value */
  cur: number;
  /** the reward is taken */
  state: boolean;
}
/** its value is reached, and the reward still waits */
export const isClaimable = ({ conf, cur, state }: RankTask) => !state && cur >= conf.score;
/** which list ALLIANCE_LIST_DATA announces, and on which a player was met */
export enum RankList {
  Players = 1,
  /** they are shown by their leaders */
  Unions = 2,
  /** beyond this server */
  Center = 3,
  CenterUnions = 4,
}

/** The lists in which players and unions are ranked, and what the player learns of others whom he meets there. */
export class RankModel {
  // the last reply of each kind, whoever asked for it
  rankData?: TopGetTopListOkPro;
  allianceRankData?: TopGetConsortiaTopListOkPro;
  centerRankData?: CenterGetCenterTopListOkPro;
  centerAllianceRankData?: CenterGetCenterConsortiaTopListOkPro;
  /** whether the player has worshipped a list today */
  allRankRewardsMap = new Map<RankType, boolean>();
  /** the disciples of the player who was looked at last, the strongest first */
  arr_allPlayerInformation: Fighter[] = [];

  /** of the competition that was asked for last */
  private rankTasks: RankTask[] = [];

  constructor() {
    receive(TopGetTopListOkPro, this.updateRankInfo, this);
    receive(TopGetConsortiaTopListOkPro, this.allianceUpdateRankInfo, this);
    receive(CenterGetCenterTopListOkPro, this.CenterTopListData, this);
    receive(CenterGetCenterConsortiaTopListOkPro, this.CenterConsortiaTopListData, this);
    receive(TopGetPlayerAllEmployeeInfoOkPro, this.PlayerAllEmployeeInfo, this);
    receive(ActivityGetRankTaskScoreOkPro, this.onRankTasks, this);
  }

  getAllRank(topType: RankType) {
    return send(TopGetTopListPro, { topType });
  }
  getConsortiaTopList() {
    return send(TopGetConsortiaTopListPro);
  }
  GetCenterTopList(playerId: number, topType: RankType, topGroup = ' ') {
    return send(CenterGetCenterTopListPro, { playerId, topType, topGroup });
  }
  /** worships a list */
  rewardTopList(topType: RankType) {
    return send(TopRewardTopListPro, { topType })?.answered(() =>
      this.noteWorship({ topTypes: [topType], rewards: [true] }),
    );
  }
  GetPlayerInfoByTop(playerId: number, s1: number, s2: number) {
    return send(TopGetPlayerInfoByTopPro, { playerId, s1, s2 });
  }
  GetPlayerAllEmployeeInfo(playerId: number, serverId: number) {
    this.arr_allPlayerInformation = [];
    return send(TopGetPlayerAllEmployeeInfoPro, { playerId, serverId });
  }

  sendRankTaskData(activityId: ActId) {
    return send(ActivityGetRankTaskScorePro, { activityId });
  }
  getRankTaskData() {
    return this.rankTasks;
  }
  /** takes the reward of a step */
  getRankTaskScore(activityId: ActId, sort: number) {
    return send(ActivityReceiveRankTaskScorePro, { activityId, sort })?.answered(() =>
      this.sendRankTaskData(activityId),
    );
  }
  private onRankTasks({ activityId: actId, myValue, receives }: ActivityGetRankTaskScoreOkPro) {
    const kind = ConfigHelper.getRankActivityTypeConfig(actId)?.rank_reward_type,
      list = kind && ConfigHelper.getRankTypeConfig(kind),
      // a competition may have none
      steps = list ? ConfigManager.getConfigListByType('TaskRewardConfig', list.task_reward_type) : [];
    this.rankTasks = steps.map((conf, i) => ({
      actId,
      conf,
      cur: Number(myValue),
      state: !!receives[i],
    }));
    callTo(actId, this.rankTasks.some(isClaimable));
  }

  private updateRankInfo(reply: TopGetTopListOkPro) {
    this.rankData = reply;
    this.noteWorship(reply);
    EventMgr.raiseEvent(GameEvent.ALLIANCE_LIST_DATA, RankList.Players);
  }
  private noteWorship({ topTypes, rewards }: Pick<TopGetTopListOkPro, 'topTypes' | 'rewards'>) {
    topTypes.forEach((type, i) => this.allRankRewardsMap.set(type, !!rewards[i]));
    const isWaiting = [...this.allRankRewardsMap.values()].includes(false);
    RedDotControl.interest.opeRedDot(redDotType.RankingList, isWaiting);
  }
  private allianceUpdateRankInfo(reply: TopGetConsortiaTopListOkPro) {
    this.allianceRankData = reply;
    this.noteWorship(reply);
    EventMgr.raiseEvent(GameEvent.ALLIANCE_LIST_DATA, RankList.Unions);
  }
  private CenterTopListData(reply: CenterGetCenterTopListOkPro) {
    this.centerRankData = reply;
    EventMgr.raiseEvent(GameEvent.ALLIANCE_LIST_DATA, RankList.Center);
  }

  private CenterConsortiaTopListData(reply: CenterGetCenterConsortiaTopListOkPro) {
    this.centerAllianceRankData = reply;
    EventMgr.raiseEvent(GameEvent.ALLIANCE_LIST_DATA, RankList.CenterUnions);
  }

  private PlayerAllEmployeeInfo({
    employeeInfoJsonList,
    petInfoJsonList,
    weaponInfoJsonList,
  }: TopGetPlayerAllEmployeeInfoOkPro) {
    const mounts = getPetInformation(petInfoJsonList) ?? [],
      treasures = getWeaponInformation(weaponInfoJsonList) ?? [];
    this.arr_allPlayerInformation = (getEmployeeInformation(employeeInfoJsonList) ?? [])
      .map((employeeInfo, i) => ({ employeeInfo, petInfo: mounts[i], weaponInfo: treasures[i] }))
      .sort((one, other) => Number(other.employeeInfo.combatValues) - Number(one.employeeInfo.combatValues));
  }
}

export const ranks = modelOf(RankModel);
