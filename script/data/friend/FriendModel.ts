/*
 * Keeps the player's friends and blocked players in step with the server. The request methods just
 * send; the answers reach the handlers registered in the constructor, which store the data, set
 * red dots and raise events for listeners. Adding, deleting, rejecting or taking a gift changes
 * nothing here directly: once the server has answered, the list concerned is asked for again. The
 * ids of blocked players live in the player's own record, while their full rows are kept here.
 */
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { Contact, HERE, redDotType } from '../../names/enums';
import { receive, send } from '../../network/talk';
import {
  ChatAddContactsOkPro,
  ChatAddContactsPro,
  ChatGetContactsListOkPro,
  ChatGetContactsListPro,
} from '../../proto/chat';
import {
  FriendAddFriendOkPro,
  FriendAddFriendPro,
  FriendDeleteFriendPro,
  FriendGetFriendListOkPro,
  FriendGetFriendListPro,
  FriendGetFriendRecommendListPro,
  FriendGetInviteListOkPro,
  FriendGetInviteListPro,
  FriendReceiveGiftPro,
  FriendRejectFriendPro,
  FriendSearchFriendPro,
  FriendSendGiftPro,
} from '../../proto/friend';
import { TipsMgr } from '../../screens/TipsMgr';
import { modelOf } from '../modelOf';
import { player } from '../player/PlayerInfoModel';
import { getPlayerInformation, type PlayerInfoVo } from '../player/PlayerInfoVo';
import { RedDotControl } from '../redDot/RedDotControl';
import { GIFT_WAITS } from './rows';

interface Blocked {
  playerInformation: PlayerInfoVo;
  online: boolean;
  /** when he was last here, in epoch seconds; 0 while he is */
  offTimes: number;
}

/**
 * A record that yields no player is dropped, so the result can be shorter than the input and its
 * places no longer match arrays that run parallel to the records.
 */
const playersOf = (records: string[]) => records.map(getPlayerInformation).filter(one => one !== undefined);

/** Whom the player knows, and whom he does not want to hear. */
export class FriendModel {
  /** ids of the friends, as the server listed them last */
  arr_friendId: number[] = [];
  /**
   * Full rows for display, replaced as a whole by every contacts answer; the matching ids are kept
   * apart in the player's record.
   */
  arr_blacklis: Blocked[] = [];
  // friends, gifts taken and gifts made today, each with its limit
  friendCount = 0;
  /**
   * Both counts start at 0, so isFull is true (0 >= 0) until the first friend list has arrived.
   */
  maxFriendCount = 0;
  receiveNum = 0;
  maxReceiveNum = 0;
  sendNum = 0;
  maxSendNum = 0;

  constructor() {
    receive(FriendGetFriendListOkPro, this.MyFriend, this);
    receive(FriendGetInviteListOkPro, this.onInvites, this);
    receive(FriendAddFriendOkPro, ({ message }) => TipsMgr.showTips(message), this);
    receive(ChatGetContactsListOkPro, this.BlackListData, this);
    receive(ChatAddContactsOkPro, this.shiftOutAndAddSucceed, this);
  }

  /** ids of the players whom he has blocked: the player's record has them from the login on */
  get arr_blacklisId() {
    return player().playerInfo.blackList;
  }
  /**
   * Writes through to the player's record, so readers of playerInfo.blackList see the same ids. No
   * event is raised here; the callers do that.
   */
  set arr_blacklisId(ids) {
    player().playerInfo.blackList = ids;
  }
  PlayerIsOnTheFriendlist(id: number) {
    return this.arr_friendId.includes(id);
  }
  PlayerIsOnTheBlacklist(id: number) {
    return this.arr_blacklisId.includes(id);
  }

  GetFriendList() {
    return send(FriendGetFriendListPro);
  }
  /** asks players for their friendship, or accepts theirs */
  AddFriend(playerId: number[]) {
    // The invitations are read again so that onInvites can put out the red dot when none is left.
    // If send returns nothing, the follow-up is skipped and the caller gets undefined.
    return send(FriendAddFriendPro, { playerId })?.answered(this.GetInviteList, this);
  }
  DeleteFriend(friendId: number[]) {
    return send(FriendDeleteFriendPro, { friendId })?.answered(this.GetFriendList, this);
  }
  /** players who have asked for his friendship */
  GetInviteList() {
    return send(FriendGetInviteListPro);
  }
  RejectFriend(playerId: number[]) {
    return send(FriendRejectFriendPro, { playerId })?.answered(this.GetInviteList, this);
  }
  /** by id, or by name */
  SearchFriend(key: string) {
    // 007 and 1e5 are names
    const isId = `${Number(key)}` === key;
    // '42' survives the trip through Number unchanged and goes out as friendId 42; '007' comes
    // back as '7', so it is sent as friendName with friendId 0.
    return send(FriendSearchFriendPro, {
      friendId: isId ? Number(key) : 0,
      friendName: isId ? '' : key,
    });
  }
  GetFriendRecommendList(refresh: boolean) {
    return send(FriendGetFriendRecommendListPro, { refresh, sex: 0 });
  }
  SendGift(friendId: number[]) {
    return send(FriendSendGiftPro, { friendId });
  }
  ReceiveGift(friendId: number[]) {
    // The friend list carries both the gift states and receiveNum, so reading it again updates the
    // counter and the CanReceive dot.
    return send(FriendReceiveGiftPro, { friendId })?.answered(this.GetFriendList, this);
  }
  GetContactsList() {
    return send(ChatGetContactsListPro);
  }
  AddContacts(actType: Contact, playerId: number) {
    return send(ChatAddContactsPro, { actType, playerId });
  }

  get isFull() {
    return this.friendCount >= this.maxFriendCount;
  }

  private MyFriend(list: FriendGetFriendListOkPro) {
    // A waiting gift isn't enough: with receiveNum 5 of maxReceiveNum 5 the dot stays off, because
    // nothing more can be taken.
    const { friendCount, maxFriendCount, receiveNum, maxReceiveNum, sendNum, maxSendNum } = list,
      hasGift = receiveNum < maxReceiveNum && list.sendGiftStatus.includes(GIFT_WAITS);
    RedDotControl.interest.opeRedDot(redDotType.CanReceive, hasGift);
    Object.assign(this, { friendCount, maxFriendCount, receiveNum, maxReceiveNum, sendNum, maxSendNum });
    this.arr_friendId = playersOf(list.playerInfoJson).map(({ id }) => id);
    // Raised after the fields are set, so a listener can already rely on isFull and the ids. It
    // gets the server's message itself, not the filtered players.
    EventMgr.raiseEvent(GameEvent.FRIENDLIST_DATA_SUCCEED, list);
  }
  private onInvites({ playerInfoJson }: FriendGetInviteListOkPro) {
    RedDotControl.interest.opeRedDot(redDotType.FriendRequest, playerInfoJson.length > 0);
  }
  private BlackListData({ playerInfos, offTimes }: ChatGetContactsListOkPro) {
    // Records and offTimes are matched by place. Dropping unreadable records inside flatMap keeps
    // i true to the original order; filtering beforehand would give players the times of others.
    this.arr_blacklis = playerInfos.flatMap((record, i) => {
      const playerInformation = getPlayerInformation(record),
        online = offTimes[i] === HERE;
      return playerInformation ? [{ playerInformation, online, offTimes: online ? 0 : offTimes[i]! }] : [];
    });
    // The ids are rebuilt from the rows that could be read, so they replace whatever
    // shiftOutAndAddSucceed had put there meanwhile.
    this.arr_blacklisId = this.arr_blacklis.map(({ playerInformation }) => playerInformation.id);
    EventMgr.raiseEvent(GameEvent.BLACKLIST_DATA_SUCCEED);
  }
  private shiftOutAndAddSucceed({ actType, playerId }: ChatAddContactsOkPro) {
    // Taking the id out first keeps it from standing there twice: with [4, 7], blocking 4 again
    // gives [7, 4], and releasing 4 gives [7].
    const others = this.arr_blacklisId.filter(id => id !== playerId);
    if (actType === Contact.Release) this.arr_blacklisId = others;
    if (actType === Contact.Block) this.arr_blacklisId = [...others, playerId];
    // The ids are already changed locally; these requests fetch the full rows and the friends, and
    // the event below doesn't wait for their answers.
    this.GetContactsList();
    this.GetFriendList();
    EventMgr.raiseEvent(GameEvent.BLACKLIST_UPDATE);
  }
}

export const friends = modelOf(FriendModel);
