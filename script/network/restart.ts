import { device } from '@engine';
import { NetMgr } from './NetMgr';

/** Begins the whole program anew, so that nothing of one account is left for the next. */
export function restartGame(errand?: string) {
  NetMgr.close();
  device.restart(errand);
}
