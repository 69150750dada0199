/** A mount or a treasure, as far as disciples are concerned. */
interface Gear {
  id: number;
  combat: number | string;
  /** who rides or wears it; 0 or less: nobody */
  employeeId: number;
}
export interface MountGear extends Gear {
  level: number;
  /** values of its parts, joined by "|" */
  part: string;
}
export interface TreasureGear extends Gear {
  weaponConfig: { id: number; name: string };
}
/** What disciples may carry; whoever keeps it puts itself here. */
export const gear = {
  mounts: (): MountGear[] => [],
  treasures: (): TreasureGear[] => [],
};
export type { Gear };
