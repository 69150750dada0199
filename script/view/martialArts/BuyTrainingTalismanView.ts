/*
 * Offers one more talisman at the price the server names. ask requests price and counts, onOffer
 * shows them and gives the buy button its meaning, and a tap then buys, or speaks of VIP levels
 * once the day's purchases are used up. The screen closes when the purchase is answered.
 */
import { Button, Label, ref } from '@engine';
import { ConfigManager } from '../../config/ConfigManager';
import { SwitchManager } from '../../config/SwitchManager';
import { player } from '../../data/player/PlayerInfoModel';
import { shop } from '../../data/shop/ShopModel';
import { TiliType } from '../../names/enums';
import { UIID } from '../../names/UIID';
import type { TradeGetCountInfoOkPro } from '../../proto/trade';
import { hasGood } from '../../screens/cost';
import { TipsMgr } from '../../screens/TipsMgr';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { PriceTag } from '../../ui/Price';

/** further VIP levels whose privileges are shown */
const AHEAD = 6;

/** Sells talismans: each lets the disciples train for an hour. */
export class BuyTrainingTalismanView extends UIView {
  private coin = ref(PriceTag);
  private frequency = ref(Label);
  private affirmBtn = ref(Button);
  private privilege = ref(Button);

  init() {
    this.privilege.node.active = SwitchManager.isPay;
    this.privilege.onTap = () => this.click_privilege();
  }
  ask() {
    shop().onGetCountInfo(TiliType.Liquor)?.answered(this.onOffer, this);
  }
  private onOffer({ itemId, itemNum, nowCount, maxCount }: TradeGetCountInfoOkPro) {
    // A negative maxCount means no limit, so the label shows the bare count. Otherwise 2 of 3 is
    // still open and 3 of 3 is not.
    const isOpen = maxCount < 0 || nowCount < maxCount;
    this.coin.value = { id: itemId, num: itemNum };
    this.frequency.text = maxCount < 0 ? `${nowCount}` : `${nowCount}/${maxCount}`;
    // The handler is set with the answer because it needs that answer's price and limit; a later
    // answer replaces it.
    this.affirmBtn.onTap = () => {
      if (!isOpen) this.askForVip();
      else if (hasGood(itemId, itemNum)) this.buy();
    };
  }
  private buy() {
    shop().onBuyCount(TiliType.Liquor, 1)?.answered(this.close, this);
  }
  private askForVip() {
    // Without payment there is no VIP level to offer, so a toast ends the matter.
    if (!SwitchManager.isPay) return TipsMgr.showTips('今日购买次数已用完');
    const go = () => {
      uiManager.close(UIID.UIBuyTrainingTalismanView);
      leadTo(UIID.UIPayPrivilegeView, { type: 0 });
    };
    uiManager.open(UIID.TipsUI, ['是否前往提升VIP等级？', go]);
  }
  private click_privilege() {
    const { playerVipLevel: vipLevelNow } = player().playerInfo,
      highest = ConfigManager.getConfig('VipLevelConfig')?.at(-1)?.vip_level ?? 0;
    // The range stops at the last configured level: if that is 12, level 3 shows up to 9, and
    // level 10 up to 12 instead of 16.
    uiManager.open(UIID.UIVIPPrivilege, { vipLevelNow, maxLevel: Math.min(vipLevelNow + AHEAD, highest) });
  }
}
