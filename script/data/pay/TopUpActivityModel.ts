import { send } from '../../network/talk';
import {
  ActivitiesGetDailyRechargeGiftInfoPro,
  ActivitiesGetRechargeDayCountInfoPro,
  ActivitiesReceiveRechargeGiftPro,
} from '../../proto/activities';
import { modelOf } from '../modelOf';

/** What is asked of the server for those who top up. The screens hear the answers. */
export class TopUpActivityModel {
  getDailyRechargeGiftInfo() {
    return send(ActivitiesGetDailyRechargeGiftInfoPro);
  }
  /** a gift of its kind, or with `isAuto` all that are left today */
  ReceiveFreeRechargeGift(rechargeGiftType: number, sort: number, isAuto = false) {
    return send(ActivitiesReceiveRechargeGiftPro, { rechargeGiftType, sort, isAuto });
  }

  getRechargeDayCountInfo() {
    return send(ActivitiesGetRechargeDayCountInfoPro);
  }
}

export const topUpActivity = modelOf(TopUpActivityModel);
