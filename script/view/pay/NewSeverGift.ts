/*
 * Shows how far the day's purchases have come towards a goal and offers the gift or the way to
 * pay. ask() fetches the day's sum and whether the gift is taken, and show() derives the bar, the
 * button's face and its action from these. The toggle is kept apart from that, in local storage.
 */
import { Button, Countdown, Progress, ref, storage, Toggle } from '@engine';
import { Face } from '@kit';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { home } from '../../data/home/HomeModel';
import { IGNORED, dateToday } from '../../data/home/offers';
import { ActId } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import type { ActivitiesGetOpenRechargeInfoOkPro } from '../../proto/activities';
import { goPayView } from '../../screens/cost';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** A gift on each of the first three days, for who has bought for so much on that day. */
export class NewSeverGift extends UIView {
  private left = ref(Countdown);
  private progress = ref(Progress);
  private goods = ref(TsLayout);
  private go = ref(Button);
  private quiet = ref(Toggle);

  init() {
    // The date is stored rather than a flag, so the choice lapses by itself when the day changes:
    // show() ticks the toggle only if the stored date is today's.
    this.quiet.onChange = isQuiet => storage.set(IGNORED, isQuiet ? dateToday() : '');
  }
  onOpen(below: UIID | 0) {
    this.left.until = home().getActEndShowTime(ActId.newSeverGift) * 1000;
    this.activity = ActId.newSeverGift;
  }
  ask() {
    this.veilUntil(activityTemplate().getNewSeverDatas()?.answered(this.show, this), this.go);
  }

  private show({ receive: isTaken, dailyNum }: ActivitiesGetOpenRechargeInfoOkPro) {
    const goal = activityTemplate().newServerGoal;
    this.quiet.checked = storage.get(IGNORED) === dateToday();
    // Without a goal the bar, the goods and the button are left as they were.
    if (!goal) return;
    const { process, reward_item_ids, reward_item_num } = goal,
      isReached = dailyNum >= process,
      isReady = isReached && !isTaken;
    // Capped so the bar never overshoots: 80 towards a goal of 60 is shown as 60 of 60.
    this.progress.value = [Math.min(dailyNum, process), process];
    this.goods.data = getRewards(reward_item_ids, reward_item_num);
    this.go.enabled = !isTaken;
    this.go.node.get(Face)!.value = {
      text: isTaken ? '已领取' : isReached ? '领取' : '充值',
      gray: isTaken,
      dot: isReady,
    };
    // Testing isReached is enough, since the button is disabled once the gift is taken. Both ways
    // close the window, so the result is not shown here.
    this.go.onTap = () => {
      if (isReached) activityTemplate().getNewSeverGift();
      else goPayView();
      this.close();
    };
  }
}
