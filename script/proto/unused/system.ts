/*
 * Declares the messages of the SYSTEM group, from empty ones to the bytes of a resource. The three
 * whose names begin with Get are questions; sending a file's content, sending a cheat and asking
 * for help are requests. The rest have no answer class tied to them.
 */
import { AbstractData, ItemData, question, request } from '../Base/AbstractData';
import { BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './system';

export class SystemNOPPro extends AbstractData {}
export class SystemTestUnitPro extends AbstractData.of({ code: INT }) {}
export class SystemGetLocalPushPro extends question<SystemGetLocalPushOkPro>().of({ serverDate: STRING }) {}
/**
 * Four lists and one single date. The date has the name and type of the question's own field, so
 * it can be handed back as it came.
 */
export class SystemGetLocalPushOkPro extends AbstractData.of({ pushSerial: INTS, pushBody: STRINGS, pushType: STRINGS, pushTime: STRINGS, serverDate: STRING }) {}
export class SystemGetResourcePro extends question<SystemGetResourceOkPro>().of({ resourceName: STRING, lastUpdateTime: STRING, language: STRING }) {}
/**
 * The content is declared as bytes, not as a string, so it needs decoding before it can be parsed
 * as JSON.
 */
export class SystemGetResourceOkPro extends AbstractData.of({ resourceName: STRING, lastUpdateTime: STRING, jsonData: BYTES }) {}
export class SystemShowMessageOkPro extends AbstractData.of({ message: STRING }) {}
export class SystemLocalFileContentPro extends request<SystemLocalFileContentOkPro>().of({ fileName: STRING, content: STRING }) {}
export class SystemLocalFileContentOkPro extends AbstractData.of({ fileName: STRING }) {}
export class SystemGetLoadingItemListPro extends question<SystemGetLoadingItemListOkPro>() {}
/**
 * Adds no fields: what it carries is what ItemData declares.
 */
export class SystemGetLoadingItemListOkPro extends ItemData {}
export class SystemSendCheatPro extends request<SystemSendCheatOkPro>().of({ message: STRING }) {}
export class SystemSendCheatOkPro extends AbstractData.of({ message: STRING }) {}

// The server knows no ids for these: they never travel.
export class SystemBattleShakeHandsPro extends AbstractData.of({ code: INT }) {}
export class SystemHelpPro extends request<SystemHelpOkPro>() {}
/**
 * Each field is a list, the flags too, so one answer has room for several commands.
 */
export class SystemHelpOkPro extends AbstractData.of({
  cheatGroup: INTS,
  cheatGroupName: STRINGS,
  key: STRINGS,
  cmdFormat: STRINGS,
  remark: STRINGS,
  formatType: BYTES,
  tipMessage: STRINGS,
  table: STRINGS,
  tableScript: STRINGS,
  addAll: BOOLEANS,
}) {}
export class SystemRedPointPushPro extends AbstractData.of({ redPointId: BYTE }) {}
export class SystemSendMaintenancePro extends AbstractData.of({ time: INT }) {}
export class SystemTopHandsPro extends AbstractData {}

register('SYSTEM', messages);
