import { Button, Label, Node, ref, Sprite, tween } from '@engine';
import { getGood, pictureOf } from '../data/bag/goods';
import { ItemVO } from '../data/bag/ItemVO';
import { CCYID } from '../names/enums';
import { UIID } from '../names/UIID';
import { ResKeeper } from '../res/ResKeeper';
import { goPayView } from '../screens/cost';
import { leadTo } from '../screens/ways';

/** seconds from one beat of the spirit stones to the next, and of its way up or down */
const PULSE = 2,
  BEAT = 0.15,
  SWELL = 1.3;

/** How much the player owns of a currency. */
export class CommonCCYNode extends ResKeeper {
  spIcon = ref(Sprite);
  lbCount = ref(Label);
  addNode = ref(Node);
  private id: CCYID | 0 = 0;

  onLoad() {
    this.node.get(Button)!.onTap = () => this.onBtnAdd();
    this.schedule(this.beat, PULSE);
  }
  get CCYID() {
    return this.id;
  }
  set CCYID(id) {
    this.id = id;
    this.spIcon.frame = pictureOf(id);
    this.updateInfo();
  }
  /** without its plus it only tells the amount */
  set isNeedAddBtn(on: boolean) {
    this.addNode.active = this.node.get(Button)!.enabled = on;
  }
  updateInfo() {
    this.lbCount.value = getGood(this.id);
  }

  /** leads to where there is more of it */
  onBtnAdd() {
    if (this.id === CCYID.JADE) goPayView();
    else leadTo(UIID.UIUseItemTip, new ItemVO(this.id));
  }
  /** spirit stones come in all the time, and show it */
  private beat() {
    if (this.id !== CCYID.DIAMONDS || !getGood(this.id)) return;
    for (const [{ node }, scale] of [
      [this.spIcon, SWELL],
      [this.lbCount, this.room],
    ] as const)
      tween(node).to(BEAT, { scale }).to(BEAT, { scale: 1 }).start();
  }
  /** a long amount has none to swell between its coin and the plus */
  private get room() {
    const { lines, node } = this.lbCount;
    return Math.min(SWELL, Math.max(1, node.w / lines[0]!.w));
  }
}
