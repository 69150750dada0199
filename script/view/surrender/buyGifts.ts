import { allowanceOf, type Friend } from '../../data/PVECopy/generals';
import { visits } from '../../data/PVECopy/PVECopyModel';
import { TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';

/** A general who has taken gifts today can be persuaded to take further ones. */
export function buyGifts(friend: Friend) {
  const taken = allowanceOf(friend) - friend.giftToday;
  if (taken <= 0) return;
  visits().SetCacheBuyCountHeroId(friend.employeeId, taken);
  uiManager.open(UIID.UIBuyPhysicalStrength, TiliType.SurrenderGift);
}
