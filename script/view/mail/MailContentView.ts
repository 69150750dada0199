/*
 * Shows one letter and offers either to take what lies in it or to delete it. onOpen paints the
 * letter it was handed, while ask fetches the list and repaints from the entry with the same
 * mailId. Taking the goods leads back to ask, and deleting closes the view.
 */
import { Button, Label, Node, ref, RichText } from '@engine';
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
  /** elsewhere: who goes on tapping throws nothing away */
  private deleteBtn = ref(Button);
  private mail?: Mail;

  init() {
    this.takeBtn.onTap = () => mails().onReceiveMailItem(this.mail!.mailId)?.answered(this.ask, this);
    this.deleteBtn.onTap = () => mails().onDeleteMail(this.mail!.mailId)?.answered(this.close, this);
  }
  onOpen(below: UIID | 0, mail?: Mail) {
    // Without a letter the view leaves before this.mail is set, which the handlers and ask rely
    // on.
    if (!mail) return this.leave();
    // A copy of its own, so that replacing a field here would not touch the caller's object.
    this.mail = { ...mail };
    this.initialize(this.mail);
  }
  ask() {
    mails()
      .onGetMailList()
      ?.answered(list => {
        // The letter may be gone from the new list, and then the view closes.
        const mail = mailsOf(list).find(({ mailId }) => mailId === this.mail!.mailId);
        if (mail) this.initialize((this.mail = mail));
        else this.close();
      }, this);
  }
  private initialize(mail: Mail) {
    this.mailTitle.text = mail.mailTitle;
    this.mailContent.text = mail.mailContent;
    this.sender.text = mail.senderName;
    this.sendTime.text = mail.sendTime;
    this.attachment.active = mail.isAttach;
    // The empty list also clears the goods of a letter shown before.
    this.rewards.data = mail.isAttach ? getRewards(mail.showItemIds, mail.showItemNums) : [];
    this.received.active = mail.isAttach && mail.isReceive;
    this.takeBtn.node.active = mail.isAttach && !mail.isReceive;
    // Reads the line above, so the order counts: deleting is offered only when nothing is left to
    // take.
    this.deleteBtn.node.active = !this.takeBtn.node.active;
  }
}
