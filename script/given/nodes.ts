// Names that others are promised; the game itself does without them.
import { assets, type Component, type Node } from '@engine';

/** Puts the pointing hand on a node. */
export async function onPlayHand(node: Node) {
  const hand = (await assets.load('prefabDir/common/hand')).data();
  node.add(hand);
  hand.get<Component & { setAni(): void }>('Hand')?.setAni();
}
