import { storage, Toggle, ref } from '@engine';
import { guides } from '../../data/guide/GuideModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { canMarchFar } from '../../data/mainChallenge/march';
import { player } from '../../data/player/PlayerInfoModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Checkbox, GuideBtnEnums, Phrase } from '../../names/enums';
import { receive } from '../../network/talk';
import { PlayerUseItemOkPro } from '../../proto/player';
import type { PointsDirectPointsOkPro } from '../../proto/points';
import { ResKeeper } from '../../res/ResKeeper';
import { offerVip } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';

/** what PointsSetAutoChallengePro switches */
const AUTO = 1,
  KEPT = 'isQuick',
  /** seconds until the next go, in haste and usually */
  PAUSE = { hasty: 0.3, usual: 0.5 },
  FAST = 10;

/** The two switches that take the tapping out of the march: one goes on step by step, one as far as possible at once. */
export class AutoMarch extends ResKeeper {
  private tgAuto = ref(Toggle);
  private tgQuick = ref(Toggle);
  /** the next go is due */
  onGo = () => {};
  /** so many steps were made at once */
  onRace = (_steps: number, _prestige: number) => {};
  /** how much faster than usual everything goes */
  speed = 1;
  /** steps that could be made at once */
  private toMaxCount = 0;
  /** the present challenge is a siege that waits for its attack */
  isSiegeReady = false;

  onLoad() {
    guides().rgMainBtn(GuideBtnEnums.autoMarch, this.tgAuto);
    this.tgAuto.onChange = isOn => this.onTgAuto(isOn);
    this.tgQuick.onChange = isOn => this.onTgQuick(isOn);
    EventMgr.addEventListener(GameEvent.CHALLENGE_AUTO_GOTO, this.check, this);
    receive(PlayerUseItemOkPro, this.ask, this);
  }
  /** whether a go makes many steps */
  get isFar() {
    return this.tgQuick.node.active && this.tgQuick.checked;
  }
  set canTap(isOn: boolean) {
    this.tgQuick.enabled = isOn;
  }

  /** Who may march far has no need of single steps, unless he still makes them. */
  refresh() {
    const isFar = canMarchFar();
    this.tgAuto.node.active = !isFar || campaign().isAuto;
    this.tgQuick.node.active = !this.isSiegeReady;
    this.tgQuick.checked = isFar && storage.get(KEPT) === 'true';
  }
  /** the player wants it, and may */
  get isHasty() {
    return campaign().doubleFunc && player().isOn(Checkbox.isflyGo);
  }
  /** goes on if the march does so by itself */
  check() {
    const { isAuto } = campaign();
    this.tgAuto.checked = isAuto;
    if (isAuto) this.once(this.go, this.isHasty ? PAUSE.hasty : PAUSE.usual);
  }
  private go() {
    this.onGo();
  }
  /** nothing goes on by itself any more */
  stop() {
    this.tgAuto.checked = false;
    this.rest();
    campaign().setAutoChallenge(AUTO, false);
  }
  /** until the march is shown again */
  rest() {
    this.unschedule(this.go);
  }

  private onTgAuto(isOn: boolean) {
    if (campaign().challengeId >= 0) return campaign().setAutoChallenge(AUTO, isOn);
    offerVip(phrase(Phrase.AutoMarchLocked));
    this.tgAuto.checked = false;
    this.setQuick(false);
  }

  /** his funds may have grown since it was asked how far they reach */
  private onTgQuick(isOn: boolean) {
    if (!canMarchFar()) TipsMgr.showTips(phrase(Phrase.FarMarchLocked));
    this.setQuick(isOn && canMarchFar());
    this.checkSpeed();
    if (!this.tgQuick.checked || this.toMaxCount > 0) return;
    campaign()
      .quickMove(false)
      ?.answered(reach => {
        if (reach.moveNum <= 0) TipsMgr.showTips(campaign().isFull ? '事件已满' : '货币不足');
        this.onReach(reach);
        this.checkSpeed();
      }, this);
  }
  private setQuick(isOn: boolean) {
    this.tgQuick.checked = isOn;
    storage.set(KEPT, `${isOn}`);
  }
  checkSpeed() {
    this.speed = this.tgQuick.checked ? FAST : 1;
  }
  /** how far he could march at once */
  ask() {
    campaign().quickMove(false)?.answered(this.onReach, this);
  }
  race() {
    campaign()
      .quickMove()
      ?.answered(({ moveNum, prestigeNum }) => this.onRace(moveNum, prestigeNum), this);
  }
  private onReach({ moveNum }: PointsDirectPointsOkPro) {
    this.toMaxCount = moveNum;
    // the kept adventures are settled at once, an empty purse is not
    if (moveNum <= 0 && !this.isSiegeReady && !campaign().isFull) this.setQuick(false);
  }
}
