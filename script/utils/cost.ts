// What the player can afford, and where to get the rest.
import { SwitchManager } from '../common/SwitchManager';
import { ItemVO } from '../data/bag/ItemVO';
import { player } from '../data/player/PlayerInfoModel';
import { AppConst } from '../misc/AppConst';
import { ActId, CCYID } from '../misc/enums';
import { TipsMgr } from '../misc/TipsMgr';
import { UIID } from '../misc/UIID';
import { sendOnce } from '../network/sendOnce';
import { TradeBuySingleItemPro } from '../proto/trade';
import { activities } from '../ui/gate';
import { uiManager } from '../ui/UIManager';
import { getGood, getReward } from './goods';

/** premium jade stands in for jade that is missing */
export const PREMIUM_JADE = 10014;

/**
 * Whether the player owns that much. If not, a screen tells where to get the good, unless `prompt` is false;
 * missing jade is always bought or offered. The player repeats what he wanted to do once he has it.
 * Without an amount it only shows that screen.
 */
export function hasGood(id: number, need = -1, prompt = true) {
  const owned = getReward(id);
  if (need >= 0) {
    if (!owned || owned.count >= need) return true;
    if (id === CCYID.JADE) return fillUpJade(need - owned.count);
    if (!prompt) return false;
  }
  if (owned) uiManager.open(UIID.UIUseItemTip, owned);
  return false;
}

function fillUpJade(gap: number) {
  if (getGood(PREMIUM_JADE) < gap) goPayView();
  else if (AppConst.isAutoExchange) sendOnce(TradeBuySingleItemPro, { itemId: CCYID.JADE, itemNum: gap });
  else uiManager.open(UIID.UIDeficiencyView, { gap });
  return false;
}

/** The same for a currency that is mined. */
export function hasMoney(id: number, need: number, prompt = true) {
  const isEnough = getGood(id) >= need;
  if (!isEnough && prompt) uiManager.open(UIID.UIQuickMine);
  return isEnough;
}

/** Leads to where jade is sold, or else comes from. */
export function goPayView() {
  if (!SwitchManager.isPay) return uiManager.open(UIID.UIUseItemTip, new ItemVO(CCYID.JADE));
  const hasPaid = player().realRechargeNum > 0;
  if (!hasPaid && activities.timeOf(ActId.FirstCharge)) return uiManager.open(UIID.UIfirstTopUp);
  uiManager.open(UIID.UIPayPrivilegeView, { type: 0 });
  AppConst.isOpenPlot = false;
}

/** Whether the player may use an item with such a condition: "useLevel=30", "useVipLevel=3". A toast says why not. */
export function isEstablish(condition: string) {
  const [kind, least] = condition.split('='),
    { playerLevel, playerVipLevel } = player().playerInfo,
    isMet = (level: number, refusal: string) => {
      if (level < Number(least)) TipsMgr.showTips(refusal);
      return level >= Number(least);
    };
  if (kind === 'useLevel') return isMet(playerLevel, '角色等级不足！');
  return kind === 'useVipLevel' && isMet(playerVipLevel, '角色VIP级不足！');
}
