import { give, type Node } from '@engine';
import { Each } from '@kit';

/** Shows one child for each entry of a list: rewards, stars, buttons. Children that are missing are made as `of` says,
 *  else as copies of the first. */
export class TsLayout<Entry = any> extends Each {
  /** fills a child; without it the entry does, by the names of the child's nodes */
  renderEvent: ((child: Node, entry: Entry, index: number) => void) | null = null;
  private entries: readonly Entry[] = [];

  get data() {
    return this.entries;
  }
  set data(entries: readonly Entry[]) {
    this.entries = entries;
    this.updateChildren();
  }
  set value(entries: readonly Entry[]) {
    this.data = entries;
  }
  /** after something about the entries has changed */
  updateChildren() {
    const { entries, node } = this;
    if (entries.length && !this.of && !node.children.length)
      return console.error('TsLayout没有模板节点！', node.path);
    this.onChild = (child, i) => this.render(child, entries[i]!, i);
    this.count = entries.length;
  }
  getItemNode(index: number): Node | undefined {
    return this.node.children[index];
  }

  private render(child: Node, entry: Entry, index: number) {
    if (this.renderEvent) this.renderEvent(child, entry, index);
    else if (entry !== null && entry !== undefined) give(child, entry);
  }
}
