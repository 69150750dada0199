import { Button, EditBox, events, ref, storage } from '@engine';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';

const ACCOUNT = 'memid',
  /** the channel of accounts that are typed without one */
  CHANNEL = '1|',
  /** channel number and account */
  FORM = /^\d+\|./;

/** Takes the place of a login SDK: the player types an account, with or without the number of a channel before it. */
export class WebTestLogin extends ResKeeper {
  private userInfo = ref(EditBox);
  private enterBtn = ref(Button);

  onLoad() {
    this.enterBtn.onTap = this.userInfo.onSend = () => this.onLogin();
  }
  onEnable() {
    const account = storage.get(ACCOUNT) ?? '';
    this.userInfo.text = account.startsWith(CHANNEL) ? account.slice(CHANNEL.length) : account;
  }
  private onLogin() {
    const typed = this.userInfo.text.trim(),
      account = typed && !typed.includes('|') ? CHANNEL + typed : typed;
    if (this.cacheUserID(account)) events.emit('loginSuccess', account, '');
    else TipsMgr.showTips('请输入正确格式');
  }
  /** keeps an account for the next time, if it is one */
  private cacheUserID(account: string) {
    const isValid = FORM.test(account);
    if (isValid) storage.set(ACCOUNT, account);
    return isValid;
  }
}
