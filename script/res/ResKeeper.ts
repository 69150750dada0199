import { Component, type Skeleton, type Sprite } from '@engine';
import { EventMgr } from '../common/EventMgr';
import { pictureAt } from './pictures';
import { resLoader, type Asset } from './resLoader';

/** The base of screens, rows and widgets: it finds the game's pictures and figures, and what it holds and hears ends with it. */
export abstract class ResKeeper extends Component {
  private resCache = new Set<Asset>();

  load(...request: Parameters<typeof resLoader.load>) {
    resLoader.load(...request);
  }
  /** stays in memory as long as somebody holds it */
  cacheAsset(asset: Asset) {
    this.resCache.add(asset);
  }
  releaseAssets() {
    this.resCache.clear();
  }
  onDestroy() {
    this.releaseAssets();
    EventMgr.removeEventListenerByTarget(this);
  }

  // With `keep` it holds what it shows.

  /** a picture of a bundle */
  setCommonSprite(sprite: Sprite, name: string, bundle = 'Common', folder = '', keep = false) {
    sprite.frame = `${bundle}/${folder}${name}`;
    if (keep) this.cacheAsset(sprite.frame);
  }
  /** a picture by its path */
  setSprite(path: string, sprite: Sprite, keep = false) {
    sprite.frame = pictureAt(path);
    if (keep) this.cacheAsset(sprite.frame);
  }
  /** every build has the same pictures */
  setLocalSprite(path: string, sprite: Sprite, keep = false) {
    this.setSprite(path, sprite, keep);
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
