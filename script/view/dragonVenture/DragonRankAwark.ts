/*
 * Runs a screen of three tabs over two server lists and one config table. Opening selects the
 * first tab, and ask requests both lists separately; whichever answers is stored on the view and
 * the current tab is drawn again, so the order of the answers does not matter. Unions and players
 * share one list and one own row, while the prizes have a list of their own.
 */
import { Label, List, Node, ref } from '@engine';
import { TabGroup } from '@kit';
import { ConfigManager } from '../../config/ConfigManager';
import { mines } from '../../data/dragonVenture/DragonVentureModel';
import { player } from '../../data/player/PlayerInfoModel';
import type { UIID } from '../../names/UIID';
import type { PvpGetPvpConsortiaTopListOkPro, PvpGetPvpPlayerTopListOkPro } from '../../proto/pvp';
import { UIView } from '../../screens/UIView';
import { nextServerWeek, parseTimeToYMDHMS } from '../../utils/moments';
import { DragonRankItem, type Ranked } from './DragonRankItem';
import { SociatyRankAward } from './SociatyRankAward';

enum RankTab {
  Sociaty,
  PersonRank,
  PersonageRank,
}
/**
 * The titles are looked up as HEADS[tab], so the rows must stay in the order of RankTab.
 */
const HEADS = [
    ['联盟排名', '联盟信息', '开采矿石'],
    ['联盟排名', '盟主奖励', '成员奖励'],
    ['我的排名', '玩家信息', '开采矿石'],
  ],
  /** RankRewardConfig types */
  LEADER = 6,
  MEMBER = 7,
  WEEK = 7 * 86_400;

/** Who has mined the most ore this week, and what the unions get for it. */
export class DragonRankAwark extends UIView {
  private tgTab = ref(TabGroup);
  private lab_1 = ref(Label);
  private lab_2 = ref(Label);
  private lab_3 = ref(Label);
  private lab_time = ref(Label);
  private listCopyPersonRan = ref(List);
  private listCopySociatyRan = ref(List);
  private dragonRankItem = ref(DragonRankItem);
  private ownRow = ref(Node);
  private unions?: PvpGetPvpConsortiaTopListOkPro;
  private players?: PvpGetPvpPlayerTopListOkPro;

  private get prizes() {
    const prizesOf = (type: number) => ConfigManager.getConfigListByType('RankRewardConfig', type),
      members = prizesOf(MEMBER);
    // Leader and member rows are paired by position, not by rank, so both types must name the same
    // ranks in the same order. With five leader rows and four member rows the last pair has no
    // member.
    return prizesOf(LEADER).map((leader, i) => ({ leader, member: members[i] }));
  }
  init() {
    this.tgTab.onChange = () => this.onSelTab();
    this.listCopyPersonRan.onCell = (row, idx) => row.get(DragonRankItem)!.setData(this.entryAt(idx));
    this.listCopySociatyRan.onCell = (row, idx) => (row.get(SociatyRankAward)!.data = this.prizes[idx]!);
  }
  onOpen(below: UIID | 0) {
    this.tgTab.value = RankTab.Sociaty;
    this.onSelTab();
  }
  ask() {
    const next = nextServerWeek();
    // The moments are in seconds. If the next week begins on 12 May at 00:00, next - WEEK falls on
    // 5 May and next - 1 on the last second of 11 May.
    this.lab_time.text = `本期活动时间：${dateOf(next - WEEK)}-${dateOf(next - 1)}`;
    mines()
      .onGetPvpConsortiaTopList()
      ?.answered(list => this.onList({ unions: list }), this);
    mines()
      .onGetPvpPlayerTopList()
      ?.answered(list => this.onList({ players: list }), this);
  }
  private onList(
    list: { unions: PvpGetPvpConsortiaTopListOkPro } | { players: PvpGetPvpPlayerTopListOkPro },
  ) {
    // The key of the wrapper is the name of the field, so an answer replaces its own list and
    // leaves the other one alone.
    Object.assign(this, list);
    this.onSelTab();
  }

  private onSelTab() {
    const tab: RankTab = this.tgTab.value,
      isPrizes = tab === RankTab.PersonRank;
    [this.lab_1, this.lab_2, this.lab_3].forEach((label, i) => (label.text = HEADS[tab]![i]!));
    this.listCopyPersonRan.node.parent!.active = !isPrizes;
    this.listCopySociatyRan.node.parent!.active = isPrizes;
    // Stays hidden until the list of this tab has come, since without it nobody can tell whether
    // the player is listed.
    this.ownRow.active = !isPrizes && !!(tab === RankTab.Sociaty ? this.unions : this.players);
    if (isPrizes) this.listCopySociatyRan.count = this.prizes.length;
    else this.showRanks(tab === RankTab.Sociaty);
  }
  private showRanks(areUnions: boolean) {
    const { unions, players } = this,
      list = areUnions ? unions : players,
      own = areUnions
        ? unions?.consortiaIds.indexOf(player().playerInfo.consortiaId)
        : players?.ranks.indexOf(players.myRank);
    if (!list) return;
    this.listCopyPersonRan.count = list.ranks.length;
    // indexOf gives -1 for a union that is not in the list, and the row then shows that it has no
    // place.
    this.dragonRankItem.setData(this.entryAt(own ?? -1), true);
  }
  private entryAt(idx: number): Ranked {
    const areUnions = this.tgTab.value === RankTab.Sociaty;
    // The key is there even while the list is undefined; DragonRankItem tells unions from players
    // by it.
    return areUnions ? { unions: this.unions, idx } : { players: this.players, idx };
  }
}
function dateOf(moment: number) {
  const { year, month, day } = parseTimeToYMDHMS(moment);
  return `${year}.${month}.${day}`;
}
