/*
 * Shows the online gifts as a list, with a line that says whether one is ready, still to be waited
 * for, or all are taken. The model holds the state; the refresh event, the end of the countdown
 * and opening the view all lead to `InterfaceUpdate`, which reads it anew.
 */
import { Button, Countdown, Label, List, ref } from '@engine';
import { onlineRewards } from '../../data/activity/OnlineRewardsModel';
import { getReward } from '../../data/bag/goods';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ItemType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { onlineRewardItem } from './onlineRewardItem';

/** Gifts for staying, one after the other. */
export class OnlineRewardsViewUI extends UIView {
  private state = ref(Label);
  private time = ref(Countdown);
  private who = ref(Button);
  private rewards = ref(List);

  init() {
    this.rewards.onCell = (cell, i) => (cell.get(onlineRewardItem)!.data = i);
    this.time.onEnd = () => this.InterfaceUpdate();
    // Each step counts only by the first of its rewards. The last disciple among them gets the
    // button; when there is none the button is hidden, which is what the `!` in its handler relies
    // on.
    const goods = onlineRewards().steps.map(
        ({ item_ids, item_nums }) => getReward(item_ids, item_nums)!.base,
      ),
      disciple = goods.findLast(({ type }) => type === ItemType.Disciple);
    this.who.node.active = !!disciple;
    this.who.onTap = () => leadTo(UIID.UINotHave, { generalsId: disciple!.id });
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.REFRESH_ONLINE, this.InterfaceUpdate, this);
    this.InterfaceUpdate();
  }
  ask() {
    onlineRewards().onGetOnlineReward();
  }

  private InterfaceUpdate() {
    const { allisReceive, isReady, next, onlineDownTime, steps } = onlineRewards(),
      isWaiting = !allisReceive && !isReady;
    this.state.text = allisReceive ? '今日好礼已全部领取' : isReady ? '有一份好礼可以领取' : '领取倒计时：';
    this.time.node.active = isWaiting;
    // The countdown gets a new value only while it is shown, that is, while a gift is left and not
    // yet ready.
    if (isWaiting) this.time.value = onlineDownTime;
    this.rewards.count = steps.length;
    // `next` may be below zero, so -1 scrolls to the first row.
    this.rewards.scrollToIndex(Math.max(0, next));
  }
}
