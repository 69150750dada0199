import { device, type Node, ScrollView, Sprite } from '@engine';

const fills = ({ align }: Node) => align?.top === 0 && align.bottom !== undefined,
  /** a picture, or a map */
  isGround = (node: Node) => node.clip || !!(node.get(Sprite) ?? node.get(ScrollView));

function lower(node: Node, top: number) {
  node.align = { ...node.align, top };
  node.realign();
}
/** Keeps a screen clear of a notch: all that stands on its ground moves down, and the ground goes on behind it. */
export function clearNotch(screen: Node) {
  const { notch } = device;
  if (notch <= 0 || !screen.align) return;
  lower(screen, notch);
  extend(screen, notch);
}
/** also for what comes into a screen later, and fills it */
export function extend(screen: Node, notch = device.notch) {
  if (notch > 0)
    for (const kid of screen.children.filter(fills))
      if (isGround(kid)) lower(kid, -notch);
      else extend(kid, notch);
  return screen;
}
