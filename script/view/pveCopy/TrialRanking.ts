/*
 * Shows the ranking of one trial as a list of rows, with the player's own number in a label apart.
 * Opening subscribes to the server's answer first and then asks for the list of its kind. The
 * answer replaces the entries before the count is set, because the cell callback reads them by
 * index.
 */
import { Label, List, ref } from '@engine';
import { entriesOf, type RankEntry } from '../../data/rank/entries';
import { ranks } from '../../data/rank/RankModel';
import { RankType } from '../../misc/enums';
import type { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { TopGetTopListOkPro } from '../../proto/top';
import { UIView } from '../../ui/UIView';
import { currencyConvert } from '../../utils/format';
import { rankingListItem } from '../rankingList/rankingListItem';

/** Who has come furthest in one of the trials. */
export class TrialRanking extends UIView {
  kind = RankType.passBeheading;
  /** what stands around everybody's number */
  before = '';
  after = '';
  private own = ref(Label);
  private list = ref(List);
  private entries: RankEntry[] = [];

  init() {
    this.list.onCell = (row, i) => row.get(rankingListItem)!.show(this.entries[i]!, false);
  }
  onOpen(below: UIID | 0) {
    super.onOpen(below);
    receive(TopGetTopListOkPro, this.updateRankInfo, this);
    ranks().getAllRank(this.kind);
  }
  private updateRankInfo(list: TopGetTopListOkPro) {
    // another screen may have asked for another list
    if (list.topType !== this.kind) return;
    // The player's own value still has to become text, while the values of the entries are wrapped
    // as they come. Both get the same words around them.
    this.own.text = this.worded(currencyConvert(Number(list.myValue)));
    this.entries = entriesOf(list).map(entry => ({
      ...entry,
      note: `LV.${entry.who?.level ?? 1}`,
      value: this.worded(entry.value),
    }));
    this.list.count = this.entries.length;
  }
  private worded(value: string) {
    return this.before + value + this.after;
  }
}
