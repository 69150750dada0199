import { UIID } from '../../names/UIID';
import { send } from '../../network/talk';
import { PurchasePaySuccessPro } from '../../proto/purchase';
import { uiManager } from '../../screens/UIManager';
import type { OrderInfoSDK } from './LoginSource';

/**
 * Stands in for a platform that takes money, where the game's own server gives its goods away: the player is told so,
 * and confirms the order to the server himself.
 */
export function confirmOrder({ productName, productPrice, cpOrderId }: OrderInfoSDK) {
  const paid = () =>
    void send(PurchasePaySuccessPro, { orderNum: Array.from(cpOrderId, letter => letter.charCodeAt(0)) });
  uiManager.open(UIID.UITipsBase, {
    text: `<b>${productName}</b>，标价${productPrice}元。<br>本服<color=#b3200f>不收取任何费用</c>，确认后立即送达。`,
    btnTextL: '确认购买',
    btnTextR: '取消',
    funcL: paid,
  });
}
