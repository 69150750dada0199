import { Button } from '@engine';
import type { Request } from '../network/Request';

/** seconds after which a player wonders whether he was heard */
const SLOW = 0.3,
  PALE = 120;

/** The button that was tapped is pale while the server takes its time. */
export function showWaiting(request: Request) {
  turnPale(
    () => request.isOver,
    rest => request.answered(rest).failed(rest),
  );
}
/** The same while the screen is on its way to which it leads. */
export function showLoading(screen: Promise<unknown>) {
  let isOver = false;
  void screen.then(() => (isOver = true));
  turnPale(
    () => isOver,
    rest => screen.then(rest),
  );
}

function turnPale(isOver: () => boolean, whenOver: (rest: () => void) => void) {
  const button = Button.acting;
  button?.once(() => {
    const { node } = button,
      { opacity } = node;
    if (isOver() || opacity <= PALE) return;
    node.opacity = PALE;
    whenOver(() => (node.opacity = opacity));
  }, SLOW);
}
