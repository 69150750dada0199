import { comp, node, Player, type Node } from '@engine';
import type { Effect } from '../art/effects/effect';
export { effect } from '../art/effects/list';

/** play(node, effect('slash')): removes itself when it is over and calls `done`; remove the result to end a loop */
export function play(parent: Node, effect: Effect, done?: () => void): Node {
  const player = comp(Player),
    stage = node('effect-' + effect.name, { x: 0, y: 0, w: 0, h: 0 }, player);
  if (!effect.loop)
    player.onComplete = () => {
      stage.destroy();
      done?.();
    };
  parent.add(stage);
  player.run(effect, effect.loop);
  return stage;
}
