/*
 * Asks to confirm one more purchase, showing its cost and how many were made today. The opener
 * brings the figures and the callback; if it also brings `ask`, each answer redraws the text and
 * the button. Buying itself is left to `callFunc`.
 */
import { Button, ref, RichText } from '@engine';
import type { UIID } from '../../names/UIID';
import type { Request } from '../../network/Request';
import type { TradeGetCountInfoOkPro } from '../../proto/trade';
import { UIView } from '../../screens/UIView';

interface Purchase {
  countDate: Pick<TradeGetCountInfoOkPro, 'itemNum' | 'nowCount' | 'maxCount'>;
  /** name of the currency */
  typeStr: string;
  /** VIP level that allows more purchases a day; 0: none does */
  grade: number;
  callFunc: (countDate: Purchase['countDate']) => void;
  /** asks for `countDate` anew */
  ask?: () => Request<TradeGetCountInfoOkPro> | undefined;
}

/** Asks whether to buy one more go at something. */
export class BuyCountView extends UIView {
  private text = ref(RichText);
  private ok = ref(Button);
  private purchase!: Purchase;

  onOpen(_below: UIID, purchase?: Purchase) {
    if (!purchase) return this.leave();
    this.purchase = purchase;
    this.show(purchase.countDate);
  }
  ask() {
    this.purchase.ask?.()?.answered(this.show, this);
  }
  private show(countDate: Purchase['countDate']) {
    // `offer` is a copy of the figures on show, so the callback gets what the player agreed to
    // even if the source object changes later.
    const { typeStr, grade, callFunc } = this.purchase,
      { itemNum, nowCount, maxCount } = countDate,
      { ...offer } = countDate;
    const lines = [
      `是否消耗<color=#2f6f3a>${itemNum}${typeStr}</c>购买一个青梅酒？`,
      `今日购买次数：<color=#2f6f3a>${nowCount}/${maxCount}</c>`,
    ];
    if (grade) lines.push(`<color=#b06a10>提升VIP</c>至${grade}级可增加购买次数`);
    this.text.text = lines.join('<br/>');
    // Each `show` replaces this handler, so a tap confirms the latest figures.
    this.ok.onTap = () => {
      callFunc(offer);
      this.close();
    };
  }
}
