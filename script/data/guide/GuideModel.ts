import { Component, type Node, storage } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import type { GuideConfig } from '../../config/rows';
import { SwitchManager } from '../../config/SwitchManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { TaskStatus, type GuideBtnEnums } from '../../names/enums';
import { receive, send } from '../../network/talk';
import { PlayerRecordPlayerGuideOkPro, PlayerRecordPlayerGuidePro } from '../../proto/player';
import { isAnyDue } from '../../screens/presently';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { plots } from '../plot/PlotModel';
import { tasks } from '../task/TaskModel';

enum Condition {
  /** the main line is at this task */
  Task = 1,
  /** never holds: it begins a story */
  Plot,
}

/** Guides of the tables: they begin stories while a task is under way. Keeps the buttons at which the hand can point. */
export class GuideModel {
  /** the guides that have not ended in this run */
  private ahead?: GuideConfig[];
  current?: GuideConfig;
  /** the stories that it has begun in this run */
  private told = new Set<number>();
  /** a button holds its whole screen: nothing here keeps that once it has closed */
  private buttons = new Map<GuideBtnEnums, WeakRef<Node>>();

  constructor() {
    EventMgr.addEventListener(GameEvent.GUIDE_CHECK, this.checkGuide, this);
    EventMgr.addEventListener(GameEvent.GUIDE_PLOT_OVER, this.overGuide, this);
    EventMgr.addEventListener(GameEvent.TASK_UP, this.taskUp, this);
    EventMgr.addEventListener(GameEvent.PLOT_FINISH, this.onTold, this);
    receive(PlayerRecordPlayerGuideOkPro, this.checkGuide, this);
  }

  /** asks whether a guide may begin */
  getGuideEnd() {
    this.finishGuide(0);
  }
  finishGuide(guideId: number) {
    return send(PlayerRecordPlayerGuidePro, { guideId });
  }

  /** Views tell here which nodes the guide may want to show; the latest one counts. */
  rgMainBtn(id: GuideBtnEnums, target?: Node | Component | null) {
    const node = target instanceof Component ? target.node : target;
    if (node) this.buttons.set(id, new WeakRef(node));
  }
  getMainBtn(id: GuideBtnEnums) {
    return this.buttons.get(id)?.deref();
  }

  /** begins the first guide whose conditions hold, and the stories on the way to it */
  checkGuide() {
    if (this.current || !SwitchManager.isGuide || plots().plotOpen || isAnyDue()) return;
    this.ahead ??= ConfigManager.getConfig('GuideConfig')!.filter(({ id }) => id > 0);
    this.current = this.ahead.find(({ openCon }) => this.canOpen(openCon));
  }
  canOpen(openCon: string) {
    return !!openCon && conditionsOf(openCon).every(([type, value]) => this.holds(type, value));
  }
  private holds(type: Condition, value: number) {
    const { taskId, taskStatus, needNum } = tasks().mianTask;
    if (type === Condition.Task)
      return taskId === value && taskStatus === TaskStatus.Ongoing && needNum !== '0';
    // one story after the other
    const isNew = value && !this.told.has(value) && !storage.get(heard(value));
    if (type === Condition.Plot && isNew && !plots().plotOpen) {
      this.told.add(value);
      plots().setPlotData(value);
    }
    return false;
  }
  /** Who has heard a story to its end, or skipped it, isn't told it again when he comes back. */
  private onTold() {
    for (const story of this.told) storage.set(heard(story), 'true');
  }
  /** the main line has gone on without the guide */
  private taskUp() {
    const { taskId, taskStatus } = tasks().mianTask,
      isPast = ([type, value]: [Condition, number]) => type === Condition.Task && taskId > value;
    if (this.current && taskStatus === TaskStatus.Ongoing && conditionsOf(this.current.openCon).some(isPast))
      this.overGuide();
  }

  /** its steps are done or skipped, its task has been claimed, or the main line has gone on */
  overGuide() {
    const { current } = this;
    if (!current) return;
    this.ahead = this.ahead!.filter(({ id }) => id !== current.id);
    this.current = undefined;
    this.finishGuide(current.id);
    this.checkGuide();
  }
}
/** where the device keeps that a player knows a story */
const heard = (story: number) => `${player().playerInfo.playerId}story${story}`;
/** '1|1101#2|11': the types of conditions with their values */
const conditionsOf = (openCon: string) =>
  openCon.split('#').map(entry => entry.split('|').map(Number) as [Condition, number]);

export const guides = modelOf(GuideModel);
