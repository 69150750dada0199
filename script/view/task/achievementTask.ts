/*
 * Shows the achievements as a list, with one chest that stands for the next box to open. The
 * getters read the task model afresh, so no score is kept here; `TaskPage` calls `showScore` when
 * the page is enabled and again on each message. A tap hands the box to `openBox`, and the answer
 * to a claim asks for the task list anew.
 */
import { Button, Label, Node, Progress, ref, Sprite, tween } from '@engine';
import { boxesOf, tasks } from '../../data/task/TaskModel';
import { TaskType } from '../../names/enums';
import { openBox } from '../../ui/ScoreBoxes';
import { TaskPage } from './TaskPage';

/** Achievements of a lifetime. Their score opens one box after the other. */
export class achievementTask extends TaskPage {
  private progr = ref(Progress);
  private progrLabel = ref(Label);
  private giftBagBtns = ref(Button);
  private light = ref(Node);

  onLoad() {
    super.onLoad();
    this.giftBagBtns.onTap = () =>
      this.box && openBox(this.box, this.isReady)?.answered(() => tasks().getTaskList());
  }
  protected get entries() {
    return tasks().AchievementArr;
  }
  /** The last box stays when all are claimed. There may be none at all. */
  private get box() {
    const boxes = boxesOf(TaskType.Achievement);
    // The count of taken boxes is the index of the next: with three boxes and one taken it is
    // `boxes[1]`. With three taken the index runs out and the last one is used.
    return boxes[this.state.taken.length] ?? boxes.at(-1);
  }
  private get state() {
    return tasks().scoreOf(TaskType.Achievement);
  }
  private get isOver() {
    return this.state.taken.length >= boxesOf(TaskType.Achievement).length;
  }
  private get isReady() {
    // `isOver` has to be asked first: without any boxes it is true (0 >= 0), and `box!` is never
    // read.
    return !this.isOver && this.state.score >= this.box!.score;
  }

  protected showScore() {
    const { isOver, isReady, state, box } = this,
      { node } = this.giftBagBtns;
    this.progr.value = box ? state.score / box.score : 1;
    this.progrLabel.text = isOver ? '已全部领取' : `${state.score}/${box!.score}`;
    node.get(Sprite)!.frame = isOver ? 'chest:4:open' : 'chest:4';
    this.light.active = isReady;
    // This runs again on each message, and the shaking never ends by itself. It is stopped and set
    // upright first, or tweens would pile up on a tilted chest.
    node.stop();
    node.angle = 0;
    if (isReady) shake(node);
  }
}

/** something in it wants out */
function shake(chest: Node) {
  const way = tween(chest);
  // Seven turns of 0.06 seconds, 0.42 in all, ending upright before the pause.
  for (const angle of [12, -12, 12, -12, 12, -12, 0]) way.to(0.06, { angle });
  way.wait(0.8).forever();
}
