import { UIID } from '../misc/UIID';
import { ask } from './phrases';
import { uiManager } from './UIManager';

/** StringConfig row */
const TOO_POOR = 30;

/** The player has too little jade: he may go where it is sold. */
export const offerJade = () =>
  ask(TOO_POOR, { left: () => uiManager.open(UIID.UIPayPrivilegeView, { type: 0 }) });
