import { Progress, ref } from '@engine';
import { basilika } from '../../data/building/BasilikaModel';
import { UIID } from '../../names/UIID';
import type { TaskCommitAffairTaskOkPro } from '../../proto/task';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';

const TICK = 0.1,
  /** by it the server knows that a grade follows */
  GRADED = 6,
  /** of the grades, 0 is the best: it takes this share of the time, and so on */
  SHARES = [0.5, 0.25, 0];
const FAILED = SHARES.length;

/** A game that settles an affair, against a bar that runs out. What is left of the bar is the grade. */
export abstract class MiniGame extends UIView {
  /** its time runs out */
  holds = true;
  /** seconds */
  gameTime = 60;
  protected por_time = ref(Progress);
  protected isOver = false;
  private affair = 0;
  private gameTimeRemaining = 0;

  onOpen(below: UIID | 0, affair: number) {
    this.affair = affair;
    this.isOver = false;
    this.gameTimeRemaining = this.gameTime;
    this.por_time.progress = 1;
  }
  protected startCountdown() {
    this.schedule(this.countDown, TICK);
  }
  /** nothing lies in front of it, as the waiting screen does while the line is down */
  protected get goesOn() {
    return !this.isOver && !this.isCovered();
  }
  private countDown() {
    if (!this.goesOn) return;
    this.gameTimeRemaining -= TICK;
    this.por_time.progress = Math.max(0, this.gameTimeRemaining / this.gameTime);
    if (this.gameTimeRemaining <= 0) this.gameOver();
  }

  protected abstract get isWon(): boolean;
  protected get grade() {
    const left = this.gameTimeRemaining / this.gameTime;
    return this.isWon && left > 0 ? SHARES.findIndex(share => left >= share) : FAILED;
  }
  protected gameOver() {
    if (this.isOver) return;
    this.isOver = true;
    this.unschedule(this.countDown);
    this.celebrate(() => this.tell());
  }
  /** An end that the server refuses, or of which no answer comes, leaves nothing to play: the affair waits in the city, or is
   *  settled. */
  private tell() {
    const deed = basilika().onCommitAffairTask(this.affair, `${GRADED}|${this.grade}`);
    if (deed) deed.answered(this.onCommitAffairTaskOk, this).failed(() => this.leave(), this);
    // until the line is back
    else this.once(this.tell, 1);
  }
  /** what is shown before the end is told to the server */
  protected celebrate(done: () => void) {
    done();
  }

  private onCommitAffairTaskOk(data: TaskCommitAffairTaskOkPro) {
    const { affair: id, grade } = this;
    basilika().onGetAffairTaskInfo();
    uiManager.open(UIID.UIMiniGamesResult, { id, grade, data });
    this.close();
  }
}
