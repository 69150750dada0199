// What moves in the city by itself, calmly enough for every other frame.
import { Component, Node, tween } from '@engine';

type Point = readonly [x: number, y: number];

/** goes a way and comes back */
export class Drift extends Component {
  dx = 0;
  dy = 0;
  seconds = 10;
  onLoad() {
    const { dx, dy, seconds } = this;
    this.node.calm = true;
    tween(this.node)
      .by(seconds, { x: dx, y: dy }, 'sineInOut')
      .by(seconds, { x: -dx, y: -dy }, 'sineInOut')
      .forever();
  }
}

/** appears, moves a little and fades, again and again */
export class Waft extends Component {
  dx = 0;
  dy = 0;
  seconds = 3;
  /** seconds before the first time */
  late = 0;
  /** how large it becomes */
  grows = 1;
  onLoad() {
    const { x, y, scale, opacity } = this.node,
      { dx, dy, seconds, late, grows } = this,
      half = seconds / 2;
    this.node.opacity = 0;
    this.node.calm = true;
    this.once(
      () =>
        tween(this.node)
          .set({ x, y, scale, opacity: 0 })
          .to(half, { x: x + dx / 2, y: y + dy / 2, scale: (scale * (1 + grows)) / 2, opacity }, 'linear')
          .to(half, { x: x + dx, y: y + dy, scale: scale * grows, opacity: 0 }, 'linear')
          .forever(),
      late,
    );
  }
}

/** Walks along a way and back, and looks where it goes. The picture looks to the right. */
export class Patrol extends Component {
  way: Point[] = [];
  /** seconds for a hundred steps of the map */
  pace = 2.4;
  onLoad() {
    const { node, way } = this,
      round = [...way, ...way.slice(1, -1).reverse(), way[0]!],
      walk = tween(node);
    node.calm = true;
    [node.x, node.y] = way[0]!;
    round.slice(1).forEach(([x, y], i) => {
      const [fromX, fromY] = round[i]!,
        seconds = (Math.hypot(x - fromX, y - fromY) / 100) * this.pace;
      walk.set({ sx: x < fromX ? -1 : 1 }).to(seconds, { x, y }, 'linear');
    });
    walk.forever();
    const body = node.children[0]!;
    tween(body).by(0.22, { y: 4 }).by(0.22, { y: -4 }, 'quadIn').forever();
  }
}

/** Birds that cross the sky, and beat their wings. */
export class Flock extends Component {
  seconds = 30;
  dx = 0;
  onLoad() {
    const { node, dx, seconds } = this,
      { x, y } = node;
    node.calm = true;
    tween(node).set({ x, y }).by(seconds, { x: dx, y: 60 }, 'linear').wait(8).forever();
    for (const bird of node.children as Node[])
      tween(bird).to(0.2, { sy: -0.35 }, 'sineInOut').to(0.26, { sy: 1 }, 'sineInOut').forever();
  }
}
