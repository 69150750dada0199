import { AbstractData, ItemData, question, request } from './Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTES, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './purchase';

export class PurchaseGetProductListPro extends question<PurchaseGetProductListOkPro>().of({ channelId: INT, cardType: INT }) {}
/** isFirst: never bought yet, so it counts double */
export class PurchaseGetProductListOkPro extends AbstractData.of({ productId: INTS, productType: INTS, productPrice: INTS, commodityId: STRINGS, isFirst: BOOLEANS }) {}
export class PurchaseCheckProductInfoPro extends request<PurchaseCheckProductInfoOkPro>().of({ orderNum: STRING, channelId: INT, playerId: INT, key: STRING, productId: INT }) {}
export class PurchaseCheckProductInfoOkPro extends AbstractData.of({
  isSuccess: BOOLEAN,
  message: STRING,
  orderNum: STRING,
  diamond: INT,
  number: INT,
  price: INT,
  productId: INT,
}) {}
/** asks for an order; chargePointId is the row of RechargeConfig */
export class PurchaseGetOrderNumPro extends request<PurchaseGetOrderNumOkPro>().of({ chargePointId: INT, channel: INT, sdkType: INT, ticketItem: STRING }) {}
/** price: what is still to be paid after the player's pay tokens */
export class PurchaseGetOrderNumOkPro extends AbstractData.of({ rechargeId: INT, orderNum: STRING, price: INT }) {}
export class PurchasePaySuccessPro extends request<PurchasePaySuccessOkPro>().of({ orderNum: BYTES }) {}
export class PurchasePaySuccessOkPro extends AbstractData.of({ tips: STRING }) {}
export class PurchaseGetConsumeCodeJsonPro extends request<PurchaseGetConsumeCodeJsonOkPro>().of({ channelId: INT, cardType: INT }) {}
export class PurchaseGetConsumeCodeJsonOkPro extends AbstractData.of({ consumeCodeJson: STRING }) {}
/** what was paid for is delivered */
export class PurchasePushPaySuccessOkPro extends ItemData.of({ id: INT }) {}
/** the delivery has arrived */
export class PurchasePayReceivePro extends request<PurchasePayReceiveOkPro>() {}
export class PurchasePayReceiveOkPro extends AbstractData {}

// The server knows no ids for these: they never travel.
export class PurchasePushPackTabOkPro extends AbstractData {}

register('PURCHASE', messages);
