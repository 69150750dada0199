/*
 * Declares the messages for friendships, invitations, player search and gifts between friends.
 * Each outgoing class names its answer as a type argument, which is erased at run time, so an
 * answer may be declared further down, as the one to the search is. The module imports itself to
 * hand its classes to register as one namespace.
 */
import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './friend';

export class FriendGetFriendListPro extends question<FriendGetFriendListOkPro>() {}
/**
 * The lists run side by side, one entry for each friend; the single numbers are totals for the
 * player.
 */
export class FriendGetFriendListOkPro extends AbstractData.of({
  friendCount: INT,
  maxFriendCount: INT,
  playerInfoJson: STRINGS,
  /** 0 can be given to, 1 has a gift for the player, 2 was given to */
  sendGiftStatus: INTS,
  online: BOOLEANS,
  /** last logout, in epoch seconds */
  offTimes: INTS,
  receiveNum: INT,
  maxReceiveNum: INT,
  sendNum: INT,
  maxSendNum: INT,
}) {}
/** asks for friendship, and accepts those who asked */
export class FriendAddFriendPro extends request<FriendAddFriendOkPro>().of({ playerId: INTS }) {}
export class FriendAddFriendOkPro extends AbstractData.of({ playerId: INTS, message: STRING }) {}
/**
 * friendId is a list despite its name, so one request can cover several friends.
 */
export class FriendDeleteFriendPro extends request<FriendDeleteFriendOkPro>().of({ friendId: INTS }) {}
export class FriendDeleteFriendOkPro extends AbstractData {}
export class FriendGetInviteListPro extends question<FriendGetInviteListOkPro>() {}
export class FriendGetInviteListOkPro extends AbstractData.of({ friendCount: INT, maxFriendCount: INT, playerInfoJson: STRINGS, inviteTimes: INTS }) {}
export class FriendRejectFriendPro extends request<FriendRejectFriendOkPro>().of({ playerId: INTS }) {}
export class FriendRejectFriendOkPro extends AbstractData {}
export class FriendGetFriendStatusPro extends question<FriendGetFriendStatusOkPro>() {}
/** pushed when the list of friends has changed */
export class FriendGetFriendStatusOkPro extends AbstractData.of({ newFriend: BOOLEAN, newInvite: BOOLEAN, playerJson: STRING }) {}
/** by id or by name; the other is 0 or empty */
export class FriendSearchFriendPro extends question<FriendSearchFriendOkPro>().of({ friendId: INT, friendName: STRING }) {}
/**
 * The text given to request must match the name of the boolean field declared here; rename both
 * together.
 */
export class FriendGetFriendRecommendListPro extends request<FriendGetFriendRecommendListOkPro>('refresh').of({ refresh: BOOLEAN, sex: INT }) {}
export class FriendGetFriendRecommendListOkPro extends AbstractData.of({ playerInfoJson: STRINGS, offTimes: INTS, online: BOOLEANS, status: INTS }) {}
/**
 * Holds single values where the lists above hold arrays, so it describes one player.
 */
export class FriendSearchFriendOkPro extends AbstractData.of({ playerInfoJson: STRING, offTime: INT, online: BOOLEAN, friendStatus: BYTE }) {}
export class FriendSendGiftPro extends request<FriendSendGiftOkPro>().of({ friendId: INTS }) {}
export class FriendSendGiftOkPro extends AbstractData {}
export class FriendReceiveGiftPro extends request<FriendReceiveGiftOkPro>().of({ friendId: INTS }) {}
export class FriendReceiveGiftOkPro extends ItemData.of({ receiveMaxNum: INT, receivePlayerIds: INTS, sendGiftStatus: INTS }) {}

// Has to stay last: the classes in the namespace are uninitialised until their declarations above
// have run.
register('FRIEND', messages);
