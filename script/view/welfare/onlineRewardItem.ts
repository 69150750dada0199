/*
 * Shows one gift for time spent online, found by its place in the model's steps. A gift is taken,
 * next in turn or still to come; the button's look and the answer to a tap both follow from that.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { onlineRewards } from '../../data/activity/OnlineRewardsModel';
import { getReward } from '../../data/bag/goods';
import { Phrase } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';
import { tell } from '../../screens/phrases';
import { TipsMgr } from '../../screens/TipsMgr';
import { GridItem } from '../../ui/widgets';
import { inUnits } from '../../utils/durations';
import { claimFace } from './claimFace';

/** One gift for staying. */
export class onlineRewardItem extends ResKeeper {
  private grid = ref(GridItem);
  private good = ref(Label);
  private when = ref(Label);
  private btn = ref(Button);

  /** the gift's place */
  set data(place: number) {
    // Until the online data is there, no gift counts as taken. With `next` at 1 and a gift ready,
    // place 1 alone can be claimed, even if place 2 is untaken too.
    const { steps, onlineRewardData, isReady, next } = onlineRewards(),
      { time, item_ids, item_nums } = steps[place]!,
      isTaken = !!onlineRewardData?.receives[place],
      isNext = isReady && place === next;
    this.grid.lbExtraName = this.good;
    this.grid.data = getReward(item_ids, item_nums);
    // The name is read back from the grid, so the grid has to be filled first.
    this.good.text = this.grid.data!.base.name;
    this.when.text = `在线${inUnits(time)}`;
    this.btn.node.get(Face)!.value = claimFace(isTaken, isNext);
    this.btn.onTap = () => {
      if (isTaken) TipsMgr.showTips('已领取');
      else if (isNext) onlineRewards().onReceiveItem();
      else tell(Phrase.TooEarlyOnline);
    };
  }
}
