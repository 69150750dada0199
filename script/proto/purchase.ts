import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEANS, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './purchase';

export class PurchaseGetProductListPro extends question<PurchaseGetProductListOkPro>().of({ channelId: INT, cardType: INT }) {}
/** isFirst: never bought yet, so it counts double */
export class PurchaseGetProductListOkPro extends AbstractData.of({ productId: INTS, productType: INTS, productPrice: INTS, commodityId: STRINGS, isFirst: BOOLEANS }) {}
/** asks for an order; chargePointId is the row of RechargeConfig */
export class PurchaseGetOrderNumPro extends request<PurchaseGetOrderNumOkPro>().of({ chargePointId: INT, channel: INT, sdkType: INT, ticketItem: STRING }) {}
/** price: what is still to be paid after the player's pay tokens */
export class PurchaseGetOrderNumOkPro extends AbstractData.of({ rechargeId: INT, orderNum: STRING, price: INT }) {}
export class PurchasePaySuccessPro extends request<PurchasePaySuccessOkPro>().of({ orderNum: BYTES }) {}
export class PurchasePaySuccessOkPro extends AbstractData.of({ tips: STRING }) {}
/** what was paid for is delivered */
export class PurchasePushPaySuccessOkPro extends ItemData.of({ id: INT }) {}
/** the delivery has arrived */
export class PurchasePayReceivePro extends request<PurchasePayReceiveOkPro>() {}
export class PurchasePayReceiveOkPro extends AbstractData {}

register('PURCHASE', messages);
