/*
 * Asks for the campaign's data, spreads it over the map, the boxes and the panel of the next
 * point, and starts the march. `open` resets the view and asks; the data events registered in
 * `init` lead to `updateInfo`, which redraws from the models. A tap runs `onBtnPoints`, which
 * either raises the march's event at once or first starts a story, whose end comes back as
 * PLOT_FINISH. `isTelling` joins the two halves of that second path. After a victory `goOn` enters
 * the same path without a tap.
 */
import { Button, Label, Node, ref, Skeleton, Sprite } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { PointChallengeConfig, PointsConfig } from '../../config/rows';
import { basilika } from '../../data/building/BasilikaModel';
import { disciples } from '../../data/disciple/DiscipleModel';
import { guides } from '../../data/guide/GuideModel';
import { home } from '../../data/home/HomeModel';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { plots } from '../../data/plot/PlotModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { Feature, GuideBtnEnums, HallUIID, Phrase, redDotType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { TaskGetAffairTaskInfoOkPro } from '../../proto/task';
import { hall } from '../../screens/hall';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIHallBase } from '../../screens/UIHallBase';
import { uiManager } from '../../screens/UIManager';
import { addRedDot } from '../../ui/redPoints';
import { currencyConvert } from '../../utils/format';
import { ChapterBoxes } from './ChapterBoxes';
import { WorldMap } from './WorldMap';

/** seconds during which a second tap counts as the same, and from a victory to the next march */
const LOCK = 0.3,
  ONWARD = 0.5;

/** The hall's campaign tab: the land with its cities, the boxes of its chapters, and the way to the march. */
export class MainChallenge extends UIHallBase {
  private map = ref(WorldMap);
  private boxes = ref(ChapterBoxes);
  private btn_youli = ref(Button);
  private campaign = ref(Skeleton);
  private btn_swxc = ref(Button);
  private btn_rank = ref(Button);
  private btn_ybwl = ref(Button);
  private target = ref(Node);
  private holder = ref(Sprite);
  private targetName = ref(Label);
  private strengths = ref(Label);
  /**
   * True for `LOCK` seconds after a tap that passed the line-up check; further taps are dropped
   * meanwhile.
   */
  private closeDou = false;
  /** a story is being told ahead of the march */
  private isTelling = false;

  init() {
    EventMgr.addEventListener(GameEvent.CHAPTER_INFO_UPDATE, this.updateInfo, this);
    EventMgr.addEventListener(GameEvent.BUILDING_INFO_UPDATE, this.updateInfo, this);
    EventMgr.addEventListener(GameEvent.ACTIVITY_SHOW_UPDATE, this.showActivities, this);
    EventMgr.addEventListener(GameEvent.THENEXT_LEVEL, this.goOn, this);
    EventMgr.addEventListener(GameEvent.PLOT_FINISH, this.onTold, this);
    receive(TaskGetAffairTaskInfoOkPro, ({ outAffairIds }) => this.onGetAffairTaskInfoOk(outAffairIds), this);
  }
  onLoad() {
    guides().rgMainBtn(GuideBtnEnums.conquest, this.btn_youli);
    this.btn_youli.onTap = () => this.onBtnPoints();
    this.btn_swxc.onTap = () => uiManager.open(UIID.UIUnlimitedDraw);
    this.btn_rank.onTap = () => uiManager.open(UIID.UIrankingListMainView, { index: 1 });
    this.btn_ybwl.onTap = () => uiManager.open(UIID.UIStageRewardView);
    const corner = RedPointCorner.RightUp;
    addRedDot(this.btn_swxc.node, redDotType.UnlimitedDraw, corner);
    addRedDot(this.btn_ybwl.node, redDotType.StageReward, corner);
  }
  /**
   * Reaching the feature's point is enough: a `pointId` equal to `point_id` already unlocks it.
   */
  private get hasAffairs() {
    return player().playerInfo.pointId >= ConfigHelper.getFunctionConfig(Feature.Affairs)!.point_id;
  }

  open(page?: unknown) {
    // Set ahead of `ask`, because the map reads it when affairs come in, and clears it once it has
    // looked at one.
    this.map.seeksAffair = page === 'affairs';
    // This also cuts short a parting that still runs; `updateInfo` has the map bring back the
    // clouds over regions not yet reached.
    this.map.hideClouds();
    this.boxes.current = 0;
    this.ask();
    this.setCommonSkeleton('ef_ui_cz', this.campaign, true, 'play');
  }
  ask() {
    // While the feature is locked no request goes out, and the empty list clears the affairs from
    // the cities.
    if (this.hasAffairs) basilika().onGetAffairTaskInfo();
    else this.map.showAffairs([]);
    campaign().requestChapterInfo();
  }
  onOpenHome(done: () => void) {
    // `done` runs after the dive, when the map has its old zoom again.
    this.map.flyHome(done);
  }

  /** the point that comes next, or the last one when all are won */
  private get point(): PointsConfig {
    // The lookups have no fallback, so a missing row makes the next read fail. `updateInfo`
    // therefore checks `isInit` before it comes here.
    const { nextChallenge, challengeId } = campaign(),
      challenge = nextChallenge ?? ConfigHelper.getPointChallengeConfig(challengeId)!;
    return ConfigHelper.getPointsConfig(challenge.point_id)!;
  }
  private updateInfo() {
    if (!campaign().isInit) return;
    const { chapter_id } = this.point;
    this.boxes.follow(chapter_id);
    this.map.show(ConfigHelper.getChapterConfig(chapter_id)!.mapid);
    this.showActivities();
    // Once all points are won this is undefined and hides the panel, while the map and the boxes
    // stay at the last point.
    this.showTarget(campaign().nextChallenge);
  }
  private showActivities() {
    // A feature without an entry counts as switched off.
    const isShown = (id: number) => !!home().ActivityOnOff.get(id)?.IsShow;
    this.btn_swxc.node.active = isShown(Feature.UnlimitedDraw);
    this.btn_ybwl.node.active = isShown(Feature.StageReward);
  }
  /** who holds the next point, and how strong he is beside the player */
  private showTarget(challenge?: PointChallengeConfig) {
    this.target.active = !!challenge;
    if (!challenge) return;
    // As `nextChallenge` exists here, `point` is the row of this very challenge. The leader is the
    // first of the employees: `31|32` gives 31, and a point without an NPC row gives 0.
    const { name, npc_id, chapter_id } = this.point,
      [leader = 0] = ConfigHelper.getNpcConfig(npc_id)?.employee_ids.split('|') ?? [],
      general = ConfigHelper.getNpcEmployeeConfig(leader),
      city = ConfigHelper.getCityConfig(ConfigHelper.getChapterConfig(chapter_id)!.mapid)!,
      own = Number(player().playerInfo.combat);
    // Without a row for the leader only his picture is hidden; the name and the strengths are
    // still written.
    this.holder.node.active = !!general;
    if (general) this.setSprite(AppConst.npcempIcon + general.icon, this.holder);
    this.targetName.text = `${name}　${city.name}·${city.force}`;
    this.strengths.text = `守军 ${currencyConvert(challenge.combat)}　我军 ${currencyConvert(own)}`;
    // Equal strength counts as enough and gets the first colour.
    this.strengths.accent = own >= challenge.combat ? '#9fe07a' : '#ff9a7a';
  }

  onBtnPoints() {
    // Comes before the lock, so this refusal does not start it and is told at each tap.
    if (disciples().lineUpNum <= 0) return tell(Phrase.NoLineUp);
    if (this.closeDou) return;
    this.closeDou = true;
    // With taps at 0, 0.2 and 0.4 seconds the second is dropped and the third counts again.
    this.once(() => (this.closeDou = false), LOCK);
    const { nextChallenge, watchPlot } = campaign(),
      { plot_id } = this.point;
    if (!nextChallenge) return TipsMgr.showTips('已通关最后一关！');
    // A story comes first only if `watchPlot` is 1 and the point has a plot; a `plot_id` of 0 or
    // less means none.
    if (watchPlot !== 1 || plot_id <= 0) return this.goMarching();
    // Raised before the plot is handed over, or `onTold` would ignore an end that is reported at
    // once.
    this.isTelling = true;
    campaign().setWatchPointsPlot();
    plots().setPlotData(plot_id);
  }
  /** a connection that was lost during the fight has brought the player home */
  private goOn() {
    hall()?.setPanelNode(HallUIID.GoldUnion);
    // The new point thus gets the same checks and its own story. `ONWARD` is longer than `LOCK`,
    // so a lock set before this call has run out by then.
    this.once(this.onBtnPoints, ONWARD);
  }
  private onTold() {
    // The end of a story that `onBtnPoints` did not start must not send the player marching.
    if (this.isTelling) this.goMarching();
  }
  private goMarching() {
    // Cleared first, so that a later PLOT_FINISH does not start a second march.
    this.isTelling = false;
    EventMgr.raiseEvent(GameEvent.OPEN_CHALLENGEINSTANCE_UI);
  }

  private onGetAffairTaskInfoOk(ids: number[]) {
    // A list that arrives while the feature is locked is dropped, and the empty one from `ask`
    // stands.
    if (this.hasAffairs) this.map.showAffairs(ids);
  }
}
