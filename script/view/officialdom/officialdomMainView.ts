/*
 * Shows the ladder of posts and counts the waiting salary on between the server's answers. ask
 * requests the player's place, and the event that onOpen listens to leads to draw, which reads
 * officialdom and sets the posts, the texts and accrued. From then on tick adds a second at a time
 * and showSalary passes the count to the player's own post and the red dot. Each draw replaces the
 * count with the server's figure, so small errors do not add up.
 */
import { Label, ref, refs } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { officialdom } from '../../data/officialdom/OfficialdomModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { redDotType, RuleExplain, TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { opens } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { currencyConvert } from '../../utils/format';
import { PostStep } from './PostStep';

/** the ladder's list among the rankings */
const ARENA_LIST = 7;

/** The ladder of posts: seven terraces, the highest post at the top. */
export class officialdomMainView extends UIView {
  rules = RuleExplain.MofficialdomExplain;
  private buildBtn = refs(PostStep);
  private title = ref(Label);
  private rate = ref(Label);
  private deposit = ref(Label);
  private propsNum = ref(Label);
  /** seconds of salary that wait, counted on from what the server said last; none before that */
  private accrued?: number;

  init() {
    this.taps({
      shopBtn: opens(UIID.UIofficialdomShopView),
      rankingBtn: opens(UIID.UIrankingListMainView, { index: ARENA_LIST }),
      rewardBtn: opens(UIID.UIrankingRewardView),
      buyBtn: opens(UIID.UIBuyPhysicalStrength, TiliType.Arena),
    });
    this.schedule(this.tick, 1);
    this.keepsAsking();
  }
  onOpen(below: UIID | 0) {
    EventMgr.addEventListener(GameEvent.EXIT_CONSOTTIA_COMPLETE, this.draw, this);
  }
  ask() {
    // The plates of all posts are veiled with the request, as which of them are open depends on
    // its answer.
    const plates = this.buildBtn.map(({ plate }) => plate);
    this.veilUntil(officialdom().onGetContendInfo(), ...plates);
  }

  private draw() {
    // Needs the player's place to be known already. Despite its name, remainTime is used as the
    // seconds of salary gathered so far.
    const { stage, income, score, remainTime } = officialdom().contendListInfo!;
    this.accrued = remainTime;
    this.title.text = ConfigHelper.getContendConfig(stage)?.name ?? '';
    // A minute's income of 2 is shown as 120 an hour.
    this.rate.text = `${60 * income}/小时`;
    this.deposit.text = currencyConvert(score);
    this.propsNum.text = `${officialdom().getPropsNum()}/${officialdom().getPropsMaxNum()}`;
    // All posts are drawn anew, so the one the player has left loses his figure and the new one
    // gains it.
    for (const step of this.buildBtn) step.show(officialdom().isOpen(step.stage), step.stage === stage);
    this.showSalary();
  }
  private tick() {
    // Before the first draw there is nothing to count on from, and perhaps no place to find his
    // post by.
    if (this.accrued === undefined) return;
    this.accrued++;
    this.showSalary();
  }
  private showSalary() {
    const most = officialdom().getMaxSalaryReceiveTime(),
      own = this.buildBtn.find(({ stage }) => stage === officialdom().contendListInfo!.stage);
    own?.showSalary(this.accrued!, most);
    // The dot lights when the salary is full and goes out at the next call after it has been
    // taken.
    RedDotControl.interest.opeRedDot(redDotType.Officialdom, this.accrued! >= most);
  }
}
