// A standing person in parts that move by themselves, from back to front: x, y, width and height of each within the
// whole picture, whose middle is (0, 0) and whose y points down.
export const PARTS = {
  light: [-190, -330, 380, 660],
  cloth: [-190, -330, 380, 660],
  hair: [-120, -330, 240, 420],
  body: [-190, -330, 380, 660],
  head: [-120, -330, 240, 260],
  lids: [-60, -250, 120, 100],
} as const;
export type Part = keyof typeof PARTS;
export const PART_NAMES = Object.keys(PARTS) as Part[];
