import { Button, clock, type Node, timers, type Touch } from '@engine';
import { Request } from '../network/Request';

/** milliseconds, and design pixels, within which two taps are meant as one */
const PAUSE = 250,
  /** the same after a deed, which nobody wants to do twice by mistake */
  LONG_PAUSE = 400,
  NEAR = 40;

/**
 * What a tap does is done once. Its second half, and what comes while the server has not answered yet, does nothing; only
 * steps, such as the levels of a disciple, are done as often as they were tapped, one after the other.
 */
export function guardTaps(canvas: Node, owner?: object) {
  Button.hears = hears;
  let last = { screen: canvas as Node | undefined, target: canvas, x: 0, y: 0, time: -Infinity };
  canvas.on(
    'capture-down',
    (touch: Touch) => {
      const { x, y, target } = touch,
        time = clock.now(),
        screen = canvas.children.find(child => target.within(child)),
        pause = time - last.time,
        isNear = Math.hypot(x - last.x, y - last.y) < NEAR,
        /** it would close a window unseen, leave two pages at once, tap what lay beneath */
        isElsewhere = pause < PAUSE && !(screen === last.screen && last.target.shown),
        /** or do what is offered next */
        isAgain = pause < LONG_PAUSE && hasDone(last.time);
      if (isNear && (isElsewhere || isAgain)) touch.stop();
      last = { screen, target, x, y, time };
    },
    owner,
  );
}
function hasDone(since: number) {
  const { latest } = Request;
  return !!latest?.button && latest.sentAt >= since && !latest.kind.isStep;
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
