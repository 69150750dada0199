import { Component, Node, timers } from '@engine';
import { ConfigManager } from '../../common/ConfigManager';
import { EventMgr } from '../../common/EventMgr';
import { modelOf } from '../../common/ModelMgr';
import { SwitchManager } from '../../common/SwitchManager';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { GuideConfig, GuideStepConfig } from '../../config/rows';
import { ModelEnum } from '../../misc/ConfigModel';
import { TaskStatus, type GuideBtnEnums } from '../../misc/enums';
import { GameEvent } from '../../misc/EventConst';
import { UIID } from '../../misc/UIID';
import { receive, send } from '../../network/talk';
import { PlayerRecordPlayerGuideOkPro, PlayerRecordPlayerGuidePro } from '../../proto/player';
import { uiManager } from '../../ui/UIManager';
import { campaign } from '../mainChallenge/MainChallengeModel';
import { plots } from '../plot/PlotModel';
import { tasks } from '../task/TaskModel';

enum Condition {
  /** the main line is at this task */
  Task = 1,
  /** never holds: it begins a story */
  Plot,
}
/** seconds for which a step waits for what it points at, and between two looks */
const PATIENCE = 5,
  LOOK = 0.1;

/** Guides of the tables: what they do in play is to begin stories while a task is under way. They may also have steps
 *  that point at parts of screens. Keeps the buttons at which guides can point. */
export class GuideModel {
  /** the guides that have not ended in this run */
  private ahead?: GuideConfig[];
  private current?: GuideConfig;
  /** place of the present step */
  private step = 0;
  private stopWaiting = () => {};
  /** a step waits once for the story before a march */
  private hasWaited = false;
  private told = new Set<number>();
  private buttons = new Map<GuideBtnEnums, Node>();

  constructor() {
    EventMgr.addEventListener(GameEvent.GUIDE_CHECK, this.checkGuide, this);
    EventMgr.addEventListener(GameEvent.GUIDE_PLOT_OVER, this.overGuide, this);
    EventMgr.addEventListener(GameEvent.TASK_UP, this.taskUp, this);
    receive(PlayerRecordPlayerGuideOkPro, this.checkGuide, this);
  }

  /** asks whether a guide may begin */
  getGuideEnd() {
    this.finishGuide(0);
  }
  private finishGuide(guideId: number) {
    send(PlayerRecordPlayerGuidePro, { guideId });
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
    if (this.current || !SwitchManager.isGuide || plots().plotOpen) return;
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

  /** Shows a step, once what it points at is there: a part of an open screen, by the names of both. */
  openUivew([screen, part]: [screen: string, part: string], row: GuideStepConfig) {
    this.stopWaiting();
    const look = () => {
      const view = uiManager.getUI(UIID[screen as keyof typeof UIID]) as Record<string, unknown> | undefined,
        found = view?.[part],
        target = found instanceof Component ? found.node : found;
      if (!target) return;
      this.stopWaiting();
      uiManager.open(UIID.UIGuide, { target, row, screen });
    };
    const giveUp = () => {
      console.warn('找不到目标Sp', this.current?.desc, this.step);
      this.overGuide();
    };
    timers.schedule(look, LOOK);
    timers.once(giveUp, PATIENCE);
    this.stopWaiting = () => [look, giveUp].forEach(timer => timers.unschedule(timer));
  }
  /** the player has done what a step shows */
  overStep() {
    if (!this.current?.operate_ids) return;
    const steps = this.current.operate_ids.split(',').map(Number),
      row = ConfigHelper.getGuideStepConfig(steps[this.step]!);
    this.hasWaited = !this.hasWaited && !!row?.plot && campaign().watchPlot === 1;
    if (this.hasWaited) return;
    if (row && row.id === this.current.cpId) this.finishGuide(this.current.id);
    if (++this.step >= steps.length) this.overGuide();
  }
  overGuide() {
    const { current } = this;
    this.stopWaiting();
    if (!current) return;
    this.ahead = this.ahead!.filter(({ id }) => id !== current.id);
    this.current = undefined;
    this.finishGuide(current.id);
    this.checkGuide();
  }
}
/** '1|1101#2|11': the types of conditions with their values */
const conditionsOf = (openCon: string) =>
  openCon.split('#').map(entry => entry.split('|').map(Number) as [Condition, number]);

export const guides = modelOf(ModelEnum.GuideModel, GuideModel);
