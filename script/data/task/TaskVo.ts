import { ConfigHelper } from '../../config/ConfigHelper';
import type { TaskConfig } from '../../config/rows';
import { recordAt } from '../../utils/columns';

interface TaskList {
  taskId: number[];
  taskStatus: number[];
  nowNum: string[];
  needNum: string[];
}

/** One task: its row, and how far the player has come. */
export class TaskVo {
  taskConfig?: TaskConfig;
  taskStatus = 0;
  nowNum = '';
  /** "0" when the main line has no further task */
  needNum = '';

  /** -1 while there is none */
  get taskId() {
    return this.taskConfig?.id ?? -1;
  }
  set taskId(id) {
    this.taskConfig = ConfigHelper.getTaskConfig(id);
  }
  /** becomes the task at a place of a list */
  take(list: TaskList, place: number) {
    Object.assign(this, recordAt(list, place, 'taskId taskStatus nowNum needNum'));
  }
  get isReached() {
    return (parseInt(this.nowNum) || 0) >= (parseInt(this.needNum) || 0);
  }
}
