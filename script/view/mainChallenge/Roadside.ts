import { Node, ref, Skeleton, Sprite } from '@engine';
import type { PointChallengeConfig } from '../../config/rows';
import { campaign } from '../../data/mainChallenge/MainChallengeModel';
import { PointChallengeType } from '../../names/enums';
import { ResKeeper } from '../../res/ResKeeper';

/** the folder with those who tell of a choice or an errand, by its event; `road/` has them as small figures */
export const STRANGERS = 'images/event/';

/** What waits at the end of a step: a purse, a chest, or somebody who wants something. */
export class Roadside extends ResKeeper {
  private purse = ref(Node);
  private chest = ref(Skeleton);
  private stranger = ref(Sprite);
  private burst = ref(Skeleton);

  /** `far`: where the next step ends; whoever has been reached stands at `near` until his matter is settled */
  show({ type, move_nums, eventId }: PointChallengeConfig, far: number, near: number) {
    const { TreasureBox, Choice, Dispatch } = PointChallengeType,
      left = move_nums - campaign().moveNum,
      isEnd = left <= 1;
    this.node.stop();
    this.node.x = left > 0 ? far : near;
    this.purse.active = !isEnd;
    this.chest.node.active = isEnd && type === TreasureBox;
    this.stranger.node.active = isEnd && (type === Choice || type === Dispatch);
    if (this.stranger.node.active) this.setSprite(`${STRANGERS}road/${eventId}`, this.stranger);
    if (this.chest.node.active) this.setCommonSkeleton('ef_baoxiang', this.chest, true, 'play_shut');
  }
  /** the column has come there */
  open() {
    const hasGoods = this.purse.active || this.chest.node.active;
    this.burst.node.active = hasGoods;
    if (hasGoods) this.setCommonSkeleton('ef_baoxiang2', this.burst, false, 'play');
    if (this.chest.node.active) this.setCommonSkeleton('ef_baoxiang', this.chest, false, 'play_open');
    this.purse.active = false;
    return hasGoods;
  }
}
