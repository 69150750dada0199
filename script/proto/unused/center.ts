/*
 * Declares the messages for a central service that keeps rankings and player, consortia and
 * partner data across areas. Rankings are updated, removed and queried by type and group, and the
 * ranking replies are built on TopData. Synchronisation and reward messages extend AbstractData
 * and name no reply type, so their sender has no typed answer to wait for. The module ends by
 * registering its own exports with the CENTER prefix, after the class definitions have run.
 */
import { AbstractData, question, request, TopData } from '../Base/AbstractData';
import { BOOLEAN, BOOLEANS, BYTES, INT, INTS, STRING, STRINGS } from '../Base/fields';
import { register } from '../Base/ProtocolMap';
import * as messages from './center';

export class CenterCenterProtocolErrorPro extends AbstractData.of({ code: INT, cause: STRING, errorType: INT, errorSubType: INT, submitErrorType: INT }) {}
/**
 * value is a string, so a numeric score has to be formatted first. CenterRemoveCenterTopValuePro
 * uses the same keyId, topType and topGroup without the value, so the three have to match for both
 * to mean one entry.
 */
export class CenterUpdateCenterTopValuePro extends AbstractData.of({ keyId: INT, topType: INT, topGroup: STRING, value: STRING }) {}
export class CenterGetGlobalRankActivityInfoPro extends question<CenterGetGlobalRankActivityInfoOkPro>().of({ playerId: INT, rankActivityId: INT, topGroup: STRING }) {}
export class CenterGetGlobalRankActivityInfoOkPro extends TopData.of({ playerId: INT, topType: INT, topValue: STRINGS, receiveStatus: BOOLEANS }) {}
export class CenterGetServerPlayerInfoPro extends question<CenterGetServerPlayerInfoOkPro>().of({ areaId: INT, playerId: INT, isRobot: BOOLEAN }) {}
/**
 * playerData is raw bytes, so its layout is not described by this declaration.
 */
export class CenterGetServerPlayerInfoOkPro extends AbstractData.of({ playerData: BYTES }) {}
/**
 * The list form of CenterSyncPlayerInfoPro: id, areaId and origAreaId become lists under the same
 * singular names, with one serverId for the whole batch.
 */
export class CenterSyncPlayerListPro extends AbstractData.of({ serverId: INT, id: INTS, areaId: INTS, origAreaId: INTS, playerInfoJson: STRINGS }) {}
export class CenterSyncPlayerInfoPro extends AbstractData.of({ id: INT, areaId: INT, origAreaId: INT, playerInfoJson: STRING }) {}
export class CenterSyncPlayerOutPro extends AbstractData.of({ areaId: INT, id: INT }) {}
/**
 * One serviceId followed by twelve lists, a column for each property; combats is a list of
 * strings, while levels and the member counts are integers.
 */
export class CenterSyncConsortiaInfoPro extends AbstractData.of({
  serviceId: INT,
  areaNames: STRINGS,
  ids: INTS,
  names: STRINGS,
  headIds: INTS,
  headNames: STRINGS,
  levels: INTS,
  curNums: INTS,
  maxNums: INTS,
  combats: STRINGS,
  declarations: STRINGS,
  areaIds: INTS,
  origAreaIds: INTS,
}) {}
export class CenterSendGlobalRankActivityRewardPro extends AbstractData.of({ activityId: INT, playerIds: INTS, rankTypes: INTS, ranks: INTS, key: STRING }) {}
export class CenterRemoveCenterTopValuePro extends AbstractData.of({ keyId: INT, topType: INT, topGroup: STRING }) {}
export class CenterGetScoreActivityTemplateTopPro extends question<CenterGetScoreActivityTemplateTopOkPro>().of({ playerId: INT, topGroup: STRING }) {}
export class CenterGetScoreActivityTemplateTopOkPro extends TopData.of({ playerId: INT, topValue: STRINGS }) {}
/**
 * Same as CenterSendGlobalRankActivityRewardPro but without activityId.
 */
export class CenterSendScoreActivityTemplateRewardPro extends AbstractData.of({ playerIds: INTS, rankTypes: INTS, ranks: INTS, key: STRING }) {}
export class CenterSyncPartnerInfoPro extends AbstractData.of({ playerId: INT, partnerInfo: STRING }) {}
export class CenterGetCenterPartnerTopListPro extends question<CenterGetCenterPartnerTopListOkPro>().of({ playerId: INT, topType: INT, topGroup: STRING }) {}
/**
 * Has both singular and plural forms: topType and reward are single values, topTypes and rewards
 * are lists. Mixing them up changes the type from one value to many.
 */
export class CenterGetCenterPartnerTopListOkPro extends TopData.of({
  playerId: INT,
  topType: INT,
  topValue: STRINGS,
  partnerInfoJsons: STRINGS,
  reward: BOOLEAN,
  topTypes: INTS,
  rewards: BOOLEANS,
}) {}
/**
 * One block of bytes goes with a whole list of player ids, so the payload is not repeated per
 * player.
 */
export class CenterCenterBroadCastPro extends AbstractData.of({ playerIds: INTS, data: BYTES }) {}

// The server knows no ids for these: they never travel.
export class CenterAddInviteOkPro extends AbstractData.of({ playerId: INT }) {}
/**
 * Its reply is declared just above, but the order makes no difference, as the class is used here
 * only as a type.
 */
export class CenterAddInvitePro extends request<CenterAddInviteOkPro>().of({ areaId: INT, origAreaId: INT, playerId: INT, inviteCode: STRING }) {}
export class CenterNotifyInvitePro extends AbstractData.of({ playerId: INT, message: STRING }) {}
export class CenterUpdateInviteOkPro extends AbstractData.of({ playerId: INT, inviteCode: STRING, success: BOOLEAN }) {}
/**
 * level and levelType are lists in spite of their singular names.
 */
export class CenterUpdateInvitePro extends request<CenterUpdateInviteOkPro>().of({
  isFromInput: BOOLEAN,
  inviteCode: STRING,
  origAreaId: INT,
  playerId: INT,
  level: INTS,
  levelType: STRINGS,
}) {}

register('CENTER', messages);
