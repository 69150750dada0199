/*
 * Requests the daily recharge gifts and the rewards for days with a payment, and turns each answer
 * into a red dot. It keeps no copy of the answers. Both claims ask for their info again once
 * answered, so the dots follow through the handlers registered in the constructor.
 */
import { clock } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { redDotType, TaskType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetDailyRechargeGiftInfoOkPro,
  ActivitiesGetDailyRechargeGiftInfoPro,
  ActivitiesGetRechargeDayCountInfoOkPro,
  ActivitiesGetRechargeDayCountInfoPro,
  ActivitiesReceiveRechargeGiftPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { tasks } from '../task/TaskModel';

/** What is asked of the server for those who top up. The screens hear the answers. */
export class TopUpActivityModel {
  constructor() {
    receive(ActivitiesGetDailyRechargeGiftInfoOkPro, this.onDailyGifts, this);
    receive(ActivitiesGetRechargeDayCountInfoOkPro, this.onDays, this);
  }
  private onDailyGifts(info: ActivitiesGetDailyRechargeGiftInfoOkPro) {
    // The first flag belongs to the box, the others to the gifts: true, false, true means the box
    // is taken and the first gift is left. An untaken box lights the dot alone, while a gift
    // counts only before `packEndTime`, in seconds against a clock in milliseconds, and with
    // `todayBuy` unset.
    const [isBoxTaken, ...taken] = info.buyFlag,
      isFree = info.packEndTime * 1000 > clock.now() && !info.todayBuy,
      isReady = !isBoxTaken || (isFree && taken.includes(false));
    RedDotControl.interest.opeRedDot(redDotType.EverydayDiscount, isReady);
  }
  private onDays({ receives, rechargeDay }: ActivitiesGetRechargeDayCountInfoOkPro) {
    // `receives` is matched to the steps by position, so their order matters. With scores 3 and 7,
    // five paid days and the first step received, nothing is ready: 7 is not reached.
    const isReady = this.daySteps.some(({ score }, i) => !receives[i] && rechargeDay >= score);
    RedDotControl.interest.opeRedDot(redDotType.AccumulativeDailyRecharge, isReady);
  }

  getDailyRechargeGiftInfo() {
    return send(ActivitiesGetDailyRechargeGiftInfoPro);
  }
  /** a gift of its kind, or with `isAuto` all that are left today */
  ReceiveFreeRechargeGift(rechargeGiftType: number, sort: number, isAuto = false) {
    return send(ActivitiesReceiveRechargeGiftPro, { rechargeGiftType, sort, isAuto })?.answered(
      this.getDailyRechargeGiftInfo,
      this,
    );
  }

  get daySteps() {
    return ConfigManager.getConfigListByType('TaskRewardConfig', TaskType.PaidDays);
  }
  getRechargeDayCountInfo() {
    return send(ActivitiesGetRechargeDayCountInfoPro);
  }
  /** the gift for so many days with a payment */
  receiveDays(sort: number) {
    return tasks().receiveTask(TaskType.PaidDays, sort)?.answered(this.getRechargeDayCountInfo, this);
  }
}

export const topUpActivity = modelOf(TopUpActivityModel);
