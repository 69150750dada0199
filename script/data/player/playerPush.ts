import { storage } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { RechargeEntryShielding } from '../../config/payments';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { SdkManager } from '../../host/SdkManager';
import { redDotType, UpLoadRole } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { PlayerUpdatePlayerInfoPro } from '../../proto/player';
import { presently } from '../../screens/presently';
import { RedDotControl } from '../redDot/RedDotControl';
import { player } from './PlayerInfoModel';

/** Keeps the player's record current and tells the game what has changed in it. */
export function updatePlayerInfo(push: PlayerUpdatePlayerInfoPro) {
  const model = player(),
    { playerInfo } = model,
    mineIncome = push.mineIncome + push.childrenIncome;
  updateLevel(push.level);
  if (model.mineIncome > 0 && mineIncome > model.mineIncome)
    presently(UIID.UIMoneySpeedTip, { lastNumber: model.mineIncome, curNumber: mineIncome });
  const more = parseInt(push.combat) - parseInt(playerInfo.combat);
  if (more) presently(UIID.UIPowerChange, more);
  updateUnion(push.consortiaId);

  const hasPrestige = push.prestigeNum !== model.prestigeNum,
    { combat, moneyId, moneyGold, coinItemId, coinItemNum, pointId } = push,
    { rechargeNum, realRechargeNum, childrenIncome, prestigeNum } = push;
  Object.assign(playerInfo, { combat, moneyId, moneyGold, coinItemId, coinItemNum, pointId });
  playerInfo.playerExp = push.exp;
  playerInfo.playerVipLevel = push.vipLevel;
  Object.assign(model, { rechargeNum, realRechargeNum, mineIncome, childrenIncome, prestigeNum });

  if (hasPrestige) EventMgr.raiseEvent(GameEvent.UPDATE_PRESTIGE);
  reportRole();
  EventMgr.raiseEvent(GameEvent.PLAYER_INFO_UPDATE);
  markFirstTopUp();
}

function updateLevel(level: number) {
  const { playerInfo } = player(),
    before = playerInfo.playerLevel;
  if (level === before) return;
  playerInfo.playerLevel = level;
  if (before > 0 && level > before) {
    SdkManager.instance.upLoadRoleEvent = UpLoadRole.LEVELUP;
    presently(UIID.UIAdvanced, [before, level]);
  }
  EventMgr.raiseEvent(GameEvent.PLAYER_LAVEL_UPDATE);
}

function updateUnion(id: number) {
  const { playerInfo } = player();
  if (id === playerInfo.consortiaId) return;
  playerInfo.consortiaId = id;
  if (id <= 0) quitUnion();
}
/** what calls a member to his union; nobody else can see to it */
const CALLS = [
  redDotType.SociatyConstruction,
  redDotType.SociatyApplyFor,
  redDotType.SociatyEctype,
  redDotType.UnionTechnology,
];
/** The player has no union any more: its rooms close by themselves. */
export function quitUnion() {
  for (const call of CALLS) RedDotControl.interest.redClose(call);
  EventMgr.raiseEvent(GameEvent.QUIT_SOCIATY);
}

/** After a login and after each new level the login SDK is told once. */
function reportRole() {
  const sdk = SdkManager.instance,
    event = sdk.upLoadRoleEvent;
  if (event === UpLoadRole.NONE) return;
  sdk.upLoadRoleEvent = UpLoadRole.NONE;
  const { playerId, playerName, playerLevel, playerVipLevel, combat } = player().playerInfo;
  sdk.upLoadRole({
    roleId: String(playerId),
    roleName: playerName,
    roleLevel: playerLevel,
    roleVip: playerVipLevel,
    rolePower: combat,
    event,
  });
}

/** The device remembers, by player, that the level of the first top-up came before any payment. */
const SCpopup = 'SCpopup';
function markFirstTopUp() {
  const { playerInfo, rechargeNum } = player(),
    { playerId, playerLevel } = playerInfo,
    from = ConfigHelper.getFunctionConfig(RechargeEntryShielding.FirstTopUp)?.player_level;
  if (playerLevel === from && rechargeNum <= 0) storage.set(SCpopup + playerId, 'true');
}
