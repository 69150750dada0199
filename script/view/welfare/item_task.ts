/*
 * Shows one step of the fund: the level it needs, its goods and whether they can be taken. The
 * setter draws everything and hands the same step to the button, whose tap asks the model again
 * before it claims.
 */
import { Button, Label, ref } from '@engine';
import { BAD, Face, GOOD } from '@kit';
import { cornucopia, type FundStep } from '../../data/activity/CornucopiaModel';
import { getRewards } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { TsLayout } from '../../ui/widgets';
import { claimFace } from './claimFace';

/** What the fund pays at a level of the sect. */
export class item_task extends ResKeeper {
  private desc = ref(Label);
  private level = ref(Label);
  private goods = ref(TsLayout);
  private take = ref(Button);

  set data(step: FundStep) {
    const { task, receiveBox } = step,
      { playerLevel } = player().playerInfo;
    this.desc.text = task.task_desc;
    this.level.text = `(${playerLevel}/${task.score})`;
    // Reaching the level exactly is enough: 20 of 20 is GOOD, 19 of 20 is BAD.
    this.level.accent = playerLevel >= task.score ? GOOD : BAD;
    this.goods.data = getRewards(task.item_ids, task.item_nums);
    this.take.node.get(Face)!.value = claimFace(receiveBox, cornucopia().isReady(step));
    // A step that is not ready is gray but still takes taps, so that `click_Get` can say what is
    // lacking.
    this.take.enabled = !receiveBox;
    this.take.onTap = () => this.click_Get(step);
  }
  private click_Get(step: FundStep) {
    if (!cornucopia().levelBuy) TipsMgr.showTips('请先投喂');
    else if (cornucopia().isReady(step)) cornucopia().ReceiveAward(step.task.sort, step.task.type);
    else TipsMgr.showTips('等级不足');
  }
}
