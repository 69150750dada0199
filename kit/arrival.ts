// Nobody has read yet what has just come: it isn't touched before it stands there.
import { clock, Component, type Node, tween } from '@engine';

/** seconds for which what was asked for hears no touch, and in which something else fades in */
const GLANCE = 0.25,
  FADE = 1.2;

const arrivals = new WeakMap<Node, { since: number; pause: number }>();
/** milliseconds for which it still hears no touch; the device's clock may have been put back meanwhile */
function pauseOf(node: Node) {
  const { since, pause } = arrivals.get(node) ?? { since: 0, pause: 0 };
  return pause - Math.abs(clock.now() - since);
}
/** It hears no touch for so many seconds. */
export function arrive(node: Node, seconds = GLANCE) {
  const pause = 1000 * seconds;
  if (pause > pauseOf(node)) arrivals.set(node, { since: clock.now(), pause });
}

/** For what comes unasked, or costs something where one has just been tapping: it fades in, and hears touches when it stands
 *  there. */
export function arriveSlowly(node: Node) {
  arrive(node, FADE);
  node.opacity = 0;
  tween(node).to(FADE, { opacity: 255 }, 'linear').start();
}
/** the same for a part of a prefab, whenever it is shown: `<Slowly />` in it */
export class Slowly extends Component {
  onEnable() {
    this.node.opacity = 0;
    this.update();
  }
  /** for pictures of screens */
  finish() {
    this.node.stop();
    this.node.opacity = 255;
  }
  /** it may be shown before the page on which it stands */
  update() {
    this.resting = !this.node.concealed;
    if (this.resting) arriveSlowly(this.node);
  }
}

/** whether it, or what it stands on, has just come */
export const isArriving = (node: Node): boolean =>
  pauseOf(node) > 0 || (!!node.parent && isArriving(node.parent));
