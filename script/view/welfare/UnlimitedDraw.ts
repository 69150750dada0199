/*
 * Shows the tasks of the draw campaign and the gift of the day. Everything on the screen is read
 * from the activity template model: opening subscribes `show` to the task event and draws what the
 * model holds already, while `ask` requests newer data. Taps on the gift's button read the model
 * again and either claim the gift or tell why that cannot be done.
 */
import { Button, List, ref } from '@engine';
import { Face } from '@kit';
import { activityTemplate } from '../../data/activity/ActivityTemplateModel';
import { getRewards } from '../../data/bag/goods';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Phrase, TaskStatus } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { tell } from '../../screens/phrases';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';
import { claimFace } from './claimFace';
import { unlimitedDrawItem } from './unlimitedDrawItem';

/** Free draws for the campaign's progress, and a gift each day. */
export class UnlimitedDraw extends UIView {
  private daily = ref(TsLayout);
  private take = ref(Button);
  private tasks = ref(List);

  init() {
    this.take.onTap = () => this.onReceive();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.UPDATE_DATA_TASKGIVING, this.show, this);
    this.show();
  }
  ask() {
    activityTemplate().getActivitiesTaskGiving();
  }

  private show() {
    const { dailyReward, unlimitedDrawList: tasks } = activityTemplate(),
      { Received, Completed } = TaskStatus;
    this.tasks.idOf = i => tasks[i]!.config.id;
    this.tasks.onCell = (cell, i) => (cell.get(unlimitedDrawItem)!.data = tasks[i]!);
    this.tasks.count = tasks.length;
    // Without a daily reward the tasks are filled all the same, and the gift's part stays as it
    // is.
    if (!dailyReward) return;
    const { config, state } = dailyReward;
    this.daily.data = getRewards(config.reward_item_ids, config.reward_item_num);
    this.take.node.get(Face)!.value = claimFace(state === Received, state === Completed);
  }
  private onReceive() {
    // With no daily reward `state` is undefined, so the tap ends in the recruit phrase. `config!`
    // holds because only an existing reward can be Completed.
    const { config, state } = activityTemplate().dailyReward ?? {};
    if (state === TaskStatus.Completed) activityTemplate().takeDraws(config!.id);
    else tell(state === TaskStatus.Received ? Phrase.TakenToday : Phrase.RecruitFirst);
  }
}
