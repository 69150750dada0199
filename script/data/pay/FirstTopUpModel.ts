/*
 * Keeps the state of the first-payment gifts and derives from it a red dot and whether the entry
 * is used up. A request or a claim leads to the same info message, and `onInfo` replaces all three
 * columns at once before it tells the screens.
 */
import { RechargeEntryShielding } from '../../config/payments';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GiftDay, redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetFirstRechargeInfoOkPro,
  ActivitiesGetFirstRechargeInfoPro,
  ActivitiesReceiveFirstRechargePro,
} from '../../proto/activities';
import { exhausted } from '../home/switches';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

/** Gifts of three days for the first payment of each size. */
export class FirstTopUpModel {
  // one entry a size
  rechargeIds: number[] = [];
  rechargeSigns: boolean[] = [];
  /** the states of its days joined by "|": 0 to come, 1 ready, 2 taken */
  firstRewards: string[] = [];

  constructor() {
    receive(ActivitiesGetFirstRechargeInfoOkPro, this.onInfo, this);
  }
  getFirstRecharge() {
    return send(ActivitiesGetFirstRechargeInfoPro);
  }
  /**
   * The claim changes nothing here by itself; its answer asks for the info again, and that
   * refreshes the states and the dot.
   */
  receiveFirstRecharge(rechargeId: number, day: number) {
    return send(ActivitiesReceiveFirstRechargePro, { rechargeId, day })?.answered(
      this.getFirstRecharge,
      this,
    );
  }

  private onInfo({ rechargeIds, rechargeSigns, fistRewards }: ActivitiesGetFirstRechargeInfoOkPro) {
    Object.assign(this, { rechargeIds, rechargeSigns, firstRewards: fistRewards });
    // The days of all sizes become one flat list: "2|1|0" and "0|0|0" give 2, 1, 0, 0, 0, 0, where
    // the single 1 lights the dot.
    const days = fistRewards.flatMap(states => states.split('|').map(Number));
    RedDotControl.interest.opeRedDot(redDotType.FirstRecharge, days.includes(GiftDay.Ready));
    // One day still to come or ready keeps the entry; an empty list passes as well.
    if (days.every(state => state >= GiftDay.Taken)) exhausted.add(RechargeEntryShielding.FirstTopUp);
    // Raised last, so that listeners find the new fields and the entry's state in place.
    EventMgr.raiseEvent(GameEvent.GETSHOUCHONG_DATA);
  }
}

export const firstTopUp = modelOf(FirstTopUpModel);
