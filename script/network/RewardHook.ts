import { AppConst } from '../misc/AppConst';
import { type AbstractData, ItemData } from '../proto/Base/AbstractData';
import { AccountLoginOkPro } from '../proto/account';
import { ErrorProtocolErrorPro } from '../proto/error';
import type { NetScreens } from './NetMgr';

/**
 * Shows what a reply has granted. A screen that does so itself sets `isShowDrug`, before it sends its request
 * or when it hears the reply; if the server refuses the request, or the connection breaks before the reply, the next
 * one is shown again.
 */
export function showRewards(message: AbstractData, screens: NetScreens) {
  if (message instanceof ErrorProtocolErrorPro || message instanceof AccountLoginOkPro)
    AppConst.isShowDrug = false;
  if (!(message instanceof ItemData) || !message.itemId.length) return;
  const { itemId, itemNum } = message,
    isGranted = (_: unknown, index: number) => Number(itemNum[index]) > 0,
    ids = itemId.filter(isGranted);
  if (ids.length && !AppConst.isShowDrug)
    screens.rewardTip(ids.join('|'), itemNum.filter(isGranted).join('|'));
  AppConst.isShowDrug = false;
}
