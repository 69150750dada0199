// The disciple list and the disciple picker share these: a disciple shows while the entries of all its kinds are true.

export const QualityFilter: Record<number, boolean> = {
  1: true,
  2: true,
  3: true,
  4: true,
  5: true,
  6: true,
};
export const CorpsFilter: Record<number, boolean> = { 1: true, 2: true, 3: true, 4: true };
export const CampFilter: Record<number, boolean> = { 1: true, 2: true, 3: true, 4: true };
/** 1: owned disciples, 2: those not yet owned */
export const GainFilter: Record<number, boolean> = { 1: true, 2: true };
