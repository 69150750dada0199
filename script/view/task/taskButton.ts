/*
 * Shows the current main task as a line of text and turns a tap on it into the next useful move:
 * opening the task window, leading to the goal or claiming the reward. The task model is the
 * source for both paths: TASK_UP redraws text, light and red dot through updateTask, while a tap
 * reads the model afresh. Only the running light is carried from one redraw to the next.
 */
import { Button, Node, ref, RichText } from '@engine';
import { effect, play } from '@kit';
import { GuideManager } from '../../data/guide/GuideManager';
import { guides } from '../../data/guide/GuideModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { tasks } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { type Feature, GuideBtnEnums, Phrase, redDotType, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { tellStoryAfter } from './aftermath';
import { goTo } from './GoalRow';

/** The step of the main line that the player is at. A tap leads to where it is done, or claims its reward. */
export class taskButton extends ResKeeper {
  /**
   * Compared with the goto_window of the task: when they are equal, lead gives a hint instead of
   * travelling. Left unset it equals no place, so lead goes there.
   */
  here?: Feature;
  private btn_task = ref(Button);
  private taskRt = ref(RichText);
  private nodeTask = ref(Button);
  private glow?: Node;

  onLoad() {
    this.btn_task.onTap = () => this.onTaskRichText();
    this.nodeTask.onTap = () => uiManager.open(UIID.UIMainlineTask);
    guides().rgMainBtn(GuideBtnEnums.mainTaskBtn, this.btn_task);
    guides().rgMainBtn(GuideBtnEnums.taskBtn, this.nodeTask);
    EventMgr.addEventListener(GameEvent.TASK_UP, this.updateTask, this);
    this.updateTask();
  }

  private updateTask() {
    const { taskId, taskConfig, needNum, nowNum, isReached } = tasks().mianTask,
      isOver = needNum === '0' || !taskId,
      color = isReached ? '#00ff00' : '#ffffff';
    // The order matters: the end of the line wins over a chapter reward, and that over the task
    // itself. If none applies, the old text stays.
    if (isOver) this.taskRt.text = '主线任务全部已完成';
    else if (tasks().isChapterDone) this.taskRt.text = '领取章节奖励';
    else if (taskConfig)
      this.taskRt.text = `${taskConfig.task_desc}<color=${color}>(${nowNum}/${needNum})</color>`;
    this.nodeTask.node.active = !isOver;
    const isReady = isReached && !!taskConfig;
    this.shine(isReady);
    RedDotControl.interest.opeRedDot(redDotType.MainTask, isReady);
    GuideManager.Instance.startStep();
  }
  /** a light runs along a task whose reward waits */
  private shine(isOn: boolean) {
    // Compares the wanted state with the present one, so repeated updates neither stack lights nor
    // destroy one twice. It also guarantees that a valid glow exists when the branch below
    // destroys it.
    if (isOn === !!this.glow?.valid) return;
    const { node } = this.btn_task;
    if (isOn) this.glow = play(node, effect('shine', { w: node.w, h: node.h }));
    else this.glow!.destroy();
  }

  private onTaskRichText() {
    const { taskId, taskStatus, needNum, taskConfig, isReached } = tasks().mianTask;
    if (needNum === '0') return;
    if (tasks().isChapterDone) return uiManager.open(UIID.UIMainlineTask);
    if (!isReached) return taskConfig && this.lead(taskConfig.goto_window);
    const claim = tasks().commitTask(taskId);
    // taskStatus was read before commitTask ran, so the test uses the status at the moment of the
    // tap.
    if (taskStatus === TaskStatus.Completed && taskConfig) tellStoryAfter(taskConfig, claim);
    EventMgr.raiseEvent(GameEvent.GUIDE_PLOT_OVER);
  }
  private lead(place: number) {
    if (place === this.here) tell(Phrase.GoalAhead);
    else goTo(place, UIID.UITaskView);
  }
}
