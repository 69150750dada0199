import { Countdown, List, ref } from '@engine';
import { ConfigManager } from '../../common/ConfigManager';
import type { TaskRewardConfig } from '../../config/rows';
import { home } from '../../data/home/HomeModel';
import { topUpActivity } from '../../data/pay/TopUpActivityModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { ActId, redDotType } from '../../misc/enums';
import { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { ActivitiesGetRechargeDayCountInfoOkPro } from '../../proto/activities';
import { PurchasePayReceiveOkPro } from '../../proto/purchase';
import { TaskReceiveTaskScoreOkPro } from '../../proto/task';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../ui/DetectionOpen';
import { getRewards } from '../../utils/goods';
import { type Offer, showOffers } from './OfferRow';

/** `type` of its rewards */
const DAYS = 23;
const ask = () => topUpActivity().getRechargeDayCountInfo();

/** Rewards for the number of days on which the player has topped up. */
export class tiredRecharge extends ResKeeper {
  private left = ref(Countdown);
  private list = ref(List);

  onLoad() {
    receive(ActivitiesGetRechargeDayCountInfoOkPro, this.show, this);
    for (const reply of [TaskReceiveTaskScoreOkPro, PurchasePayReceiveOkPro]) receive(reply, ask, this);
  }
  setInfo() {
    this.left.until = home().getActEndTime(ActId.Rechargedays) * 1000;
    ask();
  }
  private show({ receives, rechargeDay }: ActivitiesGetRechargeDayCountInfoOkPro) {
    const steps = ConfigManager.getConfig('TaskRewardConfig')!.filter(({ type }) => type === DAYS);
    showOffers(
      this.list,
      steps.map((step, i) => offerOf(step, receives[i]!, rechargeDay)),
    );
    RedDotControl.interest.opeRedDot(
      redDotType.AccumulativeDailyRecharge,
      steps.some(({ score }, i) => !receives[i] && rechargeDay >= score),
    );
  }
}

function offerOf(
  { type, sort, score, item_ids, item_nums }: TaskRewardConfig,
  isTaken: boolean,
  days: number,
): Offer {
  const isReady = days >= score;
  return {
    title: `累计充值${score}天<color=#705839>(${Math.min(days, score)}/${score})</color>`,
    goods: getRewards(item_ids, item_nums),
    button: isReady ? { text: '领取', dot: true } : { text: '前往', look: 'jade' },
    done: isTaken && '已领取',
    onTap() {
      if (isReady) topUpActivity().ReceiveTaskScore(type, sort);
      else leadTo(UIID.UIPayPrivilegeView, { type: 0 });
    },
  };
}
