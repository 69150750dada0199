import type { Graphics } from 'pixi.js';
import { Box, colour, type Node, type Stroke } from '..';

/** follows the steps of a free drawing */
export function draw(graphics: Graphics, strokes: Stroke[]) {
  graphics.clear();
  for (const stroke of strokes)
    switch (stroke[0]) {
      case 'move':
        graphics.moveTo(stroke[1], -stroke[2]);
        break;
      case 'line':
        graphics.lineTo(stroke[1], -stroke[2]);
        break;
      case 'close':
        graphics.closePath();
        break;
      case 'stroke':
        graphics.stroke({ color: colour(stroke[1]), width: stroke[2], cap: 'round', join: 'round' });
        break;
      case 'fill':
        graphics.fill(colour(stroke[1]));
    }
}

/** farther than the edge of any screen */
const EVERYWHERE = new Box(-9999, -9999, 9999, 9999);
/** A mask that leaves of a node what lies in its rectangle, if it clips, and beside its hole. It consists of bands around
 *  the hole, since a canvas knows no inverted masks. */
export function cutOut(node: Node, mask: Graphics) {
  const { left, right, top, bottom } = node.clip ? node.inner : EVERYWHERE,
    hole = node.hole?.box,
    add = (from: number, upper: number, to: number, lower: number) => {
      if (to > from && upper > lower) mask.rect(from, -upper, to - from, upper - lower);
    };
  mask.clear();
  if (!hole || hole.right <= hole.left) add(left, top, right, bottom);
  else {
    add(left, top, right, hole.top);
    add(left, hole.top, hole.left, hole.bottom);
    add(hole.right, hole.top, right, hole.bottom);
    add(left, hole.bottom, right, bottom);
  }
  mask.fill(0xffffff);
}
