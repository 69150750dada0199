import { Component, Node, timers } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import type { GuideConfig, GuideStepConfig } from '../config/rows';
import { GuideModel, guides } from '../data/guide/GuideModel';
import { campaign } from '../data/mainChallenge/MainChallengeModel';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';
import { onLoadPrefab } from './preload';
import { promise } from './promise';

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

/** Shows the steps of a guide of the tables, each when it is asked for. */
class GuideSteps {
  private guide?: GuideConfig;
  /** place of its present step */
  private place = 0;
  /** the step that is to be shown as soon as there is something to point at */
  private sought?: { screen: ScreenName; part: string; row: GuideStepConfig };
  /** the present step has let the story before a march pass */
  private hasWaited = false;

  /** Shows a step: it points at a part of an open screen, by the names of both, and waits until that is there. */
  openUivew([screen, part]: [screen: ScreenName, part: string], row: GuideStepConfig) {
    this.stopWaiting();
    this.follow();
    this.sought = { screen, part, row };
    timers.schedule(this.look, LOOK);
    timers.once(this.giveUp, PATIENCE);
    this.look();
  }
  private look = () => {
    if (!this.sought) return;
    if (this.guide !== guides().current) return this.stopWaiting();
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
    console.warn('找不到目标Sp', this.guide?.desc, this.place);
    this.stopWaiting();
    guides().overGuide();
  };
  private stopWaiting() {
    this.sought = undefined;
    for (const timer of [this.look, this.giveUp]) timers.unschedule(timer);
  }
  /** another guide begins with its first step */
  private follow() {
    const { current } = guides();
    if (this.guide !== current) this.place = 0;
    return (this.guide = current);
  }
  /** the player has done what a step shows */
  overStep() {
    const guide = this.follow();
    if (!guide?.operate_ids) return;
    const steps = guide.operate_ids.split(',').map(Number),
      row = ConfigHelper.getGuideStepConfig(steps[this.place]!);
    this.hasWaited = !this.hasWaited && !!row?.plot && campaign().watchPlot === 1;
    if (this.hasWaited) return;
    if (row && row.id === guide.cpId) guides().finishGuide(guide.id);
    if (++this.place >= steps.length) guides().overGuide();
    else this.stopWaiting();
  }
}
export const guideSteps = new GuideSteps();

promise(GuideModel, {
  openUivew: guideSteps.openUivew.bind(guideSteps),
  overStep: guideSteps.overStep.bind(guideSteps),
  /** each step looks by itself for what it points at */
  starGuide() {},
});
