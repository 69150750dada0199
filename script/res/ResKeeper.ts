import { Component, type Asset, type Skeleton, type Sprite } from '@engine';
import { EventMgr } from '../common/EventMgr';
import { pictureAt } from './pictures';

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

  /** a picture of a bundle */
  setCommonSprite(sprite: Sprite, name: string, bundle = 'Common', folder = '') {
    sprite.frame = `${bundle}/${folder}${name}`;
  }
  /** a picture by its path */
  setSprite(path: string, sprite: Sprite) {
    sprite.frame = pictureAt(path);
  }
  /** the moving figure of a disciple, by his id */
  setSkeleton(name: number | string, skeleton: Skeleton, animation = 'play') {
    skeleton.data = `discipleEffect/act_${name}`;
    skeleton.play(animation, true);
  }
  setCommonSkeleton(name: string, skeleton: Skeleton, loop: boolean, animation = 'animation', play = true) {
    skeleton.data = `effect/${name}`;
    if (play) skeleton.play(animation, loop);
  }
}
