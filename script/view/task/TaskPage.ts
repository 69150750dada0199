import { List, ref } from '@engine';
import { EventMgr } from '../../common/EventMgr';
import type { TaskRewardConfig } from '../../config/rows';
import { tasks, type TaskEntry } from '../../data/task/TaskModel';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../ui/UIManager';
import { getRewards } from '../../utils/goods';
import { TaskItem } from './TaskItem';

/** Tasks of a kind, and the boxes that their score opens. It follows the model while it is shown. */
export abstract class TaskPage extends ResKeeper {
  /** the screen that is left on the way to a task */
  from = UIID.UITaskView;
  private list = ref(List);
  protected abstract get entries(): TaskEntry[];
  protected abstract showScore(): void;

  onLoad() {
    this.list.onCell = (row, index) => {
      const item = row.get(TaskItem)!;
      item.from = this.from;
      item.data = this.entries[index]!;
    };
  }
  onEnable() {
    EventMgr.addEventListener(GameEvent.RECEIVE_MESSAGE, this.show, this);
    this.show();
  }
  onDisable() {
    EventMgr.removeEventListenerByTarget(this);
  }
  private show() {
    this.showScore();
    this.list.count = this.entries.length;
  }

  /** claims a box, or shows what is in it */
  protected openBox({ type, sort, item_ids, item_nums }: TaskRewardConfig, isReady: boolean) {
    if (isReady) tasks().receiveTask(type, sort);
    else uiManager.open(UIID.UICommonRewardPreview, getRewards(item_ids, item_nums));
  }
}
