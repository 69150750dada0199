import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/modelOf';
import { GameEvent } from '../../misc/EventConst';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesAddWxRecordOkPro,
  ActivitiesAddWxRecordPro,
  ActivitiesGetWxRewardInfoOkPro,
  ActivitiesGetWxRewardInfoPro,
} from '../../proto/activities';
import { TaskReceiveTaskScoreOkPro } from '../../proto/task';

/** `type` of the TaskRewardConfig rows */
const [SHARE, COLLECT, SUBSCRIBE] = [11, 12, 13] as const;

/** What the player gets for sharing the game, for keeping it in his list, and for letting it write to him. */
export class WxShareModel {
  constructor() {
    receive(ActivitiesGetWxRewardInfoOkPro, () => EventMgr.raiseEvent(GameEvent.WX_SHARE_UPDATE), this);
    receive(ActivitiesAddWxRecordOkPro, this.ActivitiesGetWxRewardInfoPro, this);
    receive(TaskReceiveTaskScoreOkPro, this.ActivitiesGetWxRewardInfoPro, this);
  }
  ActivitiesGetWxRewardInfoPro() {
    return send(ActivitiesGetWxRewardInfoPro);
  }
  /** tells of one share */
  ActivitiesAddWxRecord() {
    return send(ActivitiesAddWxRecordPro);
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
