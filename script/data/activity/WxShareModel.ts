import { ConfigManager } from '../../config/ConfigManager';
import type { TaskRewardConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesAddWxRecordPro,
  ActivitiesGetWxRewardInfoOkPro,
  ActivitiesGetWxRewardInfoPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';
import { tasks } from '../task/TaskModel';

/** `type` of the TaskRewardConfig rows */
const [SHARE, COLLECT, SUBSCRIBE] = [11, 12, 13] as const;

/** What the player gets for sharing the game, for keeping it in his list, and for letting it write to him. */
export class WxShareModel {
  constructor() {
    receive(ActivitiesGetWxRewardInfoOkPro, () => EventMgr.raiseEvent(GameEvent.WX_SHARE_UPDATE), this);
  }
  ActivitiesGetWxRewardInfoPro() {
    return send(ActivitiesGetWxRewardInfoPro);
  }
  /** tells of one share */
  ActivitiesAddWxRecord() {
    return send(ActivitiesAddWxRecordPro)?.answered(this.ActivitiesGetWxRewardInfoPro, this);
  }
  claim({ type: receiveType, sort }: TaskRewardConfig) {
    return tasks().receiveTask(receiveType, sort)?.answered(this.ActivitiesGetWxRewardInfoPro, this);
  }

  /** what the server told last */
  get record() {
    return messageOf(ActivitiesGetWxRewardInfoOkPro);
  }
  get wxShareCfgs() {
    return ConfigManager.getConfigListByType('TaskRewardConfig', SHARE);
  }
  get wxCollectCfg() {
    return ConfigManager.getConfigListByType('TaskRewardConfig', COLLECT).at(-1)!;
  }
  get wxRss() {
    return ConfigManager.getConfigListByType('TaskRewardConfig', SUBSCRIBE).at(-1)!;
  }
  /** the reward of a row of `wxShareCfgs` is taken */
  isTaken(id: number) {
    const { shareIds, shareRewards } = this.record;
    return !!shareRewards[shareIds.indexOf(id)];
  }
}

export const wxShare = modelOf(WxShareModel);
