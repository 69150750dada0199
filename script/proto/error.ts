import { AbstractData } from './Base/AbstractData';
import { INT, STRING } from './Base/fields';
import { register } from './Base/ProtocolMap';
import * as messages from './error';

/** the server refuses a request; the player is told the cause */
export class ErrorProtocolErrorPro extends AbstractData.of({ code: INT, cause: STRING, errorType: INT, errorSubType: INT, submitErrorType: INT, errorItemId: INT }) {}

register('ERROR', messages);
