import { modelOf } from '../modelOf';
import { sendOnce } from '../../network/sendOnce';
import { send } from '../../network/talk';
import {
  ActivitiesGetDailyRechargeGiftInfoPro,
  ActivitiesGetRechargeDayCountInfoPro,
  ActivitiesReceiveRechargeGiftPro,
} from '../../proto/activities';
import { TaskReceiveTaskScorePro } from '../../proto/task';

/** What is asked of the server for those who top up. The screens hear the answers. */
export class TopUpActivityModel {
  getDailyRechargeGiftInfo() {
    return send(ActivitiesGetDailyRechargeGiftInfoPro);
  }
  /** a gift of its kind, or with `isAuto` all that are left today */
  ReceiveFreeRechargeGift(rechargeGiftType: number, sort: number, isAuto = false) {
    return sendOnce(ActivitiesReceiveRechargeGiftPro, { rechargeGiftType, sort, isAuto });
  }

  getRechargeDayCountInfo() {
    return send(ActivitiesGetRechargeDayCountInfoPro);
  }
  /** the rewards for days on which he has topped up are steps of a score */
  ReceiveTaskScore(receiveType: number, sort: number) {
    return sendOnce(TaskReceiveTaskScorePro, { receiveType, sort });
  }
}

export const topUpActivity = modelOf(TopUpActivityModel);
