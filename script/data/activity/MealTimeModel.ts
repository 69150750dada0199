import { ConfigHelper } from '../../config/ConfigHelper';
import { redDotType, Tunable } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ActivitiesGetDailyTimeRewardInfoOkPro,
  ActivitiesGetDailyTimeRewardInfoPro,
  ActivitiesReceiveDailyTimeRewardOkPro,
  ActivitiesReceiveDailyTimeRewardPro,
} from '../../proto/activities';
import { isInTimePeriod } from '../../utils/moments';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

export enum MealState {
  NotStarted,
  Open,
  Missed,
  Claimed,
}

/** Lunch, dinner and supper: free at their hours, for a price afterwards. */
export class MealTimeModel {
  private receives: readonly boolean[] = [];

  constructor() {
    receive(ActivitiesGetDailyTimeRewardInfoOkPro, this.onRecord, this);
    receive(ActivitiesReceiveDailyTimeRewardOkPro, () => this.onGetMealTimeList(), this);
  }
  onGetMealTimeList() {
    return send(ActivitiesGetDailyTimeRewardInfoPro);
  }
  /** takes a meal, from 1; a missed one is paid for */
  onReceive(stage: number) {
    return send(ActivitiesReceiveDailyTimeRewardPro, { stage });
  }

  private get dispersion() {
    return ConfigHelper.getDispersionConfig(Tunable.Meals)!;
  }
  /** the hours of each meal, as 11:00-13:00 */
  get windows() {
    const { value1, value2, value3 } = this.dispersion;
    return [value1, value2, value3];
  }
  /** what a missed meal costs */
  get replacement() {
    const { value4, value5 } = this.dispersion;
    return { id: Number(value4), num: Number(value5) };
  }
  stateOf(meal: number) {
    const window = this.windows[meal]!;
    if (this.receives[meal]) return MealState.Claimed;
    if (isInTimePeriod(window)) return MealState.Open;
    return isInTimePeriod(`00:00-${window.split('-')[0]}`) ? MealState.NotStarted : MealState.Missed;
  }

  /** nobody is called to a meal whose hour has passed */
  clear() {
    if (!this.windows.some(window => isInTimePeriod(window)))
      RedDotControl.interest.redClose(redDotType.MealTime);
  }
  private onRecord({ receives }: ActivitiesGetDailyTimeRewardInfoOkPro) {
    this.receives = receives;
    RedDotControl.interest.opeRedDot(
      redDotType.MealTime,
      this.windows.some((_, meal) => this.stateOf(meal) === MealState.Open),
    );
  }
}

export const mealTime = modelOf(MealTimeModel);
