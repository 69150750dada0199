import { Button } from '@engine';
import type { Request } from '../network/Request';

/** seconds after which a player wonders whether he was heard */
const SLOW = 0.3,
  PALE = 120;

/** The button that was tapped is pale while the server takes its time. */
export function showWaiting(request: Request) {
  const button = Button.acting;
  button?.once(() => {
    const { node } = button,
      { opacity } = node,
      rest = () => (node.opacity = opacity);
    if (request.isOver || opacity <= PALE) return;
    node.opacity = PALE;
    request.answered(rest).failed(rest);
  }, SLOW);
}
