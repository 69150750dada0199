import { GiftKind, redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetWeeklyRewardInfoOkPro,
  ActivitiesGetWeeklyRewardInfoPro,
  ActivitiesReceiveItemOkPro,
} from '../../proto/activities';
import { gameClock } from '../../utils/moments';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { activityTemplate } from './ActivityTemplateModel';

/** The days that bring a gift, with the ActivitiesContentConfig row of each. */
export const WEEKEND_DAYS = [
  { weekday: 6, content: 501 },
  { weekday: 0, content: 502 },
  { weekday: 1, content: 503 },
];
/** the place of today in that list; -1 from Tuesday to Friday */
export const weekendToday = () =>
  WEEKEND_DAYS.findIndex(({ weekday }) => weekday === gameClock().getUTCDay());

/** A gift for each day of the long weekend on which the player comes. */
export class LoginWeekendModel {
  /** today's gift is taken, or there is no word of it yet */
  isReceive = true;

  constructor() {
    receive(ActivitiesGetWeeklyRewardInfoOkPro, ({ receive }) => this.onRecord(receive), this);
    receive(
      ActivitiesReceiveItemOkPro,
      ({ receiveType }) => receiveType === GiftKind.Weekend && this.onRecord(true),
      this,
    );
  }
  onGetWeeklyReward() {
    return send(ActivitiesGetWeeklyRewardInfoPro);
  }
  /** takes today's gift */
  onReceiveItem() {
    return activityTemplate().receiveItem(GiftKind.Weekend);
  }

  private onRecord(isReceive: boolean) {
    this.isReceive = isReceive;
    RedDotControl.interest.opeRedDot(redDotType.LoginWeekend, !isReceive && weekendToday() >= 0);
  }
}

export const loginWeekend = modelOf(LoginWeekendModel);
