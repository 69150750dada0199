/*
 * Adapts a ranking task to the common goal row, which displays it and calls back to claim it.
 * WAYS, shared with the competition's node, tells where a player can improve on each ranking.
 */
import { isClaimable, type RankTask, ranks } from '../../data/rank/RankModel';
import { ActId, Feature, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { GoalRow } from '../task/GoalRow';

/** where the player rises on each ranking: FunctionConfig ids */
export const WAYS: Partial<Record<ActId, Feature>> = {
  [ActId.gradeRank]: Feature.Promotion,
  [ActId.moneyRank]: Feature.Disciples,
  [ActId.generalRank]: Feature.Disciples,
  [ActId.MountRank]: Feature.MountTraining,
  [ActId.weaponRank]: Feature.TreasureRoom,
};

/** A value to reach on a competition's ranking. */
export class taskItem extends GoalRow {
  from = UIID.UIActivityMainView;
  private task!: RankTask;

  set data(task: RankTask) {
    const { actId, conf, cur, state } = task;
    this.task = task;
    // A nonzero `state` means received and is tested first; only an unreceived task is asked
    // whether it is claimable.
    this.show({
      name: conf.task_desc,
      now: cur,
      need: conf.score,
      ids: conf.item_ids,
      nums: conf.item_nums,
      status: state ? TaskStatus.Received : isClaimable(task) ? TaskStatus.Completed : TaskStatus.Ongoing,
      place: WAYS[actId]!,
    });
  }
  protected claim() {
    // The server is told the activity and the task's `sort` within it.
    return ranks().getRankTaskScore(this.task.actId, this.task.conf.sort);
  }
}
