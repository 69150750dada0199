import type { Node } from './node';
import { Sprite } from './sprite';

/** The row nodes of a list by their place. One that leaves the view serves the next that comes in. */
export class Rows {
  readonly shown = new Map<number, Node>();
  private spare: Node[] = [];
  constructor(
    private box: Node,
    private make: () => Node,
  ) {}

  /** brings a row to a place where there is none */
  take(place: number) {
    const row = this.spare.pop() ?? this.add();
    this.shown.set(place, row);
    row.active = true;
    return row;
  }
  drop(place: number) {
    const row = this.shown.get(place)!;
    this.shown.delete(place);
    this.spare.push(row);
    row.active = false;
    outdate(row);
  }
  /** the box's children stand in the order of the rows, spare ones last */
  sort() {
    const { children } = this.box;
    [...this.shown.keys()]
      .sort((a, b) => a - b)
      .forEach((place, i) => {
        const row = this.shown.get(place)!;
        if (children[i] !== row) this.box.insert(row, i);
      });
  }
  private add() {
    const row = this.make();
    row.free = false;
    this.box.add(row);
    return row;
  }
}
/** it will show something else: the pictures must not stay until the new ones are there */
function outdate(node: Node) {
  const sprite = node.get(Sprite);
  if (sprite) sprite.outdated = true;
  for (const kid of node.children) outdate(kid);
}
