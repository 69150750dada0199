// Who has come furthest on a way to play: the window and its list.
import { Label, List, type Node, type Prefab, ref } from '@engine';
import { Fact, ListView, Row, Window } from '@kit';
import { entriesOf, type RankEntry } from '../../data/rank/entries';
import { ranks } from '../../data/rank/RankModel';
import { RankType } from '../../misc/enums';
import type { UIID } from '../../misc/UIID';
import type { TopGetTopListOkPro } from '../../proto/top';
import { UIView } from '../../ui/UIView';
import { currencyConvert } from '../../utils/format';
import { rankingListItem } from '../rankingList/rankingListItem';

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
    ranks().getAllRank(this.kind)?.answered(this.updateRankInfo, this);
  }
  private updateRankInfo(list: TopGetTopListOkPro) {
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

interface Props {
  kind: RankType;
  /** of the player's own number */
  caption: string;
  before?: string;
  after: string;
  cell: Prefab;
}
export function RankingWindow({ kind, caption, before, after, cell }: Props) {
  return (
    <Window name="ranking" title="排行榜" h={1060}>
      <TrialRanking kind={kind} before={before} after={after} quickClose />
      <Row frame="row:dark" h={64} pad={[8, 24, 12, 24]}>
        <Fact light size={23} text={caption} name="own" />
      </Row>
      <ListView name="list" cell={cell} gap={6} pad={6} empty="启禀主公，当前暂时无人上榜哟。" />
    </Window>
  ) as Node;
}
