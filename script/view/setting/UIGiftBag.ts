import { Button, EditBox, ref } from '@engine';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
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
