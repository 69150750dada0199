/*
 * Announces a rise from one VIP level to another. The privileges are read from the new level's
 * row, and the gift is found through the shop entry that this row names. The button leads on to
 * the privilege tab and clears away this window.
 */
import { Button, Label, ref, RichText } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getRewards } from '../../data/bag/goods';
import { vipRow } from '../../data/pay/VipPayModel';
import { UIID } from '../../names/UIID';
import { uiManager } from '../../screens/UIManager';
import { UIView } from '../../screens/UIView';
import { leadTo } from '../../screens/ways';
import { TsLayout } from '../../ui/widgets';
import { PayTab } from './PayPrivilegeView';

/** A new VIP level: what it allows, and the gift that can be bought now. */
export class VipLvPromote extends UIView {
  private before = ref(Label);
  private now = ref(Label);
  private heading = ref(Label);
  private privileges = ref(RichText);
  private goods = ref(TsLayout);
  private go = ref(Button);

  onOpen(below: UIID | 0, levels?: { oldVipLevel: number; vipLevel: number }) {
    // Opened without levels, the view fills in nothing and the button gets no action.
    if (!levels) return;
    // Both the level's row and its shop entry must exist. A jump over several levels, say from 3
    // to 5, shows the text and gift of 5 alone.
    const { oldVipLevel, vipLevel } = levels,
      { miaoshu, shop_id } = vipRow(vipLevel)!,
      { shop_item_id, shop_item_num } = ConfigHelper.getShopConfig(shop_id)!;
    this.before.text = `VIP${oldVipLevel}`;
    this.now.text = `VIP${vipLevel}`;
    this.heading.text = `VIP${vipLevel} 特权`;
    this.privileges.text = miaoshu;
    this.goods.data = getRewards(shop_item_id, shop_item_num);
    this.go.onTap = () => {
      leadTo(UIID.UIPayPrivilegeView, { type: PayTab.Privilege });
      // The reward tip is closed as well, so that neither window stays open with the tab.
      uiManager.close(UIID.UIRewardTip);
      this.close();
    };
  }
}
