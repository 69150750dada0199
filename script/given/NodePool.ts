import { Asset, assets, type Node, type Prefab } from '@engine';

/**
 * Keeps nodes of one prefab for what comes and goes often. A node comes back as it was left:
 * who takes one sets everything on it.
 */
export class NodePool {
  private _res?: Asset<Prefab>;
  private _nodes: Node[] = [];
  /** how many it has made that are not destroyed, free or not */
  private _createCount = 0;
  private _warterMark = 10;
  /** a load that ends after `destory` comes too late */
  private isWanted = false;

  /** Takes a prefab, or the one at a path. It may be asked for again while the first load runs. */
  async init(prefab: string | Prefab, done?: (error: Error | null, pool: this) => void) {
    this.isWanted = true;
    try {
      const res = typeof prefab === 'string' ? await assets.load(prefab) : new Asset('', prefab);
      if (this.isWanted && res !== this._res) {
        this._res?.decRef();
        this._res = res.addRef();
      }
      done?.(null, this);
    } catch (error) {
      if (!done) throw error;
      done(error as Error, this);
    }
  }
  isReady() {
    return !!this._res;
  }

  /** the node that became free last, or a new one; nothing before the prefab is there */
  getNode() {
    if (!this._res) return;
    const free = this._nodes.pop();
    if (free) return free;
    this._createCount++;
    return this._res.data();
  }
  /** Takes a node off the screen. A few are kept, the others destroyed. */
  freeNode(node?: Node) {
    // given back twice
    if (node && this._nodes.includes(node)) return;
    if (!node?.valid) {
      console.error('[ERROR] PrefabPool: freePrefab: isValid node');
      this._createCount--;
    } else if (this._nodes.length > this._warterMark) {
      this._createCount--;
      node.destroy();
    } else {
      node.remove(true);
      this._nodes.push(node);
    }
  }
  get nodes(): readonly Node[] {
    return this._nodes;
  }
  setWaterMark(count: number) {
    this._warterMark = count;
  }
  isUnuse() {
    return this._nodes.length === this._createCount;
  }

  /** Gives up the free nodes and the prefab. Nodes that are in use stay. */
  destory() {
    for (const node of this._nodes) node.destroy();
    this._createCount -= this._nodes.length;
    this._nodes = [];
    this._res?.decRef();
    this._res = undefined;
    this.isWanted = false;
  }
}
