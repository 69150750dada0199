// Boxes that hold as many children as there are data.
import { Component, comp, give, type Node } from '@engine';
import { Column, Grid, Row, split, type BoxProps } from './place';

/** Shows one child for each entry: makes those that are missing, and hides those left over. */
export class Each extends Component {
  /** what a child looks like; without it the first child is copied */
  of: (() => Node) | null = null;
  /** fills a child; otherwise the entry fills it by the names of its nodes */
  onChild: ((child: Node, index: number) => void) | null = null;

  get count() {
    return this.node.children.filter(child => child.active).length;
  }
  set count(count: number) {
    const { children } = this.node;
    while (children.length < count) this.node.add(this.of ? this.of() : children[0]!.copy());
    children.forEach((child, i) => {
      child.active = i < count;
      if (child.active) this.onChild?.(child, i);
    });
  }
  set value(entries: readonly unknown[]) {
    this.count = entries.length;
    entries.forEach((entry, i) => give(this.node.children[i]!, entry));
  }
}
type EachProps = BoxProps & { of: () => unknown };
const each = (box: (props: BoxProps) => Node) => (props: EachProps) => {
  const [place, { of, ...flow }] = split(props);
  return box({ ...place, ...flow }).with(comp(Each, { of: of as () => Node }));
};
/** a row, a column or a grid with one `of` for each entry of its data */
export const RowOf = each(Row);
export const ColumnOf = each(Column);
export const GridOf = each(Grid);
