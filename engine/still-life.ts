// A tree as it looks before anything in it lives, so that its pictures and words can be drawn ahead.
import type { Component } from './component';
import { size } from './layout';
import { List } from './list';
import type { Node } from './node';
import { ScrollView } from './scroll-view';

/** All that is seen of a tree that stands in no scene, in its place: of a list one row. */
export function stillLife(node: Node): Node[] {
  if (!node.active || !node.opacity) return [];
  if (node.layout && !(node.layout instanceof List) && (node.free || !node.parent?.layout)) node.layout.now();
  return [node, ...contentOf(node)];
}
function contentOf(node: Node): Node[] {
  const list = node.get(List),
    view = node.get(ScrollView);
  for (const part of node.components) if (isLook(part)) part.onLoad!();
  if (view?.axes === 'y' && !list) view.content.w = node.w;
  return [...node.children.flatMap(stillLife), ...(list?.cell ? rowOf(list) : [])];
}
function rowOf(list: List) {
  const row = list.cell!({}),
    { breadth, main } = list;
  size(row, breadth, main === 'y' ? breadth : undefined);
  return [row, ...contentOf(row)];
}
/** parts whose first step only gives them their looks */
const isLook = (part: Component) => (part.constructor as typeof Component).looks && !!part.onLoad;
