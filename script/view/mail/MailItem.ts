/*
 * Paints one row of the mail list from the letter given to data, and opens that letter on a tap.
 * The same letter is kept for onSelected, which reports it as read if need be.
 */
import { Button, Label, Node, ref, Sprite } from '@engine';
import { type Mail, mails } from '../../data/mail/MailModel';
import { UIID } from '../../names/UIID';
import { ResKeeper } from '../../res/ResKeeper';
import { uiManager } from '../../screens/UIManager';

/** A letter in the list. A tap opens it. */
export class MailItem extends ResKeeper {
  private icon = ref(Sprite);
  private mailTitle = ref(Label);
  private sender = ref(Label);
  private sendTime = ref(Label);
  private attachment = ref(Node);
  private received = ref(Node);
  private dot = ref(Node);
  private mail!: Mail;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onSelected();
  }
  /**
   * Each part is set for both outcomes, so a row can be given another letter without keeping
   * traces of the last.
   */
  set data(mail: Mail) {
    const { isRead, isAttach, isReceive } = mail;
    this.mail = mail;
    this.setCommonSprite(this.node.get(Sprite)!, isRead ? 'yj_mcdi' : 'yj_mcjsdi', 'Function', 'mail/');
    this.setCommonSprite(this.icon, isRead ? 'ydyj' : 'yj', 'Function', 'mail/');
    this.mailTitle.text = mail.mailTitle;
    this.sender.text = mail.senderName;
    this.sendTime.text = mail.sendTime;
    this.attachment.active = !isReceive;
    this.received.active = isRead && isReceive && isAttach;
    // An unread letter gets the dot if it has an attachment, a read one as long as isReceive is
    // false.
    this.dot.active = isRead ? !isReceive : isAttach;
  }
  private onSelected() {
    // Only an unread letter is reported to the model; it opens in either case, without waiting for
    // an answer.
    if (!this.mail.isRead) mails().onReadMail(this.mail.mailId);
    uiManager.open(UIID.UIMailContent, this.mail);
  }
}
