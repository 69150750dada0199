// What the home city offers this player, as it was evaluated last.
import type { actShowType } from '../../names/enums';

export interface Switch {
  /** its button is there */
  IsShow: boolean;
  IsUnlock: boolean;
}
export interface ActivitySwitch extends Switch {
  actId: number;
  actShowType: actShowType | 0;
}

/** functions, and those that are activities, by FunctionConfig id */
export const functionSwitches = new Map<number, Switch>(),
  activitySwitches = new Map<number, ActivitySwitch>(),
  /** functions that have nothing more to give in this run: they close with the next evaluation */
  exhausted = new Set<number>();
