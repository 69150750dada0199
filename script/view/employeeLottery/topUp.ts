import { UIID } from '../../misc/UIID';
import { phrase } from '../../ui/phrases';
import { uiManager } from '../../ui/UIManager';

/** jade is short */
const SHORT = 30;

/** Tells the player that his jade does not suffice, and leads him to where there is more if he likes. */
export const askToTopUp = (topUp = () => uiManager.open(UIID.UIPayPrivilegeView, { type: 0 })) =>
  uiManager.open(UIID.TipsUI, [phrase(SHORT), topUp]);
