/*
 * Runs a jade lottery whose win is spelled out by rolling digits. draw checks the means and the
 * draws left, and roll sends the request and sets the columns turning. The answer fills digits and
 * prize in onDrawn, and a timer calls stopNext until no digit is left; then showPrize presents the
 * reward. The disabled button marks a draw under way: roll disables it, showPrize enables it, and
 * halt acts only while it is off.
 */
import { Button, escape, Label, List, Node, ref, refs } from '@engine';
import { effect, play } from '@kit';
import { SwitchManager } from '../../config/SwitchManager';
import { getRewards, type Reward } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { luckyLottery as model } from '../../data/lottery/luckyLotteryModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, CCYID, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { ItemData } from '../../proto/Base/AbstractData';
import { goPayView, hasGood } from '../../screens/cost';
import { presently } from '../../screens/presently';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { Panel } from '../../ui/Panel';
import { getMD, getYMD } from '../../utils/moments';
import { DigitColumn } from './DigitColumn';

/** seconds until the first digit stops, from digit to digit, and until the prize is shown */
const WAIT = 2,
  PACE = 0.7,
  SEEN = 1,
  /** draws that everybody has */
  FREE = 5;

/** Seven digits roll, and stop one by one from the right: so much jade is won. */
export class luckyLottery extends Panel {
  private max = ref(Label);
  private need = ref(Label);
  private remainingTimes = ref(Label);
  private time = ref(Label);
  private journal = ref(List);
  private odds = ref(Button);
  private button = ref(Button);
  private lights = ref(Node);
  /** tells of the draws that are sold */
  private forMoney = ref(Node);
  private numList = refs(DigitColumn);
  /**
   * Becomes true with the first show; until then draw ignores taps, as cost and draws left are not
   * yet on the screen.
   */
  private isTold = false;
  /** what still rolls: the digits, and the prize that they will show */
  private digits: string[] = [];
  private prize: Reward[] = [];

  onLoad() {
    this.forMoney.active = SwitchManager.isPay;
    this.odds.onTap = () => uiManager.open(UIID.UICommonRuleExplain, { type: RuleExplain.LuckyLottery });
    this.button.onTap = () => this.draw();
    // Listens on the parent of the columns, so that one handler serves the whole row.
    this.numList[0]!.node.parent!.on('tap', this.hurry, this);
  }
  onEnable() {
    EventMgr.addEventListener(GameEvent.LUCKY_LOTTERY, this.show, this);
  }
  ask() {
    model().getLuckyLotteryInfo();
  }
  onDisable() {
    super.onDisable();
    this.halt();
  }

  private show() {
    const { max_diamond, cost } = model().getLuckRewardConfigByTime();
    this.isTold = true;
    this.max.text = `本次最高可获：${max_diamond}`;
    this.need.text = `消耗元宝：${cost}`;
    this.remainingTimes.text = `剩余次数：${model().getRemainingTimes()}次`;
    this.time.text = `活动时间：${getYMD(home().getActStartTime(ActId.luckyLottery))}-${getMD(home().lastDayOf(ActId.luckyLottery))}`;
    // An entry has the form "name|amount". Entries without an amount are left out, and the name is
    // escaped because the line carries markup.
    this.journal.value = model()
      .getJournal()
      .map(entry => entry.split('|'))
      .filter(([, won]) => won)
      .map(([name, won]) => ({
        line: `<color=#FFDC92>恭喜玩家</c><color=#EDA814>${escape(name!)}</c><color=#FFDC92>，幸运摇奖获得${won}元宝</color>`,
      }));
  }

  private draw() {
    if (!this.isTold) return;
    // The price is checked before the draws left, so a player short of jade does not get as far as
    // the hint about the count.
    if (!hasGood(CCYID.JADE, model().getLuckRewardConfigByTime().cost)) return;
    if (model().getRemainingTimes() > 0) return this.roll();
    // The way to the payment is offered only if paying is switched on, the five free draws are
    // used and the model has more to give.
    if (SwitchManager.isPay && model().getNowTime() >= FREE && model().hasMore) goPayView();
    else TipsMgr.showTips('次数不足');
  }
  private roll() {
    // luckDraw may send nothing; then the button stays enabled and no column starts to roll.
    if (!model().luckDraw()?.answered(this.onDrawn, this).failed(this.halt, this)) return;
    this.button.enabled = false;
    this.sound('main/recruit/omen');
    for (const column of this.numList) column.beginRoll();
  }
  private onDrawn(reply: ItemData) {
    const { itemId, itemNum } = reply;
    // Marks the reply as shown here, since the prize must not be told before the digits have
    // stopped.
    reply.isShowDrug = true;
    this.prize = getRewards(itemId.join('|'), itemNum.join('|'));
    // One digit for each column: with seven columns, "1234" becomes "0001234", and a longer number
    // keeps its last seven digits.
    this.digits = [...(itemNum[0] ?? '').padStart(this.numList.length, '0').slice(-this.numList.length)];
    // The first stop comes after WAIT and the others PACE apart. The repeat has no end of its own;
    // stopNext unschedules itself at the last digit.
    this.schedule(this.stopNext, PACE, Infinity, WAIT);
  }
  /** the last digit that still rolls */
  private stopNext() {
    // After the pop, the new length is the place of the digit taken: of seven, six remain, so
    // column 6, the rightmost, stops first with sound turn_1.
    const digit = this.digits.pop();
    if (digit === undefined) return;
    this.sound(`main/recruit/turn_${this.numList.length - this.digits.length}`);
    this.numList[this.digits.length]!.stopRoll(digit);
    // Only the last digit gets past this line, so the fanfare and the prize come once for a draw.
    if (this.digits.length) return;
    this.unschedule(this.stopNext);
    this.sound('main/recruit/great');
    play(this.lights, effect('gift-burst'));
    this.once(this.showPrize, SEEN);
  }
  /** a tap stops them all */
  private hurry() {
    // Before the answer there are no digits, so a tap does nothing. Afterwards the loop runs
    // stopNext to its end, which also clears the timer.
    while (this.digits.length) this.stopNext();
  }
  /**
   * The prize is emptied once handed over, so that a later call cannot show it twice. The fresh
   * info brings the draws left up to date.
   */
  private showPrize() {
    if (this.prize.length) presently(UIID.UIRewardTip, { reward: this.prize });
    this.prize = [];
    this.button.enabled = true;
    model().getLuckyLotteryInfo();
  }
  /** he has gone elsewhere, or the server has refused: nothing rolls on */
  private halt() {
    // An enabled button means that no draw is under way, so leaving the idle panel changes
    // nothing.
    if (this.button.enabled) return;
    this.unschedule(this.stopNext);
    this.unschedule(this.showPrize);
    // After a refusal no digits have come, and each column stops at "0".
    for (const [place, column] of this.numList.entries()) column.stopRoll(this.digits[place] ?? '0');
    this.digits = [];
    // A prize that has already arrived is still presented when he leaves early; after a refusal
    // the list is empty and only the button comes back.
    this.showPrize();
  }
}
