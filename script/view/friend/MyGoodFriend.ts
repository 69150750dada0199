/*
 * Lists the friends with the state of their gifts, and gives or claims gifts singly or with one
 * button. ask requests the list, but the rows arrive through FRIENDLIST_DATA_SUCCEED, which runs
 * fill. Giving, claiming and removing each end in ask, so rows and counters are redrawn from fresh
 * data and not adjusted here.
 */
import { Button, Label, Node, ref } from '@engine';
import { Face } from '@kit';
import { friends } from '../../data/friend/FriendModel';
import { byPresence, GIFT_OPEN, GIFT_WAITS, rowsOf } from '../../data/friend/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FriendType } from '../../names/enums';
import { receive } from '../../network/talk';
import { type FriendGetFriendListOkPro, FriendGetFriendStatusOkPro } from '../../proto/friend';
import { TipsMgr } from '../../screens/TipsMgr';
import { FriendPage } from './FriendPage';

/** The player's friends, and the gifts that they make each other. */
export class MyGoodFriend extends FriendPage {
  protected readonly type = FriendType.MyFriend;
  private friendNum = ref(Label);
  private receiveNum = ref(Label);
  private sendNum = ref(Label);
  private oneKey = ref(Button);
  private nobody = ref(Node);

  onLoad() {
    super.onLoad();
    this.oneKey.onTap = () => this.click_OneKey();
    // Hidden until the first list has come, so that nobody is told he has no friends while it is
    // still on its way.
    this.nobody.active = false;
  }
  protected listen() {
    EventMgr.addEventListener(GameEvent.FRIENDLIST_DATA_SUCCEED, (_, list) => this.fill(list), this);
    EventMgr.addEventListener(GameEvent.GET_FRIENDLIST_DATA, this.ask, this);
    receive(FriendGetFriendStatusOkPro, this.ask, this);
  }
  ask() {
    this.veilUntil(friends().GetFriendList(), this.oneKey);
  }

  private fill({ playerInfoJson, sendGiftStatus, online, offTimes }: FriendGetFriendListOkPro) {
    // The arrays run parallel, so each row takes its values by index before the sort moves it.
    const { maxFriendCount, receiveNum, maxReceiveNum, sendNum, maxSendNum } = friends(),
      rows = rowsOf(playerInfoJson, i => ({
        sendGiftStatus: sendGiftStatus[i],
        online: online[i],
        offTimes: offTimes[i],
      }));
    this.show(rows.sort(byPresence));
    this.nobody.active = !rows.length;
    this.friendNum.text = `${rows.length}/${maxFriendCount}`;
    this.receiveNum.text = `${receiveNum}/${maxReceiveNum}`;
    this.sendNum.text = `${sendNum}/${maxSendNum}`;
    // The button shows what click_OneKey will do, as both ask isClaimable.
    this.oneKey.node.get(Face)!.value = this.isClaimable
      ? { text: '一键领取', look: 'red', dot: true }
      : { text: '一键赠送', look: 'gold', dot: false };
  }
  private get isUsedUp() {
    return friends().receiveNum >= friends().maxReceiveNum;
  }
  private get isClaimable() {
    // Waiting gifts don't count once the limit is reached: with 10 of 10 received and two waiting,
    // this is false and the one button gives instead.
    return !this.isUsedUp && this.idsOf(GIFT_WAITS).length > 0;
  }
  private idsOf(status: number) {
    // ids is made from rows in the same order, so one index fits both.
    return this.ids.filter((_, i) => this.rows[i]!.sendGiftStatus === status);
  }

  private click_OneKey() {
    if (this.isClaimable) this.receiveAward(this.idsOf(GIFT_WAITS));
    else this.giveAsAPresent(this.idsOf(GIFT_OPEN));
  }
  giveAsAPresent(ids: number[]) {
    friends().SendGift(ids)?.answered(this.ask, this);
  }
  receiveAward(ids: number[]) {
    // A single row can still offer its gift when the limit is reached, so the check is needed here
    // too.
    if (this.isUsedUp) TipsMgr.showTips('领取次数不足！');
    else friends().ReceiveGift(ids)?.answered(this.ask, this);
  }
  addPlayerId(id: number) {
    // The row hands over one id, while the model takes a list.
    friends().DeleteFriend([id])?.answered(this.ask, this);
  }
}
