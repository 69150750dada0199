import { Button, ref, type Node } from '@engine';
import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import type { TaskGuideConfig } from '../../config/rows';
import { GuideManager } from '../../data/guide/GuideManager';
import { tasks } from '../../data/task/TaskModel';
import { HallUIID, TaskStatus, UILayer } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { CHECKS, SKIPS } from './checks';
import { Spotlight } from './Spotlight';
import { bringNear, isWithinReach, lookFor, nodeAt } from './targets';

/** said where the tables have no words */
const WORDS = '点击任务',
  /** `type` of a step that a tap beside its target ends */
  LOOSE = 2,
  /** of a step that shows the same target again until its skip test holds */
  AGAIN = 3,
  /** from another tab of the hall to where rewards are claimed */
  HOMEWARD = { uiName: 'UIHall', uiComponent: `lyBottom|${HallUIID.Group}`, tip: '办妥啦！回山门领赏去。' },
  /** seconds after which a player who stands in the hall with nothing to point at is left alone */
  PATIENCE = 5;

/** Leads through the present task of the main line, from one tap to the next. */
export class GuideFrame extends UIView {
  private spotlight = ref(Spotlight);
  private btn_bg = ref(Button);
  private btn_skip = ref(Button);
  private taskId = 0;
  private confs: TaskGuideConfig[] = [];
  /** from 1 */
  private stepId = 1;
  private shift = { x: 0, y: 0 };
  private target?: Node;
  /** the task is done: what is left is to claim it */
  private isDone = false;
  /** seconds since the target could be tapped */
  private waited = 0;

  init() {
    this.btn_bg.onTap = () => this.onClickBtnBg();
    this.btn_skip.onTap = () => this.onClickBtnSkip();
    EventMgr.addEventListener(GameEvent.TASK_UP, this.onTaskUp, this);
  }
  onOpen(below: UIID | 0) {
    // what pops up by itself comes first
    this.node.z = UILayer.Guide;
    this.begin();
  }
  onClose() {
    this.release();
  }
  private get row() {
    return this.confs[this.stepId - 1];
  }

  private begin() {
    const { taskId, taskStatus } = tasks().guided,
      rows = ConfigManager.getConfigListByType('TaskGuideConfig', taskId),
      claim = rows.at(-1),
      homeward = GuideManager.Instance.isInCity ? [] : [{ ...claim!, ...HOMEWARD }];
    this.taskId = taskId;
    this.isDone = taskStatus === TaskStatus.Completed;
    this.confs = this.isDone && claim ? [...homeward, claim] : rows;
    this.stepId = 1;
    this.release();
    this.nextStep();
  }
  private onTaskUp() {
    if (this.row && tasks().guided.taskId !== this.taskId) this.begin();
  }
  private nextStep() {
    const { row } = this;
    if (!row) return this.end();
    const [x, y] = row.offset.split('|').map(Number);
    if (row.offset) this.shift = { x: x!, y: y! };
    if (!this.isBehind) return;
    this.release();
    this.stepId++;
    this.nextStep();
  }
  /** what the step leads to has been done already */
  private get isBehind() {
    const { row } = this;
    return !!row && (isLeft(row) || !!SKIPS[row.skipFunc]?.(row.arg2));
  }

  /** it may be a moment until the screen manager takes it away */
  private end() {
    this.confs = [];
    this.release();
    this.spotlight.point(null);
    this.leave();
  }

  update(seconds: number) {
    if (this.isBehind) this.nextStep();
    if (!this.row) return;
    if (!this.target?.shown) this.findTarget();
    const { target, spotlight } = this,
      isThere = !!target && isWithinReach(target, this.node);
    this.waited = isThere || this.isComing || !GuideManager.Instance.isFree ? 0 : this.waited + seconds;
    spotlight.point(isThere ? target : null, this.row.tip ?? WORDS, this.shift);
    if (!GuideManager.Instance.isFree) return;
    if (target && !isThere) bringNear(uiManager.getUI(screenOf(this.row))!.node, target);
    if (!this.isDone && tasks().guided.taskStatus === TaskStatus.Completed) this.begin();
    else if (this.waited > PATIENCE) this.onClickBtnSkip();
  }
  /** the step's screen is still being loaded */
  private get isComing() {
    const screen = screenOf(this.row!);
    return uiManager.isOpenUI(screen) && !uiManager.getUI(screen);
  }
  private findTarget() {
    const { uiComponent } = this.row!,
      view = uiManager.getUI(screenOf(this.row!));
    this.release();
    if (!view) return;
    // the guide stands before the screens to which it leads
    view.node.z = Math.min(view.node.z, this.node.z - 1);
    const node = nodeAt(view.node, uiComponent);
    if (!node) return lookFor(view.node, uiComponent);
    // a widget hears its taps through the button in it
    this.target = node.get(Button) ? node : (node.below(Button)?.node ?? node);
    this.target.on('tap', this.onClickFindComponent, this);
  }
  private release() {
    this.target?.off('tap', this.onClickFindComponent, this);
    this.target = undefined;
  }
  /** after the target has done its own work */
  private onClickFindComponent() {
    const { checkFunc, type } = this.row!;
    this.release();
    if (CHECKS[checkFunc]?.() === false) return this.end();
    if (type !== AGAIN) this.stepId++;
    this.nextStep();
  }
  private onClickBtnBg() {
    if (this.row?.type === LOOSE) this.end();
  }
  private onClickBtnSkip() {
    GuideManager.Instance.skipGuide(this.taskId);
    this.end();
  }
}

const screenOf = ({ uiName }: TaskGuideConfig) => UIID[uiName as keyof typeof UIID];
/** the way out of a screen that the player has left by himself */
const isLeft = (row: TaskGuideConfig) =>
  ['back', 'close'].includes(row.uiComponent) && !uiManager.isOpenUI(screenOf(row));
