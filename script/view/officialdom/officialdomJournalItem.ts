/*
 * Draws one fight of the log, picked by its place in the lists of the server's answer. The
 * player's own portrait comes from his current data, the opponent's from the answer. The texts,
 * their colour and the two pictures all follow from whether the player attacked and whether he
 * won.
 */
import { Label, Node, ref } from '@engine';
import { player } from '../../data/player/PlayerInfoModel';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import type { ContendGetContendRecordListOkPro } from '../../proto/contend';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';

/**
 * Takes the places gained, not a rank: 3 reads as three up, -1 as one down without the minus sign,
 * and 0 as unchanged.
 */
const changeOf = (places: number) =>
  places > 0 ? `排名上升${places}` : places < 0 ? `排名下降${-places}` : '排名不变';

/** A fight for a post, and what it did to the player's rank. */
export class officialdomJournalItem extends ResKeeper {
  private myPlayerAvatar = ref(playerAvatar);
  private PlayerAvatar = ref(playerAvatar);
  private slOrsb = ref(Label);
  private rankingChange = ref(Label);
  private slSprite = ref(Node);
  private sbSprite = ref(Node);

  onLoad() {
    for (const avatar of [this.myPlayerAvatar, this.PlayerAvatar]) avatar.onStopCilck(false);
  }
  setInfo(list: ContendGetContendRecordListOkPro, place: number) {
    const { otherInfos, results, ranks, attackerIds } = list,
      hasWon = results[place]!,
      isAttack = attackerIds[place] === player().playerInfo.playerId;
    this.myPlayerAvatar.value = player().myPlayData;
    this.PlayerAvatar.value = getPlayerInformation(otherInfos[place]!);
    this.slOrsb.text = (isAttack ? '进攻' : '防守') + (hasWon ? '胜利' : '失败');
    this.rankingChange.text = changeOf(ranks[place]!);
    for (const label of [this.slOrsb, this.rankingChange]) label.accent = hasWon ? '#FFC600' : '#00FFF0';
    this.slSprite.active = hasWon;
    this.sbSprite.active = !hasWon;
  }
}
