import { RedDotControl } from '../data/redDot/RedDotControl';
import { GameEvent } from '../events/EventConst';
import { EventMgr } from '../events/EventMgr';
import { ResKeeper } from '../res/ResKeeper';

/** Shows its node while a red dot is lit: the one whose id follows the first "_" in the node's name, as in red_1022. */
export class RedDot extends ResKeeper {
  /** shows it while one of these is lit instead */
  ids?: () => readonly number[];

  onLoad() {
    EventMgr.addEventListener(GameEvent.Red_Dot_Message_Update, () => (this.resting = false), this);
  }
  /** once for all that has changed in a frame: a login lights dozens, and each is news to all */
  update() {
    this.SetOnOff();
    this.resting = true;
  }
  SetOnOff() {
    const ids = this.ids?.() ?? [Number(this.node.name.split('_')[1])],
      isLit = ids.some(id => RedDotControl.interest.isLit(id));
    // an inactive node would not load in the copy of a row
    this.node.opacity = isLit ? 255 : 0;
  }
}
