// Who has come furthest on a way to play: the window and its list.
import { Label, List, type Node, type Prefab, ref } from '@engine';
import { Fact, HeadRow, ListView, Row, Window } from '@kit';
import { player } from '../../data/player/PlayerInfoModel';
import { entriesOf, type RankEntry, valueText } from '../../data/rank/entries';
import { RankList, ranks } from '../../data/rank/RankModel';
import { RankType } from '../../names/enums';
import type { TopGetTopListOkPro } from '../../proto/top';
import { UIView } from '../../screens/UIView';
import { rankingListItem } from '../rankingList/rankingListItem';

export class TrialRanking extends UIView {
  kind = RankType.passBeheading;
  /** what stands around everybody's number */
  before = '';
  after = '';
  /** so many of the first have one */
  medals = 3;
  private own = ref(Label, true);
  private ownRow = ref(rankingListItem, true);
  private list = ref(List);
  private entries: RankEntry[] = [];

  init() {
    this.list.onCell = (row, i) => row.get(rankingListItem)!.show(this.entries[i]!, false, this.medals);
    if (this.ownRow) this.ownRow.node.active = false;
  }
  ask() {
    ranks().getAllRank(this.kind)?.answered(this.updateRankInfo, this);
  }
  private updateRankInfo(list: TopGetTopListOkPro) {
    const who = player().myPlayData,
      own = this.inWords({
        list: RankList.Players,
        rank: list.myRank,
        who,
        name: who.name,
        note: '',
        value: valueText(this.kind, list.myValue),
      });
    this.entries = entriesOf(list).map(entry => this.inWords(entry));
    this.list.count = this.entries.length;
    if (this.own) this.own.text = own.value;
    // he may have a place beyond those that are listed
    if (this.ownRow) this.ownRow.node.active = own.rank > 0;
    this.ownRow?.show(own, false, this.medals);
  }
  private inWords(entry: RankEntry): RankEntry {
    const value = this.before + entry.value + this.after;
    return { ...entry, note: `LV.${entry.who?.level ?? 1}`, value };
  }
}

interface Props {
  kind: RankType;
  /** of the player's own number; without it his own line stands below the others */
  caption?: string;
  before?: string;
  after: string;
  /** what stands above everybody's number; without it the list has no captions */
  head?: string;
  medals?: number;
  cell: Prefab;
}
export function RankingWindow({ kind, caption, before, after, head, medals, cell: Line }: Props) {
  return (
    <Window name="ranking" title="排行榜" h={1060}>
      <TrialRanking kind={kind} before={before} after={after} medals={medals} quickClose />
      {caption && (
        <Row frame="row:dark" h={64} pad={[8, 24, 12, 24]}>
          <Fact light size={23} text={caption} name="own" />
        </Row>
      )}
      {head && <HeadRow cells={[['排名', 80], ['玩家信息'], [head, 150]]} />}
      <ListView name="list" cell={Line} gap={6} pad={6} empty="启禀主公，当前暂时无人上榜哟。" />
      {!caption && (
        <Row pad={[0, 12]}>
          <Line name="ownRow" grow={1} />
        </Row>
      )}
    </Window>
  ) as Node;
}
