import { Button, Label, Node, ref, Skeleton, tween } from '@engine';
import { Face } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointChallengeConfig, PointsConfig } from '../../config/rows';
import { battle } from '../../data/battle/BattleModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { guides } from '../../data/guide/GuideModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { isSiege, isThere, shareOf, stepCost } from '../../data/mainChallenge/march';
import { player } from '../../data/player/PlayerInfoModel';
import { playCoinFlyAnim, playItemFlyAnim } from '../../effect/Coin_fly_to_wallet';
import { coinTargetOf } from '../../effect/CoinTarget';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { CCYID, GuideBtnEnums, MarchResult, PointChallengeType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { PointsBeginPointsOkPro } from '../../proto/points';
import { G_Audio } from '../../res/G_Audio';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIHallBase } from '../../screens/UIHallBase';
import { uiManager } from '../../screens/UIManager';
import { swallow } from '../../screens/UIView';
import { rewardArmyItem } from '../rewardarmy/item/rewardArmyItem';
import { AutoMarch } from './AutoMarch';
import { CityGate } from './CityGate';
import { Landscape } from './Landscape';
import { Marchers } from './Marchers';
import { MarchProgress } from './MarchProgress';
import { MarchReport } from './MarchReport';
import { Roadside } from './Roadside';

/** where the column stands, from the middle of the road, and how far a step brings it */
const START = -30,
  STEP = 230,
  /** beside whoever has been reached */
  ARM = 150,
  /** seconds until the march goes on by itself */
  BREATH = 0.5,
  /** seconds of a step, of the run through the gate, and of a march to the next siege */
  MOVE_TIME = 0.5,
  INTO_TOWN_SPEED = 2.5,
  QUICK_TIME = 3,
  /** pixels a second that the land passes by on such a march */
  RACE = 6000,
  /** seconds in which a second tap counts as the same */
  LOCK = 0.4,
  /** and for which the hand points at the events, and the army's esteem is seen */
  HINT = 3,
  /** until the column stands at its place again when no fight begins */
  PATIENCE = 1,
  ESTEEM_TIME = 1.2;

/** no fight begins, and nobody is met, while the player looks at something else */
const isWatched = () => uiManager.checkTopUI(UIID.UIHall, [UIID.UIGuide, UIID.UIGuideFrame]);

/** The campaign's march: step by step to what waits on the way, and through the gate of the city at its end. */
export class ChallengeInstance extends UIHallBase {
  private land = ref(Landscape);
  gate = ref(CityGate);
  private marchers = ref(Marchers);
  private roadside = ref(Roadside);
  private fireball = ref(Skeleton);
  private progress = ref(MarchProgress);
  private panel = ref(MarchReport);
  private auto = ref(AutoMarch);
  private warning = ref(Node);
  private goBtn = ref(Button);
  /** elsewhere: nobody marches on into a fight by mistake. A sign takes the place of the march */
  private siegeBtn = ref(Button);
  private atGate = ref(Node);
  private backBtn = ref(Button);
  private events = ref(Node);
  private eventBtn = ref(Button);
  private eventNum = ref(Label);
  private hint = ref(Node);
  private esteem = ref(rewardArmyItem);
  /** the city to which the way leads */
  private point?: PointsConfig;
  private isLocked = false;
  /** what the last step brought */
  private spoils = 0;

  onLoad() {
    // the map lies beneath
    this.node.on('swallow', swallow);
    this.goBtn.onTap = this.siegeBtn.onTap = () => this.onBtnGo();
    this.backBtn.onTap = () => this.close();
    this.eventBtn.onTap = () => this.onCilckEvent();
    this.auto.onGo = () => this.goByItself();
    this.auto.onRace = (steps, prestige) => this.race(steps, prestige);
    EventMgr.addEventListener(GameEvent.CHAPTER_INFO_UPDATE, this.updateInfo, this);
    EventMgr.addEventListener(GameEvent.PRESTIGE_ANIM, this.prestigeAnim, this);
    receive(PointsBeginPointsOkPro, this.onPayBack, this);
  }
  /** after the last one there is nowhere to march to */
  private get challenge(): PointChallengeConfig {
    const { nextChallenge, challengeId } = campaign();
    return nextChallenge ?? ConfigHelper.getPointChallengeConfig(challengeId)!;
  }

  onOpen() {
    this.isLocked = false;
    this.marchers.team = disciples().discipleUpList.flatMap(({ config }) => config?.id ?? []);
    this.stand();
    this.updateInfo();
    this.auto.ask();
    this.once(this.resume, BREATH);
    G_Audio.audio.playMusic('main/battle/outbgm_7');
    // no gap between the march and a fight
    void battle().prepare();
    EventMgr.raiseEvent(GameEvent.TASK_UP);
  }
  /** Who was refused, or has lost an answer with the line, goes on from where he really stands. */
  ask() {
    campaign().requestChapterInfo()?.answered(this.lookAround, this);
  }
  private lookAround() {
    if (this.goBtn.enabled) this.arrive();
  }
  private resume() {
    this.auto.check();
    this.auto.checkSpeed();
  }
  close() {
    this.hiden();
  }
  hiden() {
    this.unschedule();
    this.auto.rest();
    campaign().requestChapterInfo();
    G_Audio.audio.playMusic('main/bgm/sect');
    this.node.active = false;
  }

  private updateInfo() {
    const { challenge } = this,
      isSiegeReady = isSiege(challenge) && isThere(challenge),
      events = campaign().eventIds.length;
    this.showPoint(ConfigHelper.getPointsConfig(challenge.point_id)!);
    this.progress.show(challenge);
    this.panel.show(challenge);
    if (isSiegeReady && !this.gate.shown) this.warn();
    this.gate.shown = this.auto.isSiegeReady = isSiegeReady;
    this.auto.refresh();
    this.goBtn.node.active = !isSiegeReady;
    this.siegeBtn.node.active = this.atGate.active = isSiegeReady;
    guides().rgMainBtn(GuideBtnEnums.march, isSiegeReady ? this.siegeBtn : this.goBtn);
    this.goBtn.node.get(Face)!.value = isThere(challenge) ? '探查' : '行军';
    this.events.active = events > 0;
    this.eventNum.text = `${events}`;
  }
  private showPoint(point: PointsConfig) {
    if (point === this.point) return;
    this.point = point;
    this.land.scene = point.scene;
    this.gate.point = point;
  }
  private warn() {
    const pace = this.auto.isHasty ? 0.5 : 1;
    this.warning.stop();
    tween(this.warning)
      .set({ opacity: 255 })
      .to(0.5 * pace, { opacity: 125 })
      .to(0.5 * pace, { opacity: 255 })
      .wait(pace)
      .to(0.2 * pace, { opacity: 0 })
      .start();
  }
  /** the column waits for the order to go on */
  private stand() {
    this.marchers.node.stop();
    this.marchers.node.x = START;
    this.marchers.pose = 'idle';
    this.fireball.node.active = false;
    this.hideEsteem();
    this.hideHint();
    this.gate.restore();
    this.showRoadside();
    this.controls = true;
  }
  private showRoadside() {
    this.roadside.show(this.challenge, START + STEP, START + ARM);
  }
  private set controls(isOn: boolean) {
    this.goBtn.enabled = this.siegeBtn.enabled = this.auto.canTap = isOn;
  }

  private goByItself() {
    if (isWatched()) this.onBtnGo();
    else this.auto.check();
  }
  onBtnGo() {
    const { challenge } = this;
    if (!this.gate.shown && this.isFull()) return;
    if (this.marchers.pose !== 'idle') return;
    if (this.auto.isFar) return this.auto.race();
    if (this.isLocked) return;
    this.isLocked = true;
    this.once(this.unlock, LOCK);
    if (!hasGood(CCYID.DIAMONDS, stepCost(challenge))) return this.auto.stop();
    if (!isThere(challenge)) this.begin(true);
    else if (isSiege(challenge)) this.intoTown();
    else this.meet();
  }
  /** a step, or what it led to; what the server refuses isn't tried again by itself */
  private begin(isStep: boolean, id = 0, type = PointChallengeType.Zero) {
    campaign()
      .beginChallenge(campaign().isAuto, isStep, id, type)
      ?.failed(cause => {
        if (cause !== undefined && campaign().isAuto) this.auto.stop();
      }, this);
  }
  private unlock() {
    this.isLocked = false;
  }
  private isFull() {
    const { isFull } = campaign();
    if (isFull) TipsMgr.showTips('事件已满');
    if (isFull && campaign().isAuto) this.auto.stop();
    return isFull;
  }

  private onPayBack(reply: PointsBeginPointsOkPro) {
    const { challenge } = this,
      { moveNum, eventIds, eventTimes, result, nextChallengeId, itemId, prestigeNum, fightScene } = reply;
    Object.assign(campaign(), { moveNum, eventIds, eventTimes });
    player().prestigeNum = prestigeNum;
    this.spoils = itemId[0] ?? 0;
    const isFight = fightScene > 0;
    if (isFight) this.fight(reply, challenge);
    if (result === MarchResult.Cleared) campaign().challengeId = nextChallengeId;
    if (result === MarchResult.Stop) this.auto.stop();
    if (isFight || !this.node.shown) return;
    if (result === MarchResult.OnTheWay && moveNum > 0) this.walk();
    else this.arrive();
    this.updateInfo();
  }
  /** the fight is shown in place of the march */
  private fight(reply: PointsBeginPointsOkPro, { point_id }: PointChallengeConfig) {
    const { chapter_id } = ConfigHelper.getPointsConfig(point_id)!;
    battle().goBattle(reply, {
      bgName: ConfigHelper.getChapterConfig(chapter_id)!.banner,
      onShown: () => this.close(),
    });
  }

  private walk() {
    if (this.marchers.pose !== 'idle') return;
    const { challenge, land } = this,
      seconds = MOVE_TIME / this.auto.speed;
    this.controls = false;
    this.marchers.pose = 'run';
    if (isSiege(challenge) && isThere(challenge)) this.gate.approach(STEP, seconds);
    tween<Landscape>(land)
      .to(seconds, { way: land.way + STEP * land.near }, 'linear')
      .start();
    tween(this.roadside.node).by(seconds, { x: -STEP }, 'linear').start();
    this.once(this.movingOver, seconds + 0.01);
  }
  private movingOver() {
    this.marchers.pose = 'idle';
    const hasGoods = this.roadside.open();
    if (hasGoods && this.spoils && !isThere(this.challenge)) this.yieldAnim(this.spoils);
    this.once(this.goOn, 0.1);
  }
  private goOn() {
    const { challenge } = this;
    this.showRoadside();
    this.controls = true;
    this.auto.check();
    if (isThere(challenge) && !isSiege(challenge) && isWatched()) this.meet();
  }
  /** what the step brought flies into the purse */
  private yieldAnim(good: number) {
    const target = coinTargetOf(good),
      icon = ConfigHelper.getShopItemConfig(good)!.icon;
    if (target) playCoinFlyAnim(20, icon, this.marchers.node, target, 65);
  }

  /** A chest, a choice or an errand: on the automatic march it is kept for later. */
  private meet() {
    const { id } = this.challenge;
    if (this.isFull()) {
      this.hint.active = true;
      this.once(this.hideHint, HINT);
    } else if (campaign().isAuto) this.begin(false, id);
    else uiManager.open(UIID.UIChallengeAdventure, { challengeId: id, isManual: false });
  }
  private hideHint() {
    this.hint.active = false;
  }

  /** Fire on the gate; then all run through it, and the fight begins behind the walls. */
  private intoTown() {
    const { fireball, marchers } = this;
    this.controls = false;
    marchers.pose = 'attack';
    fireball.node.active = true;
    fireball.node.x = this.gate.x;
    fireball.onComplete = () => this.storm();
    this.setCommonSkeleton('ef_fireball', fireball, false, 'play');
  }
  private storm() {
    const { marchers, gate, fireball } = this;
    fireball.node.active = false;
    gate.burn();
    marchers.pose = 'run';
    tween(marchers.node)
      .to(INTO_TOWN_SPEED / this.auto.speed, { x: gate.x - 10 }, 'linear')
      .call(() => {
        marchers.pose = 'idle';
        const { id, type } = this.challenge;
        if (isWatched()) return this.begin(false, id, type);
        this.stand();
        this.auto.check();
      })
      .wait(PATIENCE)
      .call(() => this.stand())
      .start();
  }

  /** Many steps at once: the land flies by. */
  private race(steps: number, prestige: number) {
    const { land } = this;
    player().prestigeNum = prestige;
    if (!this.node.shown) return;
    this.controls = false;
    this.marchers.pose = 'run';
    this.roadside.open();
    this.progress.advance(shareOf(this.challenge, steps), QUICK_TIME);
    tween<Landscape>(land)
      .to(QUICK_TIME, { way: land.way + RACE * QUICK_TIME }, 'linear')
      .start();
    if (steps) this.schedule(this.gainInsight, QUICK_TIME / steps, steps);
    else if (campaign().isAuto) this.auto.stop();
    this.once(this.endRace, QUICK_TIME + 0.01);
  }
  private gainInsight() {
    this.yieldAnim(CCYID.XIUWEI);
  }
  private endRace() {
    this.unschedule(this.gainInsight);
    this.stand();
    // how far it was is told only now
    campaign().requestChapterInfo()?.answered(this.arrive, this);
    this.auto.ask();
  }
  private arrive() {
    this.showRoadside();
    this.auto.check();
  }

  /** an adventure has won the army's esteem */
  private prestigeAnim() {
    const { esteem, marchers } = this,
      { icon } = ConfigHelper.getShopItemConfig(CCYID.Prestige)!;
    esteem.node.active = true;
    esteem.isClick = false;
    playItemFlyAnim(AppConst.iconItemPath + icon, marchers.node, esteem.node, ESTEEM_TIME);
    this.once(this.hideEsteem, ESTEEM_TIME);
  }
  private hideEsteem() {
    this.esteem.node.active = false;
  }

  private onCilckEvent() {
    if (campaign().eventIds.length) uiManager.open(UIID.UIChallengeEventView);
    else TipsMgr.showTips('没有事件可处理');
  }
}
