/*
 * Draws the present chapter with its steps and takes their rewards in one request. `onOpen` draws
 * once and then again on each message, so a change reaches the screen by way of the task model.
 * `dataUpdate` only sets the count of the list; its rows are filled by `showStep`, through the
 * callbacks that `init` has set. When the last step is taken, `click_get` closes the screen and
 * leaves the story to `tellStoryAfter`.
 */
import { Button, Label, List, Progress, ref, RichText } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { guides } from '../../data/guide/GuideModel';
import { tasks, type TaskEntry } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { GuideBtnEnums, TaskStatus } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';
import { tellStoryAfter } from './aftermath';
import { TaskRow } from './TaskRow';

/** The present chapter of the main line: its steps, and what waits at its end. */
export class mainlineTask extends UIView {
  private lab_zjg = ref(Label);
  private task_name = ref(Label);
  private task_desc = ref(RichText);
  private chapterProgress = ref(Progress);
  private ly = ref(TsLayout);
  private tasklist = ref(List);
  private receiveBtn = ref(Button);

  init() {
    this.receiveBtn.onTap = () => this.click_get();
    this.tasklist.idOf = index => tasks().SubtaskArr[index]!.taskId;
    this.tasklist.onCell = (row, index) => this.showStep(row.get(TaskRow)!, index);
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.RECEIVE_MESSAGE, this.dataUpdate, this);
    this.dataUpdate();
  }
  ask() {
    tasks().getTaskList();
  }

  private get chapter(): TaskEntry | undefined {
    return tasks().mainlineArr[0];
  }
  private dataUpdate() {
    const { chapter } = this,
      row = chapter && ConfigHelper.getTaskConfig(chapter.taskId);
    // Without a chapter in the model, as with an empty list, the screen keeps what it shows.
    if (!row) return;
    // The config holds both headings in one string, split at the bar: "A|B" gives the title A and
    // the name B. Without a bar the name stays empty.
    const [title = '', name = ''] = row.name.split('|');
    this.lab_zjg.text = title;
    this.task_name.text = name;
    this.task_desc.text = row.task_desc;
    this.chapterProgress.value = [chapter.nowNum, chapter.needNum];
    this.ly.data = getRewards(row.item_ids, row.item_nums);
    this.tasklist.count = tasks().SubtaskArr.length;
    this.receiveBtn.node.get(Face)!.value = { dot: tasks().MainlineRed() };
  }
  private showStep(item: TaskRow, index: number) {
    item.from = this.UIid as UIID;
    item.data = tasks().SubtaskArr[index]!;
    // Only the button of the first step is handed to the guide, each time that row is drawn.
    if (!index) guides().rgMainBtn(GuideBtnEnums.firstReceive, item.btn);
  }

  /** takes all that is done, and with the last step the chapter's own reward */
  private click_get() {
    // Read before the claim goes out and kept, so the story below belongs to the chapter that was
    // claimed, even if the model has moved on by then.
    const { chapter } = this,
      steps = tasks().SubtaskArr,
      done = steps.filter(({ taskStatus }) => taskStatus === TaskStatus.Completed),
      isOver = steps.every(({ taskStatus }) => taskStatus !== TaskStatus.Ongoing);
    if (!chapter) return;
    if (!isOver && !done.length) TipsMgr.showTips('没有可领取的奖励');
    // The steps go first and the chapter last. With steps 1 and 2 completed and 3 received, the
    // ids are 1, 2 and the chapter's; were 3 still ongoing, only 1 and 2.
    const claim = tasks().commitTask(...[...done, ...(isOver ? [chapter] : [])].map(({ taskId }) => taskId));
    if (!isOver) return;
    this.close();
    // The claim is passed along because one of the stories has to wait for its answer.
    tellStoryAfter(ConfigHelper.getTaskConfig(chapter.taskId)!, claim);
  }
}
