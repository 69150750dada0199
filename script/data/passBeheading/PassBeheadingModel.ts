import { ConfigManager } from '../../config/ConfigManager';
import type { TaskRewardConfig } from '../../config/rows';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { FightSceneType, FLOORS_OF_RESET, redDotType, TaskType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import { messageOf, send } from '../../network/talk';
import {
  PointsBeginClimbTowerPro,
  PointsGetClimbTowerInfoOkPro,
  PointsGetClimbTowerInfoPro,
  PointsResetClimbTowerPro,
} from '../../proto/points';
import { presently } from '../../screens/presently';
import { addUp, getRewards } from '../bag/goods';
import { battle } from '../battle/BattleModel';
import { modelOf } from '../modelOf';
import { RedDotControl } from '../redDot/RedDotControl';
import { boxesOf, tasks } from '../task/TaskModel';

const FLOOR = 2;

/** The tower of a thousand floors. */
export class PassBeheadingModel {
  /** the last that the server said of it */
  data?: PointsGetClimbTowerInfoOkPro;

  onGetPassBeheadingInfo() {
    return send(PointsGetClimbTowerInfoPro)?.answered(this.onSetPassBeheadingInfo, this);
  }
  onSetPassBeheadingInfo(info: PointsGetClimbTowerInfoOkPro) {
    this.data = info;
    const isReady = this.steps.some(step => this.isClaimable(step));
    RedDotControl.interest.opeRedDot(redDotType.PassTheTestReward, isReady);
  }
  /** fights on a floor, or sweeps it */
  onPassBeheadingChallenge(towerId: number) {
    return send(PointsBeginClimbTowerPro, { towerId })?.answered(record => {
      const reward = getRewards(record.itemId.join('|'), record.itemNum.join('|'));
      if (record.fightScene === FightSceneType.None) presently(UIID.UIRewardTip, { reward });
      else battle().goBattle(record);
    });
  }
  onResetClimbTower() {
    return send(PointsResetClimbTowerPro)?.answered(() => {
      // the tower may not have been looked at yet
      if (this.data) this.data.sweep = true;
      EventMgr.raiseEvent(GameEvent.SHOW_BG_PASS);
    });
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
    return Math.max(0, this.getMaxLayers() - (this.data?.sweep ? FLOORS_OF_RESET : 0));
  }

  /** what a sweep brings: all the floors that the reset led down, at once */
  get spoils() {
    const swept = this.floors.slice(this.position, this.getMaxLayers());
    return {
      floors: swept.length,
      goods: addUp(swept.flatMap(({ item_ids, item_nums }) => getRewards(item_ids, item_nums))),
    };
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
  claim({ sort }: TaskRewardConfig) {
    return tasks().receiveTask(TaskType.passBeheading, sort)?.answered(this.onGetPassBeheadingInfo, this);
  }
}
export const tower = modelOf(PassBeheadingModel);
