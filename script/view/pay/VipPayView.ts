/*
 * Shows the products the server has on sale as cells of one list. An answer to the product request
 * goes to `show`, which has `productsOf` join it with the local recharge rows and then hands the
 * joined products to the cells. The player's VIP level is read when that answer arrives, not when
 * it is asked for.
 */
import { List, ref } from '@engine';
import { ConfigHelper } from '../../config/ConfigHelper';
import { ConfigManager } from '../../config/ConfigManager';
import { vipPay } from '../../data/pay/VipPayModel';
import { Tunable } from '../../names/enums';
import { receive } from '../../network/talk';
import { type PurchaseGetProductListOkPro, PurchasePayReceiveOkPro } from '../../proto/purchase';
import { ResKeeper } from '../../res/ResKeeper';
import { TipsMgr } from '../../screens/TipsMgr';
import { PayItem, type Product } from './PayItem';

const JADE = 1;

/** Jade in its sizes. */
export class VipPayView extends ResKeeper {
  private products = ref(List);

  onLoad() {
    receive(PurchasePayReceiveOkPro, () => TipsMgr.showTips('充值成功'), this);
  }
  /** the level comes first, as it decides what is shown */
  ask() {
    vipPay().GetVipList();
    vipPay().getProductList()?.answered(this.show, this);
  }

  private show(list: PurchaseGetProductListOkPro) {
    const products = productsOf(list, vipPay().level);
    this.products.onCell = (cell, i) => (cell.get(PayItem)!.data = products[i]!);
    this.products.count = products.length;
  }
}

/** The server lists what it sells in the order of the rows that this VIP level sees. */
function productsOf(list: PurchaseGetProductListOkPro, vipLevel: number): Product[] {
  // Gates are looked up by row id, counted from 1. With gates `0|0|3`, the row with id 3 passes
  // from level 3 on. A row without a gate gets Infinity and stays out.
  const gates = ConfigHelper.getDispersionConfig(Tunable.JadeSizes)!.value2.split('|');
  // Rows and server arrays are joined by position alone, after the filter. A change to the filter
  // or the row order would put ids and prices on the wrong rows.
  return ConfigManager.getConfig('RechargeConfig')!
    .filter(({ id, type }) => type === JADE && Number(gates[id - 1] ?? Infinity) <= vipLevel)
    .slice(0, list.productId.length)
    .map((row, i) => ({
      row,
      id: list.productId[i]!,
      price: list.productPrice[i]!,
      isFirst: list.isFirst[i]!,
    }));
}
