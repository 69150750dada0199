import { Label, ref } from '@engine';
import { tasks } from '../../data/task/TaskModel';
import { TaskType } from '../../misc/enums';
import { ScoreBoxes } from '../../ui/ScoreBoxes';
import { TaskPage } from './TaskPage';

/** The work of the day. Its score opens boxes of the day, and others of the week. */
export class dailyTask extends TaskPage {
  /** whose boxes are shown */
  kind = TaskType.Day;
  private score = ref(Label);
  private boxes = ref(ScoreBoxes);

  onLoad() {
    super.onLoad();
    this.boxes.onTaken = () => tasks().getTaskList();
  }
  protected get entries() {
    return tasks().DailyArr;
  }
  protected showScore() {
    const { score, taken } = tasks().scoreOf(this.kind);
    this.score.text = `${score}`;
    this.boxes.show(score, taken);
  }
}
