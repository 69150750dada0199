/*
 * Shows the player's letters in a list, with their number against the limit and two buttons that
 * delete or receive for the whole box. The answer to either button leads back to ask, which
 * fetches the list again and hands it to show. The letters must be stored there before the list
 * gets its count, because the cell callbacks index into them.
 */
import { Button, Label, List, Node, ref } from '@engine';
import { type Mail, mails, mailsOf } from '../../data/mail/MailModel';
import { ALL_MAILS, MOST_MAILS } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { MailItem } from './MailItem';

const isWaiting = ({ isRead, isReceive }: Mail) => !isRead || !isReceive;

/** All letters that the player has got. */
export class MailView extends UIView {
  private list = ref(List);
  private amount = ref(Label);
  private buttons = ref(Node);
  private deleteRead = ref(Button);
  private receiveAll = ref(Button);
  private letters: Mail[] = [];

  init() {
    this.deleteRead.onTap = () => mails().onDeleteMail(ALL_MAILS)?.answered(this.ask, this);
    this.receiveAll.onTap = () => mails().onReceiveMailItem(ALL_MAILS)?.answered(this.ask, this);
    this.list.idOf = i => this.letters[i]!.mailId;
    this.list.onCell = (row, i) => (row.get(MailItem)!.data = this.letters[i]!);
    this.keepsAsking();
  }
  onOpen(below: UIID | 0) {
    this.buttons.active = false;
  }
  ask() {
    mails()
      .onGetMailList()
      ?.answered(list => this.show(mailsOf(list)), this);
  }
  private show(letters: Mail[]) {
    // Only a box that was empty before is scrolled. When no letter waits, findIndex gives -1,
    // which becomes 0, the top.
    const isFirst = !this.letters.length;
    this.letters = letters;
    this.list.count = letters.length;
    // the latest lie at the end: he sees for which one he was called
    if (isFirst) this.list.scrollToIndex(Math.max(0, letters.findIndex(isWaiting)));
    this.amount.text = `当前邮件：${letters.length}/${MOST_MAILS}`;
    this.buttons.active = letters.length > 0;
  }
}
