import { AbstractData, question, request } from './Base/AbstractData';
import { BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './chat';

/** channel 0 the world, 2 the union; messageType 1 shares an item */
export class ChatSendMessagePro extends AbstractData.of({ channel: INT, playerId: INT, playerName: STRING, message: STRING, messageType: INT, messageFrom: INT }) {}
/** shown in a dialog */
export class ChatPopupMessagePro extends AbstractData.of({ message: STRING }) {}
/** the blacklist */
export class ChatGetContactsListPro extends question<ChatGetContactsListOkPro>() {}
/** offTimes -1: online */
export class ChatGetContactsListOkPro extends AbstractData.of({ playerInfos: STRINGS, offTimes: INTS }) {}
/** actType 2 puts a player on the blacklist, 1 takes him off */
export class ChatAddContactsPro extends request<ChatAddContactsOkPro>().of({ actType: BYTE, playerId: INT }) {}
export class ChatAddContactsOkPro extends AbstractData.of({ actType: BYTE, playerId: INT }) {}
/** 0 the world, 2 the union */
export class ChatGetWorldChatRecordPro extends question<ChatGetWorldChatRecordOkPro>().of({ channel: INT }) {}
/** newest last; chatNum: free messages of today that are used */
export class ChatGetWorldChatRecordOkPro extends AbstractData.of({ channel: INT, worldChatRecord: STRINGS, chatNum: INT }) {}
/** one line of a channel, as JSON */
export class ChatReceiveStringMessagePro extends AbstractData.of({ data: STRING }) {}

register('CHAT', messages);
