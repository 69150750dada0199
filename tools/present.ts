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
import { UIHallBase } from '@script/ui/UIHallBase';
import { lightOf } from '../art/ink';
import { frameOf, isSurface } from './painted';

const EDGES = ['left', 'right', 'top', 'bottom'] as const,
  /** as large as the screen, if it stands on its own */
  isLarge = (node: Node) => EDGES.every(edge => node.align?.[edge] === 0) || node.h >= DESIGN.h,
  covers = (node: Node): boolean =>
    isLarge(node) && node.opacity === 255 && (!!node.get(Sprite)?.frame || node.children.some(covers)),
  picture = (frame: string) => new Node({ ...DESIGN, z: -1 }).with(comp(Sprite, { frame }));

/** light words of a row that has no surface of its own are meant for a dark one */
function isForDark(node: Node): boolean {
  if (isSurface(frameOf(node))) return false;
  const label = node.get(Label);
  return (!!label?.text && !label.outline && lightOf(label.color) > 0.4) || node.children.some(isForDark);
}

/** Puts a prefab where it belongs: a panel into the hall, a window before a landscape, a row on paper, as wide as in a
 *  list. */
export function present(scene: Scene, prefab: Node, sample: Values = {}, hall?: Prefab) {
  if (hall && prefab.get(UIHallBase)) {
    const place = hall();
    scene.root.add(place);
    place.find('panels')!.add(prefab);
    return fill(prefab, sample);
  }
  // what holds on to the edges of its parent belongs on the screen itself
  const isScreen = isLarge(prefab) || prefab.free;
  // a column is a part of a page
  if (isScreen && !covers(prefab)) scene.root.add(picture(prefab.layout ? 'page' : 'vista:dusk'));
  scene.root.add(prefab);
  fill(prefab, sample);
  if (isScreen) return;
  const list = new Node({ name: 'alone', w: Math.max(670, prefab.w) }).with(
    comp(Layout, { align: 'stretch' }),
  );
  scene.root.add(picture(isForDark(prefab) ? 'shade' : 'page').add(list));
  list.add(prefab);
}
