import { Button, Label, Node, ref, RichText } from '@engine';
import { Face } from '@kit';
import { getRewards } from '../../data/bag/goods';
import { type Mail, mails, mailsOf } from '../../data/mail/MailModel';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { TsLayout } from '../../ui/widgets';

/** A letter, and what lies in it. */
export class MailContentView extends UIView {
  private mailTitle = ref(Label);
  private mailContent = ref(RichText);
  private sender = ref(Label);
  private sendTime = ref(Label);
  private attachment = ref(Node);
  private rewards = ref(TsLayout);
  private received = ref(Node);
  private takeBtn = ref(Button);
  private mail?: Mail;

  init() {
    this.takeBtn.onTap = () => this.onOnekeyReceive();
  }
  onOpen(below: UIID | 0, mail?: Mail) {
    if (!mail) return this.leave();
    this.mail = { ...mail };
    this.initialize(this.mail);
  }
  ask() {
    mails()
      .onGetMailList()
      ?.answered(list => {
        const mail = mailsOf(list).find(({ mailId }) => mailId === this.mail!.mailId);
        if (mail) this.initialize((this.mail = mail));
        else this.close();
      }, this);
  }
  private get isFull() {
    return !!this.mail && this.mail.isAttach && !this.mail.isReceive;
  }
  private initialize(mail: Mail) {
    this.mailTitle.text = mail.mailTitle;
    this.mailContent.text = mail.mailContent;
    this.sender.text = mail.senderName;
    this.sendTime.text = mail.sendTime;
    this.attachment.active = mail.isAttach;
    this.rewards.data = mail.isAttach ? getRewards(mail.showItemIds, mail.showItemNums) : [];
    this.received.active = mail.isAttach && mail.isReceive;
    this.takeBtn.node.get(Face)!.value = this.isFull
      ? { text: '领取', look: 'red' }
      : { text: '删除', look: 'wood' };
  }
  private onOnekeyReceive() {
    const { mailId } = this.mail!;
    if (this.isFull) mails().onReceiveMailItem(mailId)?.answered(this.ask, this);
    else mails().onDeleteMail(mailId)?.answered(this.close, this);
  }
}
