// What the game does without while nothing is sold for money.
import { ActId } from '../names/enums';
import type { FunctionConfig } from './rows';
import { SwitchManager } from './SwitchManager';

/** Functions, by their FunctionConfig id, that are hidden and locked while payments are off. */
export const RechargeEntryShielding = {
  SevenDaysTarget: 30,
  FirstTopUp: 32,
  EverydayTopUp: 33,
  AddUpTopUp: 34,
  TopUpActivities: 35,
  VIPPrivilege: 37,
  WelfareActivities: 38,
  HiddenTreasure: 40,
  GrowthFund: 41,
  MonthCard: 42,
};

/** activities that sell something for money, or reward who has bought */
const SELLING: number[] = [
  ActId.oneYuanGift,
  ActId.Rechargedays,
  ActId.newSeverGift,
  ActId.oneRush,
  ActId.timeGift,
  ActId.WeekGift,
  ActId.MonthGift,
  ActId.UnlimitedRes,
  ActId.RechargeRank,
  ActId.Emperor,
  ActId.ACTIVITY_TYPE_114_PET_BUY,
  115, // has no name
  ActId.BuyPartner,
];
/** whether a function is gone because nothing is sold for money */
export const isShielded = ({ id, activity_id }: Pick<FunctionConfig, 'id' | 'activity_id'>) =>
  !SwitchManager.isPay &&
  (Object.values(RechargeEntryShielding).includes(id) || SELLING.includes(activity_id));
