import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { tasks } from '../../data/task/TaskModel';
import { TaskType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { opens } from '../../screens/UIManager';
import { ScoreBoxes } from '../../ui/ScoreBoxes';
import { TaskPage } from './TaskPage';

/** the tab of the week */
const WEEK = 1;

/** The work of the day. Its score opens boxes of the day, and others of the week. */
export class dailyTask extends TaskPage {
  /** whose boxes are shown */
  kind = TaskType.Day;
  private score = ref(Label);
  private boxes = ref(ScoreBoxes);
  /** to the boxes of the week, where they are on another screen */
  private week = ref(Button, true);

  onLoad() {
    super.onLoad();
    this.boxes.onTaken = () => tasks().getTaskList();
    if (this.week) this.week.onTap = opens(UIID.UITask, { type: WEEK });
  }
  protected get entries() {
    return tasks().DailyArr;
  }
  protected showScore() {
    const { score, taken } = tasks().scoreOf(this.kind);
    this.score.text = `${score}`;
    this.boxes.show(score, taken);
    if (this.week) this.week.node.get(Face)!.value = { dot: tasks().WeekRed() };
  }
}
