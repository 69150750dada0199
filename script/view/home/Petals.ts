import { Component, comp, Node, Sprite, tween } from '@engine';

const COUNT = 8,
  /** seconds from one flight to the next, and of a flight */
  PAUSE = 10,
  FLIGHT = 8,
  /** degrees in that time */
  TURNS = -4 * 360;

const between = (from: number, to: number) => Math.round(from + Math.random() * (to - from));

/** Petals that the wind carries over the city, from the right to the left. */
export class Petals extends Component {
  onLoad() {
    this.schedule(this.springEffect, PAUSE, Infinity, 1);
  }
  private springEffect() {
    for (let i = 0; i < COUNT; i++) this.node.add(this.petal());
  }
  private petal() {
    const { w, h } = this.node,
      petal = new Node({
        w: 26,
        h: 26,
        x: between(0.5 * w, w),
        y: between(-0.3 * h, 0.6 * h),
        scale: 0.7,
        opacity: between(200, 255),
      }).with(comp(Sprite, { frame: 'fx:petal:pink' }));
    tween(petal)
      .by(FLIGHT, { x: -2 * w, y: between(-h, -0.8 * h), angle: TURNS }, 'linear')
      .call(() => petal.destroy())
      .start();
    return petal;
  }
}
