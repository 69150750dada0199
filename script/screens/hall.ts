import type { HallUIID } from '../names/enums';
import { UIID } from '../names/UIID';
import { uiManager } from './UIManager';

/** What other parts of the game ask of the main hall. */
export interface Hall {
  /** the tab that is shown */
  readonly hallUIID: HallUIID;
  /** it is on its way to another one */
  readonly isTurning: boolean;
  /** Shows a tab and marks its button. False when the tab is locked; a toast then says why. */
  setPanelNode(tab: HallUIID, args?: unknown): boolean | void;
  /** the same for a player who is led there: a tab that is shown already opens anew */
  turnTo(tab: HallUIID, args?: unknown): void;
  /** Makes the panel of a tab, and draws it behind the one that is shown. False if something else came in between, and
   *  nothing while it is locked. */
  rehearse(tab: HallUIID, isCalm: () => boolean): Promise<boolean | undefined>;
  /** whether a tab is unlocked; if not, a toast says why */
  interfaceIsCanOpenThe(tab: HallUIID): boolean;
  /** brings the home city to a building, as soon as the city is there */
  onMoveArchitecture(building: number): void;
  /** turns the home city to shares of its whole way, from the left and from the top */
  onMoveScroll(x: number, y: number): void;
}

/** the main hall, once the player has entered the game */
export const hall = () => uiManager.getUI(UIID.UIHall) as unknown as Hall | undefined;
