import { Node, ref } from '@engine';
import type { PlayerLevelConfig } from '../../config/rows';
import { rewardsOf } from '../../data/player/grades';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';

/** what a grade does for the sect, in words and numbers */
export const effectsOf = ({ emp_level, mine_max_time, emp_num }: PlayerLevelConfig) => [
  { text: '弟子最高等级：', stat: `${emp_level}` },
  { text: '灵矿最大累积时间：', stat: `${Math.floor(mine_max_time / 60)}分` },
  { text: '弟子上阵数量：', stat: `${emp_num}` },
];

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
