import { Button, EditBox, ref } from '@engine';
import type { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { AdminReactionMessagePro } from '../../proto/admin';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

/** A word to the operator. */
export class UIService extends UIView {
  private editBox = ref(EditBox);
  private can = ref(Button);

  onOpen(below: UIID | 0) {
    this.editBox.text = '';
    this.can.onTap = () =>
      void send(AdminReactionMessagePro, { message: this.editBox.text })?.answered(this.RefreshChat, this);
  }
  private RefreshChat() {
    TipsMgr.showTips('发送成功');
    this.close();
  }
}
