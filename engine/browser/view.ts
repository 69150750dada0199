import { Container, type Graphics } from 'pixi.js';
import type { Node } from '..';
import type { Slot } from './slot';

/** What the screen keeps for a node: a box with its own picture and words in front, then the boxes of its children. */
export class View {
  readonly box = new Container();
  picture?: Slot;
  words: Slot[] = [];
  /** among the words */
  images: Slot[] = [];
  drawing?: Graphics;
  /** cuts off what lies beside the node, or opens a hole in it */
  mask?: Graphics;
  private own = 0;
  constructor(readonly node: Node) {}

  add<T extends Container>(part: T, back = false): T {
    this.box.addChildAt(part, back ? 0 : this.own);
    this.own++;
    return part;
  }
  drop(part: { destroy(): void } | undefined) {
    if (!part) return;
    part.destroy();
    this.own--;
  }
  /** puts the boxes of the children in order, and out what belongs to others now */
  order(kids: Container[]) {
    const { box, own } = this;
    kids.forEach((kid, i) => {
      if (box.children[own + i] !== kid) box.addChildAt(kid, own + i);
    });
    while (box.children.length > own + kids.length) box.removeChildAt(box.children.length - 1);
  }
  destroy() {
    this.picture?.destroy();
    for (const slot of [...this.words, ...this.images]) slot.destroy();
    this.drawing?.destroy();
    this.mask?.destroy();
    this.box.destroy();
  }
}
