import { ConfigManager } from '../../common/ConfigManager';
import { modelOf } from '../../common/modelOf';
import type { TaskRewardConfig } from '../../config/rows';
import { TaskType } from '../../misc/enums';
import { sendOnce } from '../../network/sendOnce';
import { messageOf, send } from '../../network/talk';
import {
  PointsBeginClimbTowerPro,
  PointsGetClimbTowerInfoOkPro,
  PointsGetClimbTowerInfoPro,
  PointsResetClimbTowerPro,
} from '../../proto/points';
import { boxesOf } from '../task/TaskModel';

const FLOOR = 2,
  /** floors that a reset leads down */
  DOWN = 10;

/** The tower of a thousand floors. */
export class PassBeheadingModel {
  /** the last that the server said of it */
  data?: PointsGetClimbTowerInfoOkPro;

  onGetPassBeheadingInfo() {
    return send(PointsGetClimbTowerInfoPro);
  }
  onSetPassBeheadingInfo(info: PointsGetClimbTowerInfoOkPro) {
    this.data = info;
  }
  onPassBeheadingChallenge(towerId: number) {
    return sendOnce(PointsBeginClimbTowerPro, { towerId });
  }
  onResetClimbTower() {
    return sendOnce(PointsResetClimbTowerPro);
  }

  get floors() {
    return ConfigManager.getConfig('PointsConfig')!.filter(({ type }) => type === FLOOR);
  }
  /** how many floors the player has ever cleared */
  getMaxLayers() {
    const { towerId } = messageOf(PointsGetClimbTowerInfoOkPro);
    return this.floors.filter(({ id }) => id <= towerId).length;
  }
  /** how many floors lie below him now: a reset leads down until they are swept */
  get position() {
    return Math.max(0, this.getMaxLayers() - (this.data?.sweep ? DOWN : 0));
  }

  /** the rewards for floors cleared */
  get steps() {
    return boxesOf(TaskType.passBeheading);
  }
  isClaimed({ sort }: TaskRewardConfig) {
    return !!messageOf(PointsGetClimbTowerInfoOkPro).receives[sort - 1];
  }
  isClaimable(step: TaskRewardConfig) {
    return !this.isClaimed(step) && step.score <= this.getMaxLayers();
  }
}
export const tower = modelOf(PassBeheadingModel);
