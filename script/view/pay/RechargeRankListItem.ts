import { Label, Node, ref, Sprite } from '@engine';
import { groundOfRank, Rank } from '@kit';
import type { RankRewardConfig } from '../../config/rows';
import { getRewards } from '../../data/bag/goods';
import type { PlayerInfoVo } from '../../data/player/PlayerInfoVo';
import { RankList } from '../../data/rank/RankModel';
import { ResKeeper } from '../../res/ResKeeper';
import { playerAvatar, TsLayout } from '../../ui/widgets';

export interface Place {
  prize: RankRewardConfig;
  who?: PlayerInfoVo;
  /** 0 for the prize of all others */
  rank: number;
  amount: string;
}

/** A place of the ranking: who has it, or what it takes, and its prize. */
export class RechargeRankListItem extends ResKeeper {
  private place = ref(Rank);
  /** for who only took part */
  private others = ref(Node);
  private avatar = ref(playerAvatar);
  private holder = ref(Label);
  private amount = ref(Label);
  private goods = ref(TsLayout);

  set data({ prize, who, rank, amount }: Place) {
    this.node.get(Sprite)!.frame = groundOfRank(rank);
    this.place.node.active = rank > 0;
    this.place.value = rank;
    this.others.active = !rank;
    this.avatar.data = { playData: who, metOn: RankList.Center };
    this.holder.text = who ? `S${who.serversId}.${who.name}` : '虚位以待';
    this.amount.text = amount;
    this.goods.data = getRewards(prize.item_ids, prize.item_nums);
  }
}
