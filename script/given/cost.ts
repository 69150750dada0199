import { getGood } from '../data/bag/goods';
import { UIID } from '../names/UIID';
import { uiManager } from '../screens/UIManager';

/** Whether there is that much of a currency that is mined; if not, the player is led to the mines. */
export function hasMoney(id: number, need: number, prompt = true) {
  const isEnough = getGood(id) >= need;
  if (!isEnough && prompt) uiManager.open(UIID.UIQuickMine);
  return isEnough;
}
