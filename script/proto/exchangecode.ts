/*
 * Declares the request that sends an exchange code as the text message, together with its reply,
 * and registers both under EXCHANGECODE.
 */
import { AbstractData, request } from './Base/AbstractData';
import { register } from './Base/ProtocolMap';
import { STRING } from './Base/fields';
import * as messages from './exchangecode';

export class ExchangecodeSendExchangeCodePro extends request<ExchangecodeSendExchangeCodeOkPro>().of({ message: STRING }) {}
export class ExchangecodeSendExchangeCodeOkPro extends AbstractData.of({ code: STRING }) {}

register('EXCHANGECODE', messages);
