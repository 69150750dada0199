import { redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  MailDeleteMailPro,
  MailGetMailListOkPro,
  MailGetMailListPro,
  MailReadMailPro,
  MailReceiveMailItemPro,
} from '../../proto/mail';
import { recordsIn } from '../../utils/columns';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';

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
  constructor() {
    receive(MailGetMailListOkPro, this.onList, this);
  }
  private onList({ isRead, isReceive }: MailGetMailListOkPro) {
    RedDotControl.interest.opeRedDot(redDotType.Mail, [...isRead, ...isReceive].includes(false));
  }

  onGetMailList() {
    return send(MailGetMailListPro);
  }
  onReadMail(mailId: number) {
    return send(MailReadMailPro, { mailId })?.answered(this.onGetMailList, this);
  }
  /** with ALL_MAILS those that have been read */
  onDeleteMail(mailId: number) {
    return send(MailDeleteMailPro, { mailId })?.answered(this.onGetMailList, this);
  }
  onReceiveMailItem(mailId: number) {
    return send(MailReceiveMailItemPro, { mailId })?.answered(this.onGetMailList, this);
  }
}

export const mails = modelOf(MailModel);
