/*
 * Shows two tabs, the season's rewards by rank and the log of the player's fights, under a
 * countdown to the end of the week. The rewards come from the configuration and are drawn at once
 * by onSelTab. The log is asked of the server when its tab is chosen, and showLog fills the list
 * when the answer comes. The jump button finds the player's own band among the rewards by his post
 * and rank.
 */
import { Button, clock, Label, List, Node, ref, RichText } from '@engine';
import { TabGroup } from '@kit';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { officialdom } from '../../data/officialdom/OfficialdomModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import type { UIID } from '../../names/UIID';
import type { ContendGetContendRecordListOkPro } from '../../proto/contend';
import { UIView } from '../../screens/UIView';
import { secToHMS } from '../../utils/durations';
import { nextServerWeek } from '../../utils/moments';
import { officialdomJournalItem } from './officialdomJournalItem';
import { rankingRewardItem } from './rankingRewardItem';

const REWARDS = 0;

/** What the season will bring, by post and rank, and the player's fights for his own. */
export class rankingRewardView extends UIView {
  private ts_tog = ref(TabGroup);
  private screenTitle = ref(Label);
  private season = ref(Node);
  private Official = ref(Label);
  private countDown = ref(RichText);
  private rewardList = ref(List);
  private journalList = ref(List);
  private jumpBtn = ref(Button);
  private log?: ContendGetContendRecordListOkPro;

  private get bands() {
    return ConfigManager.getConfig('ContendRankConfig')!;
  }
  init() {
    this.ts_tog.onChange = () => this.onSelTab();
    this.jumpBtn.onTap = () => this.onCilckJump();
    // Row i is band i, which lets onCilckJump use an index into the bands as a row to scroll to.
    this.rewardList.onCell = (row, i) => (row.get(rankingRewardItem)!.data = this.bands[i]!);
    this.journalList.onCell = (row, i) => row.get(officialdomJournalItem)!.setInfo(this.log!, i);
    this.schedule(this.tick, 1);
    this.keepsAsking();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.EXIT_CONSOTTIA_COMPLETE, this.showPost, this);
    this.ts_tog.value = REWARDS;
    // Called directly, so the first tab is drawn even if setting its value reports no change.
    this.onSelTab();
    this.tick();
  }
  ask() {
    officialdom().onGetContendInfo();
    // The log is fetched only while its tab is open.
    if (this.ts_tog.value !== REWARDS) officialdom().onGetContendRecordList()?.answered(this.showLog, this);
  }

  private onSelTab() {
    const isRewards = this.ts_tog.value === REWARDS;
    this.season.active = isRewards;
    this.rewardList.node.parent!.active = isRewards;
    this.journalList.node.parent!.active = !isRewards;
    this.screenTitle.text = isRewards ? '排名奖励' : '竞技日志';
    // The journal has nothing to draw yet; its rows wait for the answer.
    if (!isRewards) return this.ask();
    this.showPost();
    this.rewardList.count = this.bands.length;
  }
  private showPost() {
    // Until the server has told the player's place, the first post is shown; the event draws it
    // again.
    const { stage = 1 } = officialdom().contendListInfo ?? {};
    this.Official.text = ConfigHelper.getContendConfig(stage)?.name ?? '';
  }
  private showLog(log: ContendGetContendRecordListOkPro) {
    // Kept before the count is set, because the rows read the log by index.
    this.log = log;
    this.journalList.count = log.recordIds.length;
  }
  private tick() {
    // The end of the week is in seconds, the clock in milliseconds.
    const left = secToHMS(nextServerWeek() - Math.floor(clock.now() / 1000));
    this.countDown.text =
      `<color=#FFFFFF>赛季结束倒计时：</c><color=#64FF4A>${left}</color>` +
      '<color=#FFFFFF>,排名奖励通过邮件发送</c>';
  }

  private onCilckJump() {
    // Both ends belong to a band: rank 7 falls in the one from 4 to 10. A player without a rank is
    // taken to the top, and one whose rank no band covers stays where he is.
    const { stage = 1, rank = -1 } = officialdom().contendListInfo ?? {},
      own = this.bands.findIndex(band => band.stage === stage && band.begin <= rank && rank <= band.end);
    if (rank === -1) this.rewardList.scrollToIndex(0);
    else if (own >= 0) this.rewardList.scrollToIndex(own);
  }
}
