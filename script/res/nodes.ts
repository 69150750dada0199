// What the game does to the nodes of its screens.
import { Label, Node, RichText, setGray as grayed, Sprite, tween, type Component, type Tween } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../names/AppConst';
import { ColorConst } from '../names/ColorConst';
import { pictureAt } from './pictures';

type Gray = Component & { gray: boolean };

/** Gray and back, on the node alone or with all below it. Gray buttons still work. */
export function setGray(target: Node | Gray, gray = true, recursive = false) {
  if (target instanceof Node) grayed(target, gray, recursive);
  else target.gray = gray;
}

export function showIcon(target: Node | Sprite, folder: string, id: number | string, row?: { icon: string }) {
  const sprite = target instanceof Node ? target.get(Sprite) : target;
  if (!sprite) console.log(`node ${(target as Node).path} has no sprite component!`);
  else if (!row) console.log(`${id} does not exsit!`);
  else sprite.frame = pictureAt(folder + row.icon);
}
export function setSkillIcon(target: Node | Sprite, id: number | string) {
  showIcon(target, AppConst.iconSkillPath, id, ConfigHelper.getSkillConfig(id));
}
/** the large picture of a treasure */
export function setWeaponArtist(target: Node | Sprite, id: number | string) {
  showIcon(target, AppConst.weaponArtist, id, ConfigHelper.getShopItemConfig(id));
}

/** Colours an amount beside a cost. */
export function setCostColor(node: Node, isEnough: boolean) {
  const text = node.get(Label) ?? node.get(RichText);
  if (text) text.accent = isEnough ? ColorConst.GREY2 : ColorConst.C2;
}

/** Where a node stands, in the space of another one. */
export function getNodePosInTargetNode(node: Node, target: Node) {
  const [x, y] = target.toLocal(...node.toScene(0, 0));
  return { x, y };
}

const shakes = new WeakMap<Node, Tween>();

/** A node that shakes already goes on as it does, or it would come to rest elsewhere. */
export function shakeNode(node: Node, steps = 10, seconds = 0.2, radius = 10) {
  if (node.tweens.includes(shakes.get(node)!)) return;
  const { x, y } = node,
    shake = tween(node);
  for (let step = 1; step < steps; step++) {
    const angle = Math.random() * 2 * Math.PI;
    shake.to(seconds / steps, { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) }, 'linear');
  }
  shakes.set(node, shake.to(seconds / steps, { x, y }, 'linear').start());
}

/** Something that was won springs into its place after so many seconds. */
export function popIn(node: Node, wait: number) {
  node.scale = 0;
  tween(node).wait(wait).set({ scale: 0.3 }).to(0.2, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
}
