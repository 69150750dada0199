import { Button, ref } from '@engine';
import type { UIID } from '../../misc/UIID';
import { TsLayout } from '../../ui/TsLayout';
import { UIView } from '../../ui/UIView';
import type { Reward } from '../../utils/goods';

/** What can be gained somewhere. */
export class CommonRewardPreview extends UIView {
  private goods = ref(TsLayout);
  private ok = ref(Button);

  onOpen(_below: UIID | 0, rewards: Reward[]) {
    this.goods.data = rewards;
    this.ok.onTap = this.leave;
  }
}
