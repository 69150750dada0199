import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesContentConfig, BattlePassConfig } from '../../config/rows';
import { SwitchManager } from '../../config/SwitchManager';
import { EVERY_LEVEL, TaskStatus } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import {
  PlayerBuyBattlePassLevelPro,
  PlayerGetBattlePassOkPro,
  PlayerGetBattlePassPro,
  PlayerReceiveBattlePassPro,
} from '../../proto/player';
import { modelOf } from '../modelOf';
import { callTo } from '../redDot/activityDots';

/** the products of type 3 open the premium tracks */
const PREMIUM = 3,
  /** `stage` of the tasks that begin anew each day */
  DAILY = 1;

export interface PassTask {
  config: ActivitiesContentConfig;
  status: TaskStatus;
  now: string;
  need: string;
}
export interface PassLevel {
  row: BattlePassConfig;
  isReached: boolean;
  // taken
  free: boolean;
  premium: boolean;
}

/** The battle pass of the season: levels with rewards, more of them for who has bought the premium track. */
export class MarchingOrderModel {
  constructor() {
    receive(PlayerGetBattlePassOkPro, this.call, this);
  }
  GetMarchingOrder(activityId = this.activityId) {
    return send(PlayerGetBattlePassPro, { activityId });
  }
  /** takes the rewards of a level, or all that are ready */
  ReceiveBattlePass(level = EVERY_LEVEL) {
    return send(PlayerReceiveBattlePassPro, { activityId: this.activityId, level });
  }
  BuyBattlePassLevel(count: number) {
    return send(PlayerBuyBattlePassLevelPro, { activityId: this.activityId, level: count });
  }

  /** as it was told last */
  get pass() {
    return messageOf(PlayerGetBattlePassOkPro);
  }
  get activityId() {
    return this.pass.activityId;
  }
  get isPremium() {
    return this.pass.target !== 0;
  }
  /** from level 0 on, which brings nothing */
  private get rows() {
    return ConfigManager.getConfig('BattlePassConfig')!.filter(row => row.activity_id === this.activityId);
  }
  get topLevel() {
    return this.rows.at(-1)?.level ?? 0;
  }
  /** the experience that the next level takes */
  get goal() {
    return this.rows.find(({ level }) => level === this.pass.level)?.score ?? 0;
  }
  get levels(): PassLevel[] {
    const { level, receive1, receive2 } = this.pass;
    return this.rows.slice(1).map((row, i) => ({
      row,
      isReached: row.level <= level,
      free: !!receive1[i],
      // what is not sold needn't be taken
      premium: !!receive2[i] || !SwitchManager.isPay,
    }));
  }
  canTake({ isReached, free, premium }: PassLevel) {
    return isReached && (!free || (this.isPremium && !premium));
  }

  private call() {
    const isWaiting =
      this.levels.some(level => this.canTake(level)) || this.pass.status.includes(TaskStatus.Completed);
    callTo(this.activityId, isWaiting);
  }

  /** those that are claimed stand last */
  tasksOf(isDaily: boolean): PassTask[] {
    const { contentId, status, now, need } = this.pass,
      isClaimed = (task: PassTask) => Number(task.status === TaskStatus.Received);
    return contentId
      .flatMap((id, i) => {
        // the server may know more than the tables
        const config = ConfigHelper.getActivitiesContentConfig(id);
        return config ? { config, status: status[i]!, now: now[i]!, need: need[i]! } : [];
      })
      .filter(({ config }) => (config.stage === DAILY) === isDaily)
      .sort((one, other) => isClaimed(one) - isClaimed(other));
  }

  /** what so many more levels cost and bring */
  purchaseOf(count: number) {
    const { level } = this.pass,
      steps = this.rows.filter(row => row.level >= level && row.level < level + count),
      gained = this.rows.filter(row => row.level > level && row.level <= level + count),
      goods = gained.flatMap(row => [
        { ids: `${row.reward1_ids}`, nums: `${row.reward1_nums}` },
        ...(this.isPremium ? [{ ids: row.reward2_ids, nums: row.reward2_nums }] : []),
      ]);
    return {
      price: steps.reduce((sum, { cost }) => sum + cost, 0),
      ids: goods.map(({ ids }) => ids).join('|'),
      nums: goods.map(({ nums }) => nums).join('|'),
    };
  }
  /** what opens the premium track */
  get product() {
    return ConfigManager.getConfig('RechargeConfig')!.findLast(
      ({ type, config_id }) => type === PREMIUM && config_id === this.activityId,
    );
  }
}

export const marchingOrder = modelOf(MarchingOrderModel);
