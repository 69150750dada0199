/*
 * Shows one task of the draw campaign with its reward and a button of two uses: for an ongoing
 * task it leads to another tab, otherwise it claims the draws. Both the face and the tap follow
 * the state given at this filling.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { activityTemplate, type DrawTask } from '../../data/activity/ActivityTemplateModel';
import { getReward } from '../../data/bag/goods';
import { HallUIID, TaskStatus } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { leadToTab } from '../../screens/ways';
import { GridItem } from '../../ui/widgets';
import { claimFace } from './claimFace';

/** A point of the campaign, and the draws that it brings. */
export class unlimitedDrawItem extends ResKeeper {
  private grid = ref(GridItem);
  private good = ref(Label);
  private task = ref(Label);
  private go = ref(Button);

  set data({ config, state }: DrawTask) {
    const { id, reward_item_ids, reward_item_num, remark } = config,
      isOngoing = state === TaskStatus.Ongoing,
      reward = getReward(reward_item_ids, reward_item_num)!;
    this.grid.data = reward;
    this.good.text = `${reward.base.name}x${reward.count}`;
    this.task.text = remark;
    this.go.enabled = state !== TaskStatus.Received;
    // `claimFace` would gray out an ongoing task, but its button has to look usable because it
    // leads somewhere.
    this.go.node.get(Face)!.value = isOngoing
      ? { text: '前往', look: 'jade', gray: false, dot: false }
      : claimFace(state === TaskStatus.Received, state === TaskStatus.Completed);
    // A received task does not get here by a tap, since its button was disabled above.
    this.go.onTap = () => (isOngoing ? leadToTab(HallUIID.GoldUnion) : activityTemplate().takeDraws(id));
  }
}
