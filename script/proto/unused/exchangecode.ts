/*
 * Sends a text in message and gets one back in code, both classes being registered under
 * EXCHANGECODE after their declaration.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { STRING } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './exchangecode';

export class ExchangecodeSendExchangeCodePro extends request<ExchangecodeSendExchangeCodeOkPro>().of({ message: STRING }) {}
export class ExchangecodeSendExchangeCodeOkPro extends AbstractData.of({ code: STRING }) {}

register('EXCHANGECODE', messages);
