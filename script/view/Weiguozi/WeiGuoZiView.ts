/*
 * Shows one chapter of the star chart and leads to its stages, to sweeping, shops and ranks. Every
 * answer of the server is stored in the star chart model, and the getters here derive chapter,
 * row, stages and frontier from it, so it must be stored before anything is painted. The view
 * itself remembers only the chosen place and whether the first answer is still to come. Turning a
 * page only asks for another chapter; the painting follows with the answer.
 */
import { Button, Graphics, Label, Node, ref, refs, RichText, ScrollView } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { starChart, starCount } from '../../data/Weiguozi/WuiguoziModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, redDotType, RuleExplain, TaskJumpType, TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PointsGetTowerPointOkPro } from '../../proto/points';
import { getTaskJump } from '../../screens/jump';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { opens, uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { Recovery } from '../../ui/Recovery';
import { SectionCityItem } from './SectionCityItem';

const FIRST_CHAPTER = 1001,
  /** the last place from which the foot of the chart is seen */
  LOW = 2,
  GAIN = '#6BDB26',
  LOSS = '#FF5370',
  LIT = '#f2cf7a',
  DARK = '#6f86b8';

/** A chapter of the star chart, and the way to its stages. */
export class WeiGuoZiView extends UIView {
  rules = RuleExplain.Weiguozhi;
  private chapterName = ref(Label);
  private starNum = ref(Label);
  private effects = refs(RichText);
  private map = ref(ScrollView);
  private sky = ref(Graphics);
  private cells = refs(SectionCityItem);
  private leftBtn = ref(Node);
  private rightBtn = ref(Node);
  private mobility = ref(Label);
  private ready = ref(Node);
  private recovery = ref(Recovery);
  /**
   * index in the chapter's list of stages, kept when a page is turned
   */
  private selected = 0;
  /**
   * True until the first answer after opening; it makes the view start at the furthest chapter.
   */
  private isFirst = true;

  init() {
    // until the chart is known there is nothing to turn, to attack and to sweep
    const onChart = (deed: () => void) => () => void (starChart().towerPointData && deed());
    this.taps({
      leftBtn: onChart(() => this.turn(-1)),
      rightBtn: onChart(() => this.turn(1)),
      attackBtn: onChart(() => this.onAttack()),
      sweepBtn: onChart(() => this.onSweep()),
      addBtn: opens(UIID.UIBuyPhysicalStrength, TiliType.Weiguozhi),
      shopBtn: opens(UIID.UIWeiGuoZiShopView),
      // where what the stages pay is worth something
      stageShopBtn: () => getTaskJump(TaskJumpType.ShengXianTai),
      rankBtn: opens(UIID.UIWeiGuoZiRankView),
    });
    this.cells.forEach(({ node }, idx) => (node.get(Button)!.onTap = onChart(() => this.select(idx))));
    // When the time for the next point is up, the server is asked for the new amount.
    this.recovery.onEnd = () => this.ask();
  }
  onOpen(below: UIID | 0) {
    this.selected = 0;
    this.isFirst = true;
  }
  /** at first for the furthest chapter */
  ask() {
    // Later requests stay with the chapter on view, so fresh stamina does not throw the player
    // back to the frontier.
    this.look(this.isFirst ? undefined : this.chapter.chapterId);
  }
  private look(chapter?: number) {
    this.veilUntil(
      starChart().onGetTowerPoint(chapter)?.answered(this.onChapter, this),
      this.leftBtn,
      this.rightBtn,
    );
  }
  private get chapter() {
    // Filled only after the first answer; the getters below depend on it too.
    return starChart().towerPointData!;
  }
  private get row() {
    return ConfigHelper.getChapterConfig(this.chapter.chapterId)!;
  }
  private get points() {
    return this.row.points_ids.split('|').map(Number);
  }
  /** the furthest chapter that is open */
  private get frontier() {
    // Comes from the furthest stage and not from the chapter on view: a player who has reached
    // 1003 and looks at 1001 still gets 1003.
    return ConfigHelper.getPointsConfig(this.chapter.pointId)!.chapter_id;
  }

  private onChapter(chapter: PointsGetTowerPointOkPro) {
    // Stored first, since the condition below already reads the new chapter through the getters.
    starChart().towerPointData = { ...chapter };
    // the place that was chosen may still be locked here
    if ((this.isFirst || !this.stage) && chapter.chapterId === this.frontier) this.lookAtFrontier();
    this.isFirst = false;
    this.show();
    // Raised after the data is stored, because a listener such as the stage view reads its stars
    // from the model.
    EventMgr.raiseEvent(GameEvent.UPDATE_COPY);
  }
  private lookAtFrontier() {
    this.selected = this.points.indexOf(this.chapter.pointId);
    // The first three places lie at the foot, so the map goes to its end for them and to its top
    // for the others.
    this.map.scrollTo(this.selected <= LOW ? Infinity : 0);
  }
  private select(idx: number) {
    // A locked stage only brings a message; the old choice stays.
    if (this.points[idx]! > this.chapter.pointId) return tell(Phrase.PathClosed);
    this.selected = idx;
    this.show();
  }

  private show() {
    const { chapterId, starNum } = this.chapter,
      { name, next_id, effect_content } = this.row;
    this.showStages();
    this.chapterName.text = name;
    this.starNum.text = `${starNum}`;
    // The order of the parts is the order of the camps: the first percentage belongs to 魏, the
    // last to 群.
    effect_content.split('|').forEach((percent, camp) => {
      const color = Number(percent) > 0 ? GAIN : LOSS;
      this.effects[camp]!.text = `${'魏蜀吴群'[camp]}: 战力<color=${color}>${percent}%</color>`;
    });
    this.leftBtn.active = chapterId > FIRST_CHAPTER;
    // The arrow stays at the frontier too, where a tap tells how many stars are missing; it goes
    // only when no chapter follows.
    this.rightBtn.active = chapterId <= this.frontier && next_id > 0;
    this.showStamina();
  }
  private showStages() {
    const { pointId, stars } = this.chapter,
      { points, selected, cells } = this;
    cells.forEach((cell, idx) => {
      const levelId = points[idx];
      // A chapter with fewer stages than there are cells hides the rest.
      cell.node.active = !!levelId;
      if (levelId)
        cell.data = { levelId, currentId: pointId, selectedIndex: selected, star: stars[idx] ?? '', idx };
    });
    // Counts the open stages: with stages 11 to 15 and the furthest at 13, three are reached.
    this.connect(points.filter(point => point <= pointId).length);
  }
  /** lines run from star to star; they shine as far as the player has come */
  private connect(reached: number) {
    // Without this, each repaint would lay new lines over the old ones.
    this.sky.clear();
    this.cells.slice(1).forEach(({ node }, i) => {
      const before = this.cells[i]!.node;
      // Line i ends at cell i + 1 and shines only if that cell is reached: with 3 reached, the
      // first two lines shine.
      this.sky.lineColor = i + 1 < reached ? LIT : DARK;
      this.sky.lineWidth = i + 1 < reached ? 5 : 3;
      this.sky.move(before.x, before.y);
      this.sky.line(node.x, node.y);
      // Each line is stroked by itself, since colour and width may change with the next.
      this.sky.stroke();
    });
  }
  private showStamina() {
    // The amount now, the moment of the next point and the limit, in this order; what is missing
    // counts as 0.
    const [amount = 0, next = 0, most = 0] = this.chapter.mobilityInfo;
    this.mobility.text = `${amount}/${most}`;
    this.ready.active = amount > 0;
    // At the limit nothing is left to recover, so the countdown gets 0.
    this.recovery.until = amount < most ? next : 0;
    RedDotControl.interest.opeRedDot(redDotType.WeiGuoZhi, amount > 0);
  }

  private turn(by: number) {
    const { chapterId } = this.chapter;
    if (by < 0 && chapterId <= FIRST_CHAPTER) return;
    if (by > 0 && chapterId >= this.frontier) {
      // The chapter on view is the frontier here, so its next_id names the locked one whose price
      // in stars is told.
      const { next_star } = ConfigHelper.getChapterConfig(this.row.next_id)!;
      return tell(Phrase.MoreStars, next_star);
    }
    // Chapters are numbered without gaps, so the neighbour is one id away.
    this.look(chapterId + by);
  }
  /** the chosen stage and its stars; none when nothing is chosen */
  private get stage() {
    const levelId = this.points[this.selected];
    // Turning a page keeps the place, which may be locked or absent in the new chapter; then there
    // is no stage, and attack does nothing.
    return levelId && levelId <= this.chapter.pointId
      ? { levelId, star: this.chapter.stars[this.selected] ?? '' }
      : undefined;
  }
  private onAttack() {
    if (this.stage) uiManager.open(UIID.UIExpeditionsView, this.stage);
  }
  private onSweep() {
    const { stage } = this;
    // Sweeping needs a frontier beyond the first chapter, and then a chosen stage with at least
    // one star.
    if (this.frontier <= FIRST_CHAPTER) tell(Phrase.SweepLocked);
    else if (!stage || !starCount(stage.star)) TipsMgr.showTips('请通关了再来扫荡哦！');
    else
      uiManager.open(UIID.UISweepView, { levelId: stage.levelId, mobility: this.chapter.mobilityInfo[0]! });
  }
}
