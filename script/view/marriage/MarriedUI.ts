/*
 * Shows either the married or the single children, sorted by the measure chosen in the drop-down.
 * setInfo picks the group, and a new choice or an update of the adult children draws the list
 * again.
 */
import { List, ref } from '@engine';
import { DropDown } from '@kit';
import type { ChildrenVO } from '../../data/offspring/ChildrenVO';
import { offspring } from '../../data/offspring/OffspringModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ResKeeper } from '../../res/ResKeeper';
import { marriageItem } from './marriageItem';

/**
 * The position is the index of the drop-down choice: 0 sorts by income, 1 by time of marriage.
 */
const ORDERS: ((child: ChildrenVO) => number)[] = [({ data }) => data.income, ({ data }) => data.marryTime];

/** Grown children whose lives are settled: married, or single. */
export class MarriedUI extends ResKeeper {
  private list = ref(List);
  private order = ref(DropDown);
  private type = 1;

  onLoad() {
    this.order.onChange = () => this.draw();
    EventMgr.addEventListener(GameEvent.ADULTD_DATA_UPDATE, this.draw, this);
  }
  /** above 0 the married ones */
  setInfo(type: number) {
    this.type = type;
    this.order.chosen = [0];
    this.draw();
  }
  private draw() {
    // toSorted copies, so the model's own arrays keep their order. The greatest comes first: 3, 9,
    // 5 become 9, 5, 3.
    const { marriedChildren, diealoneChildren } = offspring(),
      measure = ORDERS[this.order.chosen[0] ?? 0]!,
      children = (this.type > 0 ? marriedChildren : diealoneChildren).toSorted(
        (one, other) => measure(other) - measure(one),
      );
    this.list.onCell = (row, i) => (row.get(marriageItem)!.data = children[i]!);
    this.list.count = children.length;
  }
}
