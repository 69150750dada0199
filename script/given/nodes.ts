// What others do to nodes; the game itself does without it, or sets a sprite.
import { assets, type Component, Node, setGray as grayed, Sprite } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../names/AppConst';
import { pictureAt } from '../res/pictures';

type Gray = Component & { gray: boolean };
type Id = number | string;

/** Puts the pointing hand on a node. */
export async function onPlayHand(node: Node) {
  const hand = (await assets.load('prefabDir/common/hand')).data();
  node.add(hand);
  hand.get<Component & { setAni(): void }>('Hand')?.setAni();
}

/** Gray and back, on the node alone or with all below it. Gray buttons still work. */
export function setGray(target: Node | Gray, gray = true, recursive = false) {
  if (target instanceof Node) grayed(target, gray, recursive);
  else target.gray = gray;
}

function showIcon(target: Node | Sprite, folder: string, id: Id, row?: { icon: string }) {
  const sprite = target instanceof Node ? target.get(Sprite) : target;
  if (!sprite) console.log(`node ${(target as Node).path} has no sprite component!`);
  else if (!row) console.log(`${id} does not exsit!`);
  else sprite.frame = pictureAt(folder + row.icon);
}
export function setCCYIcon(target: Node | Sprite, id: Id) {
  showIcon(target, AppConst.iconItemPath, id, ConfigHelper.getShopItemConfig(id));
}
export function setSkillIcon(target: Node | Sprite, id: Id) {
  showIcon(target, AppConst.iconSkillPath, id, ConfigHelper.getSkillConfig(id));
}
/** the large picture of a treasure */
export function setWeaponArtist(target: Node | Sprite, id: Id) {
  showIcon(target, AppConst.weaponArtist, id, ConfigHelper.getShopItemConfig(id));
}
