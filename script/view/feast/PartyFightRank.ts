/*
 * Shows the ranking of the fight and the player's own place in it. The fight data is read once, at
 * opening, and turned into standings which the rows then draw from by place. Rewards are not part
 * of that data: rewardsOf() works them out from the rank, for the rows as they are drawn and for
 * the player's own box when it is tapped.
 */
import { Button, Label, List, ref } from '@engine';
import { Rank } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { feasts } from '../../data/activity/FeastModel';
import { getRewards } from '../../data/bag/goods';
import { player } from '../../data/player/PlayerInfoModel';
import { standingsOf } from '../../data/rank/standings';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { PartyFightListItem } from './PartyFightListItem';

/** How everybody has done against the guest of honour. */
export class PartyFightRank extends UIView {
  private list_rank = ref(List);
  private item_rank = ref(Rank);
  private lb_dam = ref(Label);
  private btn_box = ref(Button);

  onOpen(below: UIID | 0) {
    const { rank, playerInfoJson, rankValue } = feasts().getPartyBossData() ?? {},
      standings = rank ? standingsOf(rank, playerInfoJson!, rankValue!) : [],
      own = standings.find(({ who }) => who.id === player().playerInfo.playerId);
    // Set at each opening, since it holds on to the standings of that opening, and before the
    // count, which makes the list ask for rows.
    this.list_rank.onCell = (row, place) => {
      const standing = standings[place]!;
      row.get(PartyFightListItem)!.setInfo(standing, this.rewardsOf(standing.rank));
    };
    this.list_rank.count = standings.length;
    this.item_rank.value = own?.rank ?? 0;
    this.lb_dam.text = own?.value ?? '0';
    this.btn_box.node.active = !!own;
    this.btn_box.onTap = () => own && uiManager.open(UIID.UICommonRewardPreview, this.rewardsOf(own.rank));
  }
  /** whoever stands below the last prize gets it all the same */
  private rewardsOf(rank: number) {
    // The kind of feast leads to the type of its prizes, which may differ from kind to kind.
    const kind = feasts().getPartyData()?.partyId ?? 0,
      type = ConfigHelper.getPartyConfig(kind)?.rank_reward ?? 0,
      prizes = ConfigManager.getConfigListByType('RankRewardConfig', type),
      prize = prizes.find(({ end }) => end >= rank) ?? prizes.at(-1);
    return prize ? getRewards(prize.item_ids, prize.item_nums) : [];
  }
}
