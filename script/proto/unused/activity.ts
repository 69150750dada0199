/*
 * Declares two exchanges, one that fetches gift ids with their limits and one that receives a gift
 * by id, then registers them once both pairs of classes are initialised.
 */
import { ItemData, question, request } from '../Base/AbstractData';
import { INT, INTS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './activity';

export class ActivityGetActivityEmployeePro extends question<ActivityGetActivityEmployeeOkPro>() {}
export class ActivityGetActivityEmployeeOkPro extends ItemData.of({ giftIds: INTS, limitNums: INTS }) {}
export class ActivityReceiveActivityEmployeePro extends request<ActivityReceiveActivityEmployeeOkPro>().of({ giftId: INT }) {}
export class ActivityReceiveActivityEmployeeOkPro extends ItemData {}

register('ACTIVITY', messages);
