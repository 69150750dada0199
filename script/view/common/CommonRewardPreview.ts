/*
 * Lists the rewards it is opened with in a grid of goods, and leaves when ok is tapped.
 */
import { Button, ref } from '@engine';
import type { Reward } from '../../data/bag/goods';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/TsLayout';

/** What can be gained somewhere. */
export class CommonRewardPreview extends UIView {
  private goods = ref(TsLayout);
  private ok = ref(Button);

  onOpen(_below: UIID | 0, rewards: Reward[]) {
    this.goods.data = rewards;
    this.ok.onTap = this.leave;
  }
}
