/*
 * Puts the first entry of the login model's notice list on the screen, with a tick that is read
 * from noticePopUp and written back to it at each change. If the list is empty, a toast says so
 * and the screen leaves.
 */
import { Button, ref, RichText, Toggle } from '@engine';
import { loginModel } from '../../data/login/LoginModel';
import { noticePopUp } from '../../data/login/noticePopUp';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';

/** What the operator has to say at present. */
export class Notice extends UIView {
  private noticeItem = ref(RichText);
  private isPopUp = ref(Toggle);
  private confirm = ref(Button);

  onOpen(below: UIID | 0) {
    // Entries after the first are not shown.
    const [first] = loginModel().noticeList;
    if (!first) {
      this.whenSeen(() => TipsMgr.showTips('暂无公告'));
      return this.leave();
    }
    this.noticeItem.text = first.notice;
    noticePopUp.onShown(first.notice);
    this.isPopUp.checked = noticePopUp.isQuiet;
    this.confirm.onTap = () => this.close();
    this.isPopUp.onChange = checked => (noticePopUp.isQuiet = checked);
  }
}
