import { Container, type Graphics } from 'pixi.js';
import type { Node } from '..';
import type { Slot } from './slot';
import type { Still } from './still';

/** What the screen keeps for a node: a box with its own picture and words in front, then the boxes of its children. */
export class View {
  readonly box = new Container();
  /** what its parts stand in: a box of its own where a picture may take their place */
  readonly inside: Container;
  still?: Still;
  picture?: Slot;
  words: Slot[] = [];
  /** among the words */
  images: Slot[] = [];
  drawing?: Graphics;
  /** cuts off what lies beside the node, or opens a hole in it */
  mask?: Graphics;
  private own = 0;
  constructor(readonly node: Node) {
    this.inside = node.still ? this.box.addChild(new Container({ isRenderGroup: true })) : this.box;
  }

  add<T extends Container>(part: T, back = false): T {
    this.inside.addChildAt(part, back ? 0 : this.own);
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
    const { inside, own } = this;
    kids.forEach((kid, i) => {
      if (inside.children[own + i] !== kid) inside.addChildAt(kid, own + i);
    });
    while (inside.children.length > own + kids.length) inside.removeChildAt(inside.children.length - 1);
  }
  destroy() {
    this.picture?.destroy();
    for (const slot of [...this.words, ...this.images]) slot.destroy();
    this.drawing?.destroy();
    this.mask?.destroy();
    this.inside.destroy();
    this.box.destroy();
  }
}
