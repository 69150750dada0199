import { Button, ref } from '@engine';
import { TabGroup } from '@kit';
import type { UIID } from '../../misc/UIID';
import { UIView } from '../../ui/UIView';

const MY_FRIENDS = 0,
  ADD_FRIENDS = 1;

/** Friends, those who may become some, and those who will not. Each list looks after itself. */
export class FriendViewUI extends UIView {
  private tabs = ref(TabGroup);
  private goSearchFriend = ref(Button);

  init() {
    this.goSearchFriend.onTap = () => (this.tabs.value = ADD_FRIENDS);
  }
  onOpen(below: UIID | 0, args?: { type?: number }) {
    super.onOpen(below);
    this.tabs.value = args?.type ?? MY_FRIENDS;
  }
}
