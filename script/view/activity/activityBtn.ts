/*
 * Shows one function of the city as a button and, once a second, decides whether its remaining
 * time is visible. Setting `data` fills in the look, wires the tap and starts the ticking, so the
 * getters and the tick rely on it having been set. The tick is also where the models hear that
 * something has run out: a feast, a gift pack or the activity itself.
 */
import { Button, clock, Label, Node, ref, Skeleton, Sprite } from '@engine';
import type { FunctionConfig } from '../../config/rows';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { feasts } from '../../data/activity/FeastModel';
import { onlineRewards } from '../../data/activity/OnlineRewardsModel';
import { home } from '../../data/home/HomeModel';
import { dotsBehind, entranceOf, pageCalling } from '../../data/home/windows';
import { chanceGiftBag } from '../../data/pay/ChanceGiftBagModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { AppConst } from '../../names/AppConst';
import { ActId, redDotType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';
import { RedDot } from '../../ui/RedDot';
import { secToHMS } from '../../utils/durations';

const DAY = 86400,
  /** the growth fund's row has no picture */
  FUND_ICON = 'czjj';

/** A function at the top of the city: its picture, and on the last day the time that it has left. */
export class activityBtn extends ResKeeper {
  private icon = ref(Sprite);
  private caption = ref(Label);
  private red_0 = ref(Node);
  private anim = ref(Skeleton);
  private surplusTime = ref(Label);
  /** holds the time */
  private djjs = ref(Node);
  private cfg!: FunctionConfig;
  /** the end of the activity has been told to the model */
  private isOver = false;
  private packEnd = 0;

  get funId() {
    return this.cfg.id;
  }
  get activityId() {
    return this.cfg.activity_id;
  }

  /**
   * Meant to be set once per button: a second time would append the activity's number to the
   * node's name again.
   */
  set data({ cfg }: { cfg: FunctionConfig }) {
    const { icon, activity_id, redKey, shine, name } = cfg,
      picture = icon === '-1' && activity_id === ActId.growthFund ? FUND_ICON : icon;
    // Stored before the first tick below, which reads activityId from it.
    this.cfg = cfg;
    this.node.name += activity_id;
    this.caption.text = name;
    if (picture !== '-1') this.setSprite(AppConst.iconFunctionPath + picture, this.icon);
    this.red_0.name = `red_${redDotType[redKey as keyof typeof redDotType] ?? 0}`;
    // the gifts for being here tell by themselves when one is ready
    if (activity_id === ActId.onlineRewards) this.red_0.get(RedDot)!.destroy();
    else this.red_0.get(RedDot)!.ids = () => dotsBehind(cfg);
    if (shine) this.once(() => this.setCommonSkeleton(`activity/${shine}`, this.anim, true, 'play'), 1);
    this.node.get(Button)!.onTap = () => this.onBtn();
    this.schedule(() => this.tick(), 1);
    this.tick();
  }

  private onBtn() {
    // A name that is no member of UIID gives undefined, and then the tap does nothing.
    const { screen: name, page } = entranceOf(this.cfg),
      screen = UIID[name as keyof typeof UIID];
    if (screen === UIID.UIFeastView) feasts().goToParty();
    else if (screen) uiManager.open(screen, pageCalling(this.cfg) ?? page, undefined, this.cfg.id);
  }

  private tick() {
    // Functions without an activity have no end to count down to.
    if (this.activityId <= 0) this.djjs.active = false;
    else if (this.activityId === ActId.onlineRewards) this.onlineReward();
    else this.updateTime();
  }
  private updateTime() {
    const now = Math.floor(clock.now() / 1000),
      left = this.ends(now) - now;
    // The time shows only within the last 86400 seconds: with 90000 left it is hidden, with 3600
    // left it is shown, and at 0 it is hidden again.
    this.djjs.active = left > 0 && left <= DAY;
    if (this.djjs.active) this.surplusTime.text = secToHMS(left);
    // now + left is the end that ends() returned, so renewPacks can tell one pack's end from
    // another's.
    if (this.activityId === ActId.timeGift && left < 0) this.renewPacks(now + left);
    const over = home().getActEndShowTime(this.activityId);
    // An `over` of 0 or undefined means there is nothing to tell. isOver keeps the later ticks
    // from calling JudgeFunctionIsOpen every second.
    if (this.isOver || !over || now <= over) return;
    this.isOver = true;
    home().JudgeFunctionIsOpen();
  }
  /** the first pack has gone, and perhaps the last: asks once */
  private renewPacks(end: number) {
    // While the end stays the same, later ticks ask nothing. Without a pack the end is 0, which is
    // also the starting value of packEnd, so a button that never saw a pack sends no request.
    if (this.packEnd === end) return;
    this.packEnd = end;
    chanceGiftBag().GetTimePackList();
  }
  private ends(now: number) {
    // `places` is false for other activities; for them, and for a ranking whose timer gives 0 or
    // nothing, the last line falls back on the activity's own end.
    const { activityId } = this,
      isRanking = activityId === ActId.RechargeRank || activityId === ActId.BuyRank,
      places = isRanking && activityTemplate().getRechargeRankTimer(activityId);
    if (activityId === ActId.feast && feasts().checkPartyInTime()) {
      const { endTime } = feasts().getParyStatus();
      // Asking for the end has this effect too, in the tick whose second equals the feast's end.
      if (endTime === now) EventMgr.raiseEvent(GameEvent.PARTY_OVER);
      return endTime;
    }
    if (activityId === ActId.timeGift) {
      const { ArrFlashGiftBag: packs } = chanceGiftBag();
      return packs[chanceGiftBag().SearchActivity() ?? 0]?.endTimes ?? 0;
    }
    return places || home().getActEndTime(activityId);
  }
  private onlineReward() {
    const { isReady, onlineDownTime } = onlineRewards();
    this.djjs.active = isReady || onlineDownTime > 0;
    this.surplusTime.text = isReady ? '可领取' : secToHMS(onlineDownTime);
    // This button's RedDot component was destroyed in `data`, so the dot is shown and hidden here
    // through its opacity.
    this.red_0.opacity = isReady ? 255 : 0;
  }
}
