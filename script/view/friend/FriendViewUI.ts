import { Button, ref } from '@engine';
import { TabGroup } from '@kit';
import { redDotType, RedPointCorner } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { addRedDot } from '../../ui/redPoints';

const MY_FRIENDS = 0,
  ADD_FRIENDS = 1,
  APPLICANTS = 2;

/** Friends, those who may become some, and those who will not. Each list looks after itself. */
export class FriendViewUI extends UIView {
  private tabs = ref(TabGroup);
  private goSearchFriend = ref(Button);

  init() {
    const { children } = this.tabs.node,
      corner = { x: -14, y: -12 };
    this.goSearchFriend.onTap = () => (this.tabs.value = ADD_FRIENDS);
    addRedDot(children[MY_FRIENDS], redDotType.CanReceive, RedPointCorner.RightUp, corner);
    addRedDot(children[APPLICANTS], redDotType.FriendRequest, RedPointCorner.RightUp, corner);
  }
  onOpen(below: UIID | 0, args?: { type?: number }) {
    this.tabs.value = args?.type ?? MY_FRIENDS;
  }
}
