import { ConfigHelper } from '../../config/ConfigHelper';
import { tasks, type TaskEntry } from '../../data/task/TaskModel';
import { TaskType } from '../../names/enums';
import { GoalRow } from './GoalRow';

/** what the score of a task is called */
const SCORES: Partial<Record<TaskType, string>> = {
  [TaskType.Day]: '活跃值',
  [TaskType.Achievement]: '成就值',
};

/** A task of the day, an achievement, or a step of the main line. */
export class TaskRow extends GoalRow {
  protected claimWord = '领奖';
  private taskId = 0;

  set data({ taskId, taskType, taskStatus, nowNum, needNum }: TaskEntry) {
    const { name, task_desc, lively, goto_window, item_ids, item_nums } = ConfigHelper.getTaskConfig(taskId)!,
      isNamed = taskType === TaskType.Achievement;
    this.taskId = taskId;
    this.show({
      name: isNamed ? name : task_desc,
      note: isNamed ? task_desc : '',
      score: lively > 0 ? `${SCORES[taskType]}+${lively}` : '',
      now: nowNum,
      need: needNum,
      ids: `${item_ids}`,
      nums: `${item_nums}`,
      status: taskStatus,
      place: goto_window,
    });
  }
  protected claim() {
    return tasks().commitTask(this.taskId);
  }
}
