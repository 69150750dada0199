import { send } from '../../network/talk';
import {
  MailDeleteMailPro,
  type MailGetMailListOkPro,
  MailGetMailListPro,
  MailReadMailPro,
  MailReceiveMailItemPro,
} from '../../proto/mail';
import { recordsIn } from '../../utils/columns';
import { modelOf } from '../modelOf';

/** in place of a letter's id */
export const ALL_MAILS = 0;

export interface Mail {
  mailId: number;
  mailTitle: string;
  /** rich text */
  mailContent: string;
  sendTime: string;
  /** goods that came with it, joined by "|" */
  showItemIds: string;
  showItemNums: string;
  isRead: boolean;
  isAttach: boolean;
  /** nothing lies in it that could be taken */
  isReceive: boolean;
  senderName: string;
}
/** the letters of a reply, the oldest first */
export const mailsOf = (list: MailGetMailListOkPro): Mail[] =>
  recordsIn(
    list,
    'mailId mailTitle mailContent sendTime showItemIds showItemNums isRead isAttach isReceive senderName',
  ).sort((one, other) => (one.sendTime < other.sendTime ? -1 : Number(one.sendTime > other.sendTime)));

/** The letters lie on the server: whoever changes one asks for all of them again. */
export class MailModel {
  onGetMailList() {
    return send(MailGetMailListPro);
  }
  onReadMail(mailId: number) {
    return send(MailReadMailPro, { mailId });
  }
  /** with ALL_MAILS those that have been read */
  onDeleteMail(mailId: number) {
    return send(MailDeleteMailPro, { mailId });
  }
  onReceiveMailItem(mailId: number) {
    return send(MailReceiveMailItemPro, { mailId });
  }
}

export const mails = modelOf(MailModel);
