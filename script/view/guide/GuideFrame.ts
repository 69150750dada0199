import { Button, ref, type Node } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import type { TaskGuideConfig } from '../../config/rows';
import { GuideManager } from '../../data/guide/GuideManager';
import { tasks } from '../../data/task/TaskModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { HallUIID, UILayer } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { hall } from '../../screens/hall';
import { isAnyDue } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { CHECKS, isCompleted, SKIPS } from './checks';
import { Spotlight } from './Spotlight';
import { buttonAt, isWithinReach, reach } from './targets';

/** said where the tables have no words */
const WORDS = '点击任务',
  /** `type` of a step that a tap beside its target ends */
  LOOSE = 2,
  /** of a step that shows the same target again until its skip test holds */
  AGAIN = 3,
  /** of a step that waits until the task is done */
  CLAIM = 4,
  /** seconds until the hand looks where the player is, if he is not where it waits for him */
  PATIENCE = 1.2,
  /** the same when a screen has come that is on its way, or the task has just begun */
  SETTLED = 0.3,
  /** how often it looks before it calls him home: he may have something to do where he is */
  LOOKS = 4,
  /** the tabs of the hall */
  TABS = 'lyBottom|',
  HOMEWARD = {
    uiName: 'UIHall',
    uiComponent: TABS + HallUIID.Group,
    skipFunc: '',
    checkFunc: '',
    type: 1,
  };

/** Leads through the present task of the main line, from one tap to the next. A player may be faster than the hand, go back
 *  or somewhere else: it goes on from where he is. */
export class GuideFrame extends UIView {
  private spotlight = ref(Spotlight);
  private btn_bg = ref(Button);
  private btn_skip = ref(Button);
  private taskId = 0;
  /** the way home, then the steps of the task */
  private confs: TaskGuideConfig[] = [];
  private stepId = 0;
  private shift = { x: 0, y: 0 };
  private target?: Node;
  /** the task is done: what is left is to claim it */
  private isDone = false;
  /** the task is claimed, and the next one on its way */
  private isClaimed = false;
  /** seconds since there was something to point at, and how often the hand has looked for it */
  private waited = 0;
  private looks = 0;

  init() {
    this.btn_bg.onTap = () => this.onClickBtnBg();
    this.btn_skip.onTap = () => this.onClickBtnSkip();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.TASK_UP, this.onTaskUp, this);
    EventMgr.addEventListener(GameEvent.UIPANEL_OPEN, (_, screen) => this.onScreen(screen), this);
    // what pops up by itself comes first
    this.node.z = UILayer.Guide;
    this.begin();
  }
  onClose() {
    this.release();
  }
  private get row() {
    return this.confs[this.stepId];
  }

  private begin() {
    const { taskId } = tasks().guided,
      rows = ConfigManager.getConfigListByType('TaskGuideConfig', taskId),
      claim = rows.at(-1);
    this.taskId = taskId;
    this.isDone = isCompleted();
    this.isClaimed = false;
    this.looks = 0;
    const tip = this.isDone ? '办妥啦！回山门领赏去。' : '掌门，咱们先回山门吧。';
    this.confs = claim ? [{ ...claim, ...HOMEWARD, tip }, ...(this.isDone ? [claim] : rows)] : [];
    this.goTo(0);
  }
  private onTaskUp() {
    if ((this.row || this.isClaimed) && tasks().guided.taskId !== this.taskId) this.begin();
  }
  private onScreen(screen: UIID) {
    if (this.confs.some(row => screenOf(row) === screen)) this.waited = PATIENCE - SETTLED;
  }
  private goTo(step: number) {
    this.release();
    this.stepId = this.confs.findIndex((_, place) => place >= step && !this.isBehind(place));
    this.waited = 0;
    const { row } = this;
    if (!row) return this.isDone ? this.awaitNext() : this.end();
    const [x, y] = row.offset.split('|').map(Number);
    if (row.offset) this.shift = { x: x!, y: y! };
  }
  /** the player is already where a step leads, or has done what it asks for */
  private isBehind(place: number) {
    const [row, next] = [this.confs[place]!, this.confs[place + 1]],
      isUnfolded = next?.uiComponent.startsWith(row.uiComponent + '|') && !!this.find(next, buttonAt);
    return isUnfolded || isLeft(row) || isShown(row) || !!SKIPS[row.skipFunc]?.(row.arg2);
  }
  /** In the city whatever else waits for him has its turn before the next task; elsewhere the hand leads on at once. */
  private awaitNext() {
    if (GuideManager.Instance.isInCity) return this.end();
    this.isClaimed = true;
    this.spotlight.point(null);
  }
  /** it may be a moment until the screen manager takes it away */
  private end() {
    this.confs = [];
    this.release();
    this.spotlight.point(null);
    this.leave();
  }

  update(seconds: number) {
    // who has come home meanwhile begins anew
    if (this.isClaimed && GuideManager.Instance.isInCity) this.begin();
    // what is seen stays as it is until the next page is there
    if (!this.row || uiManager.isComing) return;
    if (!this.isDone && isCompleted() && GuideManager.Instance.isFree) this.begin();
    else if (this.isBehind(this.stepId)) this.goTo(this.stepId + 1);
    const { row, target, stepId } = this,
      // what shows itself comes first
      isBusy = uiManager.isHeld || isAnyDue();
    if (!row) return;
    if (isBusy) this.release();
    else if (!target || !isWithinReach(target, this.node))
      this.aim(stepId || this.isCalled ? this.find(row) : undefined);
    this.spotlight.point(this.target ?? null, row.tip ?? WORDS, this.shift);
    if (this.target) this.looks = 0;
    this.waited = (this.target && stepId) || isBusy ? 0 : this.waited + seconds;
    if (this.waited > (stepId ? PATIENCE : SETTLED)) this.lookAround();
  }
  /** what a step points at, if a tap reaches it */
  private find(row: TaskGuideConfig, look = reach) {
    const view = uiManager.getUI(screenOf(row));
    if (!view || (row.type === CLAIM && !isCompleted())) return;
    // the guide stands before the screens to which it leads
    view.node.z = Math.min(view.node.z, this.node.z - 1);
    return look(view.node, row.uiComponent, this.node);
  }
  /** steps that can be done, wherever that is */
  private get ahead() {
    const isDue = ({ type }: TaskGuideConfig) => type !== CLAIM || isCompleted();
    return [...this.confs.keys()]
      .slice(1)
      .filter(place => isDue(this.confs[place]!) && !this.isBehind(place));
  }
  /** there is something to do at home, and nothing where he is */
  private get isCalled() {
    return this.looks >= LOOKS && GuideManager.Instance.isFree && this.ahead.length > 0;
  }
  /** The player isn't where the hand waits for him. It goes on with the first step that can be done where he is, and who
   *  is done already with the last one. */
  private lookAround() {
    const steps = isCompleted() ? this.ahead.reverse() : this.ahead,
      place = steps.find(place => this.find(this.confs[place]!));
    this.looks++;
    this.waited = 0;
    if (place) this.goTo(place);
    else if (this.stepId && this.isCalled && !this.isBehind(0)) this.goTo(0);
  }
  private aim(target?: Node) {
    this.release();
    this.target = target;
    target?.on('tap', this.onClickFindComponent, this);
  }
  private release() {
    this.target?.off('tap', this.onClickFindComponent, this);
    this.target = undefined;
  }
  /** after the target has done its own work */
  private onClickFindComponent() {
    const { checkFunc, type } = this.row!;
    this.release();
    if (CHECKS[checkFunc]?.() === false) this.end();
    else this.goTo(type === AGAIN ? this.stepId : this.stepId + 1);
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
/** the way to a tab on which he is */
const isShown = ({ uiComponent }: TaskGuideConfig) => uiComponent === TABS + hall()?.hallUIID;
