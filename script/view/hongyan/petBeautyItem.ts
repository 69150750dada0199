import { Button, Label, ref } from '@engine';
import { beauties } from '../../data/hongyan/HongYanModel';
import { ResKeeper } from '../../res/ResKeeper';
import { GridItem } from '../../ui/widgets';
import { hasGood } from '../../utils/cost';
import { getReward } from '../../utils/goods';

/** A pastime that can be shared with the current beauty. */
export class petBeautyItem extends ResKeeper {
  private good = ref(GridItem);
  private title = ref(Label);
  private remark = ref(Label);
  private use = ref(Button);

  set data(id: number) {
    const reward = getReward(id)!;
    this.good.data = reward;
    this.title.text = reward.base.name;
    this.remark.text = reward.base.remark;
    this.use.onTap = () => hasGood(id, 1) && beauties().onUsePartnerItem(id);
  }
}
