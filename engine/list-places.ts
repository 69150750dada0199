import { Component } from './component';
import type { Touch } from './touch';

/** seconds without a touch of a row, after which the rows move up */
const REST = 1.15;

/** Which entry of a list stands at which place. While the finger goes on among the rows, each keeps its place: what goes leaves
 *  a gap, and what comes stands last. They close up when it has rested, or does something else on the page. */
export class Places extends Component {
  /** tells the entries apart; where two are alike, nobody keeps his place */
  idOf = (index: number): unknown => index;
  /** by place; −1 is a gap */
  order: number[] = [];
  onClose = () => {};
  private ids: unknown[] = [];
  private isAmong = false;

  onLoad() {
    for (const event of ['capture-down', 'capture-move'] as const)
      this.node.scene!.root.on(event, this.onTouch, this);
  }
  onDisable() {
    this.isAmong = false;
  }

  take(count: number) {
    const entries = Array.from({ length: count }, (_, index) => this.idOf(index)),
      indices = new Map(entries.map((id, index) => [id, index])),
      isKept = this.isAmong && indices.size === count;
    this.ids = isKept ? [...new Set([...this.ids, ...entries])] : entries;
    this.order = isKept ? this.ids.map(id => indices.get(id) ?? -1) : [...entries.keys()];
    this.wait();
  }
  private get isMoved() {
    return this.order.some((index, place) => index !== place);
  }
  private wait() {
    if (this.isMoved) this.once(this.close, REST);
  }
  private close() {
    // he couldn't see it
    if (this.isCovered) return this.wait();
    this.isAmong = false;
    if (this.isMoved) this.onClose();
  }
  private get isCovered() {
    const { node } = this,
      { left, bottom } = node.inner,
      middle = node.toScene(left + node.w / 2, bottom + node.h / 2);
    return !node.scene!.pick(...middle)?.within(node);
  }
  private onTouch({ target }: Touch) {
    // who taps into a gap waits for the next row
    if (target === this.node) return;
    if (target.within(this.node)) this.isAmong = true;
    else if (this.isAmong && !this.isCovered) return this.close();
    this.wait();
  }
}
