import { device } from '@engine';

/** Begins the whole program anew, so that nothing of one account is left for the next. */
export function restartGame() {
  device.restart();
}
