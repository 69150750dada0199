import { Button, EditBox, ref } from '@engine';
import type { UIID } from '../../misc/UIID';
import { UIView } from '../../ui/UIView';
import { redeem } from './redeem';

/** A window for gift codes. */
export class UIGiftBag extends UIView {
  private editBox = ref(EditBox);
  private get = ref(Button);

  onOpen(below: UIID | 0) {
    this.editBox.text = '';
    this.get.onTap = () => redeem(this.editBox);
  }
}
