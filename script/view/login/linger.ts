import { clock, Component, tween, type Node } from '@engine';
import { UILayer } from '../../misc/enums';
import { canvas } from '../../ui/canvas';
import { swallow } from '../../ui/UIView';

/** milliseconds in which the next screen begins to draw, and after which it is shown in any case */
const SHORTEST = 300,
  LONGEST = 3000,
  /** frames without a missing picture */
  CALM = 3,
  /** seconds */
  FADE = 0.3;

/** Leaves when all behind it has been drawn. */
class Veil extends Component {
  private since = clock.now();
  private calm = 0;

  update() {
    const waited = clock.now() - this.since;
    this.calm = this.node.scene!.isDrawn() ? this.calm + 1 : 0;
    if (waited < SHORTEST || (this.calm < CALM && waited < LONGEST)) return;
    this.enabled = false;
    tween(this.node)
      .to(FADE, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}

/** A painting outlives its screen, in front of the next one, until that is complete. */
export function linger(painting: Node) {
  painting.remove();
  painting.z = UILayer.Tips;
  painting.on('swallow', swallow).use(new Veil());
  canvas.add(painting);
}
