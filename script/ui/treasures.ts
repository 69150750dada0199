/** how far a treasure has been raised */
export interface Forging {
  star: number;
  level: number;
  /** its grade, from 1 */
  upgrade: number;
}
/** Tells how far one of the player's treasures has been raised; whoever keeps them puts itself here. */
export const treasures = { stateOf: (_id: number): Forging | undefined => undefined };
