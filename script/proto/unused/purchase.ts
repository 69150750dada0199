/*
 * Declares the purchase messages as classes: the table given to `of` sets a message's fields, and
 * a request names the class of its answer as a type argument. The module imports its own namespace
 * and hands it to `register`.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { BOOLEAN, INT, STRING } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './purchase';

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
export class PurchaseGetConsumeCodeJsonPro extends request<PurchaseGetConsumeCodeJsonOkPro>().of({ channelId: INT, cardType: INT }) {}
export class PurchaseGetConsumeCodeJsonOkPro extends AbstractData.of({ consumeCodeJson: STRING }) {}

// The server knows no ids for these: they never travel.
export class PurchasePushPackTabOkPro extends AbstractData {}

// Has to stay last: the namespace is this module itself, and reading a class from it before its
// declaration has run would throw.
register('PURCHASE', messages);
