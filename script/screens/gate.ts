import { clock } from '@engine';
import { ConfigHelper } from '../config/ConfigHelper';
import { ConfigManager } from '../config/ConfigManager';
import { isShielded } from '../config/payments';
import type { FunctionConfig } from '../config/rows';
import { SwitchManager } from '../config/SwitchManager';
import { activityTimes } from '../data/home/activityTimes';
import { player } from '../data/player/PlayerInfoModel';
import { UIID } from '../names/UIID';
import { TipsMgr } from './TipsMgr';

/** Whether a screen may open for this player. If not, a toast says why, where there is something to say. */
export function interfaceWhetherCanOpen(uiId: UIID, functionId?: number) {
  return isOpen(refusalOfScreen(uiId, functionId));
}
/** Why a screen may not open: nothing if it may, empty where there is nothing to say. */
export function refusalOfScreen(uiId: UIID, functionId?: number) {
  if (uiId === UIID.UIPayPrivilegeView && !SwitchManager.isPay) return '';
  const row = dataMatching(uiId, functionId);
  return row && refusalOf(row);
}

/** the row that rules a screen: that of the function by which it is opened, else the first that names it */
export function dataMatching(uiId: UIID, functionId?: number) {
  return ConfigManager.getConfig('FunctionConfig')?.find(
    ({ ui_id, id }) => ui_id === UIID[uiId] && (functionId === undefined || id === functionId),
  );
}

/** whether the player has unlocked a function */
export function dataContrast(row?: FunctionConfig) {
  return isOpen(row && refusalOf(row));
}
function isOpen(refusal?: string) {
  if (refusal) TipsMgr.showTips(refusal);
  return refusal === undefined;
}

/** Nothing for a function that is open, else the words that tell why it is not; closed for good, it has none. */
function refusalOf(row: FunctionConfig) {
  if (isShielded(row)) return '';
  const { activity_id, player_level, vip_level } = row;
  const { playerLevel, playerVipLevel } = player().playerInfo,
    time = activity_id > 0 && playerLevel >= player_level ? activityTimes.get(activity_id) : undefined;
  if (time) {
    const now = Math.floor(clock.now() / 1000);
    if (now < time.preShowTime) return '活动未开启';
    return now < time.endShowTime ? undefined : '活动已结束';
  }
  if (player_level === -1) return '';
  const isByVip = vip_level !== -1;
  if (playerLevel >= player_level || (isByVip && playerVipLevel >= vip_level)) return undefined;
  const level = ConfigHelper.getPlayerLevelConfig(player_level)?.name,
    byLevel = level ? `${level}解锁` : '';
  if (!isByVip) return byLevel;
  return `VIP${vip_level}解锁${byLevel && '或' + byLevel}`;
}
