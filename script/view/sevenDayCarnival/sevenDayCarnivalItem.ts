/*
 * Shows a goal of the carnival as a common goal row and claims it by the id kept from the latest
 * `data`. The owner sets `goals` before a claim can happen, and `onTaken` to hear of its success.
 */
import type { DayGoal, SevenTargetModel } from '../../data/activity/SevenTargetModel';
import { UIID } from '../../names/UIID';
import { GoalRow } from '../task/GoalRow';

/** A goal of one of the seven days. */
export class sevenDayCarnivalItem extends GoalRow {
  from = UIID.UIsevenDayCarnivalMainView;
  goals!: SevenTargetModel;
  onTaken = () => {};
  private id = 0;

  set data({ cfg, status, now, need }: DayGoal) {
    this.id = cfg.id;
    this.show({
      name: cfg.remark,
      now,
      need,
      ids: cfg.reward_item_ids,
      nums: cfg.reward_item_num,
      status,
      place: cfg.goto_window,
    });
  }
  protected claim() {
    return this.goals.getTaskReward(this.id)?.answered(this.onTaken, this);
  }
}
