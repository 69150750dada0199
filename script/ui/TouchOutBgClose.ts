import { Component, Node, ref, type Touch } from '@engine';

/** A small panel inside a screen goes when the player taps beside it. Sits on a node as large as what may be tapped. */
export class TouchOutBgClose extends Component {
  /** the panel */
  bgNode = ref(Node);

  onLoad() {
    this.node.on('tap', this.tapped, this);
  }
  private tapped({ x, y }: Touch) {
    if (!this.bgNode.holds(x, y)) this.node.destroy();
  }
}
