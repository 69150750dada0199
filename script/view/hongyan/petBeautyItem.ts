/*
 * Shows one good and spends it on a beauty when its button is tapped. The handler is bound once
 * and reads id, partnerId and onUsed at the tap, so the owner must have set them by then.
 */
import { Button, Label, ref } from '@engine';
import { getReward } from '../../data/bag/goods';
import { beauties } from '../../data/hongyan/HongYanModel';
import { ResKeeper } from '../../res/ResKeeper';
import { hasGood } from '../../screens/cost';
import { GridItem } from '../../ui/widgets';

/** A pastime that can be shared with a beauty. */
export class petBeautyItem extends ResKeeper {
  private good = ref(GridItem);
  private title = ref(Label);
  private remark = ref(Label);
  private use = ref(Button);
  partnerId = 0;
  onUsed = () => {};
  private id = 0;

  onLoad() {
    this.use.onTap = () => {
      // The stock is checked first; onUsed runs only once a request has been sent and answered.
      if (hasGood(this.id, 1))
        beauties().onUsePartnerItem(this.id, this.partnerId)?.answered(this.onUsed, this);
    };
  }
  set data(id: number) {
    this.id = id;
    const reward = getReward(id)!;
    this.good.data = reward;
    this.title.text = reward.base.name;
    this.remark.text = reward.base.remark;
  }
}
