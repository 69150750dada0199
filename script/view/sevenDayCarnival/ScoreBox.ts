/*
 * Fills one reward box on the score bar with its prize, its score and the marks for taken and
 * ready. The owner also sets `goals` and `onTaken`; both are read only at a tap or later, so they
 * may follow `data`.
 */
import { Label, Node, ref } from '@engine';
import type { TaskRewardConfig } from '../../config/rows';
import type { SevenTargetModel } from '../../data/activity/SevenTargetModel';
import { getReward } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { GridItem } from '../../ui/widgets';

interface Box {
  cfg: TaskRewardConfig;
  isTaken: boolean;
  isReady: boolean;
}
/** What a score brings, on the bar where it is reached. */
export class ScoreBox extends ResKeeper {
  private grid = ref(GridItem);
  private done = ref(Node);
  private score = ref(Label);

  goals!: SevenTargetModel;
  onTaken = () => {};

  set data({ cfg, isTaken, isReady }: Box) {
    const { grid } = this;
    grid.isShowShade = isTaken;
    grid.isShowRedDout = isReady;
    // Only a ready box claims when tapped. With null the grid keeps its own behaviour for a tap.
    grid.isFunction = isReady
      ? () => this.goals.upSevenTargeBox(cfg.sort)?.answered(this.onTaken, this)
      : null;
    grid.data = getReward(cfg.item_ids, cfg.item_nums);
    this.done.active = isTaken;
    this.score.text = `${cfg.score}`;
  }
}
