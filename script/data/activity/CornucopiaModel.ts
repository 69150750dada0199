import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import type { TaskRewardConfig } from '../../config/rows';
import { ModelEnum } from '../../misc/ConfigModel';
import { redDotType } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { sendOnce } from '../../network/sendOnce';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesBuyActivitiesOkPro,
  ActivitiesBuyActivitiesPro,
  ActivitiesGetLevelGrowInfoOkPro,
  ActivitiesGetLevelGrowInfoPro,
} from '../../proto/activities';
import { TaskReceiveTaskScoreOkPro, TaskReceiveTaskScorePro } from '../../proto/task';
import { player } from '../player/PlayerInfoModel';
import { RedDotControl } from '../redDot/RedDotControl';

/** `type` of the fund's steps */
const LEVEL_FUND = 5;

export interface FundStep {
  task: TaskRewardConfig;
  /** taken */
  receiveBox: boolean;
}

/** A fund that is bought once, and pays back whenever the sect has grown. */
export class CornucopiaModel {
  constructor() {
    receive(ActivitiesGetLevelGrowInfoOkPro, this.onInfo, this);
    for (const reply of [ActivitiesBuyActivitiesOkPro, TaskReceiveTaskScoreOkPro])
      receive(reply, () => this.GetLevelGrowInfo(), this);
  }
  GetLevelGrowInfo() {
    send(ActivitiesGetLevelGrowInfoPro);
  }
  BuyActivities(activitiesId: number) {
    sendOnce(ActivitiesBuyActivitiesPro, { activitiesId });
  }
  ReceiveAward({ type, sort }: TaskRewardConfig) {
    sendOnce(TaskReceiveTaskScorePro, { receiveType: type, sort });
  }

  get levelBuy() {
    return messageOf(ActivitiesGetLevelGrowInfoOkPro).levelBuy;
  }
  /** those that have been taken stand last */
  get dataLevel(): FundStep[] {
    const { levelReceiveBox } = messageOf(ActivitiesGetLevelGrowInfoOkPro);
    return ConfigManager.getConfig('TaskRewardConfig')!
      .filter(({ type }) => type === LEVEL_FUND)
      .map((task, i) => ({ task, receiveBox: !!levelReceiveBox[i] }))
      .sort((one, other) => Number(one.receiveBox) - Number(other.receiveBox));
  }
  isReady({ task, receiveBox }: FundStep) {
    return this.levelBuy && !receiveBox && player().playerInfo.playerLevel >= task.score;
  }

  private onInfo() {
    RedDotControl.interest.opeRedDot(
      redDotType.GrowthFund,
      this.dataLevel.some(step => this.isReady(step)),
    );
    EventMgr.raiseEvent(GameEvent.INTERFACE_TO_REFRES);
  }
}

export const cornucopia = modelOf(ModelEnum.CornucopiaModel, CornucopiaModel);
