import { List, ref } from '@engine';
import type { TaskRewardConfig } from '../../config/rows';
import { tower } from '../../data/passBeheading/PassBeheadingModel';
import { RedDotControl } from '../../data/redDot/RedDotControl';
import { redDotType } from '../../misc/enums';
import type { UIID } from '../../misc/UIID';
import { receive } from '../../network/talk';
import { PointsGetClimbTowerInfoOkPro } from '../../proto/points';
import { TaskReceiveTaskScoreOkPro } from '../../proto/task';
import { UIView } from '../../ui/UIView';
import { passBeheadingProgressRewardItem } from './passBeheadingProgressRewardItem';

/** The rewards for floors climbed, claimed ones last. */
export class passBeheadingProgressRewardView extends UIView {
  private list = ref(List);
  private steps: TaskRewardConfig[] = [];

  init() {
    this.list.onCell = (row, i) => (row.get(passBeheadingProgressRewardItem)!.data = this.steps[i]!);
  }
  onOpen(below: UIID | 0) {
    receive(PointsGetClimbTowerInfoOkPro, this.onGetPassBeheadingInfoOk, this);
    receive(TaskReceiveTaskScoreOkPro, this.bokCallback, this);
    this.onGetPassBeheadingInfoOk();
    this.bokCallback();
  }
  private bokCallback() {
    tower().onGetPassBeheadingInfo();
  }
  private onGetPassBeheadingInfoOk() {
    const { steps } = tower(),
      isClaimed = (step: TaskRewardConfig) => tower().isClaimed(step);
    this.steps = [...steps.filter(step => !isClaimed(step)), ...steps.filter(isClaimed)];
    RedDotControl.interest.opeRedDot(
      redDotType.PassTheTestReward,
      steps.some(step => tower().isClaimable(step)),
    );
    this.list.count = steps.length;
  }
}
