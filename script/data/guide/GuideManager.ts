import { ConfigManager } from '../../config/ConfigManager';
import { SwitchManager } from '../../config/SwitchManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { HallUIID, TaskStatus } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { hall } from '../../screens/hall';
import { isAnyDue } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';
import { plots } from '../plot/PlotModel';
import { tasks } from '../task/TaskModel';
import { guides } from './GuideModel';

/** Decides when the pointing hand leads through the present task of the main line: when the player stands in the home
 *  city, or has done that task, and no screen lies before the hall. */
export class GuideManager {
  static readonly Instance = new GuideManager();
  /** the task that the player does without the guide */
  private skipTaskId = 0;

  private constructor() {
    EventMgr.addEventListener(GameEvent.GUIDE_CHECK, () => this.startStep());
    EventMgr.addEventListener(GameEvent.UIPANEL_CLOSE, (_, screen) => this.onCloseUI(screen));
    EventMgr.addEventListener(GameEvent.UIPANEL_OPEN, (_, screen) => this.onOpenUI(screen));
  }

  /** Asks for the guide. It is asked at every moment that may be the right one. */
  startStep() {
    const { taskId, taskStatus } = tasks().guided,
      hasSteps = ConfigManager.getConfigListByType('TaskGuideConfig', taskId).length > 0,
      isOver = taskStatus === TaskStatus.Received;
    if (!hasSteps || isOver || taskId === this.skipTaskId || !SwitchManager.isGuide || isAnyDue()) return;
    // who has done his task is called home
    const isCalled = this.isInCity || taskStatus === TaskStatus.Completed;
    if (!isCalled || !this.isFree || uiManager.isOpenUI(UIID.UIGuideFrame)) return;
    // a story that is due is heard before the hand points
    guides().checkGuide();
    if (!plots().plotOpen) uiManager.open(UIID.UIGuideFrame);
  }
  /** The guide leaves the player alone until the next task. */
  skipGuide(taskId: number) {
    this.skipTaskId = taskId;
  }
  get isInCity() {
    return hall()?.hallUIID === HallUIID.Group;
  }
  /** nothing but the guide lies before the hall */
  get isFree() {
    return !!hall() && uiManager.checkTopUI(UIID.UIHall, [UIID.UIGuideFrame]);
  }

  private onCloseUI(screen: UIID) {
    if (screen !== UIID.UIGuideFrame) this.startStep();
  }
  /** a step may lead to the cashier, who stands in front */
  private onOpenUI(screen: UIID) {
    const guide = uiManager.getUI(UIID.UIGuideFrame);
    if (guide && screen === UIID.UIPayPrivilegeView) uiManager.getUI(screen)!.node.z = guide.node.z + 1;
  }
}
