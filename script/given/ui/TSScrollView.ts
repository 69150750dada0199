import { Node, refs, ScrollView, type Point } from '@engine';

/** how much of the content's way each ground goes, the farthest first */
const SHARES = [0.4, 0.6, 0.8];

/** A scroll view with grounds that move slower the farther away they lie. */
export class TSScrollView extends ScrollView {
  bgs = refs(Node);

  setContentPosition({ x, y }: Point) {
    super.setContentPosition({ x, y });
    this.bgs.forEach((ground, i) => Object.assign(ground, { x: x * SHARES[i]!, y: y * SHARES[i]! }));
  }
}
