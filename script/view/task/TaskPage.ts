import { List, ref } from '@engine';
import { type TaskEntry } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { Panel } from '../../ui/Panel';
import { TaskRow } from './TaskRow';

/** Tasks of a kind, and the boxes that their score opens. It follows the model while it is shown. */
export abstract class TaskPage extends Panel {
  /** the screen that is left on the way to a task */
  from = UIID.UITaskView;
  private list = ref(List);
  protected abstract get entries(): TaskEntry[];
  protected abstract showScore(): void;

  onLoad() {
    this.list.idOf = index => this.entries[index]!.taskId;
    this.list.onCell = (row, index) => {
      const item = row.get(TaskRow)!;
      item.from = this.from;
      item.data = this.entries[index]!;
    };
  }
  onEnable() {
    EventMgr.addEventListener(GameEvent.RECEIVE_MESSAGE, this.show, this);
    this.show();
  }
  private show() {
    this.showScore();
    this.list.count = this.entries.length;
  }
}
