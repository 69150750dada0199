import { Component, Node, ref, type Touch } from '@engine';

export enum CloseType {
  /** for good */
  NODE,
  /** until it is shown again */
  NODE_ACTIVE,
}
/** A small panel that closes when the player taps beside it. It sits on a node as large as what may be tapped. */
export class TouchOutBgClose extends Component {
  /** the panel; without one only `isAnyPosClose` makes it close */
  bgNode = ref(Node, true);
  closeType = CloseType.NODE;
  /** a tap on the panel closes it too */
  isAnyPosClose = false;
  /** runs instead of closing */
  customEvent: (() => void) | null = null;

  onLoad() {
    this.node.on('tap', this.tapped, this);
  }
  private tapped({ x, y }: Touch) {
    if (!this.isAnyPosClose && (this.bgNode?.holds(x, y) ?? true)) return;
    if (this.customEvent) this.customEvent();
    else if (this.closeType === CloseType.NODE) this.node.destroy();
    else this.node.active = false;
  }
}
