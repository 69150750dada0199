/*
 * Shows an owned disciple's books as a paged list, with the marks and gains of the page in view,
 * and sends the request to study the next step. Opening stores the disciple and draws, and every
 * data update draws again from that stored entry. A page turn runs showBook alone, which passes
 * the read state of that page on to showStep. A successful answer just opens the success view; the
 * new figures on this page come with the data update.
 */
import { Button, Label, List, Node, ref, setGray } from '@engine';
import { CostLine, Face } from '@kit';
import { getGood, pictureOf } from '../../data/bag/goods';
import { disciples } from '../../data/disciple/DiscipleModel';
import type { OwnedDisciple } from '../../data/disciple/EmployeeVO';
import { bookAt, booksOf, booksRead, studyStep } from '../../data/disciple/hearts';
import { SCROLLS } from '../../data/disciple/hints';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { BookItem } from './BookItem';
import { GeneralsHeadItem } from './heads';
import { HeartGains } from './HeartGains';

/** A disciple studies his books, level by level. */
export class UIHeart extends UIView {
  private generalsHead = ref(GeneralsHeadItem);
  private lbBooks = ref(Label);
  private listBook = ref(List);
  private progress = ref(Node);
  private gains = ref(HeartGains);
  private studyVss = ref(Node);
  private unlockTip = ref(Label);
  private finish = ref(Node);
  private cost = ref(CostLine);
  private studyBtn = ref(Button);
  private bookrackBtn = ref(Button);
  private disciple!: OwnedDisciple;

  init() {
    this.listBook.onCell = (page, place) => (page.get(BookItem)!.data = bookAt(this.record, place).book);
    this.listBook.onTurn = () => this.showBook();
    this.studyBtn.onTap = () => this.onClickStudy();
    this.bookrackBtn.onTap = () => this.onCilckBookrack();
  }
  onOpen(below: UIID | 0, args?: { generalsVO: OwnedDisciple }) {
    if (!args) return;
    this.disciple = args.generalsVO;
    EventMgr.addEventListener(GameEvent.EMPLOY_DATA_UPDATE, this.draw, this);
    this.draw();
  }
  showOwned() {
    this.showBook();
  }
  /**
   * Read anew at each use, so a data object replaced on the entry is picked up at the next draw or
   * tap.
   */
  private get record() {
    return this.disciple.data;
  }

  /** opens the book that he reads now */
  private draw() {
    this.generalsHead.data = { generalsVO: this.record, generalsId: this.record.employeeId };
    this.lbBooks.text = '+' + booksRead(this.record);
    this.listBook.count = booksOf(this.disciple);
    // Pages count from 0: with 3 books this turns to page 2, the last. An update therefore also
    // brings a player who was leafing back to the newest book.
    this.listBook.turn(this.listBook.count - 1);
    this.showBook();
  }
  private showBook() {
    const { mastered, isRead, gains } = bookAt(this.record, this.listBook.page);
    // A mark stays grey until its place is mastered. The progress node needs at least as many
    // children as mastered has entries, because each child is taken without a check.
    mastered.forEach((isMastered, place) => setGray(this.progress.children[place]!, !isMastered));
    this.gains.value = gains;
    this.finish.active = isRead;
    this.showStep(isRead);
  }
  /**
   * The step belongs to the disciple, not to the page, so only isRead differs between pages. A
   * read page shows neither tip nor study controls. On an unread page a step of level 40 shows the
   * tip at level 39 and the controls at 40.
   */
  private showStep(isRead: boolean) {
    const step = studyStep(this.record),
      isOpen = !!step && this.record.level >= step.level;
    this.unlockTip.node.active = !isRead && !isOpen;
    this.unlockTip.text = `武将等级提升到${step?.level ?? 0}级方可研读`;
    this.studyVss.active = !isRead && isOpen;
    if (!step) return;
    const have = getGood(SCROLLS);
    this.cost.value = { art: pictureOf(SCROLLS), have, need: step.heart };
    this.studyBtn.node.get(Face)!.value = { dot: have >= step.heart };
  }

  private onClickStudy() {
    // These values are copied before the request goes out. The success view needs the heartLevel
    // from before the step, and the data update may arrive ahead of the answer and raise the one
    // in the record.
    const { employeeId, level, qualityLevel, heartLevel } = this.record,
      step = studyStep(this.record);
    if (!step) return;
    if (level < step.level) return tell(Phrase.StudyLocked);
    if (!hasGood(SCROLLS, step.heart)) return;
    disciples()
      .onUpEmployeeHeart(employeeId)
      ?.answered(({ success }) => {
        if (success) uiManager.open(UIID.UIStudySucceedView, { qualityLevel, heartLevel });
        else TipsMgr.showTips('研读失败');
      }, this);
  }
  private onCilckBookrack() {
    const { qualityLevel } = this.record,
      { max_heart_level: top } = this.disciple.config;
    uiManager.open(UIID.UIBookcaseView, { qualityLevel, studyNum: booksRead(this.record), top });
  }
}
