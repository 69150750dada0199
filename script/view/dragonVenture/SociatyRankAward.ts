/*
 * Shows one row of prizes for a rank or a range of ranks, with the leader's rewards beside the
 * members'.
 */
import { Label, ref, Sprite } from '@engine';
import { groundOfRank, Rank } from '@kit';
import type { RankRewardConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import { ResKeeper } from '../../res/ResKeeper';
import { TsLayout } from '../../ui/TsLayout';

/** What the leader and the members of a union get for its rank. */
export class SociatyRankAward extends ResKeeper {
  private place = ref(Rank);
  private lbRank = ref(Label);
  private lyOnceReward = ref(TsLayout);
  private lyOnceReward2 = ref(TsLayout);

  set data({ leader, member }: { leader: RankRewardConfig; member?: RankRewardConfig }) {
    // A medal is for a single rank up to 3: 2 to 2 gets one, 5 to 5 reads "5" and 4 to 10 reads
    // "4-10".
    const { begin, end } = leader,
      hasMedal = begin === end && end <= 3;
    this.node.get(Sprite)!.frame = groundOfRank(hasMedal ? begin : 0);
    this.place.node.active = hasMedal;
    this.place.value = begin;
    this.lbRank.node.active = !hasMedal;
    this.lbRank.text = begin === end ? `${begin}` : `${begin}-${end}`;
    this.lyOnceReward.data = getRewards(leader.item_ids, leader.item_nums);
    // Without a member row the list is emptied, so rewards from an earlier filling do not stay.
    this.lyOnceReward2.data = member ? getRewards(member.item_ids, member.item_nums) : [];
  }
}
