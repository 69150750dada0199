import { Label, Node, ref, Sprite } from '@engine';
import { groundOfRank, Rank } from '@kit';
import { player } from '../../data/player/PlayerInfoModel';
import type { RankEntry } from '../../data/rank/entries';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';

/** Somebody on a ranking, or a union by its leader. */
export class rankingListItem extends ResKeeper {
  private place = ref(Rank);
  private avatar = ref(playerAvatar);
  private playerName = ref(Label);
  private note = ref(Label);
  private fightIcon = ref(Node);
  private score = ref(Label);

  show({ list, rank, who, name, note, value }: RankEntry, isFight: boolean, medals = 3) {
    this.node.get(Sprite)!.frame = groundOfRank(rank, who?.id === player().playerInfo.playerId);
    this.place.medals = medals;
    this.place.value = rank;
    this.avatar.data = { playData: who, metOn: list };
    this.playerName.text = name;
    this.note.text = note;
    this.fightIcon.active = isFight;
    this.score.text = value;
  }
}
