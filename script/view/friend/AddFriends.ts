import { Button, EditBox, ref } from '@engine';
import { friends } from '../../data/friend/FriendModel';
import { ASKED, byPresence, type FriendRow, IS_FRIEND, rowsOf } from '../../data/friend/rows';
import { FriendType } from '../../names/enums';
import { receive } from '../../network/talk';
import {
  type FriendAddFriendOkPro,
  type FriendGetFriendRecommendListOkPro,
  FriendGetFriendStatusOkPro,
  type FriendSearchFriendOkPro,
} from '../../proto/friend';
import { TipsMgr } from '../../screens/TipsMgr';
import { FriendPage } from './FriendPage';

/** the first list is short, so that the player finds out how to ask for more */
const FIRST = 5;
/** Whether there is room for another friend; a toast says if there is none. */
export function hasRoom() {
  if (friends().isFull) TipsMgr.showTips('好友数量已满，请先删除好友');
  return !friends().isFull;
}

/** Players whom the player may want to know, and one whom he looks for. */
export class AddFriends extends FriendPage {
  protected readonly type = FriendType.AddFriend;
  private search = ref(EditBox);
  private searchBtn = ref(Button);
  private refresh = ref(Button);
  private askAll = ref(Button);
  private isFirst = true;

  onLoad() {
    super.onLoad();
    this.searchBtn.onTap = () => this.seek();
    this.refresh.onTap = () => this.meetOthers();
    this.askAll.onTap = () => this.ids.length && this.agreeAddFriend(this.ids);
  }
  protected listen() {
    this.rows = [];
    this.list.forget();
    this.search.text = '';
    receive(FriendGetFriendStatusOkPro, this.askForFriends, this);
  }
  /** those whom he has met stay, until he wants others */
  ask() {
    if (this.rows.length) this.askForFriends();
    else this.meetOthers();
  }
  private meetOthers() {
    friends().GetFriendRecommendList(true)?.answered(this.recommend, this);
  }

  private recommend({ playerInfoJson, offTimes, online, status }: FriendGetFriendRecommendListOkPro) {
    const rows = rowsOf(playerInfoJson, i => ({
      online: online[i],
      offTimes: offTimes[i],
      friendStatus: status[i],
    }));
    this.show((this.isFirst ? rows.slice(0, FIRST) : rows).sort(byPresence));
    this.isFirst = false;
  }
  private seek() {
    const write = this.search.later();
    friends()
      .SearchFriend(this.search.text.trim())
      ?.answered(found => {
        write('');
        this.found(found);
      }, this);
  }
  private found({ playerInfoJson, offTime, online, friendStatus }: FriendSearchFriendOkPro) {
    this.show(rowsOf([playerInfoJson], () => ({ offTimes: offTime, online, friendStatus })));
  }
  private asked({ playerId }: FriendAddFriendOkPro) {
    this.show(
      this.rows.map(row =>
        playerId.includes(row.playerInformation.id) ? { ...row, friendStatus: ASKED } : row,
      ),
    );
  }
  /** somebody has said yes, or had asked himself before */
  private askForFriends() {
    friends().GetFriendList()?.answered(this.recognize, this);
  }
  private recognize() {
    const isFriend = ({ playerInformation: { id } }: FriendRow) => friends().PlayerIsOnTheFriendlist(id);
    this.show(this.rows.map(row => (isFriend(row) ? { ...row, friendStatus: IS_FRIEND } : row)));
  }
  agreeAddFriend(ids: number[]) {
    if (hasRoom()) friends().AddFriend(ids)?.answered(this.asked, this);
  }
}
