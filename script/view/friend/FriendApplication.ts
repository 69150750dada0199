/*
 * Lists those who ask for friendship, and accepts or refuses them singly or all together. A status
 * message, an acceptance and a refusal each lead back to ask, which fetches the list anew for fill
 * to draw; no row is changed in place.
 */
import { Button, Label, ref } from '@engine';
import { Face } from '@kit';
import { friends } from '../../data/friend/FriendModel';
import { rowsOf } from '../../data/friend/rows';
import { FriendType } from '../../names/enums';
import { receive } from '../../network/talk';
import { type FriendGetInviteListOkPro, FriendGetFriendStatusOkPro } from '../../proto/friend';
import { hasRoom } from './AddFriends';
import { FriendPage } from './FriendPage';

/** Players who ask for the player's friendship. */
export class FriendApplication extends FriendPage {
  protected readonly type = FriendType.FriendApplyFor;
  private friendNum = ref(Label);
  private acceptAll = ref(Button);
  private refuseAll = ref(Button);

  onLoad() {
    super.onLoad();
    this.acceptAll.onTap = () => this.agreeAddFriend(this.ids);
    this.refuseAll.onTap = () => this.refuseAddFriend(this.ids);
  }
  /** whoever asks, or takes it back, is seen at once */
  protected listen() {
    receive(FriendGetFriendStatusOkPro, this.ask, this);
  }
  ask() {
    this.veilUntil(friends().GetInviteList()?.answered(this.fill, this), this.acceptAll, this.refuseAll);
  }

  private fill({ playerInfoJson, friendCount, maxFriendCount }: FriendGetInviteListOkPro) {
    this.show(rowsOf(playerInfoJson));
    this.friendNum.text = `${friendCount}/${maxFriendCount}`;
    for (const button of [this.acceptAll, this.refuseAll]) {
      // show has already replaced the rows. Without any, both buttons are disabled, so that no
      // empty list of ids is sent.
      button.enabled = this.rows.length > 0;
      button.node.get(Face)!.gray = !button.enabled;
    }
  }
  private accepted() {
    // An acceptance changes the friend list as well, so both lists are fetched again.
    friends().GetFriendList();
    this.ask();
  }
  agreeAddFriend(ids: number[]) {
    // With a full friend list hasRoom shows its toast and nothing is sent.
    if (hasRoom()) friends().AddFriend(ids)?.answered(this.accepted, this);
  }
  refuseAddFriend(ids: number[]) {
    friends().RejectFriend(ids)?.answered(this.ask, this);
  }
}
