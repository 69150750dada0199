/*
 * Fills one row of a task list from a task's progress and its config row. Setting `data` draws the
 * row and binds the button to that very entry, so a row used again acts on the task it was given
 * last. A tap then goes by the status: it leaves for the function, shows a tip, or claims the
 * reward. A claim changes nothing but the button and the shine; the row shows the new status once
 * `data` is set again.
 */
import { Button, Label, Progress, ref, Sprite } from '@engine';
import { effect, Face, play, Tagged, type FaceData } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { tasks, type TaskEntry } from '../../data/task/TaskModel';
import { AppConst } from '../../misc/AppConst';
import { TaskStatus, TaskType } from '../../misc/enums';
import { TipsMgr } from '../../misc/TipsMgr';
import type { UIID } from '../../misc/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leaveFor } from '../../ui/DetectionOpen';
import { TsLayout } from '../../ui/TsLayout';
import { getRewards } from '../../utils/goods';

/**
 * The `Record` type asks for a face for each status, so a new one does not compile until it has an
 * entry here. The dot marks only the reward that can be taken.
 */
const FACES: Record<TaskStatus, FaceData> = {
  [TaskStatus.Ongoing]: { text: '前往', look: 'jade', gray: false, dot: false },
  [TaskStatus.Completed]: { text: '领奖', look: 'red', gray: false, dot: true },
  [TaskStatus.Received]: { text: '已领取', look: 'wood', gray: true, dot: false },
  [TaskStatus.Unlocked]: { text: '未解锁', look: 'wood', gray: true, dot: false },
};
/** what the score of a task is called */
const SCORES: Partial<Record<TaskType, string>> = {
  [TaskType.Day]: '活跃值',
  [TaskType.Achievement]: '成就值',
};

/** A task: what to do, how far it is, what it brings, and the button that leads there or takes the reward. */
export class TaskItem extends ResKeeper {
  private icon = ref(Sprite);
  private task_name = ref(Label);
  private task_desc = ref(Label);
  private lively = ref(Tagged);
  private progr = ref(Progress);
  private rewards = ref(TsLayout);
  btn = ref(Button);
  /** the screen that the player leaves on his way to the task */
  from?: UIID;

  set data(task: TaskEntry) {
    const { taskId, taskType, taskStatus, nowNum, needNum } = task,
      { name, task_desc, lively, goto_window, item_ids, item_nums } = ConfigHelper.getTaskConfig(taskId)!,
      place = ConfigHelper.getFunctionConfig(goto_window),
      isNamed = taskType === TaskType.Achievement;
    if (place) this.setSprite(AppConst.iconFunctionPath + place.icon, this.icon);
    // An achievement has a name with its description below. Other tasks show the description as
    // their headline, and the second line is hidden so that it does not appear twice.
    this.task_name.text = isNamed ? name : task_desc;
    this.task_desc.text = task_desc;
    this.task_desc.node.active = isNamed;
    this.lively.node.active = lively > 0;
    // A task of the day with a `lively` of 10 reads 活跃值+10. At 0 the tag is hidden by the line
    // above.
    this.lively.value = `${SCORES[taskType]}+${lively}`;
    this.progr.value = [nowNum, needNum];
    this.rewards.data = getRewards(`${item_ids}`, `${item_nums}`);
    // `claim` turns the button off, and a row that is used again would otherwise stay dead.
    this.btn.enabled = true;
    this.btn.node.get(Face)!.value = FACES[taskStatus];
    this.btn.onTap = () => this.onBtn(task, goto_window);
  }
  /**
   * A received task matches no branch, so its tap does nothing.
   */
  private onBtn({ taskId, taskStatus }: TaskEntry, place: number) {
    if (taskStatus === TaskStatus.Ongoing) leaveFor(place, this.from);
    else if (taskStatus === TaskStatus.Unlocked) TipsMgr.showTips('任务尚未解锁！');
    else if (taskStatus === TaskStatus.Completed) this.claim(taskId);
  }
  /** the next list draws the row anew */
  private claim(taskId: number) {
    const { btn, node } = this;
    // Off before the request goes out, so a second tap cannot send the same claim again.
    btn.enabled = false;
    play(node, effect('shine', { w: node.w, h: node.h }));
    tasks().commitTask(taskId);
  }
}
