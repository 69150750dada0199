/*
 * Shows one prize row of a ranking: the places it covers and the goods they bring.
 */
import { Label, ref } from '@engine';
import type { RankRewardConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/widgets';

/** What the places of a ranking bring. */
export class rewardItem extends ResKeeper {
  private places = ref(Label);
  private goods = ref(TsLayout);

  set data({ begin, end, item_ids, item_nums }: RankRewardConfig) {
    // A single place 1 to 1 reads "·第1名", a span from 4 to 10 reads "·第4~10名".
    this.places.text = `·第${begin === end ? begin : `${begin}~${end}`}名`;
    this.goods.data = getRewards(item_ids, item_nums);
  }
}
