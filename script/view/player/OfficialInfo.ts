/*
 * Lists the effects of a grade and its rewards, and hides the whole reward section when there are
 * none.
 */
import { Node, ref } from '@engine';
import type { PlayerLevelConfig } from '../../config/rows';
import { effectsOf, rewardsOf } from '../../data/player/grades';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';

/** The summary of a grade. */
export class OfficialInfo extends ResKeeper {
  private lyBuff = ref(TsLayout);
  private reward = ref(Node);
  private lyRewards = ref(TsLayout);

  set data(row: PlayerLevelConfig) {
    const rewards = rewardsOf(row);
    this.lyBuff.data = effectsOf(row);
    this.lyRewards.data = rewards;
    this.reward.active = rewards.length > 0;
  }
}
