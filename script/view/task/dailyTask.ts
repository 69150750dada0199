import { Label, ref } from '@engine';
import { Milestones } from '@kit';
import { boxesOf, tasks } from '../../data/task/TaskModel';
import { TaskType } from '../../misc/enums';
import { TaskPage } from './TaskPage';

/** The work of the day. Its score opens boxes of the day, and others of the week. */
export class dailyTask extends TaskPage {
  /** whose boxes are shown */
  kind = TaskType.Day;
  private score = ref(Label);
  private boxes = ref(Milestones);

  onLoad() {
    super.onLoad();
    this.boxes.onOpen = index => this.ongiftBagBtn(index);
  }
  protected get entries() {
    return tasks().DailyArr;
  }
  protected showScore() {
    const { score, taken } = tasks().scoreOf(this.kind);
    this.score.text = `${score}`;
    this.boxes.value = { score, taken, steps: boxesOf(this.kind).map(box => box.score) };
  }
  private ongiftBagBtn(index: number) {
    const box = boxesOf(this.kind)[index]!,
      { score, taken } = tasks().scoreOf(this.kind);
    this.openBox(box, !taken[index] && score >= box.score);
  }
}
