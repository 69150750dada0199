import { Button, Component, Node, ref, tween } from '@engine';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';

/** places of its middle, from the middle of the screen */
const OPEN = -323,
  CLOSED = -427,
  SECONDS = 0.5,
  /** seconds in which a second tap is taken for part of the first */
  LOCK = 0.3;

/** The drawer at the screen's left edge: letters, friends, rankings, settings. */
export class Drawer extends Component {
  private yaoshi = ref(Button);
  private contents = ref(Node);
  private mailBtn = ref(Button);
  private friendBtn = ref(Button);
  private rank = ref(Button);
  private setBtn = ref(Button);
  private isOpen = false;
  private isLocked = false;

  onLoad() {
    this.yaoshi.onTap = () => this.onCilckFewer();
    this.mailBtn.onTap = () => this.pleaseWait(UIID.UIMail);
    this.friendBtn.onTap = () => this.pleaseWait(UIID.UIFriend);
    this.rank.onTap = () => this.pleaseWait(UIID.UIrankingListMainView);
    this.setBtn.onTap = () => this.pleaseWait(UIID.UISetting);
  }
  /** each time the city is shown */
  onEnable() {
    this.initLyBtn();
  }

  private pleaseWait(screen: UIID) {
    if (this.isLocked) return;
    this.isLocked = true;
    this.once(() => (this.isLocked = false), LOCK);
    uiManager.open(screen);
    if (screen === UIID.UIFriend) this.initLyBtn();
  }
  private initLyBtn() {
    this.node.stop();
    this.node.x = CLOSED;
    this.settle(false);
  }
  private settle(isOpen: boolean) {
    this.isOpen = isOpen;
    this.yaoshi.node.sx = isOpen ? 1 : -1;
    this.contents.active = isOpen;
  }
  private onCilckFewer() {
    const isOpen = !this.isOpen;
    this.contents.active = true;
    this.node.stop();
    tween(this.node)
      .to(SECONDS, { x: isOpen ? OPEN : CLOSED }, 'backInOut')
      .call(() => this.settle(isOpen))
      .start();
  }
}
