import { Component, Graphics, ref, refs } from '@engine';
import type { Tier } from '../../data/building/manor';
import { ManorSlot } from './ManorSlot';

/** width of a column, and how the way down from the tier above is divided */
export const COLUMN = 168,
  WAY = 40;

interface Shown {
  tier: Tier;
  above?: Tier;
  /** the building whose page is open */
  chosen: number;
  onTap: (id: number) => void;
}

/** Buildings that open together, and the lines that lead to them from those before. */
export class BasilikaItem extends Component {
  private builds = refs(ManorSlot);
  private lines = ref(Graphics);

  set data({ tier, above, chosen, onTap }: Shown) {
    this.builds.forEach((slot, column) => {
      const id = tier.columns[column];
      slot.show(id, id === chosen, onTap);
    });
    this.showLine(tier, above);
  }
  private showLine(tier: Tier, above?: Tier) {
    const top = this.node.h / 2,
      middle = top - WAY / 2,
      placesOf = ({ columns }: Tier) =>
        columns.flatMap((id, column) => (id ? (column - (columns.length - 1) / 2) * COLUMN : []));
    this.lines.clear();
    if (!above) return;
    const from = placesOf(above),
      to = placesOf(tier),
      all = [...from, ...to];
    for (const x of from) this.draw([x, top], [x, middle]);
    for (const x of to) this.draw([x, middle], [x, top - WAY]);
    this.draw([Math.min(...all), middle], [Math.max(...all), middle]);
  }
  private draw(from: [number, number], to: [number, number]) {
    this.lines.move(...from);
    this.lines.line(...to);
    this.lines.stroke();
  }
}
