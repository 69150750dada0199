/*
 * Declares the messages for legacy login, logout and status change. The login and status requests
 * name their replies; failure and logout are plain AbstractData classes without a reply type.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { BOOLEAN, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './login';

export class LoginLegacyLoginPro extends request<LoginLegacyLoginOkPro>().of({
  uuid: STRING,
  accountName: STRING,
  accountPwd: STRING,
  idfa: STRING,
  version: STRING,
  model: STRING,
  token: STRING,
  ip: STRING,
  channel: INT,
  areaId: STRING,
}) {}
export class LoginLegacyLoginOkPro extends AbstractData.of({
  accountId: INT,
  gameAccountId: INT,
  accountName: STRING,
  accountPwd: STRING,
  tokenAmount: INT,
  channel: INT,
  serviceIds: INTS,
  playerNames: STRINGS,
  isNewAccount: BOOLEAN,
  clientModel: STRING,
}) {}
/**
 * Failure is a class of its own, not a variant of LoginLegacyLoginOkPro, so code that handles the
 * success reply must handle this one separately. Its keys are username and password, not
 * accountName and accountPwd.
 */
export class LoginLegacyLoginFailPro extends AbstractData.of({ username: STRING, password: STRING, loginType: INT }) {}
export class LoginLegacyLogoutPro extends AbstractData.of({ name: STRING, key: STRING }) {}
export class LoginPlayerLogoutPro extends AbstractData.of({ accountId: INT, level: INT, key: STRING }) {}
export class LoginChangeStatusPro extends request<LoginChangeStatusOkPro>().of({ udid: STRING, status: INT }) {}
export class LoginChangeStatusOkPro extends AbstractData.of({ accountName: STRING }) {}

register('LOGIN', messages);
