/*
 * Shows the cross-server points contest: its dates, the player's own standing and the ranking.
 * Opening fills in what is known locally, while `ask` requests the ranking. The answer is not
 * handled at the request: it lands in the shared rank model, and an event then makes `showRanking`
 * read it from there. The prize window is opened from here with the index of the pack to show.
 */
import { Button, Label, List, ref, refs } from '@engine';
import { Rank } from '@kit';
import { home } from '../../data/home/HomeModel';
import { player } from '../../data/player/PlayerInfoModel';
import { entriesOf } from '../../data/rank/entries';
import { RankList, ranks } from '../../data/rank/RankModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { ActId, RankType, RuleExplain } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { playerAvatar } from '../../ui/widgets';
import { getYMD } from '../../utils/moments';
import { rankingListItem } from '../rankingList/rankingListItem';

/** The contest of all servers for points. */
export class EmperorattackView extends UIView {
  rules = RuleExplain.IntegralCompete;
  private lb_time = ref(Label);
  private packs = refs(Button);
  private btn_preview = ref(Button);
  private lt_rank = ref(List);
  private lp_player = ref(playerAvatar);
  private lb_name = ref(Label);
  private lb_integral = ref(Label);
  private place = ref(Rank);
  private lb_not = ref(Label);

  init() {
    this.btn_preview.onTap = () => uiManager.open(UIID.UIEmperorRewardView, 0);
    this.packs.forEach((button, pack) => {
      // The position among the buttons is the tab index that the prize window opens with, so their
      // order must match its tabs.
      button.onTap = () => uiManager.open(UIID.UIEmperorRewardView, pack);
    });
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.ALLIANCE_LIST_DATA, this.showRanking, this);
    const { ACTIVITY_103 } = ActId;
    this.lb_time.text = `${getYMD(home().getActStartTime(ACTIVITY_103))}-${getYMD(home().lastDayOf(ACTIVITY_103))}`;
    this.activity = ACTIVITY_103;
    this.lp_player.value = player().myPlayData;
    this.lb_name.text = player().playerInfo.playerName;
  }
  ask() {
    ranks().GetCenterTopList(player().playerInfo.playerId, RankType.RankType_91);
  }

  private showRanking() {
    const { centerRankData } = ranks();
    // The model can hold another ranking, or none yet; both fail this comparison and leave the
    // screen as it is.
    if (centerRankData?.topType !== RankType.RankType_91) return;
    const { myRank, myValue } = centerRankData,
      entries = entriesOf(centerRankData, RankList.Center);
    this.lt_rank.onCell = (row, i) => row.get(rankingListItem)!.show(entries[i]!, false);
    this.lt_rank.count = entries.length;
    this.lb_integral.text = `积分${myValue}`;
    this.place.value = myRank;
    // Places count from 1. A `myRank` of 0 or less means unranked, so the label takes the place of
    // the badge.
    this.place.node.active = myRank > 0;
    this.lb_not.node.active = myRank <= 0;
  }
}
