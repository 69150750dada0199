import { ResKeeper } from '../res/ResKeeper';

/** A panel of the main hall: home city, disciples, campaign, copies or bag. The hall keeps it once it is made. */
export abstract class UIHallBase extends ResKeeper {
  /** once, when the panel has been made */
  init() {}
  /** each time its tab is shown, and when the player comes back to it */
  open(_args?: any) {}
  /** when another tab takes its place */
  close() {}
  /** when it is to show what has changed */
  updateData() {}
}
