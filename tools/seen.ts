// What a player sees of a scene: every node shown, back to front, with its place and the part that masks leave of it.
import { Box, Label, RichText, type Node } from '@engine';
import { Panning } from '../kit/panning';

export interface Seen {
  node: Node;
  box: Box;
  clip: Box;
  /** 0 to 1, with all above it */
  opacity: number;
}

export function seenOf(node: Node, clip = node.boxIn(), opacity = 1): Seen[] {
  const box = node.boxIn(),
    mine = node.clip ? common(clip, box) : clip,
    shown = opacity * (node.opacity / 255);
  if (!node.active || !shown || (node.w && (box.left === box.right || box.bottom === box.top))) return [];
  const kids = () => node.ordered.flatMap(kid => seenOf(kid, mine, shown));
  if (node.w && !touches(box, clip)) return node.clip ? [] : kids();
  return [{ node, box, clip, opacity: shown }, ...kids()];
}

export const common = (a: Box, b: Box) =>
  new Box(
    Math.max(a.left, b.left),
    Math.max(a.bottom, b.bottom),
    Math.min(a.right, b.right),
    Math.min(a.top, b.top),
  );
export const touches = (a: Box, b: Box, slack = 0) =>
  a.left + slack < b.right &&
  b.left + slack < a.right &&
  a.bottom + slack < b.top &&
  b.bottom + slack < a.top;
export const inside = (a: Box, b: Box, slack: number) =>
  b.holds(a.left, a.bottom, slack) && b.holds(a.right, a.top, slack);

/** the node and all above it, from the top down */
export const lineOf = (node: Node): Node[] => (node.parent ? [...lineOf(node.parent), node] : [node]);
/** on a map that moves under the finger, things may stand off screen and close together */
export const onMap = (node: Node) => lineOf(node).some(above => above.get(Panning));
/** a window over a page, or a stamp over a card, covers on purpose: only equal layers can collide */
export function sameLayer(a: Node, b: Node) {
  const up = lineOf(a),
    down = lineOf(b),
    fork = up.findIndex((node, i) => node !== down[i]),
    covers = (node?: Node) =>
      !!node && (node.z > 0 || node.listens('swallow') || node.children.some(kid => kid.listens('swallow')));
  return !covers(up[fork]) && !covers(down[fork]) && ![...up, ...down].some(node => node.angle);
}

/** the beginning of what a node says */
export function wordsOf(node: Node) {
  const text = node.get(Label)?.text || node.get(RichText)?.text || '';
  return text.length > 12 ? text.slice(0, 12) + '…' : text;
}
/** the path as an author would look for it */
export const where = (node: Node) => node.path.replace(/^(node\/)?alone\/|\/?content(?=\/)/g, '');
