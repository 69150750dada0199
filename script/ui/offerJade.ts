import { CCYID } from '../misc/enums';
import { UIID } from '../misc/UIID';
import { getGood } from '../utils/goods';
import { ask } from './phrases';
import { uiManager } from './UIManager';

/** StringConfig row */
const TOO_POOR = 30;

/** The player has too little jade: he may go where it is sold. */
export const offerJade = () =>
  ask(TOO_POOR, { left: () => uiManager.open(UIID.UIPayPrivilegeView, { type: 0 }) });
/** Whether he has that much; if not, he is offered more. */
export function hasJade(price: number) {
  const isEnough = getGood(CCYID.JADE) >= price;
  if (!isEnough) offerJade();
  return isEnough;
}
