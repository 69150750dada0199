import { Button, ref } from '@engine';
import { TabGroup } from '@kit';
import { redDotType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { addTabDot } from '../../ui/redPoints';

const MY_FRIENDS = 0,
  ADD_FRIENDS = 1,
  APPLICANTS = 2;

/** Friends, those who may become some, and those who will not. Each list looks after itself. */
export class FriendViewUI extends UIView {
  private tabs = ref(TabGroup);
  private goSearchFriend = ref(Button);

  init() {
    this.goSearchFriend.onTap = () => (this.tabs.value = ADD_FRIENDS);
    addTabDot(this.tabs, MY_FRIENDS, redDotType.CanReceive);
    addTabDot(this.tabs, APPLICANTS, redDotType.FriendRequest);
  }
  onOpen(below: UIID | 0, args?: { type?: number }) {
    this.tabs.value = args?.type ?? MY_FRIENDS;
  }
}
