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

/** What a good is, how many the player has, and where there are more. */
export class UseitemTipNew extends UIView {
  private good = ref(GoodsIntro);
  private sources = ref(Node);
  private list = ref(TsLayout<number>);

  /** `needcount` is what something costs for which there are too few. */
  onOpen(below: UIID, good: Reward & { needcount?: number }) {
    const { id, sourse } = good.base,
      owned = ownedOf(id),
      missing = (good.needcount ?? 0) - owned,
      sources = sourse.split('|').map(Number).filter(isOpen);
    this.good.data = good;
    this.good.note = [
      owned > 0 && `已拥有：${currencyConvert(owned)}`,
      missing > 0 && `还差：${currencyConvert(missing)}`,
    ]
      .filter(Boolean)
      .join('　');
    this.sources.active = sources.length > 0;
    this.list.renderEvent = (row, source) => this.onListRender(row, source, below, id);
    this.list.data = sources;
  }
  private onListRender(row: Node, source: number, below: UIID, good: number) {
    const jump = row.get(InterfaceJumpNew)!;
    jump.setData(source, below, good);
    jump.setCallback(() => this.close());
  }
}

/** what is sold for money is no source while payments are off */
function isOpen(functionId: number) {
  const row = ConfigHelper.getFunctionConfig(functionId);
  return !!row && !isShielded(row);
}
