import { Label, Node, ref } from '@engine';
import type { RankEntry } from '../../data/rank/entries';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar } from '../../ui/widgets';

/** One of the first three on his pedestal, which may wait for somebody. */
export class Winner extends ResKeeper {
  private avatar = ref(playerAvatar);
  private nobody = ref(Node);
  private playerName = ref(Label);
  private score = ref(Label);

  /** whoever he is */
  get parts() {
    return [this.avatar.node, this.nobody, this.playerName.node, this.score.node];
  }
  set data(entry: RankEntry | undefined) {
    this.avatar.node.active = !!entry;
    this.avatar.data = { playData: entry?.who, metOn: entry?.list };
    this.nobody.active = !entry;
    this.playerName.text = entry ? (entry.who?.name ?? '') : '虚位以待';
    this.score.text = entry?.value ?? '';
  }
}
