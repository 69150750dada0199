import { timers, tween, type Node, whenDrawn } from '@engine';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { UILayer } from '../../names/enums';
import { canvas } from '../../screens/canvas';
import { swallow } from '../../screens/UIView';

/** Milliseconds in which the next screen begins to draw, and after which it is shown in any case: only a player who has lost
 *  his line waits for so long. */
const SHORTEST = 300,
  LONGEST = 20_000,
  /** seconds */
  FADE = 0.3,
  PATIENCE = 15;

/**
 * A painting outlives its screen, in front of the next one, until that is complete. A player who is entering would see an
 * empty city before its houses are known.
 */
export function linger(painting: Node, isEntering: boolean) {
  const leave = () =>
    tween(painting)
      .to(FADE, { opacity: 0 })
      .call(() => painting.destroy())
      .start();
  painting.remove();
  painting.z = UILayer.Tips;
  painting.on('swallow', swallow);
  canvas.add(painting);
  let waits = true;
  const begin = () => {
    if (waits) whenDrawn(painting, leave, SHORTEST, LONGEST);
    waits = false;
  };
  if (!isEntering) return begin();
  EventMgr.once(GameEvent.BUILDING_INFO_UPDATE, begin, painting);
  timers.once(begin, PATIENCE);
}
