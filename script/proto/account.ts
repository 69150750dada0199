import * as messages from './account';
import { AbstractData, note, question, request } from './Base/AbstractData';
import { BOOLEAN, INT, INTS, STRING, STRINGS } from './Base/fields';
import { register } from './Base/ProtocolMap';
import { ProtocolPro } from './Base/ProtocolPro';

/** choiceAreaId joins area code and service id with "_" */
export class AccountLoginPro extends note<AccountLoginOkPro>().of({
  uuid: STRING,
  version: STRING,
  model: STRING,
  token: STRING,
  channel: INT,
  idfa: STRING,
  choiceAreaId: STRING,
  language: STRING,
  clientVersion: STRING,
}) {}
/** the account's roles; both lists are empty for a new account */
export class AccountLoginOkPro extends AbstractData.of({ playerIds: INTS, playerNames: STRINGS }) {}
/** roleId is the figure */
export class AccountCreateRoleActorPro extends request<AccountCreateRoleActorOkPro>().of({ playerName: STRING, groupName: STRING, roleId: INT, device: STRING, area: STRING }) {}
/** the new role, alone in both lists */
export class AccountCreateRoleActorOkPro extends AbstractData.of({ playerId: INTS, playerName: STRINGS }) {}
export class AccountRoleActorLoginPro extends note<AccountRoleActorLoginOkPro>().of({ playerId: INT, isNewScene: BOOLEAN }) {}
/** The player's record. Its instance is the live record: pushes and replies write into it. */
export class AccountRoleActorLoginOkPro extends AbstractData.of({
  playerId: INT,
  playerName: STRING,
  groupName: STRING,
  /** today's reward of the sect level: 0 open, 1 taken */
  status: INT,
  combat: STRING,
  roleId: INT,
  /** level of the sect */
  playerLevel: INT,
  playerExp: STRING,
  playerSex: INT,
  headId: INT,
  headFrameId: INT,
  titleId: INT,
  chatFrameId: INT,
  playerIsVip: BOOLEAN,
  playerVipLevel: INT,
  /** 0 or less: in no union */
  consortiaId: INT,
  moneyId: INT,
  moneyGold: STRING,
  /** the other currencies and their amounts */
  coinItemId: INTS,
  coinItemNum: STRINGS,
  /** the bag: own id of each entry, its goods, its count, its state as JSON */
  playerItemIds: INTS,
  itemIds: INTS,
  itemNums: INTS,
  extraJsons: STRINGS,
  /** the main task, or 0 */
  taskId: INT,
  taskStatus: INT,
  nowNum: STRING,
  needNum: STRING,
  blackList: INTS,
  /** options that are switched on, see Checkbox */
  states: INTS,
  /** how far the campaign has come */
  pointId: INT,
  mimeIncome: INT,
  childrenIncome: INT,
  gmLevel: INT,
  privileges: INTS,
}) {}
/** 1 and 2 a person's name of that sex, 0 a sect's name */
export class AccountGetRandomNamePro extends question<AccountGetRandomNameOkPro>().of({ sex: INT }) {}
export class AccountGetRandomNameOkPro extends AbstractData.of({ name: STRING }) {}
/** the role has logged in elsewhere: the session ends */
export class AccountRoleActorRepeatPro extends AbstractData.of({ message: STRING }) {}
export class AccountGetAllRedPointsPro extends note<AccountGetAllRedPointsOkPro>() {}
export class AccountGetAllRedPointsOkPro extends AbstractData.of({ redPointsId: INTS }) {}
/** travels under the number of the system service */
export class AccountRedPointPushPro extends AbstractData.of({ redPointId: INT }) {
  static override main = ProtocolPro.MAIN_SYSTEM;
}

register('ACCOUNT', messages);
