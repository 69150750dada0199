import { Button, Label, List, Node, ref, refs, RichText } from '@engine';
import { Face, TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { entriesOf, type RankEntry, unionEntriesOf, valueText } from '../../data/rank/entries';
import { RankList, ranks } from '../../data/rank/RankModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { RankType } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { TipsMgr } from '../../screens/TipsMgr';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { rankingListItem } from './rankingListItem';
import { Winner } from './Winner';

/** by the places of the tabs */
const KINDS = [
    RankType.Fight,
    RankType.MainPace,
    RankType.Level,
    RankType.Output,
    RankType.Consortia,
    RankType.SpiritAnimal,
    RankType.Equip,
    RankType.Arena,
  ],
  /** whose pedestals stand from left to right */
  WINNERS = [1, 0, 2],
  UNRANKED = '未上榜',
  /** seconds for which another ranking may stay until the chosen one comes */
  MOMENT = 0.8;

/** The rankings of this server. Each can be worshipped once a day. */
export class rankingListMainView extends UIView {
  private tabs = ref(TabGroup);
  private winners = refs(Winner);
  private nameHead = ref(Label);
  private valueHead = ref(Label);
  private list = ref(List);
  private myRank = ref(RichText);
  private myFightIcon = ref(Node);
  private myValue = ref(Label);
  private worship = ref(Button);
  private entries: RankEntry[] = [];
  private isWorshipped = false;

  init() {
    this.tabs.onChange = tab => this.turnTo(tab);
    this.worship.onTap = () => this.onWorship();
    this.list.onCell = (row, i) =>
      row.get(rankingListItem)!.show(this.entries[i]!, this.kind === RankType.Fight);
  }
  onOpen(below: UIID | 0, args?: { index?: number }) {
    EventMgr.addEventListener(GameEvent.ALLIANCE_LIST_DATA, (_, list) => this.updateRankInfo(list), this);
    this.tabs.value = args?.index ?? 0;
    this.showNobody();
  }
  private turnTo(tab: number) {
    this.tabs.value = tab;
    this.list.scrollTo(0);
    this.once(this.showNobody, MOMENT);
    this.ask();
  }
  private showNobody() {
    this.showHeads();
    this.veil(true);
  }
  private veil(isUnknown: boolean) {
    const parts = [this.list, this.myRank, this.myValue, this.worship].map(({ node }) => node),
      people = this.winners.flatMap(winner => winner.parts);
    for (const node of [this.myFightIcon, ...parts, ...people]) node.veiled = isUnknown;
  }
  private showHeads() {
    const row = ConfigHelper.getRankTypeConfig(this.kind);
    this.nameHead.text = row?.desc ?? '';
    this.valueHead.text = row?.desc_id ?? '';
  }
  private get kind() {
    return KINDS[this.tabs.value]!;
  }

  ask() {
    if (this.kind === RankType.Consortia) ranks().getConsortiaTopList();
    else ranks().getAllRank(this.kind);
  }
  /** Another screen may have asked for another list: that is not the one on show. */
  private updateRankInfo(list: RankList) {
    const { rankData, allianceRankData } = ranks();
    if (this.kind === RankType.Consortia) {
      if (list !== RankList.Unions || !allianceRankData) return;
      const { myRank, myConsortiaCombat, reward } = allianceRankData;
      this.showMyself(myRank, currencyConvert(Number(myConsortiaCombat)));
      this.show(unionEntriesOf(allianceRankData), reward);
    } else if (list === RankList.Players && rankData?.topType === this.kind) {
      const { myRank, myValue, reward } = rankData,
        place = myRank > 0 ? String(myRank) : UNRANKED;
      this.showMyself(myRank, this.kind === RankType.Arena ? place : valueText(this.kind, myValue));
      this.show(entriesOf(rankData), reward);
    }
  }
  private show(entries: RankEntry[], isWorshipped: boolean) {
    this.unschedule(this.showNobody);
    this.showHeads();
    this.veil(false);
    this.entries = entries;
    this.list.count = entries.length;
    this.winners.forEach((winner, i) => (winner.data = entries[WINNERS[i]!]));
    this.isWorshipped = isWorshipped;
    this.worship.node.get(Face)!.value = {
      text: isWorshipped ? '已膜拜' : '膜拜',
      dot: !isWorshipped,
      gray: isWorshipped,
    };
  }
  private showMyself(rank: number, value: string) {
    const place = rank === -1 ? UNRANKED : rank;
    this.myRank.text = `<color=#FFFFFF>我的排行：</c><color=#FFBA00>${place}</color>`;
    this.myFightIcon.active = this.kind === RankType.Fight;
    this.myValue.text = value;
  }

  private onWorship() {
    const { kind } = this;
    if (this.isWorshipped) TipsMgr.showTips('已膜拜');
    else
      ranks()
        .rewardTopList(kind)
        // unless he has turned to another one himself
        ?.answered(() => kind === this.kind && this.goOn(), this);
  }
  /** to the next list that can still be worshipped */
  private goOn() {
    const next = KINDS.findIndex((kind, place) => place >= this.tabs.value && isOpenForWorship(kind));
    if (next < 0) this.ask();
    else this.turnTo(next);
  }
}
const isOpenForWorship = (kind: RankType) => !ranks().allRankRewardsMap.get(kind);
