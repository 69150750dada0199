import { assets, type Node, type Prefab } from '@engine';

/** free nodes that are kept at most */
const MOST = 10;

/**
 * Keeps nodes of one prefab for what comes and goes often. A node comes back as it was left:
 * who takes one sets everything on it.
 */
export class NodePool {
  private prefab?: Prefab;
  private free: Node[] = [];
  /** a load that ends after `destory` comes too late */
  private isWanted = false;

  /** Takes the prefab at a path. It may be asked for again while the first load runs. */
  async init(path: string) {
    this.isWanted = true;
    const prefab = await assets.load(path);
    if (this.isWanted) this.prefab = prefab;
  }
  /** the node that became free last, or a new one; nothing before the prefab is there */
  getNode() {
    return this.free.pop() ?? this.prefab?.();
  }
  /** Takes a node off the screen. A few are kept, the others destroyed. */
  freeNode(node: Node) {
    if (!node.valid || this.free.includes(node)) return;
    if (this.free.length === MOST) return node.destroy();
    node.remove(true);
    this.free.push(node);
  }
  /** Gives up the free nodes and the prefab. Nodes that are in use stay. */
  destory() {
    for (const node of this.free) node.destroy();
    this.free = [];
    this.prefab = undefined;
    this.isWanted = false;
  }
}
