import { AbstractData } from './Base/AbstractData';
import { INT } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './system';

/** the sign of life, in both directions */
export class SystemShakeHandsPro extends AbstractData.of({ code: INT }) {}
/** the server closes for maintenance */
export class SystemServerClosePro extends AbstractData.of({ time: INT }) {}

register('SYSTEM', messages);
