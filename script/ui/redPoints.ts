import { comp, node as make, Sprite, type Component, type Node } from '@engine';
import { RedPointCorner } from '../names/enums';
import { RedDot } from './RedDot';

const SIZE = 26,
  NO_OFFSET = { x: 0, y: 0 };

/** a red point with its middle on a corner of the node, or beside it */
function pointAt(name: string, corner: RedPointCorner, { x, y }: typeof NO_OFFSET, ...parts: Component[]) {
  const isRight = corner === RedPointCorner.RightUp || corner === RedPointCorner.RightDown,
    isUp = corner === RedPointCorner.RightUp || corner === RedPointCorner.LeftUp;
  return make(
    name,
    {
      w: SIZE,
      h: SIZE,
      ...(isRight ? { right: -SIZE / 2 - x } : { left: -SIZE / 2 + x }),
      ...(isUp ? { top: -SIZE / 2 - y } : { bottom: -SIZE / 2 + y }),
    },
    comp(Sprite, { frame: 'Common/red_dian' }),
    ...parts,
  );
}
const childOf = (node: Node, name: string) => node.children.find(child => child.valid && child.name === name);

/** A red point that the caller switches. It is made once; the new one is returned. */
export function addRedPoint(
  node: Node | undefined,
  isVisible: boolean,
  corner = RedPointCorner.RightUp,
  offset = NO_OFFSET,
) {
  const known = node && childOf(node, '_redPoint');
  if (known) known.active = isVisible;
  if (known || !node) return;
  const point = pointAt('_redPoint', corner, offset);
  point.active = isVisible;
  node.add(point);
  return point;
}
export function setRedPoint(node: Node, isVisible: boolean) {
  addRedPoint(node, isVisible);
}

/** A red dot that shows by itself while the one of that id (redDotType) is lit. */
export function addRedDot(
  node: Node | undefined,
  id: number,
  corner = RedPointCorner.RightDown,
  offset = NO_OFFSET,
) {
  if (!node || childOf(node, `red_${id}`)) return;
  const dot = pointAt(`red_${id}`, corner, offset, new RedDot());
  node.add(dot);
  return dot;
}
