import { Component, Graphics, ref, refs } from '@engine';
import type { Tier } from '../../data/building/manor';
import { ManorSlot } from './ManorSlot';

/** width of a column, height of a building, and the way down from the tier above */
export const COLUMN = 168,
  SLOT = 140,
  WAY = 40;
/** how far below the last building the next one stands in another column */
const STEP = 52,
  /** half a building's width */
  HALF = COLUMN / 2 - 6;

interface Shown {
  tier: Tier;
  above?: Tier;
  /** its height */
  rise: number;
  /** the building whose page is open */
  chosen: number;
  onTap: (id: number) => void;
}
const columnsOf = ({ columns }: Tier) => columns.flatMap((id, column) => (id ? column : []));

/** Heights of the tiers: as low as they can be, so that one sees many at once, and none covers another. */
export function risesOf(tree: readonly Tier[]) {
  const lowest: number[] = [];
  let foot = SLOT - STEP;
  return tree.map((tier, place) => {
    const columns = columnsOf(tier),
      before = place ? foot : 0;
    foot = Math.max(foot + STEP, ...columns.map(column => (lowest[column] ?? -WAY) + WAY + SLOT));
    for (const column of columns) lowest[column] = foot;
    return foot - before;
  });
}

/** Buildings that open together, and the lines that lead to them from those before. */
export class BasilikaItem extends Component {
  private builds = refs(ManorSlot);
  private lines = ref(Graphics);

  set data({ tier, above, rise, chosen, onTap }: Shown) {
    this.node.h = rise;
    this.builds.forEach((slot, column) => {
      const id = tier.columns[column];
      slot.show(id, id === chosen, onTap);
    });
    this.lines.clear();
    if (above) this.connect(columnsOf(above), columnsOf(tier), rise);
  }
  private connect(above: number[], here: number[], rise: number) {
    const top = SLOT - rise / 2,
      middle = top + WAY / 2,
      from = above.map(placeOf),
      to = here.map(placeOf),
      all = [...from, ...to];
    for (const x of to) this.draw([x, middle], [x, top]);
    if (rise < SLOT + WAY)
      return this.draw([from[0]! + HALF * Math.sign(to[0]! - from[0]!), middle], [to[0]!, middle]);
    for (const x of from) this.draw([x, top + WAY], [x, middle]);
    this.draw([Math.min(...all), middle], [Math.max(...all), middle]);
  }
  private draw(from: [number, number], to: [number, number]) {
    this.lines.move(...from);
    this.lines.line(...to);
    this.lines.stroke();
  }
}
const placeOf = (column: number) => (column - 1.5) * COLUMN;
