import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ColorConst } from '../../misc/ColorConst';
import { ModelEnum } from '../../misc/ConfigModel';
import { TaskStatus, TaskType } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { TipsMgr } from '../../misc/TipsMgr';
import { messageOf, receive, send } from '../../network/talk';
import {
  TaskCommitTaskOkPro,
  TaskCommitTaskPro,
  TaskGetTaskListOkPro,
  TaskGetTaskListPro,
  TaskStatusChangedPro,
} from '../../proto/task';
import { TaskVo } from './TaskVo';

/** The player's tasks as the server listed them last, and the step of the main line that he is at. */
export class TaskModel {
  /** changes in place */
  readonly mianTask = new TaskVo();
  /** tasks whose end has been told in this run */
  private completed = new Set<number>();

  addEvent() {
    receive(TaskGetTaskListOkPro, this.dataProcessing, this);
    receive(TaskCommitTaskOkPro, this.onCommitted, this);
    receive(TaskStatusChangedPro, this.taskSratusChanged, this);
  }

  getTaskList() {
    send(TaskGetTaskListPro);
  }
  /** claims the reward of a finished task */
  commitTask(taskId: number) {
    send(TaskCommitTaskPro, { taskId });
  }

  /** every step of the chapter is claimed, and what remains is the chapter's own reward */
  get isChapterDone() {
    const { taskType, taskStatus } = messageOf(TaskGetTaskListOkPro);
    return taskType.every((type, i) => type !== TaskType.Subtask || taskStatus[i] === TaskStatus.Received);
  }

  private dataProcessing(list: TaskGetTaskListOkPro) {
    EventMgr.raiseEvent(GameEvent.RECEIVE_MESSAGE);
    const open = stepsOf(list).filter(i => list.taskStatus[i] !== TaskStatus.Received),
      next = open.slice(1).find(i => list.taskStatus[i] === TaskStatus.Completed) ?? open[0];
    if (next !== undefined) this.mianTask.take(list, next);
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
    if (parseInt(needNum) > parseInt(nowNum) || this.completed.has(taskId)) return;
    this.completed.add(taskId);
    const row = ConfigHelper.getTaskConfig(taskId);
    // a chapter is celebrated by its own screen
    if (!row || row.type === TaskType.Main) return;
    const counts = `<color=${ColorConst.GREEN}>(${nowNum}/${needNum})</color>`;
    TipsMgr.showTaskTips(`<color=#B49234>${row.task_desc}</c>${counts}`, row.type);
  }
}

/** Places of the main line's steps in a list. The first place belongs to the chapter. */
function stepsOf({ taskId }: { taskId: number[] }) {
  return taskId.flatMap((id, i) =>
    i && ConfigHelper.getTaskConfig(id)?.type === TaskType.Subtask ? [i] : [],
  );
}

export const tasks = modelOf(ModelEnum.TaskModel, TaskModel);
