import { Box } from './area';
import { Component } from './component';
import { LOOK, type Node } from './node';

/** An opening in a layer that follows another node in each frame: what lies below is seen and touched through it. */
export class Hole extends Component {
  #around: Node | null = null;
  /** in the layer's own space */
  box = new Box(0, 0, 0, 0);

  /** without a node there is no opening */
  get around() {
    return this.#around;
  }
  set around(node) {
    this.#around = node;
    if (this.lifecycle.running) this.lateUpdate();
  }
  onEnable() {
    this.node.hole = this;
    this.lateUpdate();
  }
  onDisable() {
    this.node.hole = null;
    this.node.touch(LOOK);
  }
  lateUpdate() {
    const box = this.#measure(),
      { left, bottom, right, top } = this.box;
    if (box.left === left && box.bottom === bottom && box.right === right && box.top === top) return;
    this.box = box;
    this.node.touch(LOOK);
  }
  holds(x: number, y: number) {
    return this.box.right > this.box.left && this.box.holds(...this.node.toLocal(x, y));
  }

  #measure() {
    const node = this.#around;
    if (!node?.shown) return new Box(0, 0, 0, 0);
    const { left, bottom, right, top } = node.inner,
      [x1, y1] = this.node.toLocal(...node.toScene(left, bottom)),
      [x2, y2] = this.node.toLocal(...node.toScene(right, top));
    return new Box(Math.min(x1, x2), Math.min(y1, y2), Math.max(x1, x2), Math.max(y1, y2));
  }
}
