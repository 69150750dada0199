import { clock, List, ref, refs, RichText } from '@engine';
import { Milestones } from '@kit';
import { ConfigManager } from '../../common/ConfigManager';
import { DONATION_BOXES, sociaty } from '../../data/consortia/SociatyModel';
import { player } from '../../data/player/PlayerInfoModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType, RuleExplain } from '../../misc/enums';
import { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { ConsortiaDonateConsortiaInfoOkPro, ConsortiaDonateConsortiaMoneyOkPro } from '../../proto/consortia';
import { TaskReceiveTaskScoreOkPro } from '../../proto/task';
import { uiManager } from '../../ui/UIManager';
import { UIView } from '../../ui/UIView';
import { getRewards } from '../../utils/goods';
import { Donation } from './Donation';
import { UnionDonateItem } from './UnionDonateItem';

/** What members give to their union, and what it gives to all of them for it. */
export class UnionDonateView extends UIView {
  rules = RuleExplain.UnionExplain;
  private boxes = ref(Milestones);
  private donationProgress = ref(RichText);
  private numberOfDonations = ref(RichText);
  private kinds = refs(Donation);
  private donationLog = ref(List);
  private info?: ConsortiaDonateConsortiaInfoOkPro;
  private readonly rewards = ConfigManager.getConfig('TaskRewardConfig')!.filter(
    ({ type }) => type === DONATION_BOXES,
  );

  init() {
    this.boxes.onOpen = place => this.onBox(place);
    this.donationLog.onCell = (row, place) =>
      row.get(UnionDonateItem)!.show(this.info!.param[place]!, this.info!.logTime[place]!);
  }
  onOpen(below: UIID | 0) {
    super.onOpen(below);
    if (player().playerInfo.consortiaId <= 0) {
      this.node.active = false;
      this.close();
      uiManager.open(UIID.UIUnion);
      return;
    }
    receive(ConsortiaDonateConsortiaInfoOkPro, this.draw, this);
    receive(ConsortiaDonateConsortiaMoneyOkPro, this.ask, this);
    receive(TaskReceiveTaskScoreOkPro, this.ask, this);
    this.ask();
  }
  private ask() {
    sociaty().onDonateConsortiaInfo();
  }
  private draw(info: ConsortiaDonateConsortiaInfoOkPro) {
    this.info = info;
    this.boxes.value = {
      score: info.todayProgress,
      steps: this.rewards.map(({ score }) => score),
      taken: info.receiveStatus,
    };
    this.donationProgress.text = `捐献进度：<color=#2f7d1f>${info.todayProgress}</color>`;
    this.numberOfDonations.text = `捐献人数：<color=#2f7d1f>${info.donateNum}</color>`;
    this.kinds.forEach((kind, place) =>
      kind.show(place, info.num[place] ?? 0, clock.now() + 1000 * (info.cd[place] ?? 0)),
    );
    this.donationLog.count = info.param.length;
    const isLit = this.rewards.some((_, place) => this.isClaimable(place));
    RedDotControl.interest.opeRedDot(redDotType.SociatyConstruction, isLit);
  }

  private isClaimable(place: number) {
    const { info } = this;
    return !!info && !info.receiveStatus[place] && info.todayProgress >= this.rewards[place]!.score;
  }
  private onBox(place: number) {
    const { sort, item_ids, item_nums } = this.rewards[place]!;
    if (!this.info) return;
    if (this.isClaimable(place)) sociaty().ReceiveAward(sort);
    else uiManager.open(UIID.UICommonRewardPreview, getRewards(item_ids, item_nums));
  }
}
