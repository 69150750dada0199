/*
 * Declares administration messages for logging in, giving items, banning, gagging, editing data
 * and sending mail. Nearly all of them extend AbstractData directly, so a command and its Result
 * class are linked by name alone and the type checker does not pair them. The one exception uses
 * request<Reply>(). As the last step the module hands its own namespace to register with the ADMIN
 * prefix, which requires the classes to be defined by then.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { BOOLEAN, BYTE, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './admin';

export class AdminLoginPro extends AbstractData.of({ name: STRING, password: STRING }) {}
/**
 * Reports the outcome as a byte code with a text, not as the success flag that most other results
 * here carry.
 */
export class AdminLoginResultPro extends AbstractData.of({ loginCode: BYTE, msg: STRING, userName: STRING }) {}
export class AdminGivenItemsPro extends AbstractData.of({
  playerIds: INTS,
  itemIds: INTS,
  counts: INTS,
  dayOrcount: INTS,
  remark: STRING,
  strengthen: INTS,
  orderNum: STRINGS,
  itemLevel: INTS,
}) {}
/**
 * Repeats the lists of AdminGivenItemsPro except remark and itemLevel, which do not come back, and
 * adds length as a single integer.
 */
export class AdminGivenItemsResultPro extends AbstractData.of({
  length: INT,
  playerIds: INTS,
  itemIds: INTS,
  counts: INTS,
  dayOrcount: INTS,
  strengthen: INTS,
  orderNum: STRINGS,
}) {}
export class AdminBannedPro extends AbstractData.of({ playerId: INT, status: INT, startTime: INT, endTime: INT }) {}
export class AdminBannedResultPro extends AbstractData.of({ success: BOOLEAN }) {}
/**
 * Unlike AdminBannedPro it has no startTime, only an end.
 */
export class AdminGagPro extends AbstractData.of({ playerId: INT, status: INT, endTime: INT }) {}
export class AdminGagResultPro extends AbstractData.of({ success: BOOLEAN }) {}
/**
 * keys, values and types are three lists matched by position. Values are strings whatever they
 * stand for, with an integer from types beside them.
 */
export class AdminUpdatePro extends AbstractData.of({ updateType: INT, id: INT, keys: STRINGS, values: STRINGS, types: INTS, playerId: INT }) {}
export class AdminUpdateResultPro extends AbstractData.of({ success: BOOLEAN, tipMessage: STRING }) {}
export class AdminDeletePro extends AbstractData.of({ deleteType: INT, id: INT, playerId: INT }) {}
export class AdminDeleteResultPro extends AbstractData.of({ success: BOOLEAN }) {}
/**
 * playerId is a list despite its singular name, while channels is one single string despite its
 * plural one.
 */
export class AdminSendMailPro extends AbstractData.of({ mailType: INT, playerId: INTS, title: STRING, content: STRING, sendName: STRING, channels: STRING }) {}
export class AdminSendMailResultPro extends AbstractData.of({ success: BOOLEAN }) {}
/**
 * All four fields are strings, maxPlayer and num included, so a number has to be turned into text
 * first.
 */
export class AdminVersionPro extends AbstractData.of({ num: STRING, mark: STRING, sort: STRING, maxPlayer: STRING }) {}
export class AdminVersionResultPro extends AbstractData.of({ success: BOOLEAN }) {}
export class AdminAddByJsonPro extends AbstractData.of({ addType: INT, content: STRING }) {}
export class AdminAddByJsonResultPro extends AbstractData.of({ success: BOOLEAN }) {}
export class AdminUpdateByJsonPro extends AbstractData.of({ updateType: INT, content: STRING }) {}
export class AdminUpdateByJsonResultPro extends AbstractData.of({ success: BOOLEAN }) {}
/**
 * Named Result, yet it is the sending side: its answer is AdminUpdateAccountResultOkPro, and this
 * is the only pair here that the type checker connects.
 */
export class AdminUpdateAccountResultPro extends request<AdminUpdateAccountResultOkPro>().of({ updateType: INT, playerId: INT, values: STRINGS }) {}
export class AdminUpdateAccountResultOkPro extends AbstractData.of({ content: STRING }) {}

// The server knows no ids for these: they never travel.
export class AdminAddPro extends AbstractData.of({ addType: INT, keys: STRINGS, values: STRINGS, types: INTS }) {}
export class AdminAddResultPro extends AbstractData.of({ success: BOOLEAN, tipMessage: STRING }) {}
export class AdminGetDataPro extends AbstractData.of({ selectType: INT, key: STRING, pageIndex: INT, pageCount: INT }) {}
/**
 * Echoes the four query fields, which lets a page be matched to its query, and adds dataCount and
 * content. AdminGetDataByIdResultPro has no such echo.
 */
export class AdminGetDataResultPro extends AbstractData.of({ selectType: INT, key: STRING, pageIndex: INT, pageCount: INT, dataCount: INT, content: STRING }) {}
export class AdminGetDataByIdPro extends AbstractData.of({ selectType: INT, id: INT, playerId: INT }) {}
export class AdminGetDataByIdResultPro extends AbstractData.of({ content: STRING }) {}
export class AdminGetSystemInfoPro extends AbstractData {}
export class AdminGetSystemInfoResultPro extends AbstractData.of({ content: STRING }) {}

register('ADMIN', messages);
