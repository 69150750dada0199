import { type AbstractData, ItemData } from '../proto/Base/AbstractData';
import type { NetScreens } from './NetMgr';

/** Shows what a reply has granted, unless somebody who has heard it does so himself: he sets `isShowDrug` of the reply. */
export function showRewards(message: AbstractData, screens: NetScreens) {
  if (!(message instanceof ItemData)) return;
  const { itemId, itemNum, isShowDrug } = message,
    isGranted = (_: unknown, index: number) => Number(itemNum[index]) > 0,
    ids = itemId.filter(isGranted);
  // the next reply of its kind uses the same instance
  message.isShowDrug = false;
  if (ids.length && !isShowDrug) screens.rewardTip(ids.join('|'), itemNum.filter(isGranted).join('|'));
}
