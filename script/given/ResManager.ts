/*
 * Hands a fixed list of prefab paths to resLoader in one call, on a shared instance, without
 * waiting for the result.
 */
import { resLoader } from './resLoader';

const SOON = [
  'prefab/activity/RedEnvelopeView',
  'prefab/activity/OneYuanRush',
  'prefab/employeeLottery/EmployeeLotteryView',
  'prefab/vipPay/PayPrivilegeView',
  'prefab/lordMansion/lordMansionMainView',
];

/** Loads screens ahead that players open soon. */
export class ResManager {
  static readonly Instance = new ResManager();

  loadRes() {
    console.log('开始预加载资源');
    resLoader.load(SOON);
  }
}
