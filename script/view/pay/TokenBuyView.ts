/*
 * Lets the player pay for one recharge with money or with tokens from the bag. Either button
 * requests an order for the same product, and the window closes on the answer. It also closes when
 * a change of items, or the check on opening, finds no tokens left.
 */
import { Button, Label, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { getGood } from '../../data/bag/goods';
import { vipPay } from '../../data/pay/VipPayModel';
import { GameEvent } from '../../events/EventConst';
import { EventMgr } from '../../events/EventMgr';
import { CCYID } from '../../names/enums';
import type { UIID } from '../../names/UIID';
import { UIView } from '../../screens/UIView';

/** A token stands for a yuan: the player says whether he wants to use his. */
export class TokenBuyView extends UIView {
  private count = ref(Label);
  private cash = ref(Button);
  private tokens = ref(Button);

  onOpen(below: UIID | 0, { rechargeId }: { rechargeId: number }) {
    const { price } = ConfigHelper.getRechargeConfig(rechargeId)!,
      order = (ticket?: string) =>
        vipPay()
          .getOrderNum(rechargeId, ticket)
          ?.answered(() => this.close(), this),
      show = () => {
        const owned = getGood(CCYID.CCYID_72301);
        // they have been used, though the answer may be lost
        if (!owned) this.close();
        this.count.text = `${owned}/${price}`;
      };
    this.cash.onTap = () => order();
    // The ticket is the item's id and a count, never more than the price: of 10 tokens 6 go for a
    // price of 6, and of 3 all 3.
    this.tokens.onTap = () => order(`${CCYID.CCYID_72301}|${Math.min(getGood(CCYID.CCYID_72301), price)}`);
    EventMgr.addEventListener(GameEvent.ITEM_CHANGE, show, this);
    show();
  }
}
