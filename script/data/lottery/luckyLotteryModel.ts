import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { messageOf, receive, send } from '../../network/talk';
import {
  ActivitiesGetLuckyTemplateInfoOkPro,
  ActivitiesGetLuckyTemplateInfoPro,
  ActivitiesReceiveLuckyTemplatePro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';

/** Jade for more jade: each draw has its price and its limit, and what the player has paid opens the last ones. */
export class luckyLotteryModel {
  constructor() {
    receive(ActivitiesGetLuckyTemplateInfoOkPro, () => EventMgr.raiseEvent(GameEvent.LUCKY_LOTTERY), this);
  }

  getLuckyLotteryInfo() {
    return send(ActivitiesGetLuckyTemplateInfoPro);
  }
  luckDraw() {
    return send(ActivitiesReceiveLuckyTemplatePro);
  }
  private get info() {
    return messageOf(ActivitiesGetLuckyTemplateInfoOkPro);
  }
  private get rows() {
    return ConfigManager.getConfig('LuckRewardConfig')!;
  }

  /** what others have won: name and jade joined by "|" */
  getJournal() {
    return this.info.history;
  }
  /** draws made */
  getNowTime() {
    return this.info.num;
  }
  /** the next draw; after the last one that one */
  getLuckRewardConfigByTime() {
    const { num } = this.info,
      rowOf = (draw: number) => this.rows.find(({ id }) => id === draw);
    return rowOf(num + 1) ?? rowOf(num)!;
  }
  getRemainingTimes() {
    const { rechargeNum, num } = this.info;
    return (this.rows.findLast(({ recharge }) => recharge <= rechargeNum)?.id ?? 0) - num;
  }
  /** more draws are open to who pays */
  get hasMore() {
    return this.getNowTime() < this.rows.length;
  }
}

export const luckyLottery = modelOf(luckyLotteryModel);
