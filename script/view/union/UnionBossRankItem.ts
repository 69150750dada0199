import { Label, ref } from '@engine';
import { getPlayerInformation } from '../../data/player/PlayerInfoVo';
import type { ConsortiaGetCallBossListOkPro } from '../../proto/consortia';
import { ResKeeper } from '../../res/ResKeeper';

const COLOURS = ['#FFCC00', '#F600FF', '#17E0C3'],
  OTHERS = '#f6e6c2';

/** How much somebody has hurt the boss. */
export class UnionBossRankItem extends ResKeeper {
  private rank = ref(Label);
  private theName = ref(Label);
  private damage = ref(Label);

  show({ playerRank, playerJsonInfo, topValue }: ConsortiaGetCallBossListOkPro, place: number) {
    const rank = playerRank[place]!;
    this.rank.text = `${rank}.`;
    this.rank.color = COLOURS[rank - 1] ?? OTHERS;
    this.theName.text = getPlayerInformation(playerJsonInfo[place]!)?.name ?? '';
    this.damage.text = `${topValue[place]}`;
  }
}
