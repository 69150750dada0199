// The rules by which functions and timed activities show, and open, for this player at this moment.
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigVerConst } from '../../config/GameConfig';
import type { ActivitiesConfig, FunctionConfig } from '../../config/rows';
import { SwitchManager } from '../../config/SwitchManager';
import { ActId, actShowType, ActSubType } from '../../names/enums';
import { activityTemplate } from '../activity/ActivityTemplateModel';
import { onlineRewards } from '../activity/OnlineRewardsModel';
import { chanceGiftBag } from '../pay/ChanceGiftBagModel';
import { player } from '../player/PlayerInfoModel';
import { activityTimes, ActivityTime } from './activityTimes';
import { type ActivitySwitch, functionSwitches, type Switch } from './switches';

/** activities whose buttons stand in the vertical strip, in this order */
export const shrinkAct = [4, 1, 3, 13, 107, 108, 109, 110];
/** activities without a button of their own */
const _notShowAct = [30, 38];
/** seconds for which an activity may announce itself */
export const AHEAD = 3 * 86400;

export const CLOSED: Switch = { IsShow: false, IsUnlock: false },
  OPEN: Switch = { IsShow: true, IsUnlock: true };

/** A level of VIP opens what the sect's own level does not open yet; a row that names none is open when it shows. */
export function functionSwitch({ visiable_level, player_level, vip_level }: FunctionConfig): Switch {
  const { playerLevel, playerVipLevel } = player().playerInfo,
    IsShow = visiable_level !== -1 && playerLevel >= visiable_level;
  return { IsShow, IsUnlock: IsShow && (playerVipLevel >= vip_level || playerLevel >= player_level) };
}

/** nothing for a row whose activity is not configured */
export function activitySwitch(row: FunctionConfig, now: number): ActivitySwitch | undefined {
  const { id, activity_id: actId } = row,
    config = ConfigHelper.getActivitiesConfig(actId),
    time = activityTimes.get(actId),
    entry = functionSwitches.get(id) ?? CLOSED;
  if (!config) return;
  const byTime = time && entry.IsShow ? timeRule(config, time, entry.IsUnlock, now) : CLOSED,
    byFeature = RULES[actId]?.(byTime, entry) ?? byTime,
    shown = config.sub_type === ActSubType.ACT_TYPE_SUB_1001 ? packRule(actId, byFeature) : byFeature;
  return { actId, actShowType: placeOf(config), ...shown };
}
function placeOf({ id, group }: ActivitiesConfig) {
  if (shrinkAct.includes(id)) return actShowType.zoom;
  if (_notShowAct.includes(id)) return actShowType.not;
  return group === -1 ? actShowType.alone : 0;
}

function timeRule(
  { status, examine_status, pre_show }: ActivitiesConfig,
  { startTime, endTime, preShowTime, endShowTime }: ActivityTime,
  isFunctionOpen: boolean,
  now: number,
): Switch {
  if (!status || (ConfigVerConst.test && !examine_status)) return CLOSED;
  if (now >= endTime) return { IsShow: preShowTime <= now && now <= endShowTime, IsUnlock: false };
  const IsShow = now > startTime - (pre_show ? AHEAD : 0);
  return { IsShow, IsUnlock: IsShow && isFunctionOpen && startTime <= now };
}

/** what the feature itself has to say, after the calendar has spoken */
const RULES: Partial<Record<number, (byTime: Switch, entry: Switch) => Switch>> = {
  [ActId.onlineRewards]: (byTime, entry) =>
    byTime.IsShow && entry.IsUnlock ? (onlineRewards().allisReceive ? CLOSED : OPEN) : byTime,
  [ActId.newSeverGift]: (byTime, entry) =>
    byTime.IsShow && entry.IsUnlock
      ? { ...byTime, IsShow: activityTemplate().getNewServerInfo()?.receive === false }
      : byTime,
  [ActId.timeGift]: () => ({
    IsShow: SwitchManager.isPay && chanceGiftBag().ArrFlashGiftBag.length > 0,
    IsUnlock: true,
  }),
  [ActId.feast]: (byTime, entry) => (entry.IsShow ? OPEN : byTime),
};
/** an activity that sells somebody goes when he is sold out */
function packRule(actId: number, now: Switch): Switch {
  const pack = activityTemplate().employeePackList.get(actId);
  if (!pack) return { ...now, IsShow: false };
  if (!pack.restNum) return CLOSED;
  return now.IsUnlock ? OPEN : now;
}
