import { comp, DESIGN, Layout, Node, Sprite, type Scene, type Values } from '@engine';
import { show } from '../kit/show';

const EDGES = ['left', 'right', 'top', 'bottom'] as const,
  /** as large as the screen, if it stands on its own */
  isLarge = (node: Node) => EDGES.every(edge => node.align?.[edge] === 0) || node.h >= DESIGN.h,
  covers = (node: Node): boolean =>
    isLarge(node) && node.opacity === 255 && (!!node.get(Sprite)?.frame || node.children.some(covers)),
  picture = (frame: string) => new Node({ ...DESIGN, z: -1 }).with(comp(Sprite, { frame }));

/** Puts a prefab where it belongs: a window before a landscape, a row on paper, as wide as in a list. */
export function present(scene: Scene, prefab: Node, sample?: Values) {
  if (isLarge(prefab)) {
    if (!covers(prefab)) scene.root.add(picture('vista:dusk'));
    return show(scene, prefab, sample);
  }
  const list = new Node({ name: 'alone', w: 670 }).with(comp(Layout, { align: 'stretch' }));
  scene.root.add(picture('page').add(list));
  show(scene, prefab, sample);
  list.add(prefab);
}
