import { clock } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GiftKind } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetOnlineRewardInfoOkPro,
  ActivitiesGetOnlineRewardInfoPro,
  ActivitiesReceiveItemOkPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';
import { activityTemplate } from './ActivityTemplateModel';

/** Gifts for the time that the player stays, one after the other. */
export class OnlineRewardsModel {
  /** which gifts are taken, and the seconds online when that was told */
  onlineRewardData?: ActivitiesGetOnlineRewardInfoOkPro;
  private told = 0;
  /** seconds online at which the next gift is ready */
  private goal = 0;
  /** every gift is taken */
  allisReceive = false;

  constructor() {
    receive(ActivitiesGetOnlineRewardInfoOkPro, this.onInfo, this);
    receive(
      ActivitiesReceiveItemOkPro,
      ({ receiveType }) => receiveType === GiftKind.Online && this.onGetOnlineReward(),
      this,
    );
  }

  onGetOnlineReward() {
    return send(ActivitiesGetOnlineRewardInfoPro);
  }
  /** takes the next gift */
  onReceiveItem() {
    activityTemplate().receiveItem(GiftKind.Online);
  }

  /** the gifts in their order */
  get steps() {
    return ConfigManager.getConfig('OnlineRewardConfig')!.toSorted((one, other) => one.sort - other.sort);
  }
  /** seconds that the player has been here */
  get time() {
    return (this.onlineRewardData?.time ?? 0) + Math.floor((clock.now() - this.told) / 1000);
  }
  /** seconds until the next gift */
  get onlineDownTime() {
    return this.onlineRewardData ? this.goal - this.time : 0;
  }
  /** its place, -1 when every gift is taken */
  get next() {
    return this.onlineRewardData?.receives.indexOf(false) ?? 0;
  }
  get isReady() {
    return !!this.onlineRewardData && !this.allisReceive && this.onlineDownTime <= 0;
  }

  private onInfo(info: ActivitiesGetOnlineRewardInfoOkPro) {
    this.onlineRewardData = info;
    const { next } = this;
    this.allisReceive = next < 0;
    this.told = clock.now();
    this.goal = this.steps[Math.max(0, next)]!.time;
    EventMgr.raiseEvent(GameEvent.REFRESH_ONLINE);
  }
}

export const onlineRewards = modelOf(OnlineRewardsModel);
