/*
 * Declares the messages of the SERVER group: logins, the state of lines and dispatchers,
 * broadcasts, and data of clients and accounts. Three of them name the class of an answer, two as
 * requests and one as a question; the others are plain data that go without one. The closing call
 * registers the module's exports under the group's name.
 */
import { AbstractData, question, request } from '../Base/AbstractData';
import { BOOLEAN, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './server';

/**
 * The answer's class may be named before it is declared, since types are gone at run time. It is
 * the Ok class alone: nothing but its name links the failed one to this request.
 */
export class ServerServerLoginPro extends request<ServerServerLoginOkPro>().of({ id: STRING, password: STRING }) {}
/**
 * The id is a number here, while the request has a string under the same name, so one can't stand
 * in for the other.
 */
export class ServerServerLoginOkPro extends AbstractData.of({ id: INT }) {}
export class ServerServerLoginFailedPro extends AbstractData.of({ reson: STRING }) {}
export class ServerSyncServerInfoPro extends AbstractData.of({ syncType: BYTE, serverId: STRING, lineId: INT, lineIp: STRING, linePort: INT, isMaintain: BOOLEAN }) {}
export class ServerSyncServerCountPro extends AbstractData.of({ serverId: STRING, lineId: INT, count: INT }) {}
export class ServerSyncIpdIdPro extends AbstractData.of({ dispatchId: INT, ipdId: INT }) {}
/**
 * The three broadcasts differ in what goes beside the data: a list of session numbers here, a
 * channel's name in the next, nothing in the last.
 */
export class ServerLimitBroadCastPro extends AbstractData.of({ sessionIds: INTS, data: BYTES }) {}
export class ServerBroadCastPro extends AbstractData.of({ channel: STRING, data: BYTES }) {}
export class ServerForceBroadCastPro extends AbstractData.of({ data: BYTES }) {}
export class ServerKickPro extends AbstractData.of({ session: INT }) {}
/**
 * Without fields there is no need for `of`: that the message comes is all it says.
 */
export class ServerShutDownPro extends AbstractData {}
export class ServerSetClientInfoPro extends AbstractData.of({
  ipdId: INT,
  uuid: STRING,
  serviceId: STRING,
  clientModel: STRING,
  systemName: STRING,
  systemVersion: STRING,
  playerName: STRING,
}) {}
export class ServerSetPlayerNamePro extends AbstractData.of({ uuid: STRING, serviceId: STRING, playerName: STRING }) {}
/**
 * The values are strings whatever updateType says, so numbers have to be turned into text first.
 */
export class ServerUpdateAccountInfoPro extends request<ServerUpdateAccountInfoOkPro>().of({ updateType: INT, gameAccountId: INT, playerId: INT, values: STRINGS }) {}
export class ServerUpdateAccountInfoOkPro extends AbstractData.of({ content: STRING }) {}
export class ServerSessionClosedPro extends AbstractData.of({ session: INT }) {}
export class ServerDispatchLoginPro extends AbstractData.of({ id: STRING, password: STRING, maxPlayer: INT, areaId: STRING }) {}
export class ServerNotifyMaxPlayerPro extends AbstractData.of({ currentCount: INT, maxCount: INT, currentTime: STRING }) {}
export class ServerNotifyMaintancePro extends AbstractData.of({ maintance: BOOLEAN }) {}
export class ServerSendAddressPro extends AbstractData.of({ id: INT, serverArea: STRING, address: STRING, machineCode: INT }) {}
export class ServerSyncLoadPro extends AbstractData.of({ currOnline: INT, maxOnline: INT, maintance: BOOLEAN }) {}
export class ServerSetClientIPAddressPro extends AbstractData.of({ id: INT, ip: STRING }) {}
export class ServerResendUpdateVersPro extends AbstractData.of({ id: STRING, areaId: STRING }) {}
/**
 * machineCode is a string here but a number in ServerSendAddressPro: convert it when passing it
 * from one to the other.
 */
export class ServerUpdateVersPro extends AbstractData.of({
  area: STRING,
  machineCode: STRING,
  machineName: STRING,
  version: STRING,
  mark: INT,
  sort: INT,
  maxPlayer: INT,
  serverType: INT,
  lineId: INT,
  httpPort: INT,
  busy: INT,
  recommond: INT,
  httpIp: STRING,
}) {}
export class ServerSendTokenPro extends AbstractData.of({
  uuid: STRING,
  accountId: INT,
  gameAccountId: INT,
  accountName: STRING,
  accountPwd: STRING,
  tokenAmount: INT,
  channel: INT,
  isNewAccount: BOOLEAN,
  clientModel: STRING,
  token: STRING,
  createTime: STRING,
  ipdId: INT,
  ios: BYTE,
}) {}
export class ServerGetAccountInfoPro extends question<ServerGetAccountInfoOkPro>().of({ uuid: STRING, areaId: STRING }) {}
/**
 * These four fields have the same names and types in ServerSendTokenPro; keep them alike if data
 * goes from one to the other.
 */
export class ServerGetAccountInfoOkPro extends AbstractData.of({ accountId: INT, gameAccountId: INT, accountName: STRING, accountPwd: STRING }) {}

register('SERVER', messages);
