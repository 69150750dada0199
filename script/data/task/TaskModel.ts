import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ColorConst } from '../../names/ColorConst';
import { redDotType, TaskStatus, TaskType } from '../../names/enums';
import { messageOf, receive, send } from '../../network/talk';
import {
  TaskCommitTaskOkPro,
  TaskCommitTaskPro,
  TaskContentChangedPro,
  TaskGetTaskListOkPro,
  TaskGetTaskListPro,
  TaskReceiveTaskScorePro,
  TaskStatusChangedPro,
} from '../../proto/task';
import { TipsMgr } from '../../screens/TipsMgr';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { TaskVo } from './TaskVo';

/** A task as a list shows it. */
export interface TaskEntry {
  taskId: number;
  taskType: TaskType;
  taskStatus: TaskStatus;
  nowNum: number;
  needNum: number;
}
/** what can be claimed stands first, what is not open yet last */
const ORDER = [TaskStatus.Completed, TaskStatus.Ongoing, TaskStatus.Received, TaskStatus.Unlocked];

/** after the last chapter */
const OVER = { taskId: 0, taskStatus: TaskStatus.Received, nowNum: '0', needNum: '0' };

/** The player's tasks as the server listed them last, their scores, and the step of the main line that he is at. */
export class TaskModel {
  /** changes in place */
  readonly mianTask = new TaskVo();
  private entries: TaskEntry[] = [];
  /** tasks whose end has been told in this run */
  private completed = new Set<number>();

  addEvent() {
    receive(TaskGetTaskListOkPro, this.dataProcessing, this);
    receive(TaskCommitTaskOkPro, this.onCommitted, this);
    receive(TaskStatusChangedPro, this.taskSratusChanged, this);
    receive(TaskContentChangedPro, this.contentChanged, this);
  }

  getTaskList() {
    return send(TaskGetTaskListPro);
  }
  /** claims the rewards of finished tasks, and asks how things stand after that */
  commitTask(...taskIds: number[]) {
    for (const taskId of taskIds) {
      const row = ConfigHelper.getTaskConfig(taskId);
      send(TaskCommitTaskPro, { taskId });
      if (row) TipsMgr.forgetTask(row.task_desc);
    }
    return this.getTaskList();
  }
  /** Claims a box of any feature whose score has reached it: `receiveType` and `sort` name its row in
   *  TaskRewardConfig. */
  receiveTask(receiveType: number, sort: number) {
    return send(TaskReceiveTaskScorePro, { receiveType, sort });
  }

  get mainlineArr() {
    return this.listOf(TaskType.Main);
  }
  get SubtaskArr() {
    return this.listOf(TaskType.Subtask);
  }
  get AchievementArr() {
    return this.listOf(TaskType.Achievement);
  }
  get DailyArr() {
    return this.listOf(TaskType.Day);
  }
  private listOf(type: TaskType) {
    return this.entries.filter(({ taskType }) => taskType === type);
  }

  /** every step of the chapter is claimed, and what remains is the chapter's own reward */
  get isChapterDone() {
    const { taskType, taskStatus } = messageOf(TaskGetTaskListOkPro);
    return taskType.every((type, i) => type !== TaskType.Subtask || taskStatus[i] === TaskStatus.Received);
  }
  /** where the guide leads: to the present step, and after the last one to the chapter's own reward */
  get guided(): Pick<TaskEntry, 'taskId' | 'taskStatus'> {
    const [chapter] = this.mainlineArr;
    return chapter && this.isChapterDone
      ? { taskId: chapter.taskId, taskStatus: TaskStatus.Ongoing }
      : this.mianTask;
  }
  /** a score, and which of the boxes that it opens are claimed */
  scoreOf(type: TaskType): { score: number; taken: readonly boolean[] } {
    const { dailyScore, dailyBox, weeklyScore, weeklyBox, historyScore, historyBox } =
      messageOf(TaskGetTaskListOkPro);
    if (type === TaskType.Day) return { score: dailyScore, taken: dailyBox };
    if (type === TaskType.Week) return { score: weeklyScore, taken: weeklyBox };
    return { score: historyScore, taken: Array(historyBox).fill(true) };
  }
  /** whether a box can be claimed */
  private hasBox(type: TaskType) {
    const { score, taken } = this.scoreOf(type);
    return boxesOf(type).some((box, i) => !taken[i] && score >= box.score);
  }

  AchievementRed() {
    return (
      this.AchievementArr.some(isReady) ||
      (this.AchievementArr.length > 0 && this.hasBox(TaskType.Achievement))
    );
  }
  MainlineRed() {
    const { mainlineArr, SubtaskArr } = this;
    return mainlineArr.length > 0 && SubtaskArr.length > 0 && [...mainlineArr, ...SubtaskArr].some(isReady);
  }
  WeekRed() {
    return this.hasBox(TaskType.Week);
  }
  DayRed() {
    return this.DailyArr.some(isReady) || this.hasBox(TaskType.Day);
  }

  private dataProcessing(list: TaskGetTaskListOkPro) {
    const { taskId, taskType, taskStatus, nowNum, needNum } = list,
      all = taskId.map((id, i): TaskEntry => ({
        taskId: id,
        taskType: taskType[i]!,
        taskStatus: taskStatus[i]!,
        nowNum: Number(nowNum[i]),
        needNum: Number(needNum[i]),
      })),
      // what the tables don't know yet has no words
      entries = all.filter(({ taskId }) => ConfigHelper.getTaskConfig(taskId));
    this.entries = ORDER.flatMap(status => entries.filter(({ taskStatus }) => taskStatus === status));
    RedDotControl.interest.opeRedDot(redDotType.Task, this.AchievementRed() || this.DayRed());
    EventMgr.raiseEvent(GameEvent.RECEIVE_MESSAGE);
    this.findMainTask(list);
  }
  /** the first step that is open, or one further on that can be claimed */
  private findMainTask(list: TaskGetTaskListOkPro) {
    const open = stepsOf(list).filter(i => list.taskStatus[i] !== TaskStatus.Received),
      next = open.slice(1).find(i => list.taskStatus[i] === TaskStatus.Completed) ?? open[0];
    if (next !== undefined) this.mianTask.take(list, next);
    else if (!list.taskType.includes(TaskType.Main)) Object.assign(this.mianTask, OVER);
    EventMgr.raiseEvent(GameEvent.TASK_UP);
  }
  private onCommitted(line: TaskCommitTaskOkPro) {
    this.getTaskList();
    const [next] = stepsOf(line);
    if (next === undefined) return EventMgr.raiseEvent(GameEvent.HIDE_HAND);
    this.mianTask.take(line, next);
    EventMgr.raiseEvent(GameEvent.TASK_UP);
  }

  private taskSratusChanged({ taskId, taskStatus, nowNum, needNum }: TaskStatusChangedPro) {
    if (taskId === this.mianTask.taskId) {
      Object.assign(this.mianTask, { taskStatus, nowNum, needNum });
      EventMgr.raiseEvent(GameEvent.TASK_UP);
    }
    const isOpen = [TaskStatus.Ongoing, TaskStatus.Completed].includes(taskStatus),
      isNews = isOpen && parseInt(nowNum) >= parseInt(needNum);
    if (!isNews) return;
    const row = ConfigHelper.getTaskConfig(taskId),
      isInTaskView = row?.type === TaskType.Day || row?.type === TaskType.Achievement;
    // the work of a day is done again on the next one
    if (isInTaskView) RedDotControl.interest.redOpew(redDotType.Task);
    if (this.completed.has(taskId)) return;
    this.completed.add(taskId);
    // a chapter is celebrated by its own screen
    if (!row || row.type === TaskType.Main) return;
    const counts = `<color=${ColorConst.GREEN}>(${nowNum}/${needNum})</color>`;
    void TipsMgr.showTaskTips(`<color=#B49234>${row.task_desc}</c>${counts}`, row.type);
  }
  private contentChanged({ activityId, contentId, status, nowNum, needNum }: TaskContentChangedPro) {
    const record = { activityId, contentId, status, nowNum, needNum };
    EventMgr.raiseEvent(GameEvent.ACTIVITY_TASK_CONTENTCHANGE, record);
  }
}

/** the boxes that a score opens, in their order */
export const boxesOf = (type: TaskType) =>
  ConfigManager.getConfigListByType('TaskRewardConfig', type).toSorted((one, other) => one.sort - other.sort);
const isReady = ({ taskStatus }: TaskEntry) => taskStatus === TaskStatus.Completed;

/** Places of the main line's steps in a list. The first place belongs to the chapter. */
function stepsOf({ taskId }: { taskId: number[] }) {
  return taskId.flatMap((id, i) =>
    i && ConfigHelper.getTaskConfig(id)?.type === TaskType.Subtask ? [i] : [],
  );
}

export const tasks = modelOf(TaskModel);
