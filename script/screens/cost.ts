// What the player can afford, and where to get the rest.
import { ConfigHelper } from '../config/ConfigHelper';
import { SwitchManager } from '../config/SwitchManager';
import { getGood, getReward } from '../data/bag/goods';
import { activityTimes } from '../data/home/activityTimes';
import { player } from '../data/player/PlayerInfoModel';
import { ActId, CCYID, Checkbox, GoodId, Phrase } from '../names/enums';
import { UIID } from '../names/UIID';
import { send } from '../network/talk';
import { TradeBuySingleItemPro } from '../proto/trade';
import { ask } from './phrases';
import { TipsMgr } from './TipsMgr';
import { uiManager } from './UIManager';
import { leadTo } from './ways';

/**
 * Whether the player owns that much. If not, a screen tells how much is missing and where there is more, unless `prompt`
 * is false; missing jade is always exchanged or offered. The player repeats what he wanted to do once he has it.
 * Without an amount it only shows that screen.
 */
export function hasGood(id: number, need = -1, prompt = true) {
  const owned = getReward(id);
  // what no table knows costs nothing, and there is nothing to tell of it
  if (!owned?.base || (need >= 0 && owned.count >= need)) return need >= 0;
  if (need >= 0 && id === CCYID.JADE) offerJade(need - owned.count);
  else if (need < 0 || prompt) leadTo(UIID.UIUseItemTip, { ...owned, needcount: Math.max(0, need) });
  return false;
}
/** whether he can pay for a row of the shops */
export function canPay(shopId: number, count = 1) {
  const { coin_item_id, price_num } = ConfigHelper.getShopConfig(shopId)!;
  return hasGood(coin_item_id, price_num * count);
}

/** Asks whether a deed is worth that to him, such as one that was free until now. */
export function askToPay(id: number, num: number, deed: string, pay: () => void) {
  const { name } = ConfigHelper.getShopItemConfig(id)!;
  uiManager.open(UIID.TipsUI, [`是否消耗${num}${name}${deed}?`, pay]);
}

/** Premium jade fills the gap, or else the player may go where jade is sold. */
function offerJade(gap: number) {
  if (getGood(GoodId.PremiumJade) >= gap) exchange(gap);
  else if (SwitchManager.isPay) ask(Phrase.BuyJade, { left: goPayView });
  else goPayView();
}
function exchange(gap: number) {
  if (player().isOn(Checkbox.isAutoExchange))
    send(TradeBuySingleItemPro, { itemId: CCYID.JADE, itemNum: gap });
  else uiManager.open(UIID.UIDeficiencyView, { gap });
}

/** who has never paid gets more for his first top-up */
export const isFirstTopUp = () => player().realRechargeNum <= 0 && activityTimes.has(ActId.FirstCharge);
/** Leads to where jade is sold, or else comes from. */
export function goPayView() {
  if (isFirstTopUp()) leadTo(UIID.UIfirstTopUp);
  else leadTo(UIID.UIPayPrivilegeView, { type: 0 });
}

/** Says what a VIP level would allow, and leads to where that is sold. */
export function offerVip(text: string, go = goPayView) {
  const { lbyes, lbno } = ConfigHelper.getstringConfig(Phrase.AutoMarchLocked)!;
  uiManager.open(UIID.UITipsBase, {
    text,
    btnTextL: lbyes,
    ...(SwitchManager.isPay && { btnTextR: lbno, funcR: go }),
  });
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
