import type { Node } from './node';

/** A control gives way a little under the finger. A scale that code sets meanwhile stays. */
export class Press {
  private before: [number, number] | null = null;
  private now: [number, number] = [1, 1];

  down(node: Node) {
    this.up(node);
    const less = 1 - Math.min(0.06, 10 / (node.w || 1));
    this.before = [node.sx, node.sy];
    this.now = [node.sx * less, node.sy * less];
    [node.sx, node.sy] = this.now;
  }
  up(node: Node) {
    if (this.before && node.sx === this.now[0] && node.sy === this.now[1]) [node.sx, node.sy] = this.before;
    this.before = null;
  }
}
