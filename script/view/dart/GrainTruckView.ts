/*
 * Prepares the next escort: the player may raise the cart's grade for jade and then send it off.
 * All grade requests go through the same call with a different GradeRequest, and every answer ends
 * in `show`, which stores the grade and redraws the window. Raising checks the highest grade first
 * and the jade second. Starting checks the daily count, then the coins, then the hour, and the
 * window closes once the server has answered.
 */
import { Label, List, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { dart } from '../../data/dart/DartModel';
import { gradeOf } from '../../data/dart/grades';
import { CCYID, RuleExplain, GradeRequest } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PvpGetPvpDefendOkPro } from '../../proto/pvp';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { hoursText, isInTimePeriod } from '../../utils/moments';
import { grainTruckItem } from './grainTruckItem';
import { showLeft } from './showLeft';

/** The next cart: its grade can be raised before it sets out. */
export class GrainTruckView extends UIView {
  rules = RuleExplain.DartExplain;
  private escort = ref(Label);
  private oneKey = ref(Label);
  private refresh = ref(Label);
  private coinLab = ref(Label);
  private grainTruckList = ref(List);
  /**
   * The grade counts from 1, while the config rows count from 0.
   */
  private _curDefend = 1;

  private get grades() {
    return ConfigManager.getConfig('DefendConfig')!;
  }
  private get current() {
    // Grade 1 is row 0 and grade 5 is row 4; a grade of 0 would find no row.
    return this.grades[this._curDefend - 1]!;
  }
  init() {
    this.taps({
      refreshBtn: () => this.refreshDefend(),
      oneKeyBtn: () => this.refreshSupreme(),
      start: () => this.startDart(),
    });
    this.grainTruckList.onCell = (row, i) =>
      row.get(grainTruckItem)!.setData(this.grades[i]!, this._curDefend);
  }
  /**
   * Asks for the present grade without paying. Unlike a paid request, its answer goes straight to
   * `show`, so no message about a new grade appears.
   */
  ask() {
    const answer = dart()
      .onGetPvpDefend(GradeRequest.Ask)
      ?.answered(({ defend }) => this.show(defend), this);
    // each with its coin
    this.veilUntil(answer, ...[this.refresh, this.oneKey, this.coinLab].map(({ node }) => node.parent!));
  }

  private getPvpDefendOk({ defend }: PvpGetPvpDefendOkPro) {
    const { color, word } = gradeOf(defend);
    TipsMgr.showTips(`当前刷新为<color=${color}>${word}粮车</c>`);
    this.show(defend);
  }
  private show(defend: number) {
    // Set before the list is counted, because the cells compare their grade with it and `current`
    // reads it.
    this._curDefend = defend;
    const { defendMaxNum, defendNum, oneKeyNum, startPrice } = dart();
    this.grainTruckList.count = this.grades.length;
    showLeft(this.escort, defendMaxNum, defendNum);
    this.oneKey.text = `${oneKeyNum}`;
    this.refresh.text = `${this.current.refresh_num}`;
    // Hides the label's parent, so that the coin beside the price goes with it.
    this.refresh.node.parent!.active = !this.isHighest;
    this.coinLab.text = currencyConvert(startPrice);
  }

  private get isHighest() {
    // A `next` of -1 marks the last grade, above which there is nothing to raise to.
    return this.current.next === -1;
  }
  private refreshDefend() {
    if (this.isHighest) TipsMgr.showTips('当前已是最高品质马车了');
    else this.pay(this.current.refresh_num, GradeRequest.Refresh);
  }
  private refreshSupreme() {
    // Read once, so the price in the question is also the one checked after the consent.
    const { oneKeyNum } = dart();
    if (this.isHighest) return TipsMgr.showTips('当前已是最高品质马车了');
    uiManager.open(UIID.TipsUI, [
      `是否花费<color=#00ff00>${oneKeyNum}元宝</c>一键刷新至至尊军粮马车?`,
      () => this.pay(oneKeyNum, GradeRequest.Highest),
    ]);
  }
  /**
   * Checks the price on the client before anything is sent. The request names only the kind of
   * raise, not the price.
   */
  private pay(price: number, request: GradeRequest) {
    if (hasGood(CCYID.JADE, price)) dart().onGetPvpDefend(request)?.answered(this.getPvpDefendOk, this);
  }

  private startDart() {
    const { defendNum, defendMaxNum, startPrice, doubleTime } = dart();
    if (defendNum >= defendMaxNum) return TipsMgr.showTips('今日护送次数已用完，请明日再来');
    if (!hasGood(CCYID.DIAMONDS, startPrice)) return;
    // Within any of the double-reward periods the cart leaves at once; outside them the player has
    // to confirm first.
    if (doubleTime.some(isInTimePeriod)) return this.onBeginPvpDefendPlace();
    uiManager.open(UIID.TipsUI, [
      '确定是否在非双倍押送奖励时间内进行护送？<br>' +
        `<color=#00A21E>${hoursText(doubleTime.join('与'))}押送奖励翻倍</c>`,
      () => this.onBeginPvpDefendPlace(),
    ]);
  }
  private onBeginPvpDefendPlace() {
    dart().onBeginPvpDefendPlace()?.answered(this.close, this);
  }
}
