import { Button, Node, ref, RichText } from '@engine';
import { effect, play } from '@kit';
import { EventMgr } from '../../common/EventMgr';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { tasks } from '../../data/task/TaskModel';
import { redDotType } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { leaveFor } from '../../ui/DetectionOpen';
import { uiManager } from '../../ui/UIManager';

/** The step of the main line that the player is at. A tap leads to where it is done, or claims its reward. */
export class taskButton extends ResKeeper {
  private btn_task = ref(Button);
  private taskRt = ref(RichText);
  private nodeTask = ref(Button);
  private glow?: Node;

  onLoad() {
    this.btn_task.onTap = () => this.onTaskRichText();
    this.nodeTask.onTap = () => uiManager.open(UIID.UIMainlineTask);
    EventMgr.addEventListener(GameEvent.TASK_UP, this.updateTask, this);
    this.updateTask();
  }

  private updateTask() {
    const { taskId, taskConfig, needNum, nowNum, isReached } = tasks().mianTask,
      isOver = needNum === '0' || !taskId,
      color = isReached ? '#00ff00' : '#ffffff';
    if (isOver) this.taskRt.text = '主线任务全部已完成';
    else if (tasks().isChapterDone) this.taskRt.text = '领取章节奖励';
    else if (taskConfig)
      this.taskRt.text = `${taskConfig.task_desc}<color=${color}>(${nowNum}/${needNum})</color>`;
    this.shine(isReached && !!taskConfig);
    RedDotControl.interest.opeRedDot(redDotType.MainTask, isReached);
  }
  /** a light runs along a task whose reward waits */
  private shine(isOn: boolean) {
    if (isOn === !!this.glow?.valid) return;
    const { node } = this.btn_task;
    if (isOn) this.glow = play(node, effect('shine', { w: node.w, h: node.h }));
    else this.glow!.destroy();
  }

  private onTaskRichText() {
    const { taskId, needNum, taskConfig, isReached } = tasks().mianTask;
    if (needNum === '0') return;
    if (tasks().isChapterDone) return uiManager.open(UIID.UIMainlineTask);
    if (!isReached) return taskConfig && leaveFor(taskConfig.goto_window, UIID.UITaskView);
    tasks().commitTask(taskId);
    EventMgr.raiseEvent(GameEvent.GUIDE_PLOT_OVER);
    tasks().getTaskList();
  }
}
