import { isArriving } from '@kit';
import { UIID } from '../names/UIID';
import { leavePlace } from './oneTap';
import { NOTES, uiManager } from './UIManager';

/** what lies over a screen, and doesn't keep the player from using it */
const ASIDE: (UIID | 0)[] = [UIID.UIGuideFrame, ...NOTES];

/** For the browser's way back, and for Escape. False where there is nothing to go back to, as in the city. */
export function goBack() {
  leavePlace();
  const [front] = uiManager.openScreens
    .filter(({ UIid }) => !ASIDE.includes(UIid))
    .sort((one, other) => other.node.z - one.node.z);
  // as with touches: what has just come isn't left yet, and what leaves does so once
  return !front || front.isLeaving || isArriving(front.node) || front.goBack() !== false;
}
