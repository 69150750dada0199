import { Component, node, tween, type Node } from '@engine';
import { Pic } from '@kit';
import { canvas } from '../../screens/canvas';
import { between } from '../../utils/chance';

const COUNT = 20,
  /** design pixels that a petal drifts in a second */
  SPEED = 100,
  SIZE = 44;

/** Petals that drift over the screen, from the right to the left. */
export class PetalFall extends Component {
  private layer?: Node;

  fall() {
    this.clear();
    this.layer = node('petals');
    this.node.add(this.layer);
    for (let i = 0; i < COUNT; i++) this.layer.add(petal());
  }
  clear() {
    this.layer?.destroy();
  }
}

function petal() {
  const { w, h } = canvas,
    start = { x: between(w / 2, w), y: between(-0.1 * h, h) },
    way = start.x + (w + SIZE) / 2,
    one = Pic({
      name: 'petal',
      frame: 'fx:petal:pink',
      w: SIZE,
      h: SIZE,
      opacity: between(200, 255),
      ...start,
    });
  tween(one).by(0.5, { angle: -90 }).forever();
  tween(one)
    .by(way / SPEED, { x: -way, y: between(-1, -0.8) * h })
    .set(start)
    .forever();
  return one;
}
