import {
  comp,
  DESIGN,
  fill,
  Label,
  Layout,
  Node,
  Sprite,
  type Prefab,
  type Scene,
  type Values,
} from '@engine';
import { Slowly } from '@kit';
import { UIHallBase } from '@script/screens/UIHallBase';
import { lightOf } from '../art/ink';
import { frameOf, isSurface } from './painted';

const FULL = { left: 0, right: 0, top: 0, bottom: 0 },
  /** below the title of a page and a strip of tabs: what fits here has room everywhere */
  PANEL = { left: 22, right: 22, top: 266, bottom: 20 },
  /** as large as its surroundings */
  isLarge = (node: Node) =>
    Object.keys(FULL).every(edge => node.align?.[edge as 'top'] === 0) || node.h >= DESIGN.h,
  covers = (node: Node): boolean =>
    isLarge(node) && node.opacity === 255 && (!!node.get(Sprite)?.frame || node.children.some(covers)),
  ground = (frame: string) => new Node({ ...FULL, z: -1 }).with(comp(Sprite, { frame }));

/** light words of a row that has no surface of its own are meant for a dark one */
function isForDark(node: Node): boolean {
  if (isSurface(frameOf(node))) return false;
  const label = node.get(Label);
  return (!!label && !label.outline && lightOf(label.color) > 0.4) || node.children.some(isForDark);
}

/** Puts a prefab where it belongs: a panel into the hall or a page, a window before a landscape, a row on paper, as wide
 *  as in a list. */
export function present({ root }: Scene, prefab: Node, sample: Values = {}, hall?: Prefab) {
  if (hall && prefab.get(UIHallBase)) {
    const place = hall();
    root.add(place);
    place.find('panels')!.add(prefab);
  } else if (isLarge(prefab) && prefab.layout) root.add(ground('page').add(new Node(PANEL).add(prefab)));
  // what holds on to the edges of its parent belongs on the screen itself
  else if (isLarge(prefab) || prefab.free)
    root.add(...(covers(prefab) ? [] : [ground('vista:dusk')]), prefab);
  else {
    const list = new Node({ name: 'alone', w: Math.max(670, prefab.w) }).with(
      comp(Layout, { align: 'stretch' }),
    );
    root.add(ground(isForDark(prefab) ? 'shade' : 'page').add(list.add(prefab)));
  }
  fill(prefab, sample);
  // what fades in stands there
  for (const part of prefab.allBelow(Slowly)) part.finish();
}
