/*
 * Lists what a pool may bring: rowsOf turns the preview handed over on opening into rows, and each
 * cell takes the row at its own index.
 */
import { List, ref } from '@engine';
import type { RecruitProps } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';
import { PrizeRowItem } from './PrizeRowItem';
import { type Preview, rowsOf } from './prizes';

/** Whom and what a pool may bring. */
export class GeneralPrizeView extends UIView {
  private awardList = ref(List);

  onOpen(below: UIID | 0, args?: { type: RecruitProps; data: Preview }) {
    // Without arguments the list is left untouched.
    if (!args) return;
    const rows = rowsOf(args.data);
    this.awardList.onCell = (row, place) => (row.get(PrizeRowItem)!.data = rows[place]!);
    this.awardList.count = rows.length;
  }
}
