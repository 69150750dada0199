/*
 * Shows the road with all running carts and the player's own escort state. Every cause for new
 * data leads to the same `ask`: a server message, the end of the own countdown, or the column
 * having passed. Its answer goes into the dart model first, and the labels, the button and the
 * column are then drawn from that model. Two events from other windows reach in here: one redraws
 * the counters, the other halts or releases the carts.
 */
import { Button, Countdown, Label, Node, ref, tween, type Tween } from '@engine';
import { Face } from '@kit';
import { dart } from '../../data/dart/DartModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { type PvpGetPvpDefendPlaceListOkPro, PvpReceivePvpDefendPlaceOkPro } from '../../proto/pvp';
import { TipsMgr } from '../../screens/TipsMgr';
import { opens, uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { formatSecond } from '../../utils/durations';
import { DartCarRun } from './DartCarRun';
import { quickFinish } from './quickFinish';
import { showLeft } from './showLeft';

/** The highway: the carts of all lords pass by, and the player sends his own. */
export class DartView extends UIView {
  rules = RuleExplain.DartExplain;
  private escort = ref(Label);
  private intercept = ref(Label);
  private time = ref(Countdown);
  private startBtn = ref(Button);
  private kckNode = ref(Node);
  private drtCarNode = ref(DartCarRun);
  /** while the own cart is on its way */
  private pulse?: Tween;

  init() {
    this.taps({
      startBtn: () => this.onOpenGrainTruck(),
      quick: quickFinish,
      log: opens(UIID.UIDartLogView),
      shop: opens(UIID.UIEscortShopView),
    });
    this.time.format = formatSecond;
    // One handler serves both: an arrived cart and a finished column each call for a fresh list.
    this.time.onEnd = this.drtCarNode.onPassed = () => this.ask();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.UPDATE_DART_DATA, this.respFrequency, this);
    EventMgr.addEventListener(GameEvent.STOP_DART_ANIM, this.stopAll, this);
    receive(PvpReceivePvpDefendPlaceOkPro, this.ask, this);
  }
  ask() {
    this.veilUntil(
      dart().onGetPvpDefendPlaceList()?.answered(this.getPvpDefendPlaceList, this),
      this.startBtn,
    );
  }

  private getPvpDefendPlaceList(list: PvpGetPvpDefendPlaceListOkPro) {
    // The model has to take in the answer first, as everything below reads from it and not from
    // `list`.
    dart().onPvpDefendPlaceListOk(list);
    const { endTime } = dart();
    // The end time is in seconds, the countdown takes milliseconds. An `endTime` of 0 means that
    // no own cart is on its way.
    this.time.until = 1000 * endTime;
    this.kckNode.active = endTime > 0;
    this.respFrequency();
    this.drtCarNode.setdata();
  }
  private respFrequency() {
    const { defendMaxNum, defendNum, robMaxNum, robNum, endTime } = dart();
    showLeft(this.escort, defendMaxNum, defendNum);
    showLeft(this.intercept, robMaxNum, robNum);
    this.startBtn.node.get(Face)!.value = endTime ? '护送中...' : '开始护送';
    // This runs on every answer and event, so the old pulse must end before a new one starts, or
    // several would drive the same scale. The reset to 1 is needed because the stop can fall in
    // mid-pulse.
    this.pulse?.stop();
    this.startBtn.node.scale = 1;
    this.pulse = endTime
      ? tween(this.startBtn.node)
          .to(0.6, { scale: 1.05 }, 'sineInOut')
          .to(0.6, { scale: 1 }, 'sineInOut')
          .forever()
      : undefined;
  }
  private stopAll(_event: string, isStop: boolean) {
    this.drtCarNode.stopCar(isStop);
  }

  private onOpenGrainTruck() {
    const { defendNum, defendMaxNum, ownCart } = dart();
    // The running countdown decides, not the stored end time: while it has time left the button
    // shows the own cart, otherwise it starts a new one if an escort is left today.
    if (this.time.value) uiManager.open(UIID.UIStopCarView, ownCart);
    else if (defendNum < defendMaxNum) uiManager.open(UIID.UIGrainTruckView);
    else TipsMgr.showTips('今日护送次数已用完，请明日再来');
  }
}
