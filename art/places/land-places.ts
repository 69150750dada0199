/** the map of the visits, which is higher than any screen */
export const MAP = { w: 750, h: 1640 };
/** The regions on it: their size, and the middle of each, from the map's upper left corner. */
export const LANDS = {
  w: 360,
  h: 290,
  places: {
    borders: { x: 190, y: 460 },
    rivers: { x: 560, y: 1130 },
    valleys: { x: 190, y: 910 },
    plains: { x: 560, y: 680 },
  },
} as const;
