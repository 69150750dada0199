/*
 * Declares the messages for error codes and log files. ErrorcodeGetListPro alone names a reply
 * type; the others extend AbstractData directly, so pairing them is up to the code that handles
 * them.
 */
import { AbstractData, question } from '../Base/AbstractData';
import { INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './error';

// The server knows no ids for these: they never travel.
export class ErrorcodeCheckListPro extends AbstractData {}
export class ErrorcodeCheckOkPro extends AbstractData.of({ checkVersion: INT }) {}
export class ErrorcodeGetListPro extends question<ErrorcodeGetListOkPro>() {}
export class ErrorcodeGetListOkPro extends AbstractData.of({ errorCode: INTS, errorContent: STRINGS }) {}
export class ErrorcodeSendFindTypePro extends AbstractData.of({ shopItemId: INT, billId: INT }) {}
export class ErrorcodeServerCookErrorOkPro extends AbstractData.of({ errorCode: INT, errorMainCode: INT, errorContent: STRING }) {}
export class ErrorlogGetLogListPro extends AbstractData {}
export class ErrorlogGetLogPro extends AbstractData.of({ logfilename: STRING }) {}
export class ErrorlogSendLogListPro extends AbstractData.of({ loglist: STRINGS }) {}
/**
 * Repeats logfilename, which lets a receiver match the lines to an ErrorlogGetLogPro even though
 * no reply type links the two.
 */
export class ErrorlogSendLogPro extends AbstractData.of({ logfilename: STRING, logs: STRINGS }) {}

register('ERROR', messages);
