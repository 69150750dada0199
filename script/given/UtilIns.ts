import * as UtilIns from './util';

/** All of the game's small helpers in one place. Screens import those that they use. */
export { UtilIns };
export const Util = { Instance: UtilIns };
