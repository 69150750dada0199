import { Button, type Node, timers, type Touch } from '@engine';
import { isArriving } from '@kit';
import { Request } from '../network/Request';

/**
 * - A touch on what has just come is dropped whole: nobody has seen it yet.
 * - A deed is done once: until the server has answered, its button hears no other tap.
 * - A step, such as a level of a disciple, is done as often as it was tapped.
 */
export function guardTaps(canvas: Node, owner?: object) {
  Button.hears = hears;
  canvas.on('capture-down', (touch: Touch) => isArriving(touch.target) && touch.stop(), owner);
}

/** steps that were tapped while the one before them was under way */
const waiting = new WeakMap<Request, Touch[]>();

/** whether a button hears a tap: not while the server has yet to answer what the last one did */
export function hears(button: Button, touch: Touch) {
  const deed = Request.deedOf(button);
  if (deed?.kind.isStep) wait(deed, button, [touch]);
  return !deed;
}
function wait(deed: Request, button: Button, touches: Touch[]) {
  const before = waiting.get(deed);
  if (before) return void before.push(...touches);
  waiting.set(deed, touches);
  deed.answered(() => timers.once(() => goOn(button, touches)));
}
/** in the next frame, when the answer can be seen; what lies over the button meanwhile ends it */
function goOn(button: Button, [touch, ...further]: Touch[]) {
  const { node } = button,
    { x, y } = touch!;
  if (!node.shown || !node.scene!.pick(x, y)?.within(node)) return;
  button.tap(touch!);
  const deed = Request.deedOf(button);
  if (deed && further.length) wait(deed, button, further);
}
