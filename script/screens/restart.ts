import { device } from '@engine';
import { NetMgr } from '../network/NetMgr';
import { TipsMgr } from './TipsMgr';

/** Begins the whole program anew, so that nothing of one account is left for the next. The player stays where he is while
 *  nobody has it for him. */
export async function restartGame(errand?: string) {
  if (await device.restart(errand)) NetMgr.close();
  else TipsMgr.showTips('连接不上服务器，请稍后再试');
}
