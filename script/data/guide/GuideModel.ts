import { Component, Node, timers } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { GuideConfig, GuideStepConfig } from '../../config/rows';
import { SwitchManager } from '../../config/SwitchManager';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { TaskStatus, type GuideBtnEnums } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive, send } from '../../network/talk';
import { PlayerRecordPlayerGuideOkPro, PlayerRecordPlayerGuidePro } from '../../proto/player';
import { isAnyDue } from '../../screens/presently';
import { uiManager } from '../../screens/UIManager';
import { campaign } from '../mainChallenge/MainChallengeModel';
import { modelOf } from '../modelOf';
import { plots } from '../plot/PlotModel';
import { tasks } from '../task/TaskModel';
import { onLoadPrefab } from './preload';

enum Condition {
  /** the main line is at this task */
  Task = 1,
  /** never holds: it begins a story */
  Plot,
}
/** seconds for which a step waits for what it points at, and between two looks */
const PATIENCE = 5,
  LOOK = 0.1;
/** named in place of a part: such a step is a plain tap, without the dark around it */
export const WHOLE_SCREEN = 'bg';

type ScreenName = keyof typeof UIID;
/** A step with the part of a screen at which it points, as its overlay takes it. */
export interface GuideStep {
  target: Node;
  row: GuideStepConfig;
  screen: ScreenName;
}

/** Guides of the tables: they begin stories while a task is under way, and their steps can be shown one by one. Keeps
 *  the buttons at which the hand can point. */
export class GuideModel {
  /** a ceremony may hide the pointing hand for a while */
  isHandShown = true;
  /** the guides that have not ended in this run */
  private ahead?: GuideConfig[];
  private current?: GuideConfig;
  /** place of its present step */
  private step = 0;
  /** the step that is to be shown as soon as there is something to point at */
  private sought?: { screen: ScreenName; part: string; row: GuideStepConfig };
  /** the present step has let the story before a march pass */
  private hasWaited = false;
  private told = new Set<number>();
  private buttons = new Map<GuideBtnEnums, Node>();

  constructor() {
    EventMgr.addEventListener(GameEvent.GUIDE_CHECK, this.checkGuide, this);
    EventMgr.addEventListener(GameEvent.GUIDE_CHECK_ONCE, this.getGuideEnd, this);
    EventMgr.addEventListener(GameEvent.GUIDE_PLOT_OVER, this.overGuide, this);
    EventMgr.addEventListener(GameEvent.TASK_UP, this.taskUp, this);
    receive(PlayerRecordPlayerGuideOkPro, this.upGuide, this);
  }

  /** asks whether a guide may begin */
  getGuideEnd() {
    this.finishGuide(0);
  }
  private finishGuide(guideId: number) {
    return send(PlayerRecordPlayerGuidePro, { guideId });
  }
  private upGuide() {
    EventMgr.removeEventListener(GameEvent.GUIDE_CHECK_ONCE, this.getGuideEnd, this);
    this.checkGuide();
  }

  /** Views tell here which nodes the guide may want to show; the latest one counts. */
  rgMainBtn(id: GuideBtnEnums, target?: Node | Component | null) {
    const node = target instanceof Component ? target.node : target;
    if (node) this.buttons.set(id, node);
  }
  getMainBtn(id: GuideBtnEnums) {
    return this.buttons.get(id);
  }

  /** begins the first guide whose conditions hold, and the stories on the way to it */
  checkGuide() {
    if (this.current || !SwitchManager.isGuide || plots().plotOpen || isAnyDue()) return;
    this.ahead ??= ConfigManager.getConfig('GuideConfig')!.filter(({ id }) => id > 0);
    this.current = this.ahead.find(({ openCon }) => this.canOpen(openCon));
    this.step = 0;
  }
  canOpen(openCon: string) {
    return !!openCon && conditionsOf(openCon).every(([type, value]) => this.holds(type, value));
  }
  private holds(type: Condition, value: number) {
    const { taskId, taskStatus, needNum } = tasks().mianTask;
    if (type === Condition.Task)
      return taskId === value && taskStatus === TaskStatus.Ongoing && needNum !== '0';
    if (type === Condition.Plot && value && !this.told.has(value)) {
      this.told.add(value);
      plots().setPlotData(value);
    }
    return false;
  }
  /** the main line has gone on without the guide */
  private taskUp() {
    const { taskId, taskStatus } = tasks().mianTask,
      isPast = ([type, value]: [Condition, number]) => type === Condition.Task && taskId > value;
    if (this.current && taskStatus === TaskStatus.Ongoing && conditionsOf(this.current.openCon).some(isPast))
      this.overGuide();
  }

  /** Shows a step: it points at a part of an open screen, by the names of both, and waits until that is there. */
  openUivew([screen, part]: [screen: ScreenName, part: string], row: GuideStepConfig) {
    this.stopWaiting();
    this.sought = { screen, part, row };
    timers.schedule(this.starGuide, LOOK);
    timers.once(this.giveUp, PATIENCE);
    this.starGuide();
  }
  starGuide = () => {
    if (!this.sought) return;
    const { screen, part, row } = this.sought,
      view = uiManager.getUI(UIID[screen]),
      found = part === WHOLE_SCREEN ? view : (view as Record<string, unknown> | undefined)?.[part],
      target = found instanceof Component ? found.node : found;
    if (!(target instanceof Node)) return;
    this.stopWaiting();
    uiManager.open(UIID.UIGuide, { target, row, screen } satisfies GuideStep);
    void onLoadPrefab(UIID[screen]);
  };
  private giveUp = () => {
    console.warn('找不到目标Sp', this.current?.desc, this.step);
    this.stopWaiting();
    this.overGuide();
  };
  private stopWaiting() {
    this.sought = undefined;
    for (const timer of [this.starGuide, this.giveUp]) timers.unschedule(timer);
  }
  /** the player has done what a step shows */
  overStep() {
    const { current } = this;
    if (!current?.operate_ids) return;
    const steps = current.operate_ids.split(',').map(Number),
      row = ConfigHelper.getGuideStepConfig(steps[this.step]!);
    this.hasWaited = !this.hasWaited && !!row?.plot && campaign().watchPlot === 1;
    if (this.hasWaited) return;
    if (row && row.id === current.cpId) this.finishGuide(current.id);
    if (++this.step >= steps.length) this.overGuide();
    else this.stopWaiting();
  }

  /** its steps are done or skipped, its task has been claimed, or the main line has gone on */
  overGuide() {
    const { current } = this;
    if (!current) return;
    this.ahead = this.ahead!.filter(({ id }) => id !== current.id);
    this.current = undefined;
    this.stopWaiting();
    this.finishGuide(current.id);
    this.checkGuide();
  }
}
/** '1|1101#2|11': the types of conditions with their values */
const conditionsOf = (openCon: string) =>
  openCon.split('#').map(entry => entry.split('|').map(Number) as [Condition, number]);

export const guides = modelOf(GuideModel);
