import { Box } from './area';
import { Component } from './component';
import { LOOK, type Node } from './node';

const NONE = new Box(0, 0, 0, 0);

/** An opening in a layer that follows another node in each frame: what lies below is seen and touched through it. */
export class Hole extends Component {
  private target: Node | null = null;
  /** in the layer's own space */
  box = NONE;

  /** without a node there is no opening */
  get around() {
    return this.target;
  }
  set around(node) {
    this.target = node;
    if (this.lifecycle.scene) this.lateUpdate();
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
    const around = this.target,
      box = around?.shown ? around.boxIn(this.node) : NONE,
      { left, bottom, right, top } = this.box;
    if (box.left === left && box.bottom === bottom && box.right === right && box.top === top) return;
    this.box = box;
    this.node.touch(LOOK);
  }
  holds(x: number, y: number) {
    return this.box !== NONE && this.box.holds(...this.node.toLocal(x, y));
  }
}
