import { clock, type Node, type Touch } from '@engine';

/** milliseconds, and design pixels, within which two taps are meant as one: nobody aims at a new screen so soon */
const PAUSE = 250,
  NEAR = 40;

/** The second half of a double tap is not for a screen or a button that has come under the finger meanwhile: it would
 *  close a window unseen, leave two pages at once, tap what lay beneath, or do what is offered next. */
export function guardDoubleTaps(canvas: Node) {
  let last = { screen: canvas as Node | undefined, target: canvas, x: 0, y: 0, time: -Infinity };
  canvas.on('capture-down', (touch: Touch) => {
    const { x, y, target } = touch,
      time = clock.now(),
      screen = canvas.children.find(child => target.within(child)),
      isSecond = time - last.time < PAUSE && Math.hypot(x - last.x, y - last.y) < NEAR;
    if (isSecond && !(screen === last.screen && last.target.shown)) touch.stop();
    last = { screen, target, x, y, time };
  });
}
