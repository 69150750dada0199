import { Button, ref } from '@engine';
import type { UIID } from '../../names/UIID';
import { TsLayout } from '../../ui/TsLayout';
import { UIView } from '../../screens/UIView';
import type { Reward } from '../../data/bag/goods';

/** What can be gained somewhere. */
export class CommonRewardPreview extends UIView {
  private goods = ref(TsLayout);
  private ok = ref(Button);

  onOpen(_below: UIID | 0, rewards: Reward[]) {
    this.goods.data = rewards;
    this.ok.onTap = this.leave;
  }
}
