// Boxes of TaskRewardConfig, which open one after the other as a score grows.
import { comp, Component, type Node } from '@engine';
import { MilestoneBar, Milestones, split, type Place } from '@kit';
import type { TaskRewardConfig } from '../config/rows';
import { getRewards } from '../data/bag/goods';
import { boxesOf, tasks } from '../data/task/TaskModel';
import { TaskType } from '../names/enums';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';

/** Claims a box that is ready; of any other one sees what it holds. */
export function openBox({ type, sort, item_ids, item_nums }: TaskRewardConfig, isReady: boolean) {
  if (isReady) return tasks().receiveTask(type, sort);
  uiManager.open(UIID.UICommonRewardPreview, getRewards(item_ids, item_nums));
}

export class ScoreBoxes extends Component {
  type = TaskType.Day;
  /** their own words stand below them, and not only scores */
  isWorded = false;
  onTaken = () => {};
  private score?: number;
  private taken: readonly boolean[] = [];

  onLoad() {
    this.node.get(Milestones)!.onOpen = place =>
      openBox(this.boxes[place]!, this.isReadyAt(place))?.answered(this.onTaken, this);
    // the boxes are known before the score is
    this.show(this.score, this.taken);
  }
  private get boxes() {
    return boxesOf(this.type);
  }
  show(score: number | undefined, taken: readonly boolean[]) {
    Object.assign(this, { score, taken });
    this.node.get(Milestones)!.value = {
      ...{ score, taken },
      steps: this.boxes.map(box => box.score),
      words: this.isWorded ? this.boxes.map(box => box.task_desc) : undefined,
    };
  }
  private isReadyAt(place: number) {
    return !this.taken[place] && (this.score ?? -1) >= this.boxes[place]!.score;
  }
  get isReady() {
    return this.boxes.some((_, place) => this.isReadyAt(place));
  }
}

/** `ref(ScoreBoxes)` */
export function BoxBar(props: Place & { type: TaskType; count: number; isWorded?: boolean }): Node {
  const [place, { type, count, isWorded }] = split(props);
  return MilestoneBar({ count, ...place }).with(comp(ScoreBoxes, { type, isWorded }));
}
