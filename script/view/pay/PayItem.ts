/*
 * Fills one card of goods sold for money from a single assignment to data. Picture and amount come
 * from the config row, price and bonus label from the product, and a tap hands the product's id to
 * the payment.
 */
import { Button, Label, ref, Sprite } from '@engine';
import { Face, Tagged } from '@kit';
import type { RechargeConfig } from '../../config/rows';
import { vipPay } from '../../data/pay/VipPayModel';
import { ResKeeper } from '../../res/ResKeeper';

export interface Product {
  row: RechargeConfig;
  /** as the server sells it */
  id: number;
  price: number;
  isFirst: boolean;
}

/** A heap of jade, and its price. */
export class PayItem extends ResKeeper {
  private heap = ref(Sprite);
  private amount = ref(Label);
  private bonus = ref(Tagged);
  private buy = ref(Button);

  set data({ row, id, price, isFirst }: Product) {
    this.setCommonSprite(this.heap, row.icon, 'Pay', 'vipPay/');
    this.amount.text = `${row.first_charge_item_count}仙玉`;
    this.bonus.value = isFirst ? { text: '首充双倍', look: 'red' } : { text: '加赠一成', look: 'gold' };
    this.buy.node.get(Face)!.value = `￥${price}`;
    // Replaced with each product, so a card that is filled again pays for what it now shows.
    this.buy.onTap = () => vipPay().onPushPay(id);
  }
}
