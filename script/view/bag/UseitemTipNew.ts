/*
 * Shows a good with a note on its amount and a row for each open source that leads to more of it.
 * onOpen stores the good before showOwned reads it, and showOwned can later renew the note alone.
 * Following a source closes the tip through the callback set on its row.
 */
import { Node, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { isShielded } from '../../config/payments';
import type { Reward } from '../../data/bag/goods';
import { ownedOf } from '../../data/bag/owned';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { InterfaceJumpNew } from '../../ui/InterfaceJumpNew';
import { GoodsIntro, TsLayout } from '../../ui/widgets';
import { currencyConvert } from '../../utils/format';

interface Wanted extends Reward {
  /** what something costs for which there are too few */
  needcount?: number;
}

/** What a good is, how many the player has, and where there are more. */
export class UseitemTipNew extends UIView {
  private good = ref(GoodsIntro);
  private sources = ref(Node);
  private list = ref(TsLayout<number>);
  private wanted!: Wanted;

  onOpen(below: UIID, good: Wanted) {
    const { id, sourse } = good.base,
      sources = sourse.split('|').map(Number).filter(isOpen);
    this.wanted = good;
    this.good.data = good;
    this.showOwned();
    this.sources.active = sources.length > 0;
    // Set before the data, so that the rows find their renderer.
    this.list.renderEvent = (row, source) => this.onListRender(row, source, below, id);
    this.list.data = sources;
  }
  showOwned() {
    const { base, needcount = 0 } = this.wanted,
      owned = ownedOf(base.id),
      missing = needcount - owned;
    // Needing 10 and owning 4 gives both parts, 4 owned and 6 missing; owning none with no
    // needcount leaves the note empty.
    this.good.note = [
      owned > 0 && `已拥有：${currencyConvert(owned)}`,
      missing > 0 && `还差：${currencyConvert(missing)}`,
    ]
      .filter(Boolean)
      .join('　');
  }
  private onListRender(row: Node, source: number, below: UIID, good: number) {
    const jump = row.get(InterfaceJumpNew)!;
    jump.setData(source, below, good);
    jump.setCallback(() => this.close());
  }
}

/** what is sold for money is no source while payments are off */
function isOpen(functionId: number) {
  // An id without a config row counts as closed.
  const row = ConfigHelper.getFunctionConfig(functionId);
  return !!row && !isShielded(row);
}
