// After an update an open page can't load anything more. It begins anew, at a moment that takes nothing from the player.
import { clock, device, events, timers } from '@engine';
import { loginSDK } from '../config/LoginSDK';
import { NetMgr } from '../network/NetMgr';
import { canvas } from './canvas';
import { hall } from './hall';
import { isAtRest } from './presently';
import { TipsMgr } from './TipsMgr';

/** milliseconds without a touch */
const REST = 3000;
let isDue = false,
  isTold = false;

events.on('incomplete', () => void checkBuild());
/** for whoever has lost the server for a while, or misses a part of the game */
export async function checkBuild() {
  if (isDue || !(await device.isOutdated())) return;
  isDue = true;
  timers.schedule(renew, 1);
  if (!isAtRest()) TipsMgr.showTips('游戏有内容待载入，回到主城后自动刷新');
}
/** tells him first, and a second later it begins, unless he has something else in mind */
async function renew() {
  // before he is in the game nothing can be taken from him
  const isFree = (isAtRest() || !hall()) && clock.now() >= canvas.scene!.touchedAt + REST;
  if (!isFree || !isTold) {
    if (isFree) TipsMgr.showTips('游戏有内容待载入，正在刷新');
    isTold = isFree;
    return;
  }
  timers.unschedule(renew);
  // the server may have gone again
  if (await device.restart(loginSDK.memid)) NetMgr.close();
  else timers.schedule(renew, 1);
}
