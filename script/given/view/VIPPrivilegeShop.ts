import { vipPay } from '../../data/pay/VipPayModel';
import { ResKeeper } from '../../res/ResKeeper';

/** A fourth page of the cashier, which has nothing to show. */
export class VIPPrivilegeShop extends ResKeeper {
  setInfo() {
    vipPay().GetVipList();
  }
}
