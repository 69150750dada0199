/*
 * Checks the two waits in the payment flow: a second order is held back until the first is
 * answered, and a receipt that can't go out yet is sent later. The fake server records what the
 * client sends and speaks its answers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FakeServer } from '../../network/FakeServer';
import {
  PurchaseGetOrderNumOkPro,
  PurchasePayReceiveOkPro,
  PurchasePushPaySuccessOkPro,
} from '../../proto/purchase';
import { TipsMgr } from '../../screens/TipsMgr';
import { vipPay } from './VipPayModel';

const toast = vi.spyOn(TipsMgr, 'showTips').mockReturnValue();
let server: FakeServer;
beforeEach(() => {
  server = new FakeServer();
  vipPay();
});
const heard = () => server.heard.map(({ constructor: { name } }) => name);

test('another product waits until the order of the first has come', () => {
  vipPay().onPushPay(1);
  // Refused with a toast and not queued, so the player has to ask again, as happens below after
  // the answer.
  vipPay().onPushPay(2);
  expect(server.heard).toMatchObject([{ chargePointId: 1 }]);
  expect(toast).toHaveBeenCalledWith('正在充值中...');
  server.say(PurchaseGetOrderNumOkPro, { rechargeId: 1 });
  vipPay().onPushPay(2);
  expect(server.heard).toMatchObject([{ chargePointId: 1 }, { chargePointId: 2 }]);
});

test('each delivery has a receipt, also when two come at once', () => {
  server.say(PurchasePushPaySuccessOkPro, { id: 1 });
  // The first receipt is still unanswered, so this delivery is only counted.
  server.say(PurchasePushPaySuccessOkPro, { id: 2 });
  expect(heard()).toEqual(['PurchasePayReceivePro']);
  server.say(PurchasePayReceiveOkPro);
  // The first answer released the counted receipt; this one finds none left and sends nothing.
  server.say(PurchasePayReceiveOkPro);
  expect(heard()).toEqual(['PurchasePayReceivePro', 'PurchasePayReceivePro']);
});
