import { Component, Node, ref } from '@engine';

/** Keeps its node as large as another one, and by so much larger. */
export class TSBindSize extends Component {
  target = ref(Node, true);
  addWidth = 0;
  addHeight = 0;

  onLoad() {
    this.target?.on('resize', this.updateOne, this);
    this.updateOne();
  }
  updateOne() {
    const { target } = this;
    if (target) this.node.resize(target.w + this.addWidth, target.h + this.addHeight);
  }
}
