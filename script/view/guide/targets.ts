// Where the guide's tables point: 'tasklist|0|btn' is a node of that name, its first row, and a node in that.
import { Layout, List, pick, type Node, ScrollView } from '@engine';
import { Panning } from '@kit';
import { guides } from '../../data/guide/GuideModel';
import { GuideBtnEnums } from '../../misc/enums';
import { canvas } from '../../ui/canvas';

/** The node that a path leads to, if it is there to be seen. A path may begin with a button that its screen has
 *  registered for the guide. */
export function nodeAt(screen: Node, path: string): Node | undefined {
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

/** What lies far off on a map sleeps until it comes into view: the map goes there. */
export function lookFor(screen: Node, path: string) {
  const [name] = path.split('|');
  for (const map of screen.allBelow(Panning)) {
    const place = map.node.shown && map.content.children.find(kid => kid.name === name && !kid.shown);
    if (place) map.look(place.x, place.y);
  }
}

/** What stands on a map may lie beneath the icons of the screen: the map brings it into the middle. */
export function bringNear(screen: Node, target: Node) {
  for (const map of screen.allBelow(Panning)) {
    const place = map.content.children.find(kid => target.within(kid));
    if (place) map.look(place.x, place.y);
  }
}

/** whether a tap on a node would reach it, if the guide's own screen were not there */
export function isWithinReach(node: Node, guide: Node) {
  const { left, bottom, right, top } = node.boxIn(),
    [x, y] = [(left + right) / 2, (bottom + top) / 2];
  for (const screen of canvas.ordered.toReversed()) {
    const hit = screen !== guide && pick(screen, x, y);
    if (hit) return hit.within(node);
  }
  return false;
}
