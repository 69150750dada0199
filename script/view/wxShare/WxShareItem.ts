import type { TaskRewardConfig } from '../../config/rows';
import { wxShare } from '../../data/activity/WxShareModel';
import { SdkManager } from '../../host/SdkManager';
import { TaskStatus } from '../../names/enums';
import { GoalRow } from '../task/GoalRow';

/** seconds after which a share counts: the platform never tells whether there was one */
const SHARING = 2;

/** A reward for so many shares in a day. */
export class WxShareItem extends GoalRow {
  private cfg!: TaskRewardConfig;

  setInfo(cfg: TaskRewardConfig) {
    const { shareNum } = wxShare().record,
      { score, item_ids, item_nums } = cfg,
      isReached = shareNum >= score;
    this.cfg = cfg;
    this.show({
      name: `每日累计分享${score}次`,
      now: shareNum,
      need: score,
      ids: item_ids,
      nums: item_nums,
      status: wxShare().isTaken(cfg.id)
        ? TaskStatus.Received
        : isReached
          ? TaskStatus.Completed
          : TaskStatus.Ongoing,
      place: 0,
    });
  }
  protected go() {
    SdkManager.instance.userShare();
    this.once(() => wxShare().ActivitiesAddWxRecord(), SHARING);
  }
  protected claim() {
    return wxShare().claim(this.cfg);
  }
}
