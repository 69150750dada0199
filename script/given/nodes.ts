// Names that others are promised; the game itself does without them.
import { assets, type Component, type Node, type Sprite } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { AppConst } from '../names/AppConst';
import { showIcon } from '../res/nodes';

/** Puts the pointing hand on a node. */
export async function onPlayHand(node: Node) {
  const hand = (await assets.load('prefabDir/common/hand')).data();
  node.add(hand);
  hand.get<Component & { setAni(): void }>('Hand')?.setAni();
}

export function setCCYIcon(target: Node | Sprite, id: number | string) {
  showIcon(target, AppConst.iconItemPath, id, ConfigHelper.getShopItemConfig(id));
}
