/** A mount or a treasure, as far as disciples are concerned. */
export interface Gear {
  id: number;
  combat: number | string;
  /** who rides or wears it; 0 or less: nobody */
  employeeId: number;
}
/** What disciples may carry; whoever keeps it puts itself here. */
export const gear = {
  mounts: (): Gear[] => [],
  treasures: (): Gear[] => [],
};
