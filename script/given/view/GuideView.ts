import { Button, Node, ref, tween, type ScrollView } from '@engine';
import { guides } from '../../data/guide/GuideModel';
import { EventMgr } from '../../events/EventMgr';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { Spotlight } from '../../view/guide/Spotlight';
import { scrollViewAround } from '../../view/guide/targets';
import { GameEvent } from '../EventConst';
import { guideSteps, WHOLE_SCREEN, type GuideStep } from '../guide';

/** `clickType` of a plain step that ends as soon as the finger comes down */
const PRESS = 2,
  /** seconds until a guide can be skipped, and between two looks after what it shows */
  SKIP_AFTER = 1.5,
  LOOK = 0.5;

/** Shows one step of a guide of the tables, until the player has tapped what it points at. */
export class GuideView extends UIView {
  private spotlight = ref(Spotlight);
  private btn_bg = ref(Node);
  private btn_skip = ref(Button);
  private wave = ref(Node);
  private step?: GuideStep;
  private button?: Button | null;
  private list?: ScrollView;

  init() {
    this.btn_skip.node.active = false;
    this.btn_skip.onTap = () => this.skinGuide();
  }
  /** it is no screen of which the game hears, and neither is its end */
  onOpen(_below: UIID | 0, step: GuideStep) {
    this.step = step;
    if (!this.isThere) return this.guideClickHandler();
    const { target, row } = step;
    if (row.complete_param.split('|')[1] === WHOLE_SCREEN) {
      this.spotlight.node.active = false;
      target.on(row.clickType === PRESS ? 'down' : 'up', this.guideClickHandler, this);
      return;
    }
    this.upPos();
    this.scroll();
    this.hook();
    this.watch();
    this.schedule(this.watch, LOOK);
    this.once(() => (this.btn_skip.node.active = true), SKIP_AFTER);
    this.btn_bg.on('down', this.showTarget, this);
    EventMgr.addEventListener(GameEvent.GUIDE_POS_UPDATA, this.upPos, this);
    EventMgr.raiseEvent(GameEvent.HIDE_HAND);
  }
  onClose() {
    if (this.button) this.button.taps = this.button.taps.filter(tap => tap !== this.guideClickHandler);
    if (this.list) this.list.lockX = this.list.lockY = false;
  }

  upPos() {
    const { target, row } = this.step!;
    this.spotlight.tipAt = pointOf(row.tipXY);
    this.spotlight.point(target, row.tip_param, pointOf(row.guideXY));
  }
  /** to the place in its list that the step names; there it stays */
  private scroll() {
    const { target, row } = this.step!,
      list = row.scoll ? scrollViewAround(target) : undefined;
    if (!list) return;
    const [x, y = 1] = row.scoll.split('|').map(Number),
      { largest } = list;
    list.scrollTo({ x: largest.x * x!, y: largest.y * y });
    list.lockX = list.lockY = true;
    this.list = list;
  }
  /** the step ends before the button does its own work, which may open the next screen */
  private hook() {
    const { target } = this.step!;
    this.button = target.get(Button) ?? target.below(Button);
    if (this.button) this.button.taps.unshift(this.guideClickHandler);
    else target.on('down', this.guideClickHandler, this);
  }
  private get isThere() {
    const { target, screen } = this.step!;
    return !!target?.parent && target.valid && !!uiManager.getUI(UIID[screen]);
  }
  private watch() {
    this.node.opacity = uiManager.isHeld ? 0 : 255;
    if (!this.isThere) this.guideClickHandler();
  }
  /** for whoever taps beside it */
  private showTarget() {
    const { left, right, bottom, top } = this.step!.target.boxIn(this.node);
    Object.assign(this.wave, { x: (left + right) / 2, y: (bottom + top) / 2, scale: 1, active: true });
    tween(this.wave)
      .to(1, { scale: 2 })
      .call(() => (this.wave.active = false))
      .start();
  }

  guideClickHandler = () => {
    guideSteps.overStep();
    this.leave();
  };
  skinGuide() {
    guides().overGuide();
    this.leave();
  }
}

function pointOf(text: string) {
  if (!text) return;
  const [x, y] = text.split('|').map(Number);
  return { x: x!, y: y! };
}
