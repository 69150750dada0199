/*
 * Shows the gift of the chosen weekend day and offers the button for today's alone. `today`
 * remembers the day for which the page was last turned; `show` compares it with the clock and goes
 * through `turnTo` when the two differ, which selects the new day and draws again.
 */
import { Button, ref } from '@engine';
import { TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { loginWeekend as weekend, WEEKEND_DAYS, weekendToday } from '../../data/activity/LoginWeekendModel';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

/** Gifts of the long weekend: today's can be taken. */
export class loginWeekend extends ResKeeper {
  private tgTab = ref(TabGroup);
  private lyReward = ref(TsLayout);
  private receiveBtn = ref(Button);
  private today = -1;

  onLoad() {
    this.tgTab.onChange = () => this.show();
    this.receiveBtn.onTap = () => weekend().onReceiveItem()?.answered(this.show, this);
  }
  onEnable() {
    this.turnTo(weekendToday());
  }
  ask() {
    weekend().onGetWeeklyReward()?.answered(this.show, this);
  }

  private turnTo(today: number) {
    // This must be stored before `show` runs, or `show` would find a different day and call back
    // here without end.
    this.today = today;
    this.tgTab.value = Math.max(0, today);
    this.show();
  }
  private show() {
    const today = weekendToday();
    // midnight has passed
    if (today !== this.today) return this.turnTo(today);
    const day = this.tgTab.value,
      { reward_item_ids, reward_item_num } = ConfigHelper.getActivitiesContentConfig(
        WEEKEND_DAYS[day]!.content,
      )!;
    this.lyReward.data = getRewards(reward_item_ids, reward_item_num);
    // The tab is at least 0, so with a negative `today` no tab matches and the button is hidden.
    this.receiveBtn.node.active = day === today && !weekend().isReceive;
  }
}
