import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { player } from '../../data/player/PlayerInfoModel';
import { HallUIID } from '../../names/enums';

/** Why a tab of the hall is still closed to the player; nothing when it is open. */
export function refusalOfTab(tab: HallUIID) {
  const row = ConfigManager.getConfig('FunctionConfig')?.find(({ ui_id }) => ui_id === HallUIID[tab]),
    { playerLevel, playerVipLevel } = player().playerInfo;
  if (!row) return;
  if (row.player_level === -1) return '敬请期待！';
  // the city opens before the player's record has come
  if (!playerLevel) return;
  if (playerLevel < row.player_level)
    return `${ConfigHelper.getPlayerLevelConfig(row.player_level)?.name ?? ''}解锁`;
  if (playerVipLevel < row.vip_level) return `VIP${row.vip_level}解锁`;
}
