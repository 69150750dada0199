/*
 * Draws one row of a ranking from parallel arrays and an index into them. setData first settles
 * whether the row is a union or a player and whether it is listed, then switches the parts on or
 * off, and leaves the texts to showUnion or showPlayer. It serves the rows of the list and the
 * player's own row, so a call sets the switches both ways and nothing of an earlier entry stays
 * visible.
 */
import { Label, Node, ref, Sprite } from '@engine';
import { groundOfRank, Rank } from '@kit';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import type { PvpGetPvpConsortiaTopListOkPro, PvpGetPvpPlayerTopListOkPro } from '../../proto/pvp';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';
import { Flag } from '../union/UnionFlag';

/** a place in one of the two lists; below 0 it is not there */
export type Ranked =
  | { unions?: PvpGetPvpConsortiaTopListOkPro; idx: number }
  | { players?: PvpGetPvpPlayerTopListOkPro; idx: number };

/** A union or a player, and the ore of this week. */
export class DragonRankItem extends ResKeeper {
  private place = ref(Rank);
  private ore = ref(Node);
  private lbScores = ref(Label);
  private node_league = ref(Node);
  private flag = ref(Flag);
  private lab_leagueName = ref(Label);
  private lab_leagueLv = ref(Label);
  private node_personage = ref(Node);
  private avatar = ref(playerAvatar);
  private lab_name = ref(Label);
  private lab_leagueName1 = ref(Label);
  private node_notOnTheList = ref(Node);
  private mark = ref(Label);

  setData(ranked: Ranked, isOwn = false) {
    // The key decides the kind, not its value: { unions: undefined, idx: 2 } is a union row
    // without a place. An entry that is not listed gets rank 0.
    const { idx } = ranked,
      areUnions = 'unions' in ranked,
      list = areUnions ? ranked.unions : 'players' in ranked ? ranked.players : undefined,
      isListed = !!list && idx >= 0,
      rank = isListed ? list.ranks[idx]! : 0;
    this.mark.node.active = isOwn;
    this.mark.text = areUnions ? '我的联盟' : '我的排名';
    this.node.get(Sprite)!.frame = groundOfRank(rank, isOwn);
    this.node_notOnTheList.active = !isListed;
    this.node_league.active = isListed && areUnions;
    this.node_personage.active = isListed && !areUnions;
    this.place.node.active = isListed;
    this.place.value = rank;
    this.ore.active = isListed;
    // From here the arrays are read at idx, which needs a list and an index of 0 or more.
    if (!isListed) return;
    this.lbScores.text = `${list.values[idx]}`;
    if (areUnions) this.showUnion(ranked.unions!, idx);
    else if ('players' in ranked) this.showPlayer(ranked.players!, idx);
  }
  private showUnion(list: PvpGetPvpConsortiaTopListOkPro, idx: number) {
    this.flag.value = { icon: list.consortiaIconIds[idx]!, sign: list.consortiaSigns[idx]! };
    this.lab_leagueName.text = list.consortiaNames[idx]!;
    this.lab_leagueLv.text = `等级：${list.consortiaLevels[idx]}`;
  }
  private showPlayer(list: PvpGetPvpPlayerTopListOkPro, idx: number) {
    const who = getPlayerInformation(list.playerInfos[idx]!);
    this.avatar.value = who;
    this.lab_name.text = who?.name ?? '';
    // An empty name is replaced as well as a missing one, which ?? would let through.
    this.lab_leagueName1.text = `联盟：${list.consortiaNames[idx] || '未加入联盟'}`;
  }
}
