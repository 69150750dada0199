/*
 * Shows the ranking prizes of the pack whose tab is chosen, with the time left until the contest
 * ends. The opener passes the tab's index, and every change of tab refills the same list.
 */
import { Countdown, List, ref } from '@engine';
import { TabGroup } from '@kit';
import { ConfigManager } from '../../config/ConfigManager';
import { home } from '../../data/home/HomeModel';
import { ActId, CENTER_PACKS } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { rewardItem } from './rewardItem';

/** The three packs that the places of the contest bring. It is opened with the place of one of them. */
export class EmperorRewardView extends UIView {
  private tabs = ref(TabGroup);
  private left = ref(Countdown);
  private list = ref(List);

  init() {
    this.tabs.onChange = () => this.show();
  }
  onOpen(below: UIID | 0, pack: number) {
    this.activity = ActId.ACTIVITY_103;
    this.left.until = home().getActEndTime(ActId.ACTIVITY_103) * 1000;
    this.tabs.value = pack;
    // Called directly, so the first filling does not depend on the assignment above raising
    // onChange.
    this.show();
  }
  private show() {
    // The tab index picks the prize type, whose config rows become the cells in their order.
    const type = CENTER_PACKS[this.tabs.value]!,
      prizes = ConfigManager.getConfigListByType('RankRewardConfig', type);
    this.list.onCell = (row, i) => (row.get(rewardItem)!.data = prizes[i]!);
    this.list.count = prizes.length;
  }
}
