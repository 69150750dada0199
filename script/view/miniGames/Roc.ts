/*
 * Moves the great fish towards a point and plays its idle, bite and farewell. head sets the
 * target, swim brings the fish nearer by the seconds it is given, and meeting a node named
 * node_kun starts a bite. A bite needs a target, and holds up swim until its animation ends.
 */
import { Body, ref, Skeleton, tween, type Point } from '@engine';
import { effect, play } from '@kit';
import { ResKeeper } from '../../res/ResKeeper';

const BITE = 0.35,
  RISE = 1.2;

/** The great fish: it swims to where the finger was, and stops to bite. */
export class Roc extends ResKeeper {
  /** design pixels a second */
  movementSpeed = 200;
  private fish = ref(Skeleton);
  private target?: Point;
  private isBiting = false;

  onLoad() {
    this.node.get(Body)!.onMeet = ({ name }) => name === 'node_kun' && this.bite();
  }
  begin() {
    this.target = undefined;
    this.isBiting = false;
    Object.assign(this.node, { x: 0, y: 0, scale: 1, opacity: 255 });
    this.setCommonSkeleton('yu2', this.fish, true, 'idle');
  }
  head(target: Point) {
    const { x } = this.node;
    this.target = target;
    if (target.x !== x) this.node.sx = target.x < x ? -1 : 1;
  }
  swim(seconds: number) {
    const { node, target } = this;
    if (!target || this.isBiting) return;
    // Moves a share of the way left: with 500 pixels to go, 0.1 seconds cover 20, so part is 0.04.
    // The cap at 1 prevents overshooting, and no distance counts as arrived.
    const far = Math.hypot(target.x - node.x, target.y - node.y),
      part = far ? Math.min(1, (seconds * this.movementSpeed) / far) : 1;
    node.x += (target.x - node.x) * part;
    node.y += (target.y - node.y) * part;
    // Without a target, bite ignores contacts until head is called again.
    if (part === 1) this.target = undefined;
  }
  private bite() {
    if (!this.target || this.isBiting) return;
    this.isBiting = true;
    this.setCommonSkeleton('yu2', this.fish, true, 'attack');
    tween(this.fish.node)
      .to(BITE / 2, { scale: 1.2 }, 'quadOut')
      .to(BITE / 2, { scale: 1 }, 'quadIn')
      .call(() => {
        this.isBiting = false;
        this.setCommonSkeleton('yu2', this.fish, true, 'walk');
      })
      .start();
  }
  /** It has eaten its fill, and leaves the sea. */
  evolve(done: () => void) {
    play(this.node, effect('star-up'));
    tween(this.node)
      .by(RISE, { y: 160 }, 'sineInOut')
      .to(RISE / 2, { opacity: 0 })
      .call(done)
      .start();
  }
}
