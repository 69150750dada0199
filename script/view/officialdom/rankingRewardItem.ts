/*
 * Draws one band of ranks of a post with its rewards, straight from the configuration row it is
 * given.
 */
import { Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import type { ContendRankConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';

/** What some ranks of a post bring at the end of the season. */
export class rankingRewardItem extends ResKeeper {
  private title = ref(Label);
  private ly = ref(TsLayout);

  set data({ stage, begin, end, item_ids, item_nums }: ContendRankConfig) {
    // A band from 4 to 10 is shown as a range, one from 1 to 1 as the single rank.
    const ranks = begin === end ? begin : `${begin}至${end}`;
    this.title.text = `${ConfigHelper.getContendConfig(stage)?.name}：排名第${ranks}名玩家`;
    this.ly.data = getRewards(item_ids, item_nums);
  }
}
