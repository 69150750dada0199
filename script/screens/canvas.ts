import { Node, type Point } from '@engine';

/** Screens, toasts and flying coins stand on it. The program puts it on its scene; (0, 0) is the screen's middle. */
export const canvas = new Node({ name: 'Canvas', left: 0, right: 0, top: 0, bottom: 0 });

/** from the edge of the screen */
const MARGIN = 16;
/** Puts something as near to a place as the whole of it can be read. */
export function putInSight(thing: Node, { x, y }: Point) {
  const room = (canvas.w - thing.w * thing.scale) / 2 - MARGIN;
  Object.assign(thing, { x: Math.max(-room, Math.min(room, x)), y });
}
