// Where the guide's tables point: 'tasklist|0|btn' is a node of that name, its first row, and a node in that.
import { Button, Layout, List, pick, type Node, ScrollView } from '@engine';
import { isArriving, Panning } from '@kit';
import { guides } from '../../data/guide/GuideModel';
import { GuideBtnEnums } from '../../names/enums';
import { canvas } from '../../screens/canvas';

/** The node that a path leads to, if it is there to be seen. A path may begin with a button that its screen has
 *  registered for the guide. */
function nodeAt(screen: Node, path: string): Node | undefined {
  const [first, ...rest] = path.split('|') as [string, ...string[]];
  return rest.reduce(
    (node: Node | undefined, part) => node && (rowOf(node, part) ?? findShown(node, part)),
    registered(screen, first) ?? findShown(screen, first),
  );
}
function registered(screen: Node, name: string) {
  const button = guides().getMainBtn(GuideBtnEnums[name as keyof typeof GuideBtnEnums]);
  return button?.shown && button.within(screen) ? button : undefined;
}
function rowOf(node: Node, place: string) {
  if (!/^\d+$/.test(place)) return;
  const list = node.get(List);
  if (list) return list.cellAt(+place);
  const rows = node.get(ScrollView)?.content ?? (node.get(Layout) ? node : undefined);
  return rows?.children[+place];
}
/** depth first, as the screen is built */
function findShown(node: Node, name: string): Node | undefined {
  for (const kid of node.children) {
    if (!kid.shown) continue;
    const found = kid.name === name ? kid : findShown(kid, name);
    if (found) return found;
  }
}

/** the button at the end of a path, if a tap reaches it */
export function buttonAt(screen: Node, path: string, guide: Node) {
  const node = nodeAt(screen, path),
    // a widget hears its taps through the button in it
    button = node?.get(Button)?.node ?? node?.below(Button)?.node ?? node;
  return button && isWithinReach(button, guide) ? button : undefined;
}
/** The same, and what lies out of view or beneath others on a map or in a list is brought into the middle for that. */
export function reach(screen: Node, path: string, guide: Node) {
  // a page behind another one
  if (!screen.opacity) return;
  return buttonAt(screen, path, guide) ?? (bringOut(screen, path), buttonAt(screen, path, guide));
}
function bringOut(screen: Node, path: string) {
  const node = nodeAt(screen, path),
    [name] = path.split('|');
  if (node) return bringIntoView(node);
  // what lies far off on a map sleeps
  for (const map of screen.allBelow(Panning)) {
    const place = map.node.shown && map.content.children.find(kid => kid.name === name);
    if (place) map.look(place.x, place.y);
  }
}

/** whether a tap on a node would be heard, if the guide's own screen were not there */
export function isWithinReach(node: Node, guide: Node) {
  const { left, bottom, right, top } = node.boxIn(),
    [x, y] = [(left + right) / 2, (bottom + top) / 2];
  if (!node.shown || node.concealed || isArriving(node) || node.get(Button)?.enabled === false) return false;
  for (const screen of canvas.ordered.toReversed()) {
    const hit = screen !== guide && pick(screen, x, y);
    if (hit) return hit.within(node);
  }
  return false;
}

export function scrollViewAround(node: Node) {
  let view: ScrollView | undefined;
  for (let above = node.parent; above && !view; above = above.parent) view = above.get(ScrollView);
  return view;
}
/** scrolls what holds a node until it stands in the middle, as far as that goes */
export function bringIntoView(node: Node, seconds = 0) {
  const view = scrollViewAround(node);
  if (!view) return;
  const { left, bottom, right, top } = node.boxIn(view.node),
    { offset } = view;
  view.scrollTo({ x: offset.x + (left + right) / 2, y: offset.y - (bottom + top) / 2 }, seconds);
}
