/** Something that a disciple may carry. */
export interface Gear {
  id: number;
  combat: number | string;
  /** who rides or wears it; 0 or less: nobody */
  employeeId: number;
}
export interface Mount extends Gear {
  level: number;
  /** values of its parts, joined by "|" */
  part: string;
}
/** The player's mounts; whoever keeps them puts itself here. */
export const gear = { mounts: (): Mount[] => [] };
