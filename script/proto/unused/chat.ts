/*
 * Declares the chat messages: incoming data, channel changes, friend lists, private messages,
 * bulletins and notices. Lists are sent as columns, one array per property, so a single friend or
 * message is read at the same index in each array. Some Ok classes are not named by any request or
 * question here and therefore have no typed sender. Registration under CHAT comes last, once the
 * classes it exposes are ready.
 */
import { AbstractData, question, request } from '../Base/AbstractData';
import { BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './chat';

export class ChatReceiveMessagePro extends AbstractData.of({ data: BYTES }) {}
/**
 * Carries the difference, not the full set: channels to add and to remove, named by strings.
 */
export class ChatSyncChannelsPro extends AbstractData.of({ toSession: INT, add: STRINGS, remove: STRINGS }) {}
export class ChatGetHornNumberOkPro extends AbstractData.of({ hornNum: INT, voiceNum: INT }) {}
export class ChatGetOnlineFriendListPro extends question<ChatGetOnlineFriendListOkPro>().of({ from: INT }) {}
export class ChatGetOnlineFriendListOkPro extends AbstractData.of({
  playerId: INTS,
  playerName: STRINGS,
  playerLevel: INTS,
  playerRoleId: INTS,
  playerHeadUrl: STRINGS,
  playerHeadId: INTS,
}) {}
export class ChatGetConsortiaFriendListPro extends question<ChatGetConsortiaFriendListOkPro>().of({ from: INT }) {}
/**
 * Matches ChatGetOnlineFriendListOkPro except that it has playerProfession where that one has
 * playerRoleId.
 */
export class ChatGetConsortiaFriendListOkPro extends AbstractData.of({
  playerId: INTS,
  playerName: STRINGS,
  playerLevel: INTS,
  playerProfession: INTS,
  playerHeadUrl: STRINGS,
  playerHeadId: INTS,
}) {}
export class ChatRemoveContactsPro extends request<ChatRemoveContactsOkPro>().of({ actType: BYTE, playerId: INT }) {}
/**
 * Echoes both request fields, so the contact can be dropped from the reply alone.
 */
export class ChatRemoveContactsOkPro extends AbstractData.of({ actType: BYTE, playerId: INT }) {}
/**
 * Sends no fields and names no reply type; ChatReceivePersonMessagePro is a separate message that
 * the type checker does not link to it.
 */
export class ChatGetPersonMessagePro extends AbstractData {}
/**
 * Three groups of columns describe people: sender, need and player. They are not alike: sender has
 * senderRoleId where need has needProfession, and the receiver appears only as receiverId.
 * sendTime is a list of strings.
 */
export class ChatReceivePersonMessagePro extends AbstractData.of({
  id: INTS,
  senderId: INTS,
  senderName: STRINGS,
  senderLevel: INTS,
  senderVipLevel: INTS,
  senderRoleId: INTS,
  senderHeadId: INTS,
  sendTime: STRINGS,
  content: STRINGS,
  receiverId: INTS,
  needId: INTS,
  needName: STRINGS,
  needLevel: INTS,
  needVipLevel: INTS,
  needProfession: INTS,
  needHeadId: INTS,
  playerId: INTS,
  playerName: STRINGS,
  playerHeadId: INTS,
}) {}
export class ChatClearPersonMessagePro extends request<ChatClearPersonMessageOkPro>().of({ maxReceiveId: INT, playerId: INT }) {}
export class ChatGetBulletinContentPro extends question<ChatGetBulletinContentOkPro>().of({ bulletinId: INT }) {}
export class ChatGetBulletinContentOkPro extends AbstractData.of({ bulletinContent: STRING }) {}
export class ChatGetSystemNoticeOkPro extends AbstractData.of({ tabId: INTS, tabName: STRINGS, title: STRINGS, content: STRINGS, tid: INTS, aid: INTS }) {}
export class ChatClearPersonMessageOkPro extends AbstractData {}
export class ChatGetChangeChatRecordPro extends question<ChatGetChangeChatRecordOkPro>() {}
export class ChatGetChangeChatRecordOkPro extends AbstractData.of({ changeChatRecord: STRINGS }) {}

// The server knows no ids for these: they never travel.
export class ChatChangeChannelPro extends AbstractData.of({ channelId: INT }) {}
export class ChatPushPlayerEventOkPro extends AbstractData.of({ eventId: INTS, employeeId: INTS, configId: INTS }) {}

register('CHAT', messages);
