import { Component, comp, Node, Sprite, tween } from '@engine';
import { between } from '../../utils/chance';

const COUNT = 8,
  SIZE = 26,
  /** seconds from one flight to the next, and for a way of twice the screen's width */
  PAUSE = 10,
  FLIGHT = 8,
  /** degrees in that time */
  TURNS = -4 * 360;

/** Petals that the wind carries over the city, from the right to the left. */
export class Petals extends Component {
  onLoad() {
    this.node.calm = true;
    this.schedule(this.springEffect, PAUSE, Infinity, 1);
  }
  private springEffect() {
    for (let i = 0; i < COUNT; i++) this.node.add(this.petal());
  }
  private petal() {
    const { w, h } = this.node,
      x = between(0.5 * w, w),
      y = between(-0.3 * h, 0.6 * h),
      fall = between(0.8 * h, h),
      /** of the way, until it has left the screen */
      share = Math.min((x + w / 2 + SIZE) / (2 * w), (y + h / 2 + SIZE) / fall),
      petal = new Node({
        w: SIZE,
        h: SIZE,
        x,
        y,
        scale: 0.7,
        opacity: between(200, 255),
      }).with(comp(Sprite, { frame: 'fx:petal:pink' }));
    tween(petal)
      .by(FLIGHT * share, { x: -2 * w * share, y: -fall * share, angle: TURNS * share }, 'linear')
      .call(() => petal.destroy())
      .start();
    return petal;
  }
}
