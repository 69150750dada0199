/*
 * Declares the account messages as classes, built from a map of field names to type descriptors,
 * or straight from a base class where there are no fields. Where a message has a typed answer,
 * request<Reply>() names it as a type argument; that argument is erased at compile time, so a
 * reply class may stand below the message that names it. The module also imports itself as
 * messages, and the closing register call hands over that namespace with the ACCOUNT prefix. The
 * call has to stay last, because the classes must be initialised before the namespace is read.
 */
import { AbstractData, request } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTE, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './account';

export class AccountLoginAgainPro extends AbstractData.of({
  version: STRING,
  model: STRING,
  token: STRING,
  playerId: INT,
  channel: INT,
  uuid: STRING,
  idfa: STRING,
  chioceAreaId: STRING,
  language: STRING,
}) {}
/**
 * The reply type is given in a separate call before of(), so the field types can still be inferred
 * from the map; TypeScript does not infer the remaining type arguments of a call once one is
 * written out.
 */
export class AccountSetTokenPro extends request<AccountSetTokenOkPro>().of({ token: STRING }) {}
export class AccountSetTokenOkPro extends AbstractData {}
/**
 * Ids and counts are two separate lists, and nothing in the declaration ties their lengths
 * together.
 */
export class AccountGiveItemGmPro extends request<AccountGiveItemGmOkPro>().of({ itemId: INTS, itemNum: INTS }) {}
export class AccountGiveItemGmOkPro extends AbstractData.of({ itemId: INTS, itemNum: INTS }) {}
export class AccountPushLoginDoneOkPro extends AbstractData {}

// The server knows no ids for these: they never travel.
export class AccountFinishTeachPro extends AbstractData {}
export class AccountFromBackGroundPro extends AbstractData.of({ date: STRING }) {}
export class AccountToBackGroundPro extends AbstractData.of({ date: STRING }) {}
/**
 * With no fields to declare, the class extends the result of request<Reply>() directly and skips
 * of().
 */
export class AccountGetAllStatusPro extends request<AccountGetAllStatusOkPro>() {}
/**
 * One flat snapshot. Related values are spread over lists with a shared prefix, such as buildingId
 * and buildingLevel, so a record can only be put together by index. Times are not uniform:
 * buildingStartTime is a list of integers but formationStartTime a list of strings, and
 * cityProtectTime is a string while vipExpireTime is an integer.
 */
export class AccountGetAllStatusOkPro extends AbstractData.of({
  newFriend: BOOLEAN,
  newInvite: BOOLEAN,
  isNewSkill: BOOLEANS,
  isShowFirstCharge: BOOLEAN,
  vipReceiveStatus: INT,
  isSignAward: BOOLEAN,
  buffType: INTS,
  buffValue: INTS,
  buffTimeOut: INTS,
  buildingId: INTS,
  buildingLevel: INTS,
  buildingUnlockState: BYTES,
  buildingFinishTime: INTS,
  buildingStartTime: INTS,
  buildingEndTime: INTS,
  buildingPushAssist: BOOLEANS,
  buildingQueueIndex: BYTES,
  buildingMaxModuleId: INT,
  buildingUnlocked: BOOLEANS,
  buildingFactoryUnlocked: BOOLEAN,
  outputIndex: INTS,
  outputItemId: INTS,
  outputItemNum: INTS,
  outputFinishTime: INTS,
  outputStartTime: INTS,
  outputEndTime: INTS,
  guideRecord: INTS,
  useDonateTimes: INT,
  newPersonChat: BOOLEAN,
  trainPlayerShipId: INTS,
  trainType: BYTES,
  trainStartTime: INTS,
  checkBattleReport: BOOLEAN,
  techId: INTS,
  techLevel: INTS,
  techFinishTime: INTS,
  techStartTime: INTS,
  techEndTime: INTS,
  techPushAssist: BOOLEANS,
  techIndex: INTS,
  recruitNum: INTS,
  recruitTime: INTS,
  lotteryFinishTime: INT,
  lotteryTodayNum: INT,
  lotteryLifeNum: INT,
  factorySpaceId: INTS,
  factoryBuildingId: INTS,
  factoryBuildingLevel: INTS,
  factoryBuildingFinishTime: INTS,
  factoryBuildingStartTime: INTS,
  factoryBuildingEndTime: INTS,
  factoryBuildingProduceTime: INTS,
  factoryBuildingPushAssist: BOOLEANS,
  factoryQueueIndex: BYTES,
  arenaRestTimes: INT,
  arenaBuyTimes: INT,
  arenaDefaultFormation: INT,
  towerMaxPointsId: INT,
  towerCurPointsId: INT,
  towerResetTimes: INT,
  towerBuffEffectId: INTS,
  towerBuffBuyFlag: BOOLEANS,
  activeTalentIndex: INT,
  monthCardEndTime: INT,
  donateTimes: INT,
  recoverStartTime: INT,
  pawnStatus: BYTE,
  formationNum: BYTES,
  formationStatus: BYTES,
  formationStartTime: STRINGS,
  formationFinishTime: STRINGS,
  formationOrigFinishTime: STRINGS,
  formationAction: BYTES,
  formationOther: INTS,
  trapMakingInfo: INTS,
  planeMakingInfo: INTS,
  planeId: INTS,
  planeNum: INTS,
  effectType: BYTES,
  numberValue: INTS,
  percentValue: INTS,
  viceClass: STRINGS,
  consortiaBuildingId: INTS,
  consortiaBuildingStatus: INTS,
  consortiaBuildingFinishTime: STRINGS,
  consortiaBuildingUnlock: BOOLEANS,
  clientJson: STRING,
  playerCreateDays: INT,
  mobility: INT,
  mobilityTime: INT,
  actionPower: INT,
  actionPowerTime: INT,
  areaStage: INT,
  vipBuyCount: INTS,
  vipMaxBuyCount: INTS,
  resOutPut: INTS,
  redPointsType: BYTES,
  redPointsState: BOOLEANS,
  redPointsAreaStage: INTS,
  redPointsNewActivities: INTS,
  redPointsRankPlayerShipId: INTS,
  redPointsRewardActivities: INTS,
  redPointsSevenStage: INTS,
  redPointsMaxFightBackId: INT,
  redPointsDefenseType: INTS,
  redPointsDefenseId: INTS,
  oldPackageExpireTime: INTS,
  newPackageExpireTime: INTS,
  vipExpireTime: INT,
  consortiaLevel: INT,
  cityProtectTime: STRING,
}) {}
export class AccountPushVersionChangOkPro extends AbstractData.of({ message: STRING }) {}
/**
 * Repeats two fields of AccountGetAllStatusOkPro with the same names and types, so a change to
 * either one there concerns this message too.
 */
export class AccountSendVipInfoPro extends AbstractData.of({ vipBuyCount: INTS, vipMaxBuyCount: INTS }) {}
export class AccountSetImeiPro extends request<AccountSetImeiOkPro>().of({ imei: STRING }) {}
export class AccountSetImeiOkPro extends AbstractData {}
/**
 * The key is playId here, not playerId as in AccountLoginAgainPro.
 */
export class AccountSetJsonTestPro extends request<AccountSetJsonTestOkPro>().of({ json: STRING, playId: INT }) {}
export class AccountSetJsonTestOkPro extends AbstractData {}
export class AccountSetPlayerJsonPro extends AbstractData.of({ json: STRING }) {}
export class AccountUpdateGameStatusPro extends AbstractData.of({ statusType: INTS, needStr: STRING }) {}

// Only exported classes appear in the namespace, keyed by export name: dropping an export hides a
// message from register, and renaming a class changes the key it sees.
register('ACCOUNT', messages);
