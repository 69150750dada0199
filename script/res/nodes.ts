// What the game does to the nodes of its screens.
import { Label, type Node, RichText, type Sprite, tween, type Tween } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../names/AppConst';
import { ColorConst } from '../names/ColorConst';
import { pictureAt } from './pictures';

export function setSkillIcon(sprite: Sprite, id: number | string) {
  const row = ConfigHelper.getSkillConfig(id);
  if (row) sprite.frame = pictureAt(AppConst.iconSkillPath + row.icon);
}
/** the large picture of a treasure */
export function setWeaponArtist(sprite: Sprite, id: number) {
  const row = ConfigHelper.getShopItemConfig(id);
  if (row) sprite.frame = pictureAt(AppConst.weaponArtist + row.icon);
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
