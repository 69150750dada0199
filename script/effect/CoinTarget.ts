import type { Node } from '@engine';
import { ResKeeper } from '../res/ResKeeper';
import { canvas } from '../screens/canvas';

/** A bar that shows what the player owns. Coins that he gains fly to its icons. */
export abstract class CoinTarget extends ResKeeper {
  /** the icon of a currency, if the bar shows it */
  abstract iconOf(good: number): Node | undefined;
}

/** where a currency is shown on the screen in front */
export function coinTargetOf(good: number) {
  const icons = canvas.allBelow(CoinTarget).map(bar => bar.iconOf(good));
  return icons.findLast(icon => icon?.shown && isSeen(icon));
}
const isSeen = (node: Node): boolean => node.opacity > 0 && (!node.parent || isSeen(node.parent));
