import { Component, refs, tween } from '@engine';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { ItemMessage } from './ItemMessage';

/** seconds from one side of the hall to the other */
const PASSING = 10;

/** Blessings cross the hall from right to left, as many at a time as there are places for them. */
export class Blessings extends Component {
  private places = refs(ItemMessage);
  private waiting: [who: PlayerInfoVo, words: string][] = [];

  onLoad() {
    this.clear();
  }
  clear() {
    this.waiting = [];
    for (const { node } of this.places) node.active = false;
  }
  add(who: PlayerInfoVo, words: string) {
    this.waiting.push([who, words]);
  }
  update() {
    const free = this.waiting.length && this.places.find(({ node }) => !node.active);
    if (!free) return;
    const { node } = free,
      side = (this.node.w + node.w) / 2;
    free.show(...this.waiting.shift()!);
    node.active = true;
    tween(node)
      .set({ x: side })
      .to(PASSING, { x: -side }, 'linear')
      .call(() => (node.active = false))
      .start();
  }
}
