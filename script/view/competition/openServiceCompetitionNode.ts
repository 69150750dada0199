/*
 * Shows one competition at a time in a node that is reused for whichever is chosen. `setInfo`
 * stores the two ids that everything else depends on, fills in the prizes from the config and
 * empties the other two lists. `ask` then requests the ranking and the tasks for those ids. Both
 * answers are read from the shared rank model, which may hold data of other competitions, so each
 * handler first checks that the data belongs to the current one.
 */
import { Button, Countdown, Label, List, ref, Sprite } from '@engine';
import { TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import type { ActivitiesConfig } from '../../config/rows';
import { home } from '../../data/home/HomeModel';
import { entriesOf } from '../../data/rank/entries';
import { isClaimable, ranks } from '../../data/rank/RankModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { ActId, RankType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { receive } from '../../network/talk';
import { ActivityGetRankTaskScoreOkPro } from '../../proto/activity';
import { ResKeeper } from '../../res/ResKeeper';
import { leaveFor } from '../../screens/ways';
import { rankingListItem } from '../rankingList/rankingListItem';
import { rewardItem } from './rewardItem';
import { taskItem, WAYS } from './taskItem';

/** the tab of the rewards that can be claimed */
const TASKS = 2;

/** A competition of the sect's first week: the prizes, the ranking, and rewards for what is reached on it. */
export class openServiceCompetitionNode extends ResKeeper {
  private kind = ref(Label);
  private sp_bg = ref(Sprite);
  private countDown = ref(Countdown);
  private go = ref(Button);
  private tgTab = ref(TabGroup);
  private rewardList = ref(List);
  private myRank = ref(Label);
  private valueHead = ref(Label);
  private rankList = ref(List);
  private taskList = ref(List);
  private actId!: ActId;
  private rankType!: RankType;

  onLoad() {
    // The id is looked up at the tap, because `setInfo` can change it after this handler is set. A
    // competition needs an entry in WAYS for the button to lead somewhere.
    this.go.onTap = () => leaveFor(WAYS[this.actId]!, UIID.UIActivityMainView);
    // the model hears it first
    ranks();
    receive(ActivityGetRankTaskScoreOkPro, this.showTasks, this);
    EventMgr.addEventListener(GameEvent.ALLIANCE_LIST_DATA, this.showRanking, this);
  }
  /** each time that its tab is chosen */
  setInfo({ id }: ActivitiesConfig) {
    // Both ids must be set before `ask` runs, and the handlers compare incoming data with them.
    this.actId = id;
    this.rankType = ConfigHelper.getRankActivityTypeConfig(id)!.rank_reward_type;
    const { desc_id, bg } = ConfigHelper.getRankTypeConfig(this.rankType)!,
      prizes = ConfigManager.getConfigListByType('RankRewardConfig', this.rankType);
    this.kind.text = this.valueHead.text = desc_id;
    this.setCommonSprite(this.sp_bg, bg, 'activity', 'openServiceCompetition/');
    this.countDown.until = home().getActEndTime(id) * 1000;
    this.tgTab.value = 0;
    this.rewardList.onCell = (row, i) => (row.get(rewardItem)!.data = prizes[i]!);
    this.rewardList.count = prizes.length;
    // The rows of the competition shown before must not stay while the new answers are under way.
    this.rankList.count = this.taskList.count = 0;
  }
  ask() {
    ranks().getAllRank(this.rankType);
    ranks().sendRankTaskData(this.actId);
  }

  private showRanking() {
    const { rankData } = ranks();
    // An answer for a competition that was left meanwhile is dropped here, as is a model without a
    // ranking.
    if (rankData?.topType !== this.rankType) return;
    const entries = entriesOf(rankData);
    this.myRank.text = `我的排名：${rankData.myRank > 0 ? rankData.myRank : '未上榜'}`;
    this.rankList.onCell = (row, i) => row.get(rankingListItem)!.show(entries[i]!, false);
    this.rankList.count = entries.length;
  }
  /** other competitions stand ready behind their tabs */
  private showTasks() {
    // The model's tasks cover several competitions, so only those with the current id are kept.
    const tasks = ranks()
      .getRankTaskData()
      .filter(({ actId }) => actId === this.actId);
    if (!tasks.length) return;
    // One claimable task is enough to put the dot on tab 2; with none the dots are cleared.
    this.tgTab.dots = tasks.some(isClaimable) ? [TASKS] : [];
    this.taskList.onCell = (row, i) => (row.get(taskItem)!.data = tasks[i]!);
    this.taskList.count = tasks.length;
  }
}
