// What a player with payments buys: a card for the month, the first top-up, and a good sum of jade each week.
import { ActivitiesReceiveFirstRechargePro, ActivitiesReceiveMonthlyCardPro } from '@script/proto/activities';
import {
  PurchaseGetOrderNumOkPro,
  PurchaseGetOrderNumPro,
  PurchasePaySuccessPro,
} from '@script/proto/purchase';
import { TradeBuySingleItemPro } from '@script/proto/trade';
import type { Hand } from './hand';

const CARD = 20,
  FIRST = [51, 52, 53],
  /** 198 yuan */
  JADE = 5,
  HIGH_RECRUITS = 70002;

/**
 * An order must come first, as the payment has to carry its number, sent as character codes: "A7"
 * becomes [65, 55]. If the order is refused, `hears` gives undefined and nothing is paid.
 */
function buy(hand: Hand, chargePointId: number) {
  const order = hand.hears(
    PurchaseGetOrderNumPro,
    { chargePointId, ticketItem: '' },
    PurchaseGetOrderNumOkPro,
  );
  if (order)
    hand.does(PurchasePaySuccessPro, { orderNum: [...order.orderNum].map(sign => sign.charCodeAt(0)) });
}
export function pay(hand: Hand, day: number) {
  // True on days 1, 31 and 61; the weekly purchase below falls on 1, 8, 15 and so on.
  if (day % 30 === 1) buy(hand, CARD);
  if (day === 1) for (const product of FIRST) buy(hand, product);
  if (day % 7 === 1) buy(hand, JADE);
  for (const rechargeId of FIRST)
    for (const turn of [1, 2, 3]) hand.does(ActivitiesReceiveFirstRechargePro, { rechargeId, day: turn });
  for (const receiveType of [1, 2]) hand.does(ActivitiesReceiveMonthlyCardPro, { receiveType });
  // Five purchases of 10 at most, so 50 in a call, fewer if one is refused.
  hand.repeats(TradeBuySingleItemPro, { itemId: HIGH_RECRUITS, itemNum: 10 }, 5);
}
