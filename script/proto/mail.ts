/*
 * Declares the messages that list, read and delete mails and collect their attachments. Requests
 * name a single mail by mailId, and two of them give 0 a wider meaning. Registration comes last,
 * once the classes it passes on exist.
 */
import { AbstractData, ItemData, note, question, request } from './Base/AbstractData';
import { BOOLEANS, INT, INTS, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './mail';

export class MailGetMailListPro extends question<MailGetMailListOkPro>() {}
/** Attachments are joined by "|". */
export class MailGetMailListOkPro extends AbstractData.of({
  mailId: INTS,
  mailType: INTS,
  mailTitle: STRINGS,
  mailContent: STRINGS,
  sendTime: STRINGS,
  showItemIds: STRINGS,
  showItemNums: STRINGS,
  isRead: BOOLEANS,
  isAttach: BOOLEANS,
  isReceive: BOOLEANS,
  senderId: INTS,
  senderName: STRINGS,
}) {}
export class MailReadMailPro extends note<MailReadMailOkPro>().of({ mailId: INT }) {}
export class MailReadMailOkPro extends AbstractData {}
/** mailId 0 deletes all */
export class MailDeleteMailPro extends request<MailDeleteMailOkPro>().of({ mailId: INT }) {}
export class MailDeleteMailOkPro extends AbstractData {}
/** mailId 0 takes the attachments of all */
export class MailReceiveMailItemPro extends request<MailReceiveMailItemOkPro>().of({ mailId: INT }) {}
/**
 * mailId is a list here, unlike in the request, because one request with 0 can cover several
 * mails.
 */
export class MailReceiveMailItemOkPro extends ItemData.of({ mailId: INTS }) {}

register('MAIL', messages);
