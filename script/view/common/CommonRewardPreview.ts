import { Button, ref } from '@engine';
import { Each } from '@kit';
import type { UIID } from '../../misc/UIID';
import { cellOf } from '../../ui/rewards';
import { UIView } from '../../ui/UIView';
import type { Reward } from '../../utils/goods';

/** What can be gained somewhere. */
export class CommonRewardPreview extends UIView {
  private goods = ref(Each);
  private ok = ref(Button);

  onOpen(_below: UIID | 0, rewards: Reward[]) {
    this.goods.value = rewards.map(cellOf);
    this.ok.onTap = this.leave;
  }
}
