import { comp, node as make, Sprite, type Component, type Node } from '@engine';
import type { TabGroup } from '@kit';
import { RedPointCorner } from '../names/enums';
import { RedDot } from './RedDot';

const SIZE = 26,
  /** within the corner of a tab */
  IN_TAB = { x: -14, y: -12 },
  NO_OFFSET = { x: 0, y: 0 },
  /** from the corner of a square to the circle in it, by its side */
  TO_RIM = 0.13;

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
/** on a round button it sits on the rim of the medal */
function seatOf(node: Node, { x, y }: typeof NO_OFFSET) {
  const isRound = (part: Node) => !!part.get(Sprite)?.frame.startsWith('medal:'),
    seat = [node, ...node.children].find(isRound);
  if (!seat) return { seat: node, offset: { x, y } };
  const inward = TO_RIM * seat.w;
  return { seat, offset: { x: x - inward, y: y - inward } };
}
const childOf = (node: Node, name: string) => node.children.find(child => child.valid && child.name === name);

/** A red point that the caller switches. It is made once; the new one is returned. */
export function addRedPoint(
  node: Node | undefined,
  isVisible: boolean,
  corner = RedPointCorner.RightUp,
  offset = NO_OFFSET,
) {
  if (!node) return;
  const { seat, offset: inward } = seatOf(node, offset),
    known = childOf(seat, '_redPoint');
  if (known) known.active = isVisible;
  if (known) return;
  const point = pointAt('_redPoint', corner, inward);
  point.active = isVisible;
  seat.add(point);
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
  if (!node) return;
  const { seat, offset: inward } = seatOf(node, offset);
  if (childOf(seat, `red_${id}`)) return;
  const dot = pointAt(`red_${id}`, corner, inward, new RedDot());
  seat.add(dot);
  return dot;
}
/** the same on a tab */
export const addTabDot = ({ node }: TabGroup, tab: number, id: number) =>
  addRedDot(node.children[tab], id, RedPointCorner.RightUp, IN_TAB);
