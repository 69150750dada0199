import { assets, Component, Node, type Asset, type Skeleton, type Sprite } from '@engine';
import type { Request } from '../network/Request';
import { G_Audio } from './G_Audio';
import { pictureAt } from './pictures';

/** parts that have been told what they show */
const told = new WeakSet<Node>();

/** The base of screens, rows and widgets: it finds the game's pictures and figures, and lets go of what it holds when it ends. */
export abstract class ResKeeper extends Component {
  private resCache = new Set<Asset>();

  /** Asks the server for what is shown here. A screen's frame does so when it opens, a panel does it itself when it is shown;
   *  from then on it is done again whenever the answer may have changed: see screens/asking.ts. What the player has
   *  chosen or typed meanwhile stays. */
  ask?(): void;
  /** What only an answer can tell isn't seen before it has come for the first time. */
  protected veilUntil(answer: Request | undefined, ...parts: (Node | Component)[]) {
    const nodes = parts.map(part => (part instanceof Node ? part : part.node));
    for (const node of nodes) node.veiled ||= !told.has(node);
    answer?.answered(() => {
      for (const node of nodes) {
        told.add(node);
        node.veiled = false;
      }
    }, this);
  }
  /** Draws again what depends on the player's goods, or on his disciples. The frame does so when some have come or gone. */
  showOwned?(): void;

  /** Does something as soon as the player sees this: a page waits for its pictures, and the pages that players open most are
   *  opened once before he wants them, where opening only draws and asks. */
  whenSeen(deed: () => void) {
    if (!this.node.concealed) return deed();
    // timers stand still in a rehearsal
    const look = () => {
      if (this.node.concealed) return;
      this.unschedule(look);
      deed();
    };
    this.schedule(look);
  }

  /** plays an effect, as soon as he sees this */
  protected sound(effect: string) {
    this.whenSeen(() => G_Audio.audio.playEffect(effect));
  }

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
  }

  // With `keep` it holds what it shows.

  private async hold(picture: string) {
    const asset = await assets.load(picture, { kind: 'picture' });
    if (this.node.valid) this.cacheAsset(asset);
  }

  /** a picture of a bundle */
  setCommonSprite(sprite: Sprite, name: string, bundle = 'Common', folder = '', keep = false) {
    sprite.frame = `${bundle}/${folder}${name}`;
    if (keep) void this.hold(sprite.frame);
  }
  /** a picture by its path */
  setSprite(path: string, sprite: Sprite, keep = false) {
    sprite.frame = pictureAt(path);
    if (keep) void this.hold(sprite.frame);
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
