import { Component, type Asset } from '@engine';
import { EventMgr } from '../common/EventMgr';

/** The base of screens, rows and widgets: what it holds and hears ends with it. */
export abstract class ResKeeper extends Component {
  private resCache = new Set<Asset>();

  /** holds an asset, once, until it is destroyed */
  cacheAsset(asset: Asset) {
    if (this.resCache.has(asset)) return;
    this.resCache.add(asset.addRef());
  }
  releaseAssets() {
    for (const asset of this.resCache) asset.decRef();
    this.resCache.clear();
  }

  onDestroy() {
    this.releaseAssets();
    EventMgr.removeEventListenerByTarget(this);
  }
}
