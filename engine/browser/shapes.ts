import { GraphicsPath, type Graphics } from 'pixi.js';
import { Box, colour, type Node, type Stroke } from '..';

/** A graphics card draws a line in whole pixels. So each has two fainter and wider ones below it, as steps to its ground:
 *  how many pixels wider, and how much of their colour is seen. */
const STEPS = [
    [2 / 3, 1 / 3],
    [0, 1 / 2],
    [-2 / 3, 1],
  ] as const,
  /** a canvas does so by itself */
  PLAIN = [[0, 1]] as const;

/** follows the steps of a free drawing; `pixel` is the size of one on a graphics card */
export function draw(graphics: Graphics, strokes: Stroke[], pixel?: number) {
  let path = new GraphicsPath(),
    isDrawn = false;
  graphics.clear();
  for (const stroke of strokes)
    switch (stroke[0]) {
      case 'move':
        if (isDrawn) path = new GraphicsPath();
        isDrawn = false;
        path.moveTo(stroke[1], -stroke[2]);
        break;
      case 'line':
        path.lineTo(stroke[1], -stroke[2]);
        break;
      case 'close':
        path.closePath();
        break;
      case 'stroke':
        for (const [more, alpha] of pixel ? STEPS : PLAIN) {
          const width = stroke[2] + more * (pixel ?? 0);
          graphics.path(path).stroke({ color: colour(stroke[1]), width, alpha, cap: 'round', join: 'round' });
        }
        isDrawn = true;
        break;
      case 'fill':
        graphics.path(path).fill(colour(stroke[1]));
        isDrawn = true;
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
