/*
 * Lists the tower's reward steps, drawn on opening from what the model holds and again when ask()
 * is answered. A row whose claim is answered calls ask() too.
 */
import { List, ref } from '@engine';
import type { TaskRewardConfig } from '../../config/rows';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { passBeheadingProgressRewardItem } from './passBeheadingProgressRewardItem';

/** The rewards for floors climbed, claimed ones last. */
export class passBeheadingProgressRewardView extends UIView {
  private list = ref(List);
  private steps: TaskRewardConfig[] = [];

  init() {
    this.list.idOf = i => this.steps[i]!.id;
    this.list.onCell = (row, i) => {
      const item = row.get(passBeheadingProgressRewardItem)!;
      item.data = this.steps[i]!;
      item.onTaken = () => this.ask();
    };
  }
  onOpen(below: UIID | 0) {
    this.draw();
  }
  ask() {
    tower().onGetPassBeheadingInfo()?.answered(this.draw, this);
  }
  private draw() {
    const { steps } = tower(),
      isClaimed = (step: TaskRewardConfig) => tower().isClaimed(step);
    // filter keeps the model's order within both parts: steps 1, 2, 3 with 1 claimed become 2, 3,
    // 1. This must precede the count, since the cells read this.steps.
    this.steps = [...steps.filter(step => !isClaimed(step)), ...steps.filter(isClaimed)];
    this.list.count = steps.length;
  }
}
