/*
 * Shows two recruitment pools with their tokens, the countdown to the free draw and the draws left
 * until the guarantee, and starts draws from them. A tap either asks the model for a free draw at
 * once or goes through drawWith, which gets the price and the callbacks for buying and drawing.
 * The outcome arrives as an event, which is packed into a Result for the award window, whose
 * button for another draw leads back to the same path. The lottery info lives in the model and may
 * be absent, so the display has a state without it.
 */
import { Button, clock, ref, Toggle } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood } from '../../data/bag/goods';
import { employeeLottery, type Prize } from '../../data/employeeLottery/EmployeeLotteryModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, RecruitProps, redDotType, RedPointCorner } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { hasGood } from '../../screens/cost';
import { phrase } from '../../screens/phrases';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { addRedDot, setRedPoint } from '../../ui/redPoints';
import { secToHMS } from '../../utils/durations';
import { drawWith } from './drawing';
import type { Result } from './LotteryAwardView';
import { RecruitPool } from './RecruitPool';
import { WishGauge } from './WishGauge';

const { normal, high } = RecruitProps,
  TEN = 10;

/** a pool's row: its certainty and the price of its token */
const poolOf = (token: RecruitProps) => ConfigHelper.getLotteryPoolConfig(token === normal ? 1 : 2)!;

/** The hall where heroes are recruited, from either of two pools. */
export class EmployeeLotteryView extends UIView {
  private normalRecruit = ref(RecruitPool);
  private highRecruit = ref(RecruitPool);
  private wishNode = ref(WishGauge);
  private audioBtn = ref(Toggle);

  init() {
    const model = employeeLottery();
    // The place, 0 for the normal pool and 1 for the high one, is also the key of the model's skip
    // setting; onLotteryOk uses the same numbers when it reads it.
    [this.normalRecruit, this.highRecruit].forEach((pool, place) => {
      pool.oneBtn.onTap = () => this.recruit(pool.token, 1);
      pool.tenBtn.onTap = () => this.recruit(pool.token, TEN);
      pool.autoBtn.onTap = () => this.autoRecruit(pool.token);
      pool.previewBtn.onTap = () => this.onPreview(pool.token);
      pool.skip.onChange = isOn => model.setSkipAnim(isOn, place);
      pool.skip.checked = model.getSkipAnim(place);
    });
    this.wishNode.node.get(Button)!.onTap = () => uiManager.open(UIID.UILotteryWishView);
    this.audioBtn.onChange = isOn => model.setAutoBuy(isOn);
    const dot = (button: Button, type: redDotType) => addRedDot(button.node, type, RedPointCorner.RightUp);
    dot(this.normalRecruit.oneBtn, redDotType.FreeRecruitment);
    dot(this.normalRecruit.tenBtn, redDotType.TenRecruitment);
    dot(this.highRecruit.oneBtn, redDotType.Recruit);
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.UPDATE_LOTTERY_AWARD, this.onLotteryOk, this);
    EventMgr.addEventListener(GameEvent.UPDATE_BAG, this.initialize, this);
    this.schedule(this.onUpdateTime, 1);
    this.initialize();
  }
  onClose() {
    uiManager.close(UIID.UIGetNewDisciple);
  }

  ask() {
    employeeLottery().onGetEmployeeLottery()?.answered(this.initialize, this);
  }
  /**
   * Runs on opening, whenever the bag changes and when the answer to ask arrives. Without info
   * only the tokens and the toggle are brought up to date, the wish gauge is veiled and the free
   * state stays undefined.
   */
  private initialize() {
    const { employeeLotteryInfo: info } = employeeLottery();
    this.normalRecruit.countTokens();
    this.highRecruit.countTokens();
    this.audioBtn.checked = employeeLottery().getAutoBuy();
    this.wishNode.node.veiled = !info;
    if (!info) {
      this.normalRecruit.isFree = undefined;
      return;
    }
    this.onUpdateTime();
    // If type_floor_num were 50 and highNum 12, the promise would speak of 38 draws.
    const left = poolOf(high).type_floor_num - info.highNum;
    this.highRecruit.promise.text = phrase(Phrase.Guarantee, left);
    this.wishNode.data = info;
    employeeLottery().redDotRefresh();
    for (const { node } of [this.highRecruit.tenBtn, this.highRecruit.autoBtn])
      setRedPoint(node, getGood(high) >= TEN);
  }
  /** seconds until the free draw */
  private get _time() {
    // The clock is divided by 1000 to match nextFreeTime, which is in seconds. A time already past
    // gives 0, and so does missing info, which is why onUpdateTime checks for the info itself.
    const { nextFreeTime = 0 } = employeeLottery().employeeLotteryInfo ?? {};
    return Math.max(0, nextFreeTime - clock.now() / 1000);
  }
  private onUpdateTime() {
    const { _time, normalRecruit } = this;
    if (!employeeLottery().employeeLotteryInfo) return;
    const dots = RedDotControl.interest;
    // This runs every second, so the dot is lit only if it is not lit yet.
    if (!_time && !dots.isLit(redDotType.FreeRecruitment)) dots.redOpew(redDotType.FreeRecruitment);
    // The exact time decides, while the label rounds it: with 0.4 seconds left the countdown is
    // down to 0 but the draw is not marked free yet.
    normalRecruit.isFree = _time === 0;
    normalRecruit.promise.text = _time
      ? `<color=#00ff00>${secToHMS(Math.round(_time))}后</c><color=#FFEC19>免费</color>`
      : '此刻可<color=#FFEC19>免费</color>招募1次';
  }
  private setAuto(isOn: boolean) {
    employeeLottery().setAutoBuy(isOn);
    // Read back from the model, so the toggle shows what was really stored.
    this.audioBtn.checked = employeeLottery().getAutoBuy();
  }

  private recruit(token: RecruitProps, count: number) {
    // Only a single draw from the normal pool can be free, and it skips the token check. Other
    // normal draws need their tokens first, whereas high ones go straight to drawWith.
    const isFree = token === normal && count === 1 && this._time === 0;
    if (isFree) employeeLottery().recruit(token, count);
    else if (token === high || hasGood(token, count)) this.draw(token, count);
  }
  private draw(token: RecruitProps, count: number) {
    drawWith(
      {
        token,
        need: count,
        price: poolOf(token).cost_diamond_num,
        // A function and not a value, because setAuto can change the setting after drawWith has
        // been called.
        isAuto: () => employeeLottery().getAutoBuy(),
        setAuto: isOn => this.setAuto(isOn),
        // the hall counts the tokens: no window has to tell of them
        buy: tokens =>
          employeeLottery()
            .onBuySingleItem(token, tokens)
            ?.answered(reply => (reply.isShowDrug = true), this),
        draw: () => employeeLottery().recruit(token, count),
      },
      this,
    );
  }

  /** many tens at once */
  private autoRecruit(type: RecruitProps) {
    // Ten tokens are the least that AutoLotteryView can spend, as its count never falls below ten.
    if (hasGood(type, TEN)) uiManager.open(UIID.UIAutoLotteryView, { type });
  }
  private onPreview(type: RecruitProps) {
    employeeLottery()
      .onPreviewLottery(type)
      ?.answered(data => uiManager.open(UIID.UIGeneralPrizeView, { type, data }), this);
  }

  private onLotteryOk(_name: string, rewards: Prize[]) {
    // Token and count are copied now, so drawing again repeats this very draw even if the model
    // has moved on to another.
    const model = employeeLottery(),
      { token, recruitNum } = model;
    // A draw can change the free time and the count towards the guarantee, so the info is asked
    // for again.
    this.ask();
    const result: Result = {
      rewards,
      itemId: token,
      isPlay: model.getSkipAnim(token === normal ? 0 : 1),
      consume: poolOf(token).cost_diamond_num,
      recruitNum,
      isAuto: model.getAutoBuy(),
      // Calls draw and not recruit, so a repeated draw is never treated as the free one.
      again: () => this.draw(token, recruitNum),
    };
    uiManager.open(UIID.UILotteryAwardView, result);
  }
}
