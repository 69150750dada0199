import { tween, type Node } from '@engine';
import { UILayer } from '../../misc/enums';
import { canvas } from '../../ui/canvas';
import { swallow } from '../../ui/UIView';
import { whenDrawn } from '../../ui/whenDrawn';

/** milliseconds in which the next screen begins to draw, and after which it is shown in any case */
const SHORTEST = 300,
  LONGEST = 3000,
  /** seconds */
  FADE = 0.3;

/** A painting outlives its screen, in front of the next one, until that is complete. */
export function linger(painting: Node) {
  const leave = () =>
    tween(painting)
      .to(FADE, { opacity: 0 })
      .call(() => painting.destroy())
      .start();
  painting.remove();
  painting.z = UILayer.Tips;
  painting.on('swallow', swallow);
  whenDrawn(painting, leave, SHORTEST, LONGEST);
  canvas.add(painting);
}
