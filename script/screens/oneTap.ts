import { Button, clock, type Node, timers, type Touch } from '@engine';
import { isArriving } from '@kit';
import { Request } from '../network/Request';
import { isNewsDue } from './presently';
import { uiManager } from './UIManager';

/** design pixels within which a finger taps in the same place */
const REACH = 60,
  /** milliseconds after a tap until a touch is more than its second half */
  TWICE = 200;

/** The last tap that was heard, until a finger touches another place, and the steps that were tapped there since. */
let last: { button: Button; x: number; y: number; steps: Touch[] } | undefined,
  /** when the finger came down, its player had yet to see what that tap has brought */
  isBlind = false;

/**
 * - A touch on what has just come is dropped whole: nobody has seen it yet.
 * - Who taps again in the same place isn't heard before he sees what his first tap has brought: an answer, a page, or news.
 * - A step, such as a level of a disciple, is done as often as it was tapped there.
 */
export function guardTaps(canvas: Node, owner?: object) {
  leavePlace();
  Button.hears = hears;
  canvas.on('capture-down', begin, owner).on('capture-move', follow, owner);
}
/** Whoever steps back goes on elsewhere: that is no second tap. */
export function leavePlace() {
  last = undefined;
  isBlind = false;
}
function begin(touch: Touch) {
  follow(touch);
  isBlind = !!last && (isDoing(last.button) || uiManager.isAwaited || isNewsDue());
  if (isArriving(touch.target)) touch.stop();
}
/** a list that is dragged brings something else to the place */
function follow({ x, y }: Touch) {
  if (last && Math.hypot(x - last.x, y - last.y) > REACH) last = undefined;
}
function isDoing(button: Button) {
  const { latest } = Request,
    isTwice = latest?.button === button && Math.abs(clock.now() - latest.sentAt) <= TWICE,
    deed = isTwice ? latest : Request.deedOf(button);
  return !!deed && !deed.kind.isStep;
}
function hears(button: Button, touch: Touch) {
  const deed = last && Request.deedOf(last.button);
  if (deed?.kind.isStep) wait(deed, touch);
  else if (!isBlind) {
    last = { button, x: touch.x, y: touch.y, steps: [] };
    return true;
  }
  return false;
}
function wait(deed: Request, touch: Touch) {
  const tap = last!;
  // in the next frame, when the answer can be seen
  if (!tap.steps.length) deed.answered(() => timers.once(() => tap === last && goOn(tap)));
  tap.steps.push(touch);
}
/** what lies over the button meanwhile ends it */
function goOn({ button, steps: [touch, ...further] }: NonNullable<typeof last>) {
  const { node } = button;
  if (!node.scene?.pick(touch!.x, touch!.y)?.within(node)) return;
  button.tap(touch!);
  for (const step of further) hears(button, step);
}
