/*
 * Lists the steps of the top-up days as offers and lets the player claim those he has reached.
 * `ask` sets the countdown and requests the count of days, `show` turns the answer into rows
 * through `offerOf`, and a claim leads back to `ask`, so the rows follow the server's answer and
 * are never marked as taken here.
 */
import { Countdown, List, ref } from '@engine';
import type { TaskRewardConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { topUpActivity } from '../../data/pay/TopUpActivityModel';
import { ActId } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { ActivitiesGetRechargeDayCountInfoOkPro } from '../../proto/activities';
import { ResKeeper } from '../../res/ResKeeper';
import { leadTo } from '../../screens/ways';
import { type Offer, showOffers } from './OfferRow';

/** Rewards for the number of days on which the player has topped up. */
export class tiredRecharge extends ResKeeper {
  private left = ref(Countdown);
  private list = ref(List);

  ask() {
    // The end time is in seconds, while the countdown takes milliseconds.
    this.left.until = home().getActEndTime(ActId.Rechargedays) * 1000;
    topUpActivity().getRechargeDayCountInfo()?.answered(this.show, this);
  }
  private take({ sort }: TaskRewardConfig) {
    topUpActivity().receiveDays(sort)?.answered(this.ask, this);
  }
  /**
   * `receives` is matched with `daySteps` by place, so both must have the same order and length.
   */
  private show({ receives, rechargeDay }: ActivitiesGetRechargeDayCountInfoOkPro) {
    showOffers(
      this.list,
      topUpActivity().daySteps.map((step, i) =>
        offerOf(step, receives[i]!, rechargeDay, () => this.take(step)),
      ),
    );
  }
}

function offerOf(
  { score, item_ids, item_nums }: TaskRewardConfig,
  isTaken: boolean,
  days: number,
  take: () => void,
): Offer {
  // For a step of 3 days, 5 days read (3/3) and can be claimed, while 2 days read (2/3) and the
  // button leads to the top-up page.
  const isReady = days >= score;
  return {
    title: `累计充值${score}天<color=#705839>(${Math.min(days, score)}/${score})</color>`,
    goods: getRewards(item_ids, item_nums),
    button: isReady ? { text: '领取', dot: true } : { text: '前往', look: 'jade' },
    done: isTaken && '已领取',
    onTap() {
      if (isReady) take();
      else leadTo(UIID.UIPayPrivilegeView, { type: 0 });
    },
  };
}
